/*
 * Turns a date into a row of wheels, and each stop of a wheel back into a date. `dateColumns`
 * supplies the columns for the mode, `choose` works out the date after a stop, and `onChange`
 * reports it. The caller owns the date and has to pass the new one back in.
 */
import { Fragment, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { LeftToRight } from '../LeftToRight';
import { TrivonaView } from '../wrappers/plain';
import { choose, type DateColumn, type DateMode, dateColumns } from './dateColumns';
import { ROW, WHEEL_HEIGHT, Wheel } from './Wheel';

const styles = StyleSheet.create({
  root: { flexDirection: 'row', justifyContent: 'center', height: WHEEL_HEIGHT },
  clock: { flexDirection: 'row' },
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: (WHEEL_HEIGHT - ROW) / 2,
    height: ROW,
    borderRadius: 10,
    backgroundColor: 'rgba(120, 120, 128, .12)',
  },
});

const WIDTHS: Record<DateColumn['unit'], number> = {
  day: 56,
  month: 116,
  year: 76,
  weekDay: 136,
  hour: 48,
  minute: 48,
  half: 52,
};

/**
 * These become the labels of the wheels. `weekDay` shares its name with `day`, and `half` with
 * `hour`.
 */
const NAMES: Record<DateColumn['unit'], TextKey> = {
  day: 'datePicker.day',
  month: 'datePicker.month',
  year: 'datePicker.year',
  weekDay: 'datePicker.day',
  hour: 'datePicker.hour',
  minute: 'datePicker.minute',
  half: 'datePicker.hour',
};

export interface DateWheelsProps {
  date: Date;
  min: Date;
  max: Date;
  mode: DateMode;
  textColor: string;
  onChange: (date: Date) => void;
  style?: StyleProp<ViewStyle>;
}

/** The columns of a date, a time of day, or both. */
export function DateWheels({ date, min, max, mode, textColor, onChange, style }: DateWheelsProps) {
  // Several wheels can stop at the same time, before the first choice is rendered.
  const latest = useRef(date);
  // Each render starts again from the caller's date, so a choice that the caller has replaced
  // doesn't linger here.
  latest.current = date;
  const columns = dateColumns(mode, date, min, max).map(({ unit, items, index }) => {
    return (
      <TrivonaView key={unit} style={{ width: WIDTHS[unit] }}>
        <Wheel
          label={translate(NAMES[unit])}
          labels={items.map(({ label }) => label)}
          index={index}
          color={textColor}
          onChoose={(row) => {
            // This builds on the latest choice instead of `date`. If the day and month wheels stop
            // before a render, the second stop would otherwise start from the old date and undo
            // the first.
            latest.current = choose(latest.current, unit, items[row], min, max);
            onChange(latest.current);
          }}
        />
      </TrivonaView>
    );
  });
  // Each key is the unit of its column. If the hour is at index 1, slice(1, 3) takes it and the
  // column after it, which has to be the minutes. Without an hour, findIndex gives -1 and the
  // columns stay as they are.
  const hour = columns.findIndex(({ key }) => key === 'hour');
  return (
    <TrivonaView style={[styles.root, style]}>
      <TrivonaView style={styles.band} />
      {hour < 0 ? (
        columns
      ) : (
        <Fragment>
          {columns.slice(0, hour)}
          {/* Hours stand left of the minutes in every language. */}
          <LeftToRight style={styles.clock}>{columns.slice(hour, hour + 2)}</LeftToRight>
          {columns.slice(hour + 2)}
        </Fragment>
      )}
    </TrivonaView>
  );
}
