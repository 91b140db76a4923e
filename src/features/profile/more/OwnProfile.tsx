/*
 * Draws one pressable card with the user's avatar, name and a hint, and leaves the destination to
 * the caller's onPress. Picture, type and name are separate subscriptions, so a change in any of
 * them draws the card again.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../../helpers/ownPicture';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, ThemeContext, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { TrivonaUserAvatar } from '../../../widgets/people';

const { rh, rw } = Responsive;
const { alignStart } = typography();

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(16),
    paddingHorizontal: rw(16),
    paddingVertical: rh(16),
    borderRadius: rw(16),
    backgroundColor: COLORS.primary.white,
  },
  texts: { flex: 1 },
  name: { ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  hint: { ...letters('Regular', 14, COLORS.text.t500), ...alignStart },
});

/** Who is signed in, and the way to the own profile. */
export function OwnProfile({ onPress }: { onPress: () => void }) {
  const { common } = use(ThemeContext);
  const picture = useSelector(ownPictureAddress);
  // The arrow calls userType without the root state that useSelector would pass. It runs again on
  // store changes, and the card follows when the result differs.
  const type = useSelector(() => State.userType());
  // Passed directly, so it is called without its object and can't rely on `this`.
  const name = useSelector(State.getUserName);
  // Without a name only the hint remains. Boolean matters for an empty name: a bare '' would
  // otherwise be left as a child outside a text element.
  return (
    <FadingButton style={styles.card} onPress={onPress}>
      <TrivonaUserAvatar image={picture} type={type} />
      <TrivonaView style={styles.texts}>
        {Boolean(name) && (
          <TrivonaText numberOfLines={1} style={styles.name}>
            {name}
          </TrivonaText>
        )}
        <TrivonaText style={styles.hint}>{translate('navigation.profile')}</TrivonaText>
      </TrivonaView>
      <SVG.OptionsArrowSVG width={rw(20)} height={rw(20)} style={common.reverse} />
    </FadingButton>
  );
}
