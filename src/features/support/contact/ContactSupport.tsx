/*
 * The form for writing to support: it is filled in from what is known of the user, checked by
 * `checkMessage`, and sent through the store. Each field's value lives in `form` under its own
 * key, and `bind` ties an input to it. Faults stop the sending and are listed at the top. After a
 * success the screen shows its message, and the form is ready for another one.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type TextInput } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { userSendMessage } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { tellFailure } from '../../../store/tellFailure';
import { ActionBtn, Responsive, TrivonaView } from '../../../ui';
import { FaultList } from '../../../widgets/inputs/FaultList';
import { Field } from '../../../widgets/inputs/Field';
import { BusyScreen } from '../../../widgets/screen';
import { checkMessage, type Message } from './checkMessage';

const { rh } = Responsive;

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: rh(14), paddingTop: rh(16), paddingBottom: rh(24) },
  button: { minHeight: 44, marginTop: 'auto' },
});

/**
 * The number in the user's info goes before the account's phone; without either the field starts
 * empty. The result is a string, as the checks measure its length.
 */
const knownNumber = (): string => String(State.getUserInfo().mobile || State.getUser().phone || '');

export function ContactSupport({ navigation }: ScreenProps<'ContactSupport'>) {
  // The initialiser is a function, so the store is read only on the first render and later changes
  // there don't overwrite what the user has typed.
  const [form, setForm] = useState<Message>(() => ({
    name: State.getUserName(),
    email: State.getUser().email || '',
    mobile: knownNumber(),
    message: '',
  }));
  const [errors, setErrors] = useState<string[]>([]);
  const [successSent, setSuccessSent] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const email = useRef<TextInput>(null);
  const mobile = useRef<TextInput>(null);
  const message = useRef<TextInput>(null);

  // Label, value and setter for one field. The key is also part of the translation's name, so a
  // new field needs a text under `inputs`.
  const bind = (field: keyof Message) => ({
    label: translate(`Profile.ContactSupport.inputs.${field}`),
    value: form[field],
    // Builds on the latest form rather than the rendered one, so quick changes to two fields don't
    // undo each other.
    onChangeText: (text: string) => setForm((now) => ({ ...now, [field]: text })),
  });
  /** The keyboard stays up for the next field. */
  const nextTo = (next: typeof email) =>
    ({
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => next.current?.focus(),
    }) as const;

  // Called by the button and by the keyboard's "send" key, so the checks live here and cover both
  // ways.
  const send = async () => {
    const found = checkMessage(form);
    // Set even if nothing was found, which removes the faults of an earlier attempt.
    setErrors(found);
    // The errors are listed at the top, the button is at the bottom.
    if (found.length) scroll.current?.scrollTo({ y: 0 });
    if (found.length) return;
    // After a failure the form is left as it is, so the user can send again without retyping.
    if (!(await root.dispatch(userSendMessage(form)))) {
      // The answer may arrive after the user has moved on; the failure is then not shown over
      // another screen.
      if (navigation.isFocused()) tellFailure(translate('Profile.ContactSupport.failure'));
      return;
    }
    setSuccessSent(true);
    // Name and email stay as typed, the number goes back to the known one, and the message is
    // emptied, so the same text isn't sent twice by accident.
    setForm((now) => ({ ...now, mobile: knownNumber(), message: '' }));
  };

  return (
    <BusyScreen
      withKeyboardHandle
      scrollRef={scroll}
      navigation={navigation}
      title={translate('Profile.ContactSupport.title')}
      success={successSent}
      messageText={translate('Profile.ContactSupport.successMessage')}
      onSuccessFinish={() => setSuccessSent(false)}
    >
      <TrivonaView style={styles.form}>
        <FaultList faults={errors} />
        <Field {...bind('name')} {...nextTo(email)} autoComplete="name" />
        <Field
          {...bind('email')}
          {...nextTo(mobile)}
          ref={email}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          keyboardType="email-address"
        />
        <Field
          {...bind('mobile')}
          {...nextTo(message)}
          ref={mobile}
          autoComplete="tel"
          keyboardType="phone-pad"
        />
        <Field
          {...bind('message')}
          ref={message}
          multiline
          blurOnSubmit
          returnKeyType="send"
          onSubmitEditing={() => void send()}
        />
        <ActionBtn
          text={translate('Profile.ContactSupport.buttons.send')}
          style={[styles.button]}
          onPress={() => void send()}
        />
      </TrivonaView>
    </BusyScreen>
  );
}
