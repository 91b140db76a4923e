import { readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { type Context, keptFor } from '../app';

/** Raise it when saved data no longer fits the code. */
const VERSION = 4;
const PAUSE_MS = 500;

/**
 * Serialized as one object, so that references to an account, as in bookings, still lead to the same account after
 * loading.
 */
const pack = ({ accounts, world, settings, broadcast }: Context) => ({
  version: VERSION,
  accounts: accounts.state,
  world,
  settings,
  remoteConfig: broadcast.remoteConfig,
  kept: [world, ...accounts.state.all].map((owner) => [owner, keptFor.get(owner) ?? {}] as const),
});

function restore(context: Context, file: string): void {
  const saved: ReturnType<typeof pack> = deserialize(readFileSync(file));
  if (saved.version !== VERSION) throw new Error('it is of another version');
  for (const [owner, kept] of saved.kept) keptFor.set(owner, kept);
  context.accounts.state = saved.accounts;
  context.world = saved.world;
  Object.assign(context.settings, saved.settings);
  context.broadcast.remoteConfig = saved.remoteConfig;
}

/**
 * Loads the data of the last run from the file. Call `touch` after each request and `save` at the end to keep the file
 * up to date.
 */
export function keepWorld(context: Context, file: string) {
  try {
    restore(context, file);
  } catch (failure) {
    if ((failure as NodeJS.ErrnoException).code !== 'ENOENT')
      console.warn(`The saved world can't be used, a fresh one begins: ${(failure as Error).message}`);
  }

  let timer: ReturnType<typeof setTimeout> | undefined;
  function save(): void {
    clearTimeout(timer);
    timer = undefined;
    const part = `${file}.part`;
    try {
      // If the process is killed while it writes, the previous file is still complete.
      writeFileSync(part, serialize(pack(context)));
      renameSync(part, file);
    } catch (failure) {
      rmSync(part, { force: true });
      console.error(`The world can't be saved: ${(failure as Error).message}`);
    }
  }
  return {
    save,
    touch: () => {
      timer ??= setTimeout(save, PAUSE_MS);
    },
  };
}
