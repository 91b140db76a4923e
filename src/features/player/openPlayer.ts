import { translate } from '../../i18n';
import { keepAwake } from '../../platform/keepAwake';
import { services } from '../../runtime/services';
import { resetWorkoutStopWatchTime } from '../../store/globalActions';
import { getDataFromLocalStorage } from '../../store/localStorage';
import { State } from '../../store/state';
import type { PlayerExits, PlayerState, PlayerStore } from './contract';
import { keepPlace } from './resumeRecord';

/** The download screen sets `previous_screen` to this, so that leaving the player skips it. */
const DOWNLOAD_MARK = 'downloadvideo';

function reportMissingMedia(elementIds: number[]): void {
  for (const id of elementIds) {
    const [program, day] = [State.getProgramId(), State.getToday('Workout')];
    services.FacebookManager.event('missing_element', { id, program, day });
  }
}

/**
 * Starts the workout; called when the player's screen is there. The returned function ends it, and is called when the
 * screen has closed.
 */
export function openPlayer(store: PlayerStore, { leave }: PlayerExits, missingMedia: number[]): () => void {
  const { params, getState, set } = store;
  const letSleep = keepAwake();
  const timers: ReturnType<typeof setTimeout>[] = [];
  const after = (milliseconds: number, change: Partial<PlayerState>) =>
    timers.push(setTimeout(set, milliseconds, change));

  reportMissingMedia(missingMedia);
  if (getState().plan.length) {
    keepPlace(store, true);
    if (!State.isVerticalWorkoutGuideHidden()) after(100, { showGuideLine: true, pause: true });
    if (params.initialStartWorkout_homePlace) after(150, { showGetReady: true, pause: true });
  } else {
    services.alert(translate('player.empty.title'), translate('player.empty.text'), [
      { text: translate('popup.confirmation.ok'), onPress: () => leave() },
    ]);
  }
  after(1000, { show_video: true });
  getDataFromLocalStorage<PlayerState['modesLabels']>('MODES_LABELS').then(
    (modesLabels) => modesLabels && set({ modesLabels: { ...modesLabels, ...getState().modesLabels } }),
    // If these can't be read, hints just appear once more.
    () => undefined,
  );

  return () => {
    timers.forEach(clearTimeout);
    letSleep();
    // The overview's stopwatch goes on from these seconds; after any other exit the next workout begins at 0.
    if (!getState().isLeaving) resetWorkoutStopWatchTime();
    // A later back press must not leave two screens.
    if (State.getPreviousScreen() === DOWNLOAD_MARK) State.resetStateValue('previous_screen', '');
  };
}
