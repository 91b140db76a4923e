import { translate } from '../../../i18n';
import { loadSubs, orientationWeekEnd } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useIsInFront } from '../../../ui';
import { FWCelebrationModal } from '../../../widgets/celebration/FWCelebrationModal';

/** Loads the points and the calendar of the member's own program, too. */
function close(): void {
  root.dispatch(orientationWeekEnd(false));
  void root.dispatch(loadSubs(true, true));
}

/** Celebrates the end of the intro week, over the first week of the member's own program. */
export function OrientationEnd() {
  if (!useIsInFront()) return null;
  return (
    <FWCelebrationModal
      fwTitle={translate('Workouts.orientation.celebration.title', true)}
      fwSubtitle={translate('Workouts.orientation.celebration.modalSubtitle')}
      rightGranName={translate('Workouts.orientation.celebration.duration')}
      rightValue={translate('Workouts.orientation.celebration.days')}
      leftGranName={translate('Workouts.orientation.celebration.intensity')}
      leftValue={State.getUserLevelText()}
      onCloseCelebrationPopup={close}
      continue={close}
    />
  );
}
