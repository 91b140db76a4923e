/*
 * Shows the user's picture with a button below it that opens the chooser for a new one. The chosen
 * picture goes straight to the caller; the one on display comes from the store, so it changes when
 * the store does.
 */
import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../../helpers/ownPicture';
import { translate } from '../../../i18n';
import { COLORS, Responsive } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { BtnWithAccessory, RoundedImage } from '../../../widgets/basics';
import {
  editProfileImageOptions,
  ImagePermissionModal,
  type ImagePermissionModalHandle,
  type Picture,
} from '../../../widgets/pictures';

const { rh, rw } = Responsive;

/**
 * The height never falls below 40: if rh(40) came to 34 on a small screen, the button would still
 * be 40 high.
 */
const styles = StyleSheet.create({
  picture: { backgroundColor: COLORS.primary.white },
  button: { alignSelf: 'center', width: 'auto', height: Math.max(rh(40), 40), paddingHorizontal: rw(16) },
  text: { fontSize: rw(14) },
});

/** `userAvater` is a URL. */
const Avater = memo(({ userAvater }: { userAvater?: string }) => (
  <RoundedImage
    resizeMode="cover"
    source={userAvater ? { uri: userAvater, cache: 'web' } : undefined}
    imageStyle={styles.picture}
  />
));

/** The user's picture, and a button to change it. */
export function OwnPicture({ onChange }: { onChange: (picture: Picture) => void }) {
  const chooser = useRef<ImagePermissionModalHandle>(null);
  const choose = () => {
    // The options are set before the popup opens, so that it has them from the start. Before the
    // modal is mounted the ref is null, and both calls do nothing.
    chooser.current?.setOptions(editProfileImageOptions);
    chooser.current?.togglePopup();
  };
  return (
    <>
      <Avater userAvater={useSelector(ownPictureAddress)} />
      <BtnWithAccessory
        text={translate('Profile.editImage')}
        rightIcon={IMAGES.camera}
        containerStyle={styles.button}
        titleStyle={styles.text}
        onPress={choose}
      />
      <ImagePermissionModal ref={chooser} onImageSelect={onChange} />
    </>
  );
}
