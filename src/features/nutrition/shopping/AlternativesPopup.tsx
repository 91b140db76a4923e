/*
 * Shows the foods that can replace an item of the shopping list, one row each with name and
 * amount. It keeps no state: `ShoppingList` holds the array, a tap on a row's swap button fills
 * it, and closing empties it again, so the same array decides both what is listed and whether the
 * popup is open.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  GranCapsule,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import type { Alternative } from './lists';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: rh(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), paddingVertical: rh(14) },
  line: { borderTopWidth: 1, borderTopColor: '#e7e7e7' },
  name: { flex: 1, ...letters('SemiBold', 15, '#383838'), ...typography().alignStart },
  amount: { minWidth: 0 },
  amountText: letters('SemiBold', 10, 'white'),
});

interface AlternativesPopupProps {
  /** The popup is open while there are any. */
  alternatives: Alternative[];
  /**
   * Has to empty `alternatives`; otherwise `show` stays true.
   */
  togglePopup: () => void;
}

/**
 * The dividing line belongs to the top of a row and is left out at position 0, so three
 * alternatives get two lines.
 */
export const AlternativesPopup = ({ alternatives, togglePopup }: AlternativesPopupProps) => (
  <PopupContainer
    show={alternatives.length > 0}
    title={translate('meal.details.change.meal.option.text')}
    togglePopup={togglePopup}
  >
    <TrivonaView style={styles.list}>
      {alternatives.map(({ name, amount }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have one name, and they stay in place
        <TrivonaView key={position} style={[styles.row, position > 0 && styles.line]}>
          <TrivonaText style={styles.name}>{name}</TrivonaText>
          <GranCapsule text={amount} containerStyle={styles.amount} textStyle={styles.amountText} />
        </TrivonaView>
      ))}
    </TrivonaView>
  </PopupContainer>
);
