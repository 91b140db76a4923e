import { METRIC_IDS, type ProfileMeasure } from '../../api/metricIds';
import type { UserInfo } from '../../api/records';
import { roundToFraction } from '../../helpers/numbers';
import { updateUserInfo_async } from '../../store/actions';
import { recordTogether } from '../../store/recordTogether';
import { root } from '../../store/root';
import { rememberUser } from '../../store/state/rememberUser';
import type { Deferred } from '../../store/types';
import { sendWaiting } from '../waiting';
import { reportMeasure } from './reportMeasure';
import { beginSave } from './savedMeasure';
import { createWeightBefore } from './weightBefore';

interface Saving {
  /** Goes into the profile with the value. */
  info?: UserInfo;
  /** Loads what the value changes besides the profile. */
  reload?: Deferred;
  /** The service has the value, also for the charts. */
  onReported?: () => void;
  /** It has only the profile yet: the report waits for a better line. */
  onUnreported?: () => void;
}

/**
 * Saves the user's new weight, body fat or both with one decimal, and then reports them, in the order given. Resolves
 * whether the profile was saved; if not, the user has been told.
 */
export async function logMeasures(
  values: Partial<Record<ProfileMeasure, number>>,
  { info, reload, onReported, onUnreported }: Saving = {},
): Promise<boolean> {
  const isSameUser = rememberUser();
  // The profile changes at once, also when it can't be saved.
  const weightBefore = createWeightBefore();
  const { saves, saving } = recordTogether(() => {
    if (METRIC_IDS.WEIGHT in values) void weightBefore.keep();
    const saves = (Object.entries(values) as [ProfileMeasure, number][]).map(([id, value]) =>
      beginSave(id, roundToFraction(value, 1)),
    );
    const measures: UserInfo = {};
    for (const { id, value } of saves) measures[id === METRIC_IDS.WEIGHT ? 'weight' : 'fat'] = value;
    return { saves, saving: root.dispatch(updateUserInfo_async({ ...info, ...measures }, reload)) };
  });
  if (!(await saving)) {
    for (const save of saves) void save.end(false);
    return false;
  }
  const reports = saves.map(({ id, value, at }) => reportMeasure(id, value, at, weightBefore));
  void Promise.allSettled(reports).then(async (outcomes) => {
    // Whoever has left before the report was kept finds the note again.
    await Promise.all(saves.map((save) => save.end(isSameUser())));
    if (outcomes.some(({ status }) => status === 'rejected')) return onUnreported?.();
    onReported?.();
    // The other one may have been refused before, and saved with this one.
    await sendWaiting('savedMeasures');
  });
  return true;
}

/** The same for one of them. */
export const logBody = (id: ProfileMeasure, value: number, saving?: Saving): Promise<boolean> =>
  logMeasures({ [id]: value }, saving);
