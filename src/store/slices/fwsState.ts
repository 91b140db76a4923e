import type { ChallengePreviewCard, FastWorkoutCategory, QuickChallengeProgress } from '../../api/records';
import { copyOf } from '../../runtime/copyOf';
import { sameId } from '../../runtime/sameId';
import { type Changes, reducerOf, take, typesOf } from './reducer';

export interface FwsState {
  workoutfeed?: FastWorkoutCategory[] | null;
  previewCards?: ChallengePreviewCard[];
  /** The number of days of challenges that are no longer in `previewCards`. */
  challengeDays?: Record<string, number>;
  currentChallenges?: QuickChallengeProgress[];
  lastRandomFWId?: string | number;
}

const store = take<FwsState>();

interface ClosedDay {
  sub_id?: number | null;
  program_id: number;
  day: number;
  week: number;
}

function followChallenge(state: FwsState, { data }: { data: ClosedDay }): FwsState {
  const { sub_id, program_id, day, week } = data;
  const list = copyOf(state.currentChallenges ?? []);
  const running = list.filter(({ challenge_id }) => sameId(challenge_id, program_id));
  for (const entry of running) {
    entry.progress = { ...entry.progress, follow: { ...entry.progress?.follow, day, week } };
  }
  if (!running.length) list.push({ sub_id, challenge_id: program_id, progress: { follow: { day, week } } });
  return { currentChallenges: list };
}

/** Loading the catalogue again drops the days of the challenges; only their number is kept. */
function replacePreviews(state: FwsState, { previewCards }: { previewCards: ChallengePreviewCard[] }) {
  const numbers = (state.previewCards ?? []).map(({ id, items }) => [id, items.length]);
  return { previewCards, challengeDays: { ...state.challengeDays, ...Object.fromEntries(numbers) } };
}

const changes = {
  SET_WORKOUTS_FEED: (_state: FwsState, { data }: { data: { feed: FwsState['workoutfeed'] } }) => ({
    workoutfeed: data.feed,
  }),
  GET_CURRENT_CARD_PREVIEW: replacePreviews,
  SET_CURRENT_CHALLENGES: (_state: FwsState, { data }: { data?: QuickChallengeProgress[] }) => ({
    currentChallenges: data || [],
  }),
  SET_LAST_FINISHED_RANDOM_FW: store('lastRandomFWId', 'data'),
  ChallengeSubFollow: followChallenge,
  ClearChallenge: (state: FwsState, { data }: { data: number | string }) => ({
    currentChallenges: (state.currentChallenges ?? []).filter(
      ({ challenge_id }) => !sameId(challenge_id, data),
    ),
  }),
} satisfies Changes<FwsState>;

export type FwsChanges = typeof changes;

export const FWS_STATE_ACTION_TYPES = { ...typesOf(changes), Logout: 'Logout' } as const;

export const fwsStateReducer = reducerOf((): FwsState => ({ workoutfeed: null }), changes, {
  Logout: () => ({}),
});
