import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, Responsive, StickyBottomButton, useNativeDriver } from '../../../ui';
import { FOLLOW_BUTTON_TYPES } from '../../../widgets/featureParts';
import type { PlayerState } from '../contract';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { DayDoneControl } from './DayDoneControl';

const FROM_BELOW = 200;

const isAtLastStep = ({ type, plan, index }: PlayerState): boolean =>
  type === 'flow' && index === plan.length - 1;

/** The workout is over and waits to be marked done. */
export const isFinishing = (state: PlayerState): boolean => state.showFinishBtn && isAtLastStep(state);

const styles = StyleSheet.create({
  root: { position: 'absolute', start: 0, end: 0, bottom: Responsive.rh(26), alignItems: 'center' },
});

/** The button that ends the workout. Slides in at the end of the last step. */
export function FinishControl() {
  const { params, leave } = usePlayerObject();
  const isShown = usePlayer(isFinishing);
  const entrance = useRef(new Animated.Value(0)).current;
  // If the last step has no time, the animation runs before the button shows, so that it is in place at once.
  const comesIn = usePlayer((state) => isAtLastStep(state) && (state.showFinishBtn || !state.isTimer));
  useEffect(() => {
    if (comesIn) Animated.timing(entrance, { toValue: 1, duration: 300, useNativeDriver }).start();
  }, [comesIn, entrance]);
  if (!isShown) return null;
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [FROM_BELOW, 0] });
  return (
    <Animated.View style={[styles.root, { opacity: entrance, transform: [{ translateY }] }]}>
      {params.is_demo ? (
        <StickyBottomButton
          text={translate('Workouts.Element.buttons.end')}
          bgColor={AppColors.green}
          borderColor={AppColors.green}
          onPress={() => leave()}
        />
      ) : (
        <DayDoneControl type={FOLLOW_BUTTON_TYPES.OVER_ALL_END_OF_WORKOUTS} />
      )}
    </Animated.View>
  );
}
