import { AppRegistry } from 'react-native';

// Loaded before any test imports a part of the app, so that files load in the same order as on a
// phone.
const register = jest.spyOn(AppRegistry, 'registerComponent');
require('../../../index');
const provideRoot = register.mock.lastCall?.[1];
if (!provideRoot) throw new Error('The entry registers no root component');

export const Root = provideRoot();
