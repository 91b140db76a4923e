/*
 * Shows the user's weight, height and age side by side, each with a picture and a label. The table
 * `FACTS` drives the row, and `shownValue` turns each entry into text from the user info in the
 * store.
 */
import { StyleSheet } from 'react-native';
import { counted, getIndianNumber, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import { letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fact: { flex: 1, alignItems: 'center', gap: rh(4) },
  picture: { width: rw(40), height: rw(40) },
  label: letters('Regular', 13, 'white'),
  value: letters('Bold', 15, 'white'),
});

interface Fact {
  /**
   * Names the property of the user info to read, and serves as the React key, so no two facts may
   * share one.
   */
  field: 'weight' | 'height' | 'age';
  picture: typeof IMAGES.scale;
  label: TextKey;
  /** Missing for the age, which is shown as a number of years. */
  unit?: TextKey;
}

/**
 * The order here is the order on the screen.
 */
const FACTS: Fact[] = [
  {
    field: 'weight',
    picture: IMAGES.scale,
    label: 'ProgramDetailsOldOne.bodyInfo.weight.text',
    unit: 'Profile.units.kg',
  },
  {
    field: 'height',
    picture: IMAGES.height,
    label: 'ProgramDetailsOldOne.bodyInfo.tall.text',
    unit: 'Profile.units.cm',
  },
  {
    field: 'age',
    picture: IMAGES.dobIcon,
    label: 'ProgramDetailsOldOne.bodyInfo.age.text',
  },
];

/**
 * With a unit, the number is followed by its translated name. Without one, `counted` words the
 * number together with its noun, as for 30 years.
 */
function shownValue({ field, unit }: Fact): string {
  const value = State.getUserInfo()[field] ?? '';
  if (unit) return `${getIndianNumber(value)} ${translate(unit)}`;
  // A missing age becomes an empty text, and `Number` makes that 0; so missing, zero and
  // unreadable ages all show nothing.
  return Number(value) ? counted(Number(value), 'year') : '';
}

/**
 * Reads the store while rendering and doesn't subscribe, so a changed value appears with the next
 * render of the parent.
 */
export const BodyFacts = () => (
  <TrivonaView style={styles.row}>
    {FACTS.map((fact) => (
      <TrivonaView key={fact.field} style={styles.fact}>
        <TrivonaImage source={fact.picture} resizeMode="contain" style={styles.picture} />
        <TrivonaText style={styles.label}>{translate(fact.label)}</TrivonaText>
        <TrivonaText style={styles.value}>{shownValue(fact)}</TrivonaText>
      </TrivonaView>
    ))}
  </TrivonaView>
);
