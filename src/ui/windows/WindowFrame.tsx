/*
 * Draws one open window: its backdrop, a touch area behind the content, and the content, padded
 * for the phone's bars and lifted by the keyboard's height. One animated value runs to 1 on
 * opening and back to 0 on closing, and the end of that second run takes the window off the list.
 * The content finds this window as its owner in `OwnerContext`, so a window opened inside it takes
 * over its layer by default and closes along with it.
 */
import { memo, use, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { windowSize } from '../../platform/window';
import { useNativeDriver } from './animations';
import { Covered } from './Covered';
import { COMING, type OpenWindow, removeWindow } from './openWindows';
import { Shield } from './Shield';
import { useEntered } from './useEntered';
import { OwnerContext } from './Window';

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0 },
  passing: { pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
  content: { flex: 1, pointerEvents: 'box-none' },
});

const LEAVING = 210;

function useMotion({ id, isOpen, motion = 'fade', ...look }: OpenWindow) {
  // `leavingDuration` counts on closing alone, and 0 is taken as not given, while a `duration` of
  // 0 is kept. With `duration` 300 and nothing else, both ways take 300 ms.
  const duration = (!isOpen && look.leavingDuration) || (look.duration ?? (isOpen ? COMING : LEAVING));
  const [progress] = useState(() => new Animated.Value(motion === 'none' ? 1 : 0));
  useEffect(() => {
    if (motion === 'none') return undefined;
    const run = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    });
    run.start(({ finished }) => {
      // `finished` is false if the run was stopped, as when the window opens again while it is
      // leaving. It has to stay in the list then.
      if (finished && !isOpen) removeWindow(id);
    });
    return () => run.stop();
  }, [id, isOpen, motion, duration, progress]);
  return useMemo(() => {
    // At progress 0.25 and a height of 800, the content lies 600 below its place.
    const way = progress.interpolate({ inputRange: [0, 1], outputRange: [windowSize().height, 0] });
    const slide = { transform: [{ translateY: way }] };
    const fade = { opacity: progress };
    return { backdrop: fade, content: motion === 'slide' ? slide : fade };
  }, [progress, motion]);
}

/**
 * `free` keeps the window clear of the phone's own bars; `left` is what its content still has to keep clear of itself.
 */
function useBars(isUnderBars = false) {
  const bars = use(SafeAreaInsetsContext);
  return useMemo(() => {
    if (!bars || isUnderBars) return { left: bars };
    const { top: paddingTop, bottom: paddingBottom } = bars;
    // What is padded here becomes 0 in the insets passed on. Otherwise content that reads them
    // would keep clear of the bars twice.
    return { free: { paddingTop, paddingBottom }, left: { ...bars, top: 0, bottom: 0 } };
  }, [bars, isUnderBars]);
}

interface WindowFrameProps {
  window: OpenWindow;
  isCovered: boolean;
  /** The height of the keyboard, which the content leaves free. */
  keyboard: number;
}

export const WindowFrame = memo(({ window, isCovered, keyboard }: WindowFrameProps) => {
  const { id, layer, isOpen, backdrop, onBackdropPress, content } = window;
  const isModal = window.isModal !== false;
  const moving = useMotion(window);
  const bars = useBars(window.isUnderBars);
  // The colour goes to the outer view, whose padding lies under the bars. The rest of the style
  // applies inside that padding.
  const { backgroundColor, ...placing } = StyleSheet.flatten(window.style) ?? {};
  const { noteTitle, closer, ...box } = useEntered(window, isCovered);
  const owner = useMemo(() => ({ id, layer, isOpen, noteTitle }), [id, layer, isOpen, noteTitle]);
  return (
    <Covered
      isCovered={isCovered || !isOpen}
      takesFocus={isModal}
      testID={window.testID}
      accessibilityLabel={window.label}
      onAccessibilityEscape={window.onBackKey}
      style={[styles.frame, !isModal && styles.passing, !isOpen && styles.leaving]}
    >
      {backdrop && (
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }, moving.backdrop]} />
      )}
      {onBackdropPress && (
        <Pressable
          accessible={false}
          {...closer}
          tabIndex={-1}
          testID="backdrop"
          style={StyleSheet.absoluteFill}
          onPress={onBackdropPress}
        />
      )}
      <Animated.View
        style={[styles.content, bars.free, { backgroundColor }, moving.content, { marginBottom: keyboard }]}
      >
        <View {...box} style={[styles.content, placing]}>
          <SafeAreaInsetsContext value={bars.left}>
            <OwnerContext value={owner}>{content}</OwnerContext>
          </SafeAreaInsetsContext>
        </View>
      </Animated.View>
      {isModal && isOpen && <Shield />}
    </Covered>
  );
});
