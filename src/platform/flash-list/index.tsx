import { FlashList as LibraryList } from '@shopify/flash-list';
import type * as Contract from './types';

export const FlashList: Contract.FlashList = LibraryList;
