/*
 * Shows the answers to one question of the first questionnaire. The kind of question decides the
 * layout and whether one answer or several can be picked; the picks come from the caller's
 * progress and go back through `onChoose`. Questions with several picks also get warnings, which
 * are worked out anew from the picks on each render.
 */
import { StyleSheet } from 'react-native';
import type { NutritionChoice, NutritionQuestion } from '../../../../api/records';
import { missingIn } from '../../../../helpers/foods';
import { translate } from '../../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { speakToUser } from '../../../../widgets/questions';
import { ChoicesList } from '../bubbles/ChoicesList';
import { ExcludeFoodWarning } from '../bubbles/ExcludeFoodWarning';
import { MANY, offeredChoices, takesMany } from '../rules';
import { answerIn, type Progress, shownFoods } from './steps';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  cards: { gap: rh(12) },
  pictures: { flexDirection: 'row', justifyContent: 'space-between' },
  bubbles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: rw(8) },
  message: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'left', marginBottom: rh(12) },
  warnings: { gap: rh(8), marginTop: rh(20) },
});

function Warnings({ program, picked }: { program: Progress['program']; picked: NutritionChoice[] }) {
  // Only the fixed program is checked for missing foods. The values are turned into texts first,
  // because ids may be numbers or texts. The result picks one of the two messages at most, but the
  // warning about too many picks can appear beside it.
  const missing = program === 'fixed' ? missingIn(picked.map(({ value }) => String(value))) : undefined;
  return (
    <TrivonaView style={styles.warnings}>
      {picked.length >= MANY && <ExcludeFoodWarning />}
      {missing === 'more' && <ExcludeFoodWarning message={translate('chat.meals.limit.text', true)} />}
      {missing === 'otherThanCheese' && (
        <ExcludeFoodWarning message={translate('cheese.meal.warning.text')} />
      )}
    </TrivonaView>
  );
}

interface AnswersProps {
  /**
   * The caller has to mount a new instance for each question: `ChoicesList` gets no key here and
   * picks its default only on mounting.
   */
  question: NutritionQuestion;
  progress: Progress;
  onChoose: (choice: NutritionChoice) => void;
}

/** The choices for a question, and warnings about the picked ones. */
export function Answers({ question, progress, onChoose }: AnswersProps) {
  const { program, chosen } = progress;
  const isMany = takesMany(question);
  // `ChoicesList` expects a list in both cases. A single answer is wrapped in one, and an empty
  // list means that nothing is picked yet, which lets the default be picked.
  const picked = isMany ? shownFoods(progress) : chosen ? [chosen] : [];
  const hasPictures = question.choices_type === 'images';
  // Several picks take precedence over pictures: such a question is laid out as bubbles even if
  // its choices are images.
  const layout = isMany ? styles.bubbles : hasPictures ? styles.pictures : styles.cards;
  return (
    <>
      {hasPictures && <TrivonaText style={styles.message}>{speakToUser(question.message)}</TrivonaText>}
      <TrivonaView role={isMany ? 'group' : 'radiogroup'} style={layout}>
        <ChoicesList
          choices={offeredChoices(question, answerIn(progress))}
          selectedChoices={picked}
          choices_type={question.choices_type}
          mealType={program === 'fixed' ? program : ''}
          onChoose={onChoose}
        />
      </TrivonaView>
      {isMany && <Warnings program={program} picked={picked} />}
    </>
  );
}
