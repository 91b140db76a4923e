import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NewResponsive, TrivonaText, TrivonaView } from '../../ui';
import { VideoPanel } from '../../widgets/workouts/VideoPanel';
import { Section } from './Section';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: rw(12) },
  panel: { flex: 1, height: rh(160) },
  wide: { height: rh(210) },
  note: { alignSelf: 'flex-start', padding: rw(8), color: '#fff' },
});

const CLIP = 'e/73.mp4';
const PICTURE = 'e/73.jpg';

/** As in the player: a touch pauses and covers the screen. */
function PausedByTouch() {
  const [isCovered, cover] = useState(false);
  return (
    <VideoPanel
      video={CLIP}
      auto_play
      withGradient
      resizeMode="contain"
      displayPauseOverView={isCovered}
      setDisplayPauseOverView={cover}
      style={styles.wide}
    >
      <TrivonaText style={styles.note}>00:30</TrivonaText>
    </VideoPanel>
  );
}

export const WorkoutsPart = () => (
  <>
    <Section title="VideoPanel">
      <PausedByTouch />
      <TrivonaView style={styles.pair}>
        <VideoPanel video={CLIP} thumb={PICTURE} init_state={1} borderRadius={rw(16)} style={styles.panel} />
        <VideoPanel thumb={PICTURE} borderRadius={rw(16)} style={styles.panel} />
      </TrivonaView>
      <TrivonaView style={styles.pair}>
        <VideoPanel
          video="e/73_v.mp4"
          auto_play
          resizeMode="cover"
          borderRadius={rw(16)}
          style={styles.panel}
        />
        <VideoPanel borderRadius={rw(16)} style={styles.panel} />
      </TrivonaView>
    </Section>
  </>
);
