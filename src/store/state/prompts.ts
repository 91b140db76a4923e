import { root, writeInPlace } from '../root';
import { getAppState } from './access';
import { getDefaultSub } from './program';
import { getUserInfo } from './user';

export const getAnnouncementPopupStatus = (): boolean => getAppState().didSeeAnnouncment || false;
export const getClassesAnnouncementPopupStatus = (): boolean =>
  getAppState().didSeeClassesAnnouncment || false;
export const isWhatsNewShown = () => getAppState().isWhatsNewShown;

/** Whether the reminders have been set up before. */
export const getNotficationSetsStatus = () => getAppState().notificationSetsOnce;
export const getStatusOfNutrPopup = () => getAppState().showNutrPopup;
/** Whether the system's own dialogs at the start are over. */
export const isAppStartupNativePopupsDone = () => getAppState().appStartupNativePopupsDone;

export const getDownloadDaysPopupFirstTime = (): number => getAppState().downloadDaysPopupFirstTime || 0;
export const setDownloadDaysPopupFirstTime = (): void => {
  root.dispatch({ type: 'downloadDaysPopupFirstTime', downloadDaysPopupFirstTime: 1 });
};

export const getGuestSawRegPopup = (): boolean => getAppState().guestSawRegPopup == true;
export const setGuestSawRegPopup = (saw: boolean): void => writeInPlace('appState', 'guestSawRegPopup', saw);

/** Only users who haven't rated yet are asked. */
export const canUserRate = (): boolean =>
  getUserInfo().application_rate === undefined && getAppState().applicationRate === undefined;
export const getApplicationRate = () => getAppState().applicationRate;
export const doFeedBack = () => getAppState().doFeedBack;

export const getHideQuotesFlag = (): boolean => getAppState().hideQuoteSection || false;
export const getSeenVideos = () => getAppState().seenVideos || [];

/** "confirmed" once the user has joined the group. */
export const getFacebookBannerStatus = () => getAppState().facebookBannerStatus;
export const getUserJoinedFB = (): boolean => getUserInfo().joinedFB || false;

/** Whether the server allows the support messenger for this user. */
export const userAllowToUsingIntercom = () => getDefaultSub().cuicom;
