/*
 * Lays a white card with rounded upper corners over the lower edge of whatever precedes it, and
 * centres the logo on the card's own upper edge. Negative margins do both, so the card has to
 * follow the cover directly in the layout. Below the logo come the name, with an optional mark
 * beside it, and the caller's content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { RoundedImage } from '../../../widgets/basics';

const { rh, rw } = Responsive;

const LOGO = rw(115);
/**
 * The translucent ring around the logo: (131 - 115) / 2 leaves 8 units on each side, before
 * scaling.
 */
const HALO = rw(131);
/** How far the logo rises above the card. */
const ABOVE = HALO / 2;
/**
 * Both the corner radius and the distance by which the card moves up, so the cover shows behind
 * the rounded corners instead of a gap.
 */
const CORNER = rw(28);

/**
 * The card has no padding at the top, because the halo's negative margin counts from there. With a
 * padding, the logo's centre would sink below the edge.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: -CORNER,
    paddingHorizontal: rw(20),
    paddingBottom: rh(24),
    borderTopStartRadius: CORNER,
    borderTopEndRadius: CORNER,
    backgroundColor: COLORS.primary.white,
  },
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: HALO,
    height: HALO,
    marginTop: -ABOVE,
    borderRadius: HALO / 2,
    backgroundColor: 'rgba(255, 255, 255, .6)',
  },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, backgroundColor: COLORS.gray.g100 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8), marginTop: rh(8) },
  title: { ...letters('Bold', 22, COLORS.text.t900), flexShrink: 1, textAlign: 'center' },
});

/**
 * A `title` of undefined falls back to the challenge's name, but an empty string is shown as it
 * is.
 */
interface LogoCardProps {
  challenge: ChallengeDetails;
  /** In place of the challenge's own name. */
  title?: string;
  /** Stands beside the name. */
  mark?: ReactNode;
  /** Below the name. */
  children?: ReactNode;
}

/** A white card that overlaps the cover, with the logo of the challenge on its upper edge. */
export function LogoCard({ challenge, title = challenge.title, mark, children }: LogoCardProps) {
  // May be missing, and then the default picture stands in for the logo.
  const logo = challenge.info?.image;
  return (
    <TrivonaView style={styles.card}>
      <TrivonaView style={styles.halo}>
        <RoundedImage
          source={{ uri: logo && imageURL(logo) }}
          defaultSource={IMAGES.defaultChallenge as number}
          resizeMode="cover"
          imageStyle={styles.logo}
        />
      </TrivonaView>
      <TrivonaView style={styles.titleRow}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {title}
        </TrivonaText>
        {mark}
      </TrivonaView>
      {children}
    </TrivonaView>
  );
}
