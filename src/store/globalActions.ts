import { keyValueStore } from '../platform/keyValueStore';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { setDataToLocalStorage, userKey } from './localStorage';
import {
  type FlagName,
  GLOBAL_REDUCER_KEYS,
  type GlobalState,
  setFlag,
  TOUR_FLAG_NAMES,
} from './slices/globalState';
import { getUser } from './state/user';
import type { Dispatch } from './types';

/** A failed write is ignored: the store has the value until `globalMigrationScript` restores the copies. */
const quietly = (write: Promise<unknown>) => void write.catch(() => undefined);

/** Makes the action creator for a flag. It also saves the user's own copy, which `globalMigrationScript` restores. */
const setter =
  <Name extends FlagName>(name: Name) =>
  (value: GlobalState[Name]) => {
    quietly(setDataToLocalStorage(userKey(name, getUser().id), value));
    return setFlag(name, value);
  };

export const setIsWorkoutTaskTooltipHidden = setter('isWorkoutTaskTooltipHidden');
export const setIsWorkoutTooltipsFinished = setter('isWorkoutTooltipsFinished');
export const setIsWorkoutTooltipsDismissed = setter('isWorkoutTooltipsDismissed');
export const setIsWorkoutOnBoardingDismissedTooltipHidden = setter(
  'isWorkoutOnBoardingDismissedTooltipHidden',
);
export const setIsWorkoutOnboardingStarterHidden = setter('isWorkoutOnboardingStarterHidden');
export const setIsNutritionTooltipHidden = setter('isNutritionTooltipHidden');
export const setIsWorkoutsDayScreenTooltipsFinished = setter('isWorkoutsDayScreenTooltipsFinished');
export const setIsWorkoutsProgramTooltipsFinished = setter('isWorkoutsProgramTooltipsFinished');
export const setIsWorkoutDetailsScreenTooltipsFinished = setter('isWorkoutDetailsScreenTooltipsFinished');
export const setIsWorkoutOverViewScreenTooltipsFinished = setter('isWorkoutOverViewScreenTooltipsFinished');
export const setIsDemoDayFinished = setter('isDemoDayFinished');
export const setIsDemoDayHidden = setter('isDemoWorkoutHidden');
export const setIsUserShowDemoVideo = setter('isUserShowDemoVideo');
export const setIsRamadanBannerSeen = setter('isRamadanBannerSeen');
export const setIsRamadanBannerHidden = setter('isRamadanBannerHidden');
export const setIsRamadanChallengeBannerSeen = setter('seenRamadanChallengeBanner');
export const setIsRamadanChallengeBannerHide = setter('hideRamadanChallengeBanner');
export const setIsUserSeenSummerChallengeBanner = setter('isUserSeenSummerChallengeBanner');
export const setIsHiddenSummerChallengeBanner = setter('isHiddenSummerChallengeBanner');
export const setIsUserSeenTobrinChallengeBanner = setter('isUserSeenTobrinChallengeBanner');
export const setIsHiddenTobrinChallengeBanner = setter('isHiddenTobrinChallengeBanner');
export const setIsUserSeenVeltoChallengeBanner = setter('isVeltoBannerHidden');
export const setIsUserSeenVeltoPendingChallengeBanner = setter('isVeltoPendingBannerHidden');
export const setIsUserSeenVeltoAcceptedChallengeBanner = setter('isVeltoAcceptedBannerHidden');
export const setIsUserSeenVeltoRejectedChallengeBanner = setter('isVeltoRejectedBannerHidden');
export const setIsChangeNutritionPlanBannerHiddenFromNutritionScreen = setter(
  'isChangeNutritionPlanBannerHiddenFromNutritionScreen',
);
export const setIsChangeNutritionPlanBannerHiddenFromSettingsScreen = setter(
  'isChangeNutritionPlanBannerHiddenFromSettingsScreen',
);
export const setIsNutritionIndicatorHidden = setter('isNutritionIndicatorHidden');
export const closeWorkoutProgressSuccessCelebrationBanner = setter('isWorkoutProgressSuccessBannerClosed');
export const setIsFreeUserWorkoutProgramWidgetDismissed = setter('isFreeUserWorkoutProgramWidgetDismissed');
export const setIsFreeUserWorkoutDayWidgetDismissed = setter('isFreeUserWorkoutDayWidgetDismissed');
export const setIsSeenWeightLoggingSuccessBanner = setter('seenLogsSuccessMessage');
export const setIsWorkoutLoggingToolTipHidden = setter('isWorkoutLoggingToolTipHidden');
export const setIsWorkoutLoggingToolTipOrangeDotHidden = setter('isWorkoutLoggingToolTipOrangeDotHidden');
export const setIsWeightLoggingEntryPointHidden = setter('isWeightLoggingEntryPointHidden');
export const setIsMusclePickerButtonToolTipHidden = setter('isMusclePickerButtonToolTipHidden');
export const setIsGameBallInformationStepsHidden = setter('isGameBallInformationStepsHidden');
export const setIsGameBallRedDotIconHidden = setter('isGameBallRedDotIconHidden');
export const setSuccessMessageInfo = setter('successMessageInfo');

export const resetSuccessMessageInfo = () => setSuccessMessageInfo({ message: '' });

export function resetOnBoardingTooltips() {
  const { id } = getUser();
  quietly(keyValueStore.multiSet(TOUR_FLAG_NAMES.map((name) => [userKey(name, id), 'false'])));
  return { type: 'RESET_ONBOARDING_TOOLTIPS' } as const;
}

export const globalMigration = (values: Partial<GlobalState>) =>
  ({ type: 'MIGRATION', payload: values }) as const;

/**
 * Restores a user's flags from their saved copies. A flag without a copy is off; if any copy is unreadable, all flags
 * stay as they are.
 */
export async function globalMigrationScript(userId: string | number, dispatch: Dispatch): Promise<void> {
  try {
    const keys = Object.keys(GLOBAL_REDUCER_KEYS).map((name) => userKey(name, userId));
    const copies = await keyValueStore.multiGet(keys);
    const values = copies.map(([key, text]) => [key.split('@')[0], text ? JSON.parse(text) : false]);
    dispatch(globalMigration(Object.fromEntries(values)));
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

export function setWorkoutStopWatchTime(seconds: number): void {
  runtime.workoutTime = seconds;
}

export const resetWorkoutStopWatchTime = (): void => setWorkoutStopWatchTime(0);
