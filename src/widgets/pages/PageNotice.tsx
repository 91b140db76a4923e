import { StyleSheet } from 'react-native';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui/basics';
import { useAnnounced } from '../../ui/useAnnounced';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: rh(8),
    padding: rw(32),
    backgroundColor: COLORS.primary.white,
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
  button: { marginTop: rh(24) },
});

interface PageNoticeProps {
  title: string;
  text?: string;
  button?: string;
  onPress?: () => void;
}

/** A message instead of a page or screen that can't be shown here. */
export const PageNotice = ({ title, text, button, onPress }: PageNoticeProps) => (
  <TrivonaView {...useAnnounced(text ? `${title}\n${text}` : title)} style={styles.page}>
    <TrivonaText style={styles.title}>{title}</TrivonaText>
    {text && <TrivonaText style={styles.text}>{text}</TrivonaText>}
    {button && (
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={button}
        style={styles.button}
        onPress={onPress}
      />
    )}
  </TrivonaView>
);
