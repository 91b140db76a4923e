import type { Sub, SubInfo } from '../../api/records';
import { USER_TYPES, type UserType } from '../userTypes';
import { getSubsState } from './access';
import { getUserInfo } from './user';

/** The method of payment that marks the lighter tier. */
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
 * Whether the user is a member, on the lighter tier or not. The stored membership decides, unless an answer
 * that isn't stored yet is judged by its own.
 */
export const isPremiumUser = (record?: MemberRecord, membership?: SubInfo): boolean =>
  isUserHasValidActiveSub(record, membership) || isUserHasActiveGiftSub(record, membership);

/** The user follows the free program. */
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

/** The label that analytics and the messenger know the membership by. */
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

/** "v2" shows the member's workouts to a free user, locked. */
export const getFreeVersion = (): string => getUserInfo().freeVersion || '';

/** The partner's id for users of a partner programme. */
export function isB2BUser(): string | false | undefined {
  const { specialUser, entity_id } = getUserInfo();
  return specialUser ? entity_id : false;
}

export const isPalmoraUser = (): boolean => isB2BUser() === 'PalmoraChallenge1';
export const isVeltoUser = (): boolean => isB2BUser() === 'VELTO202308';
