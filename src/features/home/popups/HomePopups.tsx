import { memo, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { openAppNotificationSettings } from '../../../platform/systemSettings';
import { windowSize } from '../../../platform/window';
import { flashDeactive, setInfo, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { FAQBubble, Loading, Responsive, SuccessPopup, WindowStack } from '../../../ui';
import { featureParts } from '../../../widgets/featureParts';
import { useHasBubble } from '../../../widgets/tooltips';
import { VideoPopUp } from '../../../widgets/workouts/VideoPopUp';
import { MobileVerification, MobileVerificationSuccess } from '../../auth';
import { Permissions } from '../../health';
import { InvitedPopup } from '../../invitations';
import { EnableNotificationsModal, ServerPopup } from '../../notices';
import type { HomeNavigation } from '../contentRouter';
import { type HomeFlags, type HomeVideo, useHome } from '../home';
import { AskingAboutUS, isSourceWanted } from './AskingAboutUS';
import { BannerOverWindows } from './BannerOverWindows';
import { FirstStepsDone } from './FirstStepsDone';
import { isMobileWanted, MobilePrompt } from './MobilePrompt';
import { isNewDesignDue, NewFeatures } from './NewFeatures';
import { RamadanPopup } from './RamadanPopup';
import { ResumeWorkout } from './ResumeWorkout';
import { SocialGroupQuestion } from './SocialGroupQuestion';
import { SuccessMessage } from './SuccessMessage';

/** Low enough not to cover the links of the first cards. */
const TIP_ABOVE_TABS = Responsive.rh(4);

interface HomePopupsProps {
  navigation: HomeNavigation;
  flags: HomeFlags;
  /** The video that is playing. */
  video?: HomeVideo;
}

const closePopup = () => void root.dispatch({ type: 'CURRENT_POPUP', data: '' });

function enableNotifications(): void {
  closePopup();
  void openAppNotificationSettings();
}

const noteSource = () => void root.dispatch(updateUserInfo({ hear_aboutus: true }));

/** Vertical videos leave room for their texts. */
function sizeOf({ info, summary }: HomeVideo) {
  if (!info?.includes('vertical_video')) return { videoHeight: 0, ratio: 1 };
  return { resizeMode: 'none', videoHeight: windowSize().height * (summary ? 0.6 : 0.65), ratio: 0.8 };
}

const hasTips = (): boolean => State.isPremiumUser() && !State.getBusy2() && !State.showBoardingList();

/**
 * All popups of the home tab, each with its own condition. Several may be open at the same time, the later ones on top.
 */
export const HomePopups = memo(({ navigation, flags, video }: HomePopupsProps) => {
  const home = useHome();
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const isProgramLoading = useSelector(({ appState }: RootState) => Boolean(appState.busy2));
  const popup = useSelector(({ appState }: RootState) => appState.currentPopup);
  const showsTips = useSelector(hasTips);
  const isShownAround = useHasBubble();
  const asksForDesign = useSelector(isNewDesignDue);
  const asksForSource = useSelector(isSourceWanted);
  const asksForMobile = useSelector(isMobileWanted);
  const close = (flag: keyof HomeFlags) => () => home.setFlag(flag, false);
  // Loads all celebrations now, because users may also earn rewards without a connection.
  useEffect(() => featureParts.NewLevelCelebration?.prepare?.(), []);
  return (
    <WindowStack>
      <SuccessMessage />
      {flags.askingSuccessMessage && (
        <SuccessPopup
          messageText={translate('Landing.AboutUs.success')}
          apearTime={3000}
          onSuccessFinish={close('askingSuccessMessage')}
        />
      )}
      {showsTips && !video && !isShownAround && <FAQBubble touchPoint="Home" bottom={TIP_ABOVE_TABS} />}
      <Loading active={isBusy} />
      <RamadanPopup />
      <InvitedPopup
        visible={flags.invitedByPopup === true && !isProgramLoading}
        togglePopup={close('invitedByPopup')}
      />
      <EnableNotificationsModal
        show={popup === 'EnableNotifications'}
        onConfirm={enableNotifications}
        onLater={closePopup}
      />
      {flags.facebookBannerPopup && <SocialGroupQuestion onClose={close('facebookBannerPopup')} />}
      {flags.resumeWorkoutPopup && (
        <ResumeWorkout navigation={navigation} onClose={close('resumeWorkoutPopup')} />
      )}
      {flags.openFinalWelcomeMessage_freeUser && <FirstStepsDone />}
      <ServerPopup navigation={navigation} flashDeactive={(id) => void root.dispatch(flashDeactive(id))} />
      {video && (
        <VideoPopUp
          key={video.link}
          status
          auto_play
          video={video}
          close={home.hideVideo}
          {...sizeOf(video)}
        />
      )}
      <Permissions show={flags.showPermissionsModal === true} onPressClose={home.closePermissions} />
      {asksForDesign && <NewFeatures />}
      {asksForSource && (
        <AskingAboutUS
          closePop={noteSource}
          onPress={() => {
            home.setFlag('askingSuccessMessage', true);
            noteSource();
          }}
        />
      )}
      {asksForMobile && <MobilePrompt onAccept={() => home.setFlag('displayMobilePopup', true)} />}
      {flags.displayMobilePopup && (
        <MobileVerification
          onFinish={(number) => {
            home.setFlag('displayMobilePopup', false);
            home.setFlag('MobileVerificationSuccess', true);
            root.dispatch(setInfo({ mobile: number.replaceAll('+', ' ') }));
          }}
        />
      )}
      {flags.MobileVerificationSuccess && (
        <BannerOverWindows>
          <MobileVerificationSuccess onFinish={close('MobileVerificationSuccess')} />
        </BannerOverWindows>
      )}
    </WindowStack>
  );
});
