/*
 * Lays out the running chat: a progress bar, the scrolled messages and the panel for the next
 * answer. A missing current_message means that the trainer is typing: the dots then appear below
 * the messages and the panel is told that it is leaving. The panel reports its height into state
 * here, useFollowing takes that height, and the room it returns becomes a spacer under the last
 * message.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, Responsive, TrivonaScrollView, TrivonaView } from '../../ui';
import { useAnnounced } from '../../ui/useAnnounced';
import { ProgressBar } from '../../widgets/gauges';
import { AnswerPanel } from './AnswerPanel';
import { ChatBubble, TrainerRow } from './ChatBubble';
import type { Bubble, Chat, ChatView } from './createChat';
import { TypingDots } from './TypingDots';
import { useFollowing } from './useFollowing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  progress: { width: '100%', borderRadius: 0, backgroundColor: AppColors.gray_20 },
  talk: { paddingHorizontal: rw(12), paddingVertical: rh(12) },
});

/** What the trainer has said last. Undefined after an answer of the user, who knows it. */
function lastWordsOf(messages: readonly Bubble[]): string | undefined {
  // With no messages, last is undefined and so is the result.
  const last = messages.at(-1);
  return last?.isUser ? undefined : last?.text;
}

interface ConversationProps {
  chat: Chat;
  view: ChatView;
  /** URL of the trainer's picture. */
  face?: string;
}

/** The questions and answers so far, and the input for the next answer. */
export function Conversation({ chat, view, face }: ConversationProps) {
  const { messages, current_message, turn, progressValue } = view;
  // Stays 0 until AnswerPanel reports a height through onHeight.
  const [panel, setPanel] = useState(0);
  const following = useFollowing(panel);
  const announced = useAnnounced(lastWordsOf(messages), 'notice');
  // A bubble shows the face if the user speaks next: of trainer, trainer, user, only the second
  // does. The last message has no next one, so it shows the face unless the trainer is typing,
  // when the row with the dots has it. Keying AnswerPanel by turn mounts a fresh panel for each
  // turn, without the state of the previous one.
  return (
    <TrivonaView style={styles.root}>
      <ProgressBar
        label={translate('Chat.Header.text')}
        percentage={progressValue}
        height={rh(4)}
        style={styles.progress}
      />
      <TrivonaView style={styles.root} onLayout={following.onWindowLayout}>
        <TrivonaScrollView
          ref={following.scroller}
          scrollEventThrottle={32}
          keyboardShouldPersistTaps="handled"
          onScroll={following.onScroll}
          onContentSizeChange={following.follow}
        >
          <TrivonaView {...announced} style={styles.talk} onLayout={following.onTalkLayout}>
            {messages.map((bubble, place) => (
              <ChatBubble
                key={bubble.id}
                bubble={bubble}
                face={face}
                showsFace={
                  place === messages.length - 1 ? Boolean(current_message) : messages[place + 1].isUser
                }
              />
            ))}
            {!current_message && (
              <TrainerRow showsFace face={face}>
                <TypingDots />
              </TrainerRow>
            )}
          </TrivonaView>
          <TrivonaView style={{ height: following.room }} />
        </TrivonaScrollView>
        {turn > 0 && <AnswerPanel key={turn} chat={chat} isLeaving={!current_message} onHeight={setPanel} />}
      </TrivonaView>
    </TrivonaView>
  );
}
