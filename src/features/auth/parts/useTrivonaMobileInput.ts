import { useState } from 'react';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  type Country,
  countryOf,
  internationalForm,
  isMobile,
  readTyped,
  type TypedNumber,
} from './countries';

interface Options {
  initialValue?: string | null;
  /** Called after every change with the dialling code and the national number, without "+". */
  setNumber: (number: string) => void;
}

/** State of a field for a mobile number, and whether the number is valid. */
export function useTrivonaMobileInput({ initialValue, setNumber }: Options) {
  const [placeHolder] = useState(() => translate('info.mobileNumber.enterNumber', true));
  const [typed, setTyped] = useState(() =>
    readTyped(initialValue ?? '', countryOf(State.getStartUpProperty('ipcountry') ?? 'EG')),
  );
  const isValid = isMobile(typed);

  function change(next: TypedNumber): void {
    setTyped(next);
    setNumber(internationalForm(next));
  }

  return {
    value: typed.text,
    country: typed.country,
    isValid,
    error: Boolean(typed.text) && !isValid,
    placeHolder,
    onChangeText: (text: string) => change(readTyped(text, typed.country)),
    onChangeCountry: (country: Country) => change({ text: typed.text, country }),
  };
}
