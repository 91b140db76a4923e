import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { createWorkoutSignatures } from '../../../helpers/plan/signatures';
import { COLORS, LeftToRight, TrivonaView } from '../../../ui';
import { rh, rw } from '../../../ui/NewResponsive';
import { usePlayer, useStep } from '../PlayerContext';

const styles = StyleSheet.create({
  root: { position: 'absolute', top: rh(10), start: 0, end: 0, flexDirection: 'row', pointerEvents: 'none' },
  segment: {
    flex: 1,
    height: rh(4),
    borderRadius: 2,
    marginHorizontal: rw(1.5),
    backgroundColor: 'rgba(255, 255, 255, .25)',
  },
  done: { backgroundColor: COLORS.primary.orange },
  active: { backgroundColor: COLORS.primary.white },
});

interface WorkoutProgressBarProps {
  currentWorkoutID?: number;
}

/** The exercises of this part of the workout, round by round from the left: done, current, to come. */
export function WorkoutProgressBar({ currentWorkoutID }: WorkoutProgressBarProps) {
  const isRest = usePlayer((state) => state.inRestMode);
  const { section, step } = useStep() ?? {};
  const signatures = useMemo(() => (section ? createWorkoutSignatures(section) : []), [section]);
  if (isRest || !section || !step) return null;
  // Without a place, such as in later rounds of a single exercise, nothing is marked.
  const position = signatures.indexOf(`${section.element.id}-${currentWorkoutID}@${step.round}`);
  const lookOf = (index: number) =>
    index === position ? styles.active : index < position ? styles.done : undefined;
  return (
    <LeftToRight style={styles.root}>
      {signatures.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and none ever moves
        <TrivonaView key={index} style={[styles.segment, lookOf(index)]} />
      ))}
    </LeftToRight>
  );
}
