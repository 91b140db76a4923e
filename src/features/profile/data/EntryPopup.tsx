/*
 * Shows the popup for one entry of the personal data: the common header, and below it the picker
 * that fits the entry. A picker reads its value from the draft and reports changes through
 * updateEntry, so the draft stays with the caller. Saving and closing are callbacks of the caller
 * too. The one thing decided here is whether saving is possible yet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { birthDateBounds, knownBirthDate } from '../../../helpers/age';
import { getIndianNumber, translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { State } from '../../../store/state';
import {
  AppColors,
  DatePickerContainer,
  Glyph,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { LineGauge } from '../../../widgets/gauges';
import { bodyFatPictures, ImagesSlider } from '../../../widgets/inputs';
import { PickerHeader } from '../PickerHeader';
import { GenderChoice } from './GenderChoice';
import { type Entry, HEIGHTS, shownValue } from './personalData';
import type { PersonalDataState } from './usePersonalData';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { gap: rh(16), paddingBottom: rh(24) },
  header: { paddingTop: rh(16), paddingHorizontal: rw(16) },
  content: { alignItems: 'center' },
  wide: { alignSelf: 'stretch' },
  date: { width: windowSize().width - 48 },
  value: letters('Bold', 30, AppColors.pumpkinOrange),
  arrow: { fontSize: rw(22), color: AppColors.pumpkinOrange, marginTop: -rh(6) },
});

const RULER = {
  container: { backgroundColor: 'transparent', borderColor: 'transparent' },
  intervalValue: { opacity: 1 },
};

/**
 * The weight has no picker here. Leaving it out of the type lets the compiler check that PICKERS
 * covers every entry that can be passed.
 */
type SlotEntry = Exclude<Entry, 'weight'>;

const titleOf = (entry: SlotEntry): string => {
  // The popup asks for the birth date, which gives the age.
  if (entry === 'age') return translate('Profile.Info.birthDate');
  const title = translate(`Profile.Info.entries.${entry}`);
  return entry === 'height' ? `${title} (${translate('Chat.units.cm')})` : title;
};

type PickerProps = Pick<PersonalDataState, 'draft' | 'updateEntry'>;

function AgePicker({ draft, updateEntry }: PickerProps) {
  // The function is passed, so the bounds are worked out once per opening and don't shift while
  // the wheels are in use.
  const [bounds] = useState(birthDateBounds);
  // Only the first value, since the wheels keep their own state.
  const [start] = useState(() => shownValue('age', draft) as Date);
  return (
    <DatePickerContainer
      {...bounds}
      date={start}
      style={styles.date}
      onDateChange={(birthDate) => updateEntry('age', birthDate)}
    />
  );
}

function HeightPicker({ draft, updateEntry }: PickerProps) {
  // When no height is known this is a starting value, not a blank: the tests see 100 for a profile
  // without one. Saving the untouched popup stores that number.
  const height = Number(shownValue('height', draft));
  return (
    <>
      <TrivonaText style={styles.value}>
        {getIndianNumber(`${height} ${translate('Chat.units.cm')}`)}
      </TrivonaText>
      <Glyph name="chevron-down" style={styles.arrow} />
      <LineGauge
        {...HEIGHTS}
        label={translate('Profile.Info.entries.height')}
        unit={translate('Chat.units.cm')}
        value={height}
        styles={RULER}
        onChange={(value) => updateEntry('height', value)}
      />
    </>
  );
}

/**
 * The pictures follow the saved gender, not one that is merely picked in the draft. A missing or
 * zero value gives the slider no start, while value still gets it as it is.
 */
const FatPicker = ({ draft, updateEntry }: PickerProps) => (
  <TrivonaView style={styles.wide}>
    <ImagesSlider
      label={translate('Profile.Info.entries.fat')}
      images={bodyFatPictures(State.getUserInfo().gender)}
      value={draft.fat}
      start={draft.fat || undefined}
      onValueChange={(value) => updateEntry('fat', value)}
    />
  </TrivonaView>
);

const GenderPicker = ({ draft, updateEntry }: PickerProps) => (
  <GenderChoice
    gender={String(shownValue('gender', draft))}
    onChoose={(gender) => updateEntry('gender', gender)}
  />
);

/**
 * These are components to be rendered, not functions to be called. Each keeps its own hooks that
 * way, although AgePicker has some and the others have none.
 */
const PICKERS = { age: AgePicker, height: HeightPicker, fat: FatPicker, gender: GenderPicker };

interface EntryPopupProps extends PickerProps {
  entry: SlotEntry;
  onSave: () => void;
  onClose: () => void;
}

/** Picks one value. It only gets into the form by the popup's save button. */
export function EntryPopup({ entry, onSave, onClose, ...picker }: EntryPopupProps) {
  // The capital letter is needed: JSX takes a lower-case tag for the name of a built-in element.
  const Picker = PICKERS[entry];
  // A birth date must be known before it can be saved, or a date nobody chose would be stored. The
  // other entries can be saved untouched: a height popup showing 100 saves 100, while an age popup
  // without a date waits for the wheels.
  const canSave = entry !== 'age' || knownBirthDate(picker.draft.birthDate) !== undefined;
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.header}>
        <PickerHeader title={titleOf(entry)} canSave={canSave} onSave={onSave} onClose={onClose} />
      </TrivonaView>
      <TrivonaView style={styles.content}>
        <Picker {...picker} />
      </TrivonaView>
    </TrivonaView>
  );
}
