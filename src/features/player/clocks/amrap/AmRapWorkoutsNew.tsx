import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import type { StepModel } from '../../../../helpers/plan/models';
import { windowSize } from '../../../../platform/window';
import { PopupContainer, Responsive, TrivonaScrollView, TrivonaView } from '../../../../ui';
import { VideoPanel } from '../../../../widgets/workouts/VideoPanel';
import { usePlayerObject } from '../../PlayerContext';
import { AmrapRow } from './AmrapRow';
import { holdTime } from './amrapState';

const { rh, rw } = Responsive;

/** Long enough to see the movement once or twice. */
const PREVIEW_MS = 6000;

const EDGE = rh(4);

const styles = StyleSheet.create({
  room: { flex: 1 },
  card: { flexGrow: 0, borderRadius: rw(20), backgroundColor: '#fff' },
  content: { paddingHorizontal: rw(12), paddingVertical: EDGE },
});

/** In a higher row the parts would be too far apart. */
const HIGHEST_ROW = 150;

interface AmRapWorkoutsNewProps {
  models: StepModel[];
  sectionId?: number;
}

/** The exercises of an AMRAP round. A touch shows the video of one and pauses the time. */
export function AmRapWorkoutsNew({ models, sectionId }: AmRapWorkoutsNewProps) {
  const player = usePlayerObject();
  const [shown, show] = useState<StepModel>();
  const [isWatched, setWatched] = useState(false);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setRoom({ width: layout.width - 2 * rw(12), height: layout.height - 2 * EDGE });
  const open = (model: StepModel) => {
    show(model);
    setWatched(false);
    holdTime(player, true);
  };
  const close = () => {
    show(undefined);
    holdTime(player, false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: one wait for each preview
  useEffect(() => {
    if (!shown || isWatched) return undefined;
    const timer = setTimeout(close, PREVIEW_MS);
    return () => clearTimeout(timer);
  }, [shown, isWatched]);
  const { name, image, video } = shown?.element ?? {};
  return (
    <>
      <TrivonaView style={styles.room} onLayout={measure}>
        <TrivonaScrollView style={styles.card} contentContainerStyle={styles.content}>
          {models.map((model, position) => (
            <AmrapRow
              // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and none ever moves
              key={position}
              {...{ model, position, sectionId }}
              width={room.width}
              height={Math.min(room.height / models.length, HIGHEST_ROW)}
              onPress={() => open(model)}
            />
          ))}
        </TrivonaScrollView>
      </TrivonaView>
      <PopupContainer
        withCorner
        disabledScrollView
        show={Boolean(shown)}
        label={name}
        maxHeight="67%"
        togglePopup={close}
      >
        <VideoPanel
          auto_play
          muted
          resizeMode="cover"
          thumb={image}
          video={video}
          // After a touch the video doesn't close by itself.
          pauseOnPress={() => setWatched(true)}
          style={{ width: '100%', height: (windowSize().height * 2) / 3 }}
        />
      </PopupContainer>
    </>
  );
}
