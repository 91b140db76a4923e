/*
 * Shows a white sheet that fills the window, with a header and content that scrolls unless the
 * caller turns that off. `PageSheetModal` decides whether the window exists, `Sheet` lays out its
 * inside and runs the hooks, and `Header` picks one of two headers. The ways to close lead to
 * `togglePopup`, and the parent answers by making `show` false; only the arrow of the regular
 * header goes to `onBack` instead.
 */
import { type ReactNode, type Ref, use } from 'react';
import {
  Animated,
  type ScrollView,
  StatusBar,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MODALS_HEADER_TYPES, type ModalHeaderType } from '../assets/modals';
import { ActionBtn } from '../components/ActionBtn';
import { Loading } from '../components/Loading';
import { rh, rw } from '../Responsive';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { RegularHeader, SwipeDownHeader } from './SheetHeaders';
import { useSwipeAway } from './useSwipeAway';
import { OwnerContext, Window } from './Window';

/**
 * How far the sheet lies over the grey edge, and the radius of that edge's corners. Of its height
 * of `rh(20)`, the negative margin hides `rh(10)` and leaves `rh(10)` in sight.
 */
const BEHIND = 10;

const styles = StyleSheet.create({
  /** Beside the sheet, touches reach the backdrop. */
  window: { flex: 1, pointerEvents: 'box-none' },
  behind: {
    height: rh(20),
    marginHorizontal: rw(16),
    marginBottom: -rh(BEHIND),
    borderTopStartRadius: rw(BEHIND),
    borderTopEndRadius: rw(BEHIND),
    backgroundColor: '#757575',
  },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: rw(10),
    borderTopEndRadius: rw(10),
    backgroundColor: '#fff',
  },
  scroll: { flexGrow: 1 },
  floating: {
    position: 'absolute',
    alignSelf: 'center',
    width: rw(350),
    borderRadius: rw(10),
  },
  floatingButton: { borderRadius: rw(10) },
});

export interface PageSheetModalProps {
  /** Visible while true. The sheet never closes itself. */
  show?: boolean;
  /**
   * Called by the cross or the arrow down, the back key, a touch on the backdrop and a swipe down.
   */
  togglePopup?: () => void;
  title?: string;
  /** Above the title, with the swipe-down header. */
  subTitle?: string;
  /**
   * Regular if left out. Any other value than the regular one gives the swipe-down header.
   */
  headerType?: ModalHeaderType;
  /** False removes the whole regular header, not only its icon. */
  withBackIcon?: boolean;
  /** The regular header has an arrow, which calls `onBack`, in place of the cross. */
  back?: boolean;
  /**
   * Only for the arrow that `back` puts in the header. The back key still calls `togglePopup`.
   */
  onBack?: () => void;
  headerContainerStyle?: StyleProp<ViewStyle>;
  backArrowContainer?: StyleProp<ViewStyle>;
  loading?: boolean;
  /** A grey edge above the sheet, as if the screen before it lay behind. */
  previousScreenBar?: boolean;
  /**
   * Puts the children straight into the sheet, for content that scrolls by itself. `scrollViewRef`
   * is then not attached to anything.
   */
  disabledScrollView?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  /**
   * The button lies over the lower end of the content. No space is added for it, so the content
   * has to leave some.
   */
  withFloatButton?: boolean;
  floatButtonTitle?: string;
  floatButtonAction?: () => void;
  children?: ReactNode;
}

/** A sheet as high as the window. */
export function PageSheetModal(props: PageSheetModalProps) {
  const { show, title, togglePopup } = props;
  // Closing unmounts everything inside, so the scroll position and the children's state are lost.
  // Hooks belong in `Sheet`, below this early return.
  if (!show) return null;
  return (
    <Window
      isUnderBars
      motion="slide"
      backdrop="#000"
      label={title}
      onBackKey={togglePopup}
      onBackdropPress={togglePopup}
    >
      <Sheet {...props} />
    </Window>
  );
}

function Header(props: PageSheetModalProps) {
  const { headerType = MODALS_HEADER_TYPES.REGULAR, back, onBack, togglePopup, title } = props;
  // Comes before the check of `withBackIcon`, so the swipe-down header stays even if that is
  // false.
  if (headerType !== MODALS_HEADER_TYPES.REGULAR)
    return <SwipeDownHeader title={title} subTitle={props.subTitle} onSwipeDownBtnPress={togglePopup} />;
  // Only false counts: if the property is left out, the header and its button remain.
  if (props.withBackIcon === false) return null;
  return (
    <RegularHeader
      title={title}
      back={back}
      headerContainerStyle={props.headerContainerStyle}
      backArrowContainer={props.backArrowContainer}
      onCloseBtnPress={back ? onBack : togglePopup}
    />
  );
}

function Sheet(props: PageSheetModalProps) {
  // The window reaches under the phone's bars. `top` pads the outer view, which leaves the
  // backdrop in sight there, while `bottom` pads the sheet itself, so that its white runs on to
  // the lower edge.
  const { top, bottom } = useSafeAreaInsets();
  // Handlers and style go to the outermost view, so the grey edge moves along with the sheet.
  const swipe = useSwipeAway({ direction: 'down', onSwipe: props.togglePopup, distance: 25, start: 20 });
  // Without a context the sheet counts as open. Once `isOpen` is false, the `StatusBar` unmounts,
  // and the bar returns to the style set elsewhere.
  const isOpen = use(OwnerContext)?.isOpen !== false;
  return (
    <Animated.View {...swipe.panHandlers} style={[styles.window, { paddingTop: top }, swipe.style]}>
      {/* The phone's status bar lies on the black above the sheet. */}
      {isOpen && <StatusBar animated barStyle="light-content" />}
      {props.previousScreenBar && <View style={styles.behind} />}
      <Loading active={props.loading} />
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <Header {...props} />
        {props.disabledScrollView ? (
          props.children
        ) : (
          <TrivonaScrollView
            ref={props.scrollViewRef}
            bounces={false}
            overScrollMode="never"
            keyboardShouldPersistTaps="always"
            contentContainerStyle={styles.scroll}
          >
            {props.children}
          </TrivonaScrollView>
        )}
        {props.withFloatButton && (
          <ActionBtn
            native
            text={props.floatButtonTitle}
            containerStyle={[styles.floating, { bottom: bottom + rh(30) }]}
            style={styles.floatingButton}
            onPress={props.floatButtonAction}
          />
        )}
      </View>
    </Animated.View>
  );
}
