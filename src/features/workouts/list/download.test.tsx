import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScheduleEntry } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { CacheManager } from '../../../ui/CacheManager';
import { openOnline, press, wait } from '../../../widgets/screen/testing';
import { DownloadControl } from './DownloadControl';

const element = (id: number, more = {}) => ({ element: { id, video: `${id}.mp4`, ...more } });
const entry: Partial<ScheduleEntry> = {
  sections: [
    {
      element: { id: 32 },
      items: [{ items: [element(1), element(2, { replaces: [{ id: 3, video: '3.mp4' }] }), { element: 4 }] }],
    },
  ],
};
const Control = ({ route }: { route: { params: object } }) => (
  <DownloadControl payload={entry} {...route.params} />
);

const [DOWNLOAD, START, LOADING, DONE] = ['حمل التمرين', 'تحميل', 'جاري التحميل', 'تم التحميل'];
const OTHERS = 'التمارين البديلة';

/** The files on the phone. Each load waits for `arrive`; a broken one never makes a file. */
const cached = new Set<string>();
const broken = new Set<string>();
let loading: (() => void)[];
const nameOf = (address: string) => address.slice(address.lastIndexOf('/') + 1);

beforeEach(() => {
  fakeTime();
  cached.clear();
  broken.clear();
  loading = [];
  jest
    .spyOn(CacheManager.prototype, 'isTodayVideosCached')
    .mockImplementation(async (all) => all.filter((one) => cached.has(nameOf(one))).length);
  jest.spyOn(CacheManager.prototype, 'cachingFile').mockImplementation(async (path, { onComplete } = {}) => {
    await new Promise<void>((resolve) => loading.push(resolve));
    if (broken.has(nameOf(path))) return { path };
    cached.add(nameOf(path));
    onComplete?.();
    return { path };
  });
});
afterEach(() => jest.useRealTimers());

const open = (params: object = { active_day: 4, active_week: 3 }) => openOnline(Control, { params });
async function arrive(count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    act(() => loading.shift()?.());
    await wait();
  }
}
const shares = () => screen.getByRole('progressbar').props['aria-valuenow'];

it('loads the main videos, then offers those of the alternatives', async () => {
  await open();
  await press(DOWNLOAD);
  await press(START);
  await arrive(1);
  expect(shares()).toBe(50);
  await arrive(1);
  expect(State.getDownloadedDays()).toMatchObject([{ day: 4, week: 3, withAlternative: false }]);
  await press(DOWNLOAD);
  expect(screen.getByLabelText(OTHERS).props).toMatchObject({ on: true, enabled: false });
  await press(START);
  await arrive(3);
  expect(State.getDownloadedDays()).toMatchObject([{ day: 4, week: 3, withAlternative: true }]);
  screen.getByText(DONE);
});

it('a cancelled download changes nothing, also not beside the next one', async () => {
  await open();
  await press(DOWNLOAD);
  await press(START);
  await press(LOADING);
  await press(DOWNLOAD);
  fireEvent(screen.getByLabelText(OTHERS), 'valueChange', true);
  await press(START);
  // A file of the cancelled download arrives late.
  await arrive(1);
  expect(shares()).toBe(0);
  await arrive(3);
  expect([...cached]).toEqual(['1.mp4', '2.mp4', '3.mp4']);
  screen.getByText(DONE);
});

it('a day of which a video is missing is not downloaded', async () => {
  broken.add('2.mp4');
  await open();
  await press(DOWNLOAD);
  await press(START);
  await arrive(2);
  expect(State.getDownloadedDays()).toEqual([]);
  screen.getByText(DOWNLOAD);
});

it('a quick workout leaves no record', async () => {
  for (const id of [1, 2, 3]) cached.add(`${id}.mp4`);
  await open({});
  screen.getByText(DONE);
  expect(State.getDownloadedDays()).toEqual([]);
});
