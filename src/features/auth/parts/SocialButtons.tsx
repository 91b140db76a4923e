import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { device } from '../../../platform/device';
import { services } from '../../../runtime/services';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';
import { BtnWithAccessory } from '../../../widgets/basics';
import { AuthButton } from './AuthButton';

const { rh, rw } = Responsive;

const CIRCLE = Math.max(rw(56), 48);

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', gap: rh(16) },
  circles: { flexDirection: 'row', justifyContent: 'center', gap: rw(16) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    paddingHorizontal: 0,
    borderRadius: CIRCLE / 2,
  },
  bordered: { borderWidth: 1, borderColor: COLORS.gray.g300 },
  row: {
    width: '100%',
    height: Math.max(rh(52), 44),
    borderRadius: rw(12),
    borderWidth: 1,
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
  rowText: { ...letters('SemiBold', 16, COLORS.text.t700), marginEnd: rw(10) },
});

const emailIcon = () => <SVG.EmailIconSVG width={rw(22)} height={rw(22)} fill={COLORS.text.t700} />;
const qrCodeIcon = () => <SVG.QrCodeIcon width={rw(22)} height={rw(22)} fill={COLORS.text.t700} />;

interface SocialButtonsProps {
  twitterPress?: () => void;
  facebookPress?: () => void;
  googlePress?: () => void;
  applePress?: () => void;
  emailPress?: () => void;
  qrCodePress?: () => void;
  hideQRcode?: boolean;
}

/** Buttons for signing in or up other than by mobile number. */
export const SocialButtons = memo((props: SocialButtonsProps) => (
  <TrivonaView style={styles.box}>
    <TrivonaView style={styles.circles}>
      <AuthButton icon="twitter" buttonColor="#2AA9E0" style={styles.circle} onPress={props.twitterPress} />
      <AuthButton icon="facebook" buttonColor="#4564A4" style={styles.circle} onPress={props.facebookPress} />
      {!services.hasHMS() && (
        <AuthButton
          icon="google"
          buttonColor="#fff"
          style={[styles.circle, styles.bordered]}
          onPress={props.googlePress}
        />
      )}
      {device.platform === 'ios' && (
        <AuthButton icon="apple" buttonColor="#000" style={styles.circle} onPress={props.applePress} />
      )}
    </TrivonaView>
    <BtnWithAccessory
      text={translate('Signin.mainButton.loginWithEmail')}
      rightVector={emailIcon}
      containerStyle={styles.row}
      titleStyle={styles.rowText}
      onPress={props.emailPress}
    />
    {!props.hideQRcode && (
      <BtnWithAccessory
        text={translate('register.by.qrcode', true)}
        rightVector={qrCodeIcon}
        containerStyle={styles.row}
        titleStyle={styles.rowText}
        onPress={props.qrCodePress}
      />
    )}
  </TrivonaView>
));
