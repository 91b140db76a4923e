/*
 * Shows the celebration in layers: the picture at the bottom, then a shade, the confetti and the
 * controls. Only the first layer has the `picture` ref, so the others never need to be removed for
 * a capture. What lies inside it does: the photo buttons disappear and the watermark appears while
 * `sharing.capturing` is set. The photo comes from the chooser at the end of the window, goes
 * through `photo.select` and replaces the default background through `photo.source`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import {
  CloseButton,
  letters,
  Responsive,
  SuccessPopup,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  Window,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { SVG } from '../../ui/assets/SVG';
import { ImagePermissionModal } from '../pictures';
import { type Celebration, CelebrationTexts } from './CelebrationTexts';
import { Confetti } from './Confetti';
import { PhotoControls } from './PhotoControls';
import { ShareOptionsBtns } from './ShareOptionsBtns';
import { usePhoto } from './usePhoto';
import { usePictureShare } from './usePictureShare';

const { rh, rw } = Responsive;

/** Milliseconds until the controls have disappeared from the picture. */
const CAPTURE_DELAY = 100;

/**
 * `picture` aligns its content to the end, so the texts stay at the bottom when the photo buttons
 * above them are removed. `controls` covers the whole screen, but its 'box-none' lets touches
 * between its children reach those buttons; `shade` takes no touches at all. `button` is also the
 * size of the empty view opposite the close button, which keeps the title centred.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: '#111' },
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 8,
    justifyContent: 'flex-end',
    backgroundColor: '#222',
  },
  square: { borderRadius: 0 },
  background: { position: 'absolute', top: 0, start: 0, width: '100%', height: '100%' },
  // In the place of the close button, which isn't part of the picture.
  watermark: { position: 'absolute', top: 20, start: 20, opacity: 0.6 },
  shade: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: rh(200),
    opacity: 0.56,
    pointerEvents: 'none',
  },
  controls: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(8),
  },
  // Hides the header while the watermark is under it.
  hidden: { opacity: 0 },
  title: { ...letters('Bold', 17, '#fff'), flex: 1, textAlign: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  waiting: {
    ...letters('SemiBold', 13, '#fff'),
    textAlign: 'center',
    marginTop: rh(8),
    marginHorizontal: rw(24),
    paddingVertical: rh(8),
    paddingHorizontal: rw(12),
    borderRadius: rw(8),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, .6)',
  },
  share: { paddingHorizontal: rw(16) },
  posted: { top: 50 },
});

export interface ShareCelebrationModalProps extends Celebration {
  /**
   * While it is false or missing, nothing is mounted, so the component state of the celebration
   * starts anew at each opening.
   */
  visible?: boolean;
  /** The service doesn't have the workout yet: it is reported later. */
  isWaiting?: boolean;
  /** Called when the user closes the celebration. */
  toggle: () => void;
}

/** The celebration after a workout. It can be shared as a picture, with a photo of the user's own. */
export const ShareCelebrationModal = ({ visible, ...others }: ShareCelebrationModalProps) =>
  visible ? <Shown {...others} /> : null;

/** The picture fills the screen, but the controls over it keep clear of the system bars. */
function Controls({ children }: { children: ReactNode }) {
  // The insets depend on the device, so this padding can't be part of `styles`.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <TrivonaView style={[styles.controls, { paddingTop: top + rh(8), paddingBottom: bottom + rh(12) }]}>
      {children}
    </TrivonaView>
  );
}

function Shown({ toggle, isWaiting, ...celebration }: Omit<ShareCelebrationModalProps, 'visible'>) {
  // The default is handed on to `CelebrationTexts`, which has none: a missing type would drop the
  // user's goal from the figures there. The event uses the same value.
  const { celebrationType: type = 'workout' } = celebration;
  const photo = usePhoto();
  const sharing = usePictureShare(CAPTURE_DELAY);
  const isCapturing = sharing.capturing !== undefined;

  const share = () => {
    // The share button stays on the screen during a capture, so a second tap can arrive here. It
    // records no second event, but is still passed to `sharing.share()`.
    if (!isCapturing)
      services.FacebookManager.event('shareprogress', { type, version: 'v2', from: 'workout' });
    void sharing.share();
  };
  // The header is made transparent for the capture instead of being removed, so it keeps its
  // height and the layout doesn't jump. The corners become square only for a post; otherwise the
  // picture keeps its radius of 8. The button that removes the photo needs a photo and no capture
  // in progress, and an empty view takes its place at other times.
  return (
    <Window
      isUnderBars
      isUndisturbed
      label={translate('share.celebration.header.text', true)}
      style={styles.window}
      onBackKey={toggle}
    >
      <TrivonaView
        ref={sharing.picture}
        collapsable={false}
        style={[styles.picture, sharing.capturing === 'post' && styles.square]}
      >
        <TrivonaImage
          source={photo.source ?? IMAGES.shareCelebrationBg}
          resizeMode="cover"
          style={styles.background}
        />
        {isCapturing && (
          <SVG.WatermarkSVG width={rw(96)} height={rh(28)} fill="#fff" style={styles.watermark} />
        )}
        {!isCapturing && <PhotoControls photo={photo} />}
        <CelebrationTexts {...celebration} celebrationType={type} />
      </TrivonaView>
      <LinearGradient colors={['#000', 'transparent']} style={styles.shade} />
      <Confetti />
      <Controls>
        <TrivonaView style={isCapturing && styles.hidden}>
          <TrivonaView style={styles.header}>
            <CloseButton size={rw(24)} color="#fff" style={styles.button} onPress={toggle} />
            <TrivonaText accessibilityRole="header" style={styles.title}>
              {translate('share.celebration.header.text', true)}
            </TrivonaText>
            {photo.source && !isCapturing ? (
              <TrivonaPressable
                accessibilityRole="button"
                accessibilityLabel={translate('share.celebration.removePhoto')}
                style={styles.button}
                onPress={photo.remove}
              >
                <SVG.Trash width={rw(24)} height={rw(24)} fill="#fff" />
              </TrivonaPressable>
            ) : (
              <TrivonaView style={styles.button} />
            )}
          </TrivonaView>
          {isWaiting && (
            <TrivonaText style={styles.waiting}>
              {translate(State.getNetworkState().isConnected ? 'celebration.later' : 'celebration.waits')}
            </TrivonaText>
          )}
        </TrivonaView>
        <TrivonaView style={styles.share}>
          <ShareOptionsBtns friends_shareAction={share} post_shareAction={() => void sharing.post()} />
        </TrivonaView>
      </Controls>
      {sharing.isPosted && (
        <SuccessPopup
          messageText={translate('feed.success')}
          style={styles.posted}
          onSuccessFinish={sharing.endPosted}
        />
      )}
      <ImagePermissionModal ref={photo.chooser} onImageSelect={photo.select} />
    </Window>
  );
}
