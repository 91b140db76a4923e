import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  COLORS,
  DirectedText,
  PopupContainer,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { letters } from '../../../ui/components/letters';
import { COUNTRIES, type Country } from './countries';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  list: { padding: rw(16), gap: rh(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: 52,
    paddingHorizontal: rw(16),
    borderRadius: rw(12),
    borderWidth: 1,
    borderColor: COLORS.gray.g200,
  },
  chosen: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o50 },
  flag: { width: 28, height: 28 },
  name: { ...letters('SemiBold', 16, COLORS.text.t900), flex: 1, textAlign: 'left' },
  code: letters('Regular', 16, COLORS.text.t500),
});

interface CountryPickerProps {
  chosen: Country;
  onChoose: (country: Country) => void;
  onClose: () => void;
}

export const CountryPicker = ({ chosen, onChoose, onClose }: CountryPickerProps) => (
  <PopupContainer show togglePopup={onClose} title={translate('info.mobileNumber.country')}>
    <TrivonaView role="radiogroup" style={styles.list}>
      {COUNTRIES.map((country) => (
        <TrivonaPressable
          key={country.region}
          role="radio"
          aria-checked={country === chosen}
          style={[styles.row, country === chosen && styles.chosen]}
          onPress={() => {
            onChoose(country);
            onClose();
          }}
        >
          <TrivonaImage source={country.flag} style={styles.flag} />
          <TrivonaText style={styles.name}>{translate(country.name)}</TrivonaText>
          <DirectedText isLeftToRight style={styles.code}>{`+${country.code}`}</DirectedText>
        </TrivonaPressable>
      ))}
    </TrivonaView>
  </PopupContainer>
);
