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
  /** Visible while this or `active` is true. The popup never closes itself. */
  show?: boolean;
  active?: boolean;
  /** The name for screen readers if there is no title. */
  label?: string;
  /** Notices wait until the popup has closed. */
  isUndisturbed?: boolean;
  closeOnHardwareback?: boolean;
  /** Called by the back key if `closeOnHardwareback` is false. */
  onHardwareback?: () => void;
  /** Null turns swiping off. */
  swipeDirection?: SwipeDirection | null;
  withHorizontalLine?: boolean;
  /** Without a title: rounds the content's top corners. */
  withCorner?: boolean;
  /** In per cent of the window's height, such as "70%". */
  maxHeight?: string;
  /** Of the scroll view. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around the scroll view. */
  scrollContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  fixedHeight?: number;
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
  /** For content that has its own background and scrolls by itself. */
  disabledScrollView?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  onKeyboardDidShow?: () => void;
  /** Drawn below the content, to make room for the keyboard while it is open. */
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
      isUndisturbed={props.isUndisturbed}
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
      {/* Without the margin, a long popup above a keyboard would reach under the phone's status bar. */}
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
