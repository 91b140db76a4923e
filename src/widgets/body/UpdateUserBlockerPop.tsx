import { nextWeightUpdate } from '../../helpers/isValidUpdate';
import { shownDate } from '../../helpers/shownDate';
import { translate } from '../../i18n';
import { ConfirmationPopup, ConfirmationSheet } from '../popups';

interface UpdateUserBlockerPopProps {
  /** Ignored with `contentOnly`. */
  displayPop?: boolean;
  setDisplayPop: (isShown: boolean) => void;
  /** For callers that have their own popup around the content. */
  contentOnly?: boolean;
}

/** Shown instead of the weight entry while `isValidUpdate` says no. Names the day from which a weight is accepted. */
export function UpdateUserBlockerPop({ displayPop, setDisplayPop, contentOnly }: UpdateUserBlockerPopProps) {
  const close = () => setDisplayPop(false);
  const day = shownDate(nextWeightUpdate(), 'Do MMMM');
  const notice = {
    emoji: '\u26A0\uFE0F',
    title: 'update.weight.failed.warning.message',
    subtitle: { text: `${translate('challenge.updateUser.weight')} ${day}` },
    positiveText: 'update.weight.confirmation.button.text',
    onPositive: close,
    showNegative: false,
  } as const;
  if (contentOnly) return <ConfirmationPopup {...notice} />;
  return <ConfirmationSheet show={displayPop} onClose={close} {...notice} />;
}
