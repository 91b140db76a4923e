import type { ExerciseItem, ScheduleEntry } from '../../api/records';
import type { VoicePromptSet } from '../../helpers/voicePrompts';
import type { ItemPlace } from '../../store/state/entries';

/** Parameters of quick workouts and of the days of their challenges. */
export interface QuickWorkoutParams {
  isFastWorkout?: boolean;
  /** "challenges", "single", "noequipment" or "intro". */
  fastWorkoutType?: string;
  category?: string;
  card?: object;
  challengeId?: number;
  /** From 1, over the whole challenge. */
  dayOfChallenge?: number;
  /** Called when the user puts the workout off. */
  onExitWorkout?: (flag?: boolean) => void;
}

export interface PlayerParams extends QuickWorkoutParams {
  /** "flow": a day, step by step. */
  type?: string;
  /** The day itself, not a copy: a swapped exercise shows everywhere. */
  payload: ScheduleEntry;
  item?: null;
  /** The step to begin with, as an index into the player's `plan`. */
  index?: number;
  currentProgress?: number;
  playing?: boolean;
  fromOverView?: boolean;
  /** Resumes the overview's stopwatch. `index` is the step at which the player was left. */
  resumeTimer?: (index?: number) => void;
  /** Keeps a swap that is meant for this workout only, for the next time that the player opens. */
  keepRoundSwap?: (place: ItemPlace, item: ExerciseItem) => void;
  initialStartWorkout_homePlace?: boolean;
  trackWorkout?: boolean;
  /** "workouts": each step forward is stored, so that the workout can be resumed. */
  touchpoint?: string;
  active_day?: number;
  active_week?: number;
  is_demo?: boolean;
  isDemoDay?: boolean;
  /** Called when the program day counts as done. */
  onFollowBtnPress?: () => void;
  setWorkoutEndTime?: () => void;
  /** The voice prompts of this workout. */
  audioCoachSounds?: VoicePromptSet | null;
  /** The download screen has opened the player, and has to close with it. */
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
