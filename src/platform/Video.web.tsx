import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './Video.types';

export function Video(props: VideoProps) {
  const { source, isPlaying, isMuted = true, loops = true, fit = 'cover', startAt } = props;
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(props.ref, () => ({
    seek: (time) => {
      if (video.current) video.current.currentTime = time;
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new source has to be started too
  useEffect(() => {
    // A browser may refuse to start before the first touch; the touch that comes then starts it.
    if (isPlaying) video.current?.play().catch(() => undefined);
    else video.current?.pause();
  }, [isPlaying, source]);
  return createElement('video', {
    ref: video,
    src: startAt ? `${source}#t=${startAt}` : source,
    muted: isMuted,
    loop: loops,
    playsInline: true,
    preload: 'auto',
    controls: props.withControls,
    'aria-hidden': !props.withControls,
    style: { ...(StyleSheet.flatten(props.style) as object), objectFit: fit === 'stretch' ? 'fill' : fit },
    onLoadedData: ({
      currentTarget: { videoWidth, videoHeight, duration },
    }: {
      currentTarget: HTMLVideoElement;
    }) => props.onLoad?.({ naturalSize: { width: videoWidth, height: videoHeight }, duration }),
    onTimeUpdate: ({ currentTarget: { currentTime } }: { currentTarget: HTMLVideoElement }) =>
      props.onProgress?.({ currentTime }),
    onWaiting: () => props.onBuffer?.(true),
    onCanPlay: () => props.onBuffer?.(false),
    onEnded: ({ currentTarget }: { currentTarget: HTMLVideoElement }) => {
      if (!props.onEnd) return;
      currentTarget.currentTime = 0;
      props.onEnd();
    },
    onError: ({ currentTarget: { error } }: { currentTarget: HTMLVideoElement }) =>
      props.onError?.({ message: error?.message || `Error ${error?.code}` }),
  });
}
