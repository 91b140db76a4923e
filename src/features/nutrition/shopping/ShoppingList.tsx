/*
 * Turns either form of the shopping list into the same categories and rows, and renders them with
 * tick boxes, a popup for alternatives, the articles and a share button. Ticks live in the store,
 * in separate carts for this week and next week: a tap on a row dispatches the changed cart, and
 * the selector brings it back as `checked`. The open alternatives are local state that a row fills
 * and the popup empties.
 */
import { Fragment, useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { Cart, ShoppingWeeks } from '../../../api/records';
import { buildSharePoints } from '../../../helpers/meals';
import { translate } from '../../../i18n';
import { shareText } from '../../../platform/shareText';
import { services } from '../../../runtime/services';
import { State } from '../../../store';
import { addToCart, addToCart_nextWeek } from '../../../store/actions';
import { root } from '../../../store/root';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';
import { AlternativesPopup } from './AlternativesPopup';
import { Articles } from './Articles';
import { EmptyList } from './EmptyList';
import { type Alternative, listAsText, shoppingListV1, shoppingListV2 } from './lists';
import { ShoppingListItem } from './ShoppingListItem';
import { isTicked, toggleTick } from './ticks';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  banner: {
    paddingVertical: rh(10),
    paddingHorizontal: 16,
    backgroundColor: 'rgb(253,241,230)',
  },
  // The coach's tip covers the lower edge, so there is room to scroll the last button above it.
  list: { paddingHorizontal: 16, paddingBottom: rh(110) },
  bannerText: { ...letters('SemiBold', 12, '#383838'), textAlign: 'center' },
  category: { ...letters('Bold', 18, '#383838'), ...text.alignStart, marginTop: rh(16), marginBottom: rh(8) },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: rh(52),
    marginTop: rh(16),
    borderRadius: rw(25),
    backgroundColor: 'rgba(255, 105, 4, 0.09)',
  },
  shareText: letters('Bold', 15, AppColors.pumpkinOrange),
});

const SUBJECT = 'Trivona Shopping List';
/**
 * A constant outside the component, because a default of `[0]` in the parameter list would be a
 * new array at each render and make `useMemo` below compute the content again every time.
 */
const THIS_WEEK = [0];

interface ShoppingListProps {
  /** See `shoppingListOf`. */
  list?: Cart | ShoppingWeeks | null;
  /** The weeks to show of the older list, counted from 0. */
  weeks?: number[];
  /**
   * Chooses the cart that ticks are read from and stored in, and hides the banner. It doesn't
   * choose the items: those come from `list` and `weeks`.
   */
  nextWeek?: boolean;
  navigation: ScreenNavigation;
}

/** The shopping list for a week. It has its own margins, but the screen around it has to scroll. */
export function ShoppingList({ list, weeks = THIS_WEEK, nextWeek = false, navigation }: ShoppingListProps) {
  // Empty means that the popup is closed.
  const [alternatives, updateAlternativeMeals] = useState<Alternative[]>([]);
  const isV2 = State.isShoppingListV2();
  // The casts rest on `list` having the form that `isShoppingListV2` announces, as
  // `shoppingListOf` picks it by the same check. A missing list is fine: both functions then give
  // no categories.
  const content = useMemo(
    () => (isV2 ? shoppingListV2(list as Cart) : shoppingListV1(weeks, list as ShoppingWeeks)),
    [isV2, list, weeks],
  );
  // The selector ignores its argument and asks `State`, but still runs after each store change, so
  // the list renders again when the cart it gets is a different one.
  const ticks = useSelector(() => State.getCart(nextWeek));
  // Reads the cart at the moment of the tap, not from `ticks`. So quick taps build on each other,
  // and the function stays the same until `nextWeek` changes, which lets the memoized rows skip
  // rendering when another row is ticked.
  const tick = useCallback(
    (item: object) => {
      const store = nextWeek ? addToCart_nextWeek : addToCart;
      root.dispatch(store(toggleTick(State.getCart(nextWeek), item)));
    },
    [nextWeek],
  );

  const onShare = () => {
    services.FacebookManager.event('shareshoppinglist');
    // The older list is shared from `content`, so the text leaves out the same items as the page,
    // such as those without a weight.
    const message = isV2 ? buildSharePoints(list as Cart) : listAsText(content);
    // Whether the user sends it doesn't matter here.
    shareText(message, SUBJECT).catch(() => undefined);
  };

  // `articlesAt` can equal the number of categories: the older list sets it to 1, so with a single
  // category the articles follow the last row, through the check after the loop. In the newer list
  // it is the index of the originally second category among those shown: if the first has no rows,
  // it is 0 and the articles come first.
  const { categories, articlesAt } = content;
  // Counts rows, not categories, since the older list can keep a category whose items were all
  // dropped for having no weight. This return has to stay below the hooks, which must run at every
  // render.
  if (!categories.some(({ rows }) => rows.length)) return <EmptyList />;
  return (
    <TrivonaView>
      <AlternativesPopup alternatives={alternatives} togglePopup={() => updateAlternativeMeals([])} />
      {!nextWeek && (
        <TrivonaView style={styles.banner}>
          <TrivonaText style={styles.bannerText}>{translate('shoppingList.toolTip.title')}</TrivonaText>
        </TrivonaView>
      )}
      <TrivonaView style={styles.list}>
        {categories.map(({ title, rows }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two categories may have one name, and stay in place
          <Fragment key={position}>
            {position === articlesAt && <Articles navigation={navigation} />}
            <TrivonaText accessibilityRole="header" style={styles.category}>
              {title}
            </TrivonaText>
            {rows.map((row, place) => (
              <ShoppingListItem
                // biome-ignore lint/suspicious/noArrayIndexKey: two items may have one name, and stay in place
                key={place}
                {...row}
                checked={isTicked(ticks, row.item)}
                addToCart={tick}
                updateAlternativeMeals={updateAlternativeMeals}
              />
            ))}
          </Fragment>
        ))}
        {articlesAt === categories.length && <Articles navigation={navigation} />}
        <FadingButton style={styles.share} onPress={onShare}>
          <TrivonaText style={styles.shareText}>
            {translate('shopping.list.share.orders.btn.text')}
          </TrivonaText>
          <SVG.ShareIconSVG width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange} />
        </FadingButton>
      </TrivonaView>
    </TrivonaView>
  );
}
