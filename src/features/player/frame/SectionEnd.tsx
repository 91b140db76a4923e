/*
 * Draws the page that `MainFinished` and `WarmupFinished` share: a picture, a success icon and two
 * lines of text over a dark ground. It keeps no state and handles no touches itself; the callers
 * decide when it shows and what a touch does.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * `root` grows with `flex: 1`, so the parent must have a height of its own. `picture` lies outside
 * the flow and is drawn first, which puts it behind the words.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'rgba(0, 0, 0, .8)' },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rh(12), padding: rw(24) },
  done: { ...letters('SemiBold', 20, '#fff'), textAlign: 'center', marginTop: rh(12) },
  ahead: { ...letters('Bold', 32, '#fff'), textAlign: 'center', marginBottom: rh(24) },
});

interface SectionEndProps {
  done: string;
  ahead: string;
  /**
   * Placed under the two lines in the same centred column: a button in one caller, a hint in the
   * other.
   */
  children?: ReactNode;
}

/** Shown when a section of the workout is done and the next one begins. */
export const SectionEnd = ({ done, ahead, children }: SectionEndProps) => (
  <TrivonaView style={styles.root}>
    <TrivonaImage source={IMAGES.transitionBg} resizeMode="stretch" style={styles.picture} />
    <TrivonaView style={styles.middle}>
      <SVG.SuccessIconSVG width={rw(100)} height={rw(100)} />
      <TrivonaText style={styles.done}>{done}</TrivonaText>
      <TrivonaText style={styles.ahead}>{ahead}</TrivonaText>
      {children}
    </TrivonaView>
  </TrivonaView>
);
