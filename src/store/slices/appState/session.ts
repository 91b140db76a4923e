import type { User } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { errorText } from '../../errorText';
import { failures } from '../../failures';
import { takeBack } from '../../heldInfo';
import { isGuest } from '../../takeOver';
import { type Changes, take } from '../reducer';
import { workoutAfterSignIn } from './leftWorkouts';
import { mealsAfterSignIn } from './markedMeals';
import type { AppState } from './state';

const store = take<AppState>();

type FieldValue = {
  [Field in keyof AppState]-?: { key: Field; resetValue?: AppState[Field] };
}[keyof AppState];

const idle = { busy: false, error: '' };

function mergeUser(stored: User | undefined, user: User): User {
  if (!stored) return user;
  return { ...stored, ...user, info: { ...stored.info, ...user.info } };
}

/** What tells of the phone and of the way to the app, not of the user. */
const OF_PHONE = /^(trackingUID|adjustUID|appsFlyerUID|af_.*)$/;

/**
 * Answers given before the sign-in go along into a new account. An account that `existed` has its own: there, those of
 * a guest would show as the member's.
 */
function userAfterSignIn(stored: User | undefined, user: User, existed = false): User {
  if (!existed || !isGuest(stored) || sameId(stored?.id, user.id)) return mergeUser(stored, user);
  const info = Object.entries(stored?.info ?? {}).filter(([field]) => OF_PHONE.test(field));
  return mergeUser({ ...stored, info: Object.fromEntries(info) }, user);
}

/** A popup with a title and a text keeps them. Anything else is a failure. */
function popupOf(data: unknown) {
  const { title, body } = (data ?? {}) as { title?: unknown; body?: unknown };
  return {
    title: typeof title === 'string' && typeof body === 'string' ? title : failures.error,
    body: typeof body === 'string' ? body : errorText(data),
  };
}

/** Reset when another user signs in than the one who signed out last. */
const perUser = (): AppState => ({
  nutrQuestionsAnswered: false,
  lastFollowDate: null,
  endedDays: [],
  subLastRetrieve: null,
  subLastRetrieveWeek: null,
  subLastRetrieveYear: null,
});

export const session = {
  Busy: () => ({ busy: true, error: '' }),
  Busy2: () => ({ busy2: true, error: '' }),
  SilentBusy: () => ({ silentBusy: true, error: '' }),
  Refresh: () => ({ ...idle, global_message: null }),
  RefreshAll: () => ({ ...idle, busy2: false, silentBusy: false, global_message: null }),
  Error: (_state: AppState, { data }: { data?: unknown }) => ({
    busy: false,
    busy2: false,
    silentBusy: false,
    error: errorText(data),
  }),
  GlobalMessage: (_state: AppState, { data }: { data?: unknown }) => ({
    busy: false,
    global_message: popupOf(data),
  }),

  LoginSucc: (
    state: AppState,
    { data, login_ }: { data: { ac: string; user: User; existed?: boolean }; login_?: boolean },
  ) => ({
    ...(state.prevID && !sameId(state.prevID, data.user.id) ? perUser() : undefined),
    markedMeals: mealsAfterSignIn(state, data.user),
    ...workoutAfterSignIn(state, data.user),
    ...idle,
    ac: data.ac,
    user: userAfterSignIn(state.user, data.user, data.existed),
    heldInfo: {},
    // The figures of the guest who signs up are no longer valid, and the home behind the sign-up isn't opened anew.
    isMetricsRefreshDue: true,
    socialId: data.user.id,
    login_,
    loginError: '',
  }),
  LoginError: (_state: AppState, { data }: { data: { error: string } }) => ({
    ...idle,
    loginError: data.error,
  }),
  SocialUser: (
    _state: AppState,
    { data }: { data: { socialId?: string | number; alreadyRegistered?: boolean } },
  ) => ({ ...idle, socialId: data.socialId, alreadySocialRegistered: data.alreadyRegistered }),
  OTPError: store('isotperror', 'data'),
  SetInfo: (state: AppState, { data, login_ }: { data: User['info']; login_?: boolean }) => ({
    user: { ...state.user, info: { ...state.user?.info, ...data } },
    login_,
  }),
  UserUpdateInfo: (state: AppState, { data }: { data: { user: User } }) => ({
    ...idle,
    user: mergeUser(state.user ?? {}, data.user),
  }),
  InternalUserUpdateInfo: (state: AppState, { data }: { data: { user: User } }) => ({
    error: '',
    user: mergeUser(state.user ?? {}, data.user),
  }),
  TAKE_BACK_INFO: (state: AppState, { fields }: { fields: string[] }) => takeBack(state, fields),
  NEW_USER_LOGIN: store('newUserLogin'),
  SetDeviceToken: store('deviceToken', 'data'),
  // Only notes that a code was sent. The answer isn't stored.
  ResetPasswordCode: () => ({ ...idle, resetPasswordCode: true }),
  USER_AVATAR_CHANGED: (_state: AppState, { newAvatar }: { newAvatar?: string }) => ({
    newAvatar,
    busy: false,
  }),

  SetStartupData: store('startupdata', 'data'),
  STARTUPDATA_CALL_STATUS: store('startupDataCallStatus', 'status'),
  ForceUpdate: (
    _state: AppState,
    { data, message }: { data?: unknown; message?: AppState['force_update_message'] },
  ) => ({ force_update: data, force_update_message: message, error: '' }),
  SetRemoteConfig: store('remoteConfig', 'config'),
  CODE_PUSH_CONFIGS: store('codePushConfigs', 'data'),
  CPState: (_state: AppState, { message, value }: { message?: string; value?: number }) => ({
    cpmessage: message,
    cpvalue: value,
  }),

  RESET_SINGLE_STATE_VALUE: (_state: AppState, { data }: { data: FieldValue }): Partial<AppState> => ({
    [data.key]: data.resetValue,
  }),
} satisfies Changes<AppState>;
