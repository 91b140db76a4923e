import { screen } from '@testing-library/react-native';
import { spoil } from '../../../api/faults';
import { fakeTime } from '../../../store/actions/testing';
import { isSpinning, openOnline, press, pull, service } from '../../../widgets/screen/testing';
import { challenge, challengesState, NOW } from '../cards/testing';
import { Challenges } from './Challenges';

beforeEach(() => {
  service.reset();
  fakeTime(NOW);
});
afterEach(() => jest.useRealTimers());

const open = (lists: Parameters<typeof challengesState>[0]) =>
  openOnline(Challenges, {
    others: ['ChallengeAccepted', 'ChallengeDetails'],
    state: { ...challengesState(lists), appState: { selectedLanguage: 3, ac: service.tokenOf('member') } },
  });

const TITLES = ['My challenges', 'Running now', 'Coming up', 'Previous'];
/** Titles of sections and cards, from top to bottom. */
const texts = () =>
  screen
    .getAllByText(/^(My challenges|Running now|Coming up|Previous|(in|open)\b.*)$/)
    .map(({ props }) => props.children);

test('each challenge stands once, in its section', async () => {
  const running = challenge('in, runs', -3, 3);
  await open({
    joined: [challenge('in, over', -9, 0), running, challenge('in, to come', 2, 9), running],
    offered: [challenge('open, to come', 1, 9), challenge('open, runs', -1, 9)],
  });
  expect(texts()).toEqual([
    TITLES[0],
    'in, runs',
    'in, to come',
    TITLES[1],
    'open, runs',
    TITLES[2],
    'open, to come',
    TITLES[3],
    'in, over',
  ]);
});

test.each([
  ['runs', -3, 3, 2, 'ChallengeAccepted'],
  ['is over', -9, -3, 2, 'ChallengeAccepted'],
  ['runs, but the user waits for an answer', -3, 3, 1, 'ChallengeDetails'],
  ['is to come', 2, 9, 2, 'ChallengeDetails'],
])('one that %s leads on', async (_, from, to, status, page) => {
  const one = challenge('in it', from, to);
  const { shown } = await open({ joined: [one], status });
  await press('in it');
  expect(shown()).toEqual([
    page,
    { challengeDetails: one, ...(page === 'ChallengeAccepted' && { progress: expect.any(Object) }) },
  ]);
});

test('a reload that fails ends, and leaves the lists as they were', async () => {
  await open({ joined: [challenge('in it', -3, 3)] });
  const asked = spoil(service, '/api/challenge/active', 'out of order');
  await pull();
  expect([asked.count, isSpinning(), texts()]).toEqual([1, false, [TITLES[0], 'in it']]);
  await pull();
  expect(texts()).not.toContain('in it');
});
