/*
 * Defines the first steps of members and of free users, and picks those that suit the user's
 * focus. Both lists are put together from the same texts and pictures, but give them ids of their
 * own.
 */
import type { GenderedKey, TextKey } from '../../../i18n';
import { State } from '../../../store/state';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { homeScreenIcons: icons, onBoardingSteps: pictures } = IMAGES;

/**
 * `as const` keeps the keys as literal types; as plain strings they wouldn't fit `TextKey` and
 * `GenderedKey`.
 */
const VIDEO = {
  title: 'OnBoarding.data.item1.title',
  mainTitle: 'OnBoarding.data.item1.mainTitle',
  callToAction: 'OnBoarding.data.item1.callToAction',
  icon: icons.Landing,
  picture: pictures.StepOne,
} as const;
const PROGRAM = {
  title: 'OnBoarding.data.item2.title',
  mainTitle: 'OnBoarding.data.item2.mainTitle',
  callToAction: 'OnBoarding.data.item2.callToAction',
  icon: icons.WorkoutsNavigator,
  picture: pictures.StepTwo,
} as const;
const COACH = {
  title: 'OnBoarding.data.item3.title',
  mainTitle: 'OnBoarding.data.item3.mainTitle',
  callToAction: 'OnBoarding.data.item3.callToAction',
  icon: IMAGES.supportIcon,
  picture: pictures.StepThree,
} as const;
const COUNT_STEPS = {
  title: 'OnBoarding.data.item5.title',
  mainTitle: 'OnBoarding.data.item5.mainTitle',
  callToAction: 'OnBoarding.data.item5.callToAction',
  icon: icons.GoalTrackingPerUserSub,
  picture: pictures.StepFive,
} as const;

export interface BoardingStep {
  /** The number that the profile stores for a finished step. */
  id: number;
  title: TextKey;
  mainTitle: GenderedKey;
  callToAction: GenderedKey;
  icon: typeof IMAGES.supportIcon;
  picture: typeof IMAGES.supportIcon;
}

/** Step 4, the meals, is recorded elsewhere but never listed. */
export const BOARDING_STEPS: readonly BoardingStep[] = [
  { id: 1, ...VIDEO },
  { id: 2, ...PROGRAM },
  { id: 3, ...COACH },
  { id: 5, ...COUNT_STEPS },
];

/**
 * These ids belong to `free_boarding_list`. Here 3 means counting steps, which is 5 for members,
 * whose 3 is the coach, so ids must not be carried from one list to the other.
 */
export const FREE_BOARDING_STEPS: readonly BoardingStep[] = [
  { id: 1, ...VIDEO },
  { id: 2, ...PROGRAM },
  { id: 3, ...COUNT_STEPS },
];

/**
 * Has to be the program's id in both lists, since `stepsToShow` filters either of them.
 */
const PROGRAM_STEP = 2;

/** Users who only want nutrition have no workout program to look at. */
export const stepsToShow = (steps: readonly BoardingStep[]): readonly BoardingStep[] =>
  State.getUserInfo().focus === 'nutrition' ? steps.filter(({ id }) => id !== PROGRAM_STEP) : steps;
