import { useState } from 'react';
import { Task, type TaskProps } from '../../features/home/today/Task';
import { IMAGES } from '../../ui/assets/IMAGES';
import { SVG } from '../../ui/assets/SVG';
import { Section } from './Section';
import { sample } from './sample';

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

/** The card of today's tasks in all its states. */
export function TasksPart() {
  const [pressed, setPressed] = useState('');
  return (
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
  );
}
