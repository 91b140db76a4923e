import type { Animated } from 'react-native';
import type { ExerciseItem, ScheduleEntry, Sub } from '../../api/records';
import type { StepModel, StepModels } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import type { PlayerParams } from './routes';

/** What the player shows. Each part of its screen binds only the fields that it draws. */
export interface PlayerState {
  type: string;
  payload: ScheduleEntry;
  /** Never made anew: a swap changes the day, not the steps. */
  plan: readonly PlanStep[];
  index: number;
  currentProgress: number;
  /** Position of the current section. */
  point: number;
  sub: Partial<Sub>;
  trainerId?: number;
  pause: boolean;
  /** The shown step has a time of its own. */
  isTimer: boolean;
  /** Seconds left of the running countdown. */
  timerSeconds: number;
  /** The countdown of the shown step begins again. */
  startOver: boolean;
  show_video: boolean;
  videoType: 'horizontal' | 'vertical';
  showGuideLine: boolean;
  showGetReady: boolean;
  showWarmupFinishedPopup: boolean;
  showMainFinishedPopup: boolean;
  firstMainWorkoutIndex: number;
  firstCoolWorkoutIndex: number;
  lastMainWorkoutIndex: number;
  showFinishBtn: boolean;
  lastWorkoutFinished: boolean;
  inRestMode: boolean;
  addrestsec: number;
  showAudioCoachPopup: boolean;
  showWorkoutInfoPopup: boolean;
  showCurrentItemInfo: boolean;
  showWorkoutsListModal: boolean;
  modesLabels: Record<string, boolean>;
  showOrangeBorder: boolean;
  displayPauseOverView: boolean;
  hidePausedIcon: boolean;
  toggleChangeWorkoutPopupPaidUser: boolean;
  amrapPlaying: 'running' | 'paused' | null;
  currentAmrapModel: StepModel | null;
  currentAmRapIndex: number;
  amRapItems: ExerciseItem[];
  successMessage: boolean;
}

/** The stopwatch of a workout, as the screens around it steer it. */
export interface StopWatchHandle {
  isPaused(): boolean;
  setPause(isPaused: boolean): void;
  /** From 0. */
  reset(): void;
  /** Goes on from the seconds that the app keeps, which another stopwatch may have counted. */
  resumeAfterIncreasePausedTime(): void;
}

/**
 * A workout that is being played: a plain object, made by `createPlayer` and handed to the parts of the screen by
 * context. `usePlayer(state => state.pause)` binds one value.
 */
export interface Player {
  readonly params: PlayerParams;
  getState(): PlayerState;
  /** Changes apply at once and redraw only those who bind them. */
  set(change: Partial<PlayerState>): void;
  subscribe(listener: () => void): () => void;
  /** The step shown is the plan's last. */
  isLast(): boolean;

  getModel(index?: number): StepModels;
  getSpecificModel(index: number): StepModel;

  /** To the next step, to the end of a section, or on the last step to the finish. */
  next(skipOverlay?: boolean): void;
  /** False on the first step. */
  prev(): boolean;
  onWorkoutTimerEnd(): void;
  /** Whether something was open. */
  closeAllPopup(): boolean;
  /** A touch on the countdown. */
  displayPauseOverViewOnPress(): void;
  pauseOnPress(): void;
  /** Seconds left, as the countdown reports them. */
  updateSecond(seconds: number): void;
  /** Filled in by the stopwatch in the top bar while it shows. */
  stopWatch: { current: StopWatchHandle | null };
  /** Where the finish control stands while it comes in. */
  readonly finishControl: { offset: Animated.Value; opacity: Animated.Value };
}
