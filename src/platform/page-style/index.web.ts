import type { PageStyle } from './types';

export type * from './types';

export const addPageStyle: PageStyle['addPageStyle'] = (css) => {
  const sheet = document.createElement('style');
  sheet.textContent = css;
  document.head.append(sheet);
};

export const setPageLanguage: PageStyle['setPageLanguage'] = (tag) => {
  document.documentElement.lang = tag;
};
