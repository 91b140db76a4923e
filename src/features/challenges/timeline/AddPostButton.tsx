import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { screenReader } from '../../../platform/screenReader';
import { AppColors, generateShadow, letters, Responsive } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { useNativeDriver } from '../../../ui/windows/animations';
import { BtnWithAccessory } from '../../../widgets/basics';

const { rh, rw } = Responsive;
const HEIGHT = Math.max(rh(48), 44);
const FADE_MS = 150;

const styles = StyleSheet.create({
  floating: { position: 'absolute', bottom: rh(20), zIndex: 1 },
  row: { alignSelf: 'center', marginVertical: rh(12) },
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

interface AddPostButtonProps {
  /** Where the button floats over the posts. Without it, the button stands above them, for screen readers only. */
  side?: 'start' | 'end';
  onPress: () => void;
}

/**
 * Put the floating button before the list: the Tab key follows that order. A phone's screen reader goes by the place on
 * the screen, and would reach the button only after all posts. So it gets the other one, in the header of the list.
 */
export function AddPostButton({ side, onPress }: AddPostButtonProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver }).start();
  }, [opacity]);
  if (screenReader.isOn() === Boolean(side)) return null;
  return (
    <Animated.View style={[side ? [styles.floating, styles[side]] : styles.row, { opacity }]}>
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
