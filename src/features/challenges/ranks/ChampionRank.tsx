/*
 * Draws one row of the ranking: place, picture, name, kilos lost and points, followed by an
 * optional info button. The first place has a crown over the picture, and a mark beside the name
 * shows an uploaded scan. The member's part and the info button are two separate touch areas side
 * by side, so asking for the weights doesn't also run the member's action.
 */
import { Pressable, StyleSheet } from 'react-native';
import { firstAndSecondName } from '../../../helpers/challenges';
import { counted, fillIn, getIndianNumber, translate } from '../../../i18n';
import { COLORS, letters, opaqueColor, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES, SVG } from '../../../ui/assets';
import { RoundedImage } from '../../../widgets/basics';

const { rw } = Responsive;
const { orange } = COLORS.primary;
const { t500, t900 } = COLORS.text;

const PICTURE = rw(42);
/**
 * ChallengeRank calculates the position of each row from this, so a row must be exactly this high.
 * A margin between rows or a height that follows the content would shift every later row away from
 * its calculated place.
 */
export const ROW_HEIGHT = rw(68);

/**
 * Each row has the border, transparent except on the user's own, so the highlight doesn't move the
 * content. The minimum widths of rank and points keep the columns in line for short numbers, and
 * the name takes the width that is left. The crown is positioned absolutely and so adds nothing to
 * the height of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rw(8),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: rw(12),
  },
  own: { borderColor: orange, backgroundColor: opaqueColor(orange, 10) },
  member: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  rank: { ...letters('Bold', 15, t900), minWidth: rw(22), textAlign: 'center' },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  crown: { position: 'absolute', top: -rw(13), alignSelf: 'center' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  nameText: { ...letters('SemiBold', 14, t900), flexShrink: 1, lineHeight: 20, textAlign: 'left' },
  goal: letters('SemiBold', 12, t500),
  points: { ...letters('Bold', 14, t900), minWidth: rw(58), textAlign: 'right' },
  info: { marginStart: rw(8) },
});

/**
 * The parts of a row that depend on optional values are left out or replaced: without an image the
 * default profile picture appears, and without inbodyStatus there is no mark.
 */
interface ChampionRankProps {
  name?: string;
  /**
   * Counted from 1; exactly 1 brings the crown.
   */
  rank: number;
  /** The URL of the picture. */
  image?: string;
  /** Kilos lost. */
  goal: number;
  /**
   * Written together with its noun by counted(), unlike the goal, which gets a fixed kilo unit.
   */
  points: number;
  /** Whether this is the user's own row. */
  highlight?: boolean;
  /** Whether the member has uploaded the latest body scan. */
  inbodyStatus?: boolean;
  /**
   * Runs on a press anywhere in the row outside the info button. Without it that part is announced
   * as text and can't take the focus.
   */
  action?: () => void;
  /**
   * The info button exists only when this is given.
   */
  onInfoPressed?: () => void;
}

/** A row of the full ranking, for any member. */
export function ChampionRank(props: ChampionRankProps) {
  const { rank, image, inbodyStatus = false, action, onInfoPressed } = props;
  // The shortened name serves both the row and the spoken label of the info button, so the two
  // agree.
  const name = firstAndSecondName(props.name);
  return (
    <TrivonaView style={[styles.row, props.highlight && styles.own]}>
      <Pressable
        accessibilityRole={action ? 'button' : 'text'}
        focusable={Boolean(action)}
        style={styles.member}
        onPress={action}
      >
        <TrivonaText style={styles.rank}>{getIndianNumber(rank)}</TrivonaText>
        <TrivonaView>
          <RoundedImage
            source={image ? { uri: image } : (IMAGES.defaultProfile as number)}
            resizeMode="cover"
            imageStyle={styles.picture}
          />
          {rank === 1 && (
            <TrivonaView style={styles.crown}>
              <SVG.CrownSVG width={rw(18)} height={rw(18)} />
            </TrivonaView>
          )}
        </TrivonaView>
        <TrivonaView style={styles.name}>
          <TrivonaText numberOfLines={2} style={styles.nameText}>
            {name}
          </TrivonaText>
          {inbodyStatus && (
            <TrivonaView accessibilityRole="image" accessibilityLabel={translate('ranks.scan.label')}>
              <SVG.ChallengeJoinedSVG width={rw(16)} height={rw(16)} />
            </TrivonaView>
          )}
        </TrivonaView>
        <TrivonaText
          style={styles.goal}
        >{`${getIndianNumber(props.goal)} ${translate('Profile.units.kg')}`}</TrivonaText>
        <TrivonaText style={styles.points}>{counted(props.points, 'pt')}</TrivonaText>
      </Pressable>
      {onInfoPressed && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={fillIn(translate('ranks.weight.label'), '###', name)}
          hitSlop={rw(12)}
          style={styles.info}
          onPress={onInfoPressed}
        >
          <SVG.LeaderboardInfoSVG width={rw(20)} height={rw(20)} fill={COLORS.text.t400} />
        </Pressable>
      )}
    </TrivonaView>
  );
}
