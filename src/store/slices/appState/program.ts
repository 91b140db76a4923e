import type { ProgressImage, TrainerProfile } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { cartOf } from '../../mealWeeks';
import { getDefaultSub } from '../../state/program';
import { type Changes, take } from '../reducer';
import { forgetLeftWorkout } from './leftWorkouts';
import { forgetOldMeals, resetMeals } from './markedMeals';
import type { AppState, DownloadedDay } from './state';

const store = take<AppState>();

/** Keeps one closed day per date: a second one replaces the first. */
function closeDay(
  state: AppState,
  { date = dayOf(), day, week }: { date?: string; day: number; week: number },
): AppState {
  const others = (state.endedDays ?? []).filter((ended) => ended.date !== date);
  // The day may have had to wait for a connection. Days in the future were closed while the phone's clock was wrong.
  const isOlder = others.some((ended) => ended.date > date && ended.date <= dayOf());
  return {
    endedDays: [...others, { date, day, week, sub_id: getDefaultSub().id }],
    lastFollowDate: isOlder ? state.lastFollowDate : date,
    userStartedWorkout: null,
  };
}

/** Undoes `closeDay` if the service refuses the day, or the program was replaced before the day was reported. */
function reopenDay(state: AppState, { date }: { date: string }): AppState {
  const others = (state.endedDays ?? []).filter((ended) => ended.date !== date);
  return {
    endedDays: others,
    ...(state.lastFollowDate === date && { lastFollowDate: others.at(-1)?.date ?? null }),
  };
}

export const program = {
  // If no program fits the user, the answer has no trainer.
  Trainers: (_state: AppState, { data }: { data: (TrainerProfile | undefined)[] }) => ({
    trainers: data.filter((trainer) => trainer?.info) as TrainerProfile[],
    busy: false,
    error: '',
  }),
  PremiumProgram: (_state: AppState, { data }: { data: AppState['premiumProgram'] }) => ({
    premiumProgram: data,
    busy: false,
  }),
  SubMatchAndChange: (
    _state: AppState,
    { subMatchAndChangeStatus }: { subMatchAndChangeStatus?: boolean },
  ) => ({ subMatchAndChangeStatus, busy: false }),
  toolTipHint: store('toolTipHint', 'payload'),
  ResetProgram: () => ({ fromResetProgram: true }),
  MigrateSub: store('newProgramsStatus', 'status'),

  LastFollowDate: (_state: AppState, { lastFollowDate }: { lastFollowDate: string | null }) => ({
    lastFollowDate,
    ...(lastFollowDate === 'REST_CASE' && { endedDays: [] }),
  }),
  ENDED_DAYS: closeDay,
  REOPEN_DAY: reopenDay,
  RESET_ENDED_DAYS: () => ({ endedDays: [] }),
  RESET_CALENDAR: () => ({ endedDays: [], lastFollowDate: null }),
  USER_STARTED_WORKOUT: store('userStartedWorkout', 'date'),
  LAST_SELECTED_DAY: store('lastSelectedDay', 'day'),
  SUB_LAST_RETRIEVE: (
    _state: AppState,
    { date, week, year }: { date: string; week: number; year: number },
  ) => ({ subLastRetrieve: date, subLastRetrieveWeek: week, subLastRetrieveYear: year }),
  ORIENTATION_WEEK_END: store('orientationWeekEnd', 'data'),

  WORK_OUT_DETAILS: store('workoutDetails'),
  FORGET_LEFT_WORKOUT: forgetLeftWorkout,
  SUPER_SETS: store('superSetsTutorFinished'),
  downloadedDays: (state: AppState, { downloadedDays }: { downloadedDays: DownloadedDay }) => ({
    downloadedDays: [
      ...(state.downloadedDays ?? []).filter((day) => day.id !== downloadedDays.id),
      downloadedDays,
    ],
  }),
  RESET_DOWNLOADEDDAYS: () => ({ downloadedDays: [] }),
  downloadDaysPopupFirstTime: store('downloadDaysPopupFirstTime'),

  MarkedMeals: store('markedMeals'),
  RESET_MarkedMeals: resetMeals,
  FORGET_OLD_MEALS: forgetOldMeals,
  NUTR_QUESTIONS_ANSWERED: store('nutrQuestionsAnswered'),
  GET_NUTR_SAMPLES: store('nutr_samples'),
  GET_NUTR_QUESTIONS: store('nutr_questions'),
  GET_NUTRITION_NEXT_WEEK: store('nextWeekNutrition', 'data'),
  SET_SHADOW_NUTRATION: (
    _state: AppState,
    { shadowNutration, ownRepeats }: Pick<AppState, 'shadowNutration' | 'ownRepeats'>,
  ) => ({ shadowNutration, ownRepeats, busy: false }),
  ADD_TO_CART: (state: AppState, { data }: { data: unknown[] }) => ({
    ...cartOf(state),
    cartItems: [...data],
  }),
  ADD_TO_CART_NEXT_WEEK: (state: AppState, { data }: { data: unknown[] }) => ({
    ...cartOf(state),
    cartItemsNextWeek: [...data],
  }),
  SHOW_NUTR_POPUP: store('showNutrPopup'),
  WaterCup: store('count'),

  PROGRESS_IMAGES: (state: AppState, { progressImages }: { progressImages: ProgressImage }) => ({
    // After a sign-in, only the profile has the photos until the first refresh.
    progressImages: [progressImages, ...(state.progressImages ?? state.user?.info?.progressImages ?? [])],
  }),
  FILTER_PROGRESS_IMAGES: store('progressImages'),
  PROGRESS_PICTURE: (state: AppState, { code, picture }: { code: string; picture: string }) => ({
    progressPictures: { ...state.progressPictures, [code]: picture },
  }),

  SET_LOCAL_DAILY_METRICS: (_state: AppState, { data }: { data?: Record<string, unknown> }) => ({
    localDailyMetrics: { ...data, date: new Date().toISOString() },
  }),
  SET_STEPS_PERMITTED: store('isStepsPermitted', 'data'),
  SHOW_REFRESH_TOOLTIP: store('showRefreshTooltip', 'data'),
  SET_GOAL_TRACKING_BUSY: store('isGoalTrackingBusy', 'data'),
  SET_UPDATE_STEPS_BUSY: store('isUpdatingSteps', 'data'),
} satisfies Changes<AppState>;
