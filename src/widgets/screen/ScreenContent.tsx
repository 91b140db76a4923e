import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from '../../platform/device';
import { useKeyboardHeight } from '../../platform/keyboard';
import { popupStyles, TrivonaRefreshControl, TrivonaScrollView, TrivonaView } from '../../ui';
import { Covered } from '../../ui/windows/Covered';
import type { ScreenProps } from './Screen';

const styles = StyleSheet.create({
  plain: { flex: 1 },
  scroll: { flexGrow: 1 },
  fluid: { paddingHorizontal: 16 },
  withoutPadding: { paddingHorizontal: 0 },
});

/** The keyboard also covers the system bar at the bottom, for which the app has already left room. */
const BELOW = initialWindowMetrics?.insets.bottom ?? 0;

/** The content below the header. While it is locked, it is covered by a veil. */
export function ScreenContent(props: ScreenProps) {
  const { useScrollView = true, fluidHeader, disablePadding, guardScreen, children } = props;
  const { refreshControlColor = '#ff6d38' } = props;
  // On other platforms the whole app makes room for the keyboard.
  const hasKeyboardRoom = device.platform === 'ios' && props.withKeyboardHandle === true;
  // A scroll view makes the room itself, and brings the focused field above the keyboard.
  const keyboard = useKeyboardHeight(hasKeyboardRoom && !useScrollView);
  const padding = fluidHeader && [styles.fluid, disablePadding && styles.withoutPadding];

  // Except on an iPhone, the scroll view lies inside the refresh control. Without the control the content would be
  // mounted again, so it is only disabled. On an iPhone it can't be disabled, and is left out.
  const hasRefreshControl =
    props.refreshEnabled || (props.refreshEnabled === false && device.platform !== 'ios');

  const content = (
    <>
      {guardScreen && (
        <>
          <TrivonaView style={popupStyles.guardedViewTopContentContainer}>
            {props.gaurdedViewContent}
          </TrivonaView>
          <TrivonaView style={popupStyles.guardedView} />
        </>
      )}
      {guardScreen === undefined ? (
        children
      ) : (
        // Keeps keyboards and screen readers from what is under the veil.
        <Covered isCovered={guardScreen} style={useScrollView ? styles.scroll : styles.plain}>
          {guardScreen && props.subHeader}
          {children}
        </Covered>
      )}
      {keyboard > 0 && <TrivonaView testID="keyboardSpace" style={{ height: keyboard - BELOW }} />}
    </>
  );
  if (!useScrollView)
    return <TrivonaView style={[styles.plain, padding, props.style]}>{content}</TrivonaView>;
  return (
    <TrivonaScrollView
      ref={props.scrollRef}
      automaticallyAdjustKeyboardInsets={hasKeyboardRoom}
      contentContainerStyle={[styles.scroll, padding, props.contentContainerStyle]}
      keyboardShouldPersistTaps="handled"
      scrollEnabled={props.scrollEnabled}
      onScroll={props.onScroll}
      scrollEventThrottle={props.scrollEventThrottle}
      refreshControl={
        hasRefreshControl ? (
          <TrivonaRefreshControl
            enabled={props.refreshEnabled}
            refreshing={Boolean(props.refreshEnabled && props.refreshing)}
            onRefresh={props.onRefresh}
            tintColor={refreshControlColor}
            colors={[refreshControlColor]}
          />
        ) : undefined
      }
    >
      {content}
    </TrivonaScrollView>
  );
}
