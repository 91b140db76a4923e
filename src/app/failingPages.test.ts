import { leadTo, newPhone, press, service, startApp, texts, wait } from './testing';

jest.mock('../features/support/faq/FAQ', () => ({
  FAQ: () => {
    throw new Error('Something is missing');
  },
}));

const { fetch: ask } = service;
afterEach(() => {
  service.fetch = ask;
});

const emptied = (value: unknown, field: RegExp, path: string): unknown => {
  if (field.test(path)) return null;
  if (!value || typeof value !== 'object') return value;
  const entries = Object.entries(value).map(([key, one]) => [key, emptied(one, field, `${path}.${key}`)]);
  return Array.isArray(value) ? entries.map(([, one]) => one) : Object.fromEntries(entries);
};

/** From now on, these fields are empty in all answers of the service. */
function leaveEmpty(field: RegExp): void {
  service.fetch = async (...request) => {
    const answer = await ask(...request);
    if (!answer.ok || !answer.headers.get('content-type')?.includes('json')) return answer;
    const path = new URL(String(request[0])).pathname;
    return Response.json(emptied(await answer.json(), field, path));
  };
}

const TRAINING = ["Let's train", /^Up next/, 'Start workout', 'Start the workout', 'Remaining exercises'];

test.each<[string, RegExp, (string | RegExp)[], string]>([
  ['the parts of a workout', /workout\..*\.sections\.\d+\.element$/, TRAINING, 'Triceps extension'],
  ['the program without its days', /workout\.schedule$/, ['Workouts'], 'Demo workout'],
  ['the phases of a program', /\.achievements$/, ['Workouts', 'Program details', 'Read more'], 'Close'],
  ['the challenges', /challenge.*\.(info|subscribers)$/, [/^Spring challenge/], 'Add a post'],
])('%s: what the service leaves empty takes no page down', async (_, field, way, seen) => {
  newPhone(new Date('2026-03-02T09:00'));
  leaveEmpty(field);
  await startApp();
  await wait(5);
  for (const name of way) await press(name, 5);
  expect(texts()).toContain(seen);
});

test('a page that fails over a workout leaves it where it was', async () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  newPhone(new Date('2026-03-02T09:00'));
  await startApp();
  await wait(5);
  for (const name of TRAINING.slice(0, -1)) await press(name, 5);
  await press('Next exercise', 5);
  const place = () => texts().slice(-8, -2);
  const clock = () => texts().at(-2) ?? '';
  const [left, taken] = [place(), clock()];
  expect(left).toEqual(['Round 1 of 2', 'Learn more', 'CIRCUIT', 'Arm circles', '00:25', 'sec']);
  await leadTo('FAQ', {});
  expect(texts()).toContain("This page isn't available right now");
  await press('Back');
  complain.mockRestore();
  expect(place()).toEqual(left);
  expect(clock() >= taken).toBe(true);
});
