import type { ScheduleEntry } from '../../../api/records';
import { blockRestarts } from '../../../platform/restartBlock';
import { State } from '../../../store/state';
import type { ScreenNavigation } from '../../../widgets/screen';
import type { PlayerParams } from '../../player/routes';

type QuickStart = Omit<PlayerParams, 'type' | 'item' | 'payload' | 'sub' | 'programType' | 'isFastWorkout'>;

/**
 * Opens the player for a quick workout or a day of a challenge. Updates can't restart the app until the user is back on
 * a screen of the quick workouts.
 */
export function openPlayer(navigation: ScreenNavigation, entry: ScheduleEntry, start: QuickStart): void {
  blockRestarts();
  navigation.navigate('Element', {
    type: 'flow',
    item: null,
    payload: entry,
    sub: State.getDefaultSub(),
    programType: State.getUserSubType(),
    isFastWorkout: true,
    ...start,
  });
}
