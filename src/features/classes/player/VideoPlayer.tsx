import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../i18n';
import { currentAppState, watchAppState } from '../../../platform/appState';
import { Video } from '../../../platform/Video';
import type { VideoHandle } from '../../../platform/Video.types';
import { useWindowSize } from '../../../platform/window';
import { ModalContainer, Responsive, TrivonaPressable, TrivonaView } from '../../../ui';
import { VideoFailure } from '../../../widgets/workouts/VideoFailure';
import { ExitConfirmation } from './ExitConfirmation';
import { PlayerControls, TopRow } from './PlayerControls';
import { ProgressBar } from './ProgressBar';

const { rh, rw } = Responsive;
const START_DELAY = 500;
const CONTROLS_TIME = 2000;
/** Milliseconds after which a video that hasn't loaded counts as failed. It may still arrive. */
const PATIENCE = 30_000;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.6)', pointerEvents: 'none' },
  controls: { justifyContent: 'space-between', paddingVertical: rh(12), pointerEvents: 'box-none' },
});

interface VideoPlayerProps {
  orientation: 'landscape' | 'portrait';
  onToggleOrientation: () => void;
  videoUrl?: string;
  /** Seconds per skip. */
  ss: number;
  /** The class has ended. The video is removed until the user touches the screen to watch it again. */
  finished: boolean;
  onEnd: () => void;
  hideFinishButton: () => void;
  onPressLater: () => void;
  onPressFinished: () => void;
}

/** The video of a class. A touch shows or hides its controls. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { videoUrl, ss, finished, orientation } = props;
  const window = useWindowSize();
  const insets = useSafeAreaInsets();
  const video = useRef<VideoHandle>(null);
  const [isLoaded, setLoaded] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  const [isAway, setAway] = useState(false);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);
  /** "brief": they go by themselves once the video has played for a while. */
  const [controls, setControls] = useState<'shown' | 'brief' | 'hidden'>('shown');
  /** Whether the user is moving the position handle. Meanwhile the video stands. */
  const [isDragging, setDragging] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  /** Changes with each attempt to load the video. `startAt` is the second at which it goes on. */
  const [attempt, setAttempt] = useState({ count: 0, startAt: 0 });
  // A browser would go on playing in the background.
  useEffect(
    () => watchAppState(currentAppState(), { onLeave: () => setAway(true), onReturn: () => setAway(false) }),
    [],
  );

  useEffect(() => {
    if (isLoaded || hasFailed || finished) return undefined;
    const timer = setTimeout(() => setFailed(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoaded, hasFailed, finished]);

  const isRunning = isPlaying && !isDragging;
  useEffect(() => {
    if (controls !== 'brief' || !isRunning) return undefined;
    const timer = setTimeout(() => setControls('hidden'), CONTROLS_TIME);
    return () => clearTimeout(timer);
  }, [controls, isRunning]);

  const tryAgain = () => {
    setLoaded(false);
    setFailed(false);
    setAttempt({ count: attempt.count + 1, startAt: currentTime });
  };
  const handlePlayPause = () => {
    setPlaying(!isPlaying);
    setControls(isPlaying ? 'shown' : 'brief');
  };
  const seek = (time: number) => {
    const inside = Math.min(Math.max(time, 0), duration);
    video.current?.seek(inside);
    setCurrentTime(inside);
  };
  const end = () => {
    setPlaying(false);
    setControls('hidden');
    props.onEnd();
  };
  const touch = () => {
    if (!finished) return setControls(controls === 'hidden' ? 'shown' : 'hidden');
    setLoaded(false);
    setAttempt({ count: attempt.count + 1, startAt: 0 });
    props.hideFinishButton();
  };
  const stay = () => setLeaving(false);

  const isMissing = hasFailed || !videoUrl;
  const hasOverlay = (controls !== 'hidden' || isMissing) && !finished;
  const margin = rw(orientation === 'landscape' ? 24 : 12) + Math.max(insets.left, insets.right);
  return (
    <TrivonaView style={styles.screen}>
      {Boolean(videoUrl) && !finished && (
        <Video
          key={attempt.count}
          ref={video}
          source={videoUrl ?? ''}
          startAt={attempt.startAt}
          isPlaying={isRunning && !isAway}
          isMuted={false}
          loops={false}
          fit="contain"
          style={styles.fill}
          onLoad={(info) => {
            setLoaded(true);
            setFailed(false);
            // The handle may have gone with the failed video while it was held.
            setDragging(false);
            setTimeout(() => {
              setDuration(info.duration);
              setCurrentTime(attempt.startAt);
              setPlaying(true);
            }, START_DELAY);
          }}
          onProgress={(progress) => setCurrentTime(progress.currentTime)}
          onBuffer={setWaiting}
          onEnd={end}
          onError={() => {
            setPlaying(false);
            setFailed(true);
          }}
        />
      )}
      {hasOverlay && <TrivonaView style={[styles.fill, styles.shade]} />}
      {(!isMissing || finished) && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate(finished ? 'LiveClasses.video.again' : 'LiveClasses.video.controls')}
          style={styles.fill}
          onPress={touch}
        />
      )}
      {hasOverlay && (
        <TrivonaView style={[styles.fill, styles.controls, { paddingHorizontal: margin }]}>
          <TopRow
            orientation={orientation}
            onToggleOrientation={props.onToggleOrientation}
            onPressFinish={() => setLeaving(true)}
          />
          {isMissing ? (
            <VideoFailure onRetry={videoUrl ? tryAgain : undefined} />
          ) : (
            <>
              <PlayerControls
                playing={isPlaying}
                loading={!isLoaded || isWaiting}
                onPlayPause={handlePlayPause}
                skipBackwards={() => seek(currentTime - ss)}
                skipForwards={() => seek(currentTime + ss)}
              />
              <ProgressBar
                currentTime={currentTime}
                duration={duration}
                width={window.width - 2 * margin}
                onSlideStart={() => setDragging(true)}
                onSlideComplete={({ seekTime }) => {
                  seek(seekTime);
                  setDragging(false);
                }}
              />
            </>
          )}
        </TrivonaView>
      )}
      <ModalContainer
        active={isLeaving}
        // The window's own orientation: the button that changes `orientation` doesn't exist in browsers.
        orientation={window.width > window.height ? 'landscape' : 'portrait'}
        onClose={stay}
        content={
          <ExitConfirmation
            onPressLater={() => {
              props.onPressLater();
              stay();
            }}
            onPressFinished={() => {
              stay();
              props.onPressFinished();
            }}
          />
        }
      />
    </TrivonaView>
  );
}
