import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { translate } from '../../../i18n';
import { useWindowSize } from '../../../platform/window';
import type { ScreenProps } from '../../../runtime/routes';
import { NewResponsive, TrivonaView } from '../../../ui';
import { MusclesPicker } from '../../../widgets/bodyMap';
import { BusyScreen } from '../../../widgets/screen';
import { LeaderRow } from '../LeaderRow';
import { besideMenu } from '../period/besideMenu';
import { PeriodDropDownMenu } from '../period/PeriodDropDownMenu';
import { useWeightLoggingPerformanceHooks } from './useWeightLoggingPerformanceHooks';
import { WeightLoggingPerformanceInfoModel } from './WeightLoggingPerformanceInfoModel';

const { rh, rw } = NewResponsive;

const FIGURE = 500;
/** The rest of the page, with the button of a picked muscle. */
const AROUND_FIGURE = 232;
const { top: ABOVE, bottom: BELOW } = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  content: { paddingBottom: rh(16) },
  rows: { gap: rh(8), paddingHorizontal: rw(16), paddingVertical: rh(12) },
});

/** On low screens the figure is smaller, so that the button of a picked muscle stays in sight. */
const fittingScale = (height: number) =>
  Math.min(0.95, Math.max(0.5, (height - ABOVE - BELOW - AROUND_FIGURE) / FIGURE));

/** How much the user has trained in a period, with a map of the muscles. Each muscle leads to its exercises. */
export function WeightLoggingPerformance({ navigation }: ScreenProps<'WeightLoggingPerformance'>) {
  const page = useWeightLoggingPerformanceHooks();
  return (
    <BusyScreen
      fluidHeader
      disablePadding
      refreshEnabled
      navigation={navigation}
      title={translate('weightLoggingPerformance.headerTitle')}
      titleStyle={besideMenu}
      headerLeftSide={<PeriodDropDownMenu />}
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshing={page.loading}
      onRefresh={page.getScreenData}
    >
      <WeightLoggingPerformanceInfoModel />
      <TrivonaView style={styles.rows}>
        {page.information.map(({ id, Icon, info, value }) => (
          <LeaderRow key={id} icon={Icon} name={info} value={value} />
        ))}
      </TrivonaView>
      <MusclesPicker
        enableRotation
        enableActiveBar
        position="front"
        defaultScale={fittingScale(useWindowSize().height)}
        muscles={page.muscles}
        minMaxColors={page.minMaxColors}
        goToMuscleDetails={page.goToMuscleDetails}
      />
    </BusyScreen>
  );
}
