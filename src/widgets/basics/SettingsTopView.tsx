/*
 * Stacks a fixed picture, a title and a subtitle in a centred white block. The caller can change
 * the two texts and the style of the block, but not the picture. Both text elements are drawn even
 * if their text is absent, so their top margins of rh(24) and rh(16) stay part of the height.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: rw(24), backgroundColor: 'white' },
  picture: { width: rw(93), height: rw(93) },
  title: { ...letters('Bold', 20, '#333132'), marginTop: rh(24), textAlign: 'center' },
  subtitle: { ...letters('SemiBold', 16, '#666666'), marginTop: rh(16), textAlign: 'center' },
});

export interface SettingsTopViewProps {
  title?: string;
  subtitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Picture, title and explanation at the top of a questionnaire in the settings. */
export const SettingsTopView = ({ title, subtitle, containerStyle }: SettingsTopViewProps) => (
  <TrivonaView style={[styles.block, containerStyle]}>
    <TrivonaImage source={IMAGES.introPopupImage as number} resizeMode="contain" style={styles.picture} />
    <TrivonaText style={styles.title}>{title}</TrivonaText>
    <TrivonaText style={styles.subtitle}>{subtitle}</TrivonaText>
  </TrivonaView>
);
