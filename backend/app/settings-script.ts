import type { Settings } from '../addresses';

/** Puts the settings into the page that loads the app, before the app's own scripts. */
export function withSettings(page: string, settings: Settings): string {
  const record = JSON.stringify(settings).replaceAll('<', '\\u003c');
  const script = `<script>window.__KESTOVA_SETTINGS__=${record}</script>`;
  return page.includes('<head>')
    ? page.replace('<head>', () => `<head>${script}`)
    : `${script}${page}`;
}
