import { root, writeInPlace } from '../root';
import { getAppState } from './access';
import { getDefaultSub } from './program';
import { getUserInfo } from './user';

export const getAnnouncementPopupStatus = (): boolean => getAppState().didSeeAnnouncment || false;
export const getClassesAnnouncementPopupStatus = (): boolean =>
  getAppState().didSeeClassesAnnouncment || false;
export const isWhatsNewShown = () => getAppState().isWhatsNewShown;

/** The reminders were set up once. */
export const getNotficationSetsStatus = () => getAppState().notificationSetsOnce;
export const getStatusOfNutrPopup = () => getAppState().showNutrPopup;
/** The system's own prompts of the start are through. */
export const isAppStartupNativePopupsDone = () => getAppState().appStartupNativePopupsDone;

export const getDownloadDaysPopupFirstTime = (): number => getAppState().downloadDaysPopupFirstTime || 0;
export const setDownloadDaysPopupFirstTime = (): void => {
  root.dispatch({ type: 'downloadDaysPopupFirstTime', downloadDaysPopupFirstTime: 1 });
};

export const getGuestSawRegPopup = (): boolean => getAppState().guestSawRegPopup == true;
export const setGuestSawRegPopup = (saw: boolean): void => writeInPlace('appState', 'guestSawRegPopup', saw);

/** The rating prompt may show: the user has not rated yet. */
export const canUserRate = (): boolean =>
  getUserInfo().application_rate === undefined && getAppState().applicationRate === undefined;
export const getApplicationRate = () => getAppState().applicationRate;
export const doFeedBack = () => getAppState().doFeedBack;

export const getHideQuotesFlag = (): boolean => getAppState().hideQuoteSection || false;
export const getSeenVideos = () => getAppState().seenVideos || [];

/** "confirmed" once the user joined the group. */
export const getFacebookBannerStatus = () => getAppState().facebookBannerStatus;
export const getUserJoinedFB = (): boolean => getUserInfo().joinedFB || false;

/** The server allows the support messenger for this user. */
export const userAllowToUsingIntercom = () => getDefaultSub().cuicom;
