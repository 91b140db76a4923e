import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { BtnWithAccessory } from '../../../widgets/basics';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: Math.max(rh(52), 44),
    borderRadius: rw(12),
    borderWidth: 1,
    borderColor: AppColors.pumpkinOrange,
    backgroundColor: AppColors.fullwhite,
  },
  text: { ...letters('SemiBold', 16, AppColors.pumpkinOrange), marginEnd: rw(10) },
});

const icon = () => <SVG.EmailIconSVG width={rw(22)} height={rw(22)} fill={AppColors.pumpkinOrange} />;

/** Button for going on by e-mail, below those of the social networks. */
export const EmailRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <BtnWithAccessory
    text={text}
    rightVector={icon}
    containerStyle={styles.row}
    titleStyle={styles.text}
    onPress={onPress}
  />
);
