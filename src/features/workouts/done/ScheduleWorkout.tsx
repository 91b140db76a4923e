/*
 * Offers a reminder for the next workout, with a date the user can adjust on a wheel. The proposal
 * is made once on mounting, `useWheelValue` follows the wheel from there, and `save` stores the
 * settled date with the workout's title. Both ways out of the page lead through `save`, so there
 * is no leaving without a reminder being handed over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { notficationSetsOnce } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  ActionBtnOverflow,
  COLORS,
  DatePickerContainer,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  useWheelValue,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { DoneSheet } from './DoneSheet';
import { proposeNextWorkout } from './proposeNextWorkout';
import { keepWorkoutReminder, shortTextOf } from './useWorkoutNotifier';

const { rh, rw } = Responsive;
/**
 * Used for width and height alike, which keeps the picture square.
 */
const PICTURE = rw(72);

const styles = StyleSheet.create({
  // Lets the last lines be scrolled clear of the button.
  content: { paddingHorizontal: rw(20), paddingTop: rh(12), paddingBottom: rh(120) },
  next: { flexDirection: 'row', alignItems: 'center', gap: rw(14) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: rw(12) },
  names: { flex: 1, gap: rh(4) },
  label: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
  name: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'left' },
  line: { height: 1, marginVertical: rh(20), backgroundColor: COLORS.gray.g200 },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'left' },
  subTitle: { ...letters('Regular', 14, COLORS.text.t500), marginTop: rh(4), textAlign: 'left' },
  alert: { flexDirection: 'row', alignItems: 'center', gap: rw(8), marginVertical: rh(20) },
  alertText: { ...letters('SemiBold', 14, COLORS.text.t700), flex: 1, textAlign: 'left' },
  time: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: rw(12),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  timeText: letters('Bold', 14, COLORS.orange.o600),
  button: { minHeight: 46 },
});

/**
 * Proposes a reminder for the next workout. Both the button and the close icon save it. The caller has to hide the
 * page.
 */
export function ScheduleWorkout({ onPress }: { onPress?: () => void }) {
  // The function itself is passed, not its result, so React calls it on the first render only.
  // Title and date therefore stay the same while the page is open, however often the wheel makes
  // it render.
  const [{ title, date: proposed }] = useState(proposeNextWorkout);
  // `date` is what the page displays and `change` takes the wheel's movements. What gets saved is
  // the result of `settled()`, not `date`.
  const { value: date, change, settled } = useWheelValue(proposed);
  // The wheel is open at first; a press on the time folds it away and back.
  const [isPicking, setPicking] = useState(true);
  // Shared by the button and the close icon. The date is settled before `onPress`, since the
  // caller hides the page there and the wheel goes with it.
  const save = () => {
    // Not awaited, so the page can go at once and doesn't learn whether the saving worked. An
    // unchanged wheel saves the proposed date, and the title may be empty.
    void keepWorkoutReminder(settled(), title);
    onPress?.();
    // Dispatched whether or not the user touched the wheel, as it depends on leaving the page
    // alone.
    root.dispatch(notficationSetsOnce());
  };
  return (
    <DoneSheet label={translate('Workouts.ScheduleWorkout.title')} onPressClose={save}>
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <TrivonaView style={styles.next}>
          <TrivonaImage source={IMAGES.introPopupImage} style={styles.picture} />
          <TrivonaView style={styles.names}>
            <TrivonaText style={styles.label}>{translate('Workouts.ScheduleWorkout.next')}</TrivonaText>
            {title !== '' && <TrivonaText style={styles.name}>{title}</TrivonaText>}
          </TrivonaView>
        </TrivonaView>
        <TrivonaView style={styles.line} />
        <TrivonaText style={styles.title}>{translate('Workouts.ScheduleWorkout.title')}</TrivonaText>
        <TrivonaText style={styles.subTitle}>{translate('Workouts.ScheduleWorkout.subTitle')}</TrivonaText>
        <TrivonaView style={styles.alert}>
          <SVG.BellNotification width={rw(20)} height={rw(20)} />
          <TrivonaText style={styles.alertText}>
            {translate('Workouts.ScheduleWorkout.alertTime.text')}
          </TrivonaText>
          <TrivonaPressable
            accessibilityRole="button"
            aria-expanded={isPicking}
            style={styles.time}
            onPress={() => {
              // Called for its effect, with the result dropped. It has to come before the toggle,
              // which may unmount the wheel while its last movement is still being settled.
              settled();
              setPicking(!isPicking);
            }}
          >
            <TrivonaText style={styles.timeText}>{shortTextOf(date)}</TrivonaText>
          </TrivonaPressable>
        </TrivonaView>
        {isPicking && (
          <DatePickerContainer
            mode="datetime"
            date={date}
            min={new Date()}
            max={State.latestReminder()}
            onDateChange={change}
          />
        )}
      </TrivonaScrollView>
      <ActionBtnOverflow
        text={translate('Workouts.ScheduleWorkout.buttons.remindMeWithWorkout')}
        style={[styles.button]}
        onPress={save}
      />
    </DoneSheet>
  );
}
