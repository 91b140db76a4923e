import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, DatePickerContainer, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { padding: rw(16), paddingBottom: rh(24), gap: rh(16), backgroundColor: COLORS.primary.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  title: { ...letters('Bold', 16, COLORS.text.t900), flex: 1, textAlign: 'center' },
  save: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: rw(18),
    borderRadius: 20,
    backgroundColor: COLORS.primary.orange,
  },
  saveText: letters('Bold', 14, COLORS.primary.white),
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

/** Asks for the time of one reminder. */
export const TimePopup = ({ title, onSave, onClose, ...wheels }: TimePopupProps) => (
  <TrivonaView style={styles.content}>
    <TrivonaView style={styles.header}>
      <FadingButton accessibilityLabel={translate('screen.close')} style={styles.close} onPress={onClose}>
        <SVG.CloseIconSVG width={rw(20)} height={rw(20)} />
      </FadingButton>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <FadingButton style={styles.save} onPress={onSave}>
        <TrivonaText style={styles.saveText}>{translate('Profile.NS.popup.buttons.save')}</TrivonaText>
      </FadingButton>
    </TrivonaView>
    <DatePickerContainer {...wheels} />
  </TrivonaView>
);
