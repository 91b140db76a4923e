/*
 * Opens the seasonal settings with different stored states, presses one card and checks where it
 * leads. Each case of the table supplies the user's info and subscription, the card to press, and
 * the expected event type, screen and parameters. The same run also checks that the coach card is
 * there for members only.
 */
import { screen } from '@testing-library/react-native';
import { fakeTime } from '../../../store/actions/testing';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, press, service } from '../../../widgets/screen/testing';
import { RamadanSettings } from './RamadanSettings';

beforeEach(() => {
  fakeTime();
  service.reset();
});
// Gives back the real timers, so the faked time doesn't reach other tests.
afterEach(() => jest.useRealTimers());

/**
 * The screens that the pressed cards may lead to, handed to openOnline beside the screen under
 * test.
 */
const OTHERS = [
  ...['WorkoutSetting', 'FreeWorkoutSetting', 'Wizard', 'DetailedFastWorkouts'],
  ...['MealsSystem', 'QuestionsListSystem', 'FreeQuestionsListSystem'],
];
const WORKOUT = 'Workout settings';
const MEALS = 'Meal plan settings';
const back = { scrollToSection: false, goBack: true };
const member = { currentSubInfo: { status: 1 } };
/**
 * The schedule is empty, yet the cases below count it as a meal plan: its presence matters, not
 * its content.
 */
const withPlan = { subs: [{ id: 7, nutration: { schedule: [] } }] };

// The columns are: name of the case, user info, subscription state, card, event type, screen,
// parameters.
test.each<[string, object, object, string, string, string, unknown]>([
  ['a member', { finish_wizard: true }, member, WORKOUT, 'Workoutsettings', 'WorkoutSetting', undefined],
  [
    'a member in the middle of the quiz',
    { finish_wizard: true, finishedWorkoutsWizard: false },
    member,
    WORKOUT,
    'Workoutsettings',
    'Wizard',
    { flow: 'workouts' },
  ],
  ['a free user', {}, {}, WORKOUT, 'Workoutsettings', 'FreeWorkoutSetting', undefined],
  ['a member without a meal plan', {}, member, MEALS, 'Nutritionsettings', 'MealsSystem', back],
  [
    'a member with a meal plan',
    {},
    { ...member, ...withPlan },
    MEALS,
    'Nutritionsettings',
    'QuestionsListSystem',
    back,
  ],
  ['a free user with one', {}, withPlan, MEALS, 'Nutritionsettings', 'FreeQuestionsListSystem', back],
  [
    'anybody without the feed',
    {},
    {},
    'Quick workouts',
    'Fastworkouts',
    'DetailedFastWorkouts',
    { item: undefined },
  ],
])('%s goes on', async (_, info, subsState, card, type, page, params) => {
  // The nutrition questions count as answered in every case, so only the presence of a plan
  // separates MealsSystem from the lists of questions.
  const state = {
    appState: { selectedLanguage: 3, nutrQuestionsAnswered: true, user: { id: 1, info } },
    subsState,
  };
  const { shown } = await openOnline(RamadanSettings, { others: OTHERS, state: state as StoredSlices });
  // queryAllByText returns an empty list instead of throwing, so one line covers both one card and
  // none.
  expect(screen.queryAllByText('Your coach')).toHaveLength('currentSubInfo' in subsState ? 1 : 0);
  await press(card);
  // Compares the whole list, so a second event from the same press would fail too.
  expect(events).toEqual([['checkramadansettings', { type }]]);
  expect(shown()).toEqual([page, params]);
});
