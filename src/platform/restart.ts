import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';
import { beforeRestart } from './beforeRestart';

export { allowRestarts, blockRestarts } from './restartBlock';

export async function restartApp(): Promise<void> {
  await beforeRestart.run();
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
}
