/*
 * Checks shownAnswer against a table, in two languages for each row. The language is read from the
 * store, so it is set before each call.
 */
import { resetStore } from '../../store/testing';
import { shownAnswer } from './answers';
import type { AnswerValue } from './inputs/types';
import { CHAT_MODELS as ASKS } from './models';

// The row with six days has no stored text, so its words can only come from the value. Weight has
// no noun: its stored text is shown, and the unit stays Arabic in English too.
test.each<[number, AnswerValue, string, string, string]>([
  [
    ASKS.WeekDays,
    [1, 2, 3, 4, 5],
    '5 أيام تمرين , 2 أيام راحة ',
    '٥ أيام تمرين ويومين راحة',
    '5 workout days, 2 rest days',
  ],
  [ASKS.WeekDays, [1, 2, 3, 4, 5, 6], '', '٦ أيام تمرين ويوم راحة واحد', '6 workout days, 1 rest day'],
  [ASKS.Pushups, 5, '5 عدة', '٥ عدات', '5 reps'],
  [ASKS.ContinuesPractice, 3, '3 شهر', '٣ شهور', '3 months'],
  [ASKS.Stairs, 1, '1 درجة', 'درجة واحدة', '1 step'],
  [ASKS.Fat, 22, '22 %', '\u200f٢٢٪', '22%'],
  [ASKS.Weight, 70, '70 كجم', '٧٠ كجم', '70 كجم'],
  [ASKS.Fat, 27, '27 %', '\u200f٢٧٪', '27%'],
  [ASKS.Name, 'Sara 2', 'Sara 2', 'Sara 2', 'Sara 2'],
])('question %s, answered with %j, shows what is counted', (mode_id, value, value_text, arabic, english) => {
  // shownAnswer doesn't read suffix or pointer.
  const answer = { mode_id, value, value_text, suffix: '', pointer: 0 };
  resetStore({ appState: { selectedLanguage: 2 } });
  expect(shownAnswer(answer)).toBe(arabic);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(shownAnswer(answer)).toBe(english);
});
