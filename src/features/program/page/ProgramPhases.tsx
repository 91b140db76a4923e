/*
 * Lists the phases of the user's program, one row each. The store supplies the phases, their
 * common duration and the current week, which are handed to every row.
 */
import { translate } from '../../../i18n';
import { State } from '../../../store';
import { TrivonaText, TrivonaView } from '../../../ui';
import { PhaseRow } from './PhaseRow';
import { parts } from './parts';

/** Hidden during the intro weeks, in which the program hasn't begun yet. */
export function ProgramPhases() {
  const { phases, phasesDuration = 0 } = State.getProgramPhasesDetails();
  // An empty list also returns here, so the heading never stands alone.
  if (State.isOrientationPhase() || !phases.length) return null;
  // Without a known week 0 is used, which `statusOf` rates as locked for a phase with `toWeek` 4
  // and duration 4, as 0 > 0 is false.
  const { week = 0 } = State.calcTodayPerSub(State.getDefaultSub());
  return (
    <TrivonaView style={parts.section}>
      <TrivonaText accessibilityRole="header" style={parts.title}>
        {translate('ProgramDetailsMiniCards.programDetails')}
      </TrivonaText>
      <TrivonaView>
        {phases.map((phase, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          <PhaseRow key={position} phase={phase} duration={phasesDuration} week={week} />
        ))}
      </TrivonaView>
    </TrivonaView>
  );
}
