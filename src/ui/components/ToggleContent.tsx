/*
 * Shows a text cut to `limit` characters with a button under it that switches between the cut and
 * the whole text. One boolean drives the text, the icon, the label and the expanded state for
 * screen readers, so they can't disagree.
 */
import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { translate } from '../../i18n';
import { AppColors } from '../AppColors';
import { IMAGES } from '../assets/IMAGES';
import { rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

const GREY = AppColors.dimGray;

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  text: { ...letters('SemiBold', 11, GREY), lineHeight: 24, textAlign: 'center' },
  toggle: {
    minWidth: rw(48),
    minHeight: rw(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(6),
  },
  sign: { width: rw(12), height: rw(12) },
  label: letters('SemiBold', 10, GREY),
});

interface ToggleContentProps {
  content?: string | null;
  /** How many characters show at first. */
  limit?: number;
}

/** The beginning of a long text, and all of it on a press. */
export const ToggleContent = memo(({ content, limit = 200 }: ToggleContentProps) => {
  // Has to stay above the early return: React needs the same hooks in each render, even if
  // `content` arrives later.
  const [isWhole, setWhole] = useState(false);
  const text = content?.trim();
  // Null, undefined, empty and blank content all end here, so no button appears without a text.
  if (!text) return null;
  // Names what the next press does, not the present state: "less" while the whole text shows.
  const end = translate(isWhole ? 'less.text' : 'more.text');
  return (
    <TrivonaView style={styles.root}>
      <TrivonaText style={styles.text}>{isWhole ? text : `${text.slice(0, limit)}...`}</TrivonaText>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isWhole}
        onPress={() => setWhole(!isWhole)}
        style={styles.toggle}
      >
        <TrivonaImage
          source={isWhole ? IMAGES.hideMore : IMAGES.showMore}
          resizeMode="contain"
          style={styles.sign}
        />
        <TrivonaText style={styles.label}>{`${translate('show.text')} ${end}`}</TrivonaText>
      </TouchableOpacity>
    </TrivonaView>
  );
});
