import type * as Contract from './types';

export { arrive } from './arrive';
export { useArrival } from './use-arrival';

export const Guarded: Contract.Guarded = ({ children }) => children;

export const AlwaysPressable: Contract.AlwaysPressable = ({ children }) => (
  <div data-always-pressable="" style={{ display: 'contents' }}>
    {children}
  </div>
);
