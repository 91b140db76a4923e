import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone starts the app by its name, which is "main" in projects that Expo has generated. */
export function registerApp(name: string, findRoot: () => ComponentType<{ initialURL?: string }>): void {
  // Loaded at once: a push may start the code without showing the app.
  const root = findRoot();
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.registerComponent('main', () => root);
}
