/*
 * Stores the sets that users log and answers questions about them: by exercise, by range of days
 * and by muscle. Everything reads the one map per account from `setsOf`, which begins with the
 * sample sets. Its insertion order stands for time, since "first" and "latest" below are taken by
 * position and not by comparing dates. Handlers need `c.var.account` to be set before they run.
 */
import type { SetLogs, SetRecord } from '../../src/api/records';
import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { localDay } from '../accounts/days';
import { bodyOf, keeper, languageOf, type Routes } from '../app';
import { EXERCISES, type Exercise } from '../program/exercises';
import { describeExercise } from '../program/groups';
import { MUSCLE_IDS } from './muscles';
import { dayNumberRange, isWithin } from './readings';
import { createSampleSets } from './samples';

/** Logged sets by signature, so that a set that is sent again replaces the first one. */
const setsOf = keeper(
  'sets',
  (account: Account) =>
    new Map(createSampleSets(account).map((set): [string, SetRecord] => [set.signature, set])),
);

/**
 * Days are numbered from 1 within their year, as `dayNumberRange` expects.
 */
interface DayRange {
  fromDayNumber: number;
  toDayNumber: number;
  fromYear: string;
  toYear: string;
}

const COLOURS = { min: '#adbedf', low: '#4a77ce', high: '#f4aa77', max: '#ff6a05' };

const ABOUT = {
  desc: 'حركة هادئة مع شد العضلات المستهدفة.',
  descEN: 'A calm movement that keeps the targeted muscles tense.',
};

/**
 * Compares local days, so a set logged shortly before the user's midnight counts for that day even
 * if it is already the next one in UTC.
 */
const setsIn = (account: Account, range: Partial<DayRange>) =>
  [...setsOf(account).values()].filter(({ createdAt }) =>
    isWithin(dayNumberRange(range), localDay(account.user.info, createdAt)),
  );

/** A set with the field names that the answers about performance have. */
const recordOf =
  ({ user }: Account) =>
  ({ set_type, set_weight, set_count, element_id, createdAt }: SetRecord) => {
    const day = localDay(user.info, createdAt);
    return {
      element_id,
      set_type,
      weight: Number(set_weight ?? 0),
      rep_count: Number(set_count),
      day: daysBetween(`${day.slice(0, 4)}-01-01`, day) + 2,
    };
  };

/**
 * An unknown exercise has no muscles, so its sets add nothing to the analysis or the heat map.
 */
const musclesOf = (exercise?: Exercise) => exercise?.muscles.map((name) => MUSCLE_IDS[name]) ?? [];
const exerciseOf = (id?: number) => EXERCISES.find((exercise) => exercise.id === Number(id));

/** The sets that users log for their exercises. */
export const setRoutes: Routes = (app) => {
  app.post('/metric/save/user/set/metric', (c) => {
    const { user_sets = {} } = bodyOf<{ user_sets: SetLogs }>(c);
    const sets = setsOf(c.var.account);
    for (const [id, list] of Object.entries(user_sets))
      for (const set of list)
        sets.set(set.signature, { createdAt: new Date().toISOString(), ...set, element_id: Number(id) });
    return c.json({});
  });

  app.post('/metric/get/user/set', (c) => {
    const { element_id: ids = [] } = bodyOf<{ element_id: number[] }>(c);
    const logs: SetLogs = {};
    for (const set of setsOf(c.var.account).values()) {
      const id = set.element_id ?? 0;
      // The requested ids are made numbers first, as `includes` would not match "12" with 12.
      if (ids.map(Number).includes(id)) logs[id] = [...(logs[id] ?? []), set];
    }
    return c.json({ user_sets: logs });
  });

  /** The first and the latest set of each exercise. */
  app.post('/metric/user-sets/getByDayRange', (c) => {
    const { element_ids: ids = [], ...range } = bodyOf<DayRange & { element_ids: number[] }>(c);
    const wanted = [ids].flat().map(Number);
    const sets = setsIn(c.var.account, range);
    const data = wanted.flatMap((id) => {
      const ofExercise = sets.filter(({ element_id }) => element_id === id);
      // One or two sets are returned as they are, so a single set isn't sent twice.
      return ofExercise.length > 2 ? [ofExercise[0], ofExercise[ofExercise.length - 1]] : ofExercise;
    });
    return c.json({ status: true, data: data.map(recordOf(c.var.account)) });
  });

  app.get('/metric/element/records', (c) => {
    const id = Number(c.req.query('element_id'));
    const sets = [...setsOf(c.var.account).values()]
      .filter(({ element_id }) => element_id === id)
      .map(recordOf(c.var.account));
    // Looks at all sets, without a range. A single set is both records; with none, both fields are
    // undefined and drop out of the JSON.
    return c.json({ data: { first_record: sets[0], last_record: sets.at(-1) } });
  });

  /** The exercises logged for some muscles, each with its latest set. */
  app.post('/metric/muscles/analysis', (c) => {
    const { muscles_ids: ids = [], ...range } = bodyOf<DayRange & { muscles_ids: number[] }>(c);
    // A later set with the same id overwrites the earlier one, which leaves one entry for each
    // exercise.
    const latest = new Map(setsIn(c.var.account, range).map((set) => [set.element_id, set]));
    const data = [...latest.values()].flatMap((set) => {
      const exercise = exerciseOf(set.element_id);
      return exercise && musclesOf(exercise).some((muscle) => ids.includes(muscle))
        ? [
            {
              ...recordOf(c.var.account)(set),
              element: { ...describeExercise(exercise, languageOf(c)), ...ABOUT },
            },
          ]
        : [];
    });
    return c.json({ status: true, data });
  });

  app.post('/metric/muscles/heat_map', (c) => {
    const counts = new Map<number, number>();
    // A set counts once for each muscle of its exercise, so one set can raise several counts.
    for (const set of setsIn(c.var.account, bodyOf<DayRange>(c)))
      for (const muscle of musclesOf(exerciseOf(set.element_id)))
        counts.set(muscle, (counts.get(muscle) ?? 0) + 1);
    const most = Math.max(...counts.values());
    // Colours are relative to the muscle with the most sets: if that has 9, then 7 and more get
    // `max`, 4 to 6 `high` and 1 to 3 `low`. Muscles without sets are not in the list. If there
    // are no sets at all, `most` is -Infinity, but then there is nothing to colour.
    const map = [...counts].map(([muscle_id, count]) => ({
      muscle_id,
      color: count > (most * 2) / 3 ? COLOURS.max : count > most / 3 ? COLOURS.high : COLOURS.low,
    }));
    return c.json({ data: { ...COLOURS, map } });
  });
};
