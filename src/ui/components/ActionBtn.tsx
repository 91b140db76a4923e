import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { type ComponentType, memo, type ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { services } from '../../runtime/services';
import { AppColors } from '../AppColors';
import type { IconProps } from '../assets/icons/Icon';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaLoading } from '../wrappers/TrivonaLoading';
import { TrivonaText } from '../wrappers/TrivonaText';
import { getStyle } from './getStyle';
import { Pressing } from './Pressing';

export type GradientInfo = Partial<Omit<LinearGradientProps, 'style' | 'children'>>;

export interface ActionBtnProps {
  onPress?: () => void;
  text?: string | null;
  /** Shown in place of the text. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Only stops presses: the look stays. */
  disabled?: boolean;
  /** Grey, for a secondary action. */
  negative?: boolean;
  /** A spinner in place of the whole button. */
  loading?: boolean;
  /** Shows a press as the platform's own buttons do, and has a container (`containerStyle`). */
  native?: boolean;
  animateActionBtn?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  linearGradientInfo?: GradientInfo;
  Icon?: ComponentType<IconProps>;
  iconWidth?: number;
  iconHeight?: number;
  testID?: string;
}

const styles = StyleSheet.create({
  // Touches just beside a small button count, too, so its container must not clip.
  open: { overflow: 'visible' },
  gradient: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

const GRADIENT = {
  colors: ['#ff6d38', '#ff7e00'],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

/** The height that the caller's style asks for. Not read if the style is an array. */
function heightOf(style: StyleProp<ViewStyle>): number | undefined {
  const { height, minHeight } = (Array.isArray(style) ? {} : style || {}) as ViewStyle;
  const wished = height ?? minHeight;
  return typeof wished === 'number' ? wished : undefined;
}

/** The app's main button. */
export const ActionBtn = memo((props: ActionBtnProps) => {
  const { onPress, text = '', children, style, disabled = false, negative, animateActionBtn = 1 } = props;
  if (props.loading) return <TrivonaLoading size="small" color={AppColors.pumpkinOrange} />;

  const look = getStyle(heightOf(style), negative);
  const content = children || <TrivonaText style={[look.text, props.textStyle]}>{text?.trim()}</TrivonaText>;
  const target = { onPress, disabled, testID: props.testID, style: [look.btn, style] };

  if (props.native && (animateActionBtn === 1 || animateActionBtn === 0)) {
    const reportLayout = (event: LayoutChangeEvent) => {
      try {
        props.onLayout?.(event);
      } catch (error) {
        services.SentryManager.logError(error);
      }
    };
    return (
      <TrivonaView
        style={[look.container, styles.open, props.containerStyle]}
        onLayout={animateActionBtn === 0 ? reportLayout : undefined}
      >
        <Pressing {...target}>{content}</Pressing>
      </TrivonaView>
    );
  }
  return (
    <FadingButton {...target}>
      {props.linearGradientInfo ? (
        <LinearGradient {...GRADIENT} {...props.linearGradientInfo} style={styles.gradient}>
          {content}
        </LinearGradient>
      ) : (
        <>
          {props.Icon && <props.Icon width={props.iconWidth ?? 0} height={props.iconHeight ?? 0} />}
          {content}
        </>
      )}
    </FadingButton>
  );
});
