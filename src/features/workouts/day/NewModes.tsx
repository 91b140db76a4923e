import type { ScreenProps } from '../../../runtime/routes';
import { rematch, setShowNewWorkoutModesModal, setShowNewWorkoutModesTooltip } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo } from '../../../widgets/screen';
import { NewModesModal } from './NewModesModal';

const later = () => void root.dispatch(setShowNewWorkoutModesModal(false));

/** Offers members with an older program to have it rebuilt. */
export function NewModes({ navigation }: Pick<ScreenProps<'WorkoutsDayScreen'>, 'navigation'>) {
  const confirm = async () => {
    resetTo(navigation, 'Tabbed');
    // If this failed, the user has been told why, and the offer stays.
    if (!(await root.dispatch(rematch(State.getUserInfo())))) return;
    later();
    root.dispatch(setShowNewWorkoutModesTooltip(false));
  };
  return <NewModesModal onConfirm={confirm} onLater={later} onDismiss={later} />;
}
