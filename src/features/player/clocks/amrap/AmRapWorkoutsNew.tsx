import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../../helpers/plan/models';
import { windowSize } from '../../../../platform/window';
import { PopupContainer, Responsive, TrivonaScrollView } from '../../../../ui';
import { VideoPanel } from '../../../../widgets/workouts/VideoPanel';
import { usePlayerObject } from '../../PlayerContext';
import { AmrapRow } from './AmrapRow';
import { holdTime } from './amrapState';

const { rh, rw } = Responsive;

/** Long enough to see the movement once or twice. */
const PREVIEW_MS = 6000;

const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: rw(20), backgroundColor: '#fff' },
  content: { paddingHorizontal: rw(12), paddingVertical: rh(4) },
});

interface AmRapWorkoutsNewProps {
  models: StepModel[];
  sectionId: number;
}

/** The exercises to go through again and again. A touch shows how one of them is done, while the time stands. */
export function AmRapWorkoutsNew({ models, sectionId }: AmRapWorkoutsNewProps) {
  const player = usePlayerObject();
  const [shown, show] = useState<StepModel>();
  const [isWatched, setWatched] = useState(false);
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
      <TrivonaScrollView style={styles.card} contentContainerStyle={styles.content}>
        {models.map((model, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and none ever moves
          <AmrapRow key={position} {...{ model, position, sectionId }} onPress={() => open(model)} />
        ))}
      </TrivonaScrollView>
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
          // A touch on the video: the user wants to look longer.
          pauseOnPress={() => setWatched(true)}
          style={{ width: '100%', height: (windowSize().height * 2) / 3 }}
        />
      </PopupContainer>
    </>
  );
}
