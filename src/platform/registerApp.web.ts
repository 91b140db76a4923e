import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/**
 * A page has nobody who would start the app by its name. The app's own code runs in a task of its own, after that of
 * the libraries: in between the page answers.
 */
export function registerApp(name: string, findRoot: () => ComponentType): void {
  AppRegistry.registerComponent(name, findRoot);
  setTimeout(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}
