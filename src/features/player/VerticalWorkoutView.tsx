/*
 * Creates the player for a day and shares it through a context with the layers that draw it. The
 * layers select their own pieces of the player's state, so a change redraws only the parts that
 * use it. Leaving the foreground is passed on to the player as being covered.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../runtime/routes';
import { TrivonaView, useIsInFront } from '../../ui';
import { Covered } from '../../ui/windows/Covered';
import type { Player } from './contract';
import { createPlayer } from './createPlayer';
import { FinishControl } from './frame/FinishControl';
import { MainFinished } from './frame/MainFinished';
import { StepView } from './frame/StepView';
import { TopBar } from './frame/TopBar';
import { PlayerContext, usePlayer } from './PlayerContext';
import { PlayerWindows } from './PlayerWindows';
import { cover, uncover } from './pauses';
import { StepCall } from './StepCall';

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  leaving: { opacity: 0.5 },
  step: { position: 'absolute', inset: 0 },
});

/**
 * Calls `cover` and `uncover` only on a change. The ref holds the last known value, so mounting
 * calls neither, and a screen that begins in front is not uncovered without having been covered.
 */
function usePausesWhileCovered(player: Player): void {
  const isInFront = useIsInFront();
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    if (isInFront === wasInFront.current) return;
    wasInFront.current = isInFront;
    if (isInFront) uncover(player);
    else cover(player);
  }, [isInFront, player]);
}

/** The workout player: one step of the day at a time. */
export function VerticalWorkoutView({ navigation, route }: ScreenProps<'Element'>) {
  // Created once per mount: later changes of the route's parameters do not reach a running player.
  const [player] = useState(() => createPlayer(route.params, navigation));
  // Whatever `open` returns becomes the cleanup of this effect, so it has to be a function or
  // undefined.
  useEffect(() => player.open(), [player]);
  usePausesWhileCovered(player);
  return (
    <PlayerContext value={player}>
      <Layers />
    </PlayerContext>
  );
}

/** From the bottom to the top. */
function Layers() {
  const isLeaving = usePlayer((state) => state.isLeaving);
  // With an empty plan there is no current step, so none of the parts is mounted and only the
  // background remains.
  const isEmpty = usePlayer(({ plan }) => !plan.length);
  const isMainFinished = usePlayer((state) => state.showMainFinishedPopup);
  return (
    <TrivonaView style={[styles.root, isLeaving && styles.leaving]}>
      {!isEmpty && (
        <>
          <StepCall />
          <Covered isCovered={isMainFinished} style={styles.step}>
            <StepView />
          </Covered>
          <MainFinished />
          <TopBar />
          <FinishControl />
          <PlayerWindows />
        </>
      )}
    </TrivonaView>
  );
}
