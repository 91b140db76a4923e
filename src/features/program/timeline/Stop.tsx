/*
 * Draws one row of the timeline: a coloured square and, beside it, a header with the title and
 * whatever children the caller adds. `isDone` picks the square's colour and that of a number in
 * it, while `isDimmed` fades the header alone. A sign that is an object, such as an element, is
 * rendered as it stands; a string or number is wrapped in a text, since React Native can't show
 * bare strings in a view.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { AHEAD, DONE } from './progress';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  stop: { flexDirection: 'row', alignItems: 'center', gap: rw(18), marginBottom: rh(12) },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(32),
    height: rw(32),
    borderRadius: rw(5),
  },
  // White can't be read on the grey.
  number: letters('Bold', 16, '#6d6d6d'),
  numberDone: { color: 'white' },
  header: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 14, '#383838'), ...typography().alignStart, flexShrink: 1 },
  dimmed: { opacity: 0.5 },
});

interface StopProps {
  /** In the square: a number, or a picture. */
  sign?: ReactNode;
  title?: string;
  /**
   * Left out, it counts as not done: grey square, grey number.
   */
  isDone?: boolean;
  isDimmed: boolean;
  /** Beside the title. */
  children?: ReactNode;
}

/** A square on the rail, with its title. */
export const Stop = ({ sign, title, isDone, isDimmed, children }: StopProps) => (
  <TrivonaView style={styles.stop}>
    <TrivonaView style={[styles.square, { backgroundColor: isDone ? DONE : AHEAD }]}>
      {typeof sign === 'object' ? (
        sign
      ) : (
        <TrivonaText style={[styles.number, isDone && styles.numberDone]}>{sign}</TrivonaText>
      )}
    </TrivonaView>
    <TrivonaView style={[styles.header, isDimmed && styles.dimmed]}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      {children}
    </TrivonaView>
  </TrivonaView>
);
