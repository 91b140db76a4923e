import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { currentAppState, watchAppState } from '../../../platform/appState';
import { services } from '../../../runtime/services';
import { notificationPermission } from '../../../services/deviceInfo';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { SVG } from '../../../ui/assets/SVG';
import type { UserUpdateInfo } from './inputs';
import { Task } from './Task';

/** Checked again on return, because the user changes the permission outside the app. */
function useIsOff(): boolean {
  const [isOff, setOff] = useState(false);
  useEffect(() => {
    let isOver = false;
    const look = async () => {
      const permission = await notificationPermission();
      if (!isOver) setOff(permission !== 'enabled');
    };
    void look();
    const end = watchAppState(currentAppState(), { onReturn: look });
    return () => {
      isOver = true;
      end();
    };
  }, []);
  return isOff;
}

function enableNotifications(): void {
  services.FacebookManager.event('initenablenotifications', { type: 'Checklist' });
  root.dispatch({ type: 'CURRENT_POPUP', data: 'EnableNotifications' });
}

/** Shown while notifications are off, until the user closes it for good. */
export function EnableNotifications({ userUpdateInfo }: { userUpdateInfo?: UserUpdateInfo }) {
  const isOff = useIsOff();
  const isWanted = useSelector(() => State.getUserInfo().showNotificationsTask !== false);
  if (!isOff || !isWanted) return null;
  const close = () => {
    if (!userUpdateInfo) return;
    services.FacebookManager.event('removeenablenotifications', { type: 'Checklist' });
    userUpdateInfo({ showNotificationsTask: false });
  };
  return (
    <Task
      type="enablenotifications"
      title={translate('enablenotifications.title')}
      TitleIconSVG={SVG.NewChatSVG}
      ImageSVG={SVG.Bell}
      ImageSVGWidth={48}
      ImageSVGHight={48}
      imageBackground="#FF6904"
      mainText={translate('TaskList.free.enablenotifications.text', true)}
      actionText={translate('TaskList.free.enablenotifications.action', true)}
      onPress={enableNotifications}
      action={enableNotifications}
      showClose
      onCloseTask={close}
    />
  );
}
