/*
 * Fills a PersonCard with the signed-in user's picture, name, contact, level, badges and streaks,
 * and adds a button that opens the personal settings. Much of this is read through State while
 * rendering, which doesn't subscribe to anything. The selectors in UserInfoCard therefore bring
 * about the new render. Contact has no subscription of its own and relies on the card for it.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../../helpers/ownPicture';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { LeftToRight, Responsive, TrivonaImage, TrivonaPressable, TrivonaText } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { FreeBadge, PersonCard, personLine, TrivonaUserType } from '../../../widgets/people';
import type { ScreenNavigation } from '../../../widgets/screen';
import { findCountry } from '../../auth';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  free: { position: 'absolute', bottom: -rh(10), alignSelf: 'center' },
  number: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: rw(6) },
  flag: { width: rw(20), height: rw(15) },
  pencil: { width: rw(24), height: rw(24) },
});

/**
 * Made once, outside the component, so the tag gets the same object on each render.
 */
const LOGO = { width: rw(35), height: rh(25) };

/** What the account was made with: the number and its country's flag, or the e-mail address. */
function Contact() {
  const { reg_method, mobile } = State.getUserInfo();
  // The method decides, not the presence of a number: a 'guest' with a mobile number still gets
  // the e-mail address, as does a user without any method.
  if (reg_method !== 'mobile')
    return (
      <TrivonaText numberOfLines={1} style={personLine}>
        {State.getUser().email}
      </TrivonaText>
    );
  // An empty number skips the lookup. The flag is drawn only if a country comes back, but the
  // number doesn't depend on it.
  const country = mobile && findCountry(mobile);
  return (
    <LeftToRight style={styles.number}>
      <TrivonaText style={personLine}>{mobile}</TrivonaText>
      {country && <TrivonaImage source={country.flag} resizeMode="contain" style={styles.flag} />}
    </LeftToRight>
  );
}

/** The header of the user's own profile, with a button to edit it. */
export function UserInfoCard({ navigation }: { navigation: Pick<ScreenNavigation, 'navigate'> }) {
  // Everything shown here comes from these two.
  useSelector(({ appState }: RootState) => appState.user);
  // The value is dropped here; the call is needed so that a change in gameInfo draws the card
  // again.
  useSelector(({ subsState }: RootState) => subsState.gameInfo);
  const picture = useSelector(ownPictureAddress);
  // useSelector calls this without its object and passes the root state, so userType can't rely on
  // `this`.
  const type = useSelector(State.userType);
  // Evaluated on store changes too, so the free badge follows membership even if neither of the
  // two subscriptions above fires.
  const isMember = useSelector(() => State.isPremiumUser());
  // An empty description counts as none, because `||` below falls back to the default text.
  const { description } = State.getUserInfo();
  return (
    <PersonCard
      picture={picture ? { uri: picture, cache: 'web' } : undefined}
      badge={!isMember && <FreeBadge text={translate('Profile.FreeBadge.Title')} style={styles.free} />}
      name={State.getUserName()}
      tag={<TrivonaUserType type={type} tagStyle={LOGO} />}
      line={<Contact />}
      action={
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('Profile.Info.title')}
          hitSlop={12}
          onPress={() => navigation.navigate('PersonalInfoSettings')}
        >
          <TrivonaImage source={IMAGES.newEditVector} resizeMode="contain" style={styles.pencil} />
        </TrivonaPressable>
      }
      about={description || translate('Profile.descriptionDefault', true)}
      level={State.getUserLevel()?.id}
      badges={State.getUserBadges().length}
      streaks={State.getUserStreaks()}
    />
  );
}
