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
  info?: UserInfo;
  reload?: Deferred;
  /** Called once the service has the value for its charts, too. */
  onReported?: () => void;
  /** Called if only the profile was saved. The report is sent later. */
  onUnreported?: () => void;
}

/**
 * Saves the user's new weight, body fat or both in the profile, rounded to one decimal, and then reports them in the
 * given order. Resolves whether the profile was saved; if not, the user has been told.
 */
export async function logMeasures(
  values: Partial<Record<ProfileMeasure, number>>,
  { info, reload, onReported, onUnreported }: Saving = {},
): Promise<boolean> {
  const isSameUser = rememberUser();
  // Read before the save, which changes the profile at once.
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
  void Promise.all(reports).then(async (areThere) => {
    // If the user left before the report was stored, the note stays for their next sign-in.
    await Promise.all(saves.map((save) => save.end(isSameUser())));
    if (areThere.includes(false)) return onUnreported?.();
    onReported?.();
    // An earlier value of the other measure may have been saved along with this one.
    await sendWaiting('savedMeasures');
  });
  return true;
}

export const logBody = (id: ProfileMeasure, value: number, saving?: Saving): Promise<boolean> =>
  logMeasures({ [id]: value }, saving);
