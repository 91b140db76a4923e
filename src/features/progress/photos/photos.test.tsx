import { act, fireEvent, screen } from '@testing-library/react-native';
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

jest.mock('../../../platform/choosePicture', () => ({
  ...jest.requireActual('../../../platform/choosePicture'),
  choosePicture: async () => 'file:///1.jpg',
}));
jest.mock('../../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 768, height: 1024 }),
  drawPicture: async (path: string, _area: unknown, size: object) => ({ path, data: 'JPEG', ...size }),
}));

const PHOTOS = '/api/user_progress';

/** Opens the tab with these photos in the profile. The service has a picture for each. */
async function open(...photos: Partial<ProgressImage>[]) {
  await openProgress(GoalTrackingPerUserSub, { params: { activeTab: 2 } });
  const list: ProgressImage[] = [];
  for (const photo of photos) {
    const upload = API.UserProgressUpload('data:png;base64,iVBOR');
    await wait();
    list.push({ code: (await upload).key, date: '2026-04-28T09:00:00.000Z', weight: 80, ...photo });
  }
  act(() => void root.dispatch(updateUserInfo({ progressImages: list })));
  act(() => void root.dispatch(filterProgressImages(list)));
  await wait(500);
  service.log.length = 0;
  return list.map(({ code }) => code);
}

const shown = () => screen.queryAllByLabelText(/^(Weekly photo|After a workout), /);
const menus = () => screen.queryAllByLabelText('Photo options');
const choose = async (place: number, action: string) => {
  fireEvent.press(menus()[place]);
  await press(action, 500);
};
/** The list of photos that was last saved in the profile. */
const saved = () =>
  service.log
    .filter(({ path, method }) => path === '/api/user/info' && method === 'PATCH')
    .map(({ body }) => (body as { info: { progressImages: ProgressImage[] } }).info.progressImages)
    .at(-1);

beforeEach(() => void fakeTime(new Date(2026, 4, 6, 10)));
afterEach(() => jest.useRealTimers());

test('the newest photo comes first, with its day and its kind; old ones show nothing else', async () => {
  await open(
    { date: '2022-11-5', weight: 91 },
    { date: '2026-04-20T20:00:00.000Z', weight: '8' },
    { date: '2026-05-02T20:00:00.000Z', postpoint: 'workout', weight: 79 },
    { date: '2026-05-04T20:00:00.000Z', weight: '78.5' },
  );
  expect(shown().map((photo) => photo.props.accessibilityLabel)).toEqual([
    'Weekly photo, 4th May, 2026',
    'After a workout, 2nd May, 2026',
    'Weekly photo, 20th April, 2026',
    'Weekly photo, 5th November, 2022',
  ]);
  // An impossible weight isn't shown.
  expect(screen.getAllByText(/kg$/).map((tag) => tag.props.children)).toEqual(['78.5 kg']);
  expect(screen.getByText('Next photo: 11 / 05 / 2026')).toBeOnTheScreen();
  fireEvent.press(menus()[1]);
  expect(screen.queryByText('Change the weight')).toBeNull();
});

test('a changed weight is saved, with the photos whose picture did not load, and those of another phone', async () => {
  const [code] = await open({}, { code: 'elsewhere', date: '2026-05-01T09:00:00.000Z' });
  const added = { code: 'later', date: '2026-05-02T09:00:00.000Z', weight: 79 };
  await API.UserUpdateInfo({ progressImages: [...State.getUserProgressImages(), added] });
  await choose(0, 'Change the weight');
  fireEvent.changeText(screen.getByLabelText('Your current weight'), '77');
  await press('Save', 500);
  expect(saved()?.map((photo) => [photo.code, photo.weight])).toEqual([
    ['later', 79],
    ['elsewhere', 80],
    [code, '77'],
  ]);
  expect(screen.getByText('77 kg')).toBeOnTheScreen();
});

test('photos whose pictures did not load can be asked for again', async () => {
  await open();
  const upload = API.UserProgressUpload('data:png;base64,iVBOR');
  await wait();
  const { key: code } = await upload;
  service.fault({ path: `${PHOTOS}/${code}`, status: 500, times: 1 });
  const photo = { code, date: '2026-04-28T09:00:00.000Z' };
  act(() => void root.dispatch(filterProgressImages([photo])));
  await wait(500);
  expect(screen.getByText(/^Your photos didn't load/)).toBeOnTheScreen();
  await pull(500);
  expect([shown().length, screen.queryByText(/^Your photos didn't load/)]).toEqual([1, null]);
});

describe('a deletion', () => {
  it('takes the photo off the list once the service has deleted it, or never had it', async () => {
    const [first, second] = await open({}, { date: '2026-05-01T09:00:00.000Z' });
    await API.UserProgressDel(second).catch(() => undefined);
    await choose(0, 'Delete');
    await press('Delete the photo', 500);
    expect(saved()?.map(({ code }) => code)).toEqual([first]);
    expect(shown()).toHaveLength(1);
    expect(screen.getByText('The photo was deleted')).toBeOnTheScreen();
  });

  it('that ended between picture and list leaves no photo that never loads', async () => {
    const [code] = await open({ code: 'gone' });
    expect([code, shown().length, screen.queryByText(/^Your photos didn't load/)]).toEqual(['gone', 0, null]);
    expect(screen.getByText('Add a photo and see your progress')).toBeOnTheScreen();
  });

  it('leaves everything as it is when the service refuses', async () => {
    const [code] = await open({});
    service.fault({ path: `${PHOTOS}/${code}`, method: 'DELETE', status: 500, times: 1 });
    await choose(0, 'Delete');
    await press('Delete the photo', 500);
    expect([saved(), shown().length, Boolean(State.getGlobalMessage())]).toEqual([undefined, 1, true]);
    expect(screen.queryByText('The photo was deleted')).toBeNull();
  });
});

describe('a new photo', () => {
  const field = () => screen.getByLabelText('Your current weight');

  async function choosePhoto() {
    await press('Add ', 500);
    await press('Photo gallery', 500);
    await press('Done', 500);
    await wait(1500);
  }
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
    for (const wrong of ['8', '715', '7x', '29.9', '300.1']) {
      fireEvent.changeText(field(), wrong);
      expect(find('Save')).toBeDisabled();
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
    await add('٧٩,٥');
    await wait(1000);
    expect(saved()).toEqual([expect.objectContaining({ weight: '79.5', postpoint: 'progress' })]);
    expect([shown().length, menus().length]).toEqual([1, 1]);
    expect(await getDataFromLocalStorage(photoCardKey('success'))).toBe(false);
    expect(events).toContainEqual(['Uploadphoto', { type: 'Goaltracking', from: 'firsttime' }]);
  });

  it('is told as not saved when the profile does not take it', async () => {
    await open();
    service.fault({ path: '/api/user/info', method: 'PATCH', status: 500, times: 1 });
    await add('79');
    await wait(1000);
    expect(State.getGlobalMessage()).toBeTruthy();
  });

  it('goes away again when its upload fails, and can do nothing before', async () => {
    await open();
    service.fault({ path: PHOTOS, method: 'POST', delay: 2000, status: 500, times: 1 });
    await add('79');
    expect([shown().length, menus().length]).toEqual([1, 0]);
    await wait(3000);
    expect([shown().length, State.getUserProgressImages(), saved()]).toEqual([0, [], undefined]);
  });
});
