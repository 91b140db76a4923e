/*
 * Shows a fixed table of what earns points, one row for each entry, with a separator before every
 * row but the first. A row has its title and description on one side and a disc with the points on
 * the other. The numbers are for display: nothing here awards or adds up points.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { nounAfter, shownNumber, type TextKey, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Separator } from '../../../widgets/basics';
import { Screen } from '../../../widgets/screen';

const { rh, rw } = Responsive;

/**
 * Width and height of the disc; half of it as the radius makes a circle.
 */
const DISC = rw(64);

/**
 * The words take all the width that the disc leaves, so the discs of all rows stand in one column
 * however long the texts are. The two line heights in the disc add up to 38, and the number and
 * its unit are centred in it together.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  content: { paddingVertical: rh(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(16), paddingVertical: rh(16) },
  words: { flex: 1, gap: rh(4) },
  title: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'left' },
  description: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.green.g600,
  },
  points: { ...letters('Bold', 17, COLORS.primary.white), lineHeight: 22 },
  unit: { ...letters('SemiBold', 12, COLORS.primary.white), lineHeight: 16 },
});

/**
 * Shown in this order, with the title as React key, so no title may occur twice. The number
 * supplies both lines of the disc: 200 becomes "+" with the shown number, and below it the noun
 * "pt" in the form that goes with 200. The entry with 1 goes the same way, so the form of the noun
 * is left to nounAfter.
 */
const ROWS: readonly [title: TextKey, description: TextKey, points: number][] = [
  ['calculate.points.body.points.title', 'calculate.points.body.points.desciption', 200],
  ['calculate.points.workout.points.title', 'calculate.points.workout.points.description', 5],
  ['calculate.points.meals.points.title', 'calculate.points.meals.points.description', 1],
  ['calculate.points.water.points.title', 'calculate.points.water.points.description', 2],
];

/** Explains what earns how many points in a challenge. */
export const CalculatePoints = ({ navigation }: ScreenProps<'CalculatePoints'>) => (
  <Screen
    fluidHeader
    navigation={navigation}
    title={translate('calculate.points.text')}
    style={styles.screen}
    contentContainerStyle={styles.content}
  >
    {ROWS.map(([title, description, points], place) => (
      <Fragment key={title}>
        {place > 0 && <Separator />}
        <TrivonaView style={styles.row}>
          <TrivonaView style={styles.words}>
            <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
            <TrivonaText style={styles.description}>{translate(description)}</TrivonaText>
          </TrivonaView>
          <TrivonaView style={styles.disc}>
            <TrivonaText style={styles.points}>+{shownNumber(points)}</TrivonaText>
            <TrivonaText style={styles.unit}>{nounAfter(points, 'pt')}</TrivonaText>
          </TrivonaView>
        </TrivonaView>
      </Fragment>
    ))}
  </Screen>
);
