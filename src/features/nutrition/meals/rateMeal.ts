/*
 * Takes the answer to a finished meal's question, sends it as a rating, closes the question in the
 * same recorded step and reports the answer as an analytics event.
 */
import { services } from '../../../runtime/services';
import { sendRating } from '../../../services/mealRatings';
import { recordTogether } from '../../../store/recordTogether';
import { State } from '../../../store/state';
import type { MarkedMeal } from '../../../store/types';
import type { Feeling } from '../../../widgets/popups/FacesPopup';

/** Sends how the user liked a finished meal. */
export function rateMeal(feeling: Feeling, { name, day, week, isLast, question }: MarkedMeal): void {
  const { id: sub_id = 0, program_id = 0 } = State.getDefaultSub();
  const { recipe_id, meal } = question ?? {};
  // A meal that isn't marked as the last one sends an empty object here, so its rating carries no
  // day, week or plan ids.
  const gamification = isLast ? { type: 'Meal', day, week, sub_id, program_id } : {};
  recordTogether(() => {
    void sendRating(feeling, { gamification, recipe_id });
    State.closeMealQuestion();
  });
  services.FacebookManager.event('Dailynutrievaluation', {
    enjoyment: feeling,
    meal,
    recipe: name,
    recipe_id,
    day,
    week,
  });
}
