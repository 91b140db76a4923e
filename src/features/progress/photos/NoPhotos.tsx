/*
 * Fills the photo tab while the user has no progress photos: a note with a lock, a picture, a
 * title and a text, one below the other. It takes no props and keeps no state; the texts come from
 * the translations and the picture follows the gender in the store. `OldProgress` decides when it
 * is shown.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { AppColors, letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * `flexShrink` on the note's text makes a long translation wrap beside the lock rather than push
 * out of the row.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(8), paddingBottom: rh(16) },
  picture: { width: '100%', height: rh(330) },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: rw(6),
    paddingVertical: rh(6),
    paddingHorizontal: rw(12),
    borderRadius: rw(16),
    backgroundColor: '#f3f3f3',
  },
  noteText: { ...letters('SemiBold', 13, AppColors.dimGray), flexShrink: 1 },
  title: { ...letters('Bold', 20, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('Regular', 15, AppColors.dimGray), paddingHorizontal: rw(16), textAlign: 'center' },
});

/**
 * Only 'female' gives the female picture, so an unset gender falls to the male one, the reverse of
 * `PerformanceCard`.
 */
export const NoPhotos = () => (
  <TrivonaView style={styles.root}>
    <TrivonaView style={styles.note}>
      <SVG.LockSVG width={rw(14)} height={rw(14)} fill={AppColors.dimGray} />
      <TrivonaText style={styles.noteText}>
        {translate('progress.upload.image.safety.tooltip.text')}
      </TrivonaText>
    </TrivonaView>
    <TrivonaImage
      resizeMode="contain"
      source={
        State.getUserGender() === 'female' ? IMAGES.progressUploadImageFemale : IMAGES.progressUploadImageMale
      }
      style={styles.picture}
    />
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('progress.upload.image.title', true)}
    </TrivonaText>
    <TrivonaText style={styles.text}>{translate('progress.upload.image.description', true)}</TrivonaText>
  </TrivonaView>
);
