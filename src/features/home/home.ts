import { createContext, use } from 'react';
import type { Post } from '../../api/records';
import { carryIntoWindows } from '../../ui';
import type { LiveSteps } from './liveSteps';

/** A post of the home, or a video that a link has opened: that one has no id. */
export type HomeVideo = Partial<Post> & { auto_play?: boolean };

/** What may stand above the content. Each is shown while its flag is set; the home forgets them when it ends. */
export interface HomeFlags {
  /** The walkthrough that lets the app read the phone's steps. */
  showPermissionsModal?: boolean;
  /** A workout was running when the app last ended. */
  resumeWorkoutPopup?: boolean;
  invitedByPopup?: boolean;
  facebookBannerPopup?: boolean;
  /** The thanks for telling how the user found the service. */
  askingSuccessMessage?: boolean;
  displayMobilePopup?: boolean;
  MobileVerificationSuccess?: boolean;
  /** The free users' tour of the check list is wanted. */
  startListWalkthrough?: boolean;
  openFinalWelcomeMessage_freeUser?: boolean;
}

/**
 * What the home does for the parts on it: `useHome()` gives it to any of them, also inside popups. It never
 * changes, so nobody is drawn anew for it.
 */
export interface HomeOperations {
  showVideo(video: HomeVideo): void;
  /** The user closes the video: from now on it counts as seen. */
  hideVideo(): void;
  /** Something else takes the video's place: nothing more comes of it. */
  dropVideo(): void;
  setFlag(flag: keyof HomeFlags, value: boolean): void;
  /** Opens the walkthrough that lets the app read the phone's steps. */
  openPermissions(): void;
  closePermissions(): void;
  /** Moves the page there at once. */
  scrollTo(y: number): void;
  /** Loads the program anew, for whoever sees none. */
  reload(): void;
  /** Follows today's steps as the phone counts them; the store has them. */
  liveSteps: LiveSteps;
}

export const HomeContext = carryIntoWindows(createContext(undefined as unknown as HomeOperations));

export const useHome = (): HomeOperations => use(HomeContext);
