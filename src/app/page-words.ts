import { copyFor } from '@/components/feedback';
import type { PageWords } from '@/platform/links';
import { t } from '@/shell/i18n';

/** What a browser's member reads about a page that opens in a window of its own. */
export const pageWords: PageWords = {
  waiting: () => t('accessibility.control.loading'),
  failed(error) {
    const { title, description } = copyFor(error);
    return { title: t(title), message: t(description), close: t('accessibility.control.close') };
  },
  held: () => ({
    title: t('held_page.title'),
    message: t('held_page.message'),
    open: t('held_page.action'),
    close: t('accessibility.control.close'),
  }),
};
