/*
 * Decides which seasonal cards a user sees and where each leads. The list is built from State when
 * seasonCards is called, which settles the picture for the gender and whether the assistant card
 * is added. The targets for workouts and meals are worked out later, at the press, by two helpers
 * that look at the membership and at the questions answered so far.
 */
import type { GenderedKey } from '../../../i18n/keys';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { IMAGES } from '../../../ui/assets/IMAGES';
import type { ScreenNavigation } from '../../../widgets/screen';

/**
 * The screen also uses type as the React key, so it has to differ between cards.
 */
interface SeasonCard {
  headline: GenderedKey;
  description: GenderedKey;
  /**
   * Not checked by the compiler: the screen casts it to a picture source.
   */
  image: unknown;
  /** For the analytics. */
  type: string;
  open: () => void;
}

const openWorkoutSettings = (navigation: ScreenNavigation) => {
  // Has to come first: a free user goes to the free settings even with the workout questions
  // unanswered, and only members can reach the wizard here.
  if (!State.isPremiumUser()) navigation.navigate('FreeWorkoutSetting');
  else if (State.hasAnsweredForWorkouts()) navigation.navigate('WorkoutSetting');
  else navigation.navigate('Wizard', { flow: 'workouts' });
};

const openMealSettings = (navigation: ScreenNavigation) => {
  // Shared by the three possible targets, so they are opened with the same parameters.
  const params = { scrollToSection: false, goBack: true };
  // Both are needed: answers without a plan for the week still lead to MealsSystem.
  const isAnswered = State.getWeekNutrition() && State.getNutrQuestionsAnsweredState();
  if (!isAnswered) navigation.navigate('MealsSystem', params);
  else navigation.navigate(State.isPremiumUser() ? 'QuestionsListSystem' : 'FreeQuestionsListSystem', params);
};

/** The settings that users change for Ramadan, with the screens for them. */
export const seasonCards = (navigation: ScreenNavigation): SeasonCard[] => [
  {
    headline: 'Ramadan.Workout.System.Settings.Headline.text',
    description: 'Ramadan.Workout.System.Settings.Description',
    image: IMAGES.DumbbellImage,
    type: 'Workoutsettings',
    // The closure delays the check until the press, so it uses the State of that moment.
    open: () => openWorkoutSettings(navigation),
  },
  {
    headline: 'Ramadan.Nutrition.System.Settings.Headline',
    description: 'Ramadan.Nutrition.System.Settings.Description',
    image: IMAGES.NutritionImage,
    type: 'Nutritionsettings',
    open: () => openMealSettings(navigation),
  },
  {
    headline: 'Ramadan.Workout.Settings.Headline',
    description: 'Ramadan.Workout.Settings.Description',
    image: State.getUserGender() === 'male' ? IMAGES.WorkoutImage : IMAGES.FemaleWorkoutImage,
    type: 'Fastworkouts',
    // Without a category "challenges", find gives undefined and the screen opens with an undefined
    // item.
    open: () =>
      navigation.navigate('DetailedFastWorkouts', {
        item: State.getWorkoutsFeedCategories().find(({ id }) => id === 'challenges'),
      }),
  },
  ...(State.isPremiumUser() && !State.isDCPUser()
    ? [
        {
          headline: 'Ramadan.Trainer.Settings.Headline',
          description: 'Ramadan.Trainer.Settings.Description',
          image: IMAGES.TraninerImage,
          type: 'Trivonaassistant',
          open: () => services.IntercomManager.displayMessenger(),
        } as const,
      ]
    : []),
];
