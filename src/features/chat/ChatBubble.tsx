/*
 * Draws one message of the chat: the user's on the right in a coloured balloon, the trainer's on
 * the left beside a face and with an optional picture. ChatBubble picks the side from
 * bubble.isUser and wraps either form in Rising, which animates it when it mounts. TrainerRow is
 * exported so that other content can stand in the trainer's place with the same face and spacing.
 */
import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { direction } from '../../platform/direction';
import {
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  useNativeDriver,
} from '../../ui';
import type { Bubble } from './createChat';

const { rh, rw } = Responsive;

// The trainer's bubbles are on the left in every language. Texts keep the direction of their language.
const isRTL = direction.isRightToLeft();
/**
 * The flex ends follow the layout direction: under right-to-left the start is the right edge, so
 * the two values swap.
 */
const LEFT = isRTL ? 'flex-end' : 'flex-start';
const RIGHT = isRTL ? 'flex-start' : 'flex-end';

const text = { ...letters('SemiBold', 15, AppColors.black80), textAlign: 'left' } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: isRTL ? 'row-reverse' : 'row',
    alignItems: 'flex-end',
    alignSelf: LEFT,
    gap: rw(8),
    maxWidth: '88%',
    marginTop: rh(6),
  },
  face: { width: rw(34), height: rw(34), borderRadius: rw(17) },
  hidden: { opacity: 0 },
  balloon: {
    flexShrink: 1,
    gap: rh(8),
    paddingHorizontal: rw(14),
    paddingVertical: rh(9),
    borderRadius: rw(18),
  },
  trainer: { backgroundColor: AppColors.fullwhite },
  user: {
    alignSelf: RIGHT,
    maxWidth: '80%',
    marginTop: rh(10),
    marginBottom: rh(6),
    backgroundColor: AppColors.pumpkinOrange,
  },
  text,
  userText: { ...text, color: AppColors.fullwhite },
  picture: { width: rw(230), height: rw(150), borderRadius: rw(10) },
});

/** Fades in once, from a little below. */
function Rising({ children }: { children: ReactNode }) {
  // Kept in state, because a value created in the render body would fall back to 0 with each
  // render and hide the bubble.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 220, useNativeDriver }).start();
  }, [progress]);
  // Linear in progress: at 0 the bubble is 12 below its place, at 0.5 it is 6 below, at 1 it has
  // arrived.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return <Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>{children}</Animated.View>;
}

interface TrainerRowProps {
  face?: string;
  /** Only the last of several balloons in a row shows the trainer's face. The others leave its space empty. */
  showsFace: boolean;
  children: ReactNode;
}

/**
 * A hidden face is transparent but still laid out, so balloons with and without a face line up.
 */
export const TrainerRow = ({ face, showsFace, children }: TrainerRowProps) => (
  <TrivonaView style={styles.row}>
    <ImageWithCaching source={face} style={[styles.face, !showsFace && styles.hidden]} />
    {children}
  </TrivonaView>
);

interface ChatBubbleProps extends Pick<TrainerRowProps, 'face' | 'showsFace'> {
  bubble: Bubble;
}

/**
 * memo compares props shallowly, so a changed message shows only if it comes as a new bubble
 * object.
 */
export const ChatBubble = memo(({ bubble, ...trainer }: ChatBubbleProps) => (
  <Rising>
    {bubble.isUser ? (
      <TrivonaView style={[styles.balloon, styles.user]}>
        <TrivonaText style={styles.userText}>{bubble.text.trim()}</TrivonaText>
      </TrivonaView>
    ) : (
      <TrainerRow {...trainer}>
        <TrivonaView style={[styles.balloon, styles.trainer]}>
          <TrivonaText style={styles.text}>{bubble.text}</TrivonaText>
          {bubble.image && <ImageWithCaching source={bubble.image} style={styles.picture} />}
        </TrivonaView>
      </TrainerRow>
    )}
  </Rising>
));
