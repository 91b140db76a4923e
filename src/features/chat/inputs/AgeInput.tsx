/*
 * Shows a date wheel and sends the age as the value, with the chosen birth date beside it in the
 * same answer.
 */
import { useState } from 'react';
import { ageOf, birthDateBounds, knownBirthDate } from '../../../helpers/age';
import { translate } from '../../../i18n';
import { dayOf } from '../../../platform/dates';
import { DatePickerContainer, useWheelValue } from '../../../ui';
import { SendButton } from '../../../widgets/inputs';
import type { InputProps } from './types';

/** Asks for the birth date, which gives the age. */
export function AgeInput({ birthDate, onAnswer }: InputProps) {
  // Both are worked out on the first render and then kept, so later renders don't move the limits
  // of the wheel.
  const [bounds] = useState(birthDateBounds);
  const [known] = useState(() => knownBirthDate(birthDate));
  // Without a known date the wheel merely stands at bounds.max. That date isn't handed to this
  // value, so standing there doesn't count as a pick.
  const picked = useWheelValue(known);

  function send(): void {
    // The birth date is read from the wheel at the press, and nothing is sent if there is none.
    const born = picked.settled();
    if (born) onAnswer({ value: ageOf(born), suffix: translate('Chat.units.year'), birthDate: dayOf(born) });
  }
  return (
    <>
      <DatePickerContainer {...bounds} date={known ?? bounds.max} onDateChange={picked.change} />
      <SendButton disabled={!picked.value} onPress={send} />
    </>
  );
}
