/*
 * Draws a pressable box with a picture above a title, both centred and both optional. The gap lies
 * only between two children, so a box with just one of them gets no stray space.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors, type PictureSource, Responsive, TrivonaImage, TrivonaText } from '../../ui';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(4),
    padding: rw(8),
    borderRadius: rw(8),
    overflow: 'hidden',
    backgroundColor: AppColors.newDesignBackgroundColor,
  },
  picture: { width: rw(26), height: rh(35) },
  title: { ...letters('Bold', 17, 'black'), textAlign: 'center' },
});

export interface BtnWithTopIconProps {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  image?: PictureSource;
  tintColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * The title goes through Boolean because an empty string left over from && would become bare text
 * outside a text element, which React Native doesn't allow. The arrow around onPress keeps the
 * press event from the caller.
 */
export const BtnWithTopIcon = (props: BtnWithTopIconProps) => (
  <Pressing
    disabled={props.disabled}
    style={[styles.box, props.containerStyle]}
    onPress={() => props.onPress?.()}
  >
    {props.image !== undefined && (
      <TrivonaImage
        source={props.image}
        resizeMode="contain"
        tintColor={props.tintColor}
        style={styles.picture}
      />
    )}
    {Boolean(props.title) && (
      <TrivonaText style={[styles.title, props.titleStyle]}>{props.title}</TrivonaText>
    )}
  </Pressing>
);
