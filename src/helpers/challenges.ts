import type { ChallengeDetails } from '../api/records';
import { Image } from '../i18n/contentAddresses';
import { translate } from '../i18n/translate';
import { date, dayOf, daysBetween } from '../platform/dates';
import { sameId } from '../runtime/sameId';
import { INBODY_FREQUENCY_TYPES } from '../store/challenges';
import { getChallengesState } from '../store/state/access';
import { getUserInfo } from '../store/state/user';

/**
 * The status of a challenge for the user: open to join (`firstJoin` while it has few members), joined but not begun,
 * running, or over.
 */
export type CardStatus = 'firstJoin' | 'join' | 'joined' | 'during' | 'expired';

export interface Period {
  from?: string;
  to?: string;
}

/** With fewer members than this, users are told that they would be among the first. */
const MEMBERS_OF_A_BEGINNING = 15;

export function generateStatus(
  joinedIds: (string | undefined)[] = [],
  id: string | number = '',
  from?: string,
  subscribers = 0,
  to?: string,
): CardStatus | undefined {
  if (!joinedIds.some((joined) => sameId(joined, id))) {
    if (Number.isNaN(Number(subscribers))) return undefined;
    return subscribers < MEMBERS_OF_A_BEGINNING ? 'firstJoin' : 'join';
  }
  const now = Date.now();
  const start = date(from ?? now).valueOf();
  const end = date(to ?? now).valueOf();
  if (start <= now && end >= now) return 'during';
  if (end < now) return 'expired';
  return start >= now ? 'joined' : undefined;
}

export function statusOf({ id, info, stat }: ChallengeDetails): CardStatus | undefined {
  const joined = getChallengesState().user_subscriptions.map(({ challenge_id }) => challenge_id);
  const { from, to } = info?.details?.period ?? {};
  return generateStatus(joined, id, from, stat?.subscribers, to);
}

/** Removes duplicates: a challenge that was joined again is in the list twice until the next load. */
export const eachOnce = (challenges: ChallengeDetails[]): ChallengeDetails[] =>
  challenges.filter(({ id }, place) => challenges.findIndex((other) => sameId(other.id, id)) === place);

/** A challenge without a first day has begun. */
export const hasBegun = ({ info }: ChallengeDetails): boolean =>
  !date(info?.details?.period?.from ?? Date.now()).isAfter(Date.now());

/** A challenge ends when its last day begins; without a last day it never ends. */
export function isOver({ info }: ChallengeDetails): boolean {
  const { to } = info?.details?.period ?? {};
  return Boolean(to) && date(to).valueOf() < Date.now();
}

/** The joined challenges that are running or still to come. */
export const currentChallenges = (): ChallengeDetails[] =>
  eachOnce(getChallengesState().subscriptionsChallenges).filter((challenge) => !isOver(challenge));

const COLOURS: Record<CardStatus, string> = {
  firstJoin: '#FF6904',
  join: '#FF6904',
  joined: '#08C11B',
  during: '#08C11B',
  expired: '#A6A4A4',
};

export const renderBackgroundColor = (status?: CardStatus): string | undefined => status && COLOURS[status];

/** Whole days from the first to the last; undefined for invalid dates. */
export function challengeDuration({ from, to }: Period = {}): number | undefined {
  const days = daysBetween(from, to);
  return Number.isNaN(days) ? undefined : days;
}

/** Whole days from today to the last one; negative once it has passed. */
export const challengeReminderTime = (period?: Period | null): number | undefined =>
  challengeDuration({ to: period?.to });

/** The latest check-point so far: only body scans since that day count. */
function currentCheckPoint(challengeId: string | number, frequency: string): string | undefined {
  const challenge = getChallengesState().subscriptionsChallenges.find(
    ({ id, challenge_id }) => sameId(id, challengeId) || sameId(challenge_id, challengeId),
  );
  const { from, to } = challenge?.info?.details?.period ?? {};
  const today = dayOf();
  const step = INBODY_FREQUENCY_TYPES[frequency] ?? INBODY_FREQUENCY_TYPES.two_weeks;
  if (to && dayOf(to) <= today) return dayOf(to);
  let point: string | undefined;
  for (let next = date(from); dayOf(next) <= today; next = next.add(step, 'day')) point = dayOf(next);
  return point;
}

/** Whether a member's last body scan is recent enough for the challenge. */
export function leaderBoardVerifyInbody(
  challengeId: string | number,
  frequency = 'two_weeks',
  uploaded?: string,
): boolean {
  if (!uploaded || !date(uploaded).isValid()) return false;
  const point = currentCheckPoint(challengeId, frequency);
  return point !== undefined && dayOf(uploaded) >= point;
}

export const isValidInBody_Fn = (
  challengeId: string | number,
  frequency?: string,
  uploaded = getUserInfo().last_updated_inbody,
): boolean => leaderBoardVerifyInbody(challengeId, frequency, uploaded);

/** How close a member is to the target, from 0 to 1000. */
export function calUserPoints(value: number, target: number): number {
  if (!target || !(value / target > 0)) return 0;
  return (Math.min(Math.abs(value), Math.abs(target)) / Math.abs(target)) * 1000;
}

export const renderUnit = (unit?: string): string | undefined =>
  unit === 'points' ? translate('point.text') : unit;

export const imageURL = (path = ''): string => Image(path);

export const firstAndSecondName = (name?: string | null): string =>
  (name ?? '').trim().split(/\s+/).slice(0, 2).join(' ');
