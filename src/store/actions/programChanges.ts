import { rememberUser } from '../state/rememberUser';

/** How many changes of the program the service has accepted. */
let accepted = 0;

/** A change was accepted, or may have been: what was asked before doesn't show it. */
export function noteProgramChange(): void {
  accepted += 1;
}

/** Asks for a part of the program, and again when a change came in between: the old state must not come back. */
export async function fetchCurrent<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const isSameUser = rememberUser();
  const before = accepted;
  const answer = await ask();
  return before === accepted || !isSameUser() ? answer : fetchCurrent(ask);
}
