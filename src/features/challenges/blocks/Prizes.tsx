/*
 * Shows the prizes of a challenge by rank. A single prize fills the width of the section, while
 * any other number goes into a carousel that reaches both screen edges and lets the next prize
 * peek in. The carousel's sizes are derived from the window width, so they follow when it changes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { getIndianNumber, translate } from '../../../i18n';
import { useWindowSize } from '../../../platform/window';
import { COLORS, letters, Responsive, SnapCarousel, TrivonaText, TrivonaView } from '../../../ui';
import { RankImage } from '../ranks/RankImage';
import { Section } from './Section';

const { rh, rw } = Responsive;

/** The padding of `Section`, which the row of prizes has to ignore. */
const EDGE = rw(20);
/**
 * Lies inside each carousel item as an end margin, so it is already part of `itemWidth`.
 */
const GAP = rw(12);
/** How much of the next prize is visible. */
const PEEK = rw(28);

/**
 * The negative margin of `row` cancels the section's padding; the carousel then gets the same
 * `EDGE` as its own margin. `only` removes the gap, since no prize follows.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -EDGE },
  award: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(16),
    marginEnd: GAP,
    padding: rw(16),
    borderRadius: rw(16),
    backgroundColor: COLORS.orange.o50,
  },
  only: { marginEnd: 0 },
  texts: { flex: 1 },
  rank: { ...letters('SemiBold', 13, COLORS.text.t500), textAlign: 'left' },
  title: { ...letters('Bold', 16, COLORS.text.t900), marginTop: rh(2), textAlign: 'left' },
});

type Awards = NonNullable<ChallengeInfo['awards']>;

/**
 * The details may be missing: the rank still shows, with an empty title and no image source.
 */
const Award = ({ rank, award_details, isOnly }: Awards[number] & { isOnly: boolean }) => (
  <TrivonaView style={[styles.award, isOnly && styles.only]}>
    <RankImage source={award_details?.logo && imageURL(award_details.logo)} rank={rank} />
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.rank}>
        {translate('challenges.rank').trim()} {getIndianNumber(rank)}
      </TrivonaText>
      <TrivonaText style={styles.title}>{award_details?.title}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);

/**
 * If scaling changed nothing, a window 390 wide would give items of 390 - 20 - 28 = 342. After the
 * margin of 20 they end at 362, which leaves 28 for the next prize.
 */
export function Prizes({ title, awards }: { title: string; awards: Awards }) {
  const { width } = useWindowSize();
  const [shown, setShown] = useState(0);
  // Undefined for an empty list, so it may be used only after the check for exactly one prize.
  const [only] = awards;
  return (
    <Section title={title}>
      {awards.length === 1 ? (
        <Award {...only} isOnly />
      ) : (
        <SnapCarousel
          data={awards}
          width={width}
          itemWidth={width - EDGE - PEEK}
          margin={EDGE}
          inactiveScale={1}
          index={shown}
          onSettle={setShown}
          style={styles.row}
          renderItem={({ item }) => <Award {...item} isOnly={false} />}
        />
      )}
    </Section>
  );
}
