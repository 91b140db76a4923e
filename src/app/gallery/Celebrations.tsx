/*
 * Shows a button for each reward celebration and opens the chosen one with sample data. The state
 * is an index into CELEBRATIONS, whose entries join a name, a component and its info; undefined
 * means that none is open.
 */
import { useState } from 'react';
import {
  AchievementCelebrationModal,
  NewLevelCelebration,
  StreakNutrition,
  StreakWorkout,
} from '../../features/rewards/celebrations';
import { State } from '../../store/state';
import { Row, Show } from './Section';
import { sample } from './sample';

/**
 * Built once when the module loads, so the badges are those State has at that moment; slice(1, 5)
 * takes the second to the fifth.
 */
const BADGE = {
  subTitle: sample('كسبت وسام أول تمرين', 'You earned First workout'),
  count: 30,
  details: {
    title: sample('أول تمرين', 'First workout'),
    nextBadgeTitle: sample('٥ تمارين', '5 workouts'),
    items: State.getBadges().slice(1, 5),
  },
};
const LEVEL = {
  count: 12,
  details: {
    levelText: sample('التاني عشر', 'Twelve'),
    pointTextTitle: sample('فاضلك 85 نقطة للمستوى الجاي', 'Earn 85 more points for the next level'),
    items: { 1: 40, 2: 120, 3: 20, 4: 6, 5: 8, 6: 2 },
  },
};

/**
 * as const keeps each entry a tuple, so name, component and info have their own types when taken
 * apart.
 */
const CELEBRATIONS = [
  ['Badge', AchievementCelebrationModal, { ...BADGE, icon: `${State.getCDNUrl()}badges/1.png` }],
  ['Badge without a picture', AchievementCelebrationModal, BADGE],
  ['Level', NewLevelCelebration, LEVEL],
  ['Workout streak', StreakWorkout, { details: { pointText: 23 } }],
  ['Meal streak', StreakNutrition, {}],
] as const;

/** The celebrations that open from the notice of a reward. */
export function Celebrations() {
  const [shown, setShown] = useState<number>();
  const close = () => setShown(undefined);
  // Falls back to the first entry while nothing is open, only to have something to take apart; the
  // check on shown below keeps it from being drawn.
  const [, Shown, info] = CELEBRATIONS[shown ?? 0];
  return (
    <Row>
      {CELEBRATIONS.map(([name], place) => (
        <Show key={name} name={name} onPress={() => setShown(place)} />
      ))}
      {shown !== undefined && (
        <Shown info={{ id: 1, ...info }} onCloseCelebrationPopup={close} onPopupClose={close} />
      )}
    </Row>
  );
}
