import { Image } from 'expo-image';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inTurn } from './inTurn';
import { VIDEO_FITS, type VideoProps } from './Video.types';

/** In pixels: enough for a card, and small enough for a long list of them. */
const SIZE = { maxWidth: 640, maxHeight: 640 };

const oneByOne = inTurn();

async function takePicture(source: string, time: number) {
  const player = createVideoPlayer(source);
  player.audioMixingMode = 'mixWithOthers';
  try {
    const duration = await new Promise<number>((resolve, reject) => {
      player.addListener('sourceLoad', (loaded) => resolve(loaded.duration));
      player.addListener('statusChange', ({ error }) => error && reject(error));
    });
    const [picture] = await player.generateThumbnailsAsync([time], SIZE);
    if (!picture) throw new Error('The video has no picture');
    return { picture, duration };
  } finally {
    player.release();
  }
}

interface VideoStillProps extends VideoProps {
  /** Shown if no picture can be taken. */
  children: ReactNode;
}

/**
 * Shows one picture of a video. A player for each video of a list would use up the phone's few decoders, and then its
 * memory.
 */
export function VideoStill({ source, startAt = 0, fit = 'cover', onLoad, ...props }: VideoStillProps) {
  const [picture, setPicture] = useState<VideoThumbnail | 'missing'>();
  const latest = useRef(onLoad);
  latest.current = onLoad;
  useEffect(() => {
    let isWanted = true;
    setPicture(undefined);
    void oneByOne(async () => {
      if (!isWanted) return;
      const taken = await takePicture(source, startAt).catch(() => undefined);
      if (!isWanted) return;
      setPicture(taken?.picture ?? 'missing');
      if (!taken) return;
      const { width, height } = taken.picture;
      latest.current?.({ naturalSize: { width, height }, duration: taken.duration });
    });
    return () => {
      isWanted = false;
    };
  }, [source, startAt]);
  if (picture === 'missing') return props.children;
  return (
    <View style={props.style}>
      <Image source={picture} contentFit={VIDEO_FITS[fit]} style={StyleSheet.absoluteFill} />
    </View>
  );
}
