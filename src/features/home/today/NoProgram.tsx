/*
 * Draws a message with one button, both picked by `isLoaded`: a failed load can be tried again,
 * while a missing program leads to the list of trainers.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { paddingVertical: rh(80), paddingHorizontal: rw(24), gap: rh(24) },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
});

interface NoProgramProps {
  /** true if the program was loaded but there is none, false if loading has failed. */
  isLoaded: boolean;
  onRetry: () => void;
}

/** Shown instead of today's tasks if there is no program. */
export function NoProgram({ isLoaded, onRetry }: NoProgramProps) {
  const navigation = useNavigation();
  const chooseCoach = () => {
    // Read at the press, so that the list gets the current answers.
    const { gender, target, pref } = State.getUserInfo();
    navigation.navigate('Trainers', { answers: { gender, target, pref } });
  };
  // Text, label and handler are chosen as one tuple so that they always belong together. With
  // `isLoaded` false, for example, the button says to try again and calls `onRetry`.
  const [text, button, onPress] = isLoaded
    ? [translate('home.noProgram'), translate('Prepare.Program.Not.Found.Trainers.List'), chooseCoach]
    : [translate('home.notLoaded', true), translate('navigation.tryAgain', true), onRetry];
  return (
    <TrivonaView style={styles.root}>
      <TrivonaText style={styles.text}>{text}</TrivonaText>
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={button}
        onPress={onPress}
      />
    </TrivonaView>
  );
}
