/** Seconds after which the phone or browser counts as not answering. */
const PATIENCE = 5;
/** Seconds without any data after which a connection counts as dead. Users shouldn't have to wait longer. */
export const DEAD_LINE = 30;

/**
 * Rejects if the phone or the browser, for example its storage, doesn't answer within `patience` seconds. They are
 * counted one by one, so that the time in which a phone sleeps or a page is busy doesn't count.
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
