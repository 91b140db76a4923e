/*
 * Draws a member of a ranking as a narrow card: the picture in a ring, the place on a gold badge
 * over its lower rim, and the name below. The signed-in user's card has a coloured ring and a
 * bolder name. UnknownMember builds an empty card from the same styles, so the cards that replace
 * it take up the same room.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { firstAndSecondName } from '../../../helpers/challenges';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { RoundedImage } from '../../../widgets/basics';
import { BADGE_SIZE, Badge, GOLD } from './Badge';

const { rf, rh, rw } = Responsive;
const { orange } = COLORS.primary;

const PICTURE = rw(56);
/** The room between picture and rim. */
const RING = rw(4);
/**
 * The name's box is twice this high, which fits the limit of two lines in ChallengeMember.
 */
const LINE = rf(19);

/**
 * The ring has its border on every card, transparent unless it is the user's own, so the highlight
 * moves nothing. The negative margin of the badge pulls it up over the picture. A radius as large
 * as the whole picture is more than a circle needs and still gives one.
 */
const styles = StyleSheet.create({
  card: { width: rw(80), alignItems: 'center' },
  ring: { padding: RING, borderWidth: 2, borderColor: 'transparent', borderRadius: PICTURE },
  own: { borderColor: orange, backgroundColor: COLORS.orange.o100 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE },
  badge: { marginTop: -rw(15) },
  name: {
    ...letters('SemiBold', 12, COLORS.text.t700),
    // Two lines for every name, so that all cards are equally high.
    height: 2 * LINE,
    lineHeight: LINE,
    marginTop: rh(2),
    textAlign: 'center',
  },
  unknown: { backgroundColor: COLORS.gray.g100 },
  ownName: letters('Bold', 12, COLORS.text.t900),
});

interface ChallengeMemberProps {
  name?: string;
  rank: number;
  /** Whether this is the signed-in user. */
  you?: boolean;
  /** The URL of the picture. */
  image?: string;
  /**
   * Applied after the card's own picture style, so it can override the size or the radius.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Without it the card is announced as text, can't take the focus, and a press does nothing.
   */
  onUserProfilePressed?: () => void;
}

export function ChallengeMember(props: ChallengeMemberProps) {
  const { rank, you = false, image, imageStyle, onUserProfilePressed } = props;
  return (
    <TrivonaPressable
      accessibilityRole={onUserProfilePressed ? 'button' : 'text'}
      focusable={Boolean(onUserProfilePressed)}
      style={styles.card}
      onPress={() => onUserProfilePressed?.()}
    >
      <TrivonaView style={[styles.ring, you && styles.own]}>
        <RoundedImage
          source={image ? { uri: image } : (IMAGES.defaultProfile as number)}
          resizeMode="cover"
          imageStyle={[styles.picture, imageStyle]}
        />
      </TrivonaView>
      <TrivonaView style={styles.badge}>
        <Badge num={rank} color={GOLD} />
      </TrivonaView>
      <TrivonaText numberOfLines={2} style={[styles.name, you && styles.ownName]}>
        {firstAndSecondName(props.name)}
      </TrivonaText>
    </TrivonaPressable>
  );
}

/** A placeholder while the ranking is loading. */
export const UnknownMember = () => (
  <TrivonaView style={styles.card}>
    <TrivonaView style={styles.ring}>
      <TrivonaView style={[styles.picture, styles.unknown]} />
    </TrivonaView>
    <TrivonaView style={[styles.badge, { height: BADGE_SIZE }]} />
    <TrivonaText style={styles.name} />
  </TrivonaView>
);
