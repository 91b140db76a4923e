import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Period } from '../../../helpers/periods';
import { services } from '../../../runtime/services';
import { Responsive, TrivonaView } from '../../../ui';
import type { ScreenNavigation } from '../../../widgets/screen';
import { inject, PeriodicComboBox, TimeSpanPopup } from '../../../widgets/tracking';
import { RefreshScreen } from '../RefreshScreen';
import { UpdateButton } from './UpdateButton';

const { rh } = Responsive;

const PERIODS: readonly Period[] = ['daily', 'weekly', 'monthly'];

/** The names of the periods in the analytics. */
const DAYS: Partial<Record<Period, string>> = { daily: '1 Day', weekly: '7 Days', monthly: '30 Days' };

const styles = StyleSheet.create({
  page: { flex: 1 },
  screen: { backgroundColor: '#f3f3f3' },
  content: { paddingTop: rh(12), paddingBottom: rh(52) },
  /** Room for the button. */
  longContent: { paddingBottom: rh(52) + 56 },
});

interface ProgressExpandedContainerProps {
  title: string;
  navigation: ScreenNavigation;
  /** The colour of the metric. Passed to all cards, like the period. */
  themeColor: string;
  defaultPeriod?: Period;
  /** The choices, in this order. */
  periods?: readonly Period[];
  onPeriodChange?: (period: Period) => void;
  onRefresh?: () => void;
  /** Shows the banner. `toggleSuccess` is called at its end, and has to reset this. */
  showSuccess?: boolean;
  toggleSuccess?: () => void;
  successText?: string;
  showUpdateButton?: boolean;
  onUpdateButtonPress?: () => void;
  /** The cards. Each gets `themeColor` and `periodicUnit` (see `SharedInputs`). */
  children?: ReactNode;
}

/** The frame for the screens of single metrics: a header with the choice of the period, and cards. */
export function ProgressExpandedContainer(props: ProgressExpandedContainerProps) {
  const { themeColor, defaultPeriod = 'daily', periods = PERIODS, showUpdateButton } = props;
  const [period, setPeriod] = useState(defaultPeriod);
  const [isChoosing, setChoosing] = useState(false);
  const { name } = useRoute();
  useEffect(() => services.FacebookManager.event('Expandwidget', { widgettype: name }), [name]);

  function choose(next: Period): void {
    setPeriod(next);
    props.onPeriodChange?.(next);
    if (DAYS[next])
      services.FacebookManager.event('Daterangelookback', { datatype: DAYS[next], screen: name });
    setChoosing(false);
  }

  return (
    <TrivonaView style={styles.page}>
      <RefreshScreen
        fluidHeader
        refreshEnabled
        navigation={props.navigation}
        title={props.title}
        headerLeftSide={<PeriodicComboBox period={period} onPress={() => setChoosing(!isChoosing)} />}
        style={styles.screen}
        contentContainerStyle={[styles.content, showUpdateButton && styles.longContent]}
        refreshControlColor={themeColor}
        onRefresh={props.onRefresh}
        success={props.showSuccess}
        messageText={props.successText}
        onSuccessFinish={props.toggleSuccess}
      >
        {inject({ themeColor, periodicUnit: period }, props.children)}
      </RefreshScreen>
      {showUpdateButton && <UpdateButton onPress={props.onUpdateButtonPress} />}
      <TimeSpanPopup
        periods={periods}
        selected={period}
        timeSpanVisible={isChoosing}
        toggleTimeSpan={() => setChoosing(false)}
        onSelect={choose}
      />
    </TrivonaView>
  );
}
