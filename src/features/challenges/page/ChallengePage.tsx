/*
 * Lays out the page of one challenge: a header tied to the scroll position, the cover and
 * description, the blocks about the challenge, and the popups above them. The decisions come from
 * useChallengePage; its isIn, banner and popup values choose what is rendered, and its functions
 * are handed to the buttons. Joining runs from a join button through joinChallenge to hasJoined,
 * which mounts ChallengeSuccessPopup, and that calls finishJoin. Inviting runs apart from this,
 * through useInviting and writeInvitation. The open popup is a single value, so terms, options,
 * leave and questions replace each other and can't stack.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { useWindowSize } from '../../../platform/window';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  ActionBtn,
  AppColors,
  COLORS,
  letters,
  MAIN_ACTION,
  Responsive,
  SuccessPopup,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { JoinQuestions } from '../../../widgets/popups/JoinQuestions';
import { useInviting } from '../../../widgets/useInviting';
import { wellDone } from '../../../widgets/wellDone';
import { ChallengeDetailsLayout, ChallengePrepationLayout, Faq, Prizes } from '../blocks';
import {
  ChallengeCover,
  ChallengeScroll,
  CoverButton,
  Description,
  dateText,
  durationText,
  FadingHeader,
  JoinedBanner,
  LeavePopup,
  LogoCard,
  OptionsSheet,
  TargetChips,
  TermsAndOptions,
  TermsPopup,
} from '../frame';
import { Ambassador } from './Ambassador';
import { ChallengeDate } from './ChallengeDate';
import { ChallengeSuccessPopup } from './ChallengeSuccessPopup';
import { InvitationCard } from './InvitationCard';
import { writeInvitation } from './invite';
import { type ChallengePageProps, useChallengePage } from './useChallengePage';

const { rh, rw } = Responsive;

/**
 * lastJoin brings its own side margins because the lower button stands directly in the scroll
 * view, while the upper one is a child of LogoCard.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  note: { ...letters('SemiBold', 13, AppColors.pumpkinOrange), marginTop: rh(16), textAlign: 'center' },
  join: { alignSelf: 'stretch', justifyContent: 'center', minHeight: rh(56), marginTop: rh(20) },
  lastJoin: { marginTop: rh(4), marginHorizontal: rw(20) },
  prizes: { paddingHorizontal: rw(20), paddingBottom: rh(20), backgroundColor: COLORS.primary.white },
  more: { ...letters('Bold', 14, AppColors.pumpkinOrange), textAlign: 'center' },
});

export function ChallengePage(props: ChallengePageProps) {
  const { navigation, challenge } = props;
  const { subscribers, stat } = challenge;
  // A challenge may come without info. The empty object lets the code below read fields such as
  // info.faq without a check; they are then undefined.
  const info = challenge.info ?? {};
  const page = useChallengePage(props);
  // The initialiser runs once, so all renders keep the same Animated.Value. ChallengeScroll and
  // FadingHeader share it; a new value on each render would lose the position reached so far.
  const [scroll] = useState(() => new Animated.Value(0));
  const { height } = useWindowSize();
  const { invite: share, isCopied, endCopied } = useInviting(writeInvitation);
  // Returns a handler instead of sharing at once, so that each button reports its own type. The
  // event is recorded before share(), so it counts the press even when the user then closes the
  // share dialog.
  const invite = (type: 'small_button' | 'banner') => () => {
    services.FacebookManager.event('challenge_invite', { type });
    share();
  };
  // For these users the date and the InvitationCard are left out, and ChallengeDetailsLayout is
  // told through palmoraUser.
  const isBankUser = State.isPalmoraUser();
  // Ambassador needs more than this flag. Someone who hasn't joined sees it; a member sees it only
  // with a banner other than 'inReview'. A member without a banner, such as one who was refused,
  // doesn't.
  const hasAmbassador = State.isChallengeTobrinChangesEnabled(info.challenge_key);
  // Without awards the list is empty, which drops both the Prizes block and the link to
  // PrizesInformation below it.
  const awards = info.awards ?? [];

  // Builds either join button; loc travels on to joinChallenge, which puts it in the event. Both
  // read the same isJoining, so a press on one shows both as loading, and both go once isIn is
  // true.
  const joinButton = (loc: 'upper_button' | 'south_button') => (
    <TrivonaView style={[styles.join, loc === 'south_button' && styles.lastJoin]}>
      <ActionBtn
        native
        loading={page.isJoining}
        text={translate('challenges.letsJoin', true)}
        style={MAIN_ACTION}
        onPress={() => page.joinChallenge(loc)}
      />
    </TrivonaView>
  );

  return (
    <TrivonaView style={styles.page}>
      <FadingHeader
        scroll={scroll}
        from={height / 4}
        start={<CoverButton icon="ChallengeCloseIcon" label="screen.close" onPress={page.close} />}
        end={
          <TermsAndOptions
            onTerms={page.showTerms}
            onOptions={page.mayLeave ? () => page.open('options') : undefined}
          />
        }
      />
      <ChallengeScroll scroll={scroll}>
        <ChallengeCover info={info} />
        <LogoCard challenge={challenge}>
          {!isBankUser && <ChallengeDate date={dateText(challenge)} />}
          <TargetChips info={info} />
          {page.hasStarted && !page.isIn && (
            <TrivonaText style={styles.note}>{translate('challenges.Information')}</TrivonaText>
          )}
          <Description text={info.description} />
          {page.banner && <JoinedBanner kind={page.banner} />}
          {!page.isIn && joinButton('upper_button')}
          {hasAmbassador && page.banner !== 'inReview' && (!page.isIn || page.banner) && <Ambassador />}
        </LogoCard>
        <ChallengeDetailsLayout
          target={info.details?.intro}
          duration={durationText(info)}
          subscribers={stat?.subscribers}
          members={subscribers}
          palmoraUser={isBankUser}
          onInvitePress={invite('small_button')}
        />
        <ChallengePrepationLayout title={info.preparing?.intro} data={info.preparing?.list} />
        {!isBankUser && <InvitationCard onSendInvitationPress={invite('banner')} />}
        {awards.length > 0 && <Prizes title={translate('challenges.prizes')} awards={awards} />}
        {awards.length > 0 && hasAmbassador && (
          <TrivonaView style={styles.prizes}>
            <TrivonaText
              accessibilityRole="button"
              style={styles.more}
              onPress={() => {
                services.FacebookManager.event('challenge_gift_know_more');
                navigation.navigate('PrizesInformation');
              }}
            >
              {translate('challenge.prizes.knowMore', true)}
            </TrivonaText>
          </TrivonaView>
        )}
        <Faq questions={info.faq} />
        {!page.isIn && joinButton('south_button')}
      </ChallengeScroll>
      {isCopied && (
        <SuccessPopup
          messageText={translate('Profile.Invitation.copied', true)}
          onSuccessFinish={endCopied}
        />
      )}
      {page.hasJoined && (
        <ChallengeSuccessPopup
          mainTitle={
            page.banner === 'inReview'
              ? translate('challenge.join.reivew.text', true)
              : translate('challenges.successTitle')
          }
          message={`${wellDone('challenges.successMessage1')} ${translate('challenges.successMessage2', true)}`}
          onSuccessFinish={page.finishJoin}
        />
      )}
      <TermsPopup isOpen={page.popup === 'terms'} close={page.closePopup} text={info.terms} />
      <OptionsSheet
        isOpen={page.popup === 'options'}
        close={page.closePopup}
        rows={[
          {
            icon: 'LeaveChallengeSVG',
            text: translate('challenges.leave.text'),
            isLeaving: true,
            // Changes popup from 'options' to 'leave' in one step: the sheet closes as the
            // question opens. The leaving itself waits for onLeave of LeavePopup.
            onPress: () => page.open('leave'),
          },
        ]}
      />
      <LeavePopup isOpen={page.popup === 'leave'} close={page.closePopup} onLeave={page.leave} />
      <JoinQuestions
        isOpen={page.popup === 'questions'}
        close={page.closePopup}
        onStart={() => {
          // Closed before navigating, because this page can stay mounted below the questions and
          // would otherwise still show the popup when the user comes back.
          page.closePopup();
          navigation.navigate('VeltoChallengeQuestions', { challengeDetails: challenge });
        }}
      />
    </TrivonaView>
  );
}
