/*
 * Puts the members of a challenge and an invite button on one row. The button is optional, and
 * what a press does is up to the caller.
 */
import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import { translate } from '../../../i18n';
import { AppColors, Responsive, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { BtnWithAccessory } from '../../../widgets/basics';
import { Members } from '../cards/Members';

const { rh, rw } = Responsive;

/**
 * The button is at least 36 high: if rh(40) gave 34 on a small screen, 36 would be used. Its
 * automatic start margin takes up the free space and so keeps it at the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: rh(4),
  },
  button: {
    width: 'auto',
    height: Math.max(rh(40), 36),
    marginStart: 'auto',
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderColor: AppColors.pumpkinOrange,
    borderRadius: rw(20),
    backgroundColor: 'transparent',
  },
  text: { marginStart: rw(8) },
});

interface ChallengeInviteProps {
  members?: ChallengeDetails['subscribers'];
  /** The number of all members; `members` are only the first ones. */
  count?: number;
  onInvitePress?: () => void;
  /**
   * Left out or undefined, it counts as true, so the button is hidden only by false.
   */
  withInvite?: boolean;
}

export const ChallengeInvite = ({
  members,
  count,
  onInvitePress,
  withInvite = true,
}: ChallengeInviteProps) => (
  <TrivonaView style={styles.row}>
    <Members members={members} count={count} />
    {withInvite && (
      <BtnWithAccessory
        text={translate('invite.button.text')}
        leftIcon={IMAGES.InviteFriendIcon as number}
        containerStyle={styles.button}
        titleStyle={styles.text}
        onPress={onInvitePress}
      />
    )}
  </TrivonaView>
);
