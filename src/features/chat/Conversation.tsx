import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import {
  AppColors,
  generateShadow,
  Responsive,
  TrivonaScrollView,
  TrivonaView,
  useNativeDriver,
} from '../../ui';
import { AnswerInput } from './AnswerInput';
import { ChatBubble, TrainerRow } from './ChatBubble';
import type { Chat, ChatView } from './createChat';
import { TypingDots } from './TypingDots';
import { useFollowing } from './useFollowing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  track: { height: rh(4), backgroundColor: AppColors.gray50 },
  bar: { height: '100%', backgroundColor: AppColors.pumpkinOrange },
  talk: { paddingHorizontal: rw(12), paddingVertical: rh(12) },
  panel: {
    ...generateShadow(8),
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    maxHeight: '85%',
    borderTopStartRadius: rw(20),
    borderTopEndRadius: rw(20),
    backgroundColor: AppColors.fullwhite,
  },
});

interface PanelProps {
  chat: Chat;
  onHeight: (height: number) => void;
}

function AnswerPanel({ chat, onHeight }: PanelProps) {
  const [input] = useState(chat.getInput);
  const [offset] = useState(() => new Animated.Value(rh(120)));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: 250, useNativeDriver }).start();
    return () => onHeight(0);
  }, [offset, onHeight]);
  if (!input) return null;
  return (
    <Animated.View
      style={[styles.panel, { transform: [{ translateY: offset }] }]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <AnswerInput chat={chat} input={input} />
    </Animated.View>
  );
}

interface ConversationProps {
  chat: Chat;
  view: ChatView;
  /** The trainer's picture. */
  face?: string;
}

/** The questions and answers so far, and what the next answer is given with. */
export function Conversation({ chat, view, face }: ConversationProps) {
  const { bubbles, asked, progress } = view;
  const [panel, setPanel] = useState(0);
  const following = useFollowing(panel);
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView
        accessibilityRole="progressbar"
        accessibilityValue={{ min: 0, max: 100, now: Math.min(progress, 100) }}
        style={styles.track}
      >
        <TrivonaView style={[styles.bar, { width: `${Math.min(progress, 100)}%` }]} />
      </TrivonaView>
      <TrivonaView style={styles.root} onLayout={following.onWindowLayout}>
        <TrivonaScrollView
          ref={following.scroller}
          scrollEventThrottle={32}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: following.room }}
          onScroll={following.onScroll}
          onContentSizeChange={following.follow}
        >
          <TrivonaView style={styles.talk} onLayout={following.onTalkLayout}>
            {bubbles.map((bubble, place) => (
              <ChatBubble
                key={bubble.id}
                bubble={bubble}
                face={face}
                showsFace={place === bubbles.length - 1 ? Boolean(asked) : bubbles[place + 1].isUser}
              />
            ))}
            {!asked && (
              <TrainerRow showsFace face={face}>
                <TypingDots />
              </TrainerRow>
            )}
          </TrivonaView>
        </TrivonaScrollView>
        {asked && <AnswerPanel key={bubbles.length} chat={chat} onHeight={setPanel} />}
      </TrivonaView>
    </TrivonaView>
  );
}
