/*
 * Draws one answer as a card with an icon, a title and a text. The card holds no choice of its
 * own: `isChosen` sets its colours and what screen readers hear, and a press only calls `onPress`,
 * so the caller has to pass the new state back.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import type { IconComponent } from '../../ui/assets/icons/Icon';

const { rh, rw } = Responsive;

/**
 * Used for both the border and the icon of a chosen card, so that the two match.
 */
const CHOSEN = '#ff6d38';
const OTHER = '#dfdfdf';

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(16),
    minHeight: rh(100),
    paddingHorizontal: rw(16),
    paddingVertical: rh(14),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.gray.g200,
    backgroundColor: COLORS.primary.white,
  },
  chosen: { borderColor: CHOSEN, backgroundColor: COLORS.orange.o50 },
  pressed: { transform: [{ scale: 0.98 }] },
  texts: { flex: 1 },
  title: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'left' },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'left' },
});

interface ChoiceCardProps {
  title: string;
  text: string;
  Icon: IconComponent;
  /**
   * The card knows nothing of its neighbours: the caller must see to it that at most one of them
   * is chosen.
   */
  isChosen: boolean;
  /**
   * Comes last in the style list, so it wins over the looks for chosen and pressed.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** An answer to a question that takes only one. */
export function ChoiceCard({ title, text, Icon, isChosen, style, onPress }: ChoiceCardProps) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaPressable
      role="radio"
      aria-checked={isChosen}
      style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <Icon width={rw(48)} height={rw(48)} fill={isChosen ? CHOSEN : OTHER} style={common.switchReverse} />
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        <TrivonaText style={styles.text}>{text}</TrivonaText>
      </TrivonaView>
    </TrivonaPressable>
  );
}
