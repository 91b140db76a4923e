import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { createWorkoutSignatures } from '../../../helpers/plan/signatures';
import { COLORS, LeftToRight, TrivonaView } from '../../../ui';
import { rh, rw } from '../../../ui/NewResponsive';
import { useStep } from '../PlayerContext';

const styles = StyleSheet.create({
  root: { position: 'absolute', top: rh(10), width: '100%', flexDirection: 'row', pointerEvents: 'none' },
  segment: {
    flex: 1,
    height: rh(4),
    borderRadius: 2,
    marginHorizontal: rw(1.5),
    backgroundColor: 'rgba(255, 255, 255, .25)',
  },
  done: { backgroundColor: COLORS.primary.orange },
  active: { backgroundColor: COLORS.primary.white },
  away: { display: 'none' },
});

/** Memoized: there may be a hundred segments, and a step changes two. */
const Segment = memo(({ look }: { look?: 'done' | 'active' }) => (
  <TrivonaView style={[styles.segment, look && styles[look]]} />
));

/** The exercises of the section, round by round from the left: done, current, to come. */
export function WorkoutProgressBar() {
  const { section, step, model } = useStep() ?? {};
  const signatures = useMemo(() => (section ? createWorkoutSignatures(section) : []), [section]);
  if (!section || !step) return null;
  // -1 if the step has no segment, such as later rounds of a single exercise. Then nothing is marked.
  const position = signatures.indexOf(`${section.element?.id}-${model?.element?.id}@${step.round}`);
  const lookOf = (index: number) => (index === position ? 'active' : index < position ? 'done' : undefined);
  return (
    <LeftToRight style={[styles.root, step.is_rest && styles.away]}>
      {signatures.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and none ever moves
        <Segment key={index} look={lookOf(index)} />
      ))}
    </LeftToRight>
  );
}
