import { fireEvent, screen } from '@testing-library/react-native';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';
import { events, press, sent, wait } from '../../../widgets/screen/testing';
import { open } from '../testing';
import { Intro } from './Intro';

const ENGLISH = { selectedLanguage: 3, appLang: 'en' } as const;
const openIntro = (params?: object, appState?: AppState) => open(Intro, params, { ...ENGLISH, ...appState });

it('slides of which the first makes room for the second once', async () => {
  await openIntro();
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual([
    "The Arab world's No. 1 fitness app",
    'Get real results',
  ]);
  expect(screen.getByLabelText('1 of 4')).toBeVisible();
  await wait(3000);
  expect(screen.getByLabelText('2 of 4')).toBeVisible();
  await wait(30_000);
  expect(screen.getByLabelText('2 of 4')).toBeVisible();
});

it('does not move the slides of somebody who moves them', async () => {
  await openIntro();
  const [row] = screen.UNSAFE_getAllByProps({ horizontal: true });
  fireEvent(row, 'scrollBeginDrag');
  await wait(3000);
  expect(screen.getByLabelText('1 of 4')).toBeVisible();
});

it('a new start forgets an earlier partner and keeps the rest', async () => {
  const info = { name: 'Sara', entity_id: 'PalmoraChallenge1', specialUser: true };
  const { shown } = await openIntro(undefined, { user: { info } });
  await press('Start Now');
  expect(State.getUserInfo()).toMatchObject({ name: 'Sara' });
  expect(State.isB2BUser()).toBe(false);
  expect(State.getUserInfo()).not.toHaveProperty('entity_id');
  expect([events, shown()]).toEqual([[['Startnow']], ['Wizard', undefined]]);
});

it('leads back to the languages only those who have just chosen one', async () => {
  await openIntro();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  const { shown } = await openIntro(undefined, { fromSelectAppLang: true });
  await press('Back');
  expect([events, shown()]).toEqual([[['backToChooseLang']], ['SelectAppLanguage', undefined]]);
});

it('after a sign-out the language is applied anew, once', async () => {
  const { store } = await openIntro({ logout: true });
  await wait(3000);
  expect(store.actions.filter(({ type }) => type === 'CHANGE_LANGUAGE')).toEqual([
    { type: 'CHANGE_LANGUAGE', selectedLanguage: 3 },
  ]);
  expect(sent()).toEqual([]);
});
