/*
 * Shows an exercise block that is played against a single countdown, with its exercises listed
 * below the time. Whether the clock runs is kept in the player's state as `amrapPlaying`, not in
 * this component, and tapping the time switches it. The end of the countdown and the button for
 * the next step both lead on through `next`.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { exerciseOf } from '../../../store/state/entries';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { WorkoutsListButton } from '../frame/ActionBar';
import { RoundButton } from '../frame/RoundButton';
import { type ShownStep, usePlayer, usePlayerObject } from '../PlayerContext';
import { Countdown } from './Countdown';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1, justifyContent: 'space-between', paddingTop: rh(100), paddingBottom: rh(30) },
  time: { alignItems: 'center' },
  figure: letters('Bold', 80, '#fff'),
  name: { ...letters('SemiBold', 24, '#fff'), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: rw(24) },
});

/** As many rounds as possible until the time is over. */
export function AmrapPanel({ step }: ShownStep) {
  // Taken off the player as plain functions, so they have to work without `this`.
  const { next, prev, getState, set } = usePlayerObject();
  const amrapPlaying = usePlayer((state) => state.amrapPlaying);
  // Reads the current state at the moment of the tap. Any value other than "running" starts the
  // clock, so a block that has not begun needs no case of its own.
  const toggle = () => set({ amrapPlaying: getState().amrapPlaying === 'running' ? 'paused' : 'running' });
  // The duration is in minutes: 12 gives 12 * 60 = 720 seconds, and a missing one gives 0. The
  // button wraps `next` in a function so that the press event is not passed to it as an argument.
  return (
    <TrivonaView style={styles.root}>
      <TrivonaPressable accessibilityRole="button" style={styles.time} onPress={toggle}>
        <Countdown
          seconds={(step.duration ?? 0) * 60}
          pause={amrapPlaying !== 'running'}
          onEnd={next}
          style={styles.figure}
        />
      </TrivonaPressable>
      <TrivonaView>
        {step.amRapItems?.map((item) => (
          <TrivonaText key={exerciseOf(item)?.id} style={styles.name}>
            {`${exerciseOf(item)?.name ?? ''} · ${item.gran ?? ''}`}
          </TrivonaText>
        ))}
      </TrivonaView>
      <TrivonaView style={styles.buttons}>
        <RoundButton
          isMirrored
          icon={SVG.ArrowLeft}
          label={translate('player.next')}
          onPress={() => next()}
        />
        <WorkoutsListButton />
        <RoundButton isMirrored icon={SVG.AboutBackSVG} label={translate('player.previous')} onPress={prev} />
      </TrivonaView>
    </TrivonaView>
  );
}
