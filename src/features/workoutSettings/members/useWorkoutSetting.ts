/*
 * Holds the state behind the members' settings: a draft, the open popup and the progress of a
 * rebuild. A row's change runs through `collect`, `save` turns the changed draft into a question,
 * and the answer leads to `onSave`, directly or by way of a further change. `follow` then has the
 * program rebuilt and loaded, after which the screen shows its success and leaves.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { INTENSITIES } from '../choices';
import { leaveForTabs } from '../rebuild/leaveForTabs';
import { restartProgram, saveSettings } from '../rebuild/rebuild';
import { useRebuild } from '../rebuild/useRebuild';
import { readOfferedSettings, toEdit, toSave } from '../record';
import { collect, questionBeforeSave, type SaveQuestion } from '../rules';
import { useController } from '../useController';

type Popup = SaveQuestion | 'restart';

/** The rows change a copy of the settings. Saving has the program rebuilt from it. */
export function useWorkoutSetting(props: ScreenProps<'WorkoutSetting'>) {
  const { navigation } = props;
  const [popup, setPopup] = useState<Popup>();
  const { follow, ...rebuild } = useRebuild(navigation);
  const scrollRef = useRef<ScrollView>(null);
  const toolsTop = useRef(0);
  const controller = useController({
    from: getParam(props, 'from', 'workout-settings'),
    read: () => toEdit(readOfferedSettings()),
    collect,
    onCollect: ({ canSave, info }) => {
      // Scrolls to the equipment if none is selected.
      if (!canSave && !info.tools.length)
        scrollRef.current?.scrollTo({ y: toolsTop.current, animated: true });
    },
  });
  const { draft, setInfo, resetPopupKind, setSaved } = controller;

  const outcomes = {
    onLoaded: () => {
      setSaved(true);
      leaveForTabs(navigation, { goTo: 'WorkoutsNavigator' });
    },
  };
  // `info` is passed when `setInfo` has just changed it, because `draft` in this closure is still
  // the one from before. Without `nutritionNow` the meals stay as they are.
  function onSave(nutritionNow?: boolean, info = draft.info): void {
    setPopup(undefined);
    // Saved on its own, since `toSave` drops `next_workout`.
    void controller.setORDisableWorkoutReminder();
    services.FacebookManager.event('verifiedworkoutsetchange');
    void follow(saveSettings(toSave(info), nutritionNow), outcomes);
  }

  function askForIntensity(): void {
    const userInfo = readOfferedSettings();
    navigation.navigate('ChangeWorkoutInformationScreen', {
      userInfo,
      // Runs after the other screen has written its answer into `userInfo`. Only `modes` is taken
      // over, so the unsaved changes in the draft survive.
      onSubmitProgram: () => {
        navigation.goBack();
        onSave(true, setInfo({ modes: userInfo.modes }));
      },
    });
  }

  return {
    ...controller,
    ...rebuild,
    popup,
    setPopup,
    scrollRef,
    toolsTop,
    // A new reminder alone leaves `isChanged` false, so it is saved without a question or a
    // rebuild.
    save: () => (draft.isChanged ? setPopup(questionBeforeSave(draft)) : void controller.saveReminder()),
    onSave,
    /** Returns to the usual training style, which works with all settings. */
    saveWithoutStyle: () => onSave(true, setInfo({ workout_presets: [] })),
    goOnToWeightLoss() {
      resetPopupKind();
      if (INTENSITIES.some(({ value }) => value === draft.info.modes[0])) onSave(true);
      else askForIntensity();
    },
    // Sends nothing from the draft: `restartProgram` works with the stored number of days.
    restart() {
      setPopup(undefined);
      void follow(restartProgram(), outcomes);
    },
  };
}

export type WorkoutSettingState = ReturnType<typeof useWorkoutSetting>;
