/*
 * Asks in a popup how the user liked the classes while `show` is true, and leaves both the answer
 * and resetting `show` to the caller.
 */
import { translate } from '../../i18n';
import { FacesPopup, type Feeling } from '../../widgets/popups/FacesPopup';

interface ClassesFeedbackProps {
  show: boolean;
  getClassFeedback: (type: Feeling) => void;
}

export const ClassesFeedback = ({ show, getClassFeedback }: ClassesFeedbackProps) =>
  show && (
    <FacesPopup
      title={translate('LiveClasses.evalpopup.title')}
      subTitle={translate('LiveClasses.evalpopup.subtitle')}
      onAnswer={getClassFeedback}
    />
  );
