import type { Fault } from '../../service/types';
import type { FeedComment, FeedPost } from '../api/records';
import {
  ask,
  isThere,
  killApp,
  newPhone,
  press,
  service,
  setLine,
  startApp,
  texts,
  type,
  wait,
} from './testing';

const SOCIAL = '/social/api/v1/social';
/** Longer than the app waits for an answer, in milliseconds. */
const SILENCE = 40_000;

const listOf = async <One>(path: string): Promise<One[]> =>
  (await ask<{ data: One[] }>(`GET ${SOCIAL}/${path}/index?limit=100`)).data;
/** The pinned welcome post, on which everybody has commented. */
const welcome = async () => (await listOf<FeedPost>('post/t-1')).find(({ pin }) => pin)?.id;

const openChallenge = () => press(/^Spring challenge/, 3);

interface Kind {
  path: string;
  open(): Promise<unknown>;
  write(words: string): Promise<unknown>;
  /** The button that sends, at the first attempt and after a failure. */
  send: string;
  stored(): Promise<(string | undefined)[]>;
  /** Opens the page for writing again, from the one below it. */
  reopen(): Promise<unknown>;
  /** The buttons that lead back to the home tab. */
  leave: string[];
}

const KINDS: Record<string, Kind> = {
  post: {
    path: `${SOCIAL}/post/t-1/store`,
    open: openChallenge,
    write: async (words) => {
      await press('Add a post');
      await type('Share your progress with the others', words);
    },
    send: 'Share',
    stored: async () => (await listOf<FeedPost>('post/t-1')).map(({ description }) => description),
    reopen: () => press('Add a post'),
    leave: ['Close', 'Close'],
  },
  comment: {
    path: `${SOCIAL}/comments/*`,
    open: async () => {
      await openChallenge();
      await press(/^2\d comments/);
    },
    write: (words) => type('Write a comment', words),
    send: 'Send comment',
    stored: async () =>
      (await listOf<FeedComment>(`comments/${await welcome()}`)).map(({ content }) => content),
    reopen: () => press(/^2\d comments/),
    leave: ['Back', 'Close'],
  },
};

/** What goes wrong with the first attempt. With "no line" the phone is offline. */
const FAULTS: [what: string, fault: Omit<Fault, 'path'> | 'no line', told: string][] = [
  ['refused', { body: { status: false, errors: ['Not in this tone'] } }, 'Not in this tone'],
  ['out of order', { status: 500 }, 'Please try again in a little while.'],
  ['silent', { drop: true, delay: SILENCE }, 'connection'],
  ['answer lost', { delay: SILENCE }, 'connection'],
  ['offline', 'no line', 'connection'],
];

const count = (list: (string | undefined)[], words: string) => list.filter((one) => one === words).length;

describe.each(Object.entries(KINDS))('a %s', (_, kind) => {
  /** How often the text is shown, and how often the service has it. */
  const places = async (words: string) => [count(texts(), words), count(await kind.stored(), words)];
  const spoil = (fault: Omit<Fault, 'path'>) =>
    service.fault({ path: kind.path, method: 'POST', times: 1, ...fault });

  it('is told to have failed, and can be sent again, once', async () => {
    newPhone(new Date(2027, 0, 5, 18));
    await startApp();
    await kind.open();
    for (const [what, fault, told] of FAULTS) {
      await kind.write(what);
      if (fault === 'no line') await setLine(false);
      else spoil(fault);
      await press(kind.send, SILENCE / 1000 + 5);
      expect([what, texts().some((text) => text.includes(told))]).toEqual([what, true]);
      expect(count(texts(), what)).toBe(0);
      await press('OK');
      if (fault === 'no line') await setLine(true);
      await press(kind.send, 3);
      expect([what, ...(await places(what))]).toEqual([what, 1, 1]);
    }
  });

  it('is there after the app has ended before the answer', async () => {
    newPhone(new Date(2027, 0, 5, 18));
    await startApp();
    await kind.open();
    await kind.write('Hello');
    spoil({ delay: SILENCE });
    await press(kind.send);
    killApp();
    await startApp();
    await kind.open();
    expect(await places('Hello')).toEqual([1, 1]);
  });

  it('comes back to its writer who had left before it failed, and is sent once', async () => {
    newPhone(new Date(2027, 0, 5, 18));
    await startApp();
    await kind.open();
    for (const [what, fault] of [
      ['refused', { status: 500, delay: 5000 }],
      ['answer lost', { delay: SILENCE }],
    ] as const) {
      await kind.write(what);
      spoil(fault);
      await press(kind.send);
      await press(kind.leave[0], SILENCE / 1000 + 5);
      await press('OK');
      await kind.reopen();
      await press(kind.send, 3);
      expect([what, ...(await places(what))]).toEqual([what, 1, 1]);
    }
  });

  it('bothers nobody else who has signed in meanwhile', async () => {
    newPhone(new Date(2027, 0, 5, 18));
    await startApp();
    await kind.open();
    await kind.write('Hello');
    spoil({ status: 500, delay: 20_000 });
    await press(kind.send);
    for (const name of [...kind.leave, 'More', 'Settings', 'Log out']) await press(name);
    await wait(30);
    expect(isThere('OK')).toBe(false);
    expect(texts()).not.toContain('Something went wrong');
  });
});
