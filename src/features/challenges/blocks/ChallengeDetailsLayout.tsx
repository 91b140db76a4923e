/*
 * Shows the facts about a challenge as rows of icon and text, followed by the members and the
 * invitation. The texts for goal and duration come ready from the caller, while the number of
 * members is put into words here. `ChallengeInvite` gets the member list and the total separately.
 */
import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import { counted, fillIn, translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets/SVG';
import { ChallengeInvite } from './ChallengeInvite';
import { Section } from './Section';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  rows: { gap: rh(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  text: { ...letters('Regular', 15, COLORS.text.t700), flex: 1, textAlign: 'left' },
});

const Details = ({ icon: Icon, text }: { icon: IconComponent; text: string }) => (
  <TrivonaView style={styles.row}>
    <Icon />
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </TrivonaView>
);

interface ChallengeDetailsLayoutProps {
  /** The goal of the challenge, in words. */
  target?: string;
  duration: string;
  /**
   * The total number of members. At 0, which is also the default, the row about members is left
   * out.
   */
  subscribers?: number;
  /**
   * Passed on to `ChallengeInvite`; the row with the number doesn't depend on it.
   */
  members?: ChallengeDetails['subscribers'];
  onInvitePress?: () => void;
  /**
   * If left out, it reaches `ChallengeInvite` as undefined, and the default there, true, applies.
   * Hiding the button takes an explicit false.
   */
  withInvite?: boolean;
  /** Users whom the partner bank sponsors see neither the members nor the invitation. */
  palmoraUser?: boolean;
}

export function ChallengeDetailsLayout(props: ChallengeDetailsLayoutProps) {
  // Without a target the first row still appears, with its icon and an empty text.
  const { target = '', duration, subscribers = 0, members, palmoraUser = false } = props;
  return (
    <Section title={translate('challenges.details')}>
      <TrivonaView style={styles.rows}>
        <Details icon={SVG.LoseWeightSVG} text={target} />
        <Details icon={SVG.ChallengeDurationSVG} text={`${translate('challenges.duration')} ${duration}`} />
        <Details icon={SVG.AwardSVG} text={translate('challenges.motivation')} />
        {subscribers > 0 && (
          <Details
            icon={SVG.ParticipatedUsersSVG}
            text={fillIn(translate('challenges.members'), '###', counted(subscribers, 'member'))}
          />
        )}
      </TrivonaView>
      {!palmoraUser && (
        <ChallengeInvite
          members={members}
          count={subscribers}
          onInvitePress={props.onInvitePress}
          withInvite={props.withInvite}
        />
      )}
    </Section>
  );
}
