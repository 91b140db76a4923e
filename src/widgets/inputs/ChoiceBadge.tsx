/*
 * Draws a small label in white letters on a rounded, coloured ground.
 */
import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rw } = Responsive;

/**
 * `pale` comes after `badge` in the style list, so it replaces only the orange ground; at an
 * opacity of 0.2 the card behind shows through.
 */
const styles = StyleSheet.create({
  badge: { paddingHorizontal: rw(8), borderRadius: rw(4), backgroundColor: AppColors.pumpkinOrange },
  pale: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  text: letters('SemiBold', 11, AppColors.fullwhite),
});

/** A short recommendation beside a choice. `isPale` is for orange cards. */
export const ChoiceBadge = ({ text, isPale = false }: { text?: string; isPale?: boolean }) => (
  <TrivonaView style={[styles.badge, isPale && styles.pale]}>
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </TrivonaView>
);
