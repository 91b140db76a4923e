/*
 * Shows the first notice of the store's list as a card and renders nothing if there is none. The
 * component keeps no state of its own. Dismissing removes the notice from the list, and the
 * selector then delivers the next one.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { flashDeactive, popNotification } from '../../store/actions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import {
  AppColors,
  CardContainer,
  letters,
  Responsive,
  TrivonaText,
  TrivonaTouchableOpacity,
} from '../../ui';
import { NoticePicture } from './NoticePicture';

const { rf, rh, rw, scwidth } = Responsive;

/**
 * The card is as wide as the screen less 16 on each side: 358 on a screen of 390. `withoutMargin`
 * drops the side margins but keeps this width.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    alignSelf: 'center',
    gap: rw(12),
    width: scwidth - 32,
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: rw(12),
    paddingVertical: rh(10),
  },
  withoutMargin: { marginHorizontal: 0, marginTop: 8 },
  message: { ...letters('Regular', 12, AppColors.semiBlack), flex: 1, textAlign: 'left' },
  button: { minHeight: 40, paddingVertical: 4, paddingHorizontal: rw(14) },
  buttonText: { fontSize: rf(13) },
});

interface NotificationProps {
  style?: StyleProp<ViewStyle>;
  /** False if the parent already has side margins. */
  margin?: boolean;
  hideIcon?: boolean;
  /**
   * Leaves out the button, and with it the only way from this card to the next notice.
   */
  hideDissmiss?: boolean;
}

/** Shows the service's notices as a card on a screen, one at a time. */
export function Notification({ style, margin, hideIcon, hideDissmiss }: NotificationProps) {
  // Selecting just the first entry spares a render when only later ones change.
  const notice = useSelector(({ appState }: RootState) => appState.notifications?.[0]);
  if (!notice) return null;
  const { id, icon, message } = notice;
  // Both steps are needed. Without the first, the notice would come back with the next load;
  // without the second, it would stay on screen. The request isn't awaited, so the card goes at
  // once.
  const dismiss = () => {
    void root.dispatch(flashDeactive(id));
    root.dispatch(popNotification());
  };
  // Leaving out `margin` keeps the side margins; only an explicit false drops them. The parent's
  // style comes last and so wins over both.
  return (
    <CardContainer style={[styles.banner, margin === false && styles.withoutMargin, style]}>
      {Boolean(icon) && !hideIcon && <NoticePicture notice={notice} />}
      <TrivonaText style={styles.message}>{message}</TrivonaText>
      {!hideDissmiss && (
        <TrivonaTouchableOpacity
          buttonType="tertiary"
          buttonEffect="default"
          buttonText={translate('Notification.dismiss')}
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={dismiss}
        />
      )}
    </CardContainer>
  );
}
