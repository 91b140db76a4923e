/*
 * Draws one answer to a question in the form that suits it: a bubble for foods, or else a card
 * with or without a picture.
 */
import { memo } from 'react';
import type { NutritionChoice } from '../../../../api/records';
import { Bubble } from '../../../../widgets/inputs';
import { PictureCard } from './PictureCard';
import { TextCard } from './TextCard';

interface ChoiceProps {
  choice: NutritionChoice;
  selected: boolean;
  choices_type?: string;
  mealType?: string;
  onChoose: (choice: NutritionChoice) => void;
}

export const Choice = memo(({ choice, selected, choices_type, mealType, onChoose }: ChoiceProps) => {
  const choose = () => onChoose(choice);
  // An empty `mealType` counts like a missing one: the bubble is then drawn with `isWanted` false.
  if (choices_type === 'bubbles_exclude')
    return <Bubble text={choice.title} isPicked={selected} isWanted={Boolean(mealType)} onPress={choose} />;
  const Card = choice.image ? PictureCard : TextCard;
  return <Card choice={choice} isChosen={selected} onPress={choose} />;
});
