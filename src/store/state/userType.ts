import type { Sub, SubInfo } from '../../api/records';
import { USER_TYPES, type UserType } from '../userTypes';
import { getSubsState } from './access';
import { getUserInfo } from './user';

/** The payment method of the lighter tier. */
const LITE_PAYMENT = 13;

type MemberRecord = Pick<Partial<Sub>, 'range' | 'type' | 'subinfo'>;

const firstRecord = (): Sub | undefined => getSubsState().subs?.[0];

const membershipOf = (record?: MemberRecord): SubInfo | undefined =>
  getSubsState().currentSubInfo || record?.subinfo;

export function isUserHasValidActiveSub(record?: MemberRecord, membership?: SubInfo): boolean {
  const candidate = record || firstRecord();
  const isRunning = (candidate?.range?.days ?? 0) > 0 && candidate?.type !== 'Free';
  return isRunning || (membership || membershipOf(candidate))?.status == 1;
}

export function isUserHasActiveGiftSub(record?: MemberRecord, membership?: SubInfo): boolean {
  const candidate = record || firstRecord();
  const { info } = membership || membershipOf(candidate) || {};
  return Boolean(info?.isGift) && (candidate?.range?.days ?? 0) > 0;
}

/**
 * Whether the user is a member, on either tier. By default the stored membership decides; pass one that isn't stored
 * yet.
 */
export const isPremiumUser = (record?: MemberRecord, membership?: SubInfo): boolean =>
  isUserHasValidActiveSub(record, membership) || isUserHasActiveGiftSub(record, membership);

/** Whether the user follows the free program. */
export function isUserHasFreeActiveSub(): boolean {
  const record = firstRecord();
  return record?.type === 'Free' && record.status === 'Active';
}

export const isDCPUser = (): boolean =>
  getSubsState().currentSubInfo?.info?.payment_method_id === LITE_PAYMENT;

export function userType(): UserType {
  if (!isPremiumUser()) return USER_TYPES.free;
  return isDCPUser() ? USER_TYPES.lite : USER_TYPES.premium;
}

export const supportIsEnabled = (): boolean => !isDCPUser();
export const canInviteFriends = (): boolean => !isDCPUser();

/** The kind of membership, as analytics and the messenger name it. */
export function getUserSubType(membership?: SubInfo): string {
  const { status, info } = membership || getSubsState().currentSubInfo || {};
  const { entity_id } = getUserInfo();
  const suffix = entity_id ? `-${entity_id}` : '';
  if (status == 1 && info?.isGift) return `Gift${suffix}`;
  if (status == 1 && info?.isPaid) {
    return `${info.payment_method_id === LITE_PAYMENT ? 'DCB' : 'Paid'}${suffix}`;
  }
  return `Free${suffix}`;
}

/** "v2" shows members' workouts to free users, but locked. */
export const getFreeVersion = (): string => getUserInfo().freeVersion || '';

/** The id of the partner company for its users; falsy for others. */
export function isB2BUser(): string | false | undefined {
  const { specialUser, entity_id } = getUserInfo();
  return specialUser ? entity_id : false;
}

export const isPalmoraUser = (): boolean => isB2BUser() === 'PalmoraChallenge1';
export const isVeltoUser = (): boolean => isB2BUser() === 'VELTO202308';
