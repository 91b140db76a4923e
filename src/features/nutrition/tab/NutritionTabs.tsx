/*
 * Draws the tabs for meals and shopping list from a table and reports the pressed type to the
 * parent. It keeps no state: the current type comes in as a prop and decides the icon, the colours
 * and what screen readers hear as selected.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets';
import type { NutritionTab } from './useNutrition';

const { rh, rw } = Responsive;

const ORANGE = '#ff6d38';

/**
 * A tab's bottom margin of -1 lets its 2 point border cover the row's 1 point line. The other tab
 * has a transparent border of the same width, so nothing moves when the selection changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -16, borderBottomWidth: 1, borderColor: '#f3f3f3' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: 44,
    marginBottom: -1,
    paddingVertical: rh(8),
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  current: { borderColor: ORANGE },
  label: letters('Bold', 15, AppColors.dimGray),
  currentLabel: { color: ORANGE },
});

/**
 * The order here is the order on screen. The icons get no colour from the component, so each tab
 * names a second drawing for its current state.
 */
const TABS: { type: NutritionTab; label: TextKey; icon: IconKey; currentIcon: IconKey }[] = [
  {
    type: 'Nutration',
    label: 'Nutrition.buttons.nutrProgram',
    icon: 'FoodDish',
    currentIcon: 'FoodDishSelected',
  },
  { type: 'ShoppingList', label: 'Nutrition.ShoppingList.title', icon: 'Cart', currentIcon: 'CartSelected' },
];

interface NutritionTabsProps {
  currentType: NutritionTab;
  onPress: (type: NutritionTab) => void;
}

export const NutritionTabs = memo(({ currentType, onPress }: NutritionTabsProps) => (
  <TrivonaView role="tablist" style={styles.row}>
    {TABS.map(({ type, label, icon, currentIcon }) => {
      const isCurrent = type === currentType;
      const Icon = SVG[isCurrent ? currentIcon : icon];
      return (
        <TrivonaPressable
          key={type}
          role="tab"
          aria-selected={isCurrent}
          style={[styles.tab, isCurrent && styles.current]}
          onPress={() => onPress(type)}
        >
          <Icon width={rw(24)} height={rw(24)} />
          <TrivonaText numberOfLines={1} style={[styles.label, isCurrent && styles.currentLabel]}>
            {translate(label)}
          </TrivonaText>
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
));
