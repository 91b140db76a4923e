/*
 * Shows the content of a ranking row's tooltip: when the weight was last updated, the previous and
 * current weight, and a goal. The weights come from the row through weightsOf, the goal from the
 * signed-in user's stored details.
 */
import { StyleSheet } from 'react-native';
import type { LeaderBoardRow } from '../../../api/records';
import { timeSince } from '../../../helpers/shownDate';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { weightsOf } from './weights';

const { rw } = Responsive;
const { white } = COLORS.primary;

const styles = StyleSheet.create({
  lines: { gap: 2 },
  headline: { ...letters('SemiBold', 12, COLORS.gray.g300), textAlign: 'left' },
  divider: { height: 1, marginVertical: 3, backgroundColor: COLORS.gray.g600 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: rw(16) },
  label: letters('Regular', 13, white),
  value: letters('Bold', 13, white),
});

/**
 * Stored goal names and their texts; a name that isn't listed here is shown as an empty value.
 */
const GOALS: Record<string, TextKey> = {
  'Build Muscle': 'ProgramGoals.gain.muscles',
  'Losing Fat': 'ProgramGoals.lose.fat',
};

/**
 * Accepts a single goal or a list: wrapping and flattening make a list of both, and empty entries
 * drop out. ['', 'Losing Fat'] therefore gives the text of 'ProgramGoals.lose.fat'. With no goal
 * left the result is an empty string.
 */
function ownGoal(): string {
  const { goal = [] } = State.getUserInfo();
  const [first] = [goal].flat().filter(Boolean);
  return first && GOALS[first] ? translate(GOALS[first]) : '';
}

const Line = ({ label, value }: { label: TextKey; value: string }) => (
  <TrivonaView style={styles.line}>
    <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
    <TrivonaText style={styles.value}>{value}</TrivonaText>
  </TrivonaView>
);

/** A member's weights. The goal below them is that of the signed-in user. */
export function InfoToolTip({ row }: { row: LeaderBoardRow }) {
  // A weight of 0 means that there is none, and its line is left out.
  const { previous, current } = weightsOf(row);
  const inKilos = (weight: number) => `${getIndianNumber(weight)} ${translate('Chat.units.kg')}`;
  return (
    <TrivonaView style={styles.lines}>
      {row.weight_updatedAt && (
        <TrivonaText style={styles.headline}>
          {translate('last.update.text')} {timeSince(row.weight_updatedAt)}
        </TrivonaText>
      )}
      <TrivonaView style={styles.divider} />
      {previous !== 0 && <Line label="previous.weight.text" value={inKilos(previous)} />}
      {current !== 0 && <Line label="current.weight.text" value={inKilos(current)} />}
      <Line label="target.text" value={ownGoal()} />
    </TrivonaView>
  );
}
