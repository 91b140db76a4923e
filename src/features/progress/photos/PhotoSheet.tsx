import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { toEnDigit } from '../../../i18n/digits';
import {
  ActionBtn,
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
  TypedModal,
} from '../../../ui';
import { MODALS_TYPES } from '../../../ui/assets/modals';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  // The keyboard takes the lower half.
  content: { gap: rh(20), paddingHorizontal: rw(16), paddingBottom: rh(230) },
  photo: { alignSelf: 'center', width: rw(210), height: rh(280), borderRadius: rw(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  label: { ...letters('SemiBold', 16, AppColors.primaryJetBlack), flex: 1, textAlign: 'left' },
  input: {
    ...letters('Bold', 20, AppColors.primaryJetBlack),
    width: rw(96),
    minHeight: 48,
    borderWidth: 1,
    borderRadius: rw(10),
    borderColor: AppColors.pumpkinOrange,
    textAlign: 'center',
  },
  unit: letters('SemiBold', 16, AppColors.dimGray),
  button: { minHeight: 48, borderRadius: rw(8) },
});

interface PhotoSheetProps {
  /** The address of the photo that the weight is for; without one the sheet is closed. */
  image?: string;
  title: string;
  weight: string;
  setWeight: (weight: string) => void;
  onSave: () => void;
  onBack: () => void;
}

/** Asks what the user weighed when a photo was taken. */
export function PhotoSheet({ image, title, weight, setWeight, onSave, onBack }: PhotoSheetProps) {
  const label = translate('progress.upload.image.popup.current.weight.text', true);
  return (
    <TypedModal
      back
      type={MODALS_TYPES.PAGE_SHEET}
      show={image !== undefined}
      title={title}
      togglePopup={onBack}
      onBack={onBack}
    >
      <TrivonaView style={styles.content}>
        <TrivonaImage source={{ uri: image, cache: 'web' }} style={styles.photo} />
        <TrivonaView style={styles.row}>
          <TrivonaText style={styles.label}>{label}</TrivonaText>
          <TrivonaTextInput
            autoFocus
            selectTextOnFocus
            accessibilityLabel={label}
            inputMode="decimal"
            maxLength={6}
            value={weight}
            onChangeText={(text) => setWeight(toEnDigit(text))}
            style={styles.input}
          />
          <TrivonaText style={styles.unit}>{translate('Profile.units.kg')}</TrivonaText>
        </TrivonaView>
        <ActionBtn
          text={translate('progress.upload.image.popup.save.btn.text')}
          style={styles.button}
          onPress={onSave}
        />
      </TrivonaView>
    </TypedModal>
  );
}
