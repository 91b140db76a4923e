import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, generateShadow, letters, Responsive } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { useNativeDriver } from '../../../ui/windows/animations';
import { BtnWithAccessory } from '../../../widgets/basics';

const { rh, rw } = Responsive;
const HEIGHT = Math.max(rh(48), 44);
const FADE_MS = 150;

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: rh(20) },
  start: { start: rw(16) },
  end: { end: rw(16) },
  button: {
    width: 'auto',
    height: HEIGHT,
    paddingHorizontal: rw(18),
    borderRadius: HEIGHT / 2,
    backgroundColor: AppColors.pumpkinOrange,
    shadowColor: AppColors.black100,
    ...generateShadow(4),
  },
  text: letters('Bold', 15, AppColors.fullwhite),
  icon: { width: rw(20), height: rw(20) },
});

export function AddPostButton({ side, onPress }: { side: 'start' | 'end'; onPress: () => void }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View style={[styles.place, styles[side], { opacity }]}>
      <BtnWithAccessory
        text={translate('feed.add', true)}
        rightIcon={IMAGES.feedAddIcon as number}
        rightIconStyle={styles.icon}
        titleStyle={styles.text}
        containerStyle={styles.button}
        onPress={onPress}
      />
    </Animated.View>
  );
}
