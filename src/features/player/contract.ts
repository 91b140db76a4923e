import type { ExerciseItem, ScheduleEntry, Sub } from '../../api/records';
import type { StepModel, StepModels } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import type { StopWatchHandle } from '../../widgets/clocks';
import type { PlayerParams } from './routes';

/** What the player shows. Each part of its screen binds only the fields that it draws. */
export interface PlayerState {
  type: string;
  /** A changed exercise comes in a new record: then the models are made anew. */
  payload: ScheduleEntry;
  /** Never made anew: a swap changes the day, not the steps. */
  plan: PlanStep[];
  index: number;
  currentProgress: number;
  /** Position of the current section. */
  point: number;
  sub: Partial<Sub>;
  pause: boolean;
  /** The shown step has a time of its own. Follows `index` and `payload`. */
  isTimer: boolean;
  /** The shown step is a rest. Follows `index`. */
  inRestMode: boolean;
  /** Seconds left of the running countdown; 0 before its first report. */
  timerSeconds: number;
  /** The countdown of the shown step begins again. */
  startOver: boolean;
  /** False for the first second: a spinner stands for the video. */
  show_video: boolean;
  videoType: 'horizontal' | 'vertical';
  showGuideLine: boolean;
  showGetReady: boolean;
  showWarmupFinishedPopup: boolean;
  showMainFinishedPopup: boolean;
  firstMainWorkoutIndex: number;
  firstCoolWorkoutIndex: number;
  /** The last main exercise, for the voice prompts. */
  lastMainWorkoutIndex: number;
  showFinishBtn: boolean;
  lastWorkoutFinished: boolean;
  /** Seconds that were added to the running rest. */
  addrestsec: number;
  showAudioCoachPopup: boolean;
  showWorkoutInfoPopup: boolean;
  showCurrentItemInfo: boolean;
  showWorkoutsListModal: boolean;
  /** The modes whose explainer was opened. */
  modesLabels: Partial<Record<string, boolean>>;
  showOrangeBorder: boolean;
  displayPauseOverView: boolean;
  hidePausedIcon: boolean;
  toggleChangeWorkoutPopupPaidUser: boolean;
  amrapPlaying: 'running' | 'paused' | null;
  currentAmrapModel: StepModel | null;
  currentAmRapIndex: number;
  amRapItems: ExerciseItem[];
  successMessage: boolean;
  /** On the way back to the overview: nothing moves any more. */
  isLeaving: boolean;
}

export interface PlayerStore {
  readonly params: PlayerParams;
  getState(): PlayerState;
  /** Changes apply at once and redraw only those who bind them. */
  set(change: Partial<PlayerState>): void;
  subscribe(listener: () => void): () => void;
  /** The step shown is the plan's last. */
  isLast(): boolean;
  /** Filled in by the stopwatch in the top bar while it shows. */
  readonly stopWatch: { current: StopWatchHandle | null };
}

export interface PlayerMoves {
  /** To the next step, to the end of a section, or on the last step to the finish. */
  next(skipOverlay?: boolean): void;
  /** False on the first step. */
  prev(): boolean;
  /** Touches beside the exercise: a move that closes what lies over it. */
  onClickLeft(): void;
  onClickRight(): void;
  /** A countdown has ended: the one of this step, if it says which. It may tell so again and again. */
  onWorkoutTimerEnd(index?: number): void;
  onWarmWorkoutFinishedLayerClicked(): void;
  onMainWorkoutFinishedLayerClicked(): void;
  /** Whether something was open. */
  closeAllPopup(): boolean;
  /** A touch on the countdown. */
  displayPauseOverViewOnPress(): void;
  pauseOnPress(): void;
  /** Seconds left, as the countdown reports them. */
  updateSecond(seconds: number): void;
}

export interface PlayerExits {
  /** To the overview, once. */
  backButtonAction(): Promise<void>;
  /** The day was accepted as done; true only tells that somebody is asking for it. */
  onFollowBtnPress(isAsking?: boolean): void;
  /** Sends a day of a quick-workout challenge; true once it was accepted. */
  onFWFollowBtnPress(): Promise<boolean>;
  /** Leaves the player, and so many screens below it, without another word. */
  leave(below?: number): void;
}

/**
 * A workout that is being played: a plain object, made by `createPlayer` and handed to the parts of the screen by
 * context. `usePlayer(state => state.pause)` binds one value, `usePlayerObject()` gives the object itself.
 */
export interface Player extends PlayerStore, PlayerMoves, PlayerExits {
  /** What a step shows, with its neighbours; the same record until the day changes. */
  getModel(index?: number): StepModels;
  getSpecificModel(index: number): StepModel;
  /** Begins; the returned function ends it. */
  open(): () => void;
}
