// The timers of the app and of the phone itself. What they throw is reported like any other error.

export const pause = (time: number) => new Promise<void>((done) => setTimeout(done, time));

interface Timer {
  repeats: boolean;
  time: number;
  timer: NodeJS.Timeout;
}

export function createTimers(guard: (run: () => void) => void) {
  const running = new Map<number, Timer>();
  let last = 0;

  const start = (repeats: boolean, run: () => void, time = 0) => {
    const id = ++last;
    const call = () => {
      if (!repeats) running.delete(id);
      guard(run);
    };
    running.set(id, { repeats, time, timer: repeats ? setInterval(call, time) : setTimeout(call, time) });
    return id;
  };
  const stop = (id: number) => {
    clearTimeout(running.get(id)?.timer);
    running.delete(id);
  };
  const count = (fits: (timer: Timer) => boolean) => [...running.values()].filter(fits).length;

  return {
    later: (run: () => void, time?: number) => start(false, run, time),
    every: (run: () => void, time = 0) => start(true, run, Math.max(4, time)),
    stop,
    stopAll: () => [...running.keys()].forEach(stop),
    repeating: () => count(({ repeats }) => repeats),
    /** Number of timeouts that wait for at most this many milliseconds in all. */
    shorterThan: (most: number) => count(({ repeats, time }) => !repeats && time <= most),
  };
}
