import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Keyboard, StyleSheet } from 'react-native';
import { AppColors, generateShadow, Responsive, useNativeDriver } from '../../ui';
import { AnswerInput } from './AnswerInput';
import type { Chat } from './createChat';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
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

/** Where the panel starts to come up, before its height is known. */
const BELOW = rh(320);

interface AnswerPanelProps {
  chat: Chat;
  /** The answer was given: the panel goes down, and accepts no other. */
  isLeaving: boolean;
  /** Called with the height of the conversation that the panel covers. */
  onHeight: (height: number) => void;
}

/** Covers the lower end of the conversation. Each question has a panel of its own. */
export function AnswerPanel({ chat, isLeaving, onHeight }: AnswerPanelProps) {
  const [input] = useState(chat.getInput);
  const [isGone, setGone] = useState(false);
  const [offset] = useState(() => new Animated.Value(BELOW));
  const height = useRef(BELOW);

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(offset, { toValue: 0, easing, duration: 280, useNativeDriver }).start();
  }, [offset]);

  useEffect(() => {
    if (!isLeaving) return;
    Keyboard.dismiss();
    onHeight(0);
    const toValue = height.current + rh(20);
    Animated.timing(offset, { toValue, duration: 180, useNativeDriver }).start(() => setGone(true));
  }, [offset, isLeaving, onHeight]);

  if (!input || isGone) return null;
  return (
    <Animated.View
      style={[
        styles.panel,
        { pointerEvents: isLeaving ? 'none' : 'auto', transform: [{ translateY: offset }] },
      ]}
      onLayout={({ nativeEvent: { layout } }) => {
        height.current = layout.height;
        if (!isLeaving) onHeight(layout.height);
      }}
    >
      <AnswerInput chat={chat} input={input} />
    </Animated.View>
  );
}
