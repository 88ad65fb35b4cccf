import { AppRegistry } from 'react-native';

// The entry runs before any test imports a piece of the app, so files load in a phone's order.
const register = jest.spyOn(AppRegistry, 'registerComponent');
require('../../../index');
const provideRoot = register.mock.lastCall?.[1];
if (!provideRoot) throw new Error('The entry registers no root component');

export const Root = provideRoot();
