import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Responsive, TrivonaScrollView } from '../../../ui';

const styles = StyleSheet.create({ content: { paddingBottom: Responsive.rh(32) } });

/** The content below a `FadingHeader`. Sets `scroll` to its scroll position, which the header follows. */
export const ChallengeScroll = ({ scroll, children }: { scroll: Animated.Value; children: ReactNode }) => (
  <TrivonaScrollView
    contentContainerStyle={styles.content}
    scrollEventThrottle={16}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], { useNativeDriver: false })}
  >
    {children}
  </TrivonaScrollView>
);
