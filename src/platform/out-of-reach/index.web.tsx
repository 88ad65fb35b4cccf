/*
 * Makes its children inert while `when` is true, in a wrapper that adds no box to the layout.
 */
import type { OutOfReachProps } from './types';

export function OutOfReach({ when, children }: OutOfReachProps) {
  return (
    <div inert={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
