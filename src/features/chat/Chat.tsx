import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import type { TrainerProfile } from '../../api/records';
import { isSignupScreenOrderAfter } from '../../helpers/signUpOrder';
import { translate } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { State } from '../../store/state';
import { TrivonaKeyboardAvoidingView, useBackKey } from '../../ui';
import { Screen } from '../../widgets/screen';
import { Conversation } from './Conversation';
import { createChat } from './createChat';
import { Summary } from './Summary';

const styles = StyleSheet.create({ root: { flex: 1 } });

type Props = ScreenProps<'Chat'>;

/** The matched trainer asks what the program depends on. */
export function Chat(props: Props) {
  const { route, navigation } = props;
  const trainer = route.params?.profile ?? State.getTrainerOfUser();
  const isKnown = trainer?.id !== undefined;
  useEffect(() => {
    // Without a trainer there is no chat: the quiz finds one.
    if (!isKnown) navigation.replace('Wizard');
  }, [isKnown, navigation]);
  return isKnown && <Questionnaire {...props} trainer={trainer} />;
}

function Questionnaire({ navigation, route, trainer }: Props & { trainer: TrainerProfile }) {
  const { flow } = route.params ?? {};
  const [chat] = useState(() => createChat(trainer, flow));
  const view = useSyncExternalStore(chat.subscribe, chat.getView);
  const face = (State.getTrainerOfUser() ?? trainer).info?.profile_pic;

  useEffect(() => {
    chat.open();
    return chat.close;
  }, [chat]);

  // The back key doesn't leave the questions. It only closes an answer that is being changed.
  useBackKey(() => {
    if (view.answer_id !== undefined) chat.setInputData();
    return true;
  });

  const confirm = () => {
    // A second press: the next screen is already open.
    if (!navigation.isFocused()) return;
    const result = chat.confirm();
    if (!result) return;
    const params = { message: translate('Chat.preparationProgramInProgress'), result, flow };
    const hasAccount = State.IsLoggedIn() && !State.isUserGuest();
    if (isSignupScreenOrderAfter() && !hasAccount)
      navigation.navigate('Register', { profile: trainer, ...params });
    else navigation.navigate('Prepare', params);
    State.addScreenAction('Chat_Click_Confirm');
  };

  return (
    <TrivonaKeyboardAvoidingView style={styles.root}>
      <Screen
        disableLoading
        disablePadding
        withoutRightIcon
        useScrollView={false}
        withHeader={!view.show_summary}
        title={translate('Chat.Header.text')}
      >
        {view.show_summary ? (
          <Summary chat={chat} view={view} face={face} onConfirm={confirm} />
        ) : (
          <Conversation chat={chat} view={view} face={face} />
        )}
      </Screen>
    </TrivonaKeyboardAvoidingView>
  );
}
