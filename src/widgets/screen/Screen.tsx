import { memo, type ReactNode, type Ref } from 'react';
import {
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { State } from '../../store/state';
import {
  Loading,
  PopupContainer,
  type PopupContainerProps,
  popupStyles,
  Responsive,
  SuccessPopup,
  TrivonaView,
} from '../../ui';
import { ScreenContent } from './ScreenContent';
import { StartStrip, type StartStripProps } from './StartStrip';
import { TopHeader, type TopHeaderProps } from './TopHeader';

const { scwidth } = Responsive;

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: '#EEE' },
  fluidHeader: { paddingHorizontal: 16 },
  separator: {
    position: 'absolute',
    bottom: 0,
    end: -16,
    width: scwidth + 16,
    height: 1,
    backgroundColor: '#f3f3f3',
  },
  withoutPadding: { paddingHorizontal: 0 },
});

/** The popup of a screen. To show several, one after the other, change its title and content. */
export interface ScreenPopup
  extends Pick<PopupContainerProps, 'title' | 'label' | 'style' | 'scrollContainerStyle' | 'swipeDirection'> {
  showPopup: boolean;
  togglePopup: () => void;
  content?: ReactNode;
}

export interface ScreenProps extends TopHeaderProps, StartStripProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  withHeader?: boolean;
  /** Shown below the header row. */
  subHeader?: ReactNode;
  /** Header and content take the full width, and each has its own padding. */
  fluidHeader?: boolean;
  /** The colour behind the fluid header. */
  fullHeaderColor?: string;
  headerWithoutBottomBorder?: boolean;
  withHeaderSeprator?: boolean;
  disablePadding?: boolean;
  /** Shows the success banner. The caller has to reset this in `onSuccessFinish`. */
  success?: unknown;
  messageText?: string;
  onSuccessFinish?: () => void;
  /** Shows the busy overlay. */
  active?: boolean;
  disableLoading?: boolean;
  popup?: ScreenPopup;
  /** If false, the content doesn't scroll, and the props for scrolling and refreshing are ignored. */
  useScrollView?: boolean;
  scrollEnabled?: boolean;
  scrollRef?: Ref<ScrollView>;
  onScroll?: ScrollViewProps['onScroll'];
  scrollEventThrottle?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  refreshEnabled?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  refreshControlColor?: string;
  /** Keeps room under the content, so that the last fields can be scrolled above the keyboard. */
  withKeyboardHandle?: boolean;
  /** Locks the content under a veil with `gaurdedViewContent` on it. */
  guardScreen?: boolean;
  gaurdedViewContent?: ReactNode;
  /** The strip with the start button is only shown if both are set. */
  newBoardingLandingABTesting?: boolean;
  showFloatingButton?: boolean;
}

function Header(props: ScreenProps) {
  const { fluidHeader, fullHeaderColor = '#fff', headerWithoutBottomBorder } = props;
  const look = fluidHeader
    ? [styles.fluidHeader, { backgroundColor: fullHeaderColor }]
    : [styles.header, headerWithoutBottomBorder && popupStyles.headerWithoutBottomBorder];
  return (
    <TrivonaView style={look}>
      <TopHeader {...props} />
      {!props.guardScreen && props.subHeader}
      {props.withHeaderSeprator && <TrivonaView style={styles.separator} />}
    </TrivonaView>
  );
}

/**
 * The frame of nearly every screen: header, content, busy overlay, success banner, one popup. It reads the store's busy
 * flags only when it is drawn, so screens that load something use `BusyScreen`.
 */
export const Screen = memo((props: ScreenProps) => {
  const { popup, fluidHeader = false, disablePadding, children } = props;
  return (
    <TrivonaView
      style={[
        fluidHeader ? popupStyles.fluidContainer : popupStyles.container,
        props.style,
        disablePadding && styles.withoutPadding,
      ]}
    >
      {Boolean(props.success) && (
        <SuccessPopup messageText={props.messageText} onSuccessFinish={props.onSuccessFinish} />
      )}
      {!props.disableLoading && (
        <Loading active={Boolean(props.active || State.getBusy() || State.getBusy2())} />
      )}
      {popup?.showPopup && (
        <PopupContainer
          withCorner
          show
          togglePopup={popup.togglePopup}
          title={popup.title}
          label={popup.label}
          style={popup.style}
          scrollContainerStyle={popup.scrollContainerStyle}
          swipeDirection={popup.swipeDirection}
        >
          {popup.content}
        </PopupContainer>
      )}
      {props.withHeader !== false && <Header {...props} />}
      <ScreenContent {...props}>{children}</ScreenContent>
      {props.newBoardingLandingABTesting && props.showFloatingButton && <StartStrip {...props} />}
    </TrivonaView>
  );
});
