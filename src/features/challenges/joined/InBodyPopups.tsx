/*
 * Leads from the request for a scan to a chosen photo, with an explanation on the way for those
 * who want it. The owner decides whether the request is open, while the explanation and the image
 * chooser are controlled here. Each path out of the request closes it first, then opens the next
 * popup, if there is one. The photo goes to the owner, which does the upload.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { COLORS, letters, PopupContainer, Responsive, TrivonaImage, TrivonaText } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import {
  ImagePermissionModal,
  type ImagePermissionModalHandle,
  inBodyImageOptions,
} from '../../../widgets/pictures';
import { ConfirmationPopup } from '../../../widgets/popups';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  text: {
    ...letters('Regular', 15, COLORS.text.t700),
    lineHeight: rf(26),
    paddingHorizontal: rw(24),
    paddingTop: rh(16),
    textAlign: 'left',
  },
  example: { alignSelf: 'center', width: rw(300), height: rw(300), marginVertical: rh(16) },
});

interface InBodyPopupsProps {
  isOpen: boolean;
  /**
   * Closes the request only. The explanation and the chooser stay under the control of this
   * component.
   */
  close: () => void;
  /** Gets the photo as Base64. */
  onPhoto: (photo: string) => void;
}

/** Asks for a photo of a body scan, and explains what it is for. */
export function InBodyPopups({ isOpen, close, onPhoto }: InBodyPopupsProps) {
  // Kept apart from `isOpen`, because the owner has already closed the request when the
  // explanation shows. Closing the explanation doesn't bring the request back.
  const [isExplained, setExplained] = useState(false);
  const chooser = useRef<ImagePermissionModalHandle>(null);
  const record = (type: 'close' | 'confirm-upload') =>
    services.FacebookManager.event('challenge_upload_inbody', { type });
  const closeExplanation = () => setExplained(false);
  return (
    <>
      <PopupContainer
        withCorner
        show={isOpen}
        maxHeight="80%"
        label={translate('Inbody.header.title', true)}
        togglePopup={() => {
          // Recorded when the popup is dismissed, but not when the user goes on to the chooser or
          // the explanation, since those call `close` directly.
          record('close');
          close();
        }}
      >
        <ConfirmationPopup
          hideSubTitle
          emoji={IMAGES.Inbody}
          title={{ text: translate('Inbody.popup.title') }}
          positiveText={{ text: translate('Inbody.popup.confirm.button.text') }}
          onPositive={() => {
            close();
            // The chooser takes its options through the handle, so they have to be set before it
            // opens.
            chooser.current?.setOptions(inBodyImageOptions);
            chooser.current?.togglePopup();
          }}
          negativeText={{ text: translate('Inbody.popup.know.more.button.text', true) }}
          onNegative={() => {
            close();
            setExplained(true);
          }}
        />
      </PopupContainer>
      <PopupContainer
        withCloseIcon
        show={isExplained}
        maxHeight="90%"
        title={translate('Know.more.text', true)}
        togglePopup={closeExplanation}
      >
        <TrivonaText style={styles.text}>{translate('Know.more.dummy.text')}</TrivonaText>
        <TrivonaImage source={IMAGES.InbodyExample} resizeMode="contain" style={styles.example} />
      </PopupContainer>
      <ImagePermissionModal
        ref={chooser}
        onImageSelect={({ data }) => {
          // Recorded once there is a photo, not when the user presses the button to continue.
          // Somebody who gives up in the chooser isn't counted as confirming.
          record('confirm-upload');
          onPhoto(data);
        }}
      />
    </>
  );
}
