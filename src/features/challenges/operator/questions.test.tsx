import { fireEvent, screen } from '@testing-library/react-native';
import { fakeTime } from '../../../store/actions/testing';
import { openOnline, press, service, type, wait } from '../../../widgets/screen/testing';
import { challenge, challengesState } from '../cards/testing';
import { VeltoChallengeQuestions } from './VeltoChallengeQuestions';

jest.mock('../../../ui/windows/useSecondTap', () => ({ useSecondTap: () => () => false }));

const QUESTIONS = [
  { question: 'Size?', answers: ['M', 'L'], attr_key: 'size' },
  { question: 'Which branch?', answers: [], attr_key: 'branch' },
  { question: 'Anything else?', attr_key: 'more' },
];
const INFO = '/api/user/info';
const JOIN = '/api/challenge/subscribe/c-2';

beforeEach(() => {
  fakeTime(new Date('2026-03-10T09:00:00'));
  service.reset();
});
afterEach(() => jest.useRealTimers());

interface Given {
  questions?: typeof QUESTIONS;
  params?: object;
  offered?: boolean;
}

const open = ({ questions = QUESTIONS, params, offered = true }: Given = {}) =>
  openOnline(VeltoChallengeQuestions, {
    params,
    others: ['ChallengeDetails'],
    state: {
      ...challengesState({
        offered: offered ? [challenge('c-2', 5, 30, { questions }), challenge('c-3', 5, 30)] : [],
      }),
      appState: { ac: service.tokenOf('operator'), selectedLanguage: 3, user: { id: 216 } },
    },
  });

const goOn = (ms = 0) => press('Next', ms);

/** Opens the list of sizes, whose button says `shown`, and chooses an answer. */
async function choose(answer: string, shown = 'Choose an answer'): Promise<void> {
  await press(`Size?, ${shown}`);
  await press(answer);
}

/** The bodies sent to the service: first the one for the profile, then the one for joining. */
const told = () =>
  service.log
    .filter(({ path, method }) => method !== 'GET' && [INFO, JOIN].includes(path))
    .map(({ body }) => body);

test('asks one question after the other, remembers on the way back, and joins with the last answers', async () => {
  const { shown } = await open({ params: { fromBanner: true } });
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  expect(screen.getByText('1 of 3')).toBeTruthy();
  await choose('M');
  await goOn();
  await type('Which branch?', 'Cairo');
  await press('Back');
  expect(screen.getByText('M')).toBeTruthy();
  await choose('L', 'M');
  await goOn();
  // "Cairo" wasn't confirmed with "Next", so the question is unanswered.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await type('Which branch?', 'Giza');
  await goOn();
  await type('Anything else?', 'No');
  await goOn(600);
  const challenge_answers = { size: 'L', branch: 'Giza', more: 'No' };
  expect(told()).toEqual([{ info: { challenge_answers } }, { challenge_answers }]);
  expect(shown()).toEqual([
    'ChallengeDetails',
    { challengeDetails: expect.objectContaining({ id: 'c-2' }), fromBanner: true },
  ]);
});

test('joins although the profile was not saved; a join that fails can be tried again', async () => {
  const { stack } = await open({ questions: QUESTIONS.slice(2), params: {} });
  service.fault({ path: INFO, drop: true, times: 1 });
  service.fault({ path: JOIN, drop: true, times: 1 });
  await type('Anything else?', 'No');
  await goOn(600);
  expect(stack()).toEqual(['Tabbed', 'Day', 'Tested']);
  await type('Anything else?', 'Yes');
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await wait(600);
  expect(told().at(-1)).toEqual({ challenge_answers: { more: 'Yes' } });
  expect(stack()).toEqual(['Tabbed', 'Day']);
});

test.each<[string, Given, object[]]>([
  [
    'no questions: joins at once',
    { questions: [], params: { fromBanner: true } },
    [{ challenge_answers: {} }],
  ],
  ['no questions, by a link: joins nothing', { questions: [], params: { screen: undefined } }, []],
  ['no challenge', { offered: false, params: { fromBanner: true } }, []],
])('%s', async (_, given, joins) => {
  const { shown } = await open(given);
  await wait(600);
  expect(shown()[0]).toBe(joins.length ? 'ChallengeDetails' : 'Day');
  expect(told().slice(1)).toEqual(joins);
});

test('joins once, also when another page lies over the questions meanwhile', async () => {
  const { go, back, stack } = await open({ questions: QUESTIONS.slice(2), params: { fromBanner: true } });
  await type('Anything else?', 'No');
  await goOn();
  go('Settings');
  await wait(600);
  expect(stack()).toEqual(['Tabbed', 'Day', 'Tested', 'Settings']);
  back();
  await wait();
  expect(stack()).toEqual(['Tabbed', 'Day']);
});
