import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ExerciseElement } from '../../api/records';
import { TrivonaView } from '../../ui';
import { VideoPanel } from '../../widgets/workouts/VideoPanel';
import { getMediaDetails } from './getMediaDetails';

const styles = StyleSheet.create({ still: { overflow: 'hidden', pointerEvents: 'none' } });

interface ExerciseStillProps {
  element?: Partial<ExerciseElement>;
  resizeMode: 'cover' | 'contain';
  style: StyleProp<ViewStyle>;
}

/** Shows an exercise: the first frame of its video, or its picture. Touches go to the element behind it. */
export function ExerciseStill({ element, resizeMode, style }: ExerciseStillProps) {
  const { type, url } = getMediaDetails(element);
  if (!type) return <TrivonaView style={[styles.still, style]} />;
  return (
    <TrivonaView aria-hidden style={[styles.still, style]}>
      <VideoPanel
        {...(type === 'video' ? { video: url } : { thumb: url })}
        muted
        paused
        preview
        hidePlayIcon
        resizeMode={resizeMode}
        backgroundColor="transparent"
      />
    </TrivonaView>
  );
}
