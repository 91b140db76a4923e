import type { Ref } from 'react';
import type { View } from 'react-native';
import { translate } from '../../../i18n';
import { rematch } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useIsBusy } from '../../../widgets/useIsBusy';
import { AnnouncementCard } from './AnnouncementCard';

/** Shown when the whole program is done. The service can make a new one from the same settings. */
export function ProgramEnd({ ref }: { ref?: Ref<View> }) {
  // The button stays busy until the new program is loaded.
  const isBusy = useIsBusy();
  return (
    <AnnouncementCard
      ref={ref}
      title={translate('workout.program.finished.title', true)}
      message={translate('workout.program.finished.text', true)}
      buttonTitle={translate('workout.program.finished.again', true)}
      isBusy={isBusy}
      onAction={() => void root.dispatch(rematch(State.getWorkoutInfoFromUserInfo()))}
    />
  );
}
