/*
 * Builds the state with which the player opens, out of the route's parameters and the day's
 * schedule. The day is flattened into one list of steps first, because the starting index, the
 * section borders and the initial pause are all worked out from that list. Popups start closed;
 * `openPlayer` raises the guide and the get-ready window later.
 */
import { SECTION_IDS } from '../../api/records';
import { isPeriod } from '../../helpers/plan/models';
import { findSectionIndex, firstSectionWorkoutIndex, flat, type PlanStep } from '../../helpers/plan/steps';
import { State } from '../../store/state';
import type { PlayerState } from './contract';
import type { PlayerParams } from './routes';

/** A workout that begins with a timed exercise starts paused, so that the user can get into place. */
export const startsWithTime = (plan: PlanStep[]): boolean => isPeriod(plan[0]?.actualItem?.gran);

/**
 * The guide comes before everything else: until it has been hidden, the workout starts paused even
 * with `playing` set. After that, `playing` overrides the pause that a timed first exercise would
 * cause.
 */
function startsPaused({ playing }: PlayerParams, plan: PlanStep[]): boolean {
  if (!State.isVerticalWorkoutGuideHidden()) return true;
  return !playing && startsWithTime(plan);
}

/** The player's state at the start. `onMissingMedia` is called for exercises without picture or video. */
export function startState(
  params: PlayerParams,
  onMissingMedia: (elementId: number) => void,
): Omit<PlayerState, 'isTimer' | 'inRestMode'> {
  const { payload, type = 'single' } = params;
  // `onMissingMedia` is called in here, so the ids are reported while the state is being built.
  const plan = flat(payload, onMissingMedia);
  const firstOf = (sectionId: number) =>
    firstSectionWorkoutIndex(plan, findSectionIndex(payload.sections, sectionId));
  // `index` is held inside the plan: with 12 steps, 15 becomes 11, and an empty plan gives min(0,
  // -1) = -1, raised to 0. `lastMainWorkoutIndex` counts the steps of section 1 without rests, so
  // it is no position in `plan`: 8 exercises give 7, none gives -1.
  return {
    type,
    payload,
    plan,
    index: Math.max(0, Math.min(params.index || 0, plan.length - 1)),
    currentProgress: params.currentProgress || 0,
    point: plan[0]?.section ?? 0,
    sub: State.getDefaultSub(),
    pause: startsPaused(params, plan),
    timerSeconds: 0,
    startOver: false,
    show_video: false,
    videoType: 'horizontal',
    showGuideLine: false,
    showGetReady: false,
    showWarmupFinishedPopup: false,
    showMainFinishedPopup: false,
    firstMainWorkoutIndex: firstOf(SECTION_IDS.main),
    firstCoolWorkoutIndex: firstOf(SECTION_IDS.coolDown),
    lastMainWorkoutIndex: plan.filter(({ is_rest, section }) => !is_rest && section === 1).length - 1,
    showFinishBtn: false,
    lastWorkoutFinished: false,
    addrestsec: 0,
    showAudioCoachPopup: false,
    showWorkoutInfoPopup: false,
    showCurrentItemInfo: false,
    showWorkoutsListModal: false,
    modesLabels: {},
    showOrangeBorder: true,
    displayPauseOverView: false,
    hidePausedIcon: false,
    toggleChangeWorkoutPopupPaidUser: false,
    amrapPlaying: null,
    currentAmrapModel: null,
    currentAmRapIndex: 0,
    successMessage: false,
    isLeaving: false,
  };
}
