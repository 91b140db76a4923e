import { beforeRestart } from './beforeRestart';

export { allowRestarts, blockRestarts } from './restartBlock';

/** Starts the app's code anew. */
export async function restartApp(): Promise<void> {
  await beforeRestart.run();
  window.location.reload();
}
