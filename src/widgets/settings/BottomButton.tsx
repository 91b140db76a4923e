import { StyleSheet } from 'react-native';
import { ActionBtn, COLORS, Responsive, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;
const HEIGHT = 52;

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
    backgroundColor: COLORS.primary.white,
  },
  wide: { width: '100%' },
});

interface BottomButtonProps {
  text: string;
  isOn: boolean;
  onPress: () => void;
}

/**
 * The button below a page that scrolls. It doesn't cover the page: phones scroll the focused field to the edge of the
 * page, where it would be hidden under the button.
 */
export const BottomButton = ({ text, isOn, onPress }: BottomButtonProps) => (
  <TrivonaView style={styles.bar}>
    <ActionBtn
      native
      negative={!isOn}
      disabled={!isOn}
      text={text}
      style={{ height: HEIGHT }}
      containerStyle={styles.wide}
      onPress={onPress}
    />
  </TrivonaView>
);
