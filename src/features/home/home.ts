import { createContext, use } from 'react';
import type { Post } from '../../api/records';
import { carryIntoWindows } from '../../ui';
import type { LiveSteps } from './liveSteps';

/** A video of the home tab, or one that a link has opened, which has no id. */
export type HomeVideo = Partial<Post> & { auto_play?: boolean };

/** Popups and tours of the home tab, each open while its flag is set. The flags aren't stored. */
export interface HomeFlags {
  /** The walkthrough that lets the app read the phone's steps. */
  showPermissionsModal?: boolean;
  /** A workout was running when the app last ended. Undefined until that is known. */
  resumeWorkoutPopup?: boolean;
  invitedByPopup?: boolean;
  facebookBannerPopup?: boolean;
  /** The thanks for telling how the user found the service. */
  askingSuccessMessage?: boolean;
  displayMobilePopup?: boolean;
  MobileVerificationSuccess?: boolean;
  /** Starts the free users' tour of the check list. */
  startListWalkthrough?: boolean;
  openFinalWelcomeMessage_freeUser?: boolean;
}

/**
 * What the home tab does for the components on it. They get it with `useHome()`, even inside popups. The object never
 * changes, so it causes no redraws.
 */
export interface HomeOperations {
  showVideo(video: HomeVideo): void;
  /** Closes the video, which then counts as seen. */
  hideVideo(): void;
  /** Closes the video without counting it as seen, because something else opens. */
  dropVideo(): void;
  setFlag(flag: keyof HomeFlags, value: boolean): void;
  /** Opens the walkthrough that lets the app read the phone's steps. */
  openPermissions(): void;
  closePermissions(): void;
  /** Scrolls without an animation. */
  scrollTo(y: number): void;
  /** Loads the program again, for users who see none. */
  reload(): void;
  /** Keeps today's step count in the store up to date. */
  liveSteps: LiveSteps;
}

export const HomeContext = carryIntoWindows(createContext(undefined as unknown as HomeOperations));

export const useHome = (): HomeOperations => use(HomeContext);
