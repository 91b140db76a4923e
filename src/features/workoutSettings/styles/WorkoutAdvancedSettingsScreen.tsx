/*
 * Lists the training styles as cards and leads a choice through up to two popups to a rebuild of
 * the program. The state lives in `useTrainingStyles`: a card calls `choose`, which opens the
 * description of the style, and the button there calls `activate`, which either submits at once or
 * switches `popup` to the alert. Confirming the alert calls `askForMissing`, which opens the
 * screen with the questions. The page frame shows how the rebuild goes: busy, changed or failed.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, letters, PopupContainer, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SelectionCard } from '../../../widgets/inputs';
import { AlertPopupMessage } from '../../../widgets/popups';
import { BusyScreen } from '../../../widgets/screen';
import { FailurePopup } from '../frame/FailurePopup';
import { CoachRow } from './CoachRow';
import { PRESETS } from './presets';
import { useTrainingStyles } from './useTrainingStyles';
import { WorkoutStyle } from './WorkoutStyle';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  content: { paddingVertical: rh(16) },
  intro: { ...letters('Regular', 15, COLORS.text.t500), marginHorizontal: rw(16), textAlign: 'left' },
  headline: {
    ...letters('Bold', 17, COLORS.text.t900),
    marginTop: rh(24),
    marginHorizontal: rw(16),
    textAlign: 'left',
  },
});

/** Lets members choose the training style of their program. */
export function WorkoutAdvancedSettingsScreen({ navigation }: ScreenProps<'WorkoutAdvancedSettingsScreen'>) {
  const state = useTrainingStyles(navigation);
  // `program` is the style being looked at, `current` the one in use. A choice moves `program` at
  // once, but `current` follows only in `onAccepted`.
  const { current, program, popup, setPopup } = state;
  // Clears `popup` but not `program`, so the description still has its content when `show` turns
  // false.
  const close = () => setPopup(undefined);
  const headline = translate('advanced.workout.settings.workouts.style.text');
  // The description stays open beneath the alert, which is why it is shown for both values of
  // `popup`. `setDisplayPop` leads from the alert back to `style`, while `askForMissing` clears
  // `popup` and so closes both. Failures don't use `popup` at all: they depend on `failure` and
  // are cleared by `endFailure`.
  return (
    <>
      <BusyScreen
        disablePadding
        fluidHeader
        style={styles.page}
        navigation={navigation}
        title={translate('Workouts.intro.restart.settings.btnTitle', true)}
        contentContainerStyle={styles.content}
        active={state.isRebuilding}
        success={state.isChanged}
        messageText={translate('advanced.workout.changed.success.message')}
        onSuccessFinish={state.endBanner}
        popup={{
          showPopup: state.failure !== undefined,
          togglePopup: state.endFailure,
          content: <FailurePopup failure={state.failure} onPress={state.endFailure} />,
        }}
      >
        <TrivonaText style={styles.intro}>{translate('advanced.workout.settings.headline.text')}</TrivonaText>
        <CoachRow />
        <TrivonaText accessibilityRole="header" style={styles.headline}>
          {headline}
        </TrivonaText>
        <TrivonaView role="radiogroup" aria-label={headline}>
          {PRESETS.map((preset) => {
            // The style in use is marked and can't be chosen again: with `classic` as `current`,
            // that card is disabled and the other four open their descriptions. If `current`
            // matches no preset, no card is marked and all can be chosen.
            const isCurrent = preset.value === current;
            return (
              <SelectionCard
                key={preset.value}
                title={translate(preset.title)}
                description={translate(preset.description)}
                selected={isCurrent}
                userProgram={isCurrent}
                disabled={isCurrent}
                onSelectionPress={() => state.choose(preset)}
              />
            );
          })}
        </TrivonaView>
      </BusyScreen>
      <PopupContainer
        withCorner
        disabledScrollView
        maxHeight="90%"
        label={program && translate(program.title)}
        show={popup === 'style' || popup === 'alert'}
        togglePopup={close}
      >
        {program && <WorkoutStyle program={program} onClose={close} onActivate={state.activate} />}
      </PopupContainer>
      <AlertPopupMessage
        displayPop={popup === 'alert'}
        showNegative
        title="advancedWorkout.AlertSettings.title"
        subTitle="advancedWorkout.AlertSettings.subTitle"
        positiveText="advanced.workout.alert.setting.positive.btn.text"
        setDisplayPop={() => setPopup('style')}
        onPositive={state.askForMissing}
      />
    </>
  );
}
