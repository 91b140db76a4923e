import { useEffect, useRef } from 'react';
import type { NutritionChoice } from '../../../../api/records';
import { sameId } from '../../../../runtime/sameId';
import { quietly } from '../../../../store/actions/protocol';
import { useSecondTap } from '../../../../ui/windows/useSecondTap';
import { Choice } from './Choice';

/** Time for the list to get its layout, so that nothing moves when the default is picked. */
const DEFAULT_PICK_MS = 50;

export interface BubblesProps {
  choices: readonly NutritionChoice[];
  selectedChoices: readonly NutritionChoice[];
  onChoose: (choice: NutritionChoice) => void;
  /** The kind of meal plan whose ingredients are picked. Without it, the picked foods are excluded. */
  mealType?: string;
}

interface ChoicesListProps extends BubblesProps {
  choices_type?: string;
}

/**
 * The answers to one question, without a container. If nothing is picked at first, the choice marked as `default` is.
 * Each question needs its own instance: the default is only picked on mounting, and a double tap on the button before
 * must not pick anything.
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
