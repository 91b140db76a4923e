import { type ComponentProps, memo } from 'react';
import { State } from '../../../store';
import { LabelsList } from '../../../ui';

/** The goals of the user's program, unless others are given. */
export const GoalsFocusedOn = memo(({ labels, ...look }: ComponentProps<typeof LabelsList>) => {
  const goals = State.isPremiumUser()
    ? State.getUserCurrentProgramGoals()
    : State.getUserPremiumProgramGoals();
  return <LabelsList {...look} labels={labels?.length ? labels : goals} />;
});
