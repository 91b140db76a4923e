/*
 * Picks one popup from those pending in the store, draws it as an invitation or an announcement
 * and carries out its action. The choice lives in local state, apart from the store's list.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ServerPopup as Popup } from '../../../api/records';
import { loadSubs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { ScreenNavigation } from '../../../widgets/screen';
import { Announcement } from './Announcement';
import { Invitation } from './Invitation';

interface ServerPopupProps {
  navigation: Pick<ScreenNavigation, 'navigate'>;
  /** Tells the service that the popup was closed. */
  flashDeactive: (id: Popup['id']) => void;
}

/** Shows a popup sent by the service: only one for as long as the parent is mounted. */
export function ServerPopup({ navigation, flashDeactive }: ServerPopupProps) {
  const pending = useSelector(State.getPopUps);
  const [popup, setPopup] = useState<Popup>();
  const [isVisible, setVisible] = useState(true);

  useEffect(() => {
    // An earlier choice wins: with popup 1 chosen, a later list that starts with popup 3 changes
    // nothing.
    if (pending?.length) setPopup((chosen) => chosen ?? pending[0]);
  }, [pending]);

  if (!popup || !isVisible) return null;
  const close = () => {
    // Never set back to true, which is what keeps later popups hidden until a new mount.
    setVisible(false);
    root.dispatch({ type: 'PopupReset' });
    flashDeactive(popup.id);
  };
  if (popup.type === 'invitation') {
    const accept = () => {
      // Closes first, so the popup isn't left over the screen that opens.
      close();
      if (popup.action === 'gotoinvite') navigation.navigate('Invitation');
    };
    return <Invitation popup={popup} onClose={close} onPress={accept} />;
  }
  const accept = () => {
    close();
    if (popup.action === 'RELOADSUBS') void root.dispatch(loadSubs(true, false));
  };
  return <Announcement popup={popup} onClose={close} onPress={accept} />;
}
