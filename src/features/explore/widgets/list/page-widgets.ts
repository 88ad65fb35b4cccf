import { createContext } from 'react';
import type { Widget } from '../../query/types';

/** The page without what the member has closed. Rows hear of that here: their props stay put. */
export const PageWidgets = createContext<readonly Widget[]>([]);
