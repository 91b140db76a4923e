import { useState } from 'react';
import { NewResponsive, TrivonaText, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets';
import {
  NumericStepper,
  type NumericStepperProps,
  ProgressComment,
  ProgressOverviewWidget,
  Widget,
} from '../../widgets/tracking';
import { Section } from './Section';
import { sample } from './sample';

const { rw } = NewResponsive;

const WORDS = sample(
  {
    message: 'تمارينك أكتر من الفترة اللي فاتت. عاش!',
    long: 'خمس دقايق حركة أحسن من مفيش، وكل خطوة بتقربك من هدفك حتى لو كانت صغيرة',
    day: 'النهارده',
    kg: 'كيلوجرام',
    steps: 'خطوة',
  },
  {
    message: 'More workouts than last time. Well done!',
    long: 'Five minutes of movement beat none, and each step brings you closer to your goal, however small',
    day: 'Today',
    kg: 'kilograms',
    steps: 'steps',
  },
);

function Stepper({ value: start, ...others }: NumericStepperProps) {
  const [value, setValue] = useState(start);
  return (
    <Widget>
      <NumericStepper {...others} value={value} onChange={setValue} />
    </Widget>
  );
}

const Messages = () => (
  <Section title="Messages">
    <TrivonaView style={{ marginHorizontal: -rw(16) }}>
      <ProgressOverviewWidget>
        <TrivonaText>{WORDS.long}</TrivonaText>
      </ProgressOverviewWidget>
    </TrivonaView>
    <Widget>
      <ProgressComment title={WORDS.message} icon={IMAGES.smartMessages[79]} />
      <ProgressComment
        title={WORDS.long}
        subtitle={WORDS.day}
        icon={IMAGES.smartMessages[20]}
        withChevronLeft
      />
      <ProgressComment title={WORDS.message} />
    </Widget>
  </Section>
);

const Steppers = () => (
  <Section title="NumericStepper">
    <Stepper value={70.5} isFractional min={30} max={300} gran={WORDS.kg} />
    <Stepper value={9500} step={500} gran={WORDS.steps} period={WORDS.day} />
    <Stepper />
  </Section>
);

export const TrackingPart = () => (
  <>
    <Messages />
    <Steppers />
  </>
);
