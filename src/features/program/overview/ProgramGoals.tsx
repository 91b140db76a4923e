/*
 * Lists the goals of a program under a heading, each with a check mark.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw, scwidth } = Responsive;
const text = typography();

/**
 * The width follows scwidth, but maxWidth keeps it inside a narrower parent: with a scwidth of 400
 * the list asks for 360, and gets 300 in a parent that offers no more.
 */
const styles = StyleSheet.create({
  root: { gap: rh(16), width: scwidth * 0.9, maxWidth: '100%', marginBottom: rh(8) },
  title: { ...letters('Bold', 16, '#1C1C1C'), ...text.alignStart },
  goal: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  text: { flex: 1, ...letters('Regular', 16, '#515151'), ...text.alignStart },
});

/**
 * Null or undefined goals leave the heading alone. The filter removes empty entries before trim is
 * called on them.
 */
export const ProgramGoals = ({ goals }: { goals?: string[] | null }) => (
  <TrivonaView style={styles.root}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('program.workout.targets')}
    </TrivonaText>
    {goals?.filter(Boolean).map((goal) => (
      <TrivonaView key={goal} style={styles.goal}>
        <SVG.OrangeCheckMark width={rw(16)} height={rw(16)} />
        <TrivonaText style={styles.text}>{goal.trim()}</TrivonaText>
      </TrivonaView>
    ))}
  </TrivonaView>
);
