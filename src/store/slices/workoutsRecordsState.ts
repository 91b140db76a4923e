/*
 * Keeps the logged sets, with one time for the latest addition and another for the server. On
 * login, a handler decides whether the records at hand stay or give way to an empty start.
 */
import type { SetLogs, User } from '../../api/records';
import { getUser } from '../state/user';
import { isGuest } from '../takeOver';
import { belongsTo, keepForUser } from './previousUser';
import { type Changes, reducerOf, typesOf } from './reducer';

export interface WorkoutsRecordsState {
  logs: SetLogs;
  lastUpdated?: string;
  serverLastUpdated?: string;
  prevID?: number;
}

const initial = (): WorkoutsRecordsState => ({ logs: {} });

const now = () => new Date().toISOString();

const changes = {
  // The merge is shallow: a key already in `logs` takes the whole new value, so callers must pass
  // everything that should remain under it.
  ADD_WORKOUT_RECORD: (state: WorkoutsRecordsState, { data }: { data: SetLogs }) => ({
    logs: { ...state.logs, ...data },
    lastUpdated: now(),
  }),
  UPDATE_SERVER_LAST_UPDATED_DATE: () => ({ serverLastUpdated: now() }),
  RESET_LOGS: () => ({ logs: {} }),
} satisfies Changes<WorkoutsRecordsState>;

export type WorkoutsRecordsChanges = typeof changes;

export const ACTION_TYPES = typesOf(changes);

export const workoutLogsReducer = reducerOf(initial, changes, {
  Logout: keepForUser,
  // A guest who becomes a member keeps the sets logged so far.
  LoginSucc: (state: WorkoutsRecordsState, { data }: { data: { user: User } }) =>
    isGuest(getUser()) || belongsTo(state, data.user) ? { ...state } : initial(),
});
