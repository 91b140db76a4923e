import { DUMBBELL_GROUPS } from '../../../../widgets/quickWorkouts/groupTitles';
import { FlowEnd, type FlowStage } from './flow';

export const FIRST_STAGE = 'replace-workouts';
/** The answer that opens the stretching workouts. */
export const RELAX = 'relax-workouts';

/** What to do on a day without the time or the energy for the program's workout. */
export const QUICK_STORY: readonly FlowStage[] = [
  {
    id: FIRST_STAGE,
    text: 'GetFWWizard.q.1.title',
    subText: 'GetFWWizard.q.1.subtitle',
    directions: [
      { id: 'fast-workouts', text: 'GetFWWizard.q.1.1.title', destination: 'tools' },
      { id: RELAX, text: 'GetFWWizard.q.1.2.title', type: 'action' },
    ],
  },
  {
    id: 'tools',
    text: 'GetFWWizard.q.2.title',
    directions: [
      { id: 'none', text: 'Workouts.without.equipments', type: 'choice' },
      { id: 'dumbell', text: 'Workouts.with.dumbells', destination: 'muscle' },
    ],
  },
  {
    id: 'muscle',
    text: 'Workouts.with.dumbells.headline.question',
    // The workout is drawn from the group that the answer's id names.
    directions: DUMBBELL_GROUPS.map(([id, text]) => ({ id, text, type: 'choice' })),
  },
  FlowEnd,
];
