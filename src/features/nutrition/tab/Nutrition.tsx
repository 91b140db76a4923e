/*
 * Puts together the screen for one week's meals and shopping list. useNutrition supplies the day,
 * the tab and the week, and the strip, the tabs and the rating change them through its functions.
 * This week and next week are two copies of the same route on the navigation stack, told apart by
 * isNextWeek. The tour shares its state through TourContext and is tied to the scroll view by
 * scrollProps. Its welcome waits until no rating is being asked.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  COLORS,
  FAQBubble,
  putTipAside,
  Responsive,
  roomForTip,
  TrivonaScrollView,
  TrivonaView,
} from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';
import { goBack, Screen } from '../../../widgets/screen';
import { Notification } from '../../notices';
import { useMealRating } from '../meals/useMealRating';
import { useNextWeek } from '../plan/useNextWeek';
import { DayContent } from './DayContent';
import { DayStrip } from './DayStrip';
import { NutritionHelp, NutritionSettings } from './NutritionHeader';
import { NutritionTabs } from './NutritionTabs';
import { openSettings } from './openSettings';
import { isTourDone } from './tour/isTourDone';
import { TourContext, TourStep } from './tour/TourStep';
import { useTour } from './tour/useTour';
import { Welcome } from './tour/Welcome';
import { type NutritionProps, type NutritionTab, useNutrition } from './useNutrition';
import { WaitingMeals } from './WaitingMeals';
import { WeekShopping } from './WeekShopping';

const { rh } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  scroll: { paddingBottom: roomForTip() },
  notice: { marginTop: rh(12), marginBottom: 0 },
  meals: { gap: rh(16), paddingHorizontal: 16 },
  list: { padding: 16 },
});

/** The nutrition tab: the meals of a week, and its shopping list. */
export function Nutrition(props: NutritionProps) {
  const { navigation, route } = props;
  const view = useNutrition(props);
  const { isNextWeek, day, tab, selectTab } = view;
  // The tour runs over the meals. The callback asks for that tab and returns whether it was on
  // view already: from the shopping list it returns false, since tab still holds the value of this
  // render.
  const tour = useTour(() => {
    selectTab('Nutration');
    return tab === 'Nutration';
  });
  // Jumps without animation, and does nothing while no scroll view is mounted.
  const showTop = () => tour.scrollProps.ref.current?.scrollTo({ y: 0, animated: false });
  // The rating is asked over today's meals. Next week's copy has none of them, so it leaves; this
  // week's copy selects today and scrolls up.
  const rating = useMealRating(() => {
    if (isNextWeek) return view.leave();
    view.showToday();
    showTop();
  });

  // Both tabs share one scroll view, so without the jump one would open at the other's position.
  // Pressing the current tab keeps the position.
  const changeType = (type: NutritionTab) => {
    if (type === 'ShoppingList') services.FacebookManager.event('viewshoppinglist');
    if (type !== tab) showTop();
    selectTab(type);
  };
  // push adds a second copy, where navigate could reuse this one. The first copy stays below with
  // its own selected day, so a user who left it on Monday comes back to Monday.
  const changeWeek = () => {
    if (isNextWeek) return goBack(navigation);
    services.FacebookManager.event('Navigatetonextweek');
    navigation.push(route.name, { isNextWeek: true });
  };
  const settings = () => openSettings(navigation);
  const nextWeek = useNextWeek(isNextWeek);
  // False when nothing is missing. Otherwise it takes the place of the shopping list and of the
  // day's content alike: an offer to try again after a failure, placeholders until then.
  const missing =
    nextWeek.isMissing && (nextWeek.hasFailed ? <NotLoaded onRetry={nextWeek.load} /> : <WaitingMeals />);
  return (
    <TourContext value={tour}>
      <Screen
        disableLoading
        fluidHeader
        disablePadding
        useScrollView={false}
        navigation={navigation}
        withoutRightIcon={!view.hasWayBack}
        goBack={false}
        onClose={view.leave}
        style={styles.screen}
        title={translate(
          tab === 'ShoppingList'
            ? 'Nutrition.titles.ShoppingList'
            : isNextWeek
              ? 'Nutrition.titles.nutritionNextWeek'
              : 'Nutrition.titles.nutrition',
        )}
        headerRightSide={<NutritionHelp navigation={navigation} onHelp={tour.watchAgain} />}
        headerLeftSide={
          <TourStep
            isFixed
            step={3}
            title="Nutrition.Tutorial.Header.ProgramEdit.title"
            text="Nutrition.Tutorial.Header.ProgramEdit.desc"
          >
            <NutritionSettings onPress={settings} />
          </TourStep>
        }
        subHeader={
          State.getDefaultSub().id !== undefined && (
            <TourStep
              isFixed
              step={5}
              title="Nutrition.Tooltip.Shoppinglist.title"
              text="Nutrition.Tooltip.Shoppinglist.desc"
            >
              <NutritionTabs currentType={tab} onPress={changeType} />
            </TourStep>
          )
        }
      >
        <TrivonaScrollView
          {...tour.scrollProps}
          contentContainerStyle={styles.scroll}
          onScroll={(event) => {
            // This handler replaces the one spread from scrollProps, so it has to pass the event
            // on, or the tour would no longer hear of scrolling.
            tour.scrollProps.onScroll(event);
            putTipAside();
          }}
        >
          <Notification style={styles.notice} />
          {tab === 'ShoppingList' ? (
            missing ? (
              <TrivonaView style={styles.list}>{missing}</TrivonaView>
            ) : (
              <WeekShopping subId={view.subId} isNextWeek={isNextWeek} navigation={navigation} />
            )
          ) : (
            <TrivonaView style={styles.meals}>
              <DayStrip
                selected={day}
                isNextWeek={isNextWeek}
                onSelect={view.selectDay}
                onLeave={changeWeek}
              />
              {missing || <DayContent {...props} view={view} onSettings={settings} />}
            </TrivonaView>
          )}
        </TrivonaScrollView>
        {isTourDone() && !tour.isRunning && <FAQBubble touchPoint="Meals" />}
        {rating.popup}
        {!rating.isAsking && <Welcome tour={tour} />}
      </Screen>
    </TourContext>
  );
}
