/*
 * Asks for the code that was sent to a mobile number and shows the countdown until another one can
 * be requested. It serves as a screen of its own, fed by route params, and as the content of a
 * sheet, fed by props. The cells and the resend link both act through `useCode`, whose error,
 * seconds left and notice of a new code decide what is drawn. What a full code leads to depends on
 * the `type` and `onSuccess` passed in.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getIndianNumber, translate } from '../../i18n';
import type { Routes } from '../../runtime/routes';
import { services } from '../../runtime/services';
import type { RootState } from '../../store/types';
import { AnnouncedText, COLORS, Loading, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';
import { SuccessPopupV2 } from '../../widgets/popups';
import { goBack, type ScreenNavigation } from '../../widgets/screen';
import type { CodeUse } from './codeUses';
import { NumberPage } from './NumberPage';
import { CodeInputs } from './parts/CodeInputs';
import { useCode } from './useCode';

export { SCREEN_TYPES } from './codeUses';

const { rh, rw } = Responsive;

/**
 * Number of cells. The code is checked once all are filled: 123 leads to nothing yet, 1234 does.
 */
const DIGITS = 4;

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: rh(4) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  error: { ...letters('SemiBold', 15, COLORS.red.r600), textAlign: 'center' },
  resend: { flexDirection: 'row', alignItems: 'center', gap: rw(6), minHeight: 44 },
  link: {
    ...letters('SemiBold', 15, COLORS.primary.orange),
    paddingVertical: 10,
    textDecorationLine: 'underline',
  },
});

/**
 * Where a prop and a route param can both give a value, the prop is taken first.
 */
interface OtpScreenProps {
  route?: { params?: Routes['OtpScreen'] };
  mobileNumber?: string;
  type?: CodeUse['type'];
  onSuccess?: CodeUse['onSuccess'];
  from?: string;
  hideHeader?: boolean;
  /**
   * For a frame that shows the busy state itself, as the sheet of the home tab does.
   */
  hideLoading?: boolean;
}

/**
 * Exported because the embedded form draws no header, so the sheet around it has to show this
 * title.
 */
export const codeTitle = () => `${translate('login.byNumber.confirm')}  OTP`;

export function OtpScreen({ route, hideHeader, hideLoading, ...props }: OtpScreenProps) {
  const navigation: ScreenNavigation = useNavigation();
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const { params } = route ?? {};
  const from = props.from ?? params?.from;
  const mobile = props.mobileNumber ?? params?.mobile ?? '';
  // `type` and `onSuccess` are picked one by one, so the compiler can't tell that they fit each
  // other, and the cast asserts it. Pass them as a pair: for an update, `onSuccess` follows the
  // accepted change, while for a login it gets the number, the code and a function that empties
  // the cells.
  const use = {
    type: props.type ?? params?.type,
    onSuccess: props.onSuccess ?? params?.onSuccess,
  } as CodeUse;
  const code = useCode({ mobile, use, from });

  const leave = () => {
    services.FacebookManager.event('backfromotp', { from });
    goBack(navigation);
  };

  return (
    <>
      <NumberPage isEmbedded={hideHeader} title={codeTitle()} onBack={leave}>
        <TrivonaView style={styles.texts}>
          <TrivonaText style={styles.title}>{translate('login.byNumber.confirmNumber', true)}</TrivonaText>
          <TrivonaText style={styles.text}>{translate('login.byNumber.enterCode1', true)}</TrivonaText>
          <TrivonaText style={styles.text}>
            {`${translate('login.byNumber.enterCode2', true)} ${mobile}`}
          </TrivonaText>
        </TrivonaView>
        <CodeInputs ref={code.cells} cellCount={DIGITS} error={Boolean(code.error)} onFinish={code.check} />
        {Boolean(code.error) && <AnnouncedText style={styles.error}>{code.error}</AnnouncedText>}
        <TrivonaView style={styles.resend}>
          {code.secondsLeft > 0 ? (
            <>
              <TrivonaText style={styles.text}>{translate('login.byNumber.resend')}</TrivonaText>
              <TrivonaText style={styles.text}>{getIndianNumber(`00:${code.secondsLeft}`)}</TrivonaText>
            </>
          ) : (
            <TrivonaText accessibilityRole="link" style={styles.link} onPress={code.sendAgain}>
              {translate('login.byNumber.resend')}
            </TrivonaText>
          )}
        </TrivonaView>
      </NumberPage>
      {code.isSentAgain && (
        <SuccessPopupV2 title={translate('otp.code.sent')} onFinish={code.hideSentAgain} />
      )}
      {!hideLoading && <Loading active={isBusy} />}
    </>
  );
}
