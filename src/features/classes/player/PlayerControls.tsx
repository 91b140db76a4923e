import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { device } from '../../../platform/device';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rw } = Responsive;
const PLAY = rw(45);
const SKIP = rw(22);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  finish: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: 40,
    paddingHorizontal: rw(14),
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
  finishText: letters('Bold', 14, '#fff'),
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 48, minHeight: 48 },
  middle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  skip: { flexDirection: 'row' },
  second: { marginStart: -SKIP / 2 },
});

interface SkipButtonProps {
  isForward?: boolean;
  onPress: () => void;
}

/** The arrows follow the reading direction: in Arabic, forward is to the left. */
function SkipButton({ isForward, onPress }: SkipButtonProps) {
  const { common } = use(ThemeContext);
  const Arrow = isForward ? SVG.ChevronLeftSVG : SVG.ChevronRightSVG;
  const arrow = <Arrow width={SKIP} height={SKIP} stroke="#fff" style={common.reverse} />;
  return (
    <FadingButton
      accessibilityLabel={translate(isForward ? 'LiveClasses.video.forward' : 'LiveClasses.video.back')}
      style={styles.button}
      onPress={onPress}
    >
      <TrivonaView style={styles.skip}>
        {arrow}
        <TrivonaView style={styles.second}>{arrow}</TrivonaView>
      </TrivonaView>
    </FadingButton>
  );
}

interface TopRowProps {
  orientation: 'landscape' | 'portrait';
  onToggleOrientation: () => void;
  onPressFinish: () => void;
}

export function TopRow({ orientation, onToggleOrientation, onPressFinish }: TopRowProps) {
  const Turn = orientation === 'landscape' ? SVG.CloseVideoFS : SVG.OpenVideoFS;
  return (
    <TrivonaView style={styles.top}>
      <FadingButton style={styles.finish} onPress={onPressFinish}>
        <TrivonaText style={styles.finishText}>{translate('LiveClasses.finishWorkout')}</TrivonaText>
        <SVG.CloseIconSVG width={rw(12)} height={rw(12)} fill="#fff" />
      </FadingButton>
      {/* A web page can't rotate the screen. */}
      {!device.isBrowser && (
        <FadingButton
          accessibilityLabel={translate('LiveClasses.video.turn')}
          style={styles.button}
          onPress={onToggleOrientation}
        >
          <Turn width={rw(24)} height={rw(24)} fill="#fff" />
        </FadingButton>
      )}
    </TrivonaView>
  );
}

interface PlayerControlsProps {
  playing: boolean;
  loading: boolean;
  onPlayPause: () => void;
  skipBackwards: () => void;
  skipForwards: () => void;
}

export function PlayerControls({ playing, loading, onPlayPause, ...skips }: PlayerControlsProps) {
  if (loading) return <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />;
  const PlayIcon = playing ? SVG.PauseSVG : SVG.PlayMedia;
  return (
    <TrivonaView style={styles.middle}>
      <SkipButton onPress={skips.skipBackwards} />
      <FadingButton
        accessibilityLabel={translate(playing ? 'video.pause' : 'video.play')}
        style={styles.button}
        onPress={onPlayPause}
      >
        <PlayIcon width={PLAY} height={PLAY} fill="#fff" />
      </FadingButton>
      <SkipButton isForward onPress={skips.skipForwards} />
    </TrivonaView>
  );
}
