export * from './actions';
export { userReducer } from './reducer';
export * from './selectors';
export * from './thunks';
export type { AccountInfo, StateWithUser, UserRecord } from './types';
