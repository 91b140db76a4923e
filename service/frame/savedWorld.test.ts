import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createStandIn } from './standIn';

const folder = mkdtempSync(join(tmpdir(), 'world-'));
const file = join(folder, 'world');
afterAll(() => rmSync(folder, { recursive: true }));
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/** Sends a request with this access token: a POST if there is a body. */
const by =
  (standIn: ReturnType<typeof createStandIn>, token: string) => async (path: string, body?: object) => {
    const answer = await standIn.fetch(`http://localhost${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      ...(body && { body: JSON.stringify(body) }),
    });
    return answer.json();
  };

test('who signed up, and all that was logged, is still there after a restart', async () => {
  const before = createStandIn(file);
  const sara = by(before, before.tokenOf('member'));
  const form = { email: 'omar@b.c', password: 'secret12', info: { name: 'Omar' } };
  await sara('/api/user/register', { form });
  await sara('/api/sessions/subscribe', { session_id: (await sara('/api/sessions/')).sessions[0].id });
  await sara('/metric/metric', { metric: 'water_liters', value: 77 });
  const look = async (ask: typeof sara) => ({
    progress: await ask('/metric/progress/overview'),
    classes: await ask('/api/sessions/'),
    program: await ask('/api/get_profile'),
  });
  const seen = await look(sara);
  expect(seen.progress.consumedWater.value).toBeGreaterThanOrEqual(77);
  // Requests only schedule a save 500 ms later. Moving the faked clock by 1000 ms runs it, so the
  // file is written without calling save.
  jest.advanceTimersByTime(1000);

  const after = createStandIn(file);
  const signIn = { grant_type: 'password', username: 'omar@b.c', password: 'secret12' };
  const { access_token: token } = await by(after, '')('/api/oauth/token', signIn);
  expect(await by(after, token)('/api/user/me')).toMatchObject({ info: { name: 'Omar' } });
  expect(await look(by(after, after.tokenOf('member')))).toEqual(seen);

  // The file must not bring back what a reset has removed.
  after.reset();
  // A reset changes memory only; this save overwrites the file that still holds the registered
  // user.
  after.save();
  expect(await by(createStandIn(file), '')('/api/oauth/token', signIn)).toHaveProperty('error');
  // The ".part" file must be gone, as a finished save renames it.
  expect(readdirSync(folder)).toEqual(['world']);
});

test.each([
  ['torn', () => readFileSync(file).subarray(0, 100)],
  ['foreign', () => Buffer.from('{}')],
])('a %s file gives a fresh world and a word in the log', async (_, spoilt) => {
  createStandIn(file).save();
  // The content is made only now, after the save, so that the torn case cuts a file that was
  // valid.
  writeFileSync(file, spoilt());
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const standIn = createStandIn(file);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
  expect(await by(standIn, standIn.tokenOf('member'))('/api/user/me')).toHaveProperty('id', 200);
});
