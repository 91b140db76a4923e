import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import {
  Animated,
  Keyboard,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { services } from '../../runtime/services';
import { Loading } from '../components/Loading';
import { calcHeightFromPercentage } from '../Responsive';
import type { SwipeDirection } from '../scrolling/heldTouch';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { FailPopup } from './FailPopup';
import { PopupHeader, type PopupHeaderProps } from './PopupHeader';
import { PopupRoundButton, type PopupRoundButtonProps } from './PopupRoundButton';
import { popupContainerStyles as styles } from './popupContainerStyles';
import { useSwipeAway } from './useSwipeAway';
import { Window } from './Window';

export interface PopupContainerProps extends Omit<PopupHeaderProps, 'children'>, PopupRoundButtonProps {
  /** In sight while this or `active` is true. It never closes itself. */
  show?: boolean;
  active?: boolean;
  /** What screen readers call a popup without a title. */
  label?: string;
  closeOnHardwareback?: boolean;
  /** What the back key does where it doesn't close. */
  onHardwareback?: () => void;
  /** Null turns swiping off. */
  swipeDirection?: SwipeDirection | null;
  withHorizontalLine?: boolean;
  /** Without a title: rounds the content's top corners. */
  withCorner?: boolean;
  /** Of the window's height, as "70%". */
  maxHeight?: string;
  /** Of the scroll view. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around it. */
  scrollContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  fixedHeight?: number;
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
  /** The content stands for itself: it has its own background and scrolls itself. */
  disabledScrollView?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  onKeyboardDidShow?: () => void;
  /** Makes room under the content while the keyboard is open. */
  keyboardReplacer?: ReactNode;
  busy?: boolean;
  errorMessage?: string | null;
  setErrorMessage?: (message: null) => void;
  onFailFinish?: () => void;
  failAppearTime?: number;
  children?: ReactNode;
}

/** The standard popup at the bottom edge. */
export function PopupContainer(props: PopupContainerProps) {
  const { show, active, closeOnHardwareback = true, onHardwareback, togglePopup } = props;
  if (!show && !active) return null;
  return (
    <Window
      isUnderBars
      motion="slide"
      backdrop="rgba(0, 0, 0, .5)"
      label={props.title || props.label}
      style={styles.window}
      onBackdropPress={togglePopup}
      onBackKey={closeOnHardwareback ? togglePopup : onHardwareback}
    >
      <Panel {...props} />
    </Window>
  );
}

function useKeyboardNotice(onShow?: () => void): void {
  const latest = useRef(onShow);
  useEffect(() => {
    latest.current = onShow;
  });
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => latest.current?.());
    return () => subscription.remove();
  }, []);
}

function Panel(props: PopupContainerProps) {
  const { title, withCorner, disabledScrollView, errorMessage, maxHeight = '70%' } = props;
  const { top, bottom } = useSafeAreaInsets();
  const { swipeDirection = 'down', togglePopup } = props;
  const swipe = useSwipeAway({ direction: swipeDirection, onSwipe: togglePopup });
  useKeyboardNotice(props.onKeyboardDidShow);
  const corners = withCorner && !title && styles.corners;
  const roundButton = <PopupRoundButton {...props} />;
  const hasBand = !title && Boolean(props.withCloseIcon || props.withBackIcon);
  const finishError = () => {
    try {
      props.setErrorMessage?.(null);
      props.onFailFinish?.();
    } catch (error) {
      services.SentryManager.logError(error);
    }
  };
  return (
    <>
      {Boolean(errorMessage) && (
        <FailPopup
          messageText={errorMessage ?? ''}
          apearTime={props.failAppearTime ?? 3000}
          style={styles.banner}
          onFailFinish={finishError}
        />
      )}
      <Loading active={props.busy} />
      {/* Above a keyboard a long one would reach under the phone's upper bar. */}
      <Animated.View {...swipe.panHandlers} style={[styles.panel, { marginTop: top }, swipe.style]}>
        {props.withHorizontalLine !== false && <View style={styles.handle} />}
        {Boolean(title) && <PopupHeader {...props}>{roundButton}</PopupHeader>}
        <View
          style={[
            styles.content,
            { maxHeight: calcHeightFromPercentage(Number.parseInt(maxHeight, 10)) },
            corners,
            props.scrollContainerStyle,
          ]}
        >
          {hasBand && <View style={styles.band}>{roundButton}</View>}
          {disabledScrollView ? (
            props.children
          ) : (
            <TrivonaScrollView
              ref={props.scrollViewRef}
              bounces={false}
              overScrollMode="never"
              removeClippedSubviews
              keyboardShouldPersistTaps={props.keyboardShouldPersistTaps ?? 'never'}
              scrollEnabled={props.scrollEnabled}
              showsVerticalScrollIndicator={props.showsVerticalScrollIndicator}
              style={[
                styles.scroll,
                !hasBand && corners,
                props.style,
                props.fixedHeight !== undefined && { height: props.fixedHeight },
              ]}
              contentContainerStyle={props.contentContainerStyle}
            >
              {props.children}
            </TrivonaScrollView>
          )}
          {props.keyboardReplacer}
        </View>
        {bottom > 0 && <View style={[styles.edge, { height: bottom }]} />}
      </Animated.View>
    </>
  );
}
