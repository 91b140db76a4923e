/*
 * Shows the question for the gender with two picture cards. It keeps no choice itself: the marked
 * card comes in as `gender`, and a tapped one goes out through `onChoose`, so the parent has to
 * pass the new value back.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { type Option, Selector } from '../Selector';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  step: { gap: rh(18) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'left' },
  picture: { width: rw(146), height: rw(146), marginVertical: rh(20) },
});

interface GenderStepProps {
  gender: string;
  onChoose: (gender: string) => void;
}

export function GenderStep({ gender, onChoose }: GenderStepProps) {
  // Built during render, so the texts are translated anew each time. The ids are the values that
  // the quiz stores and sends, not display texts.
  const options: Option<string>[] = [
    { id: 'male', text: translate('Quiz.male'), image: IMAGES.maleVector },
    { id: 'female', text: translate('Quiz.female'), image: IMAGES.femaleVector },
  ];
  // Used as the visible header and as the label of the selector, so both have the same words.
  const title = translate('Quiz.whatIsUrGender');
  return (
    <TrivonaView style={styles.step}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <Selector
        label={title}
        data={options}
        selectedId={gender}
        pictureStyle={styles.picture}
        onPress={onChoose}
      />
    </TrivonaView>
  );
}
