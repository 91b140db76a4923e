/*
 * Fills the place of the day's program with one of three states, chosen by `isLoaded`: a spinner
 * while it is undefined, a retry button when it is false, and a way to the trainers when it is
 * true.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaLoading,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui';

const { rh } = Responsive;

const styles = StyleSheet.create({
  root: { paddingVertical: rh(80), gap: rh(24) },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
});

interface NoProgramProps {
  /** Undefined while it loads. */
  isLoaded?: boolean;
  /**
   * Called only from the state after a failed load; the caller sets `isLoaded` back to undefined
   * to bring the spinner.
   */
  onRetry: () => void;
}

/** In place of the day: the program is still loading, wasn't loaded, or the user has none. */
export function NoProgram({ isLoaded, onRetry }: NoProgramProps) {
  const navigation = useNavigation();
  // Reads the user's answers at the press, not while rendering, so the trainers' screen gets the
  // latest ones.
  const chooseCoach = () => {
    const { gender, target, pref } = State.getUserInfo();
    navigation.navigate('Trainers', { answers: { gender, target, pref } });
  };

  // Must compare with undefined: a plain falsy check would also catch `false` and show the spinner
  // forever after a failed load.
  if (isLoaded === undefined)
    return (
      <TrivonaView style={styles.root}>
        <TrivonaLoading size="large" color={COLORS.primary.orange} />
      </TrivonaView>
    );
  // Loaded, yet the caller has no day to show, means that there is no program, so trying again
  // wouldn't help and the button leads to the coaches.
  const [text, button, onPress] = isLoaded
    ? [translate('start.noProgram'), translate('Prepare.Program.Not.Found.Trainers.List'), chooseCoach]
    : [translate('start.notLoaded', true), translate('navigation.tryAgain', true), onRetry];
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
