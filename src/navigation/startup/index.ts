export { AuthLoading } from './auth-loading';
export { screens } from './screens';
