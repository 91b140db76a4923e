import { StyleSheet } from 'react-native';
import type { InvitedFriend } from '../../api/records';
import { Dict, translate } from '../../i18n';
import { services } from '../../runtime/services';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { Screen, type ScreenNavigation } from '../../widgets/screen';
import { useInviting } from '../../widgets/useInviting';
import { InviteButton } from './InviteButton';

const { rh, rw } = Responsive;
const PLACES = 4;
const PICTURE = rw(64);

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  content: { alignItems: 'center', gap: rh(12), paddingTop: rh(24), paddingBottom: rh(32) },
  ticket: { width: rw(220), height: rh(170) },
  heading: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t700), textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: rh(12) },
  friends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: rh(16),
    marginTop: rh(20),
  },
  friend: { width: '25%', alignItems: 'center', gap: rh(6), paddingHorizontal: rw(4) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: COLORS.gray.g100 },
  name: { ...letters('SemiBold', 13, COLORS.text.t700), textAlign: 'center' },
});

const shortName = (name?: string) => name?.split(' ').slice(0, 2).join(' ');

function Friend({ friend }: { friend?: InvitedFriend }) {
  const name = friend ? shortName(friend.name) : translate('Profile.Invitation.newFriend');
  const picture = friend?.profile_pic ? Dict.Image(friend.profile_pic) : undefined;
  return (
    <TrivonaView style={styles.friend}>
      {friend ? (
        <ImageWithCaching
          source={picture}
          style={styles.picture}
          {...(picture && { defaultSource: IMAGES.shape })}
        />
      ) : (
        <TrivonaImage source={IMAGES.shape} style={styles.picture} />
      )}
      {Boolean(name) && (
        <TrivonaText numberOfLines={2} style={styles.name}>
          {name}
        </TrivonaText>
      )}
    </TrivonaView>
  );
}

async function writeInvitation() {
  const address = await services.CloudMessagingManager.generateDynamicLink();
  return { message: translate('Profile.Invitation.invitationMessageTrivonaPlus'), address };
}

export interface InvitationViewProps {
  navigation: ScreenNavigation;
  friends: readonly InvitedFriend[];
}

/** Members share a link, and see the friends who have followed it. */
export function MemberInvitation({ navigation, friends }: InvitationViewProps) {
  const { invite, isCopied, endCopied } = useInviting(writeInvitation, () =>
    services.FacebookManager.event('sendinvite'),
  );
  const free = Array.from({ length: Math.max(PLACES - friends.length, 0) }, (_, place) => place);
  return (
    <Screen
      disableLoading
      navigation={navigation}
      title={translate('Profile.Invitation.title')}
      style={styles.page}
      contentContainerStyle={styles.content}
      success={isCopied}
      messageText={translate('Profile.Invitation.copied', true)}
      onSuccessFinish={endCopied}
    >
      <TrivonaImage source={IMAGES.invitationTicket} resizeMode="contain" style={styles.ticket} />
      <TrivonaText style={styles.heading}>{translate('Profile.Invitation.header1')}</TrivonaText>
      <TrivonaText style={styles.text}>{translate('Profile.Invitation.header2', true)}</TrivonaText>
      <TrivonaView style={styles.button}>
        <InviteButton
          icon="PlusIcon"
          onPress={() => {
            services.FacebookManager.event('Initiatesendinvite');
            invite();
          }}
        />
      </TrivonaView>
      <TrivonaView style={styles.friends}>
        {free.map((place) => (
          <Friend key={place} />
        ))}
        {friends.map((friend, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: friends have no ids, and names repeat
          <Friend key={`friend${place}`} friend={friend} />
        ))}
      </TrivonaView>
    </Screen>
  );
}
