/*
 * Shows a photo with a field for the weight, for a new photo or for a change to a stored one. The
 * typed text belongs to the parent: it is converted by `toEnDecimal`, trimmed and passed up, then
 * comes back as `weight`. The value is checked here while rendering, and a wrong one shows the
 * range and blocks saving.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../../i18n';
import { toEnDecimal } from '../../../i18n/digits';
import {
  ActionBtn,
  AnnouncedText,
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
import { LEAST, MOST, photoWeight } from './photoWeight';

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
  range: { ...letters('SemiBold', 14, AppColors.red500), textAlign: 'center' },
  button: { minHeight: 48, borderRadius: rw(8) },
  held: { opacity: 0.4 },
});

interface PhotoSheetProps {
  /** The URL of the photo that the weight is for. Undefined closes the sheet. */
  image?: string;
  /** Whether the photo is only being added. */
  isNew: boolean;
  /**
   * Text and not a number, so that a half-typed entry such as '79.' survives. Empty means no
   * weight.
   */
  weight: string;
  setWeight: (weight: string) => void;
  /**
   * Called without the weight, which the parent already holds through `setWeight`.
   */
  onSave: () => void;
  onBack: () => void;
}

/** Asks what the user weighed when a photo was taken. */
export function PhotoSheet({ image, isNew, weight, setWeight, onSave, onBack }: PhotoSheetProps) {
  const title = isNew ? 'progress.upload.image.btn.text' : 'progress.edit.image.title.text';
  const label = isNew
    ? translate('progress.upload.image.popup.current.weight.text', true)
    : translate('progress.edit.image.weight.text');
  const kilograms = translate('Profile.units.kg');
  // Empty has to be excepted, because `photoWeight` gives undefined for it too and a photo may be
  // saved without a weight. With a range of 30 to 300, '7' is wrong until a second digit makes it
  // '79'; '7x' becomes NaN, which fails both comparisons.
  const isWrong = weight !== '' && photoWeight(weight) === undefined;
  // `image` alone decides whether the sheet shows, and both ways of closing end in `onBack`.
  // Converting the text on typing lets '٧٩,٥' arrive as '79.5'. `maxLength` counts the decimal
  // point, so '299.95' just fits.
  return (
    <TypedModal
      back
      type={MODALS_TYPES.PAGE_SHEET}
      show={image !== undefined}
      title={translate(title, true)}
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
            onChangeText={(text) => setWeight(toEnDecimal(text).trim())}
            style={styles.input}
          />
          <TrivonaText style={styles.unit}>{kilograms}</TrivonaText>
        </TrivonaView>
        {isWrong && (
          <AnnouncedText style={styles.range}>
            {getIndianNumber(`${LEAST} – ${MOST} ${kilograms}`)}
          </AnnouncedText>
        )}
        <ActionBtn
          text={translate('progress.upload.image.popup.save.btn.text')}
          disabled={isWrong}
          style={[styles.button, isWrong && styles.held]}
          onPress={onSave}
        />
      </TrivonaView>
    </TypedModal>
  );
}
