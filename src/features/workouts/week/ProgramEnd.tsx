import { translate } from '../../../i18n';
import { rematch } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useIsBusy } from '../../../widgets/useIsBusy';
import { AnnouncementCard } from './AnnouncementCard';

/** The whole program is done: the service makes a new one from the same settings. */
export function ProgramEnd() {
  // The program that it brings is loaded before the card goes.
  const isBusy = useIsBusy();
  return (
    <AnnouncementCard
      title={translate('workout.program.finished.title', true)}
      message={translate('workout.program.finished.text', true)}
      buttonTitle={translate('workout.program.finished.again', true)}
      isBusy={isBusy}
      onAction={() => void root.dispatch(rematch(State.getWorkoutInfoFromUserInfo()))}
    />
  );
}
