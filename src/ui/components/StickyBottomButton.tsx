/*
 * Draws one wide, filled button whose look is built in layers. The base style gives an orange fill
 * with white bold text, the colour props replace single values of it, and the caller's `style`
 * comes after them. The disabled look goes on last, so its grey fill and clear border win over all
 * of these. `containerStyle` goes to the wrapper around the button, `style` to the button itself.
 */
import { type ComponentType, memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import type { IconProps } from '../assets/icons/Icon';
import { rh, rw, scwidth } from '../Responsive';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: scwidth - 20,
    maxWidth: '100%',
    height: rh(56),
    borderWidth: 1,
    borderRadius: rw(25),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    borderColor: AppColors.pumpkinOrange,
    backgroundColor: AppColors.pumpkinOrange,
  },
  disabled: { backgroundColor: '#e5e5e5', borderColor: 'transparent' },
  text: { ...letters('Bold', 16, 'white'), textAlign: 'center' },
  subtext: { ...letters('Regular', 10, AppColors.lightgrey), textAlign: 'center' },
});

interface StickyBottomButtonProps {
  text?: string;
  /** A small second line. */
  subtext?: string;
  /**
   * Drawn after the texts, and white whatever `textColor` or `disabled` say.
   */
  icon?: ComponentType<IconProps>;
  onPress?: () => void;
  disabled?: boolean;
  bgColor?: string;
  borderColor?: string;
  /**
   * Colours only `text`, and only while the button is enabled; `subtext` keeps its own light grey.
   */
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The wide button at the end of questionnaires, workouts and sheets. */
export const StickyBottomButton = memo((props: StickyBottomButtonProps) => {
  const { text, subtext, icon: Icon, disabled = false, bgColor, borderColor, textColor } = props;
  // An undefined or empty colour spreads to nothing here, so the orange of `styles.button` stays
  // in place.
  const colours = {
    ...(bgColor && { backgroundColor: bgColor }),
    ...(borderColor && { borderColor }),
  };
  return (
    <TrivonaView style={props.containerStyle}>
      <FadingButton
        activeOpacity={0.5}
        disabled={disabled}
        onPress={props.onPress}
        style={[styles.button, colours, props.style, disabled && styles.disabled]}
      >
        <TrivonaView>
          <TrivonaText style={[styles.text, { color: disabled ? '#a0a0a0' : (textColor ?? 'white') }]}>
            {text}
          </TrivonaText>
          {subtext != null && <TrivonaText style={styles.subtext}>{subtext}</TrivonaText>}
        </TrivonaView>
        {Icon && <Icon width={rw(17)} height={rh(13)} fill="white" />}
      </FadingButton>
    </TrivonaView>
  );
});
