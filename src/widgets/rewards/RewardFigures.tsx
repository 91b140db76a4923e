/*
 * Lays out three figures of a user in one row, each with a picture and a number above a label. One
 * small table drives the row, so a figure is changed there, while its place in the table decides
 * its width and borders.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../i18n';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

/**
 * The middle column has a fixed width and draws both dividing lines, and the outer two share the
 * remaining width equally. The middle therefore stays centred however long the numbers are.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: rh(16),
    borderTopWidth: 1,
    borderColor: COLORS.gray.g200,
  },
  // Keeps the labels in line if the level has no number.
  figure: { alignItems: 'center', justifyContent: 'space-between', gap: rh(2) },
  side: { flex: 1 },
  middle: {
    width: rw(142),
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: COLORS.gray.g200,
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  picture: { width: rw(24), height: rw(24) },
  number: letters('Bold', 18, COLORS.text.t900),
  label: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'center' },
});

export interface RewardFiguresProps {
  /**
   * May be missing or a text, unlike the two counts.
   */
  level?: number | string;
  /** How many were earned. */
  badges: number;
  streaks: number;
}

/** What a user has reached: the level, and the number of badges and streaks. */
export function RewardFigures({ level, badges, streaks }: RewardFiguresProps) {
  // The order is the order on screen. The second entry gets the middle style, and labels serve as
  // React keys, so they must differ.
  const figures: [picture: unknown, value: RewardFiguresProps['level'], label: TextKey][] = [
    [IMAGES.levelVector, level, 'Profile.level'],
    [IMAGES.cupVector, badges, 'Profile.achievements'],
    [IMAGES.landingVector, streaks, 'Profile.strick'],
  ];
  // Each figure is `accessible` as a whole, so a screen reader treats its number and label as one
  // element.
  return (
    <TrivonaView style={styles.row}>
      {figures.map(([picture, value, label], place) => (
        <TrivonaView
          key={label}
          accessible
          style={[styles.figure, place === 1 ? styles.middle : styles.side]}
        >
          <TrivonaView style={styles.value}>
            <TrivonaImage source={picture as PictureSource} resizeMode="contain" style={styles.picture} />
            <TrivonaText style={styles.number}>{getIndianNumber(value)}</TrivonaText>
          </TrivonaView>
          <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}
