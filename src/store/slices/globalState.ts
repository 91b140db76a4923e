import { type ActionsOf, type Changes, reducerOf } from './reducer';

/** Interface flags, each with the action that sets it. Those of the workout tour are reset together. */
const TOUR_FLAGS = {
  isWorkoutTaskTooltipHidden: 'WORKOUT_TASK_TOOLTIP_HIDDEN',
  isWorkoutTooltipsFinished: 'WORKOUT_TOOLTIPS_FINISHED',
  isWorkoutTooltipsDismissed: 'IS_WORKOUT_TOOLTIPS_DISMISSED',
  isWorkoutOnBoardingDismissedTooltipHidden: 'IS_WORKOUT_ONBOARDING_DISMISSED_TOOLTIP_HIDDEN',
  isWorkoutOnboardingStarterHidden: 'IS_WORKOUT_ONBOARDING_STARTER_HIDDEN',
  isNutritionTooltipHidden: 'IS_NUTRITION_TOOLTIP_HIDDEN',
  isWorkoutsDayScreenTooltipsFinished: 'IS_WORKOUTS_DAY_SCREEN_TOOLTIPS_FINISHED',
  isWorkoutsProgramTooltipsFinished: 'IS_WORKOUTS_PROGRAM_TOOLTIPS_FINISHED',
  isWorkoutDetailsScreenTooltipsFinished: 'IS_WORKOUT_DETAILS_SCREEN_TOOLTIPS_FINISHED',
  isWorkoutOverViewScreenTooltipsFinished: 'IS_WORKOUT_OVERVIEW_SCREEN_TOOLTIPS_FINISHED',
} as const;

const FLAGS = {
  ...TOUR_FLAGS,
  isDemoDayFinished: 'IS_DEMO_DAY_CLOSED',
  isDemoWorkoutHidden: 'IS_DEMO_DAY_HIDDEN',
  isUserShowDemoVideo: 'IS_USER_SHOW_DEMO_VIDEO',
  isRamadanBannerSeen: 'RAMADAN_BANNER_SEEN',
  isRamadanBannerHidden: 'RAMADAN_BANNER_HIDDEN',
  seenRamadanChallengeBanner: 'RAMADAN_CHALLENGE_BANNER_SEEN',
  hideRamadanChallengeBanner: 'RAMADAN_CHALLENGE_BANNER_HIDE',
  isUserSeenSummerChallengeBanner: 'SET_SEEN_SUMMER_CHALLENGE_BANNER',
  isHiddenSummerChallengeBanner: 'SET_HIDDEN_SUMMER_CHALLENGE_BANNER',
  isUserSeenTobrinChallengeBanner: 'SET_SEEN_TOBRIN_CHALLENGE_BANNER',
  isHiddenTobrinChallengeBanner: 'SET_HIDDEN_TOBRIN_CHALLENGE_BANNER',
  isVeltoBannerHidden: 'IS_VELTO_BANNER_HIDDEN',
  isVeltoPendingBannerHidden: 'IS_VELTO_PENDING_BANNER_HIDDEN',
  isVeltoAcceptedBannerHidden: 'IS_VELTO_ACCEPTED_BANNER_HIDDEN',
  isVeltoRejectedBannerHidden: 'IS_VELTO_REJECTED_BANNER_HIDDEN',
  isChangeNutritionPlanBannerHiddenFromNutritionScreen:
    'CHANGE_NUTRITION_PLAN_BANNER_HIDDEN_FROM_NUTRITION_SCREEN',
  isChangeNutritionPlanBannerHiddenFromSettingsScreen:
    'CHANGE_NUTRITION_PLAN_BANNER_HIDDEN_FROM_SETTINGS_SCREEN',
  isNutritionIndicatorHidden: 'NUTRITION_INDICATOR_HIDDEN',
  isWorkoutProgressSuccessBannerClosed: 'WORKOUT_PROGRESS_SUCCESS_BANNER',
  isFreeUserWorkoutProgramWidgetDismissed: 'IS_FREE_USER_WORKOUT_PROGRAM_WIDGET_DISMISSED',
  isFreeUserWorkoutDayWidgetDismissed: 'IS_FREE_USER_WORKOUT_DAY_WIDGET_DISMISSED',
  seenLogsSuccessMessage: 'SEEN_LOGS_SUCCESS',
  isWorkoutLoggingToolTipHidden: 'IS_WORKOUT_LOGGING_TOOLTIP_HIDDEN',
  isWorkoutLoggingToolTipOrangeDotHidden: 'IS_WORKOUT_LOGGING_TOOLTIP_ORANGE_DOT_HIDDEN',
  isWeightLoggingEntryPointHidden: 'IS_WEIGHT_LOGGING_ENTRY_POINT_HIDDEN',
  isMusclePickerButtonToolTipHidden: 'IS_WEIGHT_LOGGING_MUSCLE_PICKER_BUTTON_TOOLTIP_HIDDEN',
  isGameBallInformationStepsHidden: 'is_GAME_BALL_INFORMATION_STEPS_HIDDEN',
  isGameBallRedDotIconHidden: 'IS_GAME_BALL_RED_DOT_ICON_HIDDEN',
  successMessageInfo: 'SUCCESS_MESSAGE_INFO',
} as const;

export type FlagName = keyof typeof FLAGS;

export type GlobalState = Record<Exclude<FlagName, 'successMessageInfo'>, boolean> & {
  /** Shown once on the home tab. False after a restore without a saved copy. */
  successMessageInfo: { message: string } | false;
};

type FlagText = (typeof FLAGS)[FlagName];
/** The only action type whose name differs from its text. */
type TypeName<Text extends FlagText> = Text extends 'WORKOUT_TOOLTIPS_FINISHED'
  ? 'IS_WORKOUT_TOOLTIPS_FINISHED'
  : Text;

const names = Object.keys(FLAGS) as FlagName[];

export const TOUR_FLAG_NAMES = Object.keys(TOUR_FLAGS) as (keyof typeof TOUR_FLAGS)[];

type FlagAction = {
  [Name in FlagName]: { type: (typeof FLAGS)[Name]; payload?: GlobalState[Name] };
}[FlagName];

export const setFlag = <Name extends FlagName>(flag: Name, payload: GlobalState[Name]) =>
  ({ type: FLAGS[flag], payload }) as FlagAction;

export const GLOBAL_REDUCER_KEYS = Object.fromEntries(names.map((name) => [name, name])) as {
  [Name in FlagName]: Name;
};

export const GLOBAL_ACTION_TYPES = Object.fromEntries(
  names.map((name) => [
    name === 'isWorkoutTooltipsFinished' ? 'IS_WORKOUT_TOOLTIPS_FINISHED' : FLAGS[name],
    FLAGS[name],
  ]),
) as { [Text in FlagText as TypeName<Text>]: Text };

const allOff = <Name extends FlagName>(flags: readonly Name[]) =>
  Object.fromEntries(flags.map((flag) => [flag, false])) as { [Flag in Name]: false };

const initial = (): GlobalState => ({
  ...allOff(names),
  isGameBallRedDotIconHidden: true,
  successMessageInfo: { message: '' },
});

const setters: Changes<GlobalState> = Object.fromEntries(
  names.map((name) => [FLAGS[name], (_state, { payload }: FlagAction) => ({ [name]: payload })]),
);

const changes = {
  MIGRATION: (_state: GlobalState, { payload }: { payload: Partial<GlobalState> }) => payload,
  RESET_ONBOARDING_TOOLTIPS: () => allOff(TOUR_FLAG_NAMES),
} satisfies Changes<GlobalState>;

export type GlobalAction = FlagAction | ActionsOf<typeof changes>;

/** Signing in or out changes nothing here: the flags of the next user replace these when they are restored. */
export const globalReducer = reducerOf(initial, { ...setters, ...changes });
