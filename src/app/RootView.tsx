import { createContext, type ReactNode, useMemo } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '../platform/device';
import { useKeyboardHeight } from '../platform/keyboard';
import { AppColors, TrivonaView } from '../ui/basics';

const isIOS = Platform.OS === 'ios';
const BLACK = '#000';

/** The colour behind the screens, which also shows under the phone's own bars. */
function colorOf(route?: string): string {
  // In a browser, the page itself shows a picture until the first screen is there.
  if (!route && device.isBrowser) return 'transparent';
  if (!route || route === 'Home') return AppColors.pumpkinOrange;
  if (route === 'Element' || route === 'SessionPlayer') return BLACK;
  return isIOS ? '#fff' : AppColors.newDesignBackgroundColor;
}

const NONE = { paddingTop: 0, paddingBottom: 0 };

/**
 * Room for the phone's own bars. Some screens fill the whole display, on iOS also the first one, which has no `route`
 * yet.
 */
function paddingOf(route: string | undefined, { top, bottom }: EdgeInsets) {
  if (route === 'Intro') return NONE;
  // Android's own bars lie over the app, and only the intro may reach under them.
  if (!isIOS) return { paddingTop: top, paddingBottom: bottom };
  if (!route || route === 'RamadanSettings' || (bottom && route === 'SessionPlayer')) return NONE;
  const ofIPad = bottom ? 21 : 22;
  return { paddingTop: top, paddingBottom: device.model === 'iPad' ? ofIPad : bottom };
}

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The insets of the phone's own bars, for windows: they fill the whole root view and reach under the bars. */
export const PhoneInsets = createContext<EdgeInsets | null>(null);

interface RootViewProps {
  route?: string;
  children: ReactNode;
}

/**
 * Keeps the screens clear of the phone's own bars. On Android, where the app reaches under the bars, the system doesn't
 * make it smaller for the keyboard, so this does.
 */
export function RootView({ route, children }: RootViewProps) {
  const bars = useSafeAreaInsets();
  const keyboard = useKeyboardHeight(Platform.OS === 'android');
  const insets = useMemo(() => (keyboard ? { ...bars, bottom: 0 } : bars), [keyboard, bars]);
  const aboveKeyboard = keyboard > 0 && { marginBottom: keyboard + bars.bottom };
  const padding = paddingOf(route, insets);
  const backgroundColor = colorOf(route);
  const isDark = backgroundColor === BLACK && !isIOS;
  // The part of the bars that the padding leaves to the screens.
  const top = Math.max(0, insets.top - padding.paddingTop);
  const bottom = Math.max(0, insets.bottom - padding.paddingBottom);
  // Memoized: every screen reads the insets, and most route changes leave them as they are.
  const inside = useMemo(() => ({ ...insets, top, bottom }), [insets, top, bottom]);
  return (
    <TrivonaView style={[styles.root, padding, aboveKeyboard, { backgroundColor }]}>
      <StatusBar animated barStyle={isDark ? 'light-content' : 'dark-content'} />
      <PhoneInsets value={insets}>
        <SafeAreaInsetsContext value={inside}>{children}</SafeAreaInsetsContext>
      </PhoneInsets>
    </TrivonaView>
  );
}
