/*
 * Takes a new mobile number, has a code sent to it, and passes the number on to the step that asks
 * for the code. That step is either the caller's, through `onConfirm`, or the code screen that is
 * opened from here. A failed try stays on this screen and shows a message. When the code has been
 * accepted, the opener's callbacks from the route run first, then both screens close.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { toEnDigit, translate } from '../../i18n';
import type { Routes } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { AnnouncedText, COLORS } from '../../ui';
import { letters } from '../../ui/components/letters';
import { goBack } from '../../widgets/screen';
import { NumberPage } from './NumberPage';
import { sendCode, showCodeScreen } from './openCodeScreen';
import { AuthNumber } from './parts/AuthNumber';
import { EndToEndBanner } from './parts/EndToEndBanner';

const styles = StyleSheet.create({
  error: { ...letters('SemiBold', 15, COLORS.red.r600), textAlign: 'center' },
});

interface MobileNumberScreenProps {
  route?: { params?: Routes['MobileNumberScreen'] };
  hideHeader?: boolean;
  /** Called with the number once the code is sent, instead of opening the code screen. */
  onConfirm?: (mobile: string) => void;
  from?: string;
}

/** Asks a signed-in user for a new mobile number. */
export function MobileNumberScreen({ route, hideHeader, onConfirm, ...props }: MobileNumberScreenProps) {
  const navigation = useNavigation();
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const [number, setNumber] = useState('');
  const [error, setError] = useState({ text: '', count: 0 });
  // The callbacks come only through the route and are left unused when `onConfirm` takes over. For
  // `from`, the prop wins over the param.
  const { onSuccess, setMobile, ...params } = route?.params ?? {};
  const from = props.from ?? params.from;

  const leave = () => {
    services.FacebookManager.event('backfrommobileinput', { from: 'setting' });
    goBack(navigation);
  };

  // Builds on the previous state, so that two calls in a row, such as `fail('')` and then an
  // error, both raise the count.
  const fail = (text: string) => setError(({ count }) => ({ text, count: count + 1 }));

  const confirm = async () => {
    // Arabic digits have to become Latin ones before the comparison with the stored number: ٠١٠
    // turns into 010.
    const mobile = toEnDigit(number);
    if (mobile === State.getUserInfo().mobile) {
      fail(translate('mobileNumber.error'));
      root.dispatch({ type: 'Refresh' });
      return;
    }
    // Recorded before sending, so it also counts tries whose code could not be sent, but not those
    // with the user's present number.
    services.FacebookManager.event('confirmmobilenumber', { from });
    fail('');
    if (!(await sendCode(mobile))) fail(translate('general.error'));
    else if (onConfirm) onConfirm(mobile);
    // The user may have gone back meanwhile and doesn't want to change the number any more.
    else if (navigation.isFocused())
      await showCodeScreen(navigation, mobile, {
        type: 'update',
        from,
        // Runs while the code screen is on top, hence two steps back: over that screen and over
        // this one.
        onSuccess: () => {
          onSuccess?.();
          setMobile?.(mobile);
          goBack(navigation, 2);
        },
      });
  };

  return (
    <NumberPage isEmbedded={hideHeader} title={translate('info.mobileNumber.add')} onBack={leave}>
      <EndToEndBanner />
      <AuthNumber
        autoFocus
        setNumber={setNumber}
        actionTitle={translate('info.mobileNumber.confirm')}
        loading={isBusy}
        onPress={confirm}
      />
      {Boolean(error.text) && (
        // Mounted anew for each attempt, so that screen readers say the same error again.
        <AnnouncedText key={error.count} style={styles.error}>
          {error.text}
        </AnnouncedText>
      )}
    </NumberPage>
  );
}
