import type { ChatProgress } from '../../store/chatProgress';
import type { ChatAnswer } from './inputs/types';
import { CHAT_MODELS } from './models';
import { placeAfter, placeOf, type Script } from './script';

/**
 * Assigns the stored answers to the steps of this script. The trainer may have got another script meanwhile, and answers
 * would end up in each other's fields. Then the k-th answer of a kind belongs to the k-th step of that kind, and answers
 * to questions that are no longer asked are dropped.
 */
export function pointAnswers(script: Script, answers: readonly ChatAnswer[]): ChatAnswer[] {
  if (answers.every(({ pointer, mode_id }) => script[pointer]?.model === mode_id)) return [...answers];
  const seen = new Map<number, number>();
  return answers.flatMap((answer) => {
    const places = script.flatMap(({ model }, place) => (model === answer.mode_id ? [place] : []));
    const count = seen.get(answer.mode_id) ?? 0;
    seen.set(answer.mode_id, count + 1);
    const pointer = places[Math.min(count, places.length - 1)];
    return pointer === undefined ? [] : [{ ...answer, pointer }];
  });
}

/** Index of the step to go on at. Undefined if the questionnaire has to start again. */
export function placeToResume(script: Script, { question, answers }: ChatProgress): number | undefined {
  const last = answers.at(-1);
  const first = placeOf(script, question?.model ?? -1);
  // Several questions may be of the same kind, so the message is compared too. After a line of the trainer, however,
  // the script is played again from its first line.
  const same = script.findIndex(
    ({ model, message }) => model === question?.model && message === question.message,
  );
  const reached = question?.model === CHAT_MODELS.Info || same < 0 ? first : same;
  const answered = last && script[last.pointer];
  const isAnswered = answered?.model === question?.model && answered?.message === question?.message;
  // The app was ended before the next question came, or the question is no longer in the script.
  if (last && (isAnswered || reached < 0)) return placeAfter(script, last, answers);
  return reached < 0 ? undefined : reached;
}
