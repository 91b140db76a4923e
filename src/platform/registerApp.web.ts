import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/**
 * In a browser the app has to start itself. Its code runs in a separate task after that of the libraries, so that the
 * page can respond in between.
 */
export function registerApp(name: string, findRoot: () => ComponentType): void {
  AppRegistry.registerComponent(name, findRoot);
  setTimeout(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}
