/*
 * Floats over the workout list and switches between paused and running. It keeps no state:
 * isPaused picks icon, label and look, and a press hands the opposite value to setPause, so the
 * button only changes once the parent passes the new isPaused back.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { COLORS, generateShadow, letters, Responsive, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

/**
 * While paused, wide follows button in the style array: its start and end stretch the absolutely
 * placed button across the screen, and its orange replaces the gray.
 */
const styles = StyleSheet.create({
  button: {
    ...generateShadow(4),
    position: 'absolute',
    bottom: rh(24),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(10),
    minHeight: rh(56),
    paddingHorizontal: rw(28),
    borderRadius: rh(28),
    backgroundColor: COLORS.gray.g800,
  },
  wide: { start: rw(16), end: rw(16), backgroundColor: COLORS.orange.o600 },
  text: letters('Bold', 16, '#fff'),
});

interface PauseButtonProps {
  isPaused: boolean;
  setPause: (isPaused: boolean) => void;
}

export function PauseButton({ isPaused, setPause }: PauseButtonProps) {
  const Icon = isPaused ? SVG.PlayMedia : SVG.PauseSVG;
  const toggle = () => {
    // The event names the coming change: with isPaused true it is 'resumeworkout', followed by
    // setPause(false).
    services.FacebookManager.event(isPaused ? 'resumeworkout' : 'workoutpause', { from: 'workoutoverview' });
    setPause(!isPaused);
  };
  return (
    <FadingButton style={[styles.button, isPaused && styles.wide]} onPress={toggle}>
      <Icon width={rw(18)} height={rw(18)} fill="#fff" />
      <TrivonaText style={styles.text}>
        {translate(isPaused ? 'WorkoutOverViewEndButton.play' : 'WorkoutOverViewEndButton.pause', true)}
      </TrivonaText>
    </FadingButton>
  );
}
