import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { rematch } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AnnouncementCard } from './AnnouncementCard';

/** The whole program is done: the service makes a new one from the same settings. */
export function ProgramEnd() {
  // The program that it brings is loaded before the card goes.
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy || appState.busy2));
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
