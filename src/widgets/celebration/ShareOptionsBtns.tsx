/*
 * Offers one share button or, during a challenge, two side by side. It does no sharing itself: a
 * tap calls the action given by the celebration around it. The choice between the two layouts
 * follows the Redux store, so the component must be rendered under a store provider.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { type GenderedKey, translate } from '../../i18n';
import { State } from '../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: rw(12) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rh(56),
    paddingHorizontal: rw(8),
    borderRadius: rw(12),
    backgroundColor: COLORS.orange.o600,
  },
  half: { flex: 1 },
  light: { backgroundColor: '#E3E3E3' },
  title: { ...letters('Bold', 15, '#fff'), textAlign: 'center' },
  subtitle: { ...letters('Regular', 11, '#fff'), textAlign: 'center' },
  dark: { color: '#595959' },
});

interface ShareOptionsBtnsProps {
  friends_shareAction: () => void;
  post_shareAction: () => void;
  /** Only used where there is a single button. */
  friendsShareButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after `title` in the style array, so it can replace the white colour.
   */
  friendsShareButtonTextStyle?: StyleProp<TextStyle>;
}

/** Shares the picture with friends. While the user is in a running challenge, a second button posts it there. */
export function ShareOptionsBtns(props: ShareOptionsBtnsProps) {
  // The selector ignores its argument and asks `State`; the subscription makes it run again when
  // the store changes. As it returns a boolean, it causes a render only when a challenge begins or
  // ends, not when its contents change.
  const isInChallenge = useSelector(() => State.getRunningChallenge() !== undefined);
  if (!isInChallenge) {
    return (
      <FadingButton
        style={[styles.button, props.friendsShareButtonStyle]}
        onPress={props.friends_shareAction}
      >
        <TrivonaText style={[styles.title, props.friendsShareButtonTextStyle]}>
          {translate('ShareCelebration.share', true)}
        </TrivonaText>
      </FadingButton>
    );
  }
  // The light styles come last in their arrays and so replace the orange and the white. If
  // `isLight` is false, the array holds `false`, which React Native ignores.
  const half = (title: GenderedKey, subtitle: GenderedKey, onPress: () => void, isLight = false) => (
    <FadingButton style={[styles.button, styles.half, isLight && styles.light]} onPress={onPress}>
      <TrivonaText style={[styles.title, isLight && styles.dark]}>{translate(title, true)}</TrivonaText>
      <TrivonaText style={[styles.subtitle, isLight && styles.dark]}>{translate(subtitle, true)}</TrivonaText>
    </FadingButton>
  );
  // Posting comes first, in orange; sharing with friends is the light button after it.
  return (
    <TrivonaView style={styles.pair}>
      {half('ShareCelebrationPost.share', 'ShareCelebrationPostSubTitle.share', props.post_shareAction)}
      {half('ShareCelebration.share', 'ShareCelebrationSubTitle.share', props.friends_shareAction, true)}
    </TrivonaView>
  );
}
