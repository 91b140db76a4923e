import type { ScheduleEntry } from '../../api/records';
import type { VoicePromptSet } from '../../helpers/voicePrompts';

/** What belongs to quick workouts and the days of quick-workout challenges. */
export interface QuickWorkoutParams {
  isFastWorkout?: boolean;
  /** "challenges", "single", "noequipment" or "intro". */
  fastWorkoutType?: string;
  category?: string;
  card?: object;
  challengeId?: number;
  /** From 1, over the whole challenge. */
  dayOfChallenge?: number;
  /** The user leaves for later. */
  onExitWorkout?: (flag?: boolean) => void;
}

export interface PlayerParams extends QuickWorkoutParams {
  /** "flow": a day, step by step. */
  type?: string;
  /** The day itself, not a copy: a swapped exercise shows everywhere. */
  payload: ScheduleEntry;
  item?: null;
  /** The step to begin with, in the player's own plan. */
  index?: number;
  currentProgress?: number;
  playing?: boolean;
  fromOverView?: boolean;
  /** Lets the overview's stopwatch go on, and tells it at which step the player was left. */
  resumeTimer?: (index?: number) => void;
  initialStartWorkout_homePlace?: boolean;
  trackWorkout?: boolean;
  /** "workouts": each step forward is kept, to be resumed. */
  touchpoint?: string;
  active_day?: number;
  active_week?: number;
  is_demo?: boolean;
  isDemoDay?: boolean;
  /** The program day was accepted as done. */
  onFollowBtnPress?: () => void;
  setWorkoutEndTime?: () => void;
  /** The voice prompts of this workout. */
  audioCoachSounds?: VoicePromptSet | null;
  /** Came through the download: an exit leaves one screen more. */
  fromLoadingVideos?: boolean;
  sub?: object;
  programType?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The workout player. */
      Element: PlayerParams;
      /** Downloads the videos of a day, then opens the player with the same parameters. */
      LoadingVideos: PlayerParams;
    }
  }
}
