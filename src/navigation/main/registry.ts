import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RouteName, ScreenProps } from '../routes';
import type { ScreenModule } from '../screens/lazy-screen';

export interface ScreenEntryOf<Name extends RouteName> {
  name: Name;
  component: () => Promise<ScreenModule<ScreenProps<Name>>>;
  options?: NativeStackNavigationOptions;
}

/**
 * How a feature registers a screen. Its `screens.ts` exports them as one list:
 *
 *     export const screens = [
 *       { name: 'Settings', component: () => import('./settings/settings-screen') },
 *     ] satisfies ScreenEntry[];
 *
 * `component` names the module whose default export is the screen; the module is loaded when the
 * screen is first shown. Where a route stands and how it slides in is decided here, in this folder;
 * `options` are laid over that.
 */
export type ScreenEntry = { [Name in RouteName]: ScreenEntryOf<Name> }[RouteName];
