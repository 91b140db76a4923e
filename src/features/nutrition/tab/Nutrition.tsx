import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { COLORS, FAQBubble, Responsive, TrivonaScrollView, TrivonaView } from '../../../ui';
import { EditButton, HeaderButton, Screen } from '../../../widgets/screen';
import { Notification } from '../../notices';
import { useMealRating } from '../meals/useMealRating';
import { DayContent } from './DayContent';
import { DayStrip } from './DayStrip';
import { NutritionTabs } from './NutritionTabs';
import { openSettings } from './openSettings';
import { type NutritionProps, type NutritionTab, useNutrition } from './useNutrition';

const { rh } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  icons: { flexDirection: 'row', alignItems: 'center' },
  content: { gap: rh(16), paddingHorizontal: 16, paddingBottom: rh(32) },
});

/** The week's meals, day by day, and what to buy for them. */
export function Nutrition(props: NutritionProps) {
  const { navigation, route } = props;
  const rating = useMealRating();
  const { isNextWeek, day, selectDay, tab, selectTab } = useNutrition(props, rating.doFinishMeal);
  // What the plan consists of is read from the store at each drawing: a reloaded plan shows at once.
  useSelector(({ subsState }: RootState) => subsState.subs);
  useSelector(({ appState }: RootState) => appState.nextWeekNutrition);
  useSelector(({ appState }: RootState) => appState.shadowNutration);
  useSelector(({ appState }: RootState) => appState.markedMeals);

  const isOverTabs = route.name === 'NutrationsScreen';
  const hasWayBack =
    isOverTabs || isNextWeek || (route.params as { challengeBackButton?: boolean })?.challengeBackButton;
  const changeType = (type: NutritionTab) => {
    if (type === 'ShoppingList') services.FacebookManager.event('viewshoppinglist');
    selectTab(type);
  };
  const changeWeek = () => {
    if (isNextWeek) return navigation.goBack();
    services.FacebookManager.event('Navigatetonextweek');
    navigation.push(route.name, { isNextWeek: true });
  };
  const settings = () => openSettings(navigation);
  return (
    <Screen
      disableLoading
      fluidHeader
      disablePadding
      useScrollView={false}
      navigation={navigation}
      withoutRightIcon={!hasWayBack}
      style={styles.screen}
      title={translate(
        tab === 'ShoppingList'
          ? 'Nutrition.titles.ShoppingList'
          : isNextWeek
            ? 'Nutrition.titles.nutritionNextWeek'
            : 'Nutrition.titles.nutrition',
      )}
      onClose={() => navigation.setParams({ challengeBackButton: false })}
      headerRightSide={
        <TrivonaView style={styles.icons}>
          <HeaderButton
            icon="BookSVG"
            label="Nutrition.faq"
            onPress={() => navigation.navigate('Browser', { url: State.getStartUpProperty('faqurl') ?? '' })}
          />
        </TrivonaView>
      }
      headerLeftSide={<EditButton onPress={settings} />}
      subHeader={State.getDefaultSub().id && <NutritionTabs currentType={tab} onPress={changeType} />}
    >
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <Notification margin={false} />
        {tab === 'Nutration' && (
          <>
            <DayStrip selected={day} isNextWeek={isNextWeek} onSelect={selectDay} onLeave={changeWeek} />
            <DayContent
              day={day}
              isNextWeek={isNextWeek}
              isOverTabs={isOverTabs}
              navigation={navigation}
              rating={rating}
              onSettings={settings}
            />
          </>
        )}
      </TrivonaScrollView>
      <FAQBubble touchPoint="Meals" />
      {rating.popup}
    </Screen>
  );
}
