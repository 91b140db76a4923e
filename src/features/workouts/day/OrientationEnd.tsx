import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { loadSubs, orientationWeekEnd } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { FWCelebrationModal } from '../../../widgets/celebration/FWCelebrationModal';
import { resetTo } from '../../../widgets/screen';

/** Ends the celebration of the intro week and loads the member's own program. */
function close(): void {
  root.dispatch(orientationWeekEnd(false));
  void root.dispatch(loadSubs(true, true));
}

export function OrientationEnd({ navigation }: Pick<ScreenProps<'WorkoutsDayScreen'>, 'navigation'>) {
  const goOn = () => {
    close();
    resetTo(navigation, 'Tabbed');
  };
  return (
    <FWCelebrationModal
      fwTitle={translate('Workouts.orientation.celebration.title', true)}
      fwSubtitle={translate('Workouts.orientation.celebration.modalSubtitle')}
      rightGranName={translate('Workouts.orientation.celebration.duration')}
      rightValue={translate('Workouts.orientation.celebration.days')}
      leftGranName={translate('Workouts.orientation.celebration.intensity')}
      leftValue={State.getUserLevelText()}
      onCloseCelebrationPopup={close}
      continue={goOn}
    />
  );
}
