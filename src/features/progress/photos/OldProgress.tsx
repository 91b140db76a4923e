/*
 * Lays out the photo tab and leaves its state and actions to `usePhotoTab`. The page is in one of
 * three conditions: no photos at all, photos of which none can be listed, or a timeline. An action
 * chosen in a photo's menu goes to `page.choose`. The picture chooser, the weight sheet and the
 * deletion question stay mounted below in all three and are opened through the hook's ref or
 * state.
 */
import { StyleSheet } from 'react-native';
import { getImagesUploadedFromProgress, nextProgressPhoto } from '../../../helpers/progressPhotos';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';
import { AppColors, CardContainer, letters, Responsive, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { ImagePermissionModal } from '../../../widgets/pictures';
import { ConfirmationSheet } from '../../../widgets/popups';
import type { TabProps } from '../tab/tabs';
import { NoPhotos } from './NoPhotos';
import { PHOTO_DAY, Photo, PhotoToCome } from './Photo';
import { PhotoSheet } from './PhotoSheet';
import { TimelineEnd } from './Timeline';
import { usePhotoTab } from './usePhotoTab';

const { rw } = Responsive;

const styles = StyleSheet.create({
  card: { padding: rw(12), overflow: 'visible' },
  notLoaded: { ...letters('SemiBold', 15, AppColors.dimGray), padding: rw(12), textAlign: 'center' },
});

/**
 * Builds the text for the end of the line, or undefined without an uploaded photo, which leaves
 * the bare end. With a newest weekly photo of 4 May 2026, the text ends in `11 / 05 / 2026`.
 */
const nextPhoto = () =>
  getImagesUploadedFromProgress().length
    ? `${translate('old.progress.next.time.text')}: ${shownDate(nextProgressPhoto(), PHOTO_DAY)}`
    : undefined;

/** The user's progress photos as a timeline, newest first. */
export function OldProgress(tab: TabProps) {
  const { photos, sheet, deletion, ...page } = usePhotoTab(tab);
  // An entry without `image` is still loading and asks for its own picture. An uploading photo has
  // an empty code, so its date serves as key until the code arrives, and the check for `''` keeps
  // its menu shut. `openMenu` holds one code, so opening a menu closes another. The line's end
  // waits for `hasMore` to turn false, as older photos could still follow.
  return (
    <>
      {page.isEmpty && <NoPhotos />}
      {!page.isEmpty && !photos.length && (
        <CardContainer style={styles.card}>
          <TrivonaText style={styles.notLoaded}>{translate('old.progress.notLoaded.text', true)}</TrivonaText>
        </CardContainer>
      )}
      {photos.length > 0 && (
        <CardContainer style={styles.card}>
          {photos.map((photo) =>
            photo.image === undefined ? (
              <PhotoToCome key={photo.code} photo={photo} load={page.load} />
            ) : (
              <Photo
                key={photo.code || photo.date}
                photo={photo}
                hasTags={!page.isSharing}
                isMenuOpen={photo.code !== '' && page.openMenu === photo.code}
                onPressMenu={() => page.setOpenMenu(page.openMenu === photo.code ? undefined : photo.code)}
                onPressElsewhere={() => page.setOpenMenu(undefined)}
                onChoose={(action) => page.choose(photo, action)}
              />
            ),
          )}
          {!page.hasMore && <TimelineEnd text={nextPhoto()} />}
        </CardContainer>
      )}
      <ImagePermissionModal ref={page.chooser} onImageSelect={page.takePicture} />
      <PhotoSheet
        isNew={sheet.isNew}
        image={sheet.image}
        weight={sheet.weight}
        setWeight={sheet.setWeight}
        onSave={sheet.save}
        onBack={sheet.close}
      />
      <ConfirmationSheet
        show={deletion.isAsked}
        busy={deletion.isBusy}
        onClose={deletion.close}
        isGenderTranslate
        hideSubTitle
        isDestructive
        emoji={<SVG.Trash width={rw(36)} height={rw(36)} fill={AppColors.red500} />}
        title="progress.delete.photo.popup.title"
        positiveText="progress.delete.photo.popup.button.confirm"
        negativeText="Profile.popups.uploadPhotoPopup.buttons.cancel"
        onPositive={deletion.confirm}
        onCloseBtnPress={deletion.close}
      />
    </>
  );
}
