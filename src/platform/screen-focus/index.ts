/*
 * Passes the children through and ignores carets, focus and names; only a step has an effect, by
 * way of `useArrival`.
 */
import { useArrival } from '../press-guard';
import type * as Contract from './types';

export const ScreenFocus: Contract.ScreenFocus = ({ children }) => children;

export const dropCaret: Contract.DropCaret = () => {};

export const restoreFocus: Contract.RestoreFocus = () => {};

export const useScreenName: Contract.UseScreenName = () => {};

export const useScreenStep: Contract.UseScreenStep = (step) => useArrival(step);
