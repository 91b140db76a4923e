/*
 * Shows two figures side by side as a group of radio buttons and reports the pressed one. The
 * choice itself is the caller's: the figure that equals it is checked, and the other one is drawn
 * at half opacity.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rw(48), paddingVertical: rh(8) },
  choice: { alignItems: 'center', gap: rh(8) },
  other: { opacity: 0.5 },
  figure: { width: rw(88), height: rw(88) },
  label: letters('SemiBold', 16, COLORS.text.t900),
});

const FIGURES = { male: IMAGES.maleVector, female: IMAGES.femaleVector };
/**
 * Sets the order on the screen. The const type keeps the two literals, so that each can be used as
 * a key of FIGURES.
 */
const GENDERS = ['male', 'female'] as const;

interface GenderChoiceProps {
  /**
   * A value that matches neither figure leaves both unchecked and dimmed.
   */
  gender: string;
  onChoose: (gender: string) => void;
}

export const GenderChoice = ({ gender, onChoose }: GenderChoiceProps) => (
  <TrivonaView role="radiogroup" aria-label={translate('Profile.Info.entries.gender')} style={styles.row}>
    {GENDERS.map((one) => (
      <TrivonaPressable
        key={one}
        role="radio"
        aria-checked={one === gender}
        style={[styles.choice, one !== gender && styles.other]}
        onPress={() => onChoose(one)}
      >
        <TrivonaImage source={FIGURES[one]} resizeMode="contain" style={styles.figure} />
        <TrivonaText style={styles.label}>{translate(`Profile.Info.entries.gender.${one}`)}</TrivonaText>
      </TrivonaPressable>
    ))}
  </TrivonaView>
);
