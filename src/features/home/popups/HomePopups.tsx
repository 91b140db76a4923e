/*
 * Decides which popups lie over the home tab and in which order they are stacked. Three sources
 * feed it: the home flags, the playing video and conditions read from the store. `useOwnPopups`
 * gathers those that must wait for the question about an interrupted workout, while the others
 * follow their flag or the video directly. Closing a popup usually means resetting its flag or
 * recording an answer in the store, after which its condition no longer holds. The place in the
 * markup matters, because later popups cover earlier ones.
 */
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
  // Comes first, so that the popup isn't still waiting when the user returns from the system
  // settings.
  closePopup();
  void openAppNotificationSettings();
}

/**
 * Used for an answer and for closing alike, so that the question isn't repeated in either case.
 */
const noteSource = () => void root.dispatch(updateUserInfo({ hear_aboutus: true }));

/** Vertical videos leave room for their texts. */
function sizeOf({ info, summary }: HomeVideo) {
  // A video without `info` is treated like one that isn't vertical.
  if (!info?.includes('vertical_video')) return { videoHeight: 0, ratio: 1 };
  // In a window 800 high, the video gets 480 with a summary and 520 without one, which leaves more
  // room below it for the longer text.
  return { resizeMode: 'none', videoHeight: windowSize().height * (summary ? 0.6 : 0.65), ratio: 0.8 };
}

const hasTips = (): boolean => State.isPremiumUser() && !State.getBusy2() && !State.showBoardingList();

/**
 * What opens by itself or asks something. All of it waits until the question about an interrupted workout is settled: if
 * something lay over that question, a double tap would close both.
 */
function useOwnPopups(flags: HomeFlags) {
  // This selector and several below ignore their argument and read through `State`. They still
  // stay current, because `useSelector` calls them again after store changes.
  const hasWorkout = useSelector(() => Boolean(State.getCurrentWorkoutDetails()));
  // Holds back the invitation while the program loads. This is `busy2`; the loading indicator
  // follows `busy`.
  const isProgramLoading = useSelector(({ appState }: RootState) => Boolean(appState.busy2));
  const popup = useSelector(({ appState }: RootState) => appState.currentPopup);
  const own = {
    /** These decide for themselves whether they are due. */
    others: true,
    tip: useSelector(hasTips),
    invitation: flags.invitedByPopup && !isProgramLoading,
    notifications: popup === 'EnableNotifications',
    group: flags.facebookBannerPopup,
    steps: flags.showPermissionsModal,
    design: useSelector(isNewDesignDue),
    source: useSelector(isSourceWanted),
    mobile: useSelector(isMobileWanted),
  };
  // Compares with false on purpose: while the flag is still undefined, nobody has decided yet
  // about the workout, so the popups have to wait. Without a workout they may open at once.
  const isSettled = !hasWorkout || flags.resumeWorkoutPopup === false;
  // The choice is made only here, after all hooks have run, because React needs the same hooks in
  // each render. The empty object leaves every entry undefined, so nothing in it counts as due.
  return isSettled ? own : ({} as Partial<typeof own>);
}

/**
 * All popups of the home tab, each with its own condition. Several may be open at the same time, the later ones on top.
 */
export const HomePopups = memo(({ navigation, flags, video }: HomePopupsProps) => {
  const home = useHome();
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // Keeps the FAQ bubble away while another bubble is shown.
  const isShownAround = useHasBubble();
  const own = useOwnPopups(flags);
  // Makes a handler for one flag. For `resumeWorkoutPopup`, the false it sets is also what lets
  // the popups from `useOwnPopups` appear.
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
      {own.tip && !video && !isShownAround && <FAQBubble touchPoint="Home" bottom={TIP_ABOVE_TABS} />}
      <Loading active={isBusy} />
      {own.others && <RamadanPopup />}
      <InvitedPopup visible={own.invitation === true} togglePopup={close('invitedByPopup')} />
      <EnableNotificationsModal
        show={own.notifications === true}
        onConfirm={enableNotifications}
        onLater={closePopup}
      />
      {own.group && <SocialGroupQuestion onClose={close('facebookBannerPopup')} />}
      {flags.resumeWorkoutPopup && (
        <ResumeWorkout navigation={navigation} onClose={close('resumeWorkoutPopup')} />
      )}
      {flags.openFinalWelcomeMessage_freeUser && <FirstStepsDone />}
      {own.others && (
        <ServerPopup navigation={navigation} flashDeactive={(id) => void root.dispatch(flashDeactive(id))} />
      )}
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
      <Permissions show={own.steps === true} onPressClose={home.closePermissions} />
      {own.design && <NewFeatures />}
      {own.source && (
        <AskingAboutUS
          closePop={noteSource}
          onPress={() => {
            // The thanks are shown by a flag of the home and not by the question itself, because
            // the question is removed once the answer is recorded.
            home.setFlag('askingSuccessMessage', true);
            noteSource();
          }}
        />
      )}
      {own.mobile && <MobilePrompt onAccept={() => home.setFlag('displayMobilePopup', true)} />}
      {flags.displayMobilePopup && (
        <MobileVerification
          onFinish={(number) => {
            // Swaps the form for the success banner. The two have separate flags, so the banner
            // outlives the form that led to it.
            home.setFlag('displayMobilePopup', false);
            home.setFlag('MobileVerificationSuccess', true);
            // Each plus sign becomes a space, so "+20 10" is stored as " 20 10", with a leading
            // space.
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
