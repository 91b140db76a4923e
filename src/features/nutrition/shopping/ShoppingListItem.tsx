/*
 * Shows one item of the shopping list as a card with a tick box, the amount and, if there are
 * alternatives, a button that opens them. The row keeps no state: it hands its item or its
 * alternatives to the callbacks, and `ShoppingList` passes the new tick back as `checked`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { CheckBox, COLORS, GranCapsule, generateShadow, letters, Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import type { Alternative, ShoppingRow } from './lists';

const { rh, rw } = Responsive;

/**
 * The swap column adds `rw(24)` to this, which leaves `rw(12)` on either side of the centred icon.
 */
const ICON = rw(16);

/**
 * Order matters: `shadowOpacity` in `card` must follow the spread to override its value, and
 * `bought` is applied after `card` to take away the shadow on both platforms, `elevation` for
 * Android and `shadowOpacity` for iOS.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: rh(8),
    paddingEnd: rw(4),
    borderRadius: rw(8),
    backgroundColor: 'white',
    ...generateShadow(1),
    shadowOpacity: 0.08,
  },
  bought: { backgroundColor: 'rgba(80,170,94,.10)', elevation: 0, shadowOpacity: 0 },
  check: { flex: 1, minHeight: rh(56), paddingStart: rw(12), paddingVertical: rh(8) },
  name: { ...letters('SemiBold', 15, '#383838'), maxWidth: undefined, flexShrink: 1 },
  amount: { minWidth: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
  amountText: letters('Bold', 13, COLORS.green.g800),
  // Takes up its space even without alternatives, so that the amounts line up.
  swap: { width: ICON + rw(24), minHeight: rh(56), alignItems: 'center', justifyContent: 'center' },
});

interface ShoppingListItemProps extends ShoppingRow {
  checked: boolean;
  /**
   * Adds or removes the tick. It gets the whole item, since two rows may have the same name.
   */
  addToCart: (item: object) => void;
  updateAlternativeMeals: (alternatives: Alternative[]) => void;
}

/**
 * `memo` compares the props one by one, so it helps only while `item`, `alternatives` and both
 * callbacks keep their identity between renders.
 */
export const ShoppingListItem = memo((props: ShoppingListItemProps) => {
  const { item, name, amount, alternatives, checked } = props;
  return (
    <TrivonaView style={[styles.card, checked && styles.bought]}>
      <CheckBox
        label={name}
        checked={checked}
        containerStyle={styles.check}
        labelStyle={styles.name}
        onCheck={() => props.addToCart(item)}
      />
      <GranCapsule text={amount} containerStyle={styles.amount} textStyle={styles.amountText} />
      {alternatives.length ? (
        <FadingButton
          accessibilityLabel={`${translate('meal.details.change.meal.option.text')} ${name}`}
          style={styles.swap}
          onPress={() => props.updateAlternativeMeals(alternatives)}
        >
          <SVG.RefreshCW width={ICON} height={ICON} />
        </FadingButton>
      ) : (
        <TrivonaView style={styles.swap} />
      )}
    </TrivonaView>
  );
});
