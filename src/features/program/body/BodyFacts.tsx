import { StyleSheet } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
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
  field: 'weight' | 'height' | 'age';
  picture: typeof IMAGES.scale;
  label: TextKey;
  unit: TextKey;
}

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
    unit: 'Profile.units.year',
  },
];

export const BodyFacts = () => (
  <TrivonaView style={styles.row}>
    {FACTS.map(({ field, picture, label, unit }) => (
      <TrivonaView key={field} style={styles.fact}>
        <TrivonaImage source={picture} resizeMode="contain" style={styles.picture} />
        <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
        <TrivonaText style={styles.value}>
          {`${getIndianNumber(State.getUserInfo()[field] ?? '')} ${translate(unit)}`}
        </TrivonaText>
      </TrivonaView>
    ))}
  </TrivonaView>
);
