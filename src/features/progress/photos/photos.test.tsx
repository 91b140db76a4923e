/*
 * Runs the photo tab as a whole against a simulated service, from loading and scrolling to
 * editing, deleting and adding photos. Helpers upload pictures, put the records into the store and
 * drive the screen; the checks then read what is on the screen and what the service logged. Time
 * is fake, so long delays pass as soon as a test waits for them. Requests of the setup stay in the
 * log unless `open` clears it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { API } from '../../../api/API';
import type { ProgressImage } from '../../../api/records';
import { photoCardKey } from '../../../helpers/progressPhotos';
import { filterProgressImages, updateUserInfo, updateUserInfoLocal } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { getDataFromLocalStorage } from '../../../store/localStorage';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, find, press, service, wait } from '../../../widgets/screen/testing';
import { GoalTrackingPerUserSub } from '../tab/GoalTracking';
import { openProgress, pull } from '../testing';

// Keeps the module's other exports and replaces the picker, which resolves with a fixed path and
// needs no dialog.
jest.mock('../../../platform/choosePicture', () => ({
  ...jest.requireActual('../../../platform/choosePicture'),
  choosePicture: async () => 'file:///1.jpg',
}));
// No actual exports are kept here, so anything else imported from this module would be undefined.
// The drawing answers with the path and size it was given.
jest.mock('../../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 768, height: 1024 }),
  drawPicture: async (path: string, _area: unknown, size: object) => ({ path, data: 'JPEG', ...size }),
}));

const PHOTOS = '/api/user_progress';

/** Opens the tab, and gives the service a picture for each of these photos. */
async function openWith(...photos: Partial<ProgressImage>[]): Promise<ProgressImage[]> {
  await openProgress(GoalTrackingPerUserSub, { params: { activeTab: 2 } });
  const list: ProgressImage[] = [];
  for (const photo of photos) {
    const upload = API.UserProgressUpload('data:png;base64,iVBOR');
    await wait();
    // The spread comes last, so a given `code` replaces the one the service issued. That is how a
    // test makes a record the service has no picture for.
    list.push({ code: (await upload).key, date: '2026-04-28T09:00:00.000Z', weight: 80, ...photo });
  }
  return list;
}

/**
 * Kept apart from the uploads, so that a test can set faults in between and have them meet the
 * first loading.
 */
async function store(list: ProgressImage[]): Promise<void> {
  act(() => void root.dispatch(updateUserInfo({ progressImages: list })));
  act(() => void root.dispatch(filterProgressImages(list)));
  await wait(500);
}

/** Opens the tab with these photos in the profile. Returns their codes. */
async function open(...photos: Partial<ProgressImage>[]) {
  const list = await openWith(...photos);
  await store(list);
  // Empties the log in place, so that `saved` finds no write from the setup.
  service.log.length = 0;
  return list.map(({ code }) => code);
}

/** Scrolls by a part of the page's visible height. */
async function scroll(screenfuls: number) {
  // The test has no real layout, so the height is made up: `scroll(0.5)` reports an offset of 350.
  const height = 700;
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: 0, y: height * screenfuls }, layoutMeasurement: { height } },
  });
  await wait(500);
}

/**
 * Finds pictures by their label, so photos that are still loading aren't counted.
 */
const shown = () => screen.queryAllByLabelText(/^(Weekly photo|After a workout), /);
/**
 * An uploading photo has no such button, so there can be fewer of these than of `shown`.
 */
const menus = () => screen.queryAllByLabelText('Photo options');
/**
 * `place` counts from the top, where 0 is the newest photo with a menu.
 */
const choose = async (place: number, action: string) => {
  fireEvent.press(menus()[place]);
  await press(action, 500);
};
/**
 * Ends at the weight sheet, before anything is saved.
 */
async function choosePhoto() {
  await press('Add ', 500);
  await press('Photo gallery', 500);
  await press('Done', 500);
  await wait(1500);
}
/** The list of photos that was last saved in the profile. */
const saved = () =>
  service.log
    .filter(({ path, method }) => path === '/api/user/info' && method === 'PATCH')
    .map(({ body }) => (body as { info: { progressImages: ProgressImage[] } }).info.progressImages)
    .at(-1);

// Months count from 0: this is 6 May 2026, 10:00 local time, so the default photo of 28 April lies
// eight days back.
beforeEach(() => void fakeTime(new Date(2026, 4, 6, 10)));
afterEach(() => jest.useRealTimers());

// The photos are given oldest first, so the order checked isn't that of the input. Of four weights
// one remains: 91 lies before the tags begin, '8' is below 30, and 79 belongs to a workout.
test('the newest photo comes first, with its day and its kind; old ones show nothing else', async () => {
  await open(
    { date: '2022-11-5', weight: 91 },
    { date: '2026-04-20T20:00:00.000Z', weight: '8' },
    { date: '2026-05-02T20:00:00.000Z', postpoint: 'workout', weight: 79 },
    { date: '2026-05-04T20:00:00.000Z', weight: '78.5' },
  );
  await scroll(0.5);
  expect(shown().map((photo) => photo.props.accessibilityLabel)).toEqual([
    'Weekly photo, 4th May, 2026',
    'After a workout, 2nd May, 2026',
    'Weekly photo, 20th April, 2026',
    'Weekly photo, 5th November, 2022',
  ]);
  // An impossible weight isn't shown.
  expect(screen.getAllByText(/kg$/).map((tag) => tag.props.children)).toEqual(['78.5 kg']);
  // Seven days after the newest weekly photo, that of 4 May.
  expect(screen.getByText('Next photo: 11 / 05 / 2026')).toBeOnTheScreen();
  // Place 1 is the workout photo, whose menu leaves out the edit.
  fireEvent.press(menus()[1]);
  expect(screen.queryByText('Change the weight')).toBeNull();
});

describe('the pictures', () => {
  // Days run upwards from 10 April: `days(4)` gives the 10th to the 13th, oldest first.
  const days = (count: number) =>
    Array.from({ length: count }, (_, day) => ({ date: `2026-04-${10 + day}T12:00:00.000Z` }));
  // Paths in the order of the requests, so tests can check the order and notice repeated loads.
  const loaded = () =>
    service.log
      .filter(({ path, method }) => method === 'GET' && path.startsWith(PHOTOS))
      .map(({ path }) => path);
  const pathOf = ({ code }: ProgressImage) => `${PHOTOS}/${code}`;

  it('come one by one: neither a slow one nor a refused one holds the others up', async () => {
    const list = await openWith(...days(4));
    const [oldest, third, refused, slow] = list;
    // The newest two are the obstacles: one takes 20 seconds, the other fails. Both faults are set
    // before `store`, which starts the loading.
    service.fault({ path: pathOf(slow), delay: 20_000 });
    service.fault({ path: pathOf(refused), status: 500 });
    await store(list);
    expect(shown().map((photo) => photo.props.accessibilityLabel)).toEqual([
      'Weekly photo, 11th April, 2026',
      'Weekly photo, 10th April, 2026',
    ]);
    // All four were asked for, newest first, though the first hasn't answered yet.
    expect(loaded()).toEqual([slow, refused, third, oldest].map(pathOf));
    await wait(20_000);
    expect(shown()[0].props.accessibilityLabel).toBe('Weekly photo, 13th April, 2026');
  });

  it('load from the newest on, as far as the page is scrolled, and only once', async () => {
    const list = await openWith(...days(12));
    const newest = list.map(pathOf).reverse();
    await store(list);
    const atFirst = loaded().length;
    expect(atFirst).toBeLessThan(5);
    await scroll(0.1);
    expect(loaded().length).toBeGreaterThan(atFirst);
    // Compares with the same number of newest paths, so the count may vary, but a gap or a repeat
    // fails.
    expect(loaded()).toEqual(newest.slice(0, loaded().length));
    // The end of the line stays away while there are older photos to load.
    expect(screen.queryByText(/^Next photo/)).toBeNull();
    await scroll(5);
    expect(loaded()).toEqual(newest);
    expect([shown().length, screen.queryByText(/^Next photo/) !== null]).toEqual([12, true]);

    // Leaves the tab and returns. The count of 12 requests below must not grow, so pictures loaded
    // before are used again.
    fireEvent.press(screen.getByText('My day'));
    fireEvent.press(screen.getByText('My photos'));
    expect(shown().length).toBeGreaterThan(2);
    await scroll(5);
    expect([shown().length, loaded().length]).toEqual([12, 12]);
  });
});

test('a changed weight is saved, with the photos whose picture did not load, and those of another phone', async () => {
  // The service has no picture under this code, so the photo is in the profile but not on the
  // screen, and `choose(0)` below hits the other one.
  const elsewhere = { code: 'elsewhere', date: '2026-05-01T09:00:00.000Z', postpoint: 'workout' } as const;
  const [code] = await open({}, elsewhere);
  const added = { code: 'later', date: '2026-05-02T09:00:00.000Z', weight: 79 };
  // Saved straight through the API, as another phone would do, so the change below has to keep a
  // photo that the app hasn't seen.
  await API.UserUpdateInfo({ progressImages: [...State.getUserProgressImages(), added] });
  await choose(0, 'Change the weight');
  fireEvent.changeText(screen.getByLabelText('Your weight on that day'), '77');
  await press('Save', 500);
  // Newest first. The changed weight is stored as the typed text, while the untouched ones stay
  // numbers.
  expect(saved()?.map((photo) => [photo.code, photo.weight, photo.postpoint])).toEqual([
    ['later', 79, 'progress'],
    ['elsewhere', 80, 'workout'],
    [code, '77', 'progress'],
  ]);
  expect(screen.getByText('77 kg')).toBeOnTheScreen();
});

test('the weight of an old photo begins with its own, and is not proposed for a new one', async () => {
  const [newer, older, wrong] = await open(
    { date: '2026-04-28T09:00:00.000Z', weight: '81.5' },
    { date: '2026-04-20T09:00:00.000Z', weight: 84 },
    { date: '2026-04-02T09:00:00.000Z', weight: '8' },
  );
  await scroll(0.5);
  const field = () => screen.getByLabelText('Your weight on that day');
  await choose(0, 'Change the weight');
  expect(field().props.value).toBe('81.5');
  fireEvent.changeText(field(), '80.5');
  await press('Save', 500);
  // '8' is out of range, so the field starts empty. Going back leaves the stored '8' as it was.
  await choose(2, 'Change the weight');
  expect(field().props.value).toBe('');
  await press('Back', 500);
  // Saved without typing: 84 must come from the photo itself, not from the '80.5' typed before.
  await choose(1, 'Change the weight');
  await press('Save', 500);
  expect(saved()?.map(({ code, weight }) => [code, weight])).toEqual([
    [newer, '80.5'],
    [older, '84'],
    [wrong, '8'],
  ]);
  await choosePhoto();
  expect(screen.getByLabelText('Your current weight').props.value).toBe('82.4');
});

test('photos whose pictures did not load can be asked for again', async () => {
  const list = await openWith({});
  // `times: 1` fails the first request alone, so the pull finds a working service.
  service.fault({ path: `${PHOTOS}/${list[0].code}`, status: 500, times: 1 });
  await store(list);
  expect(screen.getByText(/^Your photos didn't load/)).toBeOnTheScreen();
  await pull(500);
  expect([shown().length, screen.queryByText(/^Your photos didn't load/)]).toEqual([1, null]);
});

describe('a deletion', () => {
  it('takes the photo off the list once the service has deleted it, or never had it', async () => {
    const [first, second] = await open({}, { date: '2026-05-01T09:00:00.000Z' });
    // Deleted without the app's knowledge, so the app's own request meets a photo that is no
    // longer there.
    await API.UserProgressDel(second).catch(() => undefined);
    await choose(0, 'Delete');
    await press('Delete the photo', 500);
    expect(saved()?.map(({ code }) => code)).toEqual([first]);
    expect(shown()).toHaveLength(1);
    expect(screen.getByText('The photo was deleted')).toBeOnTheScreen();
  });

  it('that ended between picture and list leaves no photo that never loads', async () => {
    // The service doesn't know this code, which is treated as deleted: no photo, and no message
    // about failed loading either, unlike a status of 500.
    const [code] = await open({ code: 'gone' });
    expect([code, shown().length, screen.queryByText(/^Your photos didn't load/)]).toEqual(['gone', 0, null]);
    expect(screen.getByText('Add a photo and see your progress')).toBeOnTheScreen();
  });

  it('whose answer was lost is one all the same', async () => {
    const [code] = await open({});
    // The answer would take 60 seconds and the test waits 31, so the photo has to go without it.
    service.fault({ path: `${PHOTOS}/${code}`, method: 'DELETE', delay: 60_000 });
    await choose(0, 'Delete');
    await press('Delete the photo', 31_000);
    expect([saved(), shown().length, State.getGlobalMessage()]).toEqual([[], 0, null]);
  });

  it('leaves everything as it is when the service refuses', async () => {
    const [code] = await open({});
    service.fault({ path: `${PHOTOS}/${code}`, method: 'DELETE', status: 500, times: 1 });
    await choose(0, 'Delete');
    await press('Delete the photo', 500);
    // Undefined means that no list was sent at all, whereas `[]` would be an emptied one.
    expect([saved(), shown().length, Boolean(State.getGlobalMessage())]).toEqual([undefined, 1, true]);
    expect(screen.queryByText('The photo was deleted')).toBeNull();
  });
});

describe('a new photo', () => {
  const field = () => screen.getByLabelText('Your current weight');
  // Doesn't wait for the upload after the press, so a test can look at the tab while it is under
  // way.
  async function add(weight: string) {
    await choosePhoto();
    fireEvent.changeText(field(), weight);
    await press('Save');
  }

  it('is offered the weight that was logged last, and takes only one that somebody can have, or none', async () => {
    await open();
    act(() => void root.dispatch(updateUserInfoLocal({ user: { info: { weight: 71.5 } } })));
    await choosePhoto();
    expect(field().props.value).toBe('71.5');
    // Two below the range, two above it and one that is no number.
    for (const wrong of ['8', '715', '7x', '29.9', '300.1']) {
      fireEvent.changeText(field(), wrong);
      expect(find('Save')).toBeDisabled();
      // `getByText` throws when the range is missing, so it needs no `expect`.
      screen.getByText('30 – 300 kg');
    }
    fireEvent.changeText(field(), '');
    await press('Save', 1000);
    expect(saved()).toEqual([expect.objectContaining({ weight: '' })]);
    expect(screen.queryByText(/kg$/)).toBeNull();
  });

  it('is stored with its weight, and the home thanks for it anew', async () => {
    await open();
    expect(screen.getByText('Add a photo and see your progress')).toBeOnTheScreen();
    // Arabic digits and a comma, which must be stored as '79.5'.
    await add('٧٩,٥');
    await wait(1000);
    expect(saved()).toEqual([expect.objectContaining({ weight: '79.5', postpoint: 'progress' })]);
    // The menu needs a code, so its presence shows that the upload has ended.
    expect([shown().length, menus().length]).toEqual([1, 1]);
    expect(await getDataFromLocalStorage(photoCardKey('success'))).toBe(false);
    expect(events).toContainEqual(['Uploadphoto', { type: 'Goaltracking', from: 'firsttime' }]);
  });

  it('is told as not saved when the profile does not take it', async () => {
    await open();
    // The picture's upload goes through, and the write to the profile fails.
    service.fault({ path: '/api/user/info', method: 'PATCH', status: 500, times: 1 });
    await add('79');
    await wait(1000);
    expect(State.getGlobalMessage()).toBeTruthy();
  });

  it('goes away again when its upload fails, and can do nothing before', async () => {
    await open();
    service.fault({ path: PHOTOS, method: 'POST', delay: 2000, status: 500, times: 1 });
    await add('79');
    // The photo shows while its upload still runs, without a menu because its code is empty.
    expect([shown().length, menus().length]).toEqual([1, 0]);
    await wait(3000);
    // Nothing remains after the failure: no picture, no record in the store and no write to the
    // profile.
    expect([shown().length, State.getUserProgressImages(), saved()]).toEqual([0, [], undefined]);
  });
});
