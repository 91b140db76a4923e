/*
 * Draws the card of one section of the day's plan, with a pressable block for each dish group in
 * it. A block opens its group through `open`, and `EndControl` lies over its lower corner with the
 * control that fits the state of the meal: spinner, hint or change button. The flags and handlers
 * come in as props, so nothing is stored here. The same props are passed on whole to `EndControl`,
 * which makes its own choice from them.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import type { MealGroup, MealSection } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import { COLORS, Responsive, ThemeContext, TrivonaLoading, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components';
import { Pressing } from '../../../ui/components/Pressing';
import { ImageCombo } from '../../../widgets/placeholders';
import { BubbleTip } from '../../../widgets/tooltips';
import { energyUp } from '../plan/figures';
import { shortText } from './meal';

const { rh, rw } = Responsive;

/**
 * Also the distance of `end` from the card's edge, which keeps the corner control in line with the
 * content of the block.
 */
const PADDING = rw(12);
/**
 * `end` is placed absolutely at header + picture + 12, which is beside the dish's name. The header
 * and the picture therefore need these fixed heights; if one of them is laid out differently
 * without changing its constant, the tick and the change button drift onto the picture or below
 * the text.
 */
const HEADER = rh(44);
const PICTURE = rh(115);
const ORANGE = COLORS.primary.orange;

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: COLORS.gray.g100,
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  finished: { opacity: 0.6 },
  block: { paddingHorizontal: PADDING, paddingBottom: rh(14) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: HEADER },
  meal: { flexShrink: 1, ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  show: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  showText: letters('SemiBold', 13, COLORS.orange.o700),
  picture: { height: PICTURE },
  texts: { marginTop: rh(10), paddingEnd: rw(44) },
  name: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  desc: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
  end: { position: 'absolute', top: HEADER + PICTURE + rh(12), end: PADDING },
});

/** Id of the meal whose card shows no name. */
const NAMELESS = 36;
interface MealContentProps {
  section: MealSection;
  isFinished: boolean;
  /** The dish is being replaced. */
  isLeaving: boolean;
  /** The notes at the end of the day, which aren't a meal. */
  isNote: boolean;
  /**
   * Receives the whole group, not just the recipe that the card shows from it.
   */
  open: (group: MealGroup) => void;
  /** undefined if there are no alternatives. */
  change?: () => void;
}

/**
 * The order of the checks decides. Notes have no control at all. A dish being replaced shows the
 * spinner even if it is finished, so `isLeaving` has to be asked before `isFinished`. For an open
 * meal, a missing `change` leads to the hint that there is no alternative.
 */
function EndControl({ section, isFinished, isLeaving, isNote, change }: MealContentProps) {
  if (isNote) return null;
  if (isLeaving) return <TrivonaLoading size="small" color={ORANGE} />;
  // Its tick is part of the button that opens the meal, so that screen readers say both together.
  if (isFinished) return null;
  if (!change) {
    return <BubbleTip localizationKey="Nutrition.NutritionItem.sorryThereIsNoAlternativeMeal" />;
  }
  // The label names the meal as well, since a day has several such buttons and an icon says
  // nothing to a screen reader.
  return (
    <Pressing
      accessibilityLabel={`${translate('Nutrition.MealDetails.changeMeal', true)}, ${section.element.name}`}
      hitSlop={rw(12)}
      onPress={change}
    >
      <SVG.RefreshIconSVG width={rw(24)} height={rw(24)} fill={ORANGE} />
    </Pressing>
  );
}

export function MealContent(props: MealContentProps) {
  const { section, isFinished, isLeaving, isNote, open } = props;
  const { common } = use(ThemeContext);
  const { id, name } = section.element;
  // A finished meal that is being replaced is faded but has no tick, because the spinner of
  // `EndControl` takes the same corner.
  const isEaten = isFinished && !isLeaving && !isNote;
  return (
    <TrivonaView style={[styles.card, (isFinished || isLeaving) && styles.finished]}>
      {(section.items ?? []).map((group, place) => {
        // The first item of a group stands for the dish; further items aren't drawn here.
        const recipe = group?.items?.[0]?.element;
        // An empty group leaves no block behind, and a section without items gives an empty card.
        if (!recipe) return null;
        const text = shortText(recipe);
        // The loose comparison also matches an id that arrives as the string '36'. The empty name
        // still leaves the header at its full height, so the positions below it hold.
        const mealName = id == NAMELESS ? '' : Dict.changeMealName(name);
        // `EndControl` is a sibling of the block, not a child. Drawn after it, it lies on top, and
        // pressing the change button doesn't open the meal too.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dish may come twice, and they never move
          <TrivonaView key={place}>
            <Pressing style={styles.block} onPress={() => open(group)}>
              <TrivonaView style={styles.header}>
                <TrivonaText numberOfLines={1} style={styles.meal}>
                  {mealName}
                </TrivonaText>
                <TrivonaView style={styles.show}>
                  {!isNote && (
                    <TrivonaText style={styles.showText}>
                      {translate('nutrition.meal.showMeal', true)}
                    </TrivonaText>
                  )}
                  <SVG.ArrowLeft width={rw(16)} height={rw(16)} fill={ORANGE} style={common.reverse} />
                </TrivonaView>
              </TrivonaView>
              <ImageCombo
                src={recipe.image && Dict.Image(recipe.image)}
                sum={energyUp(recipe)}
                style={styles.picture}
              />
              <TrivonaView style={styles.texts}>
                <TrivonaText testID="dish" style={styles.name}>
                  {recipe.name}
                </TrivonaText>
                {Boolean(text) && <TrivonaText style={styles.desc}>{text}</TrivonaText>}
              </TrivonaView>
              {isEaten && (
                <TrivonaView
                  role="img"
                  aria-label={translate('Nutrition.MealDetails.mealIsFinished')}
                  style={styles.end}
                >
                  <SVG.GreenWhiteCheck width={rw(26)} height={rw(26)} />
                </TrivonaView>
              )}
            </Pressing>
            <TrivonaView style={styles.end}>
              <EndControl {...props} />
            </TrivonaView>
          </TrivonaView>
        );
      })}
    </TrivonaView>
  );
}
