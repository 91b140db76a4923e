import { nextWeightUpdate } from '../../helpers/isValidUpdate';
import { shownDate } from '../../helpers/shownDate';
import { translate } from '../../i18n';
import { ConfirmationPopup, ConfirmationSheet } from '../popups';

interface UpdateUserBlockerPopProps {
  /** Without a meaning for the content alone. */
  displayPop?: boolean;
  setDisplayPop: (isShown: boolean) => void;
  /** For a caller that puts it into a popup of its own. */
  contentOnly?: boolean;
}

/** Stands in place of the weight entry while `isValidUpdate` says no, and names the day of the next one. */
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
