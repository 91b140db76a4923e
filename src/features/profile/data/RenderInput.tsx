import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Field } from '../../../widgets/inputs/Field';

const { rh } = Responsive;

const styles = StyleSheet.create({
  counter: { ...letters('Regular', 13, COLORS.text.t500), position: 'absolute', top: 0, end: 0 },
  bio: { height: rh(110) },
});

/** Numbers with a stroke between them stand from left to right in Arabic too: its readers start with the right one. */
const lengthOf = (used: number, most: number): string =>
  getIndianNumber(direction.isRightToLeft() ? `${most}/${used}` : `${used}/${most}`);

interface RenderInputProps {
  label: string;
  value?: string;
  /** How many characters fit. A longer text that is already there stays as it is. */
  length: number;
  /** For a text of several lines: shows how long it is. */
  hasCounter?: boolean;
  onChange: (text: string) => void;
}

export const RenderInput = ({ label, value = '', length, hasCounter, onChange }: RenderInputProps) => (
  <TrivonaView>
    <Field
      label={label}
      value={value}
      maxLength={Math.max(length, value.length)}
      multiline={hasCounter}
      returnKeyType="next"
      style={hasCounter && styles.bio}
      onChangeText={onChange}
    />
    {hasCounter && (
      <TrivonaText style={styles.counter}>
        {`${lengthOf(value.length, length)} ${translate('character.text')}`}
      </TrivonaText>
    )}
  </TrivonaView>
);
