import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';
import { BtnWithAccessory } from '../../../widgets/basics';
import { AuthButton } from './AuthButton';
import { isOffered } from './isOffered';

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

const COLOURS = { twitter: '#2AA9E0', facebook: '#4564A4', google: '#fff', apple: '#000' };
const NETWORKS = ['twitter', 'facebook', 'google', 'apple'] as const;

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
    {NETWORKS.some(isOffered) && (
      <TrivonaView style={styles.circles}>
        {NETWORKS.filter(isOffered).map((network) => (
          <AuthButton
            key={network}
            icon={network}
            buttonColor={COLOURS[network]}
            style={[styles.circle, network === 'google' && styles.bordered]}
            onPress={props[`${network}Press`]}
          />
        ))}
      </TrivonaView>
    )}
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
