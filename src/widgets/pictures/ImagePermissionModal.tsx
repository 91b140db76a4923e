/*
 * Shows a popup with two sources and, when the options ask for a crop, a cropper beside it. A
 * button passes its source and the current options to `usePicturePick`, which either finishes the
 * picture at once or fills `toCrop`. The cropper then reports an area, and `cut` finishes with it.
 * Both ways end in the same callback, which closes the popup and hands the picture to the owner.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FontFamilies, type TextKey, translate } from '../../i18n';
import type { Picture } from '../../platform/drawPicture';
import { ActionBtn, COLORS, RegularHeader, Responsive, TrivonaText, TrivonaView, TypedModal } from '../../ui';
import { MODALS_TYPES } from '../../ui/assets/modals';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { PictureCropper } from './PictureCropper';
import { imagePermissionModalDefaultOptions, type PictureOptions } from './pictureOptions';
import { usePicturePick } from './usePicturePick';

const { rf, rh, rw } = Responsive;
const { orange, white } = COLORS.primary;

const styles = StyleSheet.create({
  root: { paddingVertical: rh(13) },
  buttons: { gap: 4, marginTop: rh(37), marginHorizontal: rw(20) },
  filled: { minHeight: 48, borderRadius: 8, backgroundColor: orange },
  bare: { minHeight: 48, borderRadius: 8, backgroundColor: 'transparent' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { fontFamily: FontFamilies.CairoBold, fontSize: rf(17) },
});

interface SourceButtonProps {
  icon: IconKey;
  text: TextKey;
  isFilled: boolean;
  onPress: () => void;
}

/**
 * The filled look swaps the two colours: white on orange instead of orange on a transparent
 * ground.
 */
function SourceButton({ icon, text, isFilled, onPress }: SourceButtonProps) {
  const Icon = SVG[icon];
  const color = isFilled ? white : orange;
  return (
    <ActionBtn style={isFilled ? styles.filled : styles.bare} onPress={onPress}>
      <TrivonaView style={styles.content}>
        <Icon width={20} height={20} fill={color} />
        <TrivonaText style={[styles.label, { color }]}>{translate(text)}</TrivonaText>
      </TrivonaView>
    </ActionBtn>
  );
}

export interface ImagePermissionModalHandle {
  /**
   * Flips the state rather than opening, so a second call closes the popup.
   */
  togglePopup: () => void;
  /** Applies to the pictures chosen from now on. */
  setOptions: (options: PictureOptions) => void;
}

interface ImagePermissionModalProps {
  ref?: Ref<ImagePermissionModalHandle>;
  /**
   * Called once the picture is drawn in its final size. Cancelling or failing doesn't reach it.
   */
  onImageSelect: (picture: Picture) => void;
}

/** Lets the user choose a picture from the library or take one with the camera. */
export function ImagePermissionModal({ ref, onImageSelect }: ImagePermissionModalProps) {
  const [isOpen, setOpen] = useState(false);
  // A ref, because the options affect no drawing and are read at the moment of a press. They stay
  // in force when the popup closes and opens again, until `setOptions` replaces them.
  const options = useRef(imagePermissionModalDefaultOptions);
  // Runs on success alone, so after an error or a cancelled choice the popup is still open for
  // another try. It also stays open behind the cropper, which is why `cancel` leads back to the
  // two buttons.
  const { isBusy, toCrop, pick, cut, cancel } = usePicturePick((picture) => {
    setOpen(false);
    onImageSelect(picture);
  });
  const togglePopup = () => setOpen((value) => !value);
  // The empty dependency list is sound because the handle touches just the state setter, with an
  // updater function, and the ref. Code that read a prop or `isOpen` here would keep seeing the
  // values of the first render.
  useImperativeHandle(
    ref,
    () => ({
      togglePopup: () => setOpen((value) => !value),
      setOptions: (next) => {
        options.current = next;
      },
    }),
    [],
  );
  return (
    <>
      <TypedModal
        type={MODALS_TYPES.POPUP}
        withCorner
        show={isOpen}
        label={translate('Image.Permission.Modal.title')}
        togglePopup={togglePopup}
        busy={isBusy}
        loading={isBusy}
      >
        <TrivonaView style={styles.root}>
          <RegularHeader title={translate('Image.Permission.Modal.title')} onCloseBtnPress={togglePopup} />
          <TrivonaView style={styles.buttons}>
            <SourceButton
              isFilled
              icon="Gallery"
              text="Image.Permission.Modal.buttons.gallery"
              onPress={() => pick('library', options.current)}
            />
            <SourceButton
              isFilled={false}
              icon="Camera"
              text="Image.Permission.Modal.buttons.camera"
              onPress={() => pick('camera', options.current)}
            />
          </TrivonaView>
        </TrivonaView>
      </TypedModal>
      {toCrop && (
        <PictureCropper
          picture={toCrop}
          size={toCrop.result}
          onDone={(area) => cut(toCrop, area)}
          onCancel={cancel}
        />
      )}
    </>
  );
}
