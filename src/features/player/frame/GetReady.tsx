/*
 * Covers the player with a dark window while `showGetReady` is set, and offers two ways out.
 * `openPlayer` sets that flag together with `pause`, so no workout time runs behind the window.
 * The orange button calls `startWhenReady`, which clears both in one `set`; the round button and
 * the back key share `close`, which gives the workout up and leaves the player.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText, TrivonaView, Window } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { forgetWorkout } from '../../../widgets/screen/workoutBeingLeft';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { startWhenReady } from '../pauses';
import { RoundButton } from './RoundButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center', gap: rh(16), padding: rw(32) },
  title: { ...letters('Bold', 36, '#fff'), textAlign: 'center' },
  text: { ...letters('Regular', 18, '#fff'), textAlign: 'center', marginBottom: rh(16) },
  button: { width: rw(300), height: rh(56), backgroundColor: COLORS.primary.orange },
  buttonFrame: { width: rw(300) },
  close: { position: 'absolute', top: rh(30), start: rw(25) },
});

/** For users who train at home: lets them get into place before the workout starts. */
export function GetReady() {
  const player = usePlayerObject();
  // Both flags can be true at once: `openPlayer` raises the guide after 100 ms and this window
  // after 150 ms. The guide goes first; `finishGuide` then keeps `pause` on because `showGetReady`
  // is still set, and this window appears.
  const isShown = usePlayer((state) => state.showGetReady && !state.showGuideLine);
  if (!isShown) return null;
  const title = translate('WorkoutVertical.getready.title', true);
  // Leaves `pause` as it is, unlike `startWhenReady`, so that nothing starts to run while the
  // player goes away.
  const close = () => {
    player.set({ showGetReady: false });
    // The workout hasn't begun, so there is nothing to resume.
    if (player.params.trackWorkout) forgetWorkout();
    // Also closes the overview, which was only opened on the way here.
    player.leave(1);
  };
  return (
    <Window motion="fade" backdrop="rgba(0, 0, 0, .8)" label={title} style={styles.window} onBackKey={close}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      <TrivonaText style={styles.text}>{translate('WorkoutVertical.getready.desc', true)}</TrivonaText>
      <ActionBtn
        native
        text={translate('WorkoutVertical.getready.btn', true)}
        containerStyle={styles.buttonFrame}
        style={styles.button}
        onPress={() => startWhenReady(player)}
      />
      <TrivonaView style={styles.close}>
        <RoundButton
          isDark
          size={rw(40)}
          icon={SVG.CloseWhiteIconSVG}
          label={translate('player.close')}
          onPress={close}
        />
      </TrivonaView>
    </Window>
  );
}
