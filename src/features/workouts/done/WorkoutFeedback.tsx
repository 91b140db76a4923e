import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { DayFeedback, Position } from '../../../api/records';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  ActionBtn,
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { Card } from './Card';
import { DoneSheet } from './DoneSheet';
import { FeedbackMenu } from './FeedbackMenu';
import { Reminder } from './Reminder';
import { useWorkoutNotifier } from './useWorkoutNotifier';
import { WellDone } from './WellDone';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: rh(8) },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center', marginHorizontal: 28 },
  subTitle: {
    ...letters('Regular', 14, COLORS.text.t500),
    marginTop: rh(4),
    marginBottom: rh(20),
    marginHorizontal: 28,
    textAlign: 'center',
  },
  reminder: { padding: 0 },
  reminderTitle: { ...letters('Bold', 14, COLORS.text.t900), padding: 16, textAlign: 'left' },
  line: { height: 1, backgroundColor: 'rgba(0, 0, 0, .1)' },
  send: { paddingHorizontal: 28, paddingTop: rh(8) },
  greyText: { color: COLORS.text.t400 },
});

const SEND = { height: rh(52), borderRadius: rw(8) };
const GREY = { ...SEND, backgroundColor: COLORS.gray.g100 };

/** An hour and a half earlier than now. */
const usualTime = () => new Date(Date.now() - 1.5 * 60 * 60 * 1000);

function WorkoutReminder({ date, setDate }: { date: Date; setDate: (date: Date) => void }) {
  return (
    <Card style={styles.reminder}>
      <TrivonaText style={styles.reminderTitle}>{translate('workout.reminder.title')}</TrivonaText>
      <TrivonaView style={styles.line} />
      <Reminder date={date} onDateChange={setDate} />
    </Card>
  );
}

interface WorkoutFeedbackProps {
  modalVisible: boolean;
  /** The program day that ends here. */
  done: Position;
  onPressClose: () => void;
  /** `reminder` is null after the program's last workout. Resolves with true if the reminder needs no saving here. */
  onPressSend: (feedback: DayFeedback, reminder: Date | null) => Promise<boolean>;
}

/**
 * The page after a workout: asks how hard it was and, if the program has a next one, when to remind of it. The caller
 * has to hide it.
 */
export function WorkoutFeedback({ modalVisible, done, onPressClose, onPressSend }: WorkoutFeedbackProps) {
  const { setWorkoutNotifier } = useWorkoutNotifier();
  // Both stay while the page is hidden: if the day was refused, the user tries again with them.
  const [difficulty, setDifficulty] = useState(0);
  const [reminder, setReminder] = useState<Date | null>();
  // Not before the page opens, since the stored reminder may have passed during the workout.
  if (modalVisible && reminder === undefined) setReminder(State.offerNextReminder(usualTime(), done));
  if (!modalVisible || reminder === undefined) return null;

  const send = async () => {
    const feedback = { dailyworkoutevaluation: difficulty, level: State.getUserInfo().level || 1 };
    const schedule = reminder && State.renewReminder(reminder, done);
    if (!(await onPressSend(feedback, schedule)) && schedule) void setWorkoutNotifier(schedule, done);
  };
  return (
    <DoneSheet label={translate('Workouts.feedbackPopup.title')} onPressClose={onPressClose}>
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <WellDone />
        <WindowTitle style={styles.title}>{translate('Workouts.feedbackPopup.title')}</WindowTitle>
        <TrivonaText style={styles.subTitle}>
          {translate('Workouts.feedbackPopup.subTitle', true)}
        </TrivonaText>
        <FeedbackMenu selectedFeedback={difficulty} setSelectedFeedback={setDifficulty} />
        {reminder && <WorkoutReminder date={reminder} setDate={setReminder} />}
      </TrivonaScrollView>
      <TrivonaView style={styles.send}>
        <ActionBtn
          native
          text={translate('workout.feed.back.btn.continue.text')}
          disabled={!difficulty}
          style={difficulty ? SEND : GREY}
          textStyle={!difficulty && styles.greyText}
          onPress={send}
        />
      </TrivonaView>
    </DoneSheet>
  );
}
