/*
 * Draws an answer as a row with an optional icon, a title with an optional badge, and an optional
 * description. A chosen card turns orange, so its texts, icon and badge switch to their light
 * forms along with the background. The choice itself is kept by the parent.
 */
import { StyleSheet } from 'react-native';
import type { NutritionChoice } from '../../../../api/records';
import { Dict } from '../../../../i18n';
import {
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { ChoiceBadge } from '../../../../widgets/inputs';
import type { CardProps } from './PictureCard';

const { rh, rw } = Responsive;
/**
 * One scaled value for both sides keeps the icon's box square.
 */
const ICON = rw(28);

/**
 * The card is at least 60 high even where `rh(76)` gives less. A chosen card's border becomes
 * transparent instead of being removed, so its content doesn't shift when it is picked.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: Math.max(rh(76), 60),
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: '#eee',
  },
  chosen: { borderColor: 'transparent', backgroundColor: AppColors.pumpkinOrange },
  pressed: { opacity: 0.7 },
  icon: { width: ICON, height: ICON },
  words: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rw(8) },
  title: { ...letters('SemiBold', 18, '#333132'), textAlign: 'left' },
  desc: { ...letters('Regular', 15, AppColors.dimGray), textAlign: 'left' },
  white: { color: AppColors.fullwhite },
});

/** undefined unless the icon exists in both colours, since it has to be visible on both backgrounds. */
function iconOf({ icon }: NutritionChoice, isChosen: boolean): string | undefined {
  // A plain text as icon, null, or an object with just one of the colours all give undefined, and
  // the row is then drawn without an icon. Empty texts count as missing too, so the caller never
  // gets ''.
  if (typeof icon !== 'object' || !icon?.orange || !icon.white) return undefined;
  return isChosen ? icon.white : icon.orange;
}

export function TextCard({ choice, isChosen, onPress }: CardProps) {
  const icon = iconOf(choice, isChosen);
  // Trimmed before the check below, so a description of spaces only becomes '' and leaves no empty
  // line. `Boolean` keeps that '' from being rendered as a bare text inside a view.
  const desc = choice.desc?.trim();
  return (
    <TrivonaPressable
      role="radio"
      aria-checked={isChosen}
      style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed]}
      onPress={onPress}
    >
      {icon && (
        <ImageWithCaching withoutDefault source={Dict.Image(icon)} resizeMode="contain" style={styles.icon} />
      )}
      <TrivonaView style={styles.words}>
        <TrivonaView style={styles.line}>
          <TrivonaText style={[styles.title, isChosen && styles.white]}>{choice.title?.trim()}</TrivonaText>
          {Boolean(choice.sub_title) && <ChoiceBadge text={choice.sub_title} isPale={isChosen} />}
        </TrivonaView>
        {Boolean(desc) && <TrivonaText style={[styles.desc, isChosen && styles.white]}>{desc}</TrivonaText>}
      </TrivonaView>
    </TrivonaPressable>
  );
}
