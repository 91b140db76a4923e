import { givenAnswers } from '../../api/testing';
import { keyValueStore } from '../../platform/keyValueStore';
import { protectedStore } from '../../platform/protectedStore';
import { settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { sendWaiting } from '../waiting';
import { depart } from './departures';

const SARA = { userId: 1, deviceToken: 'PUSH' };
const AT = new Date(2027, 0, 5).getTime();

const signIn = (id?: number) => resetStore({ appState: id ? { ac: `T${id}`, user: { id } } : {} });
const left = async () => [
  await keyValueStore.get('departures@'),
  await protectedStore.get(`departure.${AT}`),
];

/** The requests that are sent when the connection is back. */
async function tellLater(answer: Parameters<typeof givenAnswers>[0], present?: number): Promise<unknown[]> {
  givenAnswers(() => 'no answer');
  await depart(SARA, 'T1');
  expect(await left()).toEqual([expect.stringContaining('PUSH'), 'T1']);
  signIn(present);
  const sent = givenAnswers(answer);
  await sendWaiting();
  await settle();
  return sent.map(({ method, headers, body }) => [method, headers.Authorization, body && JSON.parse(body)]);
}

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(AT);
  signIn();
});
afterEach(() => jest.restoreAllMocks());

const ASKED = ['GET', 'Bearer T1', undefined];
const ENDED = ['PATCH', 'Bearer T1', { info: { device_token: '' } }];
const refusal = { status: 401, body: { error: 'invalid_token' } };
const answering = (device_token?: string) => () => ({ body: { id: 1, info: { device_token } } });

test.each([
  ['nobody is signed in', answering('PUSH'), undefined, [ASKED, ENDED]],
  ['somebody else is', answering('PUSH'), 2, [ASKED, ENDED]],
  ['the service tells no device', answering(), 2, [ASKED, ENDED]],
  ['the pushes go to another phone by now', answering('NEW'), 2, [ASKED]],
  ['the token counts no longer', () => refusal, 2, [ASKED]],
  ['the user is back', answering('PUSH'), 1, []],
])('the pushes of a user who left without a line end later: %s', async (_, answer, present, calls) => {
  expect(await tellLater(answer, present)).toEqual(calls);
  expect(await left()).toEqual([null, null]);
});

test('a service that is out of order hears of it again', async () => {
  expect(await tellLater(() => ({ status: 500, body: 'Internal error' }), 2)).toEqual([ASKED]);
  expect(await left()).toEqual([expect.stringContaining('PUSH'), 'T1']);
});
