import { StyleSheet } from 'react-native';
import { Responsive } from '../../ui';
import { ConfirmationSheet } from './ConfirmationSheet';
import type { PopupText } from './popupText';

const styles = StyleSheet.create({ title: { fontSize: Responsive.rf(18) } });

const NOTHING: PopupText = { text: '' };

interface AlertPopupMessageProps {
  displayPop?: boolean;
  /** Called with false each time the popup closes, before the handler for the way in which it was closed. */
  setDisplayPop?: (isShown: boolean) => void;
  title?: PopupText;
  subTitle?: PopupText;
  positiveText?: PopupText;
  negativeText?: PopupText;
  showNegative?: boolean;
  isGenderTranslate?: boolean;
  onPositive?: () => void;
  onNegative?: () => void;
  /** Called when the popup is closed by a touch beside it, a swipe down or the back key. */
  togglePopup?: () => void;
}

export function AlertPopupMessage(props: AlertPopupMessageProps) {
  const { displayPop, setDisplayPop, onPositive, onNegative, togglePopup, title = NOTHING } = props;
  const closeThen = (goOn?: () => void) => () => {
    setDisplayPop?.(false);
    goOn?.();
  };
  return (
    <ConfirmationSheet
      show={displayPop}
      onClose={closeThen(togglePopup)}
      emoji={'\u26A0\uFE0F'}
      title={title}
      titleStyle={styles.title}
      subtitle={props.subTitle ?? NOTHING}
      positiveText={props.positiveText ?? 'WorkoutVertical.guide.btn.text'}
      negativeText={props.negativeText}
      showNegative={props.showNegative ?? false}
      isGenderTranslate={props.isGenderTranslate}
      onPositive={closeThen(onPositive)}
      onNegative={closeThen(onNegative)}
    />
  );
}
