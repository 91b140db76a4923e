import type { ScriptStep } from '../../../api/records';

export interface Ingredient {
  /** In the app's language. */
  title_Ar: string;
  title_En: string;
  /** What the service knows it by. */
  value: string;
  summary: string;
}

export type AnswerValue = number | string | number[] | string[] | Ingredient[];

/** An answer as it is stored, sent and shown in the summary. */
export interface ChatAnswer {
  value: AnswerValue;
  /** What the user's bubble and the summary show. */
  value_text: string;
  suffix: string;
  /** The place of the answered step in the script. */
  pointer: number;
  /** The model of that step. */
  mode_id: number;
}

/** What an input hands over. */
export interface GivenAnswer {
  value: AnswerValue;
  /**
   * The words for the bubble; without them it shows the value and `suffix`. Equipment and week days need none:
   * the chat words them.
   */
  text?: string;
  /** The unit after a number, translated. */
  suffix?: string;
  /** Of the age question alone: "YYYY-MM-DD". */
  birthDate?: string;
}

/**
 * What every input of the chat gets. It keeps what the user is choosing to itself and calls `onAnswer` when the
 * user sends; the progress, the bubble, the next question and a second press are the chat's affair.
 *
 * It is mounted anew for each question and each edit, and stands in a white panel that has the side margins,
 * lifts above the keyboard and scrolls when the input is higher than the room there is.
 */
export interface InputProps {
  step: ScriptStep;
  /**
   * Where the input starts: what the user answered earlier, or the question's own beginning (height 170, level
   * 25, nothing chosen). Ready to be sent as it is, except where the user has to choose first.
   */
  value: AnswerValue;
  /** The answers so far, since some questions depend on others: see `answeredValue` in `../answers`. */
  answers: readonly ChatAnswer[];
  /** Of the age question: the date as far as it is known, "YYYY-MM-DD". */
  birthDate?: string;
  onAnswer(given: GivenAnswer): void;
}
