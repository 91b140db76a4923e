/*
 * Checks the labels, addresses and message variants gathered in `Dict`, along with the reminders
 * and points questions exported beside it. The helpers read language and user from the store when
 * called, so a test first sets these with `speak` and then compares results. Every test starts in
 * English (language 3) with empty user info, and mocks and timers are put back afterwards, so a
 * test may switch language halfway without undoing it.
 */
import { settings } from '../api/settings';
import { runtime } from '../runtime/values';
import { resetStore } from '../store/testing';
import { Dict, getPointsQuestions, mealReminder, nextWorkoutReminder } from '.';
import type { LanguageId } from './languages';

const speak = (selectedLanguage: LanguageId, info = {}) =>
  resetStore({ appState: { selectedLanguage, user: { info } } });

beforeEach(() => speak(3));
// Also runs after a failed test, so a fixed `Math.random` or a stopped clock can't reach the next
// one.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('Dict', () => {
  it.each([
    [1, ['الأسبوع الاول', 'المرحلة العاشرة', 'سبتمبر', 'تمارين كمال أجسام']],
    [2, ['الأسبوع الاول', 'المرحلة العاشرة', 'سبتمبر', 'تمارين كمال أجسام']],
    [3, ['Week 1', 'Phase 10', 'September', 'Bodybuilding']],
  ] as const)('labels places in the program in language %i', (language, [week, stage, month, style]) => {
    speak(language);
    // Twelve weeks have a label, so 13 is the first number past the end.
    expect([1, 13, 0].map(Dict.TranslateWeek)).toEqual([week, '', '']);
    // Unlike the other lookups, this one gives undefined when there is no label.
    expect([10, 11].map(Dict.getStageNumricLabel)).toEqual([stage, undefined]);
    expect(['SEPT', 'sep', undefined].map(Dict.TranslateMonth)).toEqual([month, '', '']);
    expect(['GYM', 'yoga', null].map(Dict.TranslatePref)).toEqual([style, '', '']);
  });

  it('numbers days and levels', () => {
    expect([1, 40, 41, 0].map(Dict.TranslateDay)).toEqual(['Day 1', 'Day 40', '', '']);
    // Weeks are divided by 4 and rounded up: 9 / 4 = 2.25 gives level 3, and 57 gives level 15,
    // which has no text.
    expect([1, 4, 9, 57].map(Dict.TranslateLevel)).toEqual(['Level 1', 'Level 1', 'Level 3', '']);
  });

  it('names goals, and finds the goal of an Arabic label', () => {
    expect(Dict.GoalTranslate('Gain')).toBe('Build muscle');
    speak(3, { gender: 'female' });
    expect(Dict.GoalTranslate('gain')).toBe('Tone up');
    // An Arabic label gives the goal itself, not a text to show.
    expect(Dict.GoalTranslate('زيادة وزن')).toBe('gain');
    expect(['', undefined, 'other'].map(Dict.GoalTranslate)).toEqual(Array(3).fill('Steady weight loss'));
  });

  it('finds content by its path, and leaves full addresses and built-in pictures alone', () => {
    speak(3, { cdnUrl: 'https://own.test/' });
    expect(Dict.Image('elements/a b.jpg')).toBe('https://own.test/elements/a b.jpg');
    expect(Dict.Image('elements/a.jpg', false)).toBe(`${settings.content}elements/a.jpg`);
    // The arrow function matters: `map` also passes the index, which `Image` would take for
    // `perUser`.
    expect(['http://x.test/a.png', 'file:///a', 7].map((path) => Dict.Image(path))).toEqual([
      'http://x.test/a.png',
      'file:///a',
      7,
    ]);
    // The dot in "v1.2" and the one in the host must survive when the extension is cut off.
    expect(['videos/v1.2/squat.mp4', 'videos/squat'].map(Dict.getImageURL)).toEqual([
      'https://own.test/videos/v1.2/squat_thumb.png',
      'https://own.test/videos/squat_thumb.png',
    ]);
    expect(Dict.getMuscleImg('lower back', 'female')).toBe(
      'https://own.test/assets/muscles/female/lower%20back.png',
    );
  });

  it("remembers a message's variant for the day", () => {
    // Months count from 0, so this is 5 March, one minute before midnight.
    jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
    expect(Dict.getSmartMsgTypeIndex('rest-msg')).toBe(-1);
    // Variant 0 is a real choice and must stay distinct from -1, which means none.
    Dict.setSmartMsgTypeIndex('rest-msg', 0);
    expect(Dict.getSmartMsgTypeIndex('rest-msg')).toBe(0);
    jest.setSystemTime(new Date(2024, 2, 6, 0, 1));
    expect(Dict.getSmartMsgTypeIndex('rest-msg')).toBe(-1);
    Dict.setSmartMsgTypeIndex('rest-msg', 1);
    // Setting today's variant also deletes yesterday's entry, so one is left.
    expect(runtime.smartMessagesIndex).toEqual({ 'rest-msg-2024-03-06': 1 });
  });

  it('gives English users the Egyptian voice', () => {
    expect(
      ([1, 2, 3] as const).map((id) => {
        speak(id);
        return Dict.getLocale();
      }),
    ).toEqual(['ar', 'eg', 'eg']);
  });
});

describe('message variants', () => {
  it('follow the language and gender at the time of asking', () => {
    const draw = jest.spyOn(Math, 'random').mockReturnValue(0);
    expect(nextWorkoutReminder('Legs')).toEqual({
      title: 'Time for your workout: Legs',
      text: "Lace up your shoes and let's go.",
    });
    // Any draw above 0 can reach a later variant: with two of them, `getRandomInt` turns 0.6 into
    // index 1.
    draw.mockReturnValue(0.6);
    expect(nextWorkoutReminder('Legs').title).not.toContain('Legs');
    speak(2, { gender: 'female' });
    expect(mealReminder('snack1').text).toBe('خدي السناك بتاعك قبل ما تجوعي.');
  });

  it('list all six questions about the points', () => {
    const questions = getPointsQuestions();
    expect(questions).toHaveLength(6);
    // `every` is true for an empty list, so the length is checked first.
    expect(questions.every(({ question, answer }) => question && answer)).toBe(true);
  });
});
