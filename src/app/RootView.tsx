import { createContext, type ReactNode, useMemo } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '../platform/device';
import { useKeyboardHeight } from '../platform/keyboard';
import { AppColors, TrivonaView } from '../ui/basics';

const isIOS = Platform.OS === 'ios';
const BLACK = '#000';

/** Behind the screens, and beside them where the phone keeps space for itself. */
function colorOf(route?: string): string {
  // The page has its own picture for the time until the first screen is there.
  if (!route && device.isBrowser) return 'transparent';
  if (!route || route === 'Home') return AppColors.pumpkinOrange;
  if (route === 'Element' || route === 'SessionPlayer') return BLACK;
  return isIOS ? '#fff' : AppColors.newDesignBackgroundColor;
}

const NONE = { paddingTop: 0, paddingBottom: 0 };

/** Some screens fill the whole phone, and so does the first one. */
function paddingOf(route: string | undefined, { top, bottom }: EdgeInsets) {
  if (route === 'Intro') return NONE;
  // Android's own bars lie over the app, and no other screen may reach under them.
  if (!isIOS) return { paddingTop: top, paddingBottom: bottom };
  if (!route || route === 'RamadanSettings' || (bottom && route === 'SessionPlayer')) return NONE;
  const ofIPad = bottom ? 21 : 22;
  return { paddingTop: top, paddingBottom: device.model === 'iPad' ? ofIPad : bottom };
}

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The phone's own bars, for what lies under them: windows fill the whole root view. */
export const PhoneInsets = createContext<EdgeInsets | null>(null);

interface RootViewProps {
  route?: string;
  children: ReactNode;
}

/**
 * Keeps the screens clear of the phone's own bars. Android, which lays an app behind its bars, doesn't make it
 * smaller for the keyboard: this does, for all that has no answer to the keyboard of its own.
 */
export function RootView({ route, children }: RootViewProps) {
  const bars = useSafeAreaInsets();
  const keyboard = useKeyboardHeight(Platform.OS === 'android');
  const insets = useMemo(() => (keyboard ? { ...bars, bottom: 0 } : bars), [keyboard, bars]);
  const aboveKeyboard = keyboard > 0 && { marginBottom: keyboard + bars.bottom };
  const padding = paddingOf(route, insets);
  const backgroundColor = colorOf(route);
  const isDark = backgroundColor === BLACK && !isIOS;
  /** What is left for a screen to keep clear of itself. */
  const top = Math.max(0, insets.top - padding.paddingTop);
  const bottom = Math.max(0, insets.bottom - padding.paddingBottom);
  // A new route mostly changes nothing here, and every screen reads it.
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
