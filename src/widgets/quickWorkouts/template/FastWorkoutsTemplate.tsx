import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useWindowSize } from '../../../platform/window';
import { Responsive, TrivonaScrollView, TrivonaView } from '../../../ui';
import { ConfirmationSheet } from '../../popups/ConfirmationSheet';
import { Header } from './Header';
import { ParallaxCoverImage } from './ParallaxCoverImage';

const { rh, rw } = Responsive;
/** The cover's share of the window's height. */
const COVER = 1 / 4;
const BAND = { height: rh(30), overlap: rh(15) };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: BAND.height,
    borderTopStartRadius: rw(20),
    borderTopEndRadius: rw(20),
    backgroundColor: '#fff',
  },
  end: { height: rh(80) },
});

interface FastWorkoutsTemplateProps {
  /** An address. */
  coverImage?: string;
  /** False while the content is loading. */
  didLoadImage?: boolean;
  /** Shown in the header once the cover has scrolled away. */
  stickyTitle?: string;
  onPressBack?: () => void;
  /** Shows a button to leave the challenge, which asks for confirmation first. */
  showFinishChallangeButton?: boolean;
  leftHeaderButtonTitle?: string;
  onPressContinueFinish?: () => void;
  isFree?: boolean;
  showCoverLock?: boolean;
  scrollEnabled?: boolean;
  /** The content begins with round corners over the cover's lower edge. */
  withTopCorners?: boolean;
  /** The style of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page of a quick-workout card, a challenge or a class: its cover at the top, and the content over that. */
export function FastWorkoutsTemplate(props: FastWorkoutsTemplateProps) {
  const { withTopCorners = true } = props;
  const cover = useWindowSize().height * COVER;
  const [y] = useState(() => new Animated.Value(0));
  const [isOverContent, setOverContent] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const stay = () => setLeaving(false);
  return (
    <TrivonaView style={styles.screen}>
      <TrivonaScrollView
        scrollEnabled={props.scrollEnabled}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          y.setValue(contentOffset.y);
          setOverContent(contentOffset.y > cover);
        }}
        contentContainerStyle={props.style}
      >
        <ParallaxCoverImage
          y={y}
          source={props.coverImage}
          height={cover}
          didLoadImage={props.didLoadImage}
        />
        {withTopCorners && <TrivonaView style={[styles.band, { top: cover - BAND.overlap }]} />}
        <TrivonaView style={{ height: cover }} />
        {props.children}
        <TrivonaView style={styles.end} />
      </TrivonaScrollView>
      <Header
        isOverContent={isOverContent}
        stickyTitle={props.stickyTitle}
        leftButtonTitle={props.leftHeaderButtonTitle}
        onPressHeaderLeft={() => setLeaving(true)}
        onPressBack={props.onPressBack}
        showFinishChallangeButton={props.showFinishChallangeButton}
        isFree={props.isFree}
        isLocked={props.showCoverLock}
      />
      <ConfirmationSheet
        show={isLeaving}
        onClose={stay}
        isDestructive
        isGenderTranslate
        emoji="🤔"
        title="FastWorkouts.confirmationPopup.title"
        subtitle="FastWorkouts.announcementPopup.subTitle"
        positiveText="FastWorkouts.announcementPopup.button.positive"
        onPositive={() => {
          stay();
          props.onPressContinueFinish?.();
        }}
        negativeText="FastWorkouts.announcementPopup.button.negative"
      />
    </TrivonaView>
  );
}
