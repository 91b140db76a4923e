import { memo, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { rh, rw } from '../Responsive';
import { Window } from '../windows/Window';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaTouchableOpacity } from '../wrappers/TrivonaTouchableOpacity';
import { DateWheels } from './DateWheels';
import { type DateMode, within } from './dateColumns';
import { settleWheels } from './rollingWheels';

const MINUTE_MS = 60 * 1000;
const YEAR_MS = 366 * 24 * 60 * 60 * 1000;

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '88%',
    maxWidth: 380,
    padding: rw(16),
    gap: rh(16),
    borderRadius: rw(16),
    backgroundColor: 'white',
  },
  buttons: { flexDirection: 'row', gap: rw(12) },
  button: { flex: 1, paddingVertical: rh(10) },
});

interface DatePickerProps {
  /** Called with each new date of an inline picker. */
  onDateChange?: (date: Date) => void;
  onConfirm?: (date: Date) => void;
  onCancel?: () => void;
  /** Called once, after the picker first shows. */
  onMount?: () => void;
  min?: Date;
  max?: Date;
  date?: Date;
  mode?: DateMode | '';
  /** Without effect: the picker has the same wheels on all phones. */
  androidVariant?: 'iosClone' | 'nativeAndroid';
  textColor?: string;
  /** A dialog with two buttons, shown while `open` is set. */
  modal?: boolean;
  open?: boolean;
  confirmText?: string;
  cancelText?: string;
  style?: StyleProp<ViewStyle>;
}

function boundsOf({ min, max, mode }: DatePickerProps) {
  // The day column has a row for each day, so by default it only reaches a year back and ahead.
  const isNear = mode === 'datetime';
  return {
    min: min ?? (isNear ? new Date(Date.now() - YEAR_MS) : new Date(1900, 0)),
    max: max ?? (isNear ? new Date(Date.now() + YEAR_MS) : new Date(2099, 11, 31, 23, 59)),
  };
}

/**
 * The wheels and the date that they show: the user's choice, until the caller passes another date. `settled` ends
 * wheels that still roll, and returns their date.
 */
function useWheels(props: DatePickerProps, onChange?: (date: Date) => void) {
  const { max, textColor = 'black', mode } = props;
  const bounds = boundsOf(props);
  const time = props.date?.getTime();
  // An invalid date counts as none.
  const given = Number.isNaN(time) ? undefined : time;
  const start = given === undefined ? (max ?? new Date()) : new Date(given);
  const [chosen, setChosen] = useState({ date: start, given });
  if (chosen.given !== given) setChosen({ date: start, given });
  const date = within(chosen.date, bounds.min, bounds.max);
  const latest = useRef(date);
  latest.current = date;
  const change = (next: Date) => {
    latest.current = next;
    setChosen({ ...chosen, date: next });
    onChange?.(next);
  };
  const settled = () => {
    settleWheels();
    return latest.current;
  };
  const wheels = (
    <DateWheels
      {...bounds}
      date={date}
      mode={mode || 'date'}
      textColor={textColor}
      onChange={change}
      style={props.style}
    />
  );
  return { date, wheels, settled };
}

/** If the given date lies outside the bounds, the caller is told which date the wheels show instead. */
function InlinePicker(props: DatePickerProps) {
  const { date, wheels } = useWheels(props, props.onDateChange);
  const given = props.date?.getTime() ?? Number.NaN;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each given date is answered once
  useEffect(() => {
    // A smaller difference comes from a bound that is the current time, which moves on by itself.
    if (Math.abs(date.getTime() - given) >= MINUTE_MS) props.onDateChange?.(date);
  }, [given]);
  return wheels;
}

function PickerDialog(props: DatePickerProps) {
  const { wheels, settled } = useWheels(props);
  return (
    <TrivonaView style={styles.card}>
      {wheels}
      <TrivonaView style={styles.buttons}>
        <TrivonaTouchableOpacity
          buttonType="gray"
          buttonEffect="default"
          buttonText={props.cancelText ?? translate('datePicker.cancel.text')}
          style={styles.button}
          onPress={props.onCancel}
        />
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={props.confirmText ?? translate('datePicker.confirm.text')}
          style={styles.button}
          onPress={() => props.onConfirm?.(settled())}
        />
      </TrivonaView>
    </TrivonaView>
  );
}

export const DatePickerContainer = memo((props: DatePickerProps) => {
  const { modal = false, open = false, onMount, onCancel } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first one is called
  useEffect(() => {
    onMount?.();
  }, []);
  if (!modal) return <InlinePicker {...props} />;
  if (!open) return null;
  return (
    <Window backdrop="rgba(0, 0, 0, .5)" onBackKey={() => onCancel?.()} style={styles.window}>
      <PickerDialog {...props} />
    </Window>
  );
});
