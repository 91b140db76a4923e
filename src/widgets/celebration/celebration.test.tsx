/*
 * Opens ShareCelebrationModal as a screen and checks what the user sees and what is sent when
 * sharing, posting to a challenge or adding to the progress photos, and how points, days and times
 * are worded. Capturing and sharing are mocked, and the clock is faked before each test, so `wait`
 * and `press` are given the milliseconds to let pass. Tests go through `open`, which fills the
 * store, and they arrange faults or replaced services around it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { captureView } from '../../platform/capture';
import { sharePicture } from '../../platform/sharePicture';
import { provide, quietServices } from '../../runtime/services';
import { fakeTime } from '../../store/actions/testing';
import { events, openOnline, press, service, wait } from '../screen/testing';
import { ShareCelebrationModal } from './ShareCelebrationModal';

jest.mock('../../platform/capture');
jest.mock('../../platform/sharePicture');

const capture = jest.mocked(captureView);
const share = jest.mocked(sharePicture);
const [ADD_PHOTO, SHARE, POST] = ['ضيف صورتك', 'شارك مع أصحابك', 'انشر في التحدي'];
/** The beginning of a JPEG in Base64. */
const PICTURE = '/9j/4AAQSkZJRgABAQEASABIAAD/2w==';
const DAY = 24 * 60 * 60 * 1000;

/**
 * The params are spread last, so that a test can replace any prop, as the one for the back key
 * does with `toggle`.
 */
const Celebration = ({ route }: { route: { params: object } }) => (
  <ShareCelebrationModal visible toggle={() => undefined} workoutName="Legs" {...route.params} />
);

/**
 * Takes fractions and negative numbers: -0.01 is 14.4 minutes ago. Called inside the tests, so it
 * counts from the faked clock.
 */
const at = (days: number) => new Date(Date.now() + days * DAY).toISOString();
/**
 * Has no `timeline_id`, so after a failed post `isPhotoThere` returns false without asking for the
 * newest posts.
 */
const challenge = (from: number, to: number) => ({
  id: 'c',
  info: { details: { period: { from: at(from), to: at(to) } } },
});

const open = (params: object = {}, subscriptionsChallenges: ReturnType<typeof challenge>[] = []) =>
  openOnline(Celebration, {
    params,
    state: {
      appState: { ac: service.tokenOf('member'), user: { id: 1, info: { name: 'Omar', gender: 'male' } } },
      subsState: { subs: [{ id: 5, program_id: 1, range: { days: 9 } }] },
      challengesState: { subscriptionsChallenges },
    },
  });

beforeEach(() => {
  fakeTime();
  // The reset also drops the implementations and recorded calls that an earlier test left behind.
  capture.mockReset().mockResolvedValue(PICTURE);
  share.mockReset().mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

it('shares a picture without its controls, once', async () => {
  const shown: boolean[] = [];
  // Notes at the moment of capture whether the button for adding a photo is still on the screen.
  capture.mockImplementation(async () => {
    shown.push(screen.queryByText(ADD_PHOTO) !== null);
    return PICTURE;
  });
  await open();
  const button = screen.getByText(SHARE);
  fireEvent.press(button);
  // The second press comes while the first is still waiting to capture, so `isBusy` has to turn it
  // away.
  fireEvent.press(button);
  await wait(100);
  expect([shown, share.mock.calls]).toEqual([[false], [[PICTURE]]]);
  expect(events.filter(([name]) => name === 'shareprogress')).toHaveLength(1);
  // `getByText` throws if nothing matches, so this checks that the controls are back after the
  // capture.
  screen.getByText(ADD_PHOTO);
});

it('closes with the back key, too', async () => {
  const toggle = jest.fn();
  await open({ toggle });
  // `mockPressBack` exists only in React Native's Jest mock of BackHandler, not in its types,
  // hence the cast.
  const { mockPressBack: pressBackKey } = BackHandler as never as { mockPressBack(): boolean };
  act(() => void pressBackKey());
  expect(toggle).toHaveBeenCalledTimes(1);
});

it('a picture that fails leaves everything as it was', async () => {
  capture.mockRejectedValue(new Error('No picture'));
  await open();
  await press(SHARE, 100);
  expect(share).not.toHaveBeenCalled();
  screen.getByText(ADD_PHOTO);
});

// No photo is chosen here, so the bundled picture is uploaded. The event must wait for the whole
// action: in the second case the upload works, but the photo isn't added to the user's list.
it.each([
  ['listed', undefined, true],
  ['uploaded, but not listed', '/api/user/info', false],
  ['refused', '/api/user_progress', false],
])('adding to the progress counts for a photo that is %s', async (_, path, isAdded) => {
  if (path) service.fault({ path, status: 500 });
  await open();
  await press('إضافة لصور تقدمي', 2000);
  expect(events.some(([name]) => name === 'Uploadphoto')).toBe(isAdded);
  service.reset();
});

it.each([
  ['running', -1, 1, true],
  ['over', -2, -0.01, false],
  ['to come', 0.01, 2, false],
])('posts to a challenge that is %s: %s to %s days from now', async (_, from, to, canPost) => {
  await open({}, [challenge(from, to)]);
  expect(screen.queryByText(POST) !== null).toBe(canPost);
  // Without a running challenge there is no button to press, so the rest is for the first case
  // only.
  if (!canPost) return;
  const alert = jest.fn();
  provide({ alert });
  // Only the first attempt is refused. It must alert the user and leave the button usable, so that
  // the second press can post.
  service.fault({ path: '/social/api/v1/social/post/addToActiveChallenges', status: 500, times: 1 });
  await press(POST, 200);
  expect(alert).toHaveBeenCalledTimes(1);
  await press(POST, 200);
  expect(service.log.at(-1)).toMatchObject({ path: expect.stringMatching(/addToActiveChallenges$/) });
  screen.getByText('تم مشاركة منشورك');
});

// Points that aren't booked yet are taken off the distance to the next level: 85 - 12 = 73. With 8
// already booked, the distance stays 85. If nothing is left, as with 12 - 12, the level isn't
// mentioned.
it.each([
  ['fastworkout', 85, 8, 'رصيدك زاد ٨ نقاط وفاضل ٨٥ نقطة للمستوى الجاي'],
  ['workout', 85, undefined, 'رصيدك زاد ١٢ نقطة وفاضل ٧٣ نقطة للمستوى الجاي'],
  ['challenge', 12, undefined, 'رصيدك زاد ١٢ نقطة'],
  ['challenge', 0, undefined, 'رصيدك زاد ١٢ نقطة'],
  ['liveclass', 85, undefined, null],
])(
  '%s, %s points below the next level, with %s booked, says: %s',
  async (celebrationType, left, earned, text) => {
    provide({
      ActionHandler: {
        ...quietServices().ActionHandler,
        getActionPoints: () => 12,
        getNewLevelPoints: () => left,
      },
    });
    await open({
      celebrationType,
      earned,
      workoutTime: '7 دقايق',
      challengeDays: 'اليوم 3',
      userGoal: 'goal',
    });
    // Compares the children themselves, so the sentence must be rendered as a single string.
    expect(screen.queryByText(/^رصيدك/)?.props.children ?? null).toBe(text);
    expect(screen.queryByText('اليوم ٣') !== null).toBe(celebrationType === 'challenge');
    expect(screen.queryByText('goal') !== null).toBe(celebrationType === 'workout');
  },
);

// The clock's seconds win over `workoutTime`. Minutes are rounded down: 779 / 60 is 12.98, shown
// as 12. The word for seconds changes its form between 7 and 59.
it.each([
  [7, '٧ ثواني'],
  [59, '٥٩ ثانية'],
  [779, '١٢ دقيقة'],
])('says how long %s seconds were', async (seconds, text) => {
  await open({ celebrationType: 'challenge', seconds, workoutTime: '30 min' });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('says nothing about a time that no clock has run', async () => {
  await open({ celebrationType: 'fastworkout', seconds: 0 });
  // Looks for the Arabic zero in any text, whatever words surround it.
  expect(screen.queryByText(/٠/)).toBeNull();
});
