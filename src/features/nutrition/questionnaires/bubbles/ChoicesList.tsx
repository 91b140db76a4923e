import { useEffect, useRef } from 'react';
import type { NutritionChoice } from '../../../../api/records';
import { sameId } from '../../../../runtime/sameId';
import { quietly } from '../../../../store/actions/protocol';
import { useSecondTap } from '../../../../ui/windows/useSecondTap';
import { Choice } from './Choice';

/** The picks must not move while the list is being laid out. */
const DEFAULT_PICK_MS = 50;

export interface BubblesProps {
  choices: readonly NutritionChoice[];
  selectedChoices: readonly NutritionChoice[];
  onChoose: (choice: NutritionChoice) => void;
  /** The kind of meal plan whose ingredients are picked; without one, foods are left out. */
  mealType?: string;
}

interface ChoicesListProps extends BubblesProps {
  choices_type?: string;
}

/**
 * The answers to one question, without a frame of their own. Where nothing is picked when they first show, a choice
 * marked as the usual one is. Each question needs a list of its own: for that, and so that no double tap on what led
 * here picks something.
 */
export function ChoicesList({ choices_type, mealType, ...props }: ChoicesListProps) {
  const { choices, selectedChoices, onChoose } = props;
  const isSecondTap = useSecondTap();
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => {
    if (latest.current.selectedChoices?.length) return undefined;
    const timer = setTimeout(() => {
      const usual = latest.current.choices.find((choice) => choice.default);
      if (usual) quietly(() => latest.current.onChoose(usual));
    }, DEFAULT_PICK_MS);
    return () => clearTimeout(timer);
  }, []);

  const isPicked = (choice: NutritionChoice) =>
    selectedChoices.some((picked) =>
      choices_type === 'bubbles_exclude'
        ? sameId(picked.value, choice.value)
        : picked.title === choice.title && picked.desc === choice.desc,
    );
  return choices.map((choice) => (
    <Choice
      key={choice.value}
      choice={choice}
      selected={isPicked(choice)}
      choices_type={choices_type}
      mealType={mealType}
      onChoose={(picked) => isSecondTap() || onChoose(picked)}
    />
  ));
}
