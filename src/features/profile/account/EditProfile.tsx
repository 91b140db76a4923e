/*
 * Lets the user edit the account's name, checks its length and hands the update to useSaving,
 * whose screen props drive the page around the form. The name and the faults are local state, so
 * typing changes nothing outside the page. The e-mail is shown for accounts registered by e-mail,
 * and can't be edited. The password field is a mere picture, with a button over it that opens the
 * page for changing it.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { device } from '../../../platform/device';
import type { ScreenProps } from '../../../runtime/routes';
import { refresh, updateUserInfo_async } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { FaultList } from '../../../widgets/inputs/FaultList';
import { Field } from '../../../widgets/inputs/Field';
import { BusyScreen } from '../../../widgets/screen';
import { useSaving } from '../useSaving';

const { rh } = Responsive;

/**
 * Both bounds are themselves allowed: 3 and 50 characters pass, 2 and 51 don't.
 */
const SHORTEST_NAME = 3;
const LONGEST_NAME = 50;
/** Always the same number, which tells nothing about the password. */
const BULLETS = '\u2022'.repeat(11);

/**
 * The form fills the page, so the auto margin of the save button pushes it to the bottom, and the
 * deletion link, if there is one, stays below it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  form: { flexGrow: 1, gap: rh(14), paddingTop: rh(16), paddingBottom: rh(24) },
  fixed: { color: COLORS.text.t500, backgroundColor: COLORS.gray.g50 },
  password: { pointerEvents: 'none' },
  save: { minHeight: 52, marginTop: 'auto' },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  linkText: letters('Regular', 14, COLORS.text.t500),
});

/** Changes the name of the account, and leads to the change of password. */
export function EditProfile({ navigation, route }: ScreenProps<'EditProfile'>) {
  // The function is passed, not called, so React takes its result for the first render only. The
  // refresh below therefore can't overwrite what is being typed.
  const [name, setName] = useState(State.getUserName);
  const [faults, setFaults] = useState<string[]>([]);
  const { save, screen } = useSaving();
  const email = State.getUser().email ?? '';

  // Runs once, after the first render. The void matters: an effect may return nothing but a
  // cleanup function, and dispatch returns a value.
  useLayoutEffect(() => void root.dispatch(refresh()), []);

  const submit = () => {
    // The length counts blanks at the ends too, and the name is sent untrimmed. 'S' with two
    // blanks is 3 long and passes, while four blanks are long enough but fail the first condition.
    const isNamed = name.trim() !== '' && name.length >= SHORTEST_NAME && name.length <= LONGEST_NAME;
    // Replaces the list at every try, so a good name clears the message of an earlier bad one
    // before the request goes out.
    setFaults(isNamed ? [] : [translate('Profile.EditProfile.errors.nameError')]);
    // The e-mail goes along unchanged. Nothing waits for the result here: success or failure
    // reaches the page through the screen props.
    if (isNamed) void save(updateUserInfo_async({ name, email }));
  };

  return (
    <BusyScreen
      {...screen}
      navigation={navigation}
      title={translate('Profile.EditProfile.title')}
      messageText={translate('Profile.EditProfile.successMessage')}
      style={styles.page}
      withKeyboardHandle
    >
      <TrivonaView style={styles.form}>
        <FaultList faults={faults} />
        <Field
          label={translate('Profile.EditProfile.inputs.name')}
          value={name}
          onChangeText={setName}
          autoComplete="name"
          returnKeyType="done"
        />
        {State.getUserInfo().reg_method === 'email' && (
          <Field
            label={translate('Profile.EditProfile.inputs.email')}
            value={email}
            editable={false}
            style={styles.fixed}
          />
        )}
        <TrivonaView>
          <TrivonaView aria-hidden style={styles.password}>
            <Field
              label={translate('Profile.EditProfile.inputs.password')}
              value={BULLETS}
              editable={false}
              focusable={false}
            />
          </TrivonaView>
          {/* Over the field, not around it: screen readers can't reach a control within another. */}
          <FadingButton
            accessibilityLabel={translate('Profile.EditProfile.inputs.password')}
            style={StyleSheet.absoluteFill}
            onPress={() => navigation.navigate('ChangePassword')}
          />
        </TrivonaView>
        <ActionBtn
          text={translate('Profile.EditProfile.buttons.save')}
          style={[styles.save]}
          onPress={submit}
        />
        {device.platform === 'ios' && route.params?.fromProfileDeletion && (
          <FadingButton
            accessibilityRole="link"
            style={styles.link}
            onPress={() => navigation.navigate('ProfileDeletion')}
          >
            <TrivonaText style={styles.linkText}>{translate('profile.deletion.text')}</TrivonaText>
          </FadingButton>
        )}
      </TrivonaView>
    </BusyScreen>
  );
}
