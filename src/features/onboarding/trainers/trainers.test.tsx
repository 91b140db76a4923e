/*
 * Tests the choice of a trainer and the list of answered questions against the simulated service,
 * checking both what is on the screen and what ends up in the store.
 */
import { screen } from '@testing-library/react-native';
import { State } from '../../../store/state';
import { press, service } from '../../../widgets/screen/testing';
import { open } from '../testing';
import { TrainerFAQ } from './TrainerFAQ';
import { Trainers } from './Trainers';

const ENGLISH = { selectedLanguage: 3, appLang: 'en' } as const;

it('the chosen trainer asks the questions, also after a restart', async () => {
  const answers = { gender: 'male', target: 'muscle' };
  const { shown, stack } = await open(Trainers, { answers }, ENGLISH);
  expect(service.log.find(({ path }) => path === '/api/program/trainers')?.body).toEqual(answers);
  // The second trainer is picked on purpose: the first would count as the user's even if choosing
  // did not replace the list.
  const [, second] = State.getAppState().trainers ?? [];
  await press(second.info?.name as string);
  expect(stack()).toEqual(['Chat']);
  expect(shown()).toEqual(['Chat', { profile: second }]);
  expect(State.getUserInfo().fav_trainer).toBe(second.id);
  expect(State.getTrainerOfUser()).toEqual(second);
});

it('a list that did not come can be asked for again', async () => {
  // Only the first request is dropped, so the one sent by "Try again" gets its answer.
  service.fault({ path: '/api/program/trainers', drop: true, times: 1 });
  await open(Trainers, undefined, ENGLISH);
  expect(State.getAppState().global_message).toBeDefined();
  await press('Try again');
  expect(State.getTrainerOfUser()).toBeDefined();
});

// "Supplement" is a known kind without a question in the data; "Else" is unknown and falls back to
// the workout questions.
it.each([
  ['Workout', 'How often?'],
  ['Nutration', 'What to eat?'],
  ['Supplement', undefined],
  ['Else', 'How often?'],
])('questions about %s', async (type, question) => {
  // The workout question stands second, so a screen that merely showed the first entry would fail.
  const faq = [
    { model: 2, question: 'What to eat?', answer: 'Greens.' },
    { model: 1, question: 'How often?', answer: 'Daily.' },
  ];
  await open(TrainerFAQ, { trainer: { faq }, type }, ENGLISH);
  const shown = faq.filter((one) => screen.queryByText(one.question)).map((one) => one.question);
  expect(shown).toEqual(question ? [question] : []);
});
