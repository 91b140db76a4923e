import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../../ui';
import { Field } from '../../../widgets/inputs/Field';
import { LengthCounter } from '../../../widgets/inputs/LengthCounter';

const { rh } = Responsive;

const styles = StyleSheet.create({
  counter: { position: 'absolute', top: 0, end: 0 },
  bio: { height: rh(110) },
});

interface RenderInputProps {
  label: string;
  value?: string;
  /** The maximum number of characters. A longer text that is already there isn't cut. */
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
    {hasCounter && <LengthCounter text={value} most={length} style={styles.counter} />}
  </TrivonaView>
);
