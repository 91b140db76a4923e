/*
 * Draws a list row with a tinted icon, a title and an optional subtitle. One colour serves for
 * both the icon and its background, which is the same colour with an opacity appended.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import type { IconComponent } from '../../../ui/assets/SVG';

const { rw } = Responsive;

/** Appended to the tint: 9 percent opacity. */
const FAINT = '16';

/**
 * The texts take 85 percent of the row but may shrink, which makes room for the icon and the gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(40),
    height: rw(40),
    borderRadius: rw(8),
  },
  texts: { width: '85%', flexShrink: 1 },
  title: { ...letters('Bold', 15, COLORS.text.t900), textAlign: 'left' },
  subtitle: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
});

interface TintedElementProps {
  title?: string;
  subtitle?: string;
  /**
   * Gets its size and fill from here, so it has to accept both for the tint to show.
   */
  SVGIcon: IconComponent;
  /** In the form "#rrggbb". */
  iconTint: string;
  /**
   * Applied last, so it overrides the size, the radius and even the tinted background.
   * `ChallengePrepationLayout` uses it to turn the square into a circle.
   */
  itemIconStyle?: StyleProp<ViewStyle>;
}

/** A list row. Its icon has one colour, on a faint version of that colour. */
export const TintedElement = (props: TintedElementProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaView style={[styles.icon, { backgroundColor: props.iconTint + FAINT }, props.itemIconStyle]}>
      <props.SVGIcon width={24} height={24} fill={props.iconTint} />
    </TrivonaView>
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.title}>{props.title}</TrivonaText>
      {Boolean(props.subtitle) && <TrivonaText style={styles.subtitle}>{props.subtitle}</TrivonaText>}
    </TrivonaView>
  </TrivonaView>
);
