/*
 * Puts a header with save and close buttons above date wheels, and leaves the chosen date and the
 * limits to the parent.
 */
import { StyleSheet } from 'react-native';
import { COLORS, DatePickerContainer, Responsive, TrivonaView } from '../../../ui';
import { PickerHeader } from '../PickerHeader';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { padding: rw(16), paddingBottom: rh(24), gap: rh(16), backgroundColor: COLORS.primary.white },
});

interface TimePopupProps {
  title: string;
  mode: 'time' | 'datetime';
  date?: Date;
  min: Date;
  max: Date;
  onDateChange: (date: Date) => void;
  onSave: () => void;
  onClose: () => void;
}

/**
 * Whatever isn't for the header goes to the wheels unchanged, so a new prop in the interface
 * reaches them too.
 */
export const TimePopup = ({ title, onSave, onClose, ...wheels }: TimePopupProps) => (
  <TrivonaView style={styles.content}>
    <PickerHeader title={title} onSave={onSave} onClose={onClose} />
    <DatePickerContainer {...wheels} />
  </TrivonaView>
);
