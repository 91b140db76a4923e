/*
 * Draws a start button on a strip that fades into the content above it, wrapped in the tooltip of
 * the workout tour. A press on the button and the tooltip's `onPress` run the same handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActionBtn, popupStyles, Responsive } from '../../ui';
import { featureParts, TOOLTIPS_KEYS } from '../featureParts';

const { scwidth } = Responsive;
/** The height over which the content fades out above the button. */
const FADE = 24;
/**
 * The strip puts these at 0, 0.3 and 1. At a `scwidth` of 360 it is 72 + 24 = 96 high, so it is
 * fully white from 28.8 down.
 */
const SHADE = ['rgba(255, 255, 255, 0)', 'white', 'white'] as const;

const styles = StyleSheet.create({
  strip: { alignSelf: 'center', width: scwidth, height: scwidth / 5 + FADE, marginTop: -FADE },
  arrow: { start: 180 },
});

export interface StartStripProps {
  floatingButtonTitle?: string;
  /**
   * Goes to the button and to its container, so a margin given here counts on both.
   */
  floatingButtonStyle?: StyleProp<ViewStyle>;
  onPressFloatingButton?: () => void;
}

/** The button at the bottom of a screen that starts the workout. The workout tour points at it. */
export function StartStrip({ floatingButtonTitle, floatingButtonStyle, ...others }: StartStripProps) {
  const { WorkoutOnBoardingTooltip } = featureParts;
  // Drops the arguments of the press, and does nothing without a handler.
  const start = () => others.onPressFloatingButton?.();
  return (
    <WorkoutOnBoardingTooltip
      tooltipKey={TOOLTIPS_KEYS.START_WORKOUT}
      withCloseBtn
      placement="top"
      arrowStyle={styles.arrow}
      onPress={start}
    >
      <LinearGradient colors={SHADE} locations={[0, 0.3, 1]} style={styles.strip}>
        <ActionBtn
          native
          text={floatingButtonTitle}
          containerStyle={[popupStyles.actionButtonContainerStyle, floatingButtonStyle]}
          style={StyleSheet.flatten([popupStyles.actionButtonStyle, floatingButtonStyle])}
          onPress={start}
        />
      </LinearGradient>
    </WorkoutOnBoardingTooltip>
  );
}
