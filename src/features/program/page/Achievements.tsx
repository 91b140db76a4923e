/*
 * Shows achievements as cards that wrap into rows, each with a text and an emoji. Every text is
 * split in three so that a percentage inside it can stand out in orange while the sentence remains
 * one flowing text.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { type Phase, splitAtPercentage } from './phases';

const { rf, rh, rw } = Responsive;
const text = typography();

/**
 * A card is at least 150 wide and grows to fill its row, so a last card left alone stretches over
 * the whole width. Rows are spaced by rowGap, the cards within a row by the margin of the even
 * style.
 */
const styles = StyleSheet.create({
  root: { alignSelf: 'stretch', gap: rh(8), paddingVertical: rh(4) },
  title: { ...letters('Bold', 14, '#383838'), ...text.alignStart },
  cards: { flexDirection: 'row', flexWrap: 'wrap', rowGap: rh(8) },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minWidth: rw(150),
    padding: rw(12),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  even: { marginStart: rw(8) },
  text: { flex: 1, ...letters('SemiBold', 13, '#383838'), ...text.alignStart },
  percentage: letters('Bold', 13, COLORS.orange.o500),
  emoji: { fontSize: rf(20) },
});

/** What the user will have achieved at the end of the phase. */
export const Achievements = ({ achievements }: { achievements: NonNullable<Phase['achievements']> }) => (
  <TrivonaView style={styles.root}>
    <TrivonaText style={styles.title}>{translate('program.details.at.phase.end')}</TrivonaText>
    <TrivonaView style={styles.cards}>
      {achievements.map(({ text: words, emoji }, position) => {
        // An empty middle part means that there is nothing to highlight, and the nested text is
        // then left out. The nesting keeps the three pieces on the same line and lets them wrap
        // together.
        const [before, percentage, after] = splitAtPercentage(words);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          <TrivonaView key={position} style={[styles.card, position % 2 === 1 && styles.even]}>
            <TrivonaText style={styles.text}>
              {before}
              {percentage !== '' && <TrivonaText style={styles.percentage}>{percentage}</TrivonaText>}
              {after}
            </TrivonaText>
            <TrivonaText style={styles.emoji}>{emoji}</TrivonaText>
          </TrivonaView>
        );
      })}
    </TrivonaView>
  </TrivonaView>
);
