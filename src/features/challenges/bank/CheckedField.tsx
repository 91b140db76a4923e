/*
 * Puts the messages about a value below its Field and marks the border while there are any. The
 * value and the verdict on it come from the caller with each render; the only state here is
 * whether the user has entered something. A refusal is shown regardless of that state and of the
 * verdict.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnnouncedText, COLORS, letters, TrivonaView } from '../../../ui';
import { Field } from '../../../widgets/inputs/Field';

const { red } = COLORS.text;

const styles = StyleSheet.create({
  field: { gap: 4 },
  wrong: { borderColor: red },
  error: { ...letters('Regular', 13, COLORS.red.r600), textAlign: 'left' },
});

type FieldProps = Parameters<typeof Field>[0];

interface CheckedFieldProps extends FieldProps {
  value: string;
  isValid: boolean;
  /** Shown while the value isn't valid. */
  error: string;
  /** Why the service has refused the value. */
  refusal?: string;
  onChangeText: (text: string) => void;
}

/** Says what is wrong with the value, but only once something was entered. */
export function CheckedField({ isValid, error, refusal, onChangeText, style, ...field }: CheckedFieldProps) {
  // A field that opens with a value counts as touched, so a wrong value from earlier is reported
  // at once.
  const [isTouched, setTouched] = useState(field.value !== '');
  const errors = [refusal, isTouched && !isValid && error].filter((text) => typeof text === 'string');
  return (
    <TrivonaView style={styles.field}>
      <Field
        {...field}
        style={[style, errors.length > 0 && styles.wrong]}
        onChangeText={(text) => {
          // Stays set when the text is erased again, so an emptied field still shows its error.
          setTouched(true);
          onChangeText(text);
        }}
      />
      {errors.map((text) => (
        <AnnouncedText key={text} kind="notice" style={styles.error}>
          {text}
        </AnnouncedText>
      ))}
    </TrivonaView>
  );
}
