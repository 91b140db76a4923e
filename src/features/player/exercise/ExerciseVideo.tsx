/*
 * Connects `VideoPanel` with the player's store: pause, readiness and shape are read from it, and
 * touches and the loaded size are written back. It draws nothing at first, then a spinner until
 * `show_video` is set, then the video. A pause takes two paths, `pause` in the store for the video
 * and `stopWatch` for the clock, and both have to be kept in step.
 */
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoInfo } from '../../../platform/Video.types';
import { services } from '../../../runtime/services';
import { AppColors, TrivonaLoading, TrivonaView } from '../../../ui';
import { VideoPanel } from '../../../widgets/workouts/VideoPanel';
import { usePlayer, usePlayerObject } from '../PlayerContext';

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
});

interface ExerciseVideoProps {
  video?: string;
  image?: string;
}

/** The video of an exercise. A touch pauses the workout. */
export function ExerciseVideo({ video, image }: ExerciseVideoProps) {
  // `getState` is called inside the touch handler, so that it flips the value of that moment and
  // not the one last drawn.
  const { set, getState, stopWatch } = usePlayerObject();
  const isReady = usePlayer((state) => state.show_video);
  const paused = usePlayer((state) => state.pause);
  const displayPauseOverView = usePlayer((state) => state.displayPauseOverView);
  const isUpright = usePlayer((state) => state.videoType === 'vertical');
  const hidePlayIcon = usePlayer((state) => state.inRestMode || state.hidePausedIcon || state.showGetReady);
  // Draws the words first and the video a moment later.
  const isItsTurn = useDeferredValue(true, false);
  // False only in the first drawing after mounting. The panel gives this component a new key with
  // each step, so each step begins this way. It has to stay below the hooks, which must run in
  // every drawing.
  if (!isItsTurn) return null;
  if (!isReady)
    return (
      <TrivonaView style={styles.waiting}>
        <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />
      </TrivonaView>
    );
  // The shape is known only after loading. A square video isn't higher than wide, so it counts as
  // horizontal and is fitted with `contain`.
  return (
    <VideoPanel
      auto_play
      muted
      loop
      thumb={image}
      video={video}
      paused={paused}
      resizeMode={isUpright ? 'stretch' : 'contain'}
      hidePlayIcon={hidePlayIcon}
      displayPauseOverView={displayPauseOverView}
      setDisplayPauseOverView={(isShown) => set({ displayPauseOverView: isShown })}
      onLoad={({ naturalSize: { width, height } }: VideoInfo) =>
        set({ videoType: height > width ? 'vertical' : 'horizontal' })
      }
      pauseOnPress={() => set({ pause: !getState().pause })}
      pauseTimer={() => {
        // The ref starts as null, and without a clock there is nothing to stop. The event is sent
        // all the same.
        stopWatch.current?.setPause(true);
        services.FacebookManager.event('workoutpause', { from: 'workoutpreview' });
      }}
      resumeTimer={() => stopWatch.current?.setPause(false)}
    />
  );
}
