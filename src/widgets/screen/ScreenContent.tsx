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

/** The keyboard covers the phone's own bar too, which the app keeps clear anyway. */
const BELOW = initialWindowMetrics?.insets.bottom ?? 0;

/** What lies under the header, scrolling or not, with the veil over it while it is locked. */
export function ScreenContent(props: ScreenProps) {
  const { useScrollView = true, fluidHeader, disablePadding, guardScreen, children } = props;
  const { refreshControlColor = '#ff6d38' } = props;
  // Elsewhere the whole app makes room for it.
  const hasKeyboardRoom = device.platform === 'ios' && props.withKeyboardHandle === true;
  // A page that scrolls makes the room itself, and brings the field that is written in above the keyboard.
  const keyboard = useKeyboardHeight(hasKeyboardRoom && !useScrollView);
  const padding = fluidHeader && [styles.fluid, disablePadding && styles.withoutPadding];

  // The scroll view lies in it, so that without it the content would open anew. On an iPhone it lies beside, and can't
  // be switched off.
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
        // Keys and screen readers must not get under the veil either.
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
