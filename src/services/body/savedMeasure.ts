import { METRIC_IDS, PROFILE_MEASURES, type ProfileMeasure, SCREEN_IDS } from '../../api/metricIds';
import { getMetricHistoryData } from '../../api/metricsClient';
import { date, dayOf } from '../../platform/dates';
import { userMe } from '../../store/actions/userRefresh';
import { keptForUser } from '../../store/keptForUser';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { getMetricsFor, momentOfItsOwn } from '../metrics';
import type { Waiting } from '../waiting/kinds';
import { reportMeasure } from './reportMeasure';
import { createWeightBefore } from './weightBefore';

interface Kept {
  value: number;
  /** ISO time. An earlier version stored only `day`. */
  at?: string;
  day?: string;
}
const entry = (id: ProfileMeasure, until: 'saved' | 'reported') =>
  keptForUser<Kept>(`waiting.${id}.${until}`, (kept) => 'value' in kept);
const entriesOf = (id: ProfileMeasure) => ({
  /** The profile may or may not have the value. */
  saved: entry(id, 'saved'),
  /**
   * The profile has the value, only the report is missing. Written by earlier versions; today reports wait in
   * `metrics`.
   */
  reported: entry(id, 'reported'),
});
const ENTRIES = {
  [METRIC_IDS.WEIGHT]: entriesOf(METRIC_IDS.WEIGHT),
  [METRIC_IDS.FAT]: entriesOf(METRIC_IDS.FAT),
};

/** The newest save of each measure, until it is reported. `savedMeasures` leaves these alone. */
const underWay = new Map<ProfileMeasure, string>();

/** Notes that a measure is being saved in the profile, in case the answer is lost. */
export function beginSave(id: ProfileMeasure, value: number) {
  const user = State.getUser().id ?? '';
  const at = momentOfItsOwn();
  underWay.set(id, at);
  void ENTRIES[id].saved.change(user, () => ({ value, at }));
  return {
    id,
    value,
    at,
    /** `isReported`: the report has arrived or is stored, so the note isn't needed any more. */
    async end(isReported: boolean): Promise<void> {
      if (underWay.get(id) === at) underWay.delete(id);
      if (isReported) await ENTRIES[id].saved.change(user, (kept) => (kept?.at === at ? undefined : kept));
    },
  };
}

interface SavedMeasure extends Kept {
  id: ProfileMeasure;
  until: 'saved' | 'reported';
}

const valueInProfile = (id: ProfileMeasure) =>
  id === METRIC_IDS.WEIGHT ? State.getUserWeight() : State.getUserFat();

/** For an earlier day of which only the date is known, noon. */
const momentOf = ({ at, day = dayOf() }: Kept): string =>
  at ?? (day === dayOf() ? momentOfItsOwn() : date(day).hour(12).toISOString());

/**
 * Measures whose save got no answer. If the profile has the value, it only has to be reported; if not, the save failed
 * and the value is dropped.
 */
export const savedMeasures: Waiting<SavedMeasure> = {
  async read(user) {
    const found: SavedMeasure[] = [];
    for (const id of PROFILE_MEASURES)
      for (const until of ['reported', 'saved'] as const) {
        const kept = await ENTRIES[id][until].read(user);
        if (kept && !underWay.has(id)) found.push({ ...kept, id, until });
      }
    return found;
  },
  async hasArrived({ id, until, value, day = '' }) {
    if (until === 'saved') return false;
    const [last] = await getMetricHistoryData(id, 1);
    return last !== undefined && Number(last.value) === value && dayOf(last.date) >= day;
  },
  async send(measure) {
    const { id, until, value } = measure;
    const isSameUser = rememberUser();
    if (until === 'saved' && !(await root.dispatch(userMe()))) return false;
    if (underWay.has(id)) return false;
    if (until === 'saved' && valueInProfile(id) !== value) return true;
    // If the service doesn't get it now, the report waits in `metrics`.
    await reportMeasure(id, value, momentOf(measure));
    if (!isSameUser()) return false;
    void getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW);
    return true;
  },
  async forget({ id, until, value, at }, user) {
    if (until === 'reported' && id === METRIC_IDS.WEIGHT) await createWeightBefore().settle(value);
    await ENTRIES[id][until].change(user, (kept) => (kept?.at === at ? undefined : kept));
  },
  putOff: null,
  async bringAlong(guest, member) {
    for (const { saved, reported } of Object.values(ENTRIES))
      for (const entry of [saved, reported]) await entry.move(guest, member, (moved, kept) => kept ?? moved);
  },
};
