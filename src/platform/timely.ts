/** So many silent seconds are no answer of the phone or the browser. */
const PATIENCE = 5;
/** So many, and a line counts as dead: nobody waits longer, the app has to give the screen back. */
export const DEAD_LINE = 30;

/**
 * For what the phone or the browser is asked and may never answer, such as its stores: then it rejects. The seconds are
 * counted one by one: while a phone sleeps or a page is busy, nothing could have answered.
 */
export function timely<Answer>(answer: Promise<Answer>, patience = PATIENCE): Promise<Answer> {
  return new Promise((resolve, reject) => {
    let silent = 0;
    const clock = setInterval(() => {
      silent += 1;
      if (silent < patience) return;
      clearInterval(clock);
      reject(new Error('No answer'));
    }, 1000);
    answer.then(resolve, reject).finally(() => clearInterval(clock));
  });
}
