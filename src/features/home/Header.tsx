import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../helpers/ownPicture';
import { translate } from '../../i18n';
import { State } from '../../store/state';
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
    height: rw(16),
    alignSelf: 'center',
    pointerEvents: 'none',
  },
  golden: { width: rw(34) },
  free: {
    paddingHorizontal: rw(6),
    justifyContent: 'center',
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o600,
  },
  freeText: letters('Bold', 9, COLORS.primary.white),
  hello: { flex: 1, ...letters('Bold', 17, COLORS.text.t900), ...typography().alignStart },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
});

function Badge() {
  const isBusy = useSelector(() => Boolean(State.getBusy() || State.getBusy2()));
  // Only the program tells who is a member.
  const isKnown = useSelector(() => Boolean(State.getTasks()));
  const isMember = useSelector(() => State.isPremiumUser());
  if (isBusy || !isKnown) return null;
  if (isMember)
    return (
      <TrivonaImage source={IMAGES.plusGolden} resizeMode="contain" style={[styles.badge, styles.golden]} />
    );
  return (
    <TrivonaView style={[styles.badge, styles.free]}>
      <TrivonaText style={styles.freeText}>{translate('Freeuser.text')}</TrivonaText>
    </TrivonaView>
  );
}

/** Who is greeted, and the ways to the profile, the notices and the coach. */
export function Header({ navigation }: { navigation: HomeNavigation }) {
  const [greeting] = useState(greetingNow);
  const path = useSelector(() => State.getUserInfo().profile_pic);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address for each picture, not for each drawing
  const picture = useMemo(ownPictureAddress, [path]);
  const name = useSelector(nameToGreet);
  const { NotificationCenterBtn, Support } = featureParts;
  return (
    <TrivonaView style={styles.bar}>
      <TrivonaView style={styles.avatar}>
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('navigation.profile')}
          hitSlop={8}
          onPress={() => navigation.navigate('Profile')}
        >
          <TrivonaImage
            source={picture ? { uri: picture, cache: 'web' } : IMAGES.defaultProfile}
            defaultSource={IMAGES.defaultProfile}
            style={styles.picture}
          />
        </TrivonaPressable>
        <Badge />
      </TrivonaView>
      <TrivonaText accessibilityRole="header" numberOfLines={1} style={styles.hello}>
        {`${greeting} ${name}`.trim()}
      </TrivonaText>
      {State.isRamadan() && <SVG.HelalRamadan width={rw(24)} height={rw(24)} />}
      <TrivonaView style={styles.buttons}>
        <NotificationCenterBtn navigation={navigation} />
        <Support />
      </TrivonaView>
    </TrivonaView>
  );
}
