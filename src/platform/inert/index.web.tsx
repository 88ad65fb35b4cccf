/*
 * Makes covered content inert through a wrapper that `display: contents` keeps out of the layout.
 */
import type { InertProps } from './types';

export function Inert({ when, children }: InertProps) {
  return (
    <div inert={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
