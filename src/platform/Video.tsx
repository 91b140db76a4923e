import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useState } from 'react';
import { currentAppState, watchAppState } from './appState';
import { VIDEO_FITS, type VideoInfo, type VideoProps } from './Video.types';
import { VideoStill } from './VideoStill';

const SECONDS_BETWEEN_NOTICES = 0.25;

function PlayingVideo(props: VideoProps) {
  const { source, isPlaying, isMuted = true, loops = true, fit = 'cover', startAt } = props;
  const player = useVideoPlayer(source, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.timeUpdateEventInterval = props.onProgress ? SECONDS_BETWEEN_NOTICES : 0;
    if (startAt) created.currentTime = startAt;
  });
  useImperativeHandle(
    props.ref,
    () => ({
      seek: (time) => {
        player.currentTime = time;
      },
    }),
    [player],
  );
  useEffect(() => {
    player.muted = isMuted;
    player.loop = loops;
  }, [player, isMuted, loops]);
  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return undefined;
    }
    player.play();
    // The phone pauses the video in the background and doesn't resume it.
    return watchAppState(currentAppState(), { onReturn: () => player.play() });
  }, [player, isPlaying]);

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
    // iPhones also report this after the error of a video that can't be loaded.
    if (player.status === 'error') return;
    props.onLoad?.({ naturalSize: track?.size ?? { width: 0, height: 0 }, duration });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => {
    if (!props.onEnd) return;
    player.currentTime = 0;
    props.onEnd();
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    props.onBuffer?.(status === 'loading');
    if (error) props.onError?.(error);
  });
  return (
    <VideoView
      player={player}
      style={props.style}
      contentFit={VIDEO_FITS[fit]}
      nativeControls={Boolean(props.withControls)}
      surfaceType={props.isCompatible ? 'textureView' : 'surfaceView'}
    />
  );
}

/**
 * Plays together with the music of other apps and never stops it. With `isStill` only a picture of the video is shown;
 * when that changes, the picture stays until the player has loaded.
 */
export function Video({ isStill, ...props }: VideoProps) {
  const [hasPicture, setPicture] = useState(isStill);
  const load = (info: VideoInfo) => {
    setPicture(false);
    props.onLoad?.(info);
  };
  return (
    <>
      {!isStill && <PlayingVideo {...props} onLoad={load} />}
      {hasPicture && <VideoStill {...props}>{isStill && <PlayingVideo {...props} />}</VideoStill>}
    </>
  );
}
