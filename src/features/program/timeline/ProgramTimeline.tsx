/*
 * Draws the phases of a program as stops along a vertical rail, with the next level as the last
 * stop under a flag. When `active` is set, the user's standing is read once per render and handed
 * to every phase, so all stops agree on it. Without it the timeline shows no progress.
 */
import { StyleSheet } from 'react-native';
import type { ProgramJourney } from '../../../api/records';
import { translate } from '../../../i18n';
import {
  CardContainer,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { AHEAD, standing } from './progress';
import { Stop } from './Stop';
import { TimelinePhase } from './TimelinePhase';

const { rw } = Responsive;
/**
 * Also used to centre the rail in a column of `rw(32)`: before scaling, (32 - 5) / 2 leaves 13.5
 * on either side.
 */
const RAIL = rw(5);

const styles = StyleSheet.create({
  card: { padding: 16 },
  rail: {
    position: 'absolute',
    top: 0,
    bottom: rw(16),
    start: (rw(32) - RAIL) / 2,
    width: RAIL,
    backgroundColor: AHEAD,
  },
  flag: { width: rw(18), height: rw(18) },
  next: { ...letters('Regular', 12, '#6d6d6d'), ...typography().alignStart, width: '100%' },
});

interface ProgramTimelineProps {
  /** Shows how far the user has come. */
  active: boolean;
  /**
   * May be missing; then only the last stop is drawn, without a title.
   */
  journey?: ProgramJourney;
}

/** The phases of a program, down to the next level. */
export function ProgramTimeline({ active, journey }: ProgramTimelineProps) {
  const progress = active ? standing() : undefined;
  const phases = journey?.phases;
  // The next level is dimmed until the user is in the last phase: of 3 phases, phase 2 dims it and
  // phase 3 doesn't. Without progress it is never dimmed. With progress but no journey it stays
  // dimmed, as undefined equals no phase number.
  const isNextOpen = !progress || phases?.length === progress.phase;
  return (
    <CardContainer style={styles.card}>
      <TrivonaView>
        <TrivonaView style={styles.rail} />
        {phases?.map((phase, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          <TimelinePhase key={index} phase={phase} index={index} progress={progress} />
        ))}
        <Stop
          sign={<TrivonaImage source={IMAGES.flag} resizeMode="contain" style={styles.flag} />}
          title={journey?.next}
          isDimmed={!isNextOpen}
        >
          <TrivonaText style={styles.next}>{translate('ProgramTimeline.next')}</TrivonaText>
        </Stop>
      </TrivonaView>
    </CardContainer>
  );
}
