import { useRef } from 'react';
import { programMatch, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { LeadingScreen } from '../../../store/state/continueProcess';
import type { NutritionProps } from './useNutrition';

/** Returns a function that opens the questions for the meal plan if the user hasn't answered them yet. */
export function useQuestionnaire(navigation: NutritionProps['navigation'], goBack: boolean): () => void {
  const isLeading = useRef(false);
  return async () => {
    if (isLeading.current || State.getNutrQuestionsAnsweredState()) return;
    isLeading.current = true;
    const navigate = ((...route: Parameters<typeof navigation.navigate>) => {
      // Finding a program first may take a while, and the user may have left meanwhile.
      if (navigation.isFocused()) navigation.navigate(...route);
    }) as LeadingScreen['navigation']['navigate'];
    const screen: LeadingScreen = {
      navigation: { navigate },
      programMatch: (info) => root.dispatch(programMatch(info)),
      updateUserInfo: (info) => root.dispatch(updateUserInfo(info)),
    };
    try {
      if (State.ApplyingFixedNutFlow()) await State.continueProcess(screen, 'MealsSystem', goBack);
      else await State.continueProcess(screen, 'QuestionSystem');
    } finally {
      isLeading.current = false;
    }
  };
}
