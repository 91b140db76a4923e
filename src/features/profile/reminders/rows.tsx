/*
 * Draws the lines of the reminder settings: a section header, a bordered row, and two ready-made
 * rows built on them. WorkoutReminder puts its own header above a row with the time of the next
 * workout, while NotifierRow is one line with a switch. Nothing here keeps state: texts and switch
 * positions come in as props, and presses go back out through callbacks. Both rows show the time
 * through the same TimeButton, which adds the purpose to the spoken label.
 */
import { memo } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaSwitch,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;
/**
 * Read once when the module loads; the header and the name in a row share this alignment.
 */
const { alignStart } = typography();

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: 56,
    paddingVertical: rh(6),
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderColor: COLORS.gray.g200,
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.white,
  },
  label: { ...letters('Bold', 16, COLORS.text.t900), ...alignStart },
  name: { ...letters('SemiBold', 15, COLORS.text.t900), ...alignStart, flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center' },
  time: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: rw(12),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  timeText: letters('Bold', 13, COLORS.orange.o600),
});

/**
 * The caller's style comes last in the array, so it wins over the base row where both set the same
 * property. Children arrive through the spread props.
 */
export const Row = (props: ViewProps) => <TrivonaView {...props} style={[styles.row, props.style]} />;

export const SectionLabel = ({ text }: { text: string }) => (
  <TrivonaText accessibilityRole="header" style={styles.label}>
    {text}
  </TrivonaText>
);

/** `of`: what the time is for, which the button alone doesn't say. */
const TimeButton = ({ of, text, onPress }: { of: string; text: string; onPress: () => void }) => (
  <FadingButton accessibilityLabel={`${of}: ${text}`} style={styles.time} onPress={onPress}>
    <TrivonaText style={styles.timeText}>{text}</TrivonaText>
  </FadingButton>
);

interface WorkoutReminderProps {
  onWorkoutTimeClick: () => void;
  /**
   * Called during each render with the current direction, so it should be cheap and free of side
   * effects.
   */
  getScheduleWorkoutDate: (isRTL: boolean) => string;
}

export const WorkoutReminder = ({ onWorkoutTimeClick, getScheduleWorkoutDate }: WorkoutReminderProps) => (
  <>
    <SectionLabel text={translate('notification.setting.workout.reminder.label')} />
    <Row>
      <TrivonaText style={styles.name}>{translate('Profile.NS.nextWorkoutTime')}</TrivonaText>
      <TimeButton
        of={translate('Profile.NS.nextWorkoutTime')}
        text={getScheduleWorkoutDate(direction.isRightToLeft())}
        onPress={onWorkoutTimeClick}
      />
    </Row>
  </>
);

interface NotifierRowProps {
  text?: string;
  timeText: string;
  switchEnable: boolean;
  /**
   * memo compares props shallowly: a callback created anew by the parent makes the row render
   * again even if the texts are the same.
   */
  onTimePress: () => void;
  /**
   * Takes no argument, so the handler has to work out the new position itself from the reminder it
   * holds.
   */
  onSwitchPress: () => void;
}

/** A meal with the switch and the time of its reminder. */
export const NotifierRow = memo((props: NotifierRowProps) => {
  // The default matters for the spoken label: without it, a missing text at 08:00 would be read as
  // "undefined: 08:00".
  const { text = '', timeText, switchEnable, onTimePress, onSwitchPress } = props;
  return (
    <Row>
      <TrivonaText style={styles.name}>{text}</TrivonaText>
      <TrivonaView style={styles.end}>
        {switchEnable && <TimeButton of={text} text={timeText} onPress={onTimePress} />}
        <TrivonaSwitch accessibilityLabel={text} value={switchEnable} onValueChange={onSwitchPress} />
      </TrivonaView>
    </Row>
  );
});
