/*
 * Draws the popup that belongs to a notice's type, or nothing where there is none; both of its
 * close callbacks lead to `onPopupClose`.
 */
import type { Notice } from '../../api/records';
import { celebrationOf } from './notice';

interface NotificationPopupControllerProps {
  info: Notice;
  onPopupClose: () => void;
}

/** The celebration of a pressed notice. */
export function NotificationPopupController({ info, onPopupClose }: NotificationPopupControllerProps) {
  const Celebration = celebrationOf(info);
  return (
    Celebration && (
      <Celebration info={info} onPopupClose={onPopupClose} onCloseCelebrationPopup={onPopupClose} />
    )
  );
}
