/*
 * Dims the screen with a modal whose middle panel is one large button: title, subtitle and icon
 * lie inside it, so a touch on any of them resumes the video. It keeps no state, and `onPress` is
 * its one way back to the caller.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { letters, Responsive, TrivonaModal, TrivonaText } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  veil: { alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, .2)' },
  middle: {
    alignItems: 'center',
    gap: rh(8),
    paddingVertical: rh(24),
    paddingHorizontal: rw(32),
    borderRadius: rw(24),
    // Dark enough to read the text over a light video.
    backgroundColor: 'rgba(0, 0, 0, .6)',
  },
  title: { ...letters('Bold', 32, '#fff'), textAlign: 'center' },
  subtitle: { ...letters('Regular', 18, '#fff'), textAlign: 'center' },
  icon: { marginTop: rh(16) },
});

/** Covers the whole screen while the user has paused the video. */
export function PauseOverView({ onPress }: { onPress: () => void }) {
  const resume = () => {
    // The caller hears of the touch before the event is reported. The test of the video panel
    // checks this order.
    onPress();
    services.FacebookManager.event('resumeworkout', { from: 'workoutpreview' });
  };
  // `isVisible` is constant here, so the overlay closes when the caller stops rendering it.
  return (
    <TrivonaModal isVisible style={styles.veil} label={translate('pauseOverView.title', true)}>
      <FadingButton style={styles.middle} onPress={resume}>
        <TrivonaText style={styles.title}>{translate('pauseOverView.title', true)}</TrivonaText>
        <TrivonaText style={styles.subtitle}>{translate('pauseOverView.subTitle', true)}</TrivonaText>
        <SVG.PasueIcon width={rw(72)} height={rw(72)} fill="#fff" style={styles.icon} />
      </FadingButton>
    </TrivonaModal>
  );
}
