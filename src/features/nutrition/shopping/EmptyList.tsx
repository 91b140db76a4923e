/*
 * Fills the place of the shopping list when there is nothing to buy: a cart icon in a round badge,
 * with a title and a text below it. `ShoppingList` returns it instead of the categories, banner
 * and share button.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * Width, height and corner radius all derive from this value, so the badge stays round when it
 * changes.
 */
const CIRCLE = rw(112);

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(8), paddingTop: rh(56), paddingHorizontal: rw(32) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: rh(16),
    borderRadius: CIRCLE / 2,
    backgroundColor: '#fff3e6',
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
});

export const EmptyList = () => (
  <TrivonaView style={styles.root}>
    <TrivonaView style={styles.circle}>
      <SVG.CartSelected width={rw(48)} height={rw(48)} />
    </TrivonaView>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('shopping.list.empty.title')}
    </TrivonaText>
    <TrivonaText style={styles.text}>{translate('shopping.list.empty.text')}</TrivonaText>
  </TrivonaView>
);
