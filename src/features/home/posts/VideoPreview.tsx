import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../../ui';
import { VideoPanel } from '../../../widgets/workouts/VideoPanel';

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  waiting: { opacity: 0 },
});

/** Shows the first frame of a video. This also downloads the video before the user wants to see it. */
export function VideoPreview({ video }: { video?: string }) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <TrivonaView style={[styles.frame, !isLoaded && styles.waiting]}>
      <VideoPanel
        preview
        showPreview
        paused
        muted
        video={video}
        resizeMode="cover"
        backgroundColor="transparent"
        onLoad={() => setLoaded(true)}
      />
    </TrivonaView>
  );
}
