import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../i18n';
import { ActionBtn, AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  frame: { position: 'absolute', start: 16, end: 16 },
  // As high as a finger needs, also on a small phone.
  button: { minHeight: 48, borderRadius: 27 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rw(8) },
  text: letters('Bold', 17, 'white'),
});

/** Floats over the lower end of a metric's screen, and lets the user log a new value. */
export const UpdateButton = ({ onPress }: { onPress?: () => void }) => (
  <TrivonaView style={[styles.frame, { bottom: useSafeAreaInsets().bottom + rh(12) }]}>
    <ActionBtn style={styles.button} onPress={onPress}>
      <TrivonaView style={styles.content}>
        <SVG.PlusOutlineSvg width={15} height={15} fill={AppColors.white} />
        <TrivonaText style={styles.text}>{translate('GoalTracking.metricHistory.updateInfo')}</TrivonaText>
      </TrivonaView>
    </ActionBtn>
  </TrivonaView>
);
