import type { UserInfo } from '../../api/records';
import { settings } from '../../api/settings';
import type { LanguageId } from '../../i18n/languages';
import { runtime } from '../../runtime/values';
import { root } from '../root';
import { resetStore } from '../testing';
import { getDynamicContent, getInvitePromo, getInviteToken } from './links';
import { addNotification, getNotificationsList, unreadMessageCount } from './notices';
import { canUserRate, getDownloadDaysPopupFirstTime, setDownloadDaysPopupFirstTime } from './prompts';
import { getLog, setLog } from './screens';
import { getTooltipBubbleText } from './tours';

it('puts a new notice first, unseen and with what it lacks', () => {
  jest.useFakeTimers({ now: 1000 });
  resetStore({ appState: { notificationsList: [{ id: 'old' }] } });
  const list = addNotification({ type: 'water', appeared: true });
  expect(list).toEqual([{ id: 1000, createdAt: 1000, type: 'water', appeared: false }, { id: 'old' }]);
  expect(getNotificationsList()).toEqual(list);
  expect(addNotification({ id: 3, createdAt: 5 })[0]).toEqual({ id: 3, createdAt: 5, appeared: false });
  jest.useRealTimers();
});

it('counts the unread messages of the coach', () => {
  resetStore();
  expect(unreadMessageCount()).toBe(0);
  const messages = [
    { status: 'Pending', sender_id: '0' },
    { status: 'Pending', sender_id: 200 },
    { status: 'Read', sender_id: 0 },
  ];
  resetStore({ appState: { messages } });
  expect(unreadMessageCount()).toBe(1);
});

it('remembers that the download popup was shown', () => {
  resetStore();
  setDownloadDaysPopupFirstTime();
  expect(getDownloadDaysPopupFirstTime()).toBe(1);
});

it('asks for a rating until there is one', () => {
  resetStore();
  expect(canUserRate()).toBe(true);
  resetStore({ appState: { user: { info: { application_rate: 5 } } } });
  expect(canUserRate()).toBe(false);
});

it.each<[LanguageId, string, string | undefined]>([
  [1, 'Home', 'both, Arabic'],
  [2, 'Home', 'both'],
  [1, 'Meals', 'one'],
  [1, 'Workouts', undefined],
])('in language %p hints at %p: %p', (selectedLanguage, place, expected) => {
  const faqs = { Home: { msg: 'both', msgAR: 'both, Arabic' }, Meals: { msg: 'one' } };
  resetStore({ appState: { selectedLanguage }, subsState: { subs: [{ id: 1, program_id: 203, faqs }] } });
  expect(getTooltipBubbleText(place as 'Home')).toBe(expected);
});

it('keeps a log of this run, which is nothing to save', () => {
  resetStore();
  setLog('a');
  setLog('b');
  expect(getLog()).toBe(`a\n ${'-'.repeat(34)} \nb`);
  expect(root.touched.size).toBe(0);
});

it('falls back to the content that waits outside the store', () => {
  runtime.dynamicContent = { link: 'post/1' };
  resetStore({ appState: { dynamicContent: {} } });
  expect(getDynamicContent()).toEqual({ link: 'post/1' });
  resetStore({ appState: { dynamicContent: { link: 'post/2' } } });
  expect(getDynamicContent()).toEqual({ link: 'post/2' });
  runtime.dynamicContent = undefined;
});

const invitation = `${settings.site}invite/`;

it.each<[UserInfo, string, string | null]>([
  [{ setup_params: `${invitation}T1/CODE` }, 'T1', 'CODE'],
  [{ setup_params: `${invitation}T1` }, 'T1', null],
  [{ link_params: `${invitation}T2/CODE` }, 'T2', 'CODE'],
  [{ setup_params: `${invitation}T1`, link_params: `${invitation}T2/CODE` }, 'T1', 'CODE'],
  [{ setup_params: `${invitation.replace('://', '://www.')}T1/CODE?fbclid=a/b` }, 'T1', 'CODE'],
  [{ setup_params: 'https://elsewhere.test/invite/T1/CODE' }, '', null],
  [{ setup_params: { invite: true } }, '', null],
  [{}, '', null],
])('finds the invitation in %j', (info, token, promo) => {
  resetStore({ appState: { user: { info } } });
  expect([getInviteToken(), getInvitePromo()]).toEqual([token, promo]);
});
