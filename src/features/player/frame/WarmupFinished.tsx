/*
 * Opens a window with a `SectionEnd` page while `showWarmupFinishedPopup` is set. One pressable
 * wraps the whole page and calls the player's handler, which this component leaves to clear the
 * flag. `isStanding` treats the flag as a pause, so the main section waits for that touch.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView, Window } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { SectionEnd } from './SectionEnd';

const { rh, rw } = Responsive;

/**
 * `whole` stretches the pressable over the window; without `flex: 1` the page inside it would have
 * no height to fill. `hint` only looks like a button: it is a plain view, and a touch on it goes
 * to the pressable around it.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingVertical: rh(12),
    paddingHorizontal: rw(20),
    borderRadius: rh(30),
    backgroundColor: 'rgba(0, 0, 0, .6)',
  },
  text: { ...letters('SemiBold', 15, '#fff'), flexShrink: 1 },
});

/** Shown between warm-up and main section. A touch anywhere goes on. */
export function WarmupFinished() {
  const { onWarmWorkoutFinishedLayerClicked } = usePlayerObject();
  if (!usePlayer((state) => state.showWarmupFinishedPopup)) return null;
  const hint = translate('workoutVertical.clickOnScreenToStartMainWorkout', true);
  // Used twice: as the window's label and as the first line on the page.
  const done = translate('workoutVertical.finishedWarm', true);
  return (
    <Window isUnderBars motion="fade" label={done}>
      <TrivonaPressable
        accessibilityRole="button"
        style={styles.whole}
        onPress={onWarmWorkoutFinishedLayerClicked}
      >
        <SectionEnd done={done} ahead={translate('workoutVertical.readyForTodayWorkout', true)}>
          <TrivonaView style={styles.hint}>
            <SVG.GestureClickIconSVG width={rw(24)} height={rw(24)} />
            <TrivonaText style={styles.text}>{hint}</TrivonaText>
          </TrivonaView>
        </SectionEnd>
      </TrivonaPressable>
    </Window>
  );
}
