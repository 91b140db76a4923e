import { beforeRestart } from './beforeRestart';

export { allowRestarts, blockRestarts } from './restartBlock';

export async function restartApp(): Promise<void> {
  await beforeRestart.run();
  window.location.reload();
}
