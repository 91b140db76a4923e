import type { PerformanceRecord, RecordedExercise, User } from '../../api/records';
import { getUser } from '../state/user';
import { isGuest } from '../takeOver';
import { belongsTo, keepForUser } from './previousUser';
import { type Changes, reducerOf, take, typesOf } from './reducer';

export interface MetricsState {
  currentStepsValue?: number;
  musclesRecordedWorkouts?: RecordedExercise[];
  busy?: boolean;
  workoutDetails?: PerformanceRecord[];
  currentFiltrationPeriod?: string;
  lastUpdated?: string;
  /** The day that the daily values belong to. */
  countedOn?: string;
  metricsLastPeriodInDays?: Record<string, Record<string, number>>;
  prevID?: number;
  /** Values, charts and goals, under the names in `METRICS` and in the service's answers. */
  [metric: string]: unknown;
}

const initial = (): MetricsState => ({
  currentStepsValue: 0,
  musclesRecordedWorkouts: [],
  busy: false,
  workoutDetails: [],
  currentFiltrationPeriod: 'monthly',
});

export const INITIAL_STATE = initial();

const store = take<MetricsState>();

const changes = {
  UPDATE_METRICS_VALUES: (_state: MetricsState, { data }: { data: Partial<MetricsState> }) => data,
  UPDATE_STEPS_VALUE: store('currentStepsValue', 'data'),
  SET_CURRENT_FILTERATION_PERIOD: (_state: MetricsState, { data }: { data?: string }) => ({
    currentFiltrationPeriod: data || 'monthly',
  }),
  METRIC_LAST_PERIOD_IN_DAYS: (
    state: MetricsState,
    { data }: { data: { metricId: string; period: string; payload: Record<string, number> } },
  ) => ({
    metricsLastPeriodInDays: {
      ...state.metricsLastPeriodInDays,
      [`${data.metricId}-${data.period}`]: data.payload,
    },
  }),
  MUSCLES_RECORDED_WORKOUTS: store('musclesRecordedWorkouts', 'payload'),
  BUSY: store('busy', 'payload'),
  WORKOUT_DETAILS: store('workoutDetails', 'payload'),
} satisfies Changes<MetricsState>;

export type MetricsChanges = typeof changes;

export const ACTION_TYPES = typesOf(changes);

export const metricsReducer = reducerOf(initial, changes, {
  Logout: keepForUser,
  LoginSucc: (state: MetricsState, { data }: { data: { user: User; existed?: boolean } }) =>
    (isGuest(getUser()) && !data.existed) || belongsTo(state, data.user) ? { ...state } : {},
});
