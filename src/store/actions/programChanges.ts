import { rememberUser } from '../state/rememberUser';

let accepted = 0;

/** Call this when a change was accepted, or may have been. Answers to earlier requests don't include it. */
export function noteProgramChange(): void {
  accepted += 1;
}

/** Requests a part of the program, and again if the program was changed meanwhile: the old state must not come back. */
export async function fetchCurrent<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const isSameUser = rememberUser();
  const before = accepted;
  const answer = await ask();
  return before === accepted || !isSameUser() ? answer : fetchCurrent(ask);
}
