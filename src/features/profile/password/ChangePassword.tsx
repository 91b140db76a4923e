/*
 * Shows one of two forms, depending on the route's parameters: one that sends a code to an e-mail
 * address, or one that takes a new password. The code form leads on to RegisterVerify with the
 * address. The password form sends either the code or the current password along with the new one,
 * and what follows a success depends on that too.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { userChangePassword, userChangePasswordByCode } from '../../../store/actions';
import { COLORS } from '../../../ui';
import { BusyScreen, resetTo } from '../../../widgets/screen';
import { NewPassword } from './NewPassword';
import { SendCode } from './SendCode';

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
});

/** Changes the password; somebody who has forgotten it first gets a code by e-mail. */
export function ChangePassword({ navigation, route }: ScreenProps<'ChangePassword'>) {
  // Read at the first render only, so parameters that change later don't swap the form under the
  // user.
  const [{ email = '', code = '', sendCode, resetWithCode }] = useState(route.params ?? {});
  const [isChanged, setChanged] = useState(false);
  return (
    <BusyScreen
      navigation={navigation}
      title={translate('ChangePassword.title')}
      style={styles.page}
      withKeyboardHandle
      success={isChanged}
      messageText={translate('ChangePassword.successMessage')}
      onSuccessFinish={() => setChanged(false)}
    >
      {sendCode ? (
        <SendCode
          email={email}
          onSent={(address) => navigation.navigate('RegisterVerify', { email: address, resetPassword: true })}
        />
      ) : (
        <NewPassword
          withCurrent={!resetWithCode}
          change={(password, current) =>
            resetWithCode
              ? userChangePasswordByCode(email, code, password)
              : userChangePassword(current, password)
          }
          onChanged={() => {
            // After a reset by code the user still has to sign in, so Login replaces the screen
            // and no success message is shown here.
            if (resetWithCode) resetTo(navigation, 'Login', { showLoginWithEmail: true });
            else setChanged(true);
          }}
        />
      )}
    </BusyScreen>
  );
}
