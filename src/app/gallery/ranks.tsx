import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { LeaderBoardRow } from '../../api/records';
import {
  SpecialUserApplicationReviewPopup,
  SpecialUserRejectionPopup,
} from '../../features/challenges/bank/OutcomePopups';
import { RankedList } from '../../features/challenges/ranks/RankedList';
import { RankImage } from '../../features/challenges/ranks/RankImage';
import { NutritionRank, WorkoutRank } from '../../features/challenges/ranks/SampleRanks';
import { date } from '../../platform/dates';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const NAMES = sample(
  ['علي عمر', 'منى حسن', 'عبد الرحمن السيد', 'هبة'],
  ['Ali Omar', 'Mona Hassan', 'Abdelrahman Elsayed', 'Heba'],
);

const createRow = (place: number): LeaderBoardRow => ({
  u_id: 1000 + place,
  value: 1500 - Math.floor(place / 2) * 24.5,
  challenge_weight_points: 900 - place * 22,
  weight: 70 + place / 2,
  weight_updatedAt: date().subtract(place, 'day').toISOString(),
  user: { id: 1000 + place, name: NAMES[place % NAMES.length], profile_pic: '' },
});

export function RanksPart() {
  const navigation = useNavigation();
  const [outcome, setOutcome] = useState<'accept' | 'reject'>();
  const end = () => setOutcome(undefined);
  const data = Array.from({ length: 60 }, (_, place) => createRow(place));
  // So far down that the whole ranking has to scroll to the user.
  const leaderBoard = { data, userRank: 41 };
  return (
    <>
      <Section title="Ahead">
        <RankedList
          rows={data}
          userRank={leaderBoard.userRank}
          onDetails={() => navigation.navigate('Leaderboard', { leaderBoard })}
        />
        <RankedList rows={data.slice(38)} userRank={3} onDetails={() => undefined} />
      </Section>
      <Section title="Prizes">
        <Row>
          {[1, 2, 30].map((rank) => (
            <RankImage key={rank} rank={rank} />
          ))}
        </Row>
      </Section>
      <Section title="Partner bank">
        <Row>
          <Show name="bank questions" onPress={() => navigation.navigate('PalmoraChallengeQuestions')} />
          <Show name="under review" onPress={() => setOutcome('accept')} />
          <Show name="not admitted" onPress={() => setOutcome('reject')} />
        </Row>
        <SpecialUserApplicationReviewPopup show={outcome === 'accept'} togglePopup={end} onPress={end} />
        <SpecialUserRejectionPopup show={outcome === 'reject'} togglePopup={end} onPress={end} />
      </Section>
      <Section title="Podium">
        <NutritionRank />
        <WorkoutRank />
      </Section>
    </>
  );
}
