import { StyleSheet } from 'react-native';
import { settings } from '../../api/settings';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { Screen } from '../../widgets/screen';
import { useInviting } from '../../widgets/useInviting';
import { InviteButton } from './InviteButton';
import { isLadderDone, referralLadder } from './ladder';
import type { InvitationViewProps } from './MemberInvitation';
import { Rung } from './Rung';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  // The last step can be scrolled clear of the button.
  content: { paddingTop: rh(8), paddingBottom: rh(112) },
  gifts: { alignItems: 'center' },
  heading: { ...letters('Bold', 22, COLORS.text.t900), marginTop: rh(12), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t700), marginTop: rh(4), textAlign: 'center' },
  ladder: { marginTop: rh(24) },
  button: { position: 'absolute', start: rw(16), end: rw(16), bottom: rh(24) },
});

const writeInvitation = async () => ({
  message: [
    translate('invitation.message.opening'),
    '',
    translate('invitation.message.download'),
    `${settings.site}getapp`,
    ' '.repeat(8),
    translate('invitation.message.code'),
    `Ref-${State.getUserPublicKey()} `,
    '',
  ].join('\n'),
});

/** For users without a paid membership. They share a code, and each friend who joins leads further up the ladder. */
export function Ladder({ navigation, friends: { length: friends } }: InvitationViewProps) {
  const { invite, isCopied, endCopied } = useInviting(writeInvitation);
  const isDone = isLadderDone(friends);
  return (
    <TrivonaView style={styles.page}>
      <Screen
        disableLoading
        headerWithoutBottomBorder
        navigation={navigation}
        style={styles.page}
        contentContainerStyle={styles.content}
        success={isCopied}
        messageText={translate('Profile.Invitation.copied', true)}
        onSuccessFinish={endCopied}
      >
        <TrivonaView style={styles.gifts}>
          <SVG.GiftBoxsSVG width={rw(112)} height={rw(112)} />
        </TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.heading}>
          {translate(isDone ? 'Profile.Invitation.thanksForInviting' : 'Profile.Invitation.ladderTitle')}
        </TrivonaText>
        <TrivonaText style={styles.text}>
          {isDone
            ? translate('Profile.Invitation.afterInvitingAllCounts')
            : translate('Profile.Invitation.ladderText', true)}
        </TrivonaText>
        <TrivonaView style={styles.ladder}>
          {referralLadder.map((rung, at) => (
            <Rung
              key={rung.reachedAt}
              rung={rung}
              friends={friends}
              isLast={at === referralLadder.length - 1}
            />
          ))}
        </TrivonaView>
      </Screen>
      <TrivonaView style={styles.button}>
        <InviteButton icon="ShareSVG" onPress={invite} />
      </TrivonaView>
    </TrivonaView>
  );
}
