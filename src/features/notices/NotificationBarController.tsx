import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Notice } from '../../api/records';
import { makeNotificationAppeared } from '../../store/actions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import { Window } from '../../ui';
import type { ScreenNavigation } from '../../widgets/screen';
import { NotificationBar } from './NotificationBar';
import { NotificationPopupController } from './NotificationPopupController';
import { celebrationOf, leadsSomewhere, openPost } from './notice';

const markAppeared = (id: Notice['id']) => void root.dispatch(makeNotificationAppeared(id));

interface NotificationBarControllerProps {
  navigation: Pick<ScreenNavigation, 'navigate'>;
  /** Holds back the next notice, because something else needs the user's attention. A visible one stays. */
  isHeld?: boolean;
}

/** Shows each notice once, the newest first, wherever the user is. */
export function NotificationBarController({ navigation, isHeld = false }: NotificationBarControllerProps) {
  const next = useSelector(({ appState }: RootState) =>
    appState.notificationsList?.find(({ appeared }) => !appeared),
  );
  /** The notice whose popup is open. It stays until the popup closes, even if others arrive. */
  const [opened, setOpened] = useState<Notice>();
  const current = opened ?? next;
  const celebration = current && celebrationOf(current);
  useEffect(() => celebration?.prepare?.(), [celebration]);
  const begun = useRef<Notice['id']>(undefined);
  if (!isHeld) begun.current = current?.id;
  if (!current || begun.current !== current.id) return null;

  const press = () => {
    if (!openPost(current, navigation)) setOpened(current);
  };
  const closePopup = () => {
    markAppeared(current.id);
    setOpened(undefined);
  };
  return (
    <Window layer="notice" isModal={false}>
      <NotificationBar
        notificationInfo={current}
        makeNotificationAppeared={markAppeared}
        clickable={leadsSomewhere(current)}
        pressed={opened !== undefined}
        onPress={press}
      />
      {/* Inside this window, so that the popup covers the bar. */}
      {opened && <NotificationPopupController info={opened} onPopupClose={closePopup} />}
    </Window>
  );
}
