import { useState } from 'react';
import { ageOf, birthDateBounds } from '../../../helpers/age';
import { translate } from '../../../i18n';
import { date, dayOf } from '../../../platform/dates';
import { DatePickerContainer, useWheelValue } from '../../../ui';
import { SendButton } from '../../../widgets/inputs';
import type { InputProps } from './types';

/** The birth date, for the age. */
export function AgeInput({ value, birthDate, onAnswer }: InputProps) {
  const [bounds] = useState(birthDateBounds);
  const [start] = useState(() => (birthDate ? date(birthDate).toDate() : bounds.max));
  const picked = useWheelValue(start);

  function send(): void {
    const born = picked.settled();
    onAnswer({
      value: born === start ? value : ageOf(born),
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
