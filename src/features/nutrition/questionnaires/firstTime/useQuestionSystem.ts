/*
 * Holds the state of the questionnaire for its screen and carries out its end. Presses pass
 * through the pure functions `choose` and `goOn`, which turn one `Progress` into the next. At the
 * end the answers are sent, and only after the service has accepted them is the user marked as
 * having answered, the new plan requested and the questionnaire left. After a refusal the
 * `Progress` is untouched, so the same answers can be sent again.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { getParam } from '../../../../helpers/routeParams';
import type { ScreenProps } from '../../../../runtime/routes';
import { services } from '../../../../runtime/services';
import { hideRedDot, nutrQuestionAnswered, saveMealAnswers, setInfo } from '../../../../store/actions';
import { failures } from '../../../../store/failures';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { rememberUser } from '../../../../store/state/rememberUser';
import { tellFailure } from '../../../../store/tellFailure';
import { useBackKey } from '../../../../ui';
import type { MealProgram } from '../../../../widgets/inputs';
import { goBack as leave, resetTo } from '../../../../widgets/screen';
import { loadNewMeals } from '../loadNewMeals';
import { questionsOf } from '../rules';
import { answersToSave, begin, choose, goOn, type Progress } from './steps';

function save(progress: Progress): Promise<boolean> {
  services.FacebookManager.event('Preparenutriprog');
  // The kind of plan isn't among the answers of the questionnaire, so it is taken from the
  // profile.
  const { meal_program_type } = State.getUserInfo();
  const saving = root.dispatch(saveMealAnswers({ meal_program_type, ...answersToSave(progress) }));
  // Until the service has the answers, the user counts as not having answered, even after a restart. Otherwise a user
  // whose answers were lost would never be asked again and never get a plan.
  root.dispatch(setInfo({ use_new_nut_system: false, answer_nut_system: false }));
  return saving;
}

/** Nothing is saved before the end of the questionnaire. */
export function useQuestionSystem(props: ScreenProps<'QuestionSystem'>) {
  const { navigation } = props;
  const [program] = useState<MealProgram>(() =>
    getParam(props, 'mealProgram') === 'fixed' ? 'fixed' : 'diverse',
  );
  // Serves as the initial state and as the updater in `restart`, so it reads the store's questions
  // and profile at the moment it runs.
  const start = () => begin(program, questionsOf(program, 'hide_in_nutr'), State.getUserInfo());
  const [progress, setProgress] = useState(start);
  const [isSaving, setSaving] = useState(false);

  function goBack(): void {
    if (props.route.params?.goBack) leave(navigation);
    else navigation.navigate(State.ApplyingFixedNutFlow() ? 'MealsSystem' : 'Landing');
  }
  useBackKey(() => {
    goBack();
    return true;
  });

  async function makeMyNutrProgram(): Promise<void> {
    if (isSaving || !State.checkForNetwork()) return;
    // Taken before the wait: if the user has changed by the time the save ends, nothing more is
    // shown or marked.
    const isSameUser = rememberUser();
    setSaving(true);
    const isSaved = await save(progress);
    if (!isSameUser()) return;
    setSaving(false);
    if (!isSaved) {
      tellFailure(failures.tryAgain);
      return;
    }
    // Not awaited, so the user can leave while the plan is still loading.
    void loadNewMeals('qs_nutrigoalchange', isSameUser);
    root.dispatch(nutrQuestionAnswered());
    root.dispatch(hideRedDot());
    // A user who went to another screen during the save stays there.
    if (navigation.isFocused()) resetTo(navigation, 'Tabbed');
  }

  return {
    progress,
    isSaving,
    goBack,
    makeMyNutrProgram,
    restart: () => setProgress(start),
    onChoose: (choice: Parameters<typeof choose>[1]) => setProgress((before) => choose(before, choice)),
    nextQuestion: () => {
      LayoutAnimation.easeInEaseOut();
      setProgress(goOn);
    },
  };
}
