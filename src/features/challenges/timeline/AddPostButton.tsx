import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, generateShadow, letters, Responsive } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { BtnWithAccessory } from '../../../widgets/basics';

const { rh, rw } = Responsive;
const HEIGHT = Math.max(rh(48), 44);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: rh(20),
    width: 'auto',
    height: HEIGHT,
    paddingHorizontal: rw(18),
    borderRadius: HEIGHT / 2,
    backgroundColor: AppColors.pumpkinOrange,
    shadowColor: AppColors.black100,
    ...generateShadow(4),
  },
  start: { start: rw(16) },
  end: { end: rw(16) },
  text: letters('Bold', 15, AppColors.fullwhite),
  icon: { width: rw(20), height: rw(20) },
});

/** Floats over a timeline. */
export const AddPostButton = ({ side, onPress }: { side: 'start' | 'end'; onPress: () => void }) => (
  <BtnWithAccessory
    text={translate('feed.add')}
    rightIcon={IMAGES.feedAddIcon as number}
    rightIconStyle={styles.icon}
    titleStyle={styles.text}
    containerStyle={[styles.button, styles[side]]}
    onPress={onPress}
  />
);
