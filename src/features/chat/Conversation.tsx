import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, Responsive, TrivonaScrollView, TrivonaView } from '../../ui';
import { ProgressBar } from '../../widgets/gauges';
import { AnswerPanel } from './AnswerPanel';
import { ChatBubble, TrainerRow } from './ChatBubble';
import type { Chat, ChatView } from './createChat';
import { TypingDots } from './TypingDots';
import { useFollowing } from './useFollowing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  progress: { width: '100%', borderRadius: 0, backgroundColor: AppColors.gray_20 },
  talk: { paddingHorizontal: rw(12), paddingVertical: rh(12) },
});

interface ConversationProps {
  chat: Chat;
  view: ChatView;
  /** URL of the trainer's picture. */
  face?: string;
}

/** The questions and answers so far, and the input for the next answer. */
export function Conversation({ chat, view, face }: ConversationProps) {
  const { messages, current_message, turn, progressValue } = view;
  const [panel, setPanel] = useState(0);
  const following = useFollowing(panel);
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
          <TrivonaView accessibilityLiveRegion="polite" style={styles.talk} onLayout={following.onTalkLayout}>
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
