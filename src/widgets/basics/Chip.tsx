/*
 * Draws a rounded label with an optional icon on either side, which can also act as a button.
 * Content and style are built once and then put into either a plain view or a pressable, depending
 * on disabled. An icon gets its margin towards the title only if there is a title, so a chip with
 * just one icon keeps it centred.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  AppColors,
  type PictureSource,
  Responsive,
  TrivonaImage,
  type TrivonaImageProps,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: rh(6),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: AppColors.newDesignBackgroundColor,
  },
  title: { ...letters('Regular', 16, AppColors.black90), textAlign: 'center' },
  picture: { width: rw(16), height: rw(16) },
  before: { marginEnd: rw(12) },
  after: { marginStart: rw(12) },
});

export interface ChipProps {
  title?: string;
  onPress?: () => void;
  /** A chip is only a label, unless this is false. */
  disabled?: boolean;
  leftIcon?: PictureSource;
  rightIcon?: PictureSource;
  /** Applies to both icons. */
  tintColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftImageStyle?: StyleProp<ImageStyle>;
  rightImageStyle?: StyleProp<ImageStyle>;
}

export function Chip(props: ChipProps) {
  const { title = '', disabled = true, leftIcon, rightIcon, tintColor } = props;
  // The caller's style comes after the default size of rw(16) and can change it.
  const picture = (source: PictureSource | undefined, style: StyleProp<ImageStyle>) =>
    source !== undefined && (
      <TrivonaImage
        source={source}
        resizeMode="contain"
        tintColor={tintColor}
        style={[styles.picture, style] as TrivonaImageProps['style']}
      />
    );
  // The margins are an end margin before the title and a start margin after it, so they stay on
  // the title's side in right-to-left layouts too.
  const content = (
    <>
      {picture(leftIcon, [Boolean(title) && styles.before, props.leftImageStyle])}
      {Boolean(title) && <TrivonaText style={[styles.title, props.titleStyle]}>{title}</TrivonaText>}
      {picture(rightIcon, [Boolean(title) && styles.after, props.rightImageStyle])}
    </>
  );
  const style = [styles.chip, props.containerStyle];
  // Not a disabled button: screen readers would call each label unavailable.
  if (disabled) return <TrivonaView style={style}>{content}</TrivonaView>;
  // An onPress given without setting disabled to false never gets here, so it isn't called.
  return (
    <Pressing style={style} onPress={() => props.onPress?.()}>
      {content}
    </Pressing>
  );
}
