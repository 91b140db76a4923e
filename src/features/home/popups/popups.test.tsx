/*
 * Opens the home with a sample user and checks which popups appear, in which order, and what each
 * answer leaves behind. openHome takes the sample, changes to the profile, a callback that sets up
 * the fake service before the start, and the stored app state. The tests then press buttons by
 * their texts, let time pass with wait, and look at the store, the recorded events and the
 * service's log. Time is faked before each test and real again after it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import type { UserInfo } from '../../../api/records';
import { settings } from '../../../api/settings';
import { runtime } from '../../../runtime/values';
import { getFlashes } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { StoredSlices } from '../../../store/types';
import { isModal, openWindows } from '../../../ui/windows/openWindows';
import { events, press, service, wait } from '../../../widgets/screen/testing';
import { openHome } from '../testing';

beforeEach(() => {
  fakeTime(new Date('2026-03-10T09:00:00'));
  // ResumeWorkout writes this when its question is put off. It lives outside the store, so a value
  // from one test could reach the next.
  runtime.laterWorkout = undefined;
});
afterEach(() => jest.useRealTimers());

const workoutDetails = { index: 3, currentDay: 4, currentWeek: 3, isVideoPlayer: true };
/**
 * Later than the faked today, 10 March 2026. The tests that expect the question about the mobile
 * number give it to the service as getMobileBefore.
 */
const OLD = '2027-01-01';
/**
 * Keeps what was sent with the event, in order. An event without data still counts as an undefined
 * entry, so toHaveLength works for it, too.
 */
const recorded = (name: string) => events.filter(([event]) => event === name).map(([, given]) => given);
/** Only finds texts of the top window, because those below are hidden from screen readers. */
const asks = (text: string | RegExp) => screen.queryByText(text) !== null;

/** A home on which three popups are due, without the question about a workout. */
async function openFull(stored: StoredSlices['appState'] = {}, before?: () => void): Promise<void> {
  const info = { launchCount: '3' as never, hear_aboutus: false };
  // The caller's callback runs last, so it can add to these settings or override them.
  const prepare = () => {
    Object.assign(service.settings, { getMobileBefore: OLD });
    before?.();
  };
  await openHome('member', info, prepare, stored);
  const popup = [{ id: 5, header: 'News', action_text: 'Fine' }];
  // Dispatched only once the home is open, which makes this popup the last of the three to arrive.
  await act(async () => void root.dispatch({ type: 'SetFlashes', data: { popup } }));
}

test('what is wanted at one start is all open, the later rows on top, whichever opened first', async () => {
  // The service's popup arrives last, but opens below the questions.
  await openFull();
  // Both texts must be in the top window, so the example number belongs to the same sheet as the
  // title.
  expect(asks('Add your mobile number')).toBe(true);
  expect(asks('966321****')).toBe(true);
  // The press climbs from the title to the nearest handler around it. Here that dismisses the
  // sheet, which the single event below confirms.
  fireEvent.press(screen.getByText('Add your mobile number'));
  await wait(1000);
  expect(recorded('dismissmobilenumberpopup')).toHaveLength(1);

  // Without a choice, Send records nothing and the question stays. Of the two choices that follow,
  // the second replaces the first, so only one source is recorded.
  await press('Send');
  expect(recorded('acquisitionsource')).toEqual([]);
  await press('An ad on TikTok');
  await press('An ad on YouTube');
  await press('Send', 1000);
  expect(recorded('acquisitionsource')).toEqual([{ source: 'Youtube for' }]);

  // The button of the service's popup, which is reachable only now that the two questions above it
  // are gone.
  await press('Fine', 1000);
  expect(State.getUserInfo()).toMatchObject({ hear_aboutus: true, seenMobileNumberPop: true });
  // Today's workout, on the home tab below the popups.
  expect(asks('الصدر والذراعين')).toBe(true);
});

// The popup goes into the fake service itself here, not straight into the store as in openFull, so
// that a second request can show whether the service still sends it.
test('a popup of the service that was closed is sent no more', async () => {
  await openHome('member');
  const popup = [{ id: 5, header: 'News', action_text: 'Fine' }];
  await service.fetch('http://service/control/flashes', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ popup }),
  });
  // Asks the service again and gives the popups that the store holds a second later.
  const load = async () => {
    void root.dispatch(getFlashes());
    await wait(1000);
    return State.getPopUps();
  };
  expect(await load()).toEqual(popup);
  await press('Fine', 1000);
  // The array is filled from left to right: the screen is checked first, then the service is asked
  // once more. The empty list therefore comes from a new answer, not from the old state.
  expect([asks('News'), await load()]).toEqual([false, []]);
});

const touchBeside = () => fireEvent.press(screen.getByTestId('backdrop'));
/**
 * The cast is needed because mockPressBack exists only in React Native's Jest mock, not in the
 * type of BackHandler.
 */
const pressBackKey = () => act(() => (BackHandler as never as { mockPressBack(): void }).mockPressBack());

describe('the question about an interrupted workout', () => {
  // The labels of the modal windows, the lowest first: the last one is the window that the user
  // sees on top.
  const open = () =>
    openWindows()
      .filter(isModal)
      .map(({ label }) => label);
  const RESUME = 'You left a workout halfway';
  const OTHERS = ['How did you hear about Trivona?', 'Add your mobile number'];

  // The first two ways put the question off: the workout stays in the store and no answer is
  // recorded. Only the refusal empties the store and records an answer.
  test.each<[string, () => unknown, object]>([
    ['a touch beside it', touchBeside, { kept: workoutDetails, answers: [] }],
    ['the back key', pressBackKey, { kept: workoutDetails, answers: [] }],
    ['"No, drop it"', () => press('No, drop it'), { kept: null, answers: [{ action: 'no' }] }],
  ])('comes alone; %s closes it, and the others follow', async (_, close, expected) => {
    await openFull({ workoutDetails });
    // The other popups are due as well, but none of them may be open beside this question.
    expect(open()).toEqual([RESUME]);
    await close();
    await wait(1000);
    expect({ kept: State.getCurrentWorkoutDetails(), answers: recorded('resume_workout') }).toEqual(expected);
    expect(open()).toEqual(['News', ...OTHERS]);
  });

  // The sample member follows program 203. A workout of program 7 no longer fits, so its question
  // is left out and the others open without it.
  test.each([
    ['its own', 203, [RESUME]],
    ['another one', 7, OTHERS],
  ])('waits for the program, and the others for it: %s', async (_, programId, expected) => {
    // The subId is the same in both rows, so only the program makes the difference.
    const stored = { workoutDetails: { ...workoutDetails, subId: 1200, programId } };
    await openFull(stored, () => service.fault({ path: '/api/get_profile', delay: 5000 }));
    // The profile takes 5 seconds. Until then it isn't known whether the workout fits, so neither
    // this question nor the others may open.
    expect(open()).toEqual([]);
    await wait(5000);
    expect(open()).toEqual(expected);
  });
});

// The invitation comes in setup_params, as an address with the friend's number and a code. The
// pattern leaves the name open. After the button, acceptedInvite in the profile records that the
// welcome is over.
test('whoever came by an invitation is welcomed once, in the name of the friend', async () => {
  await openHome('member', { setup_params: `${settings.site}invite/201/CODE` });
  expect(asks(/^Your friend .+ invited you to Trivona$/)).toBe(true);
  await press("Let's go");
  expect(asks('Welcome to Trivona')).toBe(false);
  expect(State.getUserInfo().acceptedInvite).toBe(true);
});

test("the coach's tip waits until the tour has had its say", async () => {
  await openHome('orientation');
  // The tour covers the page and hides it from screen readers. Without this option a tip below the
  // tour would count as absent, and the first check would prove nothing.
  const hidden = { includeHiddenElements: true };
  const hasTour = () => screen.queryByText(/^Start here/, hidden) !== null;
  // If the tip was shown in an earlier test, there is only the coach's face.
  const hasTip = () =>
    (screen.queryByText(/^كوباية مية/, hidden) ?? screen.queryByLabelText("Today's tip", hidden)) !== null;
  expect([hasTour(), hasTip()]).toEqual([true, false]);
  await press('Close', 1000);
  expect([hasTour(), hasTip()]).toEqual([false, true]);
});

// Day 4 and week 3 come from currentDay and currentWeek of the stored workout. Unlike a refusal,
// resuming leaves the workout in the store, as the last check shows.
test('an interrupted workout is resumed on its day, also the demo day', async () => {
  const demo = { ...workoutDetails, isDemoDay: true };
  const { shown } = await openHome('member', {}, undefined, { workoutDetails: demo });
  await press('Yes, keep going');
  expect(shown()).toEqual([
    'WorkoutsDayScreen',
    { workoutDetails: demo, day: 4, week: 3, isDemoDay: true, isAllowedDay: true },
  ]);
  expect(State.getCurrentWorkoutDetails()).toEqual(demo);
});

test('an old account gets its mobile number by the sheet', async () => {
  // The country EG goes with the example number 010123****, where the member in openFull sees
  // 966321****.
  const askForMobile = () => void Object.assign(service.settings, { getMobileBefore: OLD, ipcountry: 'EG' });
  await openHome('free', { mobile: '' }, askForMobile);
  expect(asks('010123****')).toBe(true);
  await press('Add number', 1000);
  expect(recorded('mobilebutton')).toEqual([{ from: 'homepage' }]);
  expect(State.getUserInfo().seenMobileNumberPop).toBe(true);
  // Accepting also marks the question as seen, but it must not count as a dismissal.
  expect(recorded('dismissmobilenumberpopup')).toEqual([]);
  expect(asks('Add your mobile number')).toBe(true);
});

// A refusal changes nothing in the store, so opening the home again with the same status brings
// the question back. The spelling of the status is the stored value and must match.
test('whoever has opened the group is asked until the answer is yes', async () => {
  const opened = { facebookBannerStatus: 'openned' };
  await openHome('member', {}, undefined, opened);
  await press('Not yet', 1000);
  expect(State.getFacebookBannerStatus()).toBe('openned');
  await openHome('member', {}, undefined, opened);
  await press("Yes, I'm in", 1000);
  expect(State.getFacebookBannerStatus()).toBe('confirmed');
  expect(State.getUserJoinedFB()).toBe(true);
});

test('the rebuilt program is offered once; either answer settles it', async () => {
  await openHome('member');
  expect(asks('Want to try the new design?')).toBe(false);
  await act(async () => {
    // The subscription is changed in place, which tells nobody. The dispatch after it makes the
    // selectors run again and find the new program.
    State.getDefaultSub().program_id = 33;
    root.dispatch({ type: 'Refresh' });
  });
  // Counts the requests for the profile so far. Accepting must cause exactly one more, and the
  // busy state must have ended by then.
  const loads = () => service.log.filter(({ path }) => path === '/api/get_profile').length;
  const before = loads();
  await press('Try it', 1000);
  expect(loads()).toBe(before + 1);
  expect(State.getBusy2()).toBeFalsy();
  expect(asks('Want to try the new design?')).toBe(false);
});

describe('the question about Ramadan', () => {
  // Has to run before the home starts, so the tests pass it to openHome as the callback.
  const turnOn = () => void service.settings.features.push('ramadan_popup');
  const title = 'Your meals in Ramadan';

  // Both countries' questions, with each of their answers. Refusing keeps the count of 4 meals but
  // still saves an empty cuisine, because that marks the question as answered.
  test.each<[string, string, UserInfo]>([
    ['SA', 'Saudi dishes', { meals_count_pref: 'ramadan', meals_cuisine_pref: 'cuisine_saudi' }],
    ['SA', 'A bit of everything', { meals_count_pref: 'ramadan', meals_cuisine_pref: '' }],
    ['EG', 'Yes, change my meal plan', { meals_count_pref: 'ramadan', meals_cuisine_pref: '' }],
    ['EG', 'No, keep it as it is', { meals_count_pref: '4', meals_cuisine_pref: '' }],
  ])('in %s, "%s" is saved', async (country_code, answer, saved) => {
    await openHome('member', { country_code, meals_count_pref: '4' }, turnOn);
    // Save without a choice must leave the question open.
    await press('Save');
    expect(asks(title)).toBe(true);
    await press(answer);
    await press('Save', 1000);
    expect(State.getUserInfo()).toMatchObject(saved);
    expect(recorded('Startramadannutri')).toHaveLength(1);
    expect(asks(title)).toBe(false);
  });

  test('closing it is an answer, too, and no event', async () => {
    await openHome('member', {}, turnOn);
    await press('Close', 1000);
    // The empty text differs from a missing value: ramadanQuestion asks only while the field is
    // null or undefined.
    expect(State.getUserInfo().meals_cuisine_pref).toBe('');
    expect(recorded('Startramadannutri')).toEqual([]);
  });

  // Each row breaks one condition: the cuisine is already set, the membership is missing, or the
  // feature is off.
  test.each<[string, 'member' | 'free', UserInfo, () => void]>([
    ['whoever has answered', 'member', { meals_cuisine_pref: '' }, turnOn],
    ['free users', 'free', {}, turnOn],
    ['anybody while it is off', 'member', {}, () => undefined],
  ])('is not for %s', async (_, sample, info, before) => {
    await openHome(sample, info, before);
    expect(asks(title)).toBe(false);
  });

  // The features come with the delayed startup data. Until they arrive the question stays away in
  // both cases, and afterwards it shows only if the feature is on.
  test.each([true, false])('on a slow line it waits to hear whether it is on: %s', async (isOn) => {
    await openHome('member', {}, () => {
      service.fault({ path: '/api/startupdata', delay: 5000 });
      if (isOn) turnOn();
    });
    expect(asks(title)).toBe(false);
    await wait(5000);
    expect(asks(title)).toBe(isOn);
  });
});

test('the strip of a working service begins at a tenth and never says that it is done', async () => {
  await openHome('member');
  const share = () => screen.queryByRole('progressbar', { name: 'Loading' })?.props['aria-valuenow'];
  expect(share()).toBeUndefined();
  act(() => void root.dispatch({ type: 'SilentBusy' }));
  expect(share()).toBe(10);
  // That is 50 ticks of 400 ms. From 10 to 85 the bar needs 75 more, an average of 1.5 per tick,
  // and the steps are random up to 15. The limit then holds it at 85.
  await wait(20_000);
  expect(share()).toBe(85);
  act(() => void root.dispatch({ type: 'RefreshAll' }));
  expect(share()).toBeUndefined();
});
