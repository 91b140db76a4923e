/*
 * Draws the head of a recipe page: the name, an optional description, a row with time and energy,
 * and a row of nutrient tiles. The component first turns the raw recipe into numbers, where 0
 * stands for "nothing to show", and then draws only what is above 0. The tiles come from a fixed
 * table that ties a nutrient to its label and icon, so their order is that of the table. Nothing
 * is kept between renders, and `memo` skips a redraw while the same recipe object is passed.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { MealElement } from '../../../../api/records';
import { counted, shownNumber, type TextKey, translate } from '../../../../i18n';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { IMAGES } from '../../../../ui/assets';
import { energy, grams } from '../../plan/figures';

const { rh, rw } = Responsive;

/**
 * The negative margin of `desc` takes back rh(8) of the gap of rh(12), so the description sits
 * closer to the name than the rows below it. With `flex: 1` the tiles that are left share the
 * whole width.
 */
const styles = StyleSheet.create({
  root: { gap: rh(12) },
  name: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'center' },
  desc: { ...letters('Regular', 14, COLORS.text.t500), marginTop: -rh(8), textAlign: 'center' },
  facts: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: rw(12) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  factIcon: { width: rw(20), height: rw(20) },
  factText: letters('SemiBold', 14, COLORS.text.t700),
  divider: { width: 1, height: rh(16), backgroundColor: COLORS.gray.g300 },
  tiles: { flexDirection: 'row', gap: rw(8) },
  tile: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: rh(10),
    borderRadius: rw(12),
    backgroundColor: COLORS.gray.g50,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  tileIcon: { width: rw(24), height: rw(24) },
  tileText: letters('Bold', 17, COLORS.text.t900),
  tileName: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'center' },
});

/**
 * `nutrient` is the key that `grams` looks up and also the React key, so it must stay unique.
 * `name` holds a text key instead of a finished text, because the table is built once at import,
 * while the translation has to happen at each render.
 */
const TILES: readonly { nutrient: 'Protein' | 'Carbs' | 'Fat'; name: TextKey; icon: PictureSource }[] = [
  { nutrient: 'Protein', name: 'Nutrition.MealDetails.units.protein', icon: IMAGES.proteinIcon },
  { nutrient: 'Carbs', name: 'Nutrition.MealDetails.units.carb', icon: IMAGES.breadIcon },
  { nutrient: 'Fat', name: 'Nutrition.MealDetails.units.fat', icon: IMAGES.fatIcon },
];

const Fact = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <TrivonaView style={styles.fact}>
    <TrivonaImage source={icon} resizeMode="contain" style={styles.factIcon} />
    <TrivonaText style={styles.factText}>{text}</TrivonaText>
  </TrivonaView>
);

/** Name, preparation time, energy and nutrients of a dish. Unknown values are left out. */
export const MealMainInfo = memo(({ recipe }: { recipe: MealElement }) => {
  // A missing time or a text without a number gives NaN, which becomes 0 here: "20" gives 20,
  // "soon" gives 0.
  const time = Number(recipe.recipe?.time) || 0;
  const kilocalories = energy(recipe);
  // With 30 g of protein, 0 g of carbs and 12 g of fat, two tiles are drawn, each half as wide as
  // the row.
  const tiles = TILES.map((tile) => ({ ...tile, amount: grams(recipe, tile.nutrient) }));
  // Conditions are comparisons or `Boolean(...)`, never the bare value: React Native fails on a 0
  // or "" that stands outside a text element. The divider needs both facts, so a dish with a time
  // but no energy shows no stray line.
  return (
    <TrivonaView style={styles.root}>
      <TrivonaText accessibilityRole="header" style={styles.name}>
        {recipe.name}
      </TrivonaText>
      {Boolean(recipe.desc) && <TrivonaText style={styles.desc}>{recipe.desc}</TrivonaText>}
      <TrivonaView style={styles.facts}>
        {time > 0 && <Fact icon={IMAGES.timeIcon} text={counted(time, 'minute')} />}
        {time > 0 && kilocalories > 0 && <TrivonaView style={styles.divider} />}
        {kilocalories > 0 && <Fact icon={IMAGES.calorieIcon} text={counted(kilocalories, 'calorie')} />}
      </TrivonaView>
      <TrivonaView style={styles.tiles}>
        {tiles.map(
          ({ nutrient, name, icon, amount }) =>
            amount > 0 && (
              <TrivonaView key={nutrient} style={styles.tile}>
                <TrivonaView style={styles.amount}>
                  <TrivonaImage source={icon} resizeMode="contain" style={styles.tileIcon} />
                  <TrivonaText style={styles.tileText}>
                    {`${shownNumber(amount)} ${translate('gram.initials')}`}
                  </TrivonaText>
                </TrivonaView>
                <TrivonaText style={styles.tileName}>{translate(name)}</TrivonaText>
              </TrivonaView>
            ),
        )}
      </TrivonaView>
    </TrivonaView>
  );
});
