/*
 * Keeps the dishes offered in place of a meal and draws the popup that lists them. The caller
 * opens it through `changeMealBtn`. A pick leads to the details page of the picked dish, and
 * nothing in the plan changes here.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { MealElement } from '../../../api/records';
import { replacementParams } from './alternatives';
import { MealAlternatives } from './MealAlternatives';

interface Offer {
  alternatives: MealElement[];
  recipe: MealElement;
  mealName?: string;
}

/** Offers other dishes for a meal. The caller has to render `popup`. */
export function useAlternatives() {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(false);
  // Stays set after closing: only `show` turns false, so the popup remains mounted with its last
  // dishes until another offer replaces them.
  const [offer, setOffer] = useState<Offer>();

  const changeMealBtn = (alternatives: MealElement[], recipe: MealElement, mealName?: string) => {
    setOffer({ alternatives, recipe, mealName });
    setOpen(true);
  };
  const popup = offer && (
    <MealAlternatives
      show={isOpen}
      alternatives={offer.alternatives}
      onClose={() => setOpen(false)}
      onPick={(alternative) => {
        setOpen(false);
        navigation.navigate('MealDetails', replacementParams(offer.recipe, alternative, offer.mealName));
      }}
    />
  );
  return { changeMealBtn, popup };
}
