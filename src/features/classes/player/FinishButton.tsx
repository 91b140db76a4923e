import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { Responsive, StickyBottomButton, useNativeDriver } from '../../../ui';
import { Covered } from '../../../ui/windows/Covered';

const { rh, rw } = Responsive;
const MOVE_MS = 600;
const HIDDEN = rh(203);
const GREEN = '#00803a';

const styles = StyleSheet.create({
  place: { position: 'absolute', start: 0, end: 0, bottom: rh(53), pointerEvents: 'box-none' },
  button: { width: rw(300) },
});

/** Comes up from below when the class is over. */
export function FinishButton({ isShown, onPress }: { isShown: boolean; onPress: () => void }) {
  const [translateY] = useState(() => new Animated.Value(HIDDEN));
  useEffect(() => {
    const toValue = isShown ? 0 : HIDDEN;
    const run = Animated.timing(translateY, { toValue, duration: MOVE_MS, useNativeDriver });
    run.start();
    return () => run.stop();
  }, [isShown, translateY]);
  return (
    <Animated.View style={[styles.place, { transform: [{ translateY }] }]}>
      <Covered isCovered={!isShown}>
        <StickyBottomButton
          text={translate('LiveClasses.video.finishWorkout')}
          bgColor={GREEN}
          borderColor={GREEN}
          style={styles.button}
          onPress={onPress}
        />
      </Covered>
    </Animated.View>
  );
}
