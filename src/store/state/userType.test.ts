import type { Sub, SubInfo, UserInfo } from '../../api/records';
import { resetStore } from '../testing';
import {
  canInviteFriends,
  getUserSubType,
  isB2BUser,
  isPalmoraUser,
  isPremiumUser,
  isUserHasFreeActiveSub,
  isVeltoUser,
  supportIsEnabled,
  userType,
} from './userType';

const given = (currentSubInfo?: SubInfo, sub?: Partial<Sub>, info: UserInfo = {}) =>
  resetStore({
    appState: { user: { info } },
    subsState: { currentSubInfo, subs: sub && [{ id: 1, program_id: 203, ...sub }] },
  });

const active = (info: SubInfo['info'] = {}): SubInfo => ({ status: 1, info });

it.each<[string, SubInfo | undefined, Partial<Sub> | undefined, string]>([
  ['nothing at all', undefined, undefined, 'free'],
  ['days left', undefined, { range: { days: 30 } }, 'premium'],
  ['days left of the free program', undefined, { range: { days: 30 }, type: 'Free' }, 'free'],
  ['an active membership without days', active(), { range: { days: 0 } }, 'premium'],
  ['an active membership before the records', active(), undefined, 'premium'],
  ['the membership of the record itself', undefined, { subinfo: active() }, 'premium'],
  ['an ended membership beside an active copy', { status: 0 }, { subinfo: active() }, 'free'],
  ['a gift without days', { status: 0, info: { isGift: true } }, { range: { days: 0 } }, 'free'],
  [
    'a gift with days of the free program',
    { status: 0, info: { isGift: true } },
    { range: { days: 3 }, type: 'Free' },
    'premium',
  ],
  ['the lighter tier', active({ payment_method_id: 13 }), undefined, 'lite'],
  ['the lighter tier, ended', { status: 0, info: { payment_method_id: 13 } }, undefined, 'free'],
])('a user with %s', (_, membership, sub, expected) => {
  given(membership, sub);
  expect(userType()).toBe(expected);
  expect(isPremiumUser()).toBe(expected !== 'free');
});

it('keeps the coach and invitations from the lighter tier', () => {
  given(active({ payment_method_id: 13 }));
  expect([supportIsEnabled(), canInviteFriends()]).toEqual([false, false]);
  given(active());
  expect([supportIsEnabled(), canInviteFriends()]).toEqual([true, true]);
});

it('knows who follows the free program', () => {
  given(undefined, { type: 'Free', status: 'Active' });
  expect(isUserHasFreeActiveSub()).toBe(true);
  given(undefined, { type: 'Free', status: 'Ended' });
  expect(isUserHasFreeActiveSub()).toBe(false);
});

it.each<[SubInfo | undefined, string]>([
  [active({ isGift: true, isPaid: true }), 'Gift'],
  [active({ isPaid: true, payment_method_id: 13 }), 'DCB'],
  [active({ isPaid: true }), 'Paid'],
  [{ status: 0, info: { isPaid: true } }, 'Free'],
  [undefined, 'Free'],
])('labels the membership %j', (membership, label) => {
  given(membership);
  expect(getUserSubType()).toBe(label);
  given(undefined, undefined, { entity_id: 'PAL' });
  expect(getUserSubType(membership)).toBe(`${label}-PAL`);
});

it('counts as a partner user only who is marked as one', () => {
  given(undefined, undefined, { entity_id: 'VELTO202308', specialUser: false });
  expect([Boolean(isB2BUser()), isVeltoUser()]).toEqual([false, false]);
  given(undefined, undefined, { entity_id: 'VELTO202308', specialUser: true });
  expect([isB2BUser(), isVeltoUser(), isPalmoraUser()]).toEqual(['VELTO202308', true, false]);
});
