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
import { isOfProgram } from './state/program';
import { getUser } from './state/user';
import type { WorkoutDetails } from './types';

export interface DoneWorkout {
  /** Without the cool-down, which doesn't count in the metrics. */
  exercises: number;
  calories: number;
  title: string;
  /** Including the cool-down. */
  dayExercises: number;
}

/**
 * A program day from the end of its workout until it is reported and rewarded. All figures were taken at the press that
 * ended the workout.
 */
export interface DoneDay extends Position {
  /** Start of the workout in milliseconds since 1970. Identifies it among several workouts of the same day. */
  startedAt: number;
  user: UserId;
  seconds: number;
  /** ISO time; `date` is the local day at that moment. */
  endedAt: string;
  date: string;
  subId: Sub['id'] | null;
  /** For a day of a quick-workout challenge, the id of the challenge. */
  programId: number;
  isChallenge?: boolean;
  /** Removed once it is recorded. Challenge days have none. */
  workout?: DoneWorkout;
  /** How many full weeks had earned points before this day. */
  streaksBefore?: number;
  /** Where the workout resumes if the service refuses the day. */
  place?: WorkoutDetails | null;
  feedback?: DayFeedback | null;
  /** The reminder for the next workout, sent along with a day that has to wait for a connection. */
  reminder?: NotificationSystem['next_workout'];
  /**
   * Set while the user is asked for feedback, the report is being sent or the refused day is reopened: nothing else may
   * send it. Means nothing once that run of the app has ended.
   */
  isInHand?: boolean;
  /** The local day on which the service accepted the report. */
  reportedOn?: string;
  isRewarded?: boolean;
  /** How many workouts had earned points just before this one was rewarded. */
  rewardsBefore?: number;
  /** The browser tab in which the workout ended: only that tab handles the day as long as it is open. */
  page?: string;
}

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

/** Whether the phone has stored this part of the day, if it has the day at all: a full one refuses changes. */
export async function isPartStored(day: DoneDay, part: keyof DoneDay): Promise<boolean> {
  const days = (await kept.readStored(day.user)) ?? [];
  return days.every((one) => !isSameWorkout(one, day) || one[part] !== undefined);
}

/** Oldest first. */
export const readDoneDays = async (user: UserId): Promise<DoneDay[]> => (await kept.read(user)) ?? [];

/** Without days that another open browser tab is handling. */
export async function readOwnDays(user: UserId): Promise<DoneDay[]> {
  const days = await readDoneDays(user);
  const areOthers = await Promise.all(days.map(({ page }) => isOpenElsewhere(page)));
  return days.filter((_, place) => !areOthers[place]);
}

/** A day that was reported late is kept until the end of the day of its report, because `dateBack` needs it. */
const isOver = ({ reportedOn, isRewarded, date }: DoneDay): boolean =>
  Boolean(isRewarded && reportedOn) && (reportedOn === date || reportedOn !== dayOf());

export async function changeDoneDays(user: UserId, changed: (days: DoneDay[]) => DoneDay[]): Promise<void> {
  await kept.change(user, (days = []) => {
    const left = changed(days).filter((day) => !isOver(day));
    return left.length ? left : undefined;
  });
}

export const bringDaysAlong = (guest: UserId, member: UserId): Promise<void> =>
  kept.move(guest, member, (moved, days = []) => [
    ...days,
    ...moved.map((day) => ({
      ...day,
      user: member,
      subId: null,
      place: day.place && { ...day.place, subId: null },
    })),
  ]);

/** Whether the workout was ended in this run of the app and its last steps are still under way. */
export const isBeingEnded = (day: DoneDay): boolean => isSameWorkout(day, runtime.endingDay);

/** Whether the service lacks the day and nobody is about to send it. */
export const isWaiting = (day: DoneDay): boolean => !day.reportedOn && !(day.isInHand && isBeingEnded(day));

/** The user's latest reminder that is still to be sent, together with its day. */
export async function readWaitingReminder(): Promise<DoneDay['reminder']> {
  const { id } = getUser();
  const days = id === undefined ? [] : await readDoneDays(id);
  return days.findLast((day) => day.reminder && !day.reportedOn)?.reminder;
}

/** The user's program to which the day belongs. Undefined for a day of a challenge, or of an earlier program. */
export const programOf = (day: DoneDay, { subs }: Pick<ProfileAnswer, 'subs'>): Sub | undefined =>
  day.isChallenge ? undefined : subs?.find((sub) => isOfProgram(day, sub));

/** Closes a day the way the service does: adds it to the track and moves the program on to the next day. */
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
  // Day 7 stays current until the user starts the next week.
  sub.range = { ...sub.range, follow: { ...follow, week, day: Math.min(day + 1, 7) } };
  sub.follow = daysBefore(sub.range.follow);
}

/** For a day reported late the service stores the date of the report. This puts the date of the workout back. */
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

/** Adds the finished days that the service doesn't have yet to a program loaded from it. Changes `profile` in place. */
export async function addDoneDays(profile: Pick<ProfileAnswer, 'subs' | 'challenges'>): Promise<DoneDay[]> {
  const { id } = getUser();
  const days = id === undefined ? [] : await readDoneDays(id);
  const waiting = days.filter(isWaiting);
  // A workout that is dated after its report was done while the phone's clock was wrong.
  const late = days.filter(({ reportedOn, date }) => reportedOn && reportedOn > date);
  for (const sub of profile.subs ?? []) {
    for (const day of waiting) if (!day.isChallenge && isOfProgram(day, sub)) closeDay(sub, day);
    dateBack(sub, late);
  }
  for (const day of waiting) {
    if (day.isChallenge) profile.challenges = followChallenge(profile.challenges ?? [], day);
  }
  return waiting;
}

/** Whether the service has the day already: perhaps only its answer was lost. */
export function hasArrived(day: DoneDay, profile: ProfileAnswer): boolean {
  if (!day.isChallenge) return isInTrack(programOf(day, profile)?.user_info?.track, day);
  const running = profile.challenges?.find(({ challenge_id }) => sameId(challenge_id, day.programId));
  const follow = running?.progress?.follow;
  return follow !== undefined && !isBefore(follow, day);
}
