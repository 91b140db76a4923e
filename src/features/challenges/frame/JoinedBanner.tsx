/*
 * Draws a tinted banner with an icon and a sentence about the user's membership. The `kind` prop
 * selects one entry of a table, which supplies the background, lettering, icon and text, while the
 * layout is the same for each kind.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: rh(52),
    marginTop: rh(20),
    paddingHorizontal: rw(16),
    paddingVertical: rh(10),
    borderRadius: rw(16),
  },
  text: { flexShrink: 1, textAlign: 'center' },
});

/**
 * The keys are the permitted values of `kind`, so a new entry extends the prop's type by itself.
 * `as const` keeps the texts as literal translation keys instead of plain strings.
 */
const LOOKS = {
  joined: {
    ground: { backgroundColor: 'rgba(0, 200, 83, 0.1)' },
    letters: letters('Bold', 15, '#007A35'),
    icon: 'JoinedChallengeSVG' as IconKey,
    text: 'challenges.first.joined',
  },
  inReview: {
    ground: { backgroundColor: 'rgba(255, 105, 4, 0.1)' },
    letters: letters('Bold', 15, '#B54708'),
    icon: 'OrangeCheckMarkSVG' as IconKey,
    text: 'challenge.join.reivew.text',
  },
} as const;

/** Tells the user that they have joined, or that a partner is still reviewing their answers. */
export function JoinedBanner({ kind = 'joined' }: { kind?: keyof typeof LOOKS }) {
  // Without a `kind` this is the "joined" look, so a caller with a pending application has to pass
  // "inReview".
  const look = LOOKS[kind];
  const Icon = SVG[look.icon];
  return (
    <TrivonaView style={[styles.banner, look.ground]}>
      <Icon width={rw(22)} height={rw(22)} />
      <TrivonaText style={[styles.text, look.letters]}>{translate(look.text, true)}</TrivonaText>
    </TrivonaView>
  );
}
