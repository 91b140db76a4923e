/*
 * Shows a video with its title and summary in a sheet that slides up from the bottom. `VideoPopUp`
 * decides whether the window is there, `Sheet` works out the sizes, and `Player` follows the
 * loading and offers another try after a failure. The swipe, a touch outside the sheet and the
 * back key all end in `leave`, which takes the window away and lets a timer call the owner's
 * `close` later. The owner should therefore not expect `close` at the moment of the touch.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Post } from '../../api/records';
import { windowSize } from '../../platform/window';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaLoading,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  Window,
} from '../../ui';
import { useSwipeAway } from '../../ui/windows/useSwipeAway';
import { VideoFailure } from './VideoFailure';
import { VideoPanel } from './VideoPanel';

export interface VideoPopUpProps {
  video: Partial<Post> & { auto_play?: boolean };
  status: boolean;
  /** Called once the popup has slid away. */
  close: () => void;
  /**
   * The video starts by itself if either this or `video.auto_play` is exactly true.
   */
  auto_play?: boolean;
  /** Has no effect: the whole video is always shown. */
  resizeMode?: string;
  /** By default, and for 0, the height for 16:9. */
  videoHeight?: number;
  /** The width as a multiple of the height; 1 is the full width. */
  ratio?: number;
}

const { rh, rw } = Responsive;

const COMING_MS = 500;
/**
 * Serves both as the length of the slide out and as the wait before `close`. If the two differed,
 * the owner would hear of the end too early or too late.
 */
const LEAVING_MS = 350;

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  // Higher than a low sheet, so that the sheet can also be pulled down from above it.
  area: { minHeight: '50%', maxHeight: '96%', justifyContent: 'flex-end' },
  handle: {
    alignSelf: 'center',
    width: rw(42),
    height: rh(5),
    marginBottom: rh(8),
    borderRadius: rh(3),
    backgroundColor: COLORS.primary.white,
  },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopStartRadius: rw(20),
    borderTopEndRadius: rw(20),
    backgroundColor: COLORS.gray.g50,
  },
  title: {
    ...letters('Bold', 17, COLORS.text.t900),
    paddingHorizontal: rw(24),
    paddingVertical: rh(12),
    textAlign: 'center',
  },
  band: { alignItems: 'center', backgroundColor: '#000' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, .4)',
    pointerEvents: 'none',
  },
  summary: { flexGrow: 0, flexShrink: 1 },
  summaryText: { ...letters('Regular', 15, COLORS.text.t700), padding: rw(16), textAlign: 'center' },
});

type PlayerProps = Pick<VideoPopUpProps, 'video' | 'auto_play'>;

/** The video, with a loading indicator, and a message if it can't be loaded. */
function Player({ video, auto_play }: PlayerProps) {
  // Goes from 'loading' to 'ready' or 'failed', and a retry leads back to 'loading'. While it is
  // 'failed' the video panel isn't rendered, so a retry mounts a new one that loads from the
  // start. `Sheet` uses the link as key, so another video begins with 'loading' too.
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (state === 'failed') return <VideoFailure onRetry={() => setState('loading')} />;
  // With `init_state` 1 the player is drawn even if the video doesn't start by itself. Behind its
  // picture there would be no player, so `onLoad` would not come and the veil would stay. The veil
  // lets touches through to the video.
  return (
    <VideoPanel
      video={video.link}
      thumb={video.thumb}
      init_state={1}
      auto_play={video.auto_play === true || auto_play === true}
      muted={false}
      loop={false}
      resizeMode="contain"
      onLoad={() => setState('ready')}
      onFail={() => setState('failed')}
    >
      {state === 'loading' && (
        <TrivonaView style={styles.veil}>
          <TrivonaLoading size="large" color={COLORS.primary.white} />
        </TrivonaView>
      )}
    </VideoPanel>
  );
}

function Sheet({ onClose, ...props }: VideoPopUpProps & { onClose: () => void }) {
  const { title, summary } = props.video;
  // The inset at the bottom is added to the sheet's padding. The extra space is for a sheet
  // without a summary, since the summary's text has a padding of its own.
  const { bottom } = useSafeAreaInsets();
  const swipe = useSwipeAway({ direction: 'down', onSwipe: onClose });
  // A window 400 wide gives 400 * 9 / 16 = 225. `||` also replaces a height of 0, which `??` would
  // keep.
  const height = props.videoHeight || (windowSize().width * 9) / 16;
  // A missing ratio, 0 and 1 all give the full width. With a height of 225, a ratio of 0.5 gives a
  // width of 112.5, centred in the black band.
  const width = !props.ratio || props.ratio === 1 ? '100%' : height * props.ratio;
  // The area can reach above the sheet, and there it covers the window's backdrop. The pressable
  // fills the area so that a touch on this free part closes the popup as well. It comes first, and
  // so lies beneath the handle and the sheet.
  return (
    <Animated.View {...swipe.panHandlers} style={[styles.area, swipe.style]}>
      <TrivonaPressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      <TrivonaView style={styles.handle} />
      <TrivonaView style={[styles.sheet, { paddingBottom: bottom + (summary ? 0 : rh(16)) }]}>
        {Boolean(title) && (
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {title}
          </TrivonaText>
        )}
        <TrivonaView style={styles.band}>
          <TrivonaView style={{ width, height }}>
            <Player key={props.video.link} video={props.video} auto_play={props.auto_play} />
          </TrivonaView>
        </TrivonaView>
        {Boolean(summary) && (
          <TrivonaScrollView style={styles.summary}>
            <TrivonaText style={styles.summaryText}>{summary}</TrivonaText>
          </TrivonaScrollView>
        )}
      </TrivonaView>
    </Animated.View>
  );
}

/** Plays a video in a sheet over the screen. */
export function VideoPopUp(props: VideoPopUpProps) {
  const { video, status, close } = props;
  // Nothing sets this back to false, so a popup that has left stays hidden until its owner mounts
  // it anew.
  const [isLeaving, setLeaving] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once
  useEffect(() => {
    if (!isLeaving) return undefined;
    // Calls the `close` of the render in which leaving began: a new function passed meanwhile
    // doesn't start the wait again. The cleanup stops the timer if the owner removes the popup
    // first.
    const timer = setTimeout(close, LEAVING_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  // This return has to stay below the hooks, which must run in the same order in each render.
  if (!status || isLeaving) return null;
  const leave = () => setLeaving(true);
  return (
    <Window
      isUnderBars
      motion="slide"
      duration={COMING_MS}
      leavingDuration={LEAVING_MS}
      backdrop="rgba(0, 0, 0, .5)"
      label={video.title}
      style={styles.window}
      onBackdropPress={leave}
      onBackKey={leave}
    >
      <Sheet {...props} onClose={leave} />
    </Window>
  );
}
