import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rw } from '../Responsive';
import { Window } from './Window';

const styles = StyleSheet.create({
  window: { justifyContent: 'center' },
  card: { margin: rw(16), padding: rw(24), borderRadius: rw(25), backgroundColor: '#fff' },
});

interface CenteredPopupProps {
  visible?: boolean;
  /** Called by the back key; a touch beside the card does nothing. */
  togglePopup?: () => void;
  /** The name for screen readers. */
  label: string;
  children?: ReactNode;
}

export const CenteredPopup = ({ visible, togglePopup, label, children }: CenteredPopupProps) =>
  visible && (
    <Window label={label} backdrop="rgba(0, 0, 0, .6)" style={styles.window} onBackKey={togglePopup}>
      <View style={styles.card}>{children}</View>
    </Window>
  );
