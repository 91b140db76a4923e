/*
 * Asks whether to move an old program to its rebuilt form. Both answers clear the status that
 * `isNewDesignDue` reads, and only the positive one starts the migration. No `onBackKey` is
 * passed, so the user has to pick an answer.
 */
import { StyleSheet } from 'react-native';
import { migrateSub } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { COLORS, letters } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { CenteredQuestion } from './CenteredQuestion';

/** Ids of the first generation of programs. */
const REBUILT = [21, 33, 41, 30, 31, 32, 55];

const styles = StyleSheet.create({
  news: letters('Regular', 15, COLORS.text.t500),
  question: letters('Bold', 19, COLORS.text.t900),
});

/**
 * The id is converted first because `includes` compares strictly: "21" would not match 21.
 */
export const isNewDesignDue = (): boolean =>
  State.getStatusOfNewProgramsMigration() && REBUILT.includes(Number(State.getDefaultSub().program_id));

/** Tells members that their program was rebuilt. It doesn't come back after either answer. */
export function NewFeatures() {
  const settle = () => State.setStatusOfNewProgramsMigration(false);
  const confirm = () => {
    // Not awaited, so the question closes without waiting for the result of the migration.
    void root.dispatch(migrateSub());
    settle();
  };
  return (
    <CenteredQuestion
      emoji={IMAGES.bundlebg}
      title="NewFeatures.update.workout.program.text"
      titleStyle={styles.news}
      subtitle="NewFeatures.try.new.design.text"
      subtitleStyle={styles.question}
      positiveText="NewFeatures.button.confirm.text"
      negativeText="NewFeatures.button.cancel.text"
      negativeBtnType="textBtn"
      onPositive={confirm}
      onNegative={settle}
    />
  );
}
