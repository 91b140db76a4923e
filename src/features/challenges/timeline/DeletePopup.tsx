/*
 * Asks for a decision in a popup and runs the caller's asynchronous action when the user confirms.
 * The parent owns the open state: `isOpen` shows the popup, while the cancel button and the
 * container's own toggle both lead to `close`. Confirming goes through `useSingleRequest`, whose
 * `isBusy` is handed to the container for as long as the hook reports it.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  ActionBtn,
  AppColors,
  COLORS,
  letters,
  MAIN_ACTION,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { useSingleRequest } from './useSingleRequest';

const { rh, rw } = Responsive;

/**
 * The root centres its children, so the block of buttons has to stretch itself to get the full
 * width.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(16), padding: rw(24) },
  question: { ...letters('Bold', 17, AppColors.semiBlack), textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: rh(12) },
  confirm: { color: COLORS.text.t700 },
});

interface DeletePopupProps {
  isOpen: boolean;
  close: () => void;
  question: string;
  /** The popup stays open until the caller closes it, so that a failed attempt can be repeated. */
  onConfirm: () => Promise<unknown>;
}

/** Asks before a post or comment is deleted. */
export function DeletePopup({ isOpen, close, question, onConfirm }: DeletePopupProps) {
  // `send` receives `onConfirm` as a function, not as a promise that is already running, so the
  // request starts inside the hook.
  const { isBusy, send } = useSingleRequest();
  return (
    <PopupContainer withCorner show={isOpen} busy={isBusy} label={question} togglePopup={close}>
      <TrivonaView style={styles.root}>
        <SVG.ChallengesDeleteSVG width={rw(64)} height={rw(64)} />
        <TrivonaText accessibilityRole="header" style={styles.question}>
          {question}
        </TrivonaText>
        <TrivonaView style={styles.buttons}>
          <ActionBtn text={translate('delete.post.popup.cancel.text')} style={MAIN_ACTION} onPress={close} />
          <ActionBtn
            negative
            text={translate('delete.post.popup.confirm.text', true)}
            style={MAIN_ACTION}
            textStyle={styles.confirm}
            onPress={() => void send(onConfirm)}
          />
        </TrivonaView>
      </TrivonaView>
    </PopupContainer>
  );
}
