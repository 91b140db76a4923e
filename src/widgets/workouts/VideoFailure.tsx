/*
 * Shows a centred message that the video could not be loaded, and a button to try again if the
 * caller passes `onRetry`. It loads nothing itself; the caller has to start the new attempt.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AnnouncedText, COLORS, letters, Responsive, TrivonaTouchableOpacity, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;

/**
 * The text is white but no background is set here, so the parent must bring a dark one.
 */
const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rh(16), padding: rw(24) },
  text: { ...letters('SemiBold', 15, COLORS.primary.white), textAlign: 'center' },
});

/** Shown instead of a video that can't be loaded, on a dark background. */
export const VideoFailure = ({ onRetry }: { onRetry?: () => void }) => (
  <TrivonaView style={styles.failure}>
    <AnnouncedText style={styles.text}>{translate('home.video.notLoaded', true)}</AnnouncedText>
    {onRetry && (
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={translate('navigation.tryAgain', true)}
        onPress={onRetry}
      />
    )}
  </TrivonaView>
);
