/*
 * Asks for the user's goal with cards whose wording and pictures depend on the gender. Goals
 * travel as lists, though a press here gives a list of one. The press marks the card, hands the
 * list to the parent and then asks it to continue. The cards and goalNames read old goals through
 * the same helper, so both show them alike.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { State } from '../../store/state';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { ChoiceCard } from './ChoiceCard';
import { Choices } from './Choices';
import { useGivenValue } from './useGivenValue';

interface Goal {
  title: TextKey;
  text: TextKey;
  icon: IconKey;
  /**
   * Handed to the callbacks and compared with the user's goals, so it isn't translated.
   */
  value: string;
}

/**
 * Both lists use the same two values, so a goal still finds its card if the gender changes.
 */
const GOALS: Record<'male' | 'female', Goal[]> = {
  male: [
    { title: 'Quiz.goals.0.title', text: 'Quiz.goals.0.desc', icon: 'LoseFatNewSVG', value: 'Losing Fat' },
    {
      title: 'Quiz.goals.1.title',
      text: 'Quiz.goals.3.desc',
      icon: 'ArmLiftingNewSVG',
      value: 'Build Muscle',
    },
  ],
  female: [
    { title: 'Quiz.goals.0.title', text: 'Quiz.goals.2.desc', icon: 'LoseFatNewSVG', value: 'Losing Fat' },
    {
      title: 'Quiz.goals.3.title',
      text: 'Quiz.goals.3.desc',
      icon: 'FemaleReduceBody',
      value: 'Build Muscle',
    },
  ],
};

/** Older programs may have a goal that is no longer offered. It is shown as losing fat. */
const offered = (goals: string[]) =>
  goals.length === 1 && goals[0] === 'Performance' ? ['Losing Fat'] : goals;

/**
 * An empty argument falls back to the stored gender; whatever isn't 'male' counts as female.
 */
const genderOf = (given?: string) => ((given || State.getUserGender()) === 'male' ? 'male' : 'female');

/** The names of the user's goals, as on the cards. */
export const goalNames = (goals?: string[] | null): string[] =>
  GOALS[genderOf()]
    .filter(({ value }) => offered(goals ?? []).includes(value))
    .map(({ title }) => translate(title));

/** The question, as asked of a man or a woman. */
export const goalQuestion = (gender?: string): string =>
  translate(`NewQuiz.chooseYourGoal.${genderOf(gender)}`);

interface QuizUserTargetProps {
  /**
   * A lone 'Performance' marks the card for losing fat. Next to 'Build Muscle' it is left as it
   * is, so only the muscle card is marked. Null marks none.
   */
  userTargets?: string[] | null;
  setUserTargets?: (goals: string[]) => void;
  /** Called right after `setUserTargets`: there is no button to continue. */
  onPressContinue?: (goals: string[]) => void;
  userGender?: string;
  withTitle?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

export function QuizUserTarget(props: QuizUserTargetProps) {
  const { userTargets, withTitle = false } = props;
  // Worked out once for both the cards and the question, so that they can't differ.
  const gender = genderOf(props.userGender);
  const [chosen, setChosen] = useGivenValue(userTargets);

  function choose(value: string): void {
    // Replaces the earlier goals instead of adding to them.
    const goals = [value];
    setChosen(goals);
    props.setUserTargets?.(goals);
    props.onPressContinue?.(goals);
  }

  return (
    <Choices title={withTitle ? goalQuestion(gender) : undefined}>
      {GOALS[gender].map(({ title, text, icon, value }) => (
        <ChoiceCard
          key={value}
          title={translate(title)}
          text={translate(text)}
          Icon={SVG[icon]}
          isChosen={offered(chosen ?? []).includes(value)}
          style={props.itemContainerStyle}
          onPress={() => choose(value)}
        />
      ))}
    </Choices>
  );
}
