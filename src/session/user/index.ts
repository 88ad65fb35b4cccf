export * from './actions';
export { initialUserState, userReducer } from './reducer';
export * from './selectors';
export * from './thunks';
export type {
  AccountInfo,
  StateWithUser,
  UserFailure,
  UserRecord,
  UserState,
  UserThunk,
} from './types';
