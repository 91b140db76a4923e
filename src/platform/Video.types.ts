import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The values of `contentFit`. */
export const VIDEO_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

export type VideoFit = keyof typeof VIDEO_FITS;

export interface VideoInfo {
  naturalSize: { width: number; height: number };
  /** In seconds. */
  duration: number;
}

export interface VideoHandle {
  /** Jumps to a time in seconds. */
  seek(time: number): void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  /** A web address or a file on the phone. */
  source: string;
  isPlaying: boolean;
  /** Shows one picture of the video instead of a player, for videos that may never be played. */
  isStill?: boolean;
  isMuted?: boolean;
  loops?: boolean;
  fit?: VideoFit;
  /** In seconds. */
  startAt?: number;
  /** Shows the platform's own controls over the video. */
  withControls?: boolean;
  /** For phones on which the video flickers or stays empty otherwise. */
  isCompatible?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoad?: (info: VideoInfo) => void;
  onProgress?: (progress: { currentTime: number }) => void;
  /** Called when the video starts or stops waiting for data. */
  onBuffer?: (isWaiting: boolean) => void;
  /** Called at the end of the video, which is at its start again by then. */
  onEnd?: () => void;
  onError?: (error: { message: string }) => void;
}
