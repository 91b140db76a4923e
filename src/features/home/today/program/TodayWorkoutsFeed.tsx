import { memo } from 'react';
import { translate } from '../../../../i18n';
import { Section } from '../Section';
import { TodayWorkoutCard } from './TodayWorkoutCard';

/** The card of the user's program, above other workouts. Without `inLanding` it has a heading. */
export const TodayWorkoutsFeed = memo(({ inLanding }: { inLanding?: string }) => (
  <>
    {!inLanding && <Section title={translate('FastWorkouts.workoutFeeds.myProgram.title')} />}
    <TodayWorkoutCard inLanding={inLanding} />
  </>
));
