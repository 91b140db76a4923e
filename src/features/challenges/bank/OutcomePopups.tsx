/*
 * Draws the two endings of the bank's questions: a popup laid out here for answers that the bank
 * still looks at, and the shared confirmation sheet for a rejection. Both follow show and keep no
 * state of their own, so the callbacks have to make the caller turn show off again. Closing and
 * pressing the button are separate callbacks, which a caller may handle alike. The sheet is given
 * translation keys, while the other popup translates its texts itself.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  ActionBtn,
  COLORS,
  letters,
  MAIN_ACTION,
  PopupContainer,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { ConfirmationSheet } from '../../../widgets/popups';

const { rh, rw } = Responsive;

/**
 * Used for width and height alike, which keeps the picture's box square; taking the height from rh
 * would tie the two sides to different measures.
 */
const PICTURE = rw(160);

const styles = StyleSheet.create({
  review: { alignItems: 'center', padding: rw(24), backgroundColor: COLORS.primary.white },
  picture: { width: PICTURE, height: PICTURE },
  title: { ...letters('Bold', 20, COLORS.text.t900), marginTop: rh(16), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, COLORS.text.t500), marginVertical: rh(12), textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});

/**
 * The callbacks are optional, so the rejection's button checks for onPress before it calls it.
 */
interface OutcomePopupProps {
  show?: boolean;
  /** Called when the user closes the popup. */
  togglePopup?: () => void;
  /** Called for the popup's button. */
  onPress?: () => void;
}

/** Tells the user that the partner bank is reviewing the answers. */
export const SpecialUserApplicationReviewPopup = ({ show, togglePopup, onPress }: OutcomePopupProps) => (
  <PopupContainer
    withCorner
    show={show}
    label={translate('application.review.popup.title')}
    togglePopup={togglePopup}
  >
    <TrivonaView style={styles.review}>
      <TrivonaImage source={IMAGES.ApplicationReview as number} resizeMode="contain" style={styles.picture} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('application.review.popup.title')}
      </TrivonaText>
      <TrivonaText style={styles.subtitle}>{translate('application.review.popup.subtitle')}</TrivonaText>
      <TrivonaView style={styles.button}>
        <ActionBtn
          text={translate('application.review.popup.button.text')}
          style={MAIN_ACTION}
          onPress={onPress}
        />
      </TrivonaView>
    </TrivonaView>
  </PopupContainer>
);

/** Tells the user that the partner bank can't accept them. */
export const SpecialUserRejectionPopup = ({ show, togglePopup, onPress }: OutcomePopupProps) => (
  <ConfirmationSheet
    show={show}
    onClose={togglePopup}
    hideSubTitle
    showNegative={false}
    emoji="🙌"
    title="palmora.challenge.rejection"
    positiveText="palmora.challenge.letsStart"
    onPositive={() => onPress?.()}
    onCloseBtnPress={togglePopup}
  />
);
