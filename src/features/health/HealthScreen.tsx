import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { date } from '../../platform/dates';
import type { ScreenProps } from '../../runtime/routes';
import {
  COLORS,
  DatePickerContainer,
  LeftToRight,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { BackButton, Screen } from '../../widgets/screen';
import { type HealthReadings, useHealthReadings } from './useHealthReadings';

const { rh } = Responsive;

const DAYS_BACK = 20;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(24), paddingTop: rh(64), paddingBottom: rh(24) },
  lines: { alignSelf: 'stretch' },
  line: { ...letters('Regular', 18, COLORS.text.t900), textAlign: 'left' },
});

const timeOf = (text: string): string =>
  new Date(text).toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit', second: '2-digit' });

function linesOf(readings: HealthReadings): string[] {
  const line = (name: string, value: number, unit = '', shown = String(value)) =>
    `${name}: ${value > -1 ? shown + unit : 'No Data'}`;
  const { steps, distance, heartRate } = readings;
  return [
    line('Steps', steps),
    line('Distance', distance, ' km', distance.toFixed(1)),
    line('Active Energy Burned', readings.activeEnergy, ' cal'),
    line('Basal Energy Burned', readings.basalEnergy, ' cal'),
    line('Total Energy Burned', readings.totalEnergy, ' cal'),
    line('BMI', readings.bodyMassIndex),
    line('Body-Fat', readings.bodyFat, '%'),
    ...(heartRate.length ? ['Heart Rate:'] : []),
    ...heartRate.map((sample) => `${timeOf(sample.date)}: ${sample.value} bpm`),
  ];
}

/** One day's values from the phone's health store, to investigate problems. In English only. */
export function HealthScreen({ navigation }: Partial<ScreenProps<'HealthScreen'>>) {
  const [max] = useState(() => new Date());
  const [min] = useState(() => date(max).subtract(DAYS_BACK, 'day').toDate());
  const [day, setDay] = useState(max);
  const { isAvailable, isPermitted, readings } = useHealthReadings(day);
  let text = linesOf(readings).join('\n');
  if (!isAvailable) text = 'Google Fit is not installed';
  else if (!isPermitted) text = ' App not permitted ';
  return (
    <Screen withHeader={false}>
      <BackButton navigation={navigation} />
      <TrivonaView style={styles.content}>
        {isAvailable && isPermitted && (
          <DatePickerContainer mode="date" min={min} max={max} date={day} onDateChange={setDay} />
        )}
        <LeftToRight style={styles.lines}>
          <TrivonaText style={styles.line}>{text}</TrivonaText>
        </LeftToRight>
      </TrivonaView>
    </Screen>
  );
}
