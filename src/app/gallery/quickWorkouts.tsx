/*
 * Shows the cards, carousels and list items of quick workouts, and a full challenge page that
 * opens over the gallery. CARDS feeds three carousels that differ in their props, and `summary`
 * fills the head of the page. Days is used twice: under the single item in the gallery and once
 * per week on the page. QuickWorkoutsPart owns the flag that mounts the page, and the page gets a
 * callback to clear it.
 */
import { useState } from 'react';
import { Dict } from '../../i18n';
import { Window } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import {
  CardCarousel,
  type CarouselCard,
  ChallengeWorkoutItem,
  FAST_WORKOUTS_TYPES,
  FastWorkoutSummary,
  FastWorkoutsTemplate,
  SingleWorkoutItem,
  WorkoutsCarouselContainer,
} from '../../widgets/quickWorkouts';
import { Section, Show } from './Section';
import { sample } from './sample';

const nothing = () => undefined;

/**
 * Makes a free card without a tag. The spread comes last, so `more` can replace these defaults.
 */
const card = (id: number, title: string, more: Partial<CarouselCard> = {}): CarouselCard => ({
  id,
  title,
  desc: sample('أطول قليلاً كل يوم', 'A little longer every day'),
  cardImage: 'cards/plank.jpg',
  type: 'free',
  tag: null,
  totalValue: 30,
  gran: sample('يوم', 'days'),
  ...more,
});

/**
 * The three cards cover different cases: a tag, a premium card with a long title, and one with
 * progress. Their ids must differ.
 */
const CARDS = [
  card(1, sample('البلانك', 'Plank'), { tag: 'new' }),
  card(2, sample('تحدي الضغط الكامل لكل المستويات', 'The complete push-up challenge for every level'), {
    type: 'premium',
    tag: 'new',
  }),
  card(3, sample('السكوات', 'Squats'), { progress: true }),
];

/**
 * The position gives the day, so 'finished' is day 1, 'current' day 2 and 'next' day 3.
 */
const DAYS = ['finished', 'current', 'next'];

/**
 * `as const` keeps the literal type 'day'; without it the property would widen to string. The
 * title also labels the window of the page.
 */
const summary = {
  title: sample('البلانك', 'Plank'),
  description: sample('أطول قليلاً كل يوم', 'A little longer every day'),
  value: 30,
  noun: 'day' as const,
  RightIcon: SVG.SmallRunningMale,
  onPressLeftIcon: nothing,
};

/**
 * Returns an array, so each item needs a key. The same three keys recur in each week of the page
 * without a clash, because keys only have to be unique within one Days.
 */
const Days = () =>
  DAYS.map((dayStatus, position) => (
    <ChallengeWorkoutItem
      key={dayStatus}
      title={Dict.TranslateDay(position + 1)}
      workoutTitle={sample('بلانك على الركبتين وبعده ثبات', 'Plank on your knees, then hold')}
      gran="0:30"
      SVGIcon={SVG.Clock}
      dayStatus={dayStatus}
      media={{ type: 'image', url: 'c/plank.jpg' }}
      onPress={nothing}
    />
  ));

/**
 * The back key and the template's back button share `close`. Four weeks of three days make twelve
 * items, which gives the page something to scroll.
 */
function Page({ close }: { close: () => void }) {
  return (
    <Window label={summary.title} style={{ backgroundColor: '#fff' }} onBackKey={close}>
      <FastWorkoutsTemplate
        didLoadImage
        scrollEnabled
        showCoverLock
        showFinishChallangeButton
        leftHeaderButtonTitle={sample('سيب التحدي', 'Leave challenge')}
        stickyTitle={sample('تحدي الضغط لكل المستويات', 'Push-ups for every level')}
        coverImage={Dict.Image('c/plank.jpg')}
        onPressBack={close}
      >
        <FastWorkoutSummary {...summary} didOpeniLink={false} />
        {[1, 2, 3, 4].map((week) => (
          <Days key={week} />
        ))}
      </FastWorkoutsTemplate>
    </Window>
  );
}

export function QuickWorkoutsPart() {
  // The page is mounted only while this is true, so each opening starts with fresh state.
  const [isOpen, setOpen] = useState(false);
  // Common props of the three carousels. The vertical one sets its type after the spread, so
  // SINGLE wins; placed before it, CHALLENGES would overwrite it.
  const carousel = { data: CARDS, type: FAST_WORKOUTS_TYPES.CHALLENGES, SVGIcon: SVG.ChallangesSVG };
  return (
    <>
      <Section title="FastWorkoutsTemplate">
        <Show name="page" onPress={() => setOpen(true)} />
        {isOpen && <Page close={() => setOpen(false)} />}
      </Section>
      <Section title="WorkoutsCarouselContainer, CardCarousel">
        <WorkoutsCarouselContainer
          title={sample('التحديات', 'Challenges')}
          sideAction={sample('عرض الكل', 'Show all')}
          onPressSeeAll={nothing}
        >
          <CardCarousel scrollViewCarousel {...carousel} onPress={nothing} />
        </WorkoutsCarouselContainer>
        <CardCarousel currentChallenges progress {...carousel} onPress={nothing} />
        <CardCarousel vertical {...carousel} type={FAST_WORKOUTS_TYPES.SINGLE} onPress={nothing} />
      </Section>
      <Section title="SingleWorkoutItem, ChallengeWorkoutItem">
        <SingleWorkoutItem
          title={sample('عشر دقائق سريعة', 'Fast 10')}
          desc={sample('إحماء وبعده ثلاث حركات', 'A warm-up and three exercises')}
          tag="new"
          SVGIcon={SVG.BlackClock}
          gran={sample('١٠ دقايق', '10 minutes')}
          actionTitle={sample('شوف التمارين', 'Show exercises')}
          onPress={nothing}
        />
        <Days />
      </Section>
    </>
  );
}
