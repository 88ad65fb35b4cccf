import type { PageStyle } from './types';

export type * from './types';

export const addPageStyle: PageStyle['addPageStyle'] = () => {};

export const setPageLanguage: PageStyle['setPageLanguage'] = () => {};
