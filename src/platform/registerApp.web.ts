import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** A page has nobody who would start the app by its name. */
export function registerApp(name: string, root: ComponentType): void {
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
