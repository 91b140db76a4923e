import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '../../../../runtime/routes';
import { services } from '../../../../runtime/services';
import { runtime } from '../../../../runtime/values';
import { setInfo } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { resetTo } from '../../../../widgets/screen';
import { type Draft, lacksAnswers, openDraft, renewedBreakfast } from './draft';
import { saveDraft } from './saveDraft';

/** Long enough to read the banner. */
const PAUSE_MS = 2000;

type Popup = 'confirm' | 'lacksAnswers';

/** What the settings of the meal plan do: the page changes a draft, and a save has a new plan made from it. */
export function useNutritionSettings({ navigation }: ScreenProps<'QuestionsListSystem'>) {
  const [draft, setDraft] = useState(() => openDraft(State.getUserInfo()));
  const [popup, setPopup] = useState<Popup>();
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  /** Ends the wait for the new plan, and the pause before the way there. */
  const end = useRef<() => void>(undefined);

  useEffect(() => {
    const breakfast_ing = renewedBreakfast(State.getUserInfo());
    if (breakfast_ing) root.dispatch(setInfo({ use_new_nut_system: true, breakfast_ing }));
    return () => end.current?.();
  }, []);

  function leave(): void {
    setSaved(true);
    const timer = setTimeout(() => {
      if (!navigation.isFocused()) return;
      runtime.comingFrom = 'NutSettings';
      resetTo(navigation, 'Tabbed', { goTo: 'Nutrations' });
    }, PAUSE_MS);
    end.current = () => clearTimeout(timer);
  }

  function onSaveChoices(isForNextWeek = false): void {
    setPopup(undefined);
    setSaving(true);
    end.current?.();
    end.current = saveDraft(draft, isForNextWeek, (hasNewPlan) => {
      setSaving(false);
      if (hasNewPlan) leave();
    });
  }

  return {
    draft,
    change: (step: (before: Draft) => Draft) => setDraft(step),
    restart: () => setDraft(openDraft(State.getUserInfo())),
    popup,
    isSaving,
    isSaved,
    endBanner: () => setSaved(false),
    /** Asks when the new settings count, unless there are too few of them. */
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
