import { useState } from 'react';
import { translate } from '../../../i18n';
import { date, dayOf } from '../../../platform/dates';
import { DatePickerContainer } from '../../../ui';
import { SendButton } from '../../../widgets/inputs';
import type { InputProps } from './types';
import { useWheelValue } from './useWheelValue';

const [YOUNGEST, OLDEST] = [12, 75];

/** The birth date, for the age. */
export function AgeInput({ value, birthDate, onAnswer }: InputProps) {
  const [bounds] = useState(() => {
    const year = date().year();
    return { min: new Date(year - OLDEST - 1, 0, 1), max: new Date(year - YOUNGEST - 1, 11, 31) };
  });
  const [start] = useState(() => (birthDate ? date(birthDate).toDate() : bounds.max));
  const picked = useWheelValue(start);

  function send(): void {
    const born = picked.settled();
    onAnswer({
      value: born === start ? value : date().diff(born, 'year'),
      suffix: translate('Chat.units.year'),
      birthDate: dayOf(born),
    });
  }
  return (
    <>
      <DatePickerContainer {...bounds} date={start} onDateChange={picked.change} />
      <SendButton onPress={send} />
    </>
  );
}
