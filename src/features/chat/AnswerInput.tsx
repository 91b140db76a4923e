import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { Responsive, TrivonaScrollView } from '../../ui';
import { SendButton } from '../../widgets/inputs';
import type { Chat } from './createChat';
import { INPUTS } from './inputs';
import type { InputProps } from './inputs/types';
import { CHAT_MODELS } from './models';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  alone: { marginTop: 0 },
  content: { paddingHorizontal: rw(16), paddingTop: rh(16), paddingBottom: rh(20) },
});

interface AnswerInputProps {
  chat: Chat;
  input: Omit<InputProps, 'onAnswer'>;
}

/** The input for the current question. */
export function AnswerInput({ chat, input }: AnswerInputProps) {
  const Input = INPUTS[input.step.model];
  return (
    <TrivonaScrollView
      nestedScrollEnabled
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      {input.step.model === CHAT_MODELS.StartProgram && (
        <SendButton text={translate('Chat.buttons.start')} style={styles.alone} onPress={chat.startProgram} />
      )}
      {Input && <Input {...input} onAnswer={chat.sendMessage} />}
    </TrivonaScrollView>
  );
}
