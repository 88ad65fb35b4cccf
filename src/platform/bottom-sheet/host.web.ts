/*
 * Renders the children as they are, with no provider around them.
 */
import type { BottomSheets } from './types';

export const BottomSheetHost: BottomSheets['BottomSheetHost'] = ({ children }) => children;
