import type { Fault, LoggedRequest } from '../types';

/** Thrown in place of an answer; the server cuts the connection then. */
export class ConnectionDropped extends TypeError {
  constructor() {
    super('fetch failed');
  }
}

interface ActiveFault {
  fault: Fault;
  left: number;
  /** Ends the fault and sends the answers that it delays. */
  end(): void;
  ended: Promise<void>;
}

const matches = (fault: Fault, { method, path }: LoggedRequest): boolean =>
  (!fault.method || fault.method.toUpperCase() === method) &&
  (fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : path === fault.path);

export class Faults {
  private active: ActiveFault[] = [];

  /** The latest fault of a path wins. */
  add(fault: Fault): () => void {
    let release = () => {};
    const ended = new Promise<void>((done) => {
      release = done;
    });
    const entry: ActiveFault = {
      fault,
      left: fault.times ?? Number.POSITIVE_INFINITY,
      ended,
      end: () => {
        this.active = this.active.filter((other) => other !== entry);
        release();
      },
    };
    this.active.unshift(entry);
    return entry.end;
  }

  take(request: LoggedRequest): ActiveFault | undefined {
    const entry = this.active.find(({ fault, left }) => left > 0 && matches(fault, request));
    if (entry) entry.left -= 1;
    return entry;
  }

  clear(): void {
    for (const { end } of this.active) end();
  }
}

/** Waits as long as the fault delays answers, or until it ends. */
export async function hold({ fault, ended }: ActiveFault): Promise<void> {
  if (!fault.delay) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waited = new Promise<void>((done) => {
    timer = setTimeout(done, fault.delay);
    // A delayed answer that a test has forgotten must not keep the process running.
    timer.unref?.();
  });
  await Promise.race([waited, ended]);
  clearTimeout(timer);
}

/** The answer that the fault sets; undefined if the service's own answer counts. */
export function spoiltAnswer({ status, body }: Fault): Response | undefined {
  if (status === undefined && body === undefined) return undefined;
  if (body === undefined) return new Response(null, { status });
  return typeof body === 'string'
    ? new Response(body, { status, headers: { 'Content-Type': 'text/plain; charset=utf-8' } })
    : Response.json(body, { status });
}
