import type { ScriptStep } from '../../../api/records';

export interface Ingredient {
  /** In the app's language, whatever the name says. */
  title_Ar: string;
  title_En: string;
  /** The service's key for the ingredient. */
  value: string;
  summary: string;
}

export type AnswerValue = number | string | number[] | string[] | Ingredient[];

/** An answer as it is stored, sent and shown in the summary. */
export interface ChatAnswer {
  value: AnswerValue;
  /** The answer as text, with Latin digits. See `shownAnswer` for how it is shown. */
  value_text: string;
  suffix: string;
  /** Index of the answered step in the script. */
  pointer: number;
  /** The `model` of the answered step. */
  mode_id: number;
}

/** What an input passes to `onAnswer`. */
export interface GivenAnswer {
  value: AnswerValue;
  /**
   * The text for the bubble. Without it, the bubble shows `value` and `suffix`. Not needed for equipment and week days:
   * the chat writes their text.
   */
  text?: string;
  /** The unit after a number, translated. */
  suffix?: string;
  /** Only for the question about the age: "YYYY-MM-DD". */
  birthDate?: string;
}

/**
 * The props of every input of the chat. An input holds the user's selection in its own state, and calls `onAnswer` when
 * the user sends it. The chat does the rest: progress, bubble, next question, and ignoring a second press. An input is
 * mounted again for each question and each edit. The panel around it has the side margins, stays above the keyboard,
 * and scrolls if the input is too high.
 */
export interface InputProps {
  step: ScriptStep;
  /**
   * The start value: the user's earlier answer, or the question's default (height 170, level 25, nothing chosen). It
   * can be sent unchanged, except where the user has to choose first.
   */
  value: AnswerValue;
  /** The answers so far, since some questions depend on others: see `answeredValue` in `../answers`. */
  answers: readonly ChatAnswer[];
  /** For the question about the age: the birth date, "YYYY-MM-DD", if it is known. */
  birthDate?: string;
  onAnswer(given: GivenAnswer): void;
}
