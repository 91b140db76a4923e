/*
 * Holds the popups of a joined challenge and turns what the user does in them into events,
 * navigation or callbacks. One name says which popup is open, and each popup compares itself with
 * it. Going from the options to the question about leaving therefore only takes a new name.
 * Weights and photos are passed to the page, whereas leaving is started here.
 */
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails } from '../../../api/records';
import { translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { BodyValuePopup } from '../../../widgets/body';
import { LeavePopup, leaveChallenge, OptionsSheet, TermsPopup } from '../frame';
import { InBodyPopups } from './InBodyPopups';

export type JoinedPopup = 'weight' | 'scan' | 'options' | 'terms' | 'leave';

interface JoinedPopupsProps {
  challenge: ChallengeDetails;
  navigation: ScreenProps<'ChallengeAccepted'>['navigation'];
  isOver: boolean;
  popup?: JoinedPopup;
  /**
   * Called without a name, it closes whatever is open.
   */
  open: (popup?: JoinedPopup) => void;
  weighIn: (weight: number) => void;
  uploadScan: (photo: string) => void;
}

const event = (name: EventName, details: Record<string, unknown>) =>
  services.FacebookManager.event(name, details);

export function JoinedPopups({ challenge, navigation, popup, open, ...props }: JoinedPopupsProps) {
  const close = () => open(undefined);
  // Offered to each member, even when the challenge is over.
  const about = {
    icon: 'ChallengeInfoSVG' as const,
    text: translate('challenges.about.text'),
    onPress: () => {
      event('challenge_more', { type: 'info' });
      // The target is a screen inside another navigator, so its name and parameters are nested in
      // those of that navigator.
      navigation.navigate('FeedsNavigator', {
        screen: 'AboutChallenge',
        params: { challengeDetails: challenge },
      });
    },
  };
  // Left out of the sheet when the challenge is over, and for B2B users.
  const leave = {
    icon: 'LeaveChallengeSVG' as const,
    text: translate('challenges.leave.text'),
    isLeaving: true,
    onPress: () => {
      event('challenge_more', { type: 'leave' });
      // Replaces "options" as the open popup, so the sheet closes as the question appears. Nothing
      // is left until the user confirms there.
      open('leave');
    },
  };
  return (
    <>
      <BodyValuePopup
        id={METRIC_IDS.WEIGHT}
        isOpen={popup === 'weight'}
        hint={translate('weight.update.hint.text')}
        onClose={close}
        onSelect={(weight) => {
          // Closed before the weight is sent, so the user is back on the page while the button
          // there shows that it is busy.
          close();
          props.weighIn(weight);
        }}
      />
      <InBodyPopups isOpen={popup === 'scan'} close={close} onPhoto={props.uploadScan} />
      <OptionsSheet
        isOpen={popup === 'options'}
        close={close}
        rows={props.isOver || State.isB2BUser() ? [about] : [about, leave]}
      />
      <TermsPopup isOpen={popup === 'terms'} close={close} text={challenge.info?.terms} />
      <LeavePopup
        isOpen={popup === 'leave'}
        close={close}
        onStay={() => event('leave_request', { status: false })}
        onLeave={() => {
          // Records the decision, not its success: the service may still refuse, and then the user
          // stays on the page.
          event('leave_request', { status: true });
          void leaveChallenge(navigation, challenge);
        }}
      />
    </>
  );
}
