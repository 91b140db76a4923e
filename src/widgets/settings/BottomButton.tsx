import { StyleSheet } from 'react-native';
import { ActionBtn, COLORS, Responsive, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;
const HEIGHT = 52;

/** What the button covers of the page's end. */
export const BOTTOM_BUTTON_ROOM = HEIGHT + 2 * rh(16);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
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

/** The button that lies over a page's lower edge. */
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
