/*
 * Draws the ingredients of a recipe, each with a dot, its name and its amount. A line that has
 * `replaces` also gets a button, which hands the whole line to `openAlternatives`; the popup
 * itself belongs to the caller. The result is a bare array without a view around it, so the parent
 * lays out the lines.
 */
import { StyleSheet } from 'react-native';
import type { IngredientLine } from '../../../../api/records';
import { translate } from '../../../../i18n';
import { COLORS, letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../../ui';
import { IMAGES } from '../../../../ui/assets';
import { Pressing } from '../../../../ui/components/Pressing';
import { amountText } from './amounts';

const { rh, rw } = Responsive;
const DOT = rw(8);

/**
 * `line` sets the colour of the border and `next` its width, so a rule appears above every line
 * but the first. The swap button is a fixed 44 by 44, unlike its scaled icon, which keeps it large
 * enough to touch on small screens.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: rh(52),
    borderTopColor: COLORS.gray.g100,
  },
  next: { borderTopWidth: 1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.primary.orange },
  name: { flex: 1, ...letters('Regular', 17, COLORS.text.t900), textAlign: 'left' },
  amount: letters('Bold', 17, COLORS.text.t900),
  swap: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: rw(24), height: rw(24) },
});

interface IngredientsProps {
  lines: readonly IngredientLine[];
  openAlternatives: (line: IngredientLine) => void;
}

/** In large letters, so that they can be read while cooking. */
export const Ingredients = ({ lines, openAlternatives }: IngredientsProps) =>
  lines.map((line, place) => {
    // An empty text means that there is no amount, and then the dash is left out too. Otherwise
    // the amount is nested in the name's text, so both wrap together as one sentence.
    const amount = amountText(line.amount, line.gran);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: an ingredient may come twice, and they never move
      <TrivonaView key={place} style={[styles.line, place > 0 && styles.next]}>
        <TrivonaView style={styles.dot} />
        <TrivonaText style={styles.name}>
          {line.element}
          {amount !== '' && (
            <>
              {' - '}
              <TrivonaText style={styles.amount}>{amount}</TrivonaText>
            </>
          )}
        </TrivonaText>
        {line.replaces && (
          <Pressing
            accessibilityLabel={`${translate('Nutrition.MealDetails.change', true)} ${line.element}`}
            style={styles.swap}
            onPress={() => openAlternatives(line)}
          >
            <TrivonaImage source={IMAGES.replacementIcon} resizeMode="contain" style={styles.icon} />
          </Pressing>
        )}
      </TrivonaView>
    );
  });
