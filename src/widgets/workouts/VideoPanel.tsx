import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { device } from '../../platform/device';
import { Video } from '../../platform/Video';
import type { VideoFit, VideoInfo } from '../../platform/Video.types';
import { State } from '../../store/state';
import {
  AppColors,
  ImageWithCaching,
  Responsive,
  Shade,
  TrivonaLoading,
  TrivonaPressable,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import { PauseOverView } from './PauseOverView';
import { useVideoPanel, VIDEO_STATES } from './useVideoPanel';

export interface VideoPanelProps {
  /** An address, or a path on the content host. */
  video?: string | null;
  /** Shown until the video plays, and if there is none. */
  thumb?: string | null;
  /** With a picture and without `auto_play`: 0 begins with the picture, 1 with the video standing still. */
  init_state?: 0 | 1;
  auto_play?: boolean;
  /** Pauses the video, whatever the user has touched. */
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  resizeMode?: VideoFit;
  backgroundColor?: string;
  borderRadius?: number;
  /** Darkens the upper and lower edge, so that text there can be read. */
  withGradient?: boolean;
  hidePlayIcon?: boolean;
  /** The panel is the preview of a card: nothing on it can be pressed. */
  preview?: boolean;
  /** Starts at the first second, but only on Android phones that use the `MediaPlayer`. */
  showPreview?: boolean;
  playIconStyle?: { fontSize?: number };
  onLoad?: (info: VideoInfo) => void;
  onProgress?: (progress: { currentTime: number }) => void;
  /** Called when the video can't be played, not even from its original address. */
  onFail?: () => void;
  /** Called after each touch that plays or pauses the video. */
  pauseOnPress?: () => void;
  /** Called before a touch pauses the video. */
  pauseTimer?: () => void;
  /** Called after a touch on the pause overlay. */
  resumeTimer?: () => void;
  displayPauseOverView?: boolean;
  setDisplayPauseOverView?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the video or the picture. */
  children?: ReactNode;
}

const { rf } = Responsive;

const PLAY_ICON = 70;
const SHADE = ['#00000091', '#00000000', '#00000091'] as const;

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  whole: { flex: 1 },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  throughOnly: { pointerEvents: 'box-none' },
  play: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, .4)' },
});

const Picture = ({ thumb }: { thumb?: string | null }) =>
  thumb ? <ImageWithCaching source={thumb} resizeMode="contain" withoutDefault style={styles.fill} /> : null;

function Panel(props: VideoPanelProps) {
  const { video, thumb, backgroundColor = '#000', borderRadius, resizeMode = 'stretch', children } = props;
  const { state, path, isLoading, isPlaying, isStill, toggle, play, resume, playFromAfar } =
    useVideoPanel(props);
  const [isDrawn, setDrawn] = useState(false);
  const isCompatible = device.platform === 'android' && State.getVideoPlayerType() === 'MediaPlayer';
  const isVideoShown = !isLoading && state !== VIDEO_STATES.THUMBNAIL && path;
  const iconSize = rf(props.playIconStyle?.fontSize ?? PLAY_ICON);
  // A picture can't be played, but the play button also resumes what the caller has paused.
  const isHeld = video ? props.paused || state === VIDEO_STATES.READY : props.paused && props.pauseOnPress;
  const hasPlayIcon =
    !isLoading && isHeld && !(props.preview || props.hidePlayIcon || props.displayPauseOverView);
  return (
    <TrivonaView style={[styles.panel, { backgroundColor, borderRadius }, props.style ?? styles.whole]}>
      {isLoading && (
        <TrivonaView style={styles.middle}>
          <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />
        </TrivonaView>
      )}
      {isVideoShown ? (
        // A touch on the children also counts for the video, but they can't be inside a control. So screen readers
        // don't see this one.
        <TrivonaPressable accessible={false} focusable={false} style={styles.fill} onPress={toggle}>
          <Video
            source={path}
            isPlaying={isPlaying}
            isStill={isStill}
            isMuted={props.muted}
            loops={props.loop}
            fit={resizeMode}
            isCompatible={isCompatible || Boolean(borderRadius)}
            startAt={isCompatible && props.showPreview ? 1 : undefined}
            style={styles.fill}
            onLoad={(info) => {
              setDrawn(true);
              props.onLoad?.(info);
            }}
            onProgress={props.onProgress}
            onError={playFromAfar}
          />
          {!isDrawn && <Picture thumb={thumb} />}
          {!props.preview && (
            <TrivonaPressable
              accessibilityRole="button"
              accessibilityLabel={translate(isPlaying ? 'video.pause' : 'video.play')}
              style={styles.fill}
              onPress={toggle}
            />
          )}
          {children}
          {props.withGradient && <Shade colors={SHADE} style={styles.fill} />}
        </TrivonaPressable>
      ) : (
        !isLoading && (
          <>
            <Picture thumb={thumb} />
            {children}
          </>
        )
      )}
      {hasPlayIcon && (
        <TrivonaView style={[styles.middle, styles.throughOnly]}>
          <FadingButton
            accessibilityLabel={
              video ? translate('video.play') : translate('WorkoutOverViewEndButton.play', true)
            }
            style={[styles.play, { width: iconSize, height: iconSize, borderRadius: iconSize / 2 }]}
            onPress={play}
          >
            <SVG.PlayMedia width={iconSize / 2} height={iconSize / 2} fill="#fff" />
          </FadingButton>
        </TrivonaView>
      )}
      {props.displayPauseOverView && <PauseOverView onPress={resume} />}
    </TrivonaView>
  );
}

const pictureOf = (thumb?: string | null) => (thumb && thumb !== 'undefined' ? thumb : undefined);

/**
 * Shows an exercise: its video, loaded once and kept on the phone, or its picture.
 *
 *     <VideoPanel video={element.video} thumb={element.image} auto_play style={styles.video} />
 *
 * Without a `style` it fills its parent. A touch pauses and resumes it. Which video and picture suit the
 * user is up to the caller (`selectGenderMedia`). A panel whose video goes away begins anew with the picture.
 */
export const VideoPanel = memo((props: VideoPanelProps) => (
  <Panel key={props.video ? 'video' : 'picture'} {...props} thumb={pictureOf(props.thumb)} />
));
