/*
 * Draws one row with a sign in a circle and up to two lines of text beside it. The sign is an icon
 * component if there is one, and otherwise an emoji. The row has no state and handles no touches.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaText, TrivonaView } from '../../ui';
import type { IconProps } from '../../ui/assets/icons/Icon';
import { letters } from '../../ui/components/letters';

const { rf, rw, scwidth } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  circle: {
    width: rw(48),
    height: rw(48),
    borderRadius: rw(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#EEEEEE',
  },
  emoji: { fontSize: rf(24), lineHeight: rf(24) * 1.4, textAlign: 'center' },
  // Shrinks if the row has less room.
  texts: { flexShrink: 1, width: scwidth * 0.75 },
  title: { ...letters('SemiBold', 14, '#383838'), textAlign: 'left' },
  description: { ...letters('Regular', 14, '#666666'), textAlign: 'left' },
});

export interface InfoSectionProps {
  title?: string;
  /**
   * An empty or absent description leaves out its line, so the title is centred beside the circle.
   */
  description?: string;
  emoji?: string;
  /** Shown instead of the emoji. */
  SVGIcon?: ComponentType<IconProps>;
  /** Also colours the circle, lightly. */
  iconColor?: string;
}

export function InfoSection(props: InfoSectionProps) {
  // `iconColor` gets no default, since its absence keeps the grey circle. If given, it has to be a
  // hex colour of six digits, because two more are added for the opacity: '#FF6704' becomes
  // '#FF67041A', and 1A is 26 of 255, about 10%.
  const { title = '', description = '', emoji = '', SVGIcon, iconColor } = props;
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={[styles.circle, iconColor !== undefined && { backgroundColor: `${iconColor}1A` }]}>
        {SVGIcon ? (
          <SVGIcon width={rw(24)} height={rw(24)} fill={iconColor} />
        ) : (
          <TrivonaText style={styles.emoji}>{emoji}</TrivonaText>
        )}
      </TrivonaView>
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        {description !== '' && <TrivonaText style={styles.description}>{description}</TrivonaText>}
      </TrivonaView>
    </TrivonaView>
  );
}
