/*
 * Draws a program's plan as a path down a coloured card. Each level has a circle with its number
 * and a line beneath it, next to the words about that level. The path ends in a closing row that
 * doesn't come from `plan`: a lock in an outlined circle, with the text about completing the
 * journey. An empty plan therefore still shows the title and the lock.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { Program } from '../../../api/records';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
/**
 * Taken once when the module loads, like the styles that use it, so the alignment of title, head
 * and sub isn't worked out again on later renders.
 */
const text = typography();

/**
 * From orange to red. `as const` keeps the type a pair of fixed colours, where a plain array would
 * be a `string[]` of unknown length.
 */
const WARM = ['rgba(250, 134, 7,1)', 'rgba(224, 47, 82,1)'] as const;

/**
 * The radius of `level` is half its side, which makes it a circle. `lock` is laid over it and
 * swaps the white filling for a white border. Rows have no gap between them, so the line under one
 * circle runs towards the next, and the last one towards the lock. Its height stays `rh(90)`
 * however long the words beside it are; `words` takes the width that is left, so long texts wrap
 * there.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: rw(5) },
  title: { ...letters('Bold', 18, 'white'), ...text.alignStart, marginBottom: rh(16) },
  row: { flexDirection: 'row', gap: rw(12) },
  way: { alignItems: 'center' },
  level: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(40),
    height: rw(40),
    borderRadius: rw(20),
    backgroundColor: 'white',
  },
  lock: { borderWidth: 2, borderColor: 'white', backgroundColor: 'transparent' },
  levelText: letters('Bold', 16, '#383838'),
  line: { width: 4, height: rh(90), backgroundColor: 'white' },
  words: { flex: 1 },
  head: { ...letters('Bold', 15, 'white'), ...text.alignStart },
  sub: { ...letters('Regular', 14, 'white'), ...text.alignStart },
});

/** The levels of a program, one after the other. */
export const PlanCard = ({ plan }: { plan: NonNullable<NonNullable<Program['info']>['plan']> }) => (
  <LinearGradient colors={WARM} style={styles.card}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('ProgramDetailsOldOne.bestPlanForYou')}
    </TrivonaText>
    {plan.map(({ level, head, sub }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
      <TrivonaView key={position} style={styles.row}>
        <TrivonaView style={styles.way}>
          <TrivonaView style={styles.level}>
            <TrivonaText style={styles.levelText}>{level}</TrivonaText>
          </TrivonaView>
          <TrivonaView style={styles.line} />
        </TrivonaView>
        <TrivonaView style={styles.words}>
          <TrivonaText style={styles.sub}>{translate('ProgramDetailsOldOne.level')}</TrivonaText>
          <TrivonaText style={styles.head}>{head}</TrivonaText>
          <TrivonaText style={styles.sub}>{sub}</TrivonaText>
        </TrivonaView>
      </TrivonaView>
    ))}
    <TrivonaView style={styles.row}>
      <TrivonaView style={[styles.level, styles.lock]}>
        <SVG.LockSVG width={rw(18)} height={rw(18)} fill="white" />
      </TrivonaView>
      <TrivonaView style={styles.words}>
        <TrivonaText style={styles.head}>{translate('ProgramDetailsOldOne.completeJourney')}</TrivonaText>
        <TrivonaText style={styles.sub}>{translate('ProgramDetailsOldOne.forSureWillNeed')}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  </LinearGradient>
);
