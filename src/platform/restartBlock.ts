let blocked = false;
let waiting: (() => void)[] = [];

/** For a screen that an update must not interrupt, such as a running workout. */
export function blockRestarts(): void {
  blocked = true;
}

export function allowRestarts(): void {
  blocked = false;
  const due = waiting;
  waiting = [];
  for (const goOn of due) goOn();
}

/** Settles as soon as no screen minds a restart. What the user asks for needn't wait. */
export const restartsAllowed = (): Promise<void> =>
  new Promise((resolve) => {
    if (blocked) waiting.push(resolve);
    else resolve();
  });
