/*
 * Registers the given component, then runs it by the same key inside the `root` element.
 */
import { AppRegistry } from 'react-native';
import type { RegisterRootComponent } from './types';

export const registerRootComponent: RegisterRootComponent = (root) => {
  AppRegistry.registerComponent('main', () => root);
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
};
