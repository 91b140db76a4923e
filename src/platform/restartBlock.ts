let blocked = false;
let waiting: (() => void)[] = [];

/** Called by screens that an update must not interrupt, such as a running workout. */
export function blockRestarts(): void {
  blocked = true;
}

export function allowRestarts(): void {
  blocked = false;
  const due = waiting;
  waiting = [];
  for (const goOn of due) goOn();
}

/** Resolves as soon as no screen blocks restarts. Restarts that the user asks for needn't wait for this. */
export const restartsAllowed = (): Promise<void> =>
  new Promise((resolve) => {
    if (blocked) waiting.push(resolve);
    else resolve();
  });
