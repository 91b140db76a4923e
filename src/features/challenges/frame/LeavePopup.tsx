import { translate } from '../../../i18n';
import { useSecondTap } from '../../../ui/windows/useSecondTap';
import { ConfirmationSheet } from '../../../widgets/popups';

interface LeavePopupProps {
  isOpen: boolean;
  close: () => void;
  onLeave: () => void;
  /** Called only if the user chooses to stay, not if the popup is just closed. */
  onStay?: () => void;
}

const WARNING = '\u26a0\ufe0f';

/** Asks before the user leaves a challenge, since there is no way back into it. */
export function LeavePopup({ isOpen, close, onLeave, onStay }: LeavePopupProps) {
  const isSecondTap = useSecondTap(isOpen);
  const answer = (act?: () => void) => () => {
    if (isSecondTap()) return;
    close();
    act?.();
  };
  return (
    <ConfirmationSheet
      show={isOpen}
      onClose={close}
      emoji={WARNING}
      title={{ text: translate('challenges.leave.confirmation.title', true) }}
      subtitle={{ text: translate('challenge.leave.warning.desc.text') }}
      positiveText={{ text: translate('challenges.leave.popup.cancel.text') }}
      onPositive={answer(onStay)}
      negativeText={{ text: translate('challenges.leave.popup.confirm.text') }}
      onNegative={answer(onLeave)}
    />
  );
}
