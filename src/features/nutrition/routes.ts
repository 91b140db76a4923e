import type { Program } from '../../api/records';

interface SettingsParams {
  from?: string;
  /** Opens the question about the number of meals and goes there. */
  scrollToSection?: boolean;
  goBack?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The choice between the two kinds of meal plans. With `goBack`, closing also leaves the screen below. */
      MealsSystem: { program?: Program; scrollToSection?: boolean; goBack?: boolean } | undefined;
      /** The questions one by one, before the first plan. */
      QuestionSystem: { mealProgram?: 'fixed'; program?: Program; goBack?: boolean } | undefined;
      /** The same questions later on, as settings. */
      QuestionsListSystem: SettingsParams | undefined;
      FreeQuestionsListSystem: SettingsParams | undefined;
      /** Opened only by links and notifications. */
      ExcludeFood: undefined;
    }
  }
}
