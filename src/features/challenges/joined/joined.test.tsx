/*
 * Tests the home page of a joined challenge as a user sees it, with the real store and upload page
 * against a simulated service. `open` loads the challenges, goes to the page and then clears both
 * logs, so the tests see only what happens afterwards. The small readers take figures and buttons
 * from the screen, and `points` takes the reported points from the service's log. Time is faked,
 * which lets a test cross midnight, and faults stand for a bad line. Many tests look twice: at
 * once, and after the line is back.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Fault, spoil } from '../../../api/faults';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails } from '../../../api/records';
import { date, dayOf } from '../../../platform/dates';
import { followLine } from '../../../services/waiting';
import { getAllChallenges, loadSubs } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { PrepareInBody } from '../inbody/PrepareInBody';
import { loadProgress } from '../progress';
import { ChallengeAccepted } from './ChallengeAccepted';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));
jest.mock('../../../platform/choosePicture', () => ({
  ...jest.requireActual('../../../platform/choosePicture'),
  choosePicture: async () => 'file:///1.jpg',
}));
jest.mock('../../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 400, height: 300 }),
  drawPicture: async (path: string) => ({ path, data: 'scan', width: 400, height: 300 }),
}));

const REPORT = '/metric/metric';
const CHANGE = '/metric/progress/metric';
/**
 * Read from the store at each call, because a reload may have replaced the record. The cast relies
 * on the id being one of the user's challenges.
 */
const joined = (id: string) =>
  State.getChallengesState().subscriptionsChallenges.find((one) => one.id === id) as ChallengeDetails;

/** Opens the home of a challenge as its card does. The default one is running. */
async function open(id = 'c-1', changes: Partial<ChallengeDetails['info']> = {}) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    others: ['Workouts', 'NutrationsScreen', 'Leaderboard', 'FeedsNavigator'],
    screens: { ChallengeAccepted, PrepareInBody },
    state: { appState: { ac: service.tokenOf('member'), selectedLanguage: 3 } },
  });
  // Both lists are loaded before the page opens, since `joined` below looks the challenge up in
  // the store.
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await act(async () => void root.dispatch(getAllChallenges()));
  await wait(1000);
  const challengeDetails = joined(id);
  // Changes the record in the store itself, so the page and whatever else reads it see the same
  // values.
  Object.assign(challengeDetails.info ?? {}, changes);
  opened.go('ChallengeAccepted', { challengeDetails, progress: { data: -1.5 } });
  await wait(500);
  // Emptied in place, since these arrays are shared with the helpers that fill them.
  events.length = 0;
  service.log.length = 0;
  return opened;
}

async function loseKilogram() {
  await press('Log your weight', 500);
  // The button reacts to being held, so a press has to be sent as its two halves. One step takes
  // off a kilogram.
  fireEvent(screen.getByLabelText('less'), 'pressIn');
  fireEvent(screen.getByLabelText('less'), 'pressOut');
  await wait();
  // The button on the page and the one in the popup have the same name. The popup comes later in
  // the tree, so the last match is the one that confirms.
  fireEvent.press(screen.getAllByRole('button', { name: 'Log your weight' }).at(-1) as never);
  await wait(1000);
}

/** The number shown above a caption. */
const figure = (caption: string) => {
  // Collects the texts in the order of the tree, where a figure comes directly before its caption.
  // For a caption that isn't on screen the index is -1, so the result is undefined and a
  // comparison fails.
  const texts = screen.getAllByText(/.*/).map(({ props }) => String(props.children));
  return texts[texts.indexOf(caption) - 1];
};
/**
 * Metrics and values are parallel arrays in the body, so the position of the metric finds its
 * value. Counts what the service carried out, even if the answer got lost afterwards.
 */
const points = () =>
  service.log
    .filter(({ path, status }) => path === REPORT && status === 200)
    .map(({ body }) => {
      const { metric, value } = body as { metric: string[]; value: number[] };
      return value[metric.indexOf(METRIC_IDS.CHALLENGE_WEIGHT_POINTS)];
    });
const canWeigh = () => screen.queryByRole('button', { name: 'Log your weight' }) !== null;
const hasHint = () => screen.queryByText(/^Your weight is saved/) !== null;

let start = new Date(2026, 4, 6, 10).getTime();
beforeEach(async () => {
  await AsyncStorage.clear();
  // Each test begins a day later than the one before, at ten in the morning if the clocks don't
  // change, so no two share a date. The months of `Date` start at 0, so the first test runs on 7
  // May.
  start += 86_400_000;
  fakeTime(new Date(start));
  service.reset();
});
afterEach(() => jest.useRealTimers());

it('shows the rank, the lost weight and the days left, and leads to the training', async () => {
  const { shown } = await open();
  // The page was opened with a progress of -1.5, yet it shows 0.7: the figure that was loaded wins
  // over the one handed over.
  expect([figure('weight lost'), figure('days')]).toEqual(['0.7', '20']);
  expect(Number(figure('Ranking'))).toBeGreaterThan(0);
  await press('Workouts');
  expect(shown()).toEqual(['Workouts', { challengeBackButton: true }]);
});

it('takes a weight, then shows what it has changed and the day of the next one, until the user closes that', async () => {
  const { go } = await open();
  await loseKilogram();
  const order = service.log
    .map(({ path }) => path)
    .filter((path) => /user.info|metric.(metric|prog)/.test(path));
  // The order matters: the profile is saved first, then the points are reported, and only then is
  // the new change read, which therefore includes this weight.
  expect(order).toEqual(['/api/user/info', REPORT, CHANGE]);
  expect([points(), events.at(-1)]).toEqual([[200], ['challenge_update_info', { status: true }]]);
  // 0.7 before and one kilogram less make 1.7. The button has given way to the hint.
  expect([figure('weight lost'), canWeigh()]).toEqual(['1.7', false]);
  expect(hasHint()).toBe(true);

  // Leaves the page and opens it anew, so whatever survives isn't kept in the page's own state.
  const again = async () => {
    go('Day');
    go('ChallengeAccepted', { challengeDetails: joined('c-1') });
    await wait(500);
  };
  await again();
  expect(hasHint()).toBe(true);
  // The first button closes the hint, the other one the page.
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]);
  await again();
  expect(hasHint()).toBe(false);
});

describe('on a bad line', () => {
  // Sends the line down and up again, because it is the change that starts the waiting work.
  // `followLine` must listen before that, and is ended so that it doesn't reach into later tests.
  async function reconnect() {
    const end = followLine();
    for (const isConnected of [false, true])
      act(() => void root.dispatch({ type: 'CONNECTION_CHANGED', isConnected }));
    await wait(1000);
    end();
  }

  // The event is expected once, either at once or after the line is back, depending on where the
  // fault struck.
  const taken = [['challenge_update_info', { status: true }]];

  // Each row names the request that fails and how, then the points and events expected before the
  // line is back. In the second row the service has booked the points, but the app hasn't heard of
  // it, so no event is recorded yet.
  it.each<[string, string, Fault, atOnce: number[], told: unknown[]]>([
    ['a weight that was not reported', REPORT, 'out of order', [], []],
    ['a weight whose report was lost on its way back', REPORT, 'carried out, answer lost', [200], []],
    ['a change that could not be read', CHANGE, 'out of order', [200], taken],
  ])(
    '%s earns its points once, and no figure changes before it is known',
    async (_, path, fault, ...atOnce) => {
      await open();
      spoil(service, path, fault);
      await loseKilogram();
      expect([points(), events, figure('weight lost')]).toEqual([...atOnce, '0.7']);
      // The weight itself was saved in all three cases, so the user can't log another one and sees
      // the hint.
      expect([canWeigh(), hasHint()]).toEqual([false, true]);

      await reconnect();
      // A single 200 shows that the report was carried out once, even where the app had to find
      // that out later.
      expect([points(), figure('weight lost')]).toEqual([[200], '1.7']);
      expect(events).toEqual(taken);
    },
  );

  it('shows the lost weight as soon as the card that led here has learnt it', async () => {
    // Delays the first request for the change, which `open` causes, so that it is still under way
    // when the page opens for the second time.
    service.fault({ path: CHANGE, delay: 5000, times: 1 });
    const { go } = await open('c-6');
    go('Day');
    void loadProgress(joined('c-6'));
    go('ChallengeAccepted', { challengeDetails: joined('c-6'), progress: { data: 0 } });
    await wait(500);
    // Until the answer arrives, the page shows the progress that the card handed over.
    expect(figure('weight lost')).toBe('0');
    await wait(5000);
    expect(figure('weight lost')).toBe('0.9');
    // No new request: both wait for the one that was sent by `open`.
    expect(service.log.filter(({ path }) => path === CHANGE)).toEqual([]);
  });

  it('learns the rank once the line is back', async () => {
    const end = service.fault({ path: '/api/challenge/leaderBoard/*', drop: true });
    await open();
    // 0 stands for a rank that isn't known.
    expect(figure('Ranking')).toBe('0');
    end();
    await reconnect();
    expect(Number(figure('Ranking'))).toBeGreaterThan(0);
  });

  it('keeps the place of a ranking that is late, as long as there may be one', async () => {
    const hasPlace = () => screen.queryByRole('header', { name: 'Ranking' }) !== null;
    const end = service.fault({ path: '/api/challenge/leaderBoard/*', delay: 3000 });
    await open();
    // The heading is there with placeholders, but without the link to the details, since there is
    // no ranking to open yet.
    expect([hasPlace(), screen.queryByText('See details')]).toEqual([true, null]);
    await wait(3000);
    screen.getByText('See details');
    end();
    // With a refusal there is nothing left to wait for, so the place is given up instead of
    // staying empty.
    service.fault({ path: '/api/challenge/leaderBoard/*', status: 500 });
    await open();
    expect(hasPlace()).toBe(false);
  });

  // The number says how many questions about the profile get lost. The two lists are the points
  // expected at once and after the line is back.
  it.each<[string, Fault, number, number[], number[]]>([
    ['refused', 'out of order', 0, [], []],
    ['taken, though the answer was lost,', 'carried out, answer lost', 0, [200], [200]],
    ['taken, though nobody could ask,', 'carried out, answer lost', 1, [], [200]],
  ])(
    'a weight that was %s counts as the profile of the service says',
    async (_, fault, lostQuestions, atOnce, later) => {
      await open();
      // After a lost answer, the app asks for the profile to learn whether the weight was saved.
      // Dropping this question leaves the matter open until the line is back.
      if (lostQuestions) service.fault({ path: '/api/user/me', drop: true, times: lostQuestions });
      spoil(service, '/api/user/info', fault);
      await loseKilogram();
      // The user can log a weight again only if the profile doesn't have this one.
      expect([points(), events, canWeigh()]).toEqual([
        atOnce,
        [['challenge_update_info', { status: Boolean(atOnce.length) }]],
        !later.length,
      ]);
      // Only the last case changes here: the question is answered at last, and the points follow.
      // A refused weight still earns none, and the button stays.
      await reconnect();
      expect([points(), canWeigh(), hasHint()]).toEqual([later, !later.length, Boolean(later.length)]);
    },
  );
});

it('ends the challenge, and asks for a weight or a scan that falls due, while the user looks on', async () => {
  const today = date();
  const inDays = (days: number) => dayOf(today.add(days, 'day'));
  // Two days remain, so the test passes one midnight within the challenge and a second one that
  // ends it.
  const period = { from: inDays(-27), to: inDays(2) };
  await open('c-1', { details: { period } });
  // Set on the record directly, which no subscriber notices. The dispatch below makes the
  // selectors run again.
  State.getUserInfo().s_last_weight_update = today.subtract(6, 'day').startOf('day').toISOString();
  State.getUserInfo().last_updated_inbody = inDays(-1);
  act(() => void root.dispatch({ type: 'CONNECTION_CHANGED', isConnected: true }));
  const asked = (caption = 'days') => [
    canWeigh(),
    screen.queryByText('Upload your InBody scan') !== null,
    figure(caption),
  ];
  expect(asked()).toEqual([false, false, '2']);
  // From ten in the morning it is 14 hours to midnight, and one second more passes it. The last
  // weight is then seven days old.
  await wait(14 * 3_600_000 + 1000);
  expect(asked('day')).toEqual([true, true, '1']);
  await wait(24 * 3_600_000);
  // On the last midnight the weight button goes because the challenge is over, whereas the scan is
  // still asked for.
  expect(asked()).toEqual([false, true, '0']);
});

it.each([
  ['lost weight', { metric: 'current_weight' }, undefined, [true, false]],
  ['training, with scans', { metric: 'workout_count' }, 'two_weeks', [false, true]],
])('a challenge about %s asks only for what it counts', async (_, target, inbody_frequency, asked) => {
  // The first challenge counts weight and wants no scans, the second is the reverse, so each
  // condition is seen both met and unmet.
  await open('c-1', { target, inbody_frequency });
  expect([canWeigh(), screen.queryByText('Upload your InBody scan') !== null]).toEqual(asked);
});

it('asks for the scan that the challenge wants now, and joins again with it', async () => {
  const { stack } = await open();
  await press('Upload your InBody scan', 500);
  await press('Learn more', 500);
  // Closes the explanation. The request for the scan was closed before it, so it has to be opened
  // again.
  await press('Close', 500);
  await press('Upload your InBody scan', 500);
  await press('Continue', 500);
  await press('Photo gallery', 500);
  // Reading the explanation and closing it leave no event. The only one comes from the chosen
  // photo.
  expect([stack()?.at(-1), events]).toEqual([
    'PrepareInBody',
    [['challenge_upload_inbody', { type: 'confirm-upload' }]],
  ]);
  // Chance isn't mocked here. Even if each step added just 1 percent, 96 steps would be enough to
  // finish, so 97 suffice in any case.
  await wait(97 * 900);
  expect(screen.getByText('Your photo has been uploaded')).toBeOnTheScreen();
  expect(screen.queryByText('Upload your InBody scan')).toBeNull();
  // The scan goes first. Joining again follows when the upload page finishes.
  expect(sent()).toEqual(['/social/api/v1/inbody/base64', '/api/challenge/subscribe/c-1']);
  // The lists were reloaded. Otherwise "c-1" would be in them twice.
  expect(State.getChallengesState().subscriptionsChallenges.map(({ id }) => id)).toEqual([
    'c-1',
    'c-5',
    'c-6',
  ]);
});

it('takes no weight once the challenge is over, and offers no way out', async () => {
  await open('c-6');
  // The end has passed, and the days stop at 0 instead of going below it.
  expect([canWeigh(), figure('days')]).toEqual([false, '0']);
  await press('Challenge options', 500);
  expect(screen.getByText('About the challenge')).toBeOnTheScreen();
  expect(screen.queryByText('Leave the challenge')).toBeNull();
});

it('leaves the challenge once the service has agreed, and only then', async () => {
  const { stack } = await open();
  const leave = async () => {
    await press('Challenge options', 500);
    await press('Leave the challenge', 500);
    // The same words are on the row in the options and on the button that confirms, hence two
    // presses in a row.
    await press('Leave the challenge', 500);
  };
  // Refuses the first attempt only, so the second one shows that the user can try again after the
  // message.
  service.fault({ path: '/api/challenge/unsubscribe/c-1', status: 500, times: 1 });
  await leave();
  expect(stack()?.at(-1)).toBe('ChallengeAccepted');
  await press('OK', 500);
  await leave();
  // Leaving also removes the "Day" page from the stack, not just the page of the challenge.
  expect(stack()).toEqual(['Tabbed']);
});

it('shows the way back when a link opens it without a challenge', async () => {
  const { stack } = await openOnline(ChallengeAccepted);
  // No state is given here, so English isn't selected and the button for going back has its Arabic
  // label.
  await press('رجوع');
  expect(stack()).toEqual(['Tabbed', 'Day']);
});
