/*
 * Gives the gallery its common layout: a titled column, a row that wraps, and a small button. The
 * parts nest them, with Show inside Row inside Section, and keep the state of what a button opens
 * themselves.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NewResponsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView, typography } from '../../ui';

const { rf, rh, rw } = NewResponsive;
const text = typography();

/**
 * The sizes are computed once, when the module loads.
 */
const styles = StyleSheet.create({
  section: { gap: rw(8) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rw(8) },
  button: { paddingVertical: rh(6), paddingHorizontal: rw(10) },
  buttonText: { fontSize: rf(14) },
});

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <TrivonaView style={styles.section}>
    <TrivonaText style={[text.sectionTitle, text.alignStart]}>{title}</TrivonaText>
    {children}
  </TrivonaView>
);

/**
 * Wrapping lets a part pass as many children as it likes; those that don't fit go to the next
 * line.
 */
export const Row = ({ children }: { children: ReactNode }) => (
  <TrivonaView style={styles.row}>{children}</TrivonaView>
);

/** A button for what can't be on the page all the time, such as a popup. */
export const Show = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <TrivonaTouchableOpacity
    buttonType="tertiary"
    buttonEffect="default"
    buttonText={name}
    style={styles.button}
    textStyle={styles.buttonText}
    onPress={onPress}
  />
);
