/*
 * Runs the upload page against a simulated service with fake time, from the first request to the
 * return to the page below. The photo given at the start is called "first" and the one chosen
 * later "second", so the request bodies tell which was sent. Both callbacks of the route write
 * into one shared list, which shows their order and whether they ran twice. With the mocked random
 * number, a step of 900 ms adds 2 percent, so the page finishes after 48 steps.
 */
import { act, screen } from '@testing-library/react-native';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { isValidInBody } from './isValidInBody';
import { PrepareInBody } from './PrepareInBody';

jest.mock('../../../platform/choosePicture', () => ({
  ...jest.requireActual('../../../platform/choosePicture'),
  choosePicture: async () => 'file:///2.jpg',
}));
jest.mock('../../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 400, height: 300 }),
  drawPicture: async (path: string) => ({ path, data: 'second', width: 400, height: 300 }),
}));

const UPLOAD = '/social/api/v1/inbody/base64';
const steps: string[] = [];
const params = {
  image: 'first',
  joinChallenge: () => void steps.push('join'),
  setInBodyUploaded: (isUploaded: boolean) => void steps.push(`uploaded ${isUploaded}`),
};
const photos = () => service.log.filter(({ path }) => path === UPLOAD).map(({ body }) => body);
/** Ignores the direction mark that comes before the number on Android. */
const percentage = () => Number(/(\d+)%$/.exec([screen.getByText(/%$/).props.children].flat().join(''))?.[1]);

function open(given?: object) {
  const state = {
    appState: { ac: service.tokenOf('member'), selectedLanguage: 3 as const, user: { id: 200 } },
  };
  return openOnline(PrepareInBody, { params: given, state });
}

beforeEach(() => {
  fakeTime();
  service.reset();
  // Emptied in place, because the callbacks in `params` keep pushing to this same array.
  steps.length = 0;
  // Makes the progress grow by 2 percent at each step.
  jest.spyOn(Math, 'random').mockReturnValue(0.3);
});
afterEach(() => {
  // The flag for a valid scan lives in a module and would leak into the next test. Signing out
  // resets it through its store subscription.
  act(() => void root.dispatch({ type: 'Logout' }));
  expect(isValidInBody()).toBe(false);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('keeps the user company to the end, however fast the answer is, and then finishes once', async () => {
  const { stack } = await open(params);
  // The answer is already in when the page opens: flag and date are set long before the progress
  // ends.
  expect([isValidInBody(), State.getUserInfo().last_updated_inbody]).toEqual([true, expect.any(String)]);
  // 47 steps give 94 percent, just below the 96 at which an accepted upload may finish. The next
  // step reaches it.
  await wait(47 * 900);
  expect([percentage(), steps, stack()?.at(-1)]).toEqual([94, [], 'Tested']);
  await wait(900);
  expect([steps, stack()?.at(-1)]).toEqual([['join', 'uploaded true'], 'Day']);
  await wait(10_000);
  expect([steps.length, photos(), events]).toEqual([
    2,
    [{ image: 'first' }],
    [['challenge-upload-inbody-success']],
  ]);
});

it('asks for another photo when one is refused, and begins anew with it', async () => {
  // Fails once, so the second photo goes through.
  service.fault({ path: UPLOAD, status: 500, times: 1 });
  const { stack } = await open(params);
  await wait(3000);
  expect(events).toEqual([['challenge-upload-inbody-reject']]);
  expect([isValidInBody(), steps]).toEqual([false, []]);
  await press('Choose another photo', 500);
  await press('Photo gallery', 500);
  expect(percentage()).toBe(0);
  // Two steps from zero make 4 percent, so the count has started again instead of going on from
  // where the refusal stopped it.
  await wait(1800);
  expect([percentage(), photos()]).toEqual([4, [{ image: 'first' }, { image: 'second' }]]);
  await wait(120_000);
  expect([steps, stack()?.at(-1)]).toEqual([['join', 'uploaded true'], 'Day']);
});

it('counts the photo of a user who has left, but leads him nowhere', async () => {
  // The answer comes after the user has pressed "Close", so the page is gone by then.
  service.fault({ path: UPLOAD, delay: 5000, times: 1 });
  const { stack } = await open(params);
  await press('Close');
  expect(State.getUserInfo().last_updated_inbody).toBeUndefined();
  await wait(120_000);
  expect([State.getUserInfo().last_updated_inbody, isValidInBody()]).toEqual([expect.any(String), true]);
  expect([steps, stack()]).toEqual([[], ['Tabbed', 'Day']]);
});

it('sends nothing when a link opens it, and shows the way back', async () => {
  const { stack } = await open();
  await wait(120_000);
  await press('Back');
  expect([sent(), stack()]).toEqual([[], ['Tabbed', 'Day']]);
});
