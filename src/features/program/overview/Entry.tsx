/*
 * Lays out an icon beside a title and an optional description. The column of words takes the width
 * that the icon leaves, so long texts wrap there instead of pushing past the edge. The caller says
 * which entry is the last, since an entry doesn't know its neighbours.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignSelf: 'stretch', gap: rw(12) },
  separated: { marginBottom: 16, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: '#EEEEEE' },
  words: { flex: 1, gap: rh(4) },
  title: { ...letters('Bold', 16, '#1C1C1C'), ...text.alignStart },
  description: { ...letters('Regular', 14, '#515151'), ...text.alignStart },
});

interface EntryProps {
  icon: ReactNode;
  title: string;
  /**
   * An empty text counts as absent. The check turns it into false first, because React Native
   * doesn't accept a bare string as the child of a view.
   */
  description?: string;
  /** No line follows it. */
  isLast: boolean;
}

/** One point of a section: an icon, and what it stands for. */
export const Entry = ({ icon, title, description, isLast }: EntryProps) => (
  <TrivonaView style={[styles.entry, !isLast && styles.separated]}>
    {icon}
    <TrivonaView style={styles.words}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      {Boolean(description) && <TrivonaText style={styles.description}>{description}</TrivonaText>}
    </TrivonaView>
  </TrivonaView>
);
