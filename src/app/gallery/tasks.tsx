import { useState } from 'react';
import { settings } from '../../api/settings';
import { ProgramCardView } from '../../features/home/today/program/ProgramCardView';
import type { ProgramCard } from '../../features/home/today/program/programCard';
import { Task, type TaskProps } from '../../features/home/today/Task';
import { IMAGES } from '../../ui/assets/IMAGES';
import { SVG } from '../../ui/assets/SVG';
import { Section } from './Section';
import { sample } from './sample';

const nothing = () => undefined;

const shared: TaskProps = {
  title: sample('تمرين النهارده', "Today's workout"),
  mainText: sample('رجل وبطن', 'Legs and core'),
  actionText: sample('يلا نتمرن', "Let's train"),
  image: IMAGES.WorkoutDaySample,
};

const STATES: Record<string, TaskProps> = {
  open: { hideProgressBar: true },
  'in progress': { progress: 40, underMainText: sample('12 / 30 يوم', '12 / 30 days') },
  ring: { progressType: 'circle', circleProgress: 0.65, image: undefined, hideProgressBar: true },
  done: { isCompleted: true, hideProgressBar: true },
  locked: { isLocked: true },
  'can be closed': {
    showClose: true,
    hideProgressBar: true,
    mainText: sample('عشر دقايق تصحصحك', 'Ten minutes that wake you up'),
  },
  steps: {
    type: 'Steps',
    TitleIconSVG: SVG.StepsIconSVG,
    image: undefined,
    progress: 60,
    isStepsPermitted: true,
    goalText: sample('الهدف: 8000 خطوة', 'Goal: 8000 steps'),
    actionText: '',
  },
};

const day: ProgramCard = {
  kind: 'workout',
  title: sample('رجل وبطن', 'Legs and core'),
  picture: `${settings.content}elements/default_schd.jpg`,
  isGuarded: false,
  isFreeLook: false,
  hasDetails: true,
  isInset: false,
};
const free = {
  picture: `${settings.content}assets/freebanners/female.png`,
  isFreeLook: true,
  hasDetails: false,
};

const PROGRAM_CARDS: Record<string, ProgramCard> = {
  member: day,
  rest: { ...day, isRest: true, title: sample('يوم راحة', 'Rest day') },
  done: { ...day, isDone: true },
  free: { ...day, ...free },
  meals: { ...day, ...free, kind: 'meals', title: undefined, day: 3, week: 2 },
  prepare: { ...day, isGuarded: true },
};

/** Today in the program, as it stands above the quick workouts. */
const ProgramCards = () => (
  <Section title="program card">
    {Object.entries(PROGRAM_CARDS).map(([name, card]) => (
      <ProgramCardView key={name} card={card} onOpen={nothing} onDetails={nothing} onPrepare={nothing} />
    ))}
  </Section>
);

/** The cards of today's tasks and of the program in all their states. */
export function TasksPart() {
  const [pressed, setPressed] = useState('');
  return (
    <>
      <Section title={pressed || 'tasks'}>
        {Object.entries(STATES).map(([name, state]) => (
          <Task
            key={name}
            {...shared}
            {...state}
            onPress={() => setPressed(`card: ${name}`)}
            action={() => setPressed(`link: ${name}`)}
            onCloseTask={() => setPressed(`closed: ${name}`)}
          />
        ))}
      </Section>
      <ProgramCards />
    </>
  );
}
