/*
 * Draws an orange strip with an info icon and a warning next to it, for use below the picked
 * foods.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import { AnnouncedText, AppColors, letters, Responsive, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingHorizontal: rw(12),
    paddingVertical: rh(8),
    borderRadius: rw(8),
    backgroundColor: 'rgba(255, 126, 0, 0.1)',
  },
  text: { ...letters('SemiBold', 13, '#666666'), flex: 1, textAlign: 'center' },
});

/**
 * The default text is looked up on each render without a `message`, not once when the module
 * loads, so it follows the translations in use at that time.
 */
export const ExcludeFoodWarning = ({ message = translate('components.excludeFoodWarning') }) => (
  <TrivonaView style={styles.strip}>
    <SVG.Info width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange} />
    <AnnouncedText style={styles.text}>{message}</AnnouncedText>
  </TrivonaView>
);
