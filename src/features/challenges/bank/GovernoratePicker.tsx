/*
 * Lets the user pick a governorate by its name and hands the whole record to the caller, which
 * keeps the choice; only the open state of the list lives here.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import { AnswerSelector } from '../../../widgets/questions';
import { GOVERNORATES, type Governorate } from './governorates';
import { inReadersLanguage } from './words';

const nameOf = ({ governorate_name_ar, governorate_name_en }: Governorate) =>
  inReadersLanguage([governorate_name_ar, governorate_name_en]);

interface GovernoratePickerProps {
  city?: Governorate;
  setCity: (city: Governorate) => void;
}

export function GovernoratePicker({ city, setCity }: GovernoratePickerProps) {
  const [isOpen, setOpen] = useState(false);
  // Has the order of GOVERNORATES, so the index of a chosen name finds its record: 'Giza' is at 1
  // and gives the record with id '2'.
  const names = GOVERNORATES.map(nameOf);
  return (
    <AnswerSelector
      question={translate('palmora.governorate.label')}
      placeholder={translate('palmora.choice', true)}
      answers={names}
      value={city ? nameOf(city) : ''}
      onChoose={(name) => setCity(GOVERNORATES[names.indexOf(name)])}
      isOpen={isOpen}
      setOpen={setOpen}
    />
  );
}
