import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../../ui';
import { StoreError, SubmitButton } from '../../auth';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  form: { gap: rh(14), paddingBottom: rh(16), paddingHorizontal: rw(8) },
  // Always takes up its space, so that the fields don't move when an error appears.
  error: { justifyContent: 'flex-end', minHeight: rf(22) + rh(32), paddingTop: rh(12) },
});

interface FormProps {
  /** Explains the form, above the fields. */
  intro?: ReactNode;
  children: ReactNode;
  button: string;
  onSubmit: () => void;
}

/** The error text, the fields, and the button that sends them. */
export const Form = ({ intro, children, button, onSubmit }: FormProps) => (
  <TrivonaView style={styles.form}>
    {intro}
    <TrivonaView style={styles.error}>
      <StoreError />
    </TrivonaView>
    {children}
    <SubmitButton text={button} onPress={onSubmit} />
  </TrivonaView>
);
