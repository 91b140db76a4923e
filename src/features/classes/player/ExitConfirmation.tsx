import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView, WindowTitle } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { gap: rh(8), paddingHorizontal: rw(12), paddingBottom: rh(12) },
  title: { ...letters('Bold', 17, '#383838'), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, '#666'), textAlign: 'center' },
  other: { color: '#666' },
});

/** Not in the style sheet: `ActionBtn` reads its height from a plain object. */
const BUTTON = { minHeight: 44, borderRadius: rw(8) };
const OTHER_BUTTON = { ...BUTTON, backgroundColor: '#f3f3f3' };

interface ExitConfirmationProps {
  onPressLater: () => void;
  onPressFinished: () => void;
}

/** Asks a user who leaves a class early whether they have finished it. */
export const ExitConfirmation = ({ onPressLater, onPressFinished }: ExitConfirmationProps) => (
  <TrivonaView style={styles.content}>
    <WindowTitle style={styles.title}>{translate('LiveClasses.backButton.title', true)}</WindowTitle>
    <TrivonaText style={styles.subTitle}>{translate('LiveClasses.backButton.subTitle', true)}</TrivonaText>
    <ActionBtn
      text={translate('LiveClasses.backButton.iWillTrainLater')}
      style={BUTTON}
      onPress={onPressLater}
    />
    <ActionBtn
      text={translate('LiveClasses.backButton.finished')}
      style={OTHER_BUTTON}
      textStyle={styles.other}
      onPress={onPressFinished}
    />
  </TrivonaView>
);
