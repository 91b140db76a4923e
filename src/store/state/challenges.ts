import { date, dayOf } from '../../platform/dates';
import { CHALLENGE_KEYS } from '../challengeKeys';
import { getChallengesState } from './access';
import { getStartUpProperty } from './config';
import { getUserGender } from './user';

export function isUserHaveChallenges(): boolean {
  const { subscriptionsChallenges, challenges } = getChallengesState();
  return subscriptionsChallenges.length > 0 || challenges.length > 0;
}

/** Whether a joined or offered challenge starts today or later; one without a start counts as today's. */
export function isUserHaveNewChallenges(): boolean {
  const { subscriptionsChallenges, challenges } = getChallengesState();
  const today = dayOf();
  return [...subscriptionsChallenges, ...challenges].some(
    ({ info }) => dayOf(info?.details?.period?.from) >= today,
  );
}

export const isJoinedChallenge = (): boolean => getChallengesState().user_subscriptions.length > 0;

/** Whether a challenge was joined after the season's start. */
export function isJoinedNewChallenge(): boolean {
  const launch = getStartUpProperty('launchSummerChallengeDate');
  if (!launch) return false;
  return getChallengesState().subscriptionsChallenges.some(
    ({ createdAt }) => dayOf(createdAt) > dayOf(launch),
  );
}

/** The joined challenge that runs now. */
export function getRunningChallenge() {
  const now = Date.now();
  return getChallengesState().subscriptionsChallenges.find(({ info }) => {
    const { from, to } = info?.details?.period ?? {};
    return date(from ?? now).valueOf() <= now && date(to ?? now).valueOf() >= now;
  });
}

/** Whether metrics earn points for a challenge: only while a joined one is running. */
export const shouldUpateMetricPoints = (): boolean => getRunningChallenge() !== undefined;

export const getJoinedChallengeKeys = (): string =>
  getChallengesState()
    .subscriptionsChallenges.map(({ info }) => info?.challenge_key)
    .join(',');

/** The public figure's challenge has a banner and buttons of its own. */
export const isChallengeTobrinChangesEnabled = (key?: string): boolean => key === CHALLENGE_KEYS.h_challenge;

const DEFAULT_FREE_CHALLENGE = 206;

/** The quick-workout challenge that free users may follow. */
export const freeChallengeId = (): number =>
  getStartUpProperty(getUserGender() === 'male' ? 'free_challenge' : 'free_challenge_female') ||
  DEFAULT_FREE_CHALLENGE;
