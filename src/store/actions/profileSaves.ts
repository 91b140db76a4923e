import type { User, UserInfo } from '../../api/records';

let saves = 0;
/** By field, the save that wrote it last. */
const lastSaves = new Map<string, number>();

/** Notes which fields of the profile the user changes now. */
export function noteSave(info: UserInfo): void {
  saves += 1;
  for (const field of Object.keys(info)) lastSaves.set(field, saves);
}

/** For a request that starts now: its answer must not bring back what has been changed since. */
export function rememberSaves(): (answer: User) => User {
  const known = saves;
  return (answer) => {
    const info = Object.entries(answer.info ?? {}).filter(([field]) => (lastSaves.get(field) ?? 0) <= known);
    return { ...answer, info: Object.fromEntries(info) };
  };
}
