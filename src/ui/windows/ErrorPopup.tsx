/*
 * Stacks a picture, a fixed translated apology, the caller's reason and a button in one centred
 * column. It holds no state, so what shows depends on the properties and the current translations.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../i18n';
import { getFontByDirection } from '../../i18n/fonts';
import { SVG } from '../assets/SVG';
import { COLORS } from '../colors';
import { ActionBtn } from '../components/ActionBtn';
import { rf, rh, rw } from '../Responsive';
import { TrivonaText } from '../wrappers';

/**
 * Computed once, when the module loads: a window size or writing direction that changes later
 * doesn't reach these styles. The picture's size is worked out again at each render.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(12), paddingHorizontal: rw(24), paddingBottom: rh(24) },
  picture: { marginTop: rh(40) },
  apology: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(20),
    textAlign: 'center',
    color: COLORS.text.t900,
  },
  reason: {
    fontFamily: getFontByDirection('SemiBold', 'SemiBold'),
    fontSize: rf(14),
    textAlign: 'center',
    color: COLORS.text.t500,
  },
  button: { height: rh(56) },
  buttonFrame: { marginTop: rh(16) },
});

interface ErrorPopupProps {
  /**
   * Shown as it comes, so the caller translates it. Without it the apology still shows, above an
   * empty text.
   */
  errorText?: string;
  onPress?: () => void;
}

/** The content of a popup after a failure. `onPress` has to close the popup around it. */
export const ErrorPopup = ({ errorText, onPress }: ErrorPopupProps) => (
  <View style={styles.root}>
    <View style={styles.picture}>
      <SVG.BrokenHeartSVG width={rw(96)} height={rw(96)} />
    </View>
    <TrivonaText style={styles.apology}>{translate('popup.error.message')}</TrivonaText>
    <TrivonaText style={styles.reason}>{errorText}</TrivonaText>
    <ActionBtn
      native
      text={translate('popup.confirmation.ok')}
      style={styles.button}
      containerStyle={styles.buttonFrame}
      onPress={onPress}
    />
  </View>
);
