import type {
  DayFeedback,
  NotificationSystem,
  Position,
  ProfileAnswer,
  QuickChallengeProgress,
  Sub,
} from '../api/records';
import { dayOf } from '../platform/dates';
import { isOpenElsewhere } from '../platform/otherPages';
import { sameId } from '../runtime/sameId';
import { runtime } from '../runtime/values';
import { daysBefore } from './actions/programRecord';
import { keptForUser, type UserId } from './keptForUser';
import { isBefore, isInTrack } from './state/entries';
import { getUser } from './state/user';
import type { WorkoutDetails } from './types';

/** What the user did of a program day, as it counts and as it is celebrated. */
export interface DoneWorkout {
  /** The cool-down's don't count in the metrics. */
  exercises: number;
  calories: number;
  title: string;
  /** All of the day, with the cool-down's. */
  dayExercises: number;
}

/** A day from the end of its workout to its reward. All about it was measured once: at the press that ended it. */
export interface DoneDay extends Position {
  /** When its workout began, in milliseconds since 1970: tells it from another one of the same day. */
  startedAt: number;
  user: UserId;
  seconds: number;
  /** ISO time, and the local day that it was then. */
  endedAt: string;
  date: string;
  subId: Sub['id'] | null;
  /** For the day of a quick-workout challenge: the challenge. */
  programId: number;
  isChallenge?: boolean;
  /** Until it is recorded; a challenge day records nothing. */
  workout?: DoneWorkout;
  /** How many full weeks had brought points until then. */
  streaksBefore?: number;
  /** From here a refused day goes on. */
  place?: WorkoutDetails | null;
  feedback?: DayFeedback | null;
  /** The reminder of the next workout, kept with a day that waits for the line. */
  reminder?: NotificationSystem['next_workout'];
  /** The user is asked how it was, or the request is on its way: while that process lives, nobody else sends it. */
  isAsked?: boolean;
  /** The local day on which the service has taken it. */
  reportedOn?: string;
  isRewarded?: boolean;
  /** How many workouts had brought points when this one's were about to be booked. */
  rewardsBefore?: number;
  /** The page of a browser in which it ended: as long as that is open, it alone goes on with the day. */
  page?: string;
}

/** What is told of every workout that ends at this moment. */
export const endingNow = (startedAt = Date.now()) => ({
  startedAt,
  user: getUser().id ?? '',
  seconds: runtime.workoutTime,
  endedAt: new Date().toISOString(),
  date: dayOf(),
});

const kept = keptForUser<DoneDay[]>('doneDays', Array.isArray);

export const isSameWorkout = (one?: { startedAt?: number } | null, other?: { startedAt?: number } | null) =>
  one?.startedAt !== undefined && one.startedAt === other?.startedAt;

/** Oldest first. */
export const readDoneDays = async (user: UserId): Promise<DoneDay[]> => (await kept.read(user)) ?? [];

/** Those with which no other page of this browser goes on. */
export async function readOwnDays(user: UserId): Promise<DoneDay[]> {
  const days = await readDoneDays(user);
  const areOthers = await Promise.all(days.map(({ page }) => isOpenElsewhere(page)));
  return days.filter((_, place) => !areOthers[place]);
}

/** What is over, and closed under its own date. A day that arrived late is known until its date no longer matters. */
const isOver = ({ reportedOn, isRewarded, date }: DoneDay): boolean =>
  Boolean(isRewarded && reportedOn) && (reportedOn === date || reportedOn !== dayOf());

export async function changeDoneDays(user: UserId, changed: (days: DoneDay[]) => DoneDay[]): Promise<void> {
  await kept.change(user, (days = []) => {
    const left = changed(days).filter((day) => !isOver(day));
    return left.length ? left : undefined;
  });
}

/** The days of a guest are those of the member that the guest has become. */
export const bringDaysAlong = (guest: UserId, member: UserId): Promise<void> =>
  kept.move(guest, member, (moved, days = []) => [
    ...days,
    ...moved.map((day) => ({ ...day, user: member })),
  ]);

/** Whoever ended it is still at it, in this very run of the app. */
export const isBeingEnded = (day: DoneDay): boolean => isSameWorkout(day, runtime.endingDay);

/** The service lacks it, and nobody is about to send it. */
export const isWaiting = (day: DoneDay): boolean => !day.reportedOn && !(day.isAsked && isBeingEnded(day));

/** The user may have another program by now, in which the day means another one. */
export const isOfProgram = ({ subId, programId }: DoneDay, sub: Sub) =>
  sameId(subId, sub.id) && (!programId || !sub.program_id || sameId(programId, sub.program_id));

/** The days that the service counts as done in the day's program. */
export const trackOf = (day: DoneDay, { subs }: Pick<ProfileAnswer, 'subs'>) =>
  subs?.find((sub) => isOfProgram(day, sub))?.user_info?.track;

/** As the service counts a day: it stands in the track, and the program moves on to the next one. */
function closeDay(sub: Sub, { day, week, seconds, date }: DoneDay): void {
  const { track, workout_time, ...info } = sub.user_info ?? {};
  if (!isInTrack(track, { day, week })) {
    sub.user_info = {
      ...info,
      track: [...(track ?? []), { d: day, w: week }],
      workout_time: [...(workout_time ?? []), { d: day, w: week, time: seconds }],
    };
  }
  if (date > (sub.workout?.lastFollowDate ?? '')) sub.workout = { ...sub.workout, lastFollowDate: date };
  const follow = sub.range?.follow;
  if (!follow || isBefore({ day, week }, follow)) return;
  // Day 7 stays the current one until the user moves on to the next week.
  sub.range = { ...sub.range, follow: { ...follow, week, day: Math.min(day + 1, 7) } };
  sub.follow = daysBefore(sub.range.follow);
}

/** The service names the day on which it heard of a late one. */
function dateBack(sub: Sub, late: DoneDay[]): void {
  const last = sub.user_info?.track?.at(-1);
  const day = late.find((one) => one.day === last?.d && one.week === last?.w);
  if (day?.reportedOn && sub.workout?.lastFollowDate?.startsWith(day.reportedOn)) {
    sub.workout = { ...sub.workout, lastFollowDate: day.date };
  }
}

function followChallenge(challenges: QuickChallengeProgress[], { programId, day, week }: DoneDay) {
  const running = challenges.find(({ challenge_id }) => sameId(challenge_id, programId));
  const follow = running?.progress?.follow;
  if (follow && !isBefore(follow, { day, week })) return challenges;
  const progress = { ...running?.progress, follow: { ...follow, day, week } };
  const moved = { sub_id: null, challenge_id: programId, ...running, progress };
  return [...challenges.filter((one) => one !== running), moved];
}

/** Puts the days into a program that comes from the service, in place, which the service hasn't heard of yet. */
export async function addDoneDays(profile: Pick<ProfileAnswer, 'subs' | 'challenges'>): Promise<DoneDay[]> {
  const { id } = getUser();
  const days = id === undefined ? [] : await readDoneDays(id);
  const waiting = days.filter(isWaiting);
  const late = days.filter(({ reportedOn, date }) => reportedOn && reportedOn !== date);
  for (const sub of profile.subs ?? []) {
    for (const day of waiting) if (!day.isChallenge && isOfProgram(day, sub)) closeDay(sub, day);
    dateBack(sub, late);
  }
  for (const day of waiting) {
    if (day.isChallenge) profile.challenges = followChallenge(profile.challenges ?? [], day);
  }
  return waiting;
}

/** Whether the service has it: its answer alone may have been lost. */
export function hasArrived(day: DoneDay, profile: ProfileAnswer): boolean {
  if (!day.isChallenge) return isInTrack(trackOf(day, profile), day);
  const running = profile.challenges?.find(({ challenge_id }) => sameId(challenge_id, day.programId));
  const follow = running?.progress?.follow;
  return follow !== undefined && !isBefore(follow, day);
}
