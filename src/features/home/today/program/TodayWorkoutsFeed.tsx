import { memo } from 'react';
import { translate } from '../../../../i18n';
import { Section } from '../Section';
import { TodayWorkoutCard } from './TodayWorkoutCard';

/** The program's card above other workouts. Where no place is named, it says whose program it is. */
export const TodayWorkoutsFeed = memo(({ inLanding }: { inLanding?: string }) => (
  <>
    {!inLanding && <Section title={translate('FastWorkouts.workoutFeeds.myProgram.title')} />}
    <TodayWorkoutCard inLanding={inLanding} />
  </>
));
