/*
 * Shows weight and body fat as cards with a chart, and arm, waist and thigh as cards with a single
 * value. The figures come from `useMeasurements`; `useBodyEntry` carries a new weight or body fat
 * through its stages. `ask` opens the value popup, `choose` takes the number and brings up the
 * question about the meals, and `save` or `drop` ends it. The same content serves as a tab and,
 * wrapped in a screen, as a page opened by links.
 */
import { useSelector } from 'react-redux';
import { type BodySize, METRIC_IDS, type ProfileMeasure } from '../../../api/metricIds';
import type { ChartData, MetricValue } from '../../../api/records';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { State } from '../../../store/state';
import { PopupContainer } from '../../../ui';
import { BodyValuePopup } from '../../../widgets/body';
import { WorkoutSettingsChangeModal } from '../../../widgets/popups';
import { BusyScreen } from '../../../widgets/screen';
import { DailyComparison, MetricRecord, MetricWidgetContainer } from '../../../widgets/tracking';
import type { TabProps } from '../tab/tabs';
import { BodyChart } from './BodyChart';
import { useBodyEntry } from './useBodyEntry';
import { useMeasurements } from './useMeasurements';

/**
 * Narrowed to the one prop used here, so that the tab and the separate screen can both supply it.
 */
type Navigation = Pick<TabProps, 'navigation'>;

interface BodyCardProps extends Navigation {
  id: ProfileMeasure;
  value: number;
  goal?: number | string;
  chart?: ChartData;
  onAdd: () => void;
}

function BodyCard({ id, value, goal, chart, onAdd, navigation }: BodyCardProps) {
  const { title, goalText, granShort, themeColor, widgetId, screenId } = METRIC_CONFIGS[id];
  // The list of folded cards holds screen ids, not metric ids. Without a list the result is
  // undefined, and the card isn't marked as minimized.
  const isFolded = useSelector(() => State.getGoalTrackingPrefs().minimizedScreens?.includes(screenId));
  const isWeight = id === METRIC_IDS.WEIGHT;
  return (
    <MetricWidgetContainer
      widgetId={widgetId}
      title={translate(title)}
      themeColor={themeColor}
      isMinimized={isFolded}
      onPress={() => navigation.navigate(isWeight ? 'PerformanceWeight' : 'PerformanceBodyfat')}
    >
      <DailyComparison
        withSmallFont
        withAddButton
        currentIntervalText={translate(title)}
        CurrentProgress={value}
        targetIntervalText={translate(goalText)}
        goal={goal}
        gran={translate(granShort)}
        onPressPlusIcon={onAdd}
      />
      <BodyChart label={translate(title)} chart={chart} />
    </MetricWidgetContainer>
  );
}

interface MeasureCardProps extends Navigation {
  id: BodySize;
  record?: MetricValue;
}

function MeasureCard({ id, record, navigation }: MeasureCardProps) {
  const { title, granShort, themeColor, widgetId, sizeType } = METRIC_CONFIGS[id];
  // A missing or unreadable value becomes NaN and then 0, and 0 stands for no data: the card is
  // marked so and shows no record.
  const value = Number(record?.value) || 0;
  // Reports the opening before leaving for the history, which gets the measure as a route
  // parameter.
  const open = () => {
    services.FacebookManager.event('Expandwidget', { widgettype: sizeType });
    navigation.navigate('MetricHistory', { metricId: id });
  };
  return (
    <MetricWidgetContainer
      widgetId={widgetId}
      title={translate(title)}
      themeColor={themeColor}
      isDataNotAvailable={!value}
      onPress={open}
    >
      {value > 0 && <MetricRecord value={value} gran={translate(granShort)} date={record?.date} />}
    </MetricWidgetContainer>
  );
}

/** The user's body measurements. Each card opens its earlier values. */
export function PerformanceOverview({ navigation }: Navigation) {
  const body = useMeasurements();
  // The value popup is open while `asked` is set, the question while `chosen` is. The popup needs
  // an id even when closed, hence the weight as a fallback. Closing the question drops the value,
  // whereas its two answers both save it and differ in the flag given to `save`.
  const entry = useBodyEntry();
  // While the question is open the card already shows the picked value: with 80 stored and 79
  // chosen for the weight it shows 79, and the body fat card keeps its stored one. Dropping the
  // choice brings back 80.
  const shown = (id: string, stored: number) => (entry.chosen?.id === id ? entry.chosen.value : stored);
  return (
    <>
      <BodyCard
        id={METRIC_IDS.WEIGHT}
        value={shown(METRIC_IDS.WEIGHT, body.weight)}
        goal={body.weightGoal}
        chart={body.weightChart}
        navigation={navigation}
        onAdd={() => entry.ask(METRIC_IDS.WEIGHT)}
      />
      <BodyCard
        id={METRIC_IDS.FAT}
        value={shown(METRIC_IDS.FAT, body.fat)}
        goal={body.fatGoal}
        chart={body.fatChart}
        navigation={navigation}
        onAdd={() => entry.ask(METRIC_IDS.FAT)}
      />
      <MeasureCard id={METRIC_IDS.ARM} record={body.arm} navigation={navigation} />
      <MeasureCard id={METRIC_IDS.WAIST} record={body.waist} navigation={navigation} />
      <MeasureCard id={METRIC_IDS.THIGH} record={body.thigh} navigation={navigation} />
      <BodyValuePopup
        id={entry.asked ?? METRIC_IDS.WEIGHT}
        isOpen={entry.asked !== undefined}
        onClose={entry.close}
        onSelect={entry.choose}
      />
      <PopupContainer
        withCorner
        show={entry.chosen !== undefined}
        busy={entry.isSaving}
        togglePopup={entry.drop}
        label={translate('WorkoutSetting.nutChangeConfirm.title', true)}
      >
        <WorkoutSettingsChangeModal
          subtitle="goalTracking.nutChangeConfirm.subtitle"
          onCloseBtnPress={entry.drop}
          onPositive={() => entry.save(true)}
          onNegative={() => entry.save(false)}
        />
      </PopupContainer>
    </>
  );
}

/** The body measurements as a screen of their own over the tabs. Only opened by links. */
export const PerformanceOverviewOverTabs = ({ navigation }: ScreenProps<'PerformanceOverview'>) => (
  <BusyScreen
    fluidHeader
    navigation={navigation}
    title={translate('goal.tracking.tabs.measurements.text')}
    style={{ backgroundColor: '#f3f3f3' }}
  >
    <PerformanceOverview navigation={navigation} />
  </BusyScreen>
);
