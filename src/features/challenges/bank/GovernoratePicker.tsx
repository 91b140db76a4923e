import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  COLORS,
  Glyph,
  letters,
  PopupContainer,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { GOVERNORATES, type Governorate } from './governorates';
import { inReadersLanguage } from './words';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  block: { gap: rh(4) },
  label: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'left' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(14),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g300,
  },
  value: letters('Regular', 16, COLORS.text.t900),
  missing: { color: COLORS.text.t500 },
  list: { paddingVertical: rh(12) },
  choice: { minHeight: 48, justifyContent: 'center', paddingHorizontal: rw(20) },
  name: { ...letters('SemiBold', 16, COLORS.text.t900), textAlign: 'left' },
  chosen: { color: COLORS.orange.o600 },
});

const nameOf = ({ governorate_name_ar, governorate_name_en }: Governorate) =>
  inReadersLanguage([governorate_name_ar, governorate_name_en]);

interface GovernoratePickerProps {
  city?: Governorate;
  setCity: (city: Governorate) => void;
}

/** Where the user lives. */
export function GovernoratePicker({ city, setCity }: GovernoratePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const label = translate('palmora.governorate.label');
  const shown = city ? nameOf(city) : translate('palmora.choice', true);
  return (
    <TrivonaView style={styles.block}>
      <TrivonaText style={styles.label}>{label}</TrivonaText>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={`${label}, ${shown}`}
        style={styles.row}
        onPress={() => setOpen(true)}
      >
        <TrivonaText style={[styles.value, !city && styles.missing]}>{shown}</TrivonaText>
        <Glyph name="chevron-down" style={{ fontSize: rw(20), color: COLORS.text.t500 }} />
      </TrivonaPressable>
      <PopupContainer withCorner show={isOpen} label={label} togglePopup={() => setOpen(false)}>
        <TrivonaView accessibilityRole="radiogroup" style={styles.list}>
          {GOVERNORATES.map((one) => (
            <TrivonaPressable
              key={one.id}
              role="radio"
              aria-checked={one.id === city?.id}
              style={styles.choice}
              onPress={() => {
                setCity(one);
                setOpen(false);
              }}
            >
              <TrivonaText style={[styles.name, one.id === city?.id && styles.chosen]}>
                {nameOf(one)}
              </TrivonaText>
            </TrivonaPressable>
          ))}
        </TrivonaView>
      </PopupContainer>
    </TrivonaView>
  );
}
