import { createService } from '../../service';
import { settings } from '../api/settings';
import { replaceFetch } from '../platform/http';
import { type AlertButton, provide } from '../runtime/services';
import { settle } from '../store/actions/testing';
import { FacebookManager } from './FacebookManager';
import { kits } from './kits';

let choices: AlertButton[] = [];
provide({
  alert(_title, _text, buttons = []) {
    choices = buttons;
  },
});

async function choose(name: string) {
  await settle();
  choices.find(({ text }) => text === name)?.onPress?.();
}

beforeEach(() => replaceFetch(createService().fetch));
afterEach(() => {
  replaceFetch();
  jest.restoreAllMocks();
});

it('without the kits a tester of the stand-in service chooses who signs in', async () => {
  const google = kits.google.signIn();
  await choose('Omar Khaled');
  expect(await google).toEqual({ user: { id: 'omar', name: 'Omar Khaled', email: 'omar@example.com' } });

  const facebook = FacebookManager.logInWithPermissions(['email']);
  await choose('Sara Ali');
  await facebook;
  expect(await FacebookManager.getUserInfo(['id'])).toMatchObject({ id: 'sara', email: 'sara@example.com' });

  const twitter = kits.twitter.logIn();
  await choose('Omar Khaled');
  expect(await twitter).toEqual({ userID: 'omar', userName: 'Omar Khaled', email: 'omar@example.com' });

  const cancelled = kits.google.signIn();
  choose('Cancel');
  await expect(cancelled).rejects.toMatchObject({ kind: 'cancelled' });
});

it('a build for people signs nobody in without them', async () => {
  jest.replaceProperty(settings, 'isStandIn', false);
  await expect(kits.google.signIn()).rejects.toThrow('not connected');
  await expect(kits.twitter.logIn()).rejects.toThrow('not connected');
});
