import { createContext } from 'react';
import type { Widget } from '../../query/types';

/**
 * The page's widgets without those that the member has closed. A context, because the rows'
 * properties don't change.
 */
export const PageWidgets = createContext<readonly Widget[]>([]);
