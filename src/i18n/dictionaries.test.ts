/*
 * Checks the built texts of the three languages against each other and against the source code
 * that uses them. The Egyptian texts are the base whose keys and value signs the other two must
 * match. The tests filter keys or files down to those that break a rule and compare what is left
 * with the allowed exceptions, so a failure names the entries concerned. Those exceptions are kept
 * in the lists and patterns at the top.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import ar from './built/ar.json';
import eg from './built/eg.json';
import en from './built/en.json';

const base: Record<string, string> = eg;
const all: Record<string, string>[] = [eg, ar, en];
const keys = Object.keys(base);

/**
 * Texts that are empty in all three languages. The match is exact: filling one in for a single
 * language fails just as a new gap does.
 */
const EMPTY = [
  'VerticalWorkout.enterInfoOfLastset.male',
  'VerticalWorkout.enterInfoOfLastset.female',
  'WorkoutSetting.workoutSystem.workoutPlace.SubTitle',
  'Workouts.newModes.tabata.example.desc',
  'readMore.male',
  'readMore.female',
];

/** Texts with fixed placeholders, which callers replace. The forms for men and women have the same ones. */
const RUNS: Record<string, string[]> = {
  'NextWorkout.Notification.title.1': ['###'],
  'NextWorkout.Notification.title.2': ['###'],
  'NextWorkout.Notification.title.4': ['###'],
  'Swap.Reset.title': ['###'],
  'WorkoutDayMoved.desc': ['####'],
  'workout.progress.celebration.success.premium.description': ['###', '***'],
};

const ARABIC = /\p{Script=Arabic}/u;
const COMMENT = /(^|\s)(\/\/|\/?\*).*/;

/** Files in which Arabic is a stored value, or is next to its English translation. */
const ARABIC_VALUES = [
  'features/challenges/bank/governorates.ts',
  'features/challenges/bank/identity.ts',
  'features/challenges/bank/questions.ts',
  'features/challenges/page/invite.ts',
  'features/chat/Summary.tsx',
  'features/chat/inputs/excludedFoods.ts',
  'features/chat/inputs/ingredients.ts',
  'features/chat/profile.ts',
  'features/nutrition/shopping/Articles.tsx',
  'features/onboarding/SelectAppLanguage.tsx',
  'features/player/clocks/createCoach.ts',
  'features/workouts/done/WellDone.tsx',
  'helpers/trainingTargets.ts',
  'helpers/workoutTexts.ts',
  'i18n/Dict.ts',
  'i18n/languages.ts',
  'services/SentryManager.ts',
  'store/failures.ts',
  'store/state/gran.ts',
  'ui/components/dateColumns.ts',
  'widgets/questions/speakTo.ts',
];

/** Words that only Egyptian Arabic has. */
const DIALECT =
  /(?<!\p{L})و?(اللي|مش|عل?شان|دلوقتي|النهارده|إزاي|مفيش|لسه|الجاي|الجاية|أيوه|يلا|ليكي?|بيكي?|كمان|أكتر|انتي?|اتغير|خلصتي?|بيتمرنوا?|بتدعم)(?!\p{L})/u;

/** Messages about failures. Most have one text for both kinds of Arabic, in which dialect is allowed. */
const IN_STORE = /^failure\./;

/** These keep Latin digits: stored answers, the steps of a message, and the short names of trainings. */
const LATIN_DIGITS = /^(Chat\.models\.28|invitation\.message|Workouts\.newModes\.\w+\.example)\./;

/**
 * For "readMore.male", group 1 is "readMore" and group 2 is "male"; null for keys without a
 * gender.
 */
const formOf = (key: string) => /^(.*)\.(male|female)$/.exec(key);

/**
 * Walks the folder recursively. Paths are relative to the parent of this folder, as in
 * `ARABIC_VALUES`, and the lookbehind leaves out test files.
 */
const sources = (folder: string): { path: string; text: string }[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sources(path);
    return /(?<!\.test)\.tsx?$/.test(entry.name)
      ? [{ path: relative(join(__dirname, '..'), path), text: readFileSync(path, 'utf8') }]
      : [];
  });

describe('the dictionaries', () => {
  it('hold the same well-formed keys in every language, each with a text', () => {
    for (const texts of all) {
      // Compares the order of the keys too, not only which ones exist.
      expect(Object.keys(texts)).toEqual(keys);
      expect(keys.filter((key) => !texts[key]).sort()).toEqual([...EMPTY].sort());
    }
    const dotted = /^\w+(\.\w+)+$/;
    // The one key without a full stop; `TextKey` leaves it out, so `translate` doesn't accept it.
    expect(keys.filter((key) => !dotted.test(key))).toEqual(['lose']);
  });

  it('have a form for women where they have one for men, and the other way round', () => {
    const other = { male: 'female', female: 'male' };
    const alone = keys.filter((key) => {
      const form = formOf(key);
      return form && !(`${form[1]}.${other[form[2] as 'male' | 'female']}` in base);
    });
    expect(alone).toEqual([]);
  });

  it('hold the signs for values where callers look for them, alike in every language', () => {
    // Sorted, because word order differs between languages: a text with *** before ### still gives
    // "###,***".
    const signsIn = (text: string) => (text.match(/#+|\*+|[{|}]/g) ?? []).sort().join();
    // Allows no signs at all, or runs of ###, #### and ***. Braces and bars are collected above
    // only so that they fail here.
    const valueSign = /^(#{3,4}|\*{3})?(,(#{3,4}|\*{3}))*$/;
    for (const texts of all) {
      const wrong = keys.filter((key) => {
        // `RUNS` is keyed without the gender, so both forms of a text find the same entry.
        const fixed = RUNS[formOf(key)?.[1] ?? key];
        const signs = signsIn(texts[key]);
        return fixed
          ? signs !== [...fixed].sort().join()
          : signs !== signsIn(base[key]) || !valueSign.test(signs);
      });
      expect(wrong).toEqual([]);
    }
  });

  it('are in English for English readers', () => {
    const texts: Record<string, string> = en;
    expect(keys.filter((key) => ARABIC.test(texts[key]))).toEqual([]);
  });

  it('write the numbers of Arabic sentences in Arabic digits', () => {
    for (const texts of [eg, ar] as Record<string, string>[]) {
      // A text with digits but no Arabic letters doesn't count.
      const isLatin = (key: string) => /[0-9]/.test(texts[key]) && ARABIC.test(texts[key]);
      // The added full stop lets the pattern match a key that ends there: "Chat.models.28" passes,
      // while "Chat.models.281" would not.
      expect(keys.filter((key) => isLatin(key) && !LATIN_DIGITS.test(`${key}.`))).toEqual([]);
    }
  });

  it('speak no dialect to readers of Standard Arabic', () => {
    const texts: Record<string, string> = ar;
    const spoken = keys.filter((key) => DIALECT.test(texts[key]) && !IN_STORE.test(key));
    expect(spoken).toEqual([]);
  });

  it('hold every text that shows: Arabic in the code is what is stored, sent or compared', () => {
    const found = sources(join(__dirname, '..'))
      .filter(({ text }) => text.split('\n').some((line) => ARABIC.test(line.replace(COMMENT, ''))))
      .map(({ path }) => path)
      .filter((path) => !path.startsWith('app/gallery/'));
    // Only `found` is sorted, so `ARABIC_VALUES` must be kept in the same order, capitals before
    // small letters: "chat/Summary.tsx" comes before "chat/inputs". A file that no longer holds
    // Arabic has to leave the list.
    expect(found.sort()).toEqual(ARABIC_VALUES);
  });

  // The compiler checks whole keys, but not those that are built at runtime.
  it('know the beginnings of the keys that the code puts together', () => {
    // Captures what stands before the first inserted value: "days." from the call in
    // `TranslateDay`.
    const beginnings = sources(join(__dirname, '..')).flatMap(({ text }) =>
      [...text.matchAll(/(?:dynamicKey|gendered)\(`([\w.]+)\$\{/g)].map(([, beginning]) => beginning),
    );
    // Shows that the pattern still finds something; with no matches, the next check would pass on
    // an empty list.
    expect(beginnings).toContain('days.');
    expect(beginnings.filter((beginning) => !keys.some((key) => key.startsWith(beginning)))).toEqual([]);
  });
});
