/*
 * Lays out the user's own profile as a column of cards inside Screen and reports one view event
 * when it mounts. The cards are given little: navigation for the user card, a press handler for
 * the achievements, and the rest find their own data. The route can ask for a lower section, which
 * decides whether the body data is drawn.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { isLoyaltyOffered } from '../../../services/loyalty/countries';
import { COLORS, Responsive, TrivonaImage } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { Screen } from '../../../widgets/screen';
import { GameBallBanner, InviteFriends } from '../../invitations';
import { AchievementsCard, UserPoints } from '../../rewards';
import { BodyData } from './BodyData';
import { UserInfoCard } from './UserInfoCard';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { gap: rh(16), paddingTop: rh(16), paddingBottom: rh(32) },
  friends: { width: rw(56), height: rw(56) },
});

/** Links can request a lower section by `tabNum`. There is only 0, the body data. */
const hasBodyData = (tabNum: unknown) => typeof tabNum !== 'number' || tabNum === 0 || Number.isNaN(tabNum);

/** Leads to the invitations, or to the loyalty scheme where that is offered. */
function FriendsBanner() {
  // The hook runs before either return, so the choice between the banners doesn't change the order
  // of hooks.
  if (useSelector(isLoyaltyOffered)) return <GameBallBanner type="more" />;
  return (
    <InviteFriends
      title={translate('Profile.Invitation.friends.PremiumBanner')}
      iconRight={() => <SVG.GiftCloseBoxSVG width={rw(45)} height={rw(51)} />}
      iconLeft={() => (
        <TrivonaImage source={IMAGES.avatarGroup} resizeMode="contain" style={styles.friends} />
      )}
    />
  );
}

export function Profile({ navigation, route }: ScreenProps<'Profile'>) {
  // The empty dependency list ties the event to mounting, so later renders don't send it again.
  useEffect(() => services.FacebookManager.event('View_personal_info'), []);
  const openBadges = () => {
    navigation.navigate('Achievements');
    services.FacebookManager.event('clickonachievements');
  };
  // Only a number other than 0 hides the body data, NaN excepted: a tabNum of 1 hides it, while
  // undefined, 0 and 'x' keep it.
  return (
    <Screen
      disableLoading
      navigation={navigation}
      title={translate('Profile.title')}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <UserInfoCard navigation={navigation} />
      <FriendsBanner />
      <UserPoints />
      <AchievementsCard onPress={openBadges} />
      {hasBodyData(getParam({ route }, 'tabNum')) && <BodyData />}
    </Screen>
  );
}
