/*
 * Shows one question at a time about what a training style still lacks: the training days, the
 * equipment or the intensity. `useChangeSteps` holds the answers and names the current step; that
 * name picks the texts and the progress from `STEPS` and the controls in `Body`. The controls
 * write back through setters of the same state, and the button at the bottom calls `goOn`, which
 * stores the answer and then either changes the step or submits. Moving from one step to another
 * replaces the content of this one route, so the navigation stack doesn't grow.
 */
import { StyleSheet } from 'react-native';
import { type GenderedKey, type TextKey, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { AppColors, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { ProgressBar } from '../../../widgets/gauges';
import { AdvancedWorkoutTools, HIDDEN_TOOLS, SelectionCard } from '../../../widgets/inputs';
import { Screen } from '../../../widgets/screen';
import { BottomButton } from '../../../widgets/settings';
import { INTENSITIES } from '../choices';
import type { StepId } from '../styles/presets';
import { DaysStep } from './DaysStep';
import { type ChangeSteps, useChangeSteps } from './useChangeSteps';

const { rh, rw, scwidth } = Responsive;

/**
 * The progress belongs to a step, not to how many were passed, because `useChangeSteps` may begin
 * at any of them. If only the intensity is missing, the bar opens at 100; if the days are missing
 * too, it starts at 35 and jumps to 100 when no equipment has to be asked for.
 */
const STEPS: Record<StepId, { headline: TextKey; explanation: GenderedKey; progress: number }> = {
  DAYS: {
    headline: 'advanced.workout.days.text',
    explanation: 'advanced.workout.change.style.description',
    progress: 35,
  },
  TOOLS: {
    headline: 'change.workout.information.workout.tools.text',
    explanation: 'advanced.workout.choose.workout.tools.description',
    progress: 70,
  },
  WORKOUT_LEVEL: {
    headline: 'change.workout.workout.intensity.text',
    explanation: 'advanced.workout.level.description.text',
    progress: 100,
  },
};

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  bar: { borderRadius: 0 },
  words: { gap: rh(4), marginVertical: rh(24), marginHorizontal: rw(16) },
  headline: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  explanation: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  body: { paddingHorizontal: rw(16) },
});

function Body(state: ChangeSteps) {
  // The cards are returned without `styles.body`, so they don't get its horizontal padding. No
  // card is selected at first, as `intensity` starts out undefined.
  if (state.step === 'WORKOUT_LEVEL')
    return (
      <TrivonaView role="radiogroup">
        {INTENSITIES.map(({ value, title, desc }) => (
          <SelectionCard
            key={value}
            title={translate(title)}
            description={translate(desc)}
            selected={value === state.intensity}
            onSelectionPress={() => state.setIntensity(value)}
          />
        ))}
      </TrivonaView>
    );
  // Whatever is not `DAYS` ends up at the equipment here, so a new `StepId` needs its own branch;
  // the compiler only demands its entry in `STEPS`. Despite its name, `selectedTools` takes the
  // setter, while the selection itself goes in as `tools`.
  return (
    <TrivonaView style={styles.body}>
      {state.step === 'DAYS' ? (
        <DaysStep {...state} />
      ) : (
        <AdvancedWorkoutTools
          NoBodyWeightOption
          tools={state.tools}
          ignoreTools={HIDDEN_TOOLS}
          selectedTools={state.setTools}
        />
      )}
    </TrivonaView>
  );
}

/** Asks, one step after the other, for what a training style still needs. */
export function ChangeWorkoutInformationScreen(props: ScreenProps<'ChangeWorkoutInformationScreen'>) {
  const state = useChangeSteps(props);
  const { headline, explanation, progress } = STEPS[state.step];
  return (
    <TrivonaView style={styles.root}>
      <Screen
        disablePadding
        fluidHeader
        style={styles.page}
        disableLoading
        navigation={props.navigation}
        title={translate('advanced.workout.change.style.header.text')}
      >
        <ProgressBar
          percentage={progress}
          color={AppColors.pumpkinOrange}
          width={scwidth}
          style={styles.bar}
        />
        <TrivonaView style={styles.words}>
          <TrivonaText accessibilityRole="header" style={styles.headline}>
            {translate(headline)}
          </TrivonaText>
          <TrivonaText style={styles.explanation}>{translate(explanation, true)}</TrivonaText>
        </TrivonaView>
        <Body {...state} />
      </Screen>
      <BottomButton
        text={translate('advanced.workout.button.text')}
        isOn={state.canGoOn}
        onPress={state.goOn}
      />
    </TrivonaView>
  );
}
