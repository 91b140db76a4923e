import { DEAD_LINE } from './timely';

export type Fetch = (url: string, init: RequestInit) => Promise<Response>;

/** Why a request was given up, as opposed to a connection that broke. */
export class SilenceError extends Error {}

/**
 * Sends a request and reads its answer. Gives up on a dead line, or after
 * `timeout` milliseconds in all; what comes later counts no more.
 */
export function exchange(
  send: Fetch,
  url: string,
  init: RequestInit,
  timeout?: number,
): Promise<{ answer: Response; text: string }> {
  const connection = new AbortController();
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, timeout ?? DEAD_LINE * 1000);
    };
    const giveUp = () => {
      reject(new SilenceError());
      connection.abort();
    };
    const onArrival = () => {
      if (timeout === undefined && !connection.signal.aborted) wait();
    };

    wait();
    receive(send(url, { ...init, signal: connection.signal }), onArrival)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

async function receive(sent: Promise<Response>, onArrival: () => void) {
  const answer = await sent;
  onArrival();
  return { answer, text: await readText(answer, onArrival) };
}

/** Reads piece by piece, since on a slow line a long answer takes its time. */
async function readText(answer: Response, onArrival: () => void): Promise<string> {
  if (!answer.body) return answer.text();
  const reader = answer.body.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return text + decoder.decode();
    onArrival();
    text += decoder.decode(value, { stream: true });
  }
}
