/*
 * Groups settings under an optional heading, which can carry the membership logo.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * `flexShrink` makes a long title wrap, so that the logo beside it keeps its full width.
 */
const styles = StyleSheet.create({
  section: { gap: rh(10), marginTop: rh(24), paddingHorizontal: rw(16) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  title: { ...letters('Bold', 17, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  // Lines the logo up with the rows, because the drawing has margins of its own.
  logo: { marginEnd: -8 },
});

interface SettingsSectionProps {
  /**
   * Without a title the whole heading row is left out, and the logo with it, even if `isLocked` is
   * set.
   */
  title?: string;
  /** Marks the section as part of a membership. */
  isLocked?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/**
 * `isLocked` only adds the logo. It isn't passed on to the children, so each row has to be locked
 * by itself.
 */
export const SettingsSection = ({ title, isLocked, onLayout, children }: SettingsSectionProps) => (
  <TrivonaView style={styles.section} onLayout={onLayout}>
    {title !== undefined && (
      <TrivonaView style={styles.head}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {title}
        </TrivonaText>
        {isLocked && (
          <TrivonaView style={styles.logo}>
            <SVG.TrivonaPlusLogoSVG width={83} height={24} />
          </TrivonaView>
        )}
      </TrivonaView>
    )}
    {children}
  </TrivonaView>
);
