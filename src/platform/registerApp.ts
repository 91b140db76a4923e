import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone starts the app by its name; the projects that Expo generates call every app "main". */
export function registerApp(name: string, findRoot: () => ComponentType<{ initialURL?: string }>): void {
  // At once: a push may start the code without showing the app.
  const root = findRoot();
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.registerComponent('main', () => root);
}
