/*
 * Renders an invented ranking that shows what a challenge's leaderboard looks like. Both exports
 * draw the same podium and the same list, and differ only in the kilos passed to the rows of the
 * list. Nothing is read from the store, so it needs no loaded challenge.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { Separator } from '../../../widgets/basics';
import { ChallengeMember } from './ChallengeMember';
import { ChampionRank } from './ChampionRank';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  title: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'center' },
  podium: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', marginVertical: rh(16) },
  winner: { alignItems: 'center', marginBottom: rh(24) },
  large: { width: rw(72), height: rw(72) },
});

/**
 * In order of rank, which the podium and the list both take from the index. The list skips two
 * names and adds 3 to the new index: the fifth name has index 2 there and gets rank 5. Names are
 * also the React keys of the list, so they must differ.
 */
const NAMES = [
  'Mona Hassan',
  'Ali Omar',
  'Heba Mostafa',
  'Karim Nabil',
  'Salma Tarek',
  'Omar Khaled',
  'Nour Adel',
];

/** An example of a ranking with a podium. The members are invented. */
const SampleRank = ({ kilos }: { kilos: number }) => (
  <TrivonaView>
    <TrivonaText style={styles.title}>{translate('ranks.sample.title')}</TrivonaText>
    <TrivonaView style={styles.podium}>
      <ChallengeMember name={NAMES[1]} rank={2} />
      <TrivonaView style={styles.winner}>
        <SVG.LeaderboardWinnerSVG width={rw(32)} height={rw(32)} fill={COLORS.yellow.y400} />
        <ChallengeMember name={NAMES[0]} rank={1} imageStyle={styles.large} />
      </TrivonaView>
      <ChallengeMember name={NAMES[2]} rank={3} />
    </TrivonaView>
    <Separator />
    {NAMES.slice(2).map((name, place) => (
      <ChampionRank key={name} name={name} rank={place + 3} goal={kilos} points={0} />
    ))}
  </TrivonaView>
);

export const NutritionRank = () => <SampleRank kilos={1.2} />;
export const WorkoutRank = () => <SampleRank kilos={2} />;
