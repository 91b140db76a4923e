import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone starts the app by its name; the projects that Expo generates call every app "main". */
export function registerApp(name: string, root: ComponentType<{ initialURL?: string }>): void {
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.registerComponent('main', () => root);
}
