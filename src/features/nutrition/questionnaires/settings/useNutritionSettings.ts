import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../../../runtime/routes';
import { services } from '../../../../runtime/services';
import { runtime } from '../../../../runtime/values';
import { setInfo } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import type { RootState } from '../../../../store/types';
import { resetTo } from '../../../../widgets/screen';
import { renewedBreakfast } from '../rules';
import { type Draft, lacksAnswers, openDraft } from './draft';
import { saveDraft } from './saveDraft';

/** Time to read the banner before the page changes. */
const PAUSE_MS = 2000;

type Popup = 'confirm' | 'lacksAnswers';

/** The page changes a draft. When that is saved, the service makes a new plan from it. */
export function useNutritionSettings({ navigation }: ScreenProps<'QuestionsListSystem'>) {
  const [draft, setDraft] = useState(() => openDraft(State.getUserInfo()));
  const [popup, setPopup] = useState<Popup>();
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isPlanDue = useSelector(({ appState }: RootState) => Boolean(appState.isMealPlanDue));

  useEffect(() => {
    const breakfast_ing = renewedBreakfast(State.getUserInfo());
    if (breakfast_ing) root.dispatch(setInfo({ use_new_nut_system: true, breakfast_ing }));
  }, []);

  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => {
      if (!navigation.isFocused()) return;
      runtime.comingFrom = 'NutSettings';
      resetTo(navigation, 'Tabbed', { goTo: 'Nutrations' });
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, navigation]);

  async function onSaveChoices(isForNextWeek = false): Promise<void> {
    setPopup(undefined);
    setLeaving(false);
    setSaving(true);
    const hasNewPlan = await saveDraft(draft, isForNextWeek);
    setSaving(false);
    setSaved(hasNewPlan);
    setLeaving(hasNewPlan);
  }

  return {
    draft,
    change: (step: (before: Draft) => Draft) => setDraft(step),
    restart: () => setDraft(openDraft(State.getUserInfo())),
    popup,
    isSaving,
    isSaved,
    /** Saved settings can be saved again as long as no plan was made from them. */
    canSave: !isSaved && (draft.isChanged || (isPlanDue && !draft.hasOnlyCheeses)),
    endBanner: () => setSaved(false),
    /** Asks from when on the new settings apply, or says that there are too few answers. */
    save(): void {
      if (!State.getNetworkState().isConnected) return;
      setPopup(State.ApplyingFixedNutFlow() && lacksAnswers(draft) ? 'lacksAnswers' : 'confirm');
    },
    closePopup(): void {
      if (popup === 'confirm') services.FacebookManager.event('closechangemealsconfirmation');
      setPopup(undefined);
    },
    onSaveChoices,
  };
}
export type NutritionSettings = ReturnType<typeof useNutritionSettings>;
