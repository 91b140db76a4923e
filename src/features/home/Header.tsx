import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../helpers/ownPicture';
import { translate } from '../../i18n';
import { isLoyaltyOffered } from '../../services/loyalty/countries';
import { State } from '../../store/state';
import { USER_TYPES } from '../../store/userTypes';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { SVG } from '../../ui/assets/SVG';
import { featureParts } from '../../widgets/featureParts';
import { FreeBadge, TrivonaUserAvatar } from '../../widgets/people';
import { useIsBusy } from '../../widgets/useIsBusy';
import { useLater } from '../../widgets/useLater';
import type { HomeNavigation } from './contentRouter';
import { greetingNow, nameToGreet } from './greeting';

const { rh, rw } = Responsive;
const AVATAR = rw(42);

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: rh(64),
    paddingHorizontal: rw(16),
    paddingVertical: rh(8),
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 1px 6px rgba(16, 24, 40, 0.08)',
  },
  avatar: { width: AVATAR, alignItems: 'center' },
  picture: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: COLORS.gray.g100 },
  badge: {
    position: 'absolute',
    bottom: -rw(4),
    alignSelf: 'center',
    // Lets it grow beyond the picture, which is narrower than the Arabic word for "free".
    marginHorizontal: -rw(8),
    pointerEvents: 'none',
  },
  golden: { width: rw(34), height: rw(16) },
  logo: { width: '100%', height: '100%' },
  hello: { flex: 1, ...letters('Bold', 17, COLORS.text.t900), ...typography().alignStart },
  gift: { width: rw(24) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
});

function Badge() {
  const isBusy = useIsBusy();
  // Until the program has loaded, it isn't known whether the user is a member.
  const isKnown = useSelector(() => Boolean(State.getTasks()));
  const isMember = useSelector(() => State.isPremiumUser());
  if (isBusy || !isKnown) return null;
  if (isMember)
    // In a view, because on Android a picture itself would catch the touches.
    return (
      <TrivonaView style={[styles.badge, styles.golden]}>
        <TrivonaImage source={IMAGES.plusGolden} resizeMode="contain" style={styles.logo} />
      </TrivonaView>
    );
  return <FreeBadge text={translate('Freeuser.text')} style={styles.badge} />;
}

function Avatar({ onPress }: { onPress: () => void }) {
  const picture = useSelector(ownPictureAddress);
  const type = useSelector(() => State.userType());
  if (type === USER_TYPES.lite) return <TrivonaUserAvatar image={picture} type={type} onPress={onPress} />;
  return (
    <TrivonaView style={styles.avatar}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('navigation.profile')}
        hitSlop={8}
        onPress={onPress}
      >
        <TrivonaImage
          source={picture ? { uri: picture, cache: 'web' } : IMAGES.defaultProfile}
          defaultSource={IMAGES.defaultProfile}
          style={styles.picture}
        />
      </TrivonaPressable>
      <Badge />
    </TrivonaView>
  );
}

const loadRewards = async () => (await import('../invitations')).GameBallBanner;

function Rewards() {
  const Gift = useLater(loadRewards);
  return Gift ? <Gift type="gift" /> : <TrivonaView style={styles.gift} />;
}

export function Header({ navigation }: { navigation: HomeNavigation }) {
  const [greeting] = useState(greetingNow);
  const name = useSelector(nameToGreet);
  const hasRewards = useSelector(isLoyaltyOffered);
  const { NotificationCenterBtn, Support } = featureParts;
  return (
    <TrivonaView style={styles.bar}>
      <Avatar onPress={() => navigation.navigate('Profile')} />
      <TrivonaText accessibilityRole="header" numberOfLines={1} style={styles.hello}>
        {`${greeting} ${name}`.trim()}
      </TrivonaText>
      {State.isRamadan() && <SVG.HelalRamadan width={rw(24)} height={rw(24)} />}
      <TrivonaView style={styles.buttons}>
        {hasRewards ? <Rewards /> : <NotificationCenterBtn navigation={navigation} />}
        <Support />
      </TrivonaView>
    </TrivonaView>
  );
}
