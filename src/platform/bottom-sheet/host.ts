/*
 * Uses the library's modal provider itself as the host, adding nothing.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { BottomSheets } from './types';

export const BottomSheetHost: BottomSheets['BottomSheetHost'] = BottomSheetModalProvider;
