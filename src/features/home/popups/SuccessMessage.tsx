/*
 * Takes a message from the global state and shows it while this screen is in front; when the popup
 * finishes, the stored message is reset.
 */
import { useSelector } from 'react-redux';
import { resetSuccessMessageInfo } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { SuccessPopup, useIsInFront } from '../../../ui';

/** Shows a message that another screen has left in the store. */
export function SuccessMessage() {
  const isInFront = useIsInFront();
  const message = useSelector(() => (State.getGlobalState().successMessageInfo || undefined)?.message);
  if (!message || !isInFront) return null;
  const end = () => void root.dispatch(resetSuccessMessageInfo());
  // The key gives each new text a fresh popup.
  return <SuccessPopup key={message} messageText={message} apearTime={3000} onSuccessFinish={end} />;
}
