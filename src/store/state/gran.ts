import { services } from '../../runtime/services';

/** What an amount text ("gran") such as "3x12", "0:30" or "100 gm" means, ready to be shown. */
export interface ParsedGran {
  type: 'period' | 'single' | 'supplement' | 'nutration' | 'text';
  text: string;
  /** The unit as shown. */
  desc?: string;
  /** The number of sets, 3 in "3x12". */
  set?: number;
  min?: number;
  sec?: number;
  km?: number;
  m?: number;
  /** Repetitions; 0 means as many as possible. */
  rep?: number;
  /** Of a supplement or a food. Empty if the dose is on the product's label. */
  amount?: number | '';
  /** The unit of `amount`. */
  key?: string;
}

const DOSE_BY_LABEL = 'حسب الجرعة المقترحة علي المنتج';
const DOSE_BY_LABEL_KEY = 'حسب الجرعة المقترحة';

/** Tried in this order, since "pills" contains "pill". */
const DOSES = [
  { key: 'pills', one: 'grain.text', many: 'grains.text' },
  { key: 'pill', one: 'grain.text', many: 'grains.text' },
  { key: 'scoops', one: 'scoop.text', many: 'scoop.text' },
] as const;

const FOODS = [
  { key: 'slice', words: ['slice'], unit: 'slices.text' },
  { key: 'gm', words: ['gm', 'gram'], unit: 'Nutrition.units.gram' },
  { key: 'teaspoon', words: ['tsp', 'teaspoon'], unit: 'tea.spoon.text' },
  { key: 'tablespoon', words: ['tbs', 'tablespoon'], unit: 'table.spoon.text' },
  { key: 'cup', words: ['cup'], unit: 'cup.text' },
  { key: 'whole', words: ['whole'], unit: 'amount.text' },
] as const;

/** A run of digits, with the text on either side up to the next run. */
interface Run {
  whole: number;
  /** The number with its decimals: "1.5" has the runs 1 and 5, and 1.5 is here in the second. */
  decimal: number;
  before: string;
  after: string;
}

export function parseGran(gran?: string | null): ParsedGran {
  if (gran == null) return { type: 'text', text: '' };
  if (!isAmount(gran)) {
    if (!gran.includes(DOSE_BY_LABEL)) return { type: 'text', text: gran, desc: '' };
    const desc = services.translate('supplement.doseByLabel');
    return { type: 'supplement', amount: '', text: '', key: DOSE_BY_LABEL_KEY, desc };
  }
  const text = gran.replace(/\s/g, '').toLowerCase();
  const runs = digitRuns(text);
  return (
    readClock(runs) ??
    readExercise(runs, gran) ??
    readDose(text) ??
    readFood(runs) ?? { type: 'text', text, desc: '' }
  );
}

/**
 * Whether the text is a sequence of numbers, each followed by one or two words. Each piece takes as much as it can and
 * never gives it back, so "3 x 12 reps" is no amount: "reps" is left over. A single regular expression would try every
 * way to split a long run of digits.
 */
function isAmount(text: string): boolean {
  const space = /\s*/y;
  const number = /\d*\.?\d+/y;
  const word = /[0-z]*/y;
  let at = 0;
  const take = (pattern: RegExp): string => {
    pattern.lastIndex = at;
    const [taken] = pattern.exec(text) ?? [''];
    at += taken.length;
    return taken;
  };
  take(space);
  while (at < text.length) {
    const digits = take(number);
    take(space);
    const isFollowed = take(word) !== '';
    // A number without a word also counts if it ends in two digits: the last one passes for the word.
    if (!digits || !(isFollowed || /^\d\d$/.test(digits.slice(-2)))) return false;
    take(space);
    take(word);
    take(space);
  }
  return true;
}

function digitRuns(text: string): Run[] {
  // Texts at even places, digits at odd ones.
  const parts = text.split(/(\d+)/);
  const runs: Run[] = [];
  for (let at = 1; at < parts.length; at += 2) {
    const [before, digits, after] = parts.slice(at - 1, at + 2);
    const whole = Number(digits);
    const start = before === '.' ? (parts[at - 2] ?? '') : '';
    runs.push({ before, after, whole, decimal: before.endsWith('.') ? Number(`${start}.${digits}`) : whole });
  }
  return runs;
}

const followedBy = (runs: Run[], ...words: string[]) =>
  runs.find((run) => words.some((word) => run.after.startsWith(word)));

const clock = (set: number, min: number, sec: number): ParsedGran => ({
  type: 'period',
  set,
  min,
  sec,
  text: `${min}:${sec}`,
  desc: services.translate(min === 0 ? 'VerticalWorkout.sec' : 'VerticalWorkout.min'),
});

function readClock(runs: Run[]): ParsedGran | undefined {
  const at = runs.findIndex((run, index) => run.after === ':' && runs[index + 1]);
  return at < 0 ? undefined : clock(1, runs[at].whole, runs[at + 1].whole);
}

function readExercise(runs: Run[], gran: string): ParsedGran | undefined {
  const set = followedBy(runs, 'x')?.whole ?? 1;

  const seconds = followedBy(runs, 'sec');
  const minutes = followedBy(runs, 'min');
  if (seconds && minutes) return clock(set, minutes.whole, seconds.whole);
  if (minutes && minutes.decimal % 1 > 0) {
    return clock(set, Math.floor(minutes.decimal), Math.round((minutes.decimal % 1) * 60));
  }
  if (seconds) {
    const sec = seconds.whole;
    return { type: 'period', min: 0, sec, set, text: `0:${sec}`, desc: services.translate('seconds.text') };
  }
  if (minutes) {
    const min = minutes.whole;
    return { type: 'period', min, sec: 0, set, text: `${min}:0`, desc: services.translate('Date.Minutes') };
  }

  const kilometres = followedBy(runs, 'km');
  if (kilometres) {
    const km = kilometres.decimal;
    return { type: 'single', km, m: 0, set, text: String(km), desc: services.translate('kilo.meter.text') };
  }
  const metres = followedBy(runs, 'm');
  if (metres) {
    // Millilitres and milligrams aren't metres.
    if (/\d\s*m[lg](?![a-z])/i.test(gran)) return undefined;
    const m = metres.decimal;
    return { type: 'single', km: 0, m, set, text: String(m), desc: services.translate('meter.text') };
  }

  const isBare = runs.length === 1 && !runs[0].before && !runs[0].after;
  const repetitions = isBare
    ? runs[0]
    : runs.find(({ before, after }) => before.endsWith('x') || /^_?rep/.test(after));
  if (!repetitions) return undefined;
  const rep = repetitions.whole;
  return {
    type: 'single',
    rep,
    set,
    text: rep === 0 ? 'MAX' : String(rep),
    desc: services.translate('VerticalWorkout.reps'),
  };
}

function readDose(text: string): ParsedGran | undefined {
  const dose = DOSES.find(({ key }) => text.includes(key));
  if (!dose) return undefined;
  const amount = Number.parseFloat(text);
  return {
    type: 'supplement',
    amount,
    key: dose.key,
    text: String(amount),
    desc: services.translate(amount > 1 ? dose.many : dose.one),
  };
}

function readFood(runs: Run[]): ParsedGran | undefined {
  for (const { key, words, unit } of FOODS) {
    const run = followedBy(runs, ...words);
    if (!run) continue;
    const amount = run.decimal;
    return { type: 'nutration', amount, key, text: String(amount), desc: services.translate(unit) };
  }
  return undefined;
}
