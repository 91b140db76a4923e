import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** As the platforms call them. */
export const VIDEO_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

export type VideoFit = keyof typeof VIDEO_FITS;

export interface VideoInfo {
  naturalSize: { width: number; height: number };
  /** In seconds. */
  duration: number;
}

export interface VideoHandle {
  /** Goes on from there; in seconds. */
  seek(time: number): void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  /** An address, or a file of the phone. */
  source: string;
  isPlaying: boolean;
  /** It may never play here: one picture of it is enough until then. */
  isStill?: boolean;
  isMuted?: boolean;
  loops?: boolean;
  fit?: VideoFit;
  /** In seconds. */
  startAt?: number;
  /** The platform's own, drawn over the picture. */
  withControls?: boolean;
  /** For phones that draw nothing, or flicker, the usual way. */
  isCompatible?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoad?: (info: VideoInfo) => void;
  onProgress?: (progress: { currentTime: number }) => void;
  /** It waits for more of the video, or has it. */
  onBuffer?: (isWaiting: boolean) => void;
  /** It stands at its start again. */
  onEnd?: () => void;
  onError?: (error: { message: string }) => void;
}
