import { DEAD_LINE } from './timely';

export type Fetch = (url: string, init: RequestInit) => Promise<Response>;

/** The request was given up because no data came, as opposed to a broken connection. */
export class SilenceError extends Error {}

/**
 * Sends a request and reads its answer. Rejects after `timeout` milliseconds in all or, if that isn't set, after
 * `DEAD_LINE` seconds without any data.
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

/** Reads in pieces, so that a long answer over a slow connection doesn't count as silence. */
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
