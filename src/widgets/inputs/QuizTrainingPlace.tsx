/*
 * Asks where the user trains and takes a press on a card as the final answer. The press marks the
 * card, reports the place and then asks the parent to continue. The exported functions give the
 * same wording for use outside the cards.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import { SVG } from '../../ui/assets/SVG';
import { ChoiceCard } from './ChoiceCard';
import { Choices } from './Choices';
import { useGivenValue } from './useGivenValue';

/**
 * The constant types keep the values literal, so that the text keys built from them can be
 * checked.
 */
const PLACES = [
  { value: 'home', Icon: SVG.HouseNew },
  { value: 'gym', Icon: SVG.GymNew },
] as const;

/** The name of a place as on its card. Undefined for a place that isn't offered. */
export function placeName(place?: string): string | undefined {
  // Looked up first, so that a text key is built only from a listed place.
  const offered = PLACES.find(({ value }) => value === place);
  return offered && translate(`NewQuiz.chooseYourPlace.${offered.value}.text`);
}

/** The question, as asked of a man or a woman. */
export function placeQuestion(gender?: string): string {
  // An empty gender falls back to the stored one. Whatever isn't 'male' then gets the female
  // wording, also a missing gender.
  const form = (gender || State.getUserGender()) === 'male' ? 'male' : 'female';
  return translate(`NewQuiz.chooseYourPlace.Title.${form}`);
}

interface QuizTrainingPlaceProps {
  userPlace?: string;
  setUserPlace?: (place: string) => void;
  /** Called right after `setUserPlace`: there is no button to continue. */
  onPressContinue?: (place: string) => void;
  userGender?: string;
  withTitle?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

export function QuizTrainingPlace(props: QuizTrainingPlaceProps) {
  const { userPlace, withTitle = false } = props;
  const [chosen, setChosen] = useGivenValue(userPlace);

  // The order matters to the parent: it learns the place before it is asked to move on.
  function choose(place: string): void {
    setChosen(place);
    props.setUserPlace?.(place);
    props.onPressContinue?.(place);
  }

  return (
    <Choices title={withTitle ? placeQuestion(props.userGender) : undefined}>
      {PLACES.map(({ value, Icon }) => (
        <ChoiceCard
          key={value}
          title={translate(`NewQuiz.chooseYourPlace.${value}.text`)}
          text={translate(`NewQuiz.chooseYourPlace.${value}.subText`)}
          Icon={Icon}
          isChosen={value === chosen}
          style={props.itemContainerStyle}
          onPress={() => choose(value)}
        />
      ))}
    </Choices>
  );
}
