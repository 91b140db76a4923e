/*
 * Puts a translated notice above a secondary button that calls `onRetry` when pressed. It holds no
 * state and loads nothing itself, so the caller has to start the new attempt and replace this view
 * once the content is there.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AnnouncedText, COLORS, letters, Responsive, TrivonaTouchableOpacity, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: rh(16), padding: rw(24) },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
});

/** Shown instead of content that couldn't be loaded. */
export const NotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <TrivonaView style={styles.place}>
    <AnnouncedText style={styles.text}>{translate('part.notLoaded', true)}</AnnouncedText>
    <TrivonaTouchableOpacity
      buttonType="secondary"
      buttonEffect="default"
      buttonText={translate('navigation.tryAgain', true)}
      onPress={onRetry}
    />
  </TrivonaView>
);
