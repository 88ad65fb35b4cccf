export { Modal } from 'react-native';
export type * from './types';
