/*
 * Frames a celebration's content in a scrolling window and shares or posts it as a picture. The
 * panel with the `picture` ref is what gets captured, so whatever must not appear there is either
 * outside the panel or removed while `sharing.capturing` is set. A tap on share first records the
 * event, if there is one, and then starts the capture, during which the watermark takes the place
 * of the controls. While `isPosted` is set, a popup confirms the post, and its end calls
 * `endPosted`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import {
  ActionBtn,
  AppColors,
  CloseButton,
  letters,
  Responsive,
  SuccessPopup,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  Window,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { ShareOptionsBtns } from './ShareOptionsBtns';
import { usePictureShare } from './usePictureShare';

const { rh, rw } = Responsive;

/** Milliseconds until the controls have disappeared from the picture. */
const CAPTURE_DELAY = 50;

/**
 * `scroll` and `panel` both grow, so a short celebration still fills the window and a long one
 * scrolls. The panel has a white background of its own because the window's isn't part of the
 * picture.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: '#fff' },
  scroll: { flexGrow: 1 },
  panel: { flexGrow: 1, paddingHorizontal: rw(16), backgroundColor: '#fff' },
  close: { alignSelf: 'flex-start', padding: 10, marginStart: -10 },
  wordmark: { alignSelf: 'center', marginVertical: rh(16) },
  actions: { gap: rh(8), paddingVertical: rh(12), paddingHorizontal: rw(16), backgroundColor: '#fff' },
  bare: { backgroundColor: 'transparent' },
  bareText: { color: AppColors.pumpkinOrange },
  continue: letters('Bold', 18, '#fff'),
});

const CONTINUE = { height: rh(56), borderRadius: rw(12) };

export interface CelebrationModalProps {
  /** The name for screen readers. */
  label: string;
  children?: ReactNode;
  /**
   * Called by the close button and by the back key.
   */
  onCloseCelebrationPopup: () => void;
  /** If given, there is a button to continue. */
  continue?: () => void;
  /** Notices wait until it has closed. */
  isUndisturbed?: boolean;
  /** Recorded when the user shares. */
  shareEvent?: { name: EventName; param?: Record<string, unknown> };
}

/**
 * The frame of the full-screen celebrations, which the user can share as a picture. It is visible while it is mounted.
 */
export function CelebrationModal(props: CelebrationModalProps) {
  // `continue` is a reserved word and can't name a variable, hence `goOn`.
  const { onCloseCelebrationPopup, shareEvent, continue: goOn } = props;
  const sharing = usePictureShare(CAPTURE_DELAY);
  const isCapturing = sharing.capturing !== undefined;
  const share = () => {
    // Recorded before the sharing starts, so it counts taps, not completed shares. Posting records
    // no event here.
    if (shareEvent) services.FacebookManager.event(shareEvent.name, shareEvent.param ?? {});
    void sharing.share();
  };
  // `collapsable={false}` keeps the panel as a native view on Android. A view that only does
  // layout may be flattened away there, and the ref would have nothing to capture. The children
  // stay mounted during the capture, so their state and animations aren't reset.
  return (
    <Window
      label={props.label}
      isUndisturbed={props.isUndisturbed}
      onBackKey={onCloseCelebrationPopup}
      style={styles.window}
    >
      <TrivonaScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <TrivonaView ref={sharing.picture} collapsable={false} style={styles.panel}>
          {!isCapturing && (
            <CloseButton size={rw(25)} color="#000" style={styles.close} onPress={onCloseCelebrationPopup} />
          )}
          {props.children}
          {isCapturing && (
            <SVG.WatermarkSVG
              width={rw(120)}
              height={rh(32)}
              fill={AppColors.pumpkinOrange}
              style={styles.wordmark}
            />
          )}
        </TrivonaView>
      </TrivonaScrollView>
      {!isCapturing && (
        <TrivonaView style={styles.actions}>
          {goOn && (
            <ActionBtn native style={CONTINUE} onPress={goOn}>
              <TrivonaText style={styles.continue}>
                {translate('OnBoarding.instructions.continue')}
              </TrivonaText>
              <SVG.CheckIconSvg width={rw(20)} height={rw(20)} fill="#fff" />
            </ActionBtn>
          )}
          <ShareOptionsBtns
            friends_shareAction={share}
            post_shareAction={() => void sharing.post()}
            friendsShareButtonStyle={styles.bare}
            friendsShareButtonTextStyle={styles.bareText}
          />
        </TrivonaView>
      )}
      {sharing.isPosted && (
        <SuccessPopup messageText={translate('feed.success')} onSuccessFinish={sharing.endPosted} />
      )}
    </Window>
  );
}
