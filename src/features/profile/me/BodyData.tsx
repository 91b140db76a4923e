/*
 * Draws a card with the user's weight, height, body fat and age, leaving out what is unknown. On
 * each render rowsOf reads the values through State and marks an unknown one with false; the
 * component then drops those rows and draws the rest. State only reads, so a subscription in the
 * component has to cause the new render when the user's record changes.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { counted, getIndianNumber, percent, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import {
  AppColors,
  CardContainer,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;
const { alignStart } = typography();

const styles = StyleSheet.create({
  card: { marginBottom: 0, padding: rw(16), borderRadius: rw(12) },
  title: { ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(16), paddingVertical: rh(14) },
  line: { borderTopWidth: 1, borderColor: COLORS.gray.g200 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(48),
    height: rw(48),
    borderRadius: rw(12),
  },
  picture: { width: rw(28), height: rw(28) },
  value: { ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  label: { ...letters('Regular', 14, COLORS.text.t500), ...alignStart },
});

/**
 * A value of false means unknown. The label also serves as the React key, so no two rows may share
 * one.
 */
type Row = [label: TextKey, value: string | false, picture: PictureSource, colour: string];

function rowsOf(): Row[] {
  const weight = State.getUserWeight();
  const fat = State.getUserFat();
  const { height, age } = State.getUserInfo();
  // Accepts numbers and numeric strings: '170' is known, while 0, '' and undefined are not, since
  // Number gives 0 or NaN.
  const known = (value: unknown) => Boolean(Number(value));
  // Any gender other than 'male', a missing one included, gets the female icon.
  const isMan = State.getUserGender() === 'male';
  return [
    [
      'Profile.infoTab.weightText',
      weight > 0 && `${weight} ${translate('Profile.units.kg')}`,
      IMAGES.weightDevice,
      AppColors.pumpkinOrange,
    ],
    [
      'Profile.infoTab.tallText',
      known(height) && `${height} ${translate('Profile.units.cm')}`,
      IMAGES.rulerIcon,
      '#00cfff',
    ],
    [
      'Profile.infoTab.fatText',
      fat > 0 && percent(fat),
      isMan ? IMAGES.maleBodyFatIcon : IMAGES.femaleBodyFatIcon,
      '#f9c81a',
    ],
    ['Profile.infoTab.ageText', known(age) && counted(Number(age), 'year'), IMAGES.ageIcon, '#1dd7d2'],
  ];
}

/** The user's measures, as far as they are known. */
export function BodyData() {
  // The result isn't used. The call subscribes the card to the record, and without it a changed
  // weight would stay unseen until something else rendered the card.
  useSelector(({ appState }: RootState) => appState.user?.info);
  // Filtering before drawing makes `place` count visible rows only, so the first one never has a
  // line above it, even if weight is missing. With no known value the card still shows its title.
  const rows = rowsOf().filter(([, value]) => value !== false);
  return (
    <CardContainer withShadow style={styles.card}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('Profile.infoTitle')}
      </TrivonaText>
      {rows.map(([label, value, picture, backgroundColor], place) => (
        <TrivonaView key={label} accessible style={[styles.row, place > 0 && styles.line]}>
          <TrivonaView style={[styles.square, { backgroundColor }]}>
            <TrivonaImage source={picture} tintColor="#fff" resizeMode="contain" style={styles.picture} />
          </TrivonaView>
          <TrivonaView>
            <TrivonaText style={styles.value}>{getIndianNumber(value)}</TrivonaText>
            <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
          </TrivonaView>
        </TrivonaView>
      ))}
    </CardContainer>
  );
}
