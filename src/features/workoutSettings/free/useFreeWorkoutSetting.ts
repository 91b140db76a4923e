/*
 * Joins a settings draft and a rebuild into the state and handlers of one screen. `save` asks for
 * confirmation if the draft has changed and otherwise stores just the reminder. Once confirmed,
 * `onSave` sends the draft and follows the rebuild, whose `onLoaded` raises the banner that
 * `endBanner` takes down.
 */
import { useState } from 'react';
import { getParam } from '../../../helpers/routeParams';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { resetTo } from '../../../widgets/screen';
import { saveSettings } from '../rebuild/rebuild';
import { useRebuild } from '../rebuild/useRebuild';
import { readSettings, toEdit, toSave, type WorkoutSettingsRecord } from '../record';
import { collectFree } from '../rules';
import { useController } from '../useController';

/** Without the training style, which only members have. */
function readFreeSettings(): WorkoutSettingsRecord {
  const { workout_presets: _, ...settings } = readSettings();
  return toEdit(settings);
}

export function useFreeWorkoutSetting(props: ScreenProps<'FreeWorkoutSetting'>) {
  const { navigation } = props;
  const [popup, setPopup] = useState<'save'>();
  // `follow` is held back from the returned state, so the screen can start a rebuild only through
  // `onSave`.
  const { follow, ...rebuild } = useRebuild(navigation);
  const controller = useController({
    from: getParam(props, 'from', 'workout-settings'),
    read: readFreeSettings,
    collect: collectFree,
  });
  const { draft, setSaved } = controller;

  return {
    ...controller,
    ...rebuild,
    popup,
    setPopup,
    save: () => (draft.isChanged ? setPopup('save') : void controller.saveReminder()),
    onSave() {
      setPopup(undefined);
      void controller.setORDisableWorkoutReminder();
      services.FacebookManager.event('verifiedworkoutsetchange');
      void follow(saveSettings({ ...toSave(draft.info), orient_status: 'finished' }), {
        onLoaded: () => setSaved(true),
      });
    },
    endBanner() {
      setSaved(false);
      // With an unchanged draft, as after saving just the reminder, the screen stays open.
      if (draft.isChanged) resetTo(navigation, 'Tabbed');
    },
  };
}
