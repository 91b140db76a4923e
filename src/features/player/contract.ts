import type { ScheduleEntry, Sub } from '../../api/records';
import type { StepModel, StepModels } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import type { StopWatchHandle } from '../../widgets/clocks';
import type { PlayerParams } from './routes';

/** The player's state. Each component binds only the fields that it draws. */
export interface PlayerState {
  type: string;
  /** The day. A swapped exercise comes in a new object; then the models are made anew. */
  payload: ScheduleEntry;
  /** The steps of the day. Never replaced: a swap changes `payload`, not the steps. */
  plan: PlanStep[];
  index: number;
  currentProgress: number;
  /** Position of the current section. */
  point: number;
  sub: Partial<Sub>;
  pause: boolean;
  /** The current step counts down. Follows `index` and `payload`. */
  isTimer: boolean;
  /** The current step is a rest. Follows `index`. */
  inRestMode: boolean;
  /** Seconds left of the running countdown; 0 before its first report. */
  timerSeconds: number;
  /** The countdown of the current step starts from the beginning, not from the stored seconds. */
  startOver: boolean;
  /** False for the first second, in which a spinner replaces the video. */
  show_video: boolean;
  videoType: 'horizontal' | 'vertical';
  showGuideLine: boolean;
  showGetReady: boolean;
  showWarmupFinishedPopup: boolean;
  showMainFinishedPopup: boolean;
  firstMainWorkoutIndex: number;
  firstCoolWorkoutIndex: number;
  /** Position of the last exercise within the main section, from 0, for the voice prompts. Not an index into `plan`. */
  lastMainWorkoutIndex: number;
  showFinishBtn: boolean;
  lastWorkoutFinished: boolean;
  /** Seconds that were added to the running rest. */
  addrestsec: number;
  showAudioCoachPopup: boolean;
  showWorkoutInfoPopup: boolean;
  showCurrentItemInfo: boolean;
  showWorkoutsListModal: boolean;
  /** Modes whose explanation was opened. */
  modesLabels: Partial<Record<string, boolean>>;
  showOrangeBorder: boolean;
  displayPauseOverView: boolean;
  hidePausedIcon: boolean;
  toggleChangeWorkoutPopupPaidUser: boolean;
  amrapPlaying: 'running' | 'paused' | null;
  currentAmrapModel: StepModel | null;
  currentAmRapIndex: number;
  successMessage: boolean;
  /** Going back to the overview: no more steps. */
  isLeaving: boolean;
}

export interface PlayerStore {
  readonly params: PlayerParams;
  getState(): PlayerState;
  /** Applies at once and only redraws components that bind a changed value. */
  set(change: Partial<PlayerState>): void;
  subscribe(listener: () => void): () => void;
  /** Whether the current step is the last one. */
  isLast(): boolean;
  /** Set by the stopwatch in the top bar while that is shown. */
  readonly stopWatch: { current: StopWatchHandle | null };
}

export interface PlayerMoves {
  /**
   * Goes to the next step, shows the end of a section, or finishes after the last step. `skipOverlay` leaves out the
   * end of a section.
   */
  next(skipOverlay?: boolean): void;
  /** Returns false on the first step. */
  prev(): boolean;
  /**
   * Touches on the sides of the screen. `onClickLeft` goes on, `onClickRight` goes back. Both close what lies over the
   * exercise.
   */
  onClickLeft(): void;
  onClickRight(): void;
  /** Called when a countdown has ended. `index` is its step, by default the current one. May be called repeatedly. */
  onWorkoutTimerEnd(index?: number): void;
  onWarmWorkoutFinishedLayerClicked(): void;
  onMainWorkoutFinishedLayerClicked(): void;
  /** Returns whether something was open. */
  closeAllPopup(): boolean;
  /** Pauses or resumes after a touch on the countdown. */
  displayPauseOverViewOnPress(): void;
  pauseOnPress(): void;
  /** Takes over the seconds left from the countdown. */
  updateSecond(seconds: number): void;
}

export interface PlayerExits {
  /** Goes back to the overview. Does nothing if that has begun already. */
  backButtonAction(): Promise<void>;
  /**
   * Called when the day counts as done. With `isAsking`, the user is only being asked about it, and nothing happens.
   */
  onFollowBtnPress(isAsking?: boolean): void;
  /** Reports a day of a quick-workout challenge. Resolves whether it was accepted. */
  onFWFollowBtnPress(): Promise<boolean>;
  /** Closes the player and `below` screens under it, without asking. */
  leave(below?: number): void;
}

/**
 * A workout that is being played. `createPlayer` makes this object, and a context passes it to the components:
 * `usePlayer(state => state.pause)` binds one value, `usePlayerObject()` gives the object itself.
 */
export interface Player extends PlayerStore, PlayerMoves, PlayerExits {
  /** What a step shows, with the steps before and after it. The same object until the day changes. */
  getModel(index?: number): StepModels;
  getSpecificModel(index: number): StepModel;
  /** Starts the workout. The returned function ends it. */
  open(): () => void;
}
