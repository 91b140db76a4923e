import { memo } from 'react';
import { useSelector } from 'react-redux';
import { openAppNotificationSettings } from '../../../platform/systemSettings';
import { flashDeactive } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { Loading } from '../../../ui';
import { Permissions } from '../../health';
import { EnableNotificationsModal, ServerPopup } from '../../notices';
import type { HomeNavigation } from '../contentRouter';
import { type HomeFlags, type HomeVideo, useHome } from '../home';
import { VideoPopUp } from '../posts/VideoPopUp';

interface HomePopupsProps {
  navigation: HomeNavigation;
  flags: HomeFlags;
  /** The one that plays. */
  video?: HomeVideo;
}

const closePopup = () => void root.dispatch({ type: 'CURRENT_POPUP', data: '' });

function enableNotifications(): void {
  closePopup();
  void openAppNotificationSettings();
}

/** What may stand above the home, each by its own condition; a later one lies over an earlier one. */
export const HomePopups = memo(({ navigation, flags, video }: HomePopupsProps) => {
  const home = useHome();
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const popup = useSelector(({ appState }: RootState) => appState.currentPopup);
  return (
    <>
      <Loading active={isBusy} />
      <EnableNotificationsModal
        show={popup === 'EnableNotifications'}
        onConfirm={enableNotifications}
        onLater={closePopup}
      />
      <ServerPopup navigation={navigation} flashDeactive={(id) => void root.dispatch(flashDeactive(id))} />
      {video && <VideoPopUp status auto_play video={video} close={home.hideVideo} />}
      <Permissions show={flags.showPermissionsModal === true} onPressClose={home.closePermissions} />
    </>
  );
});
