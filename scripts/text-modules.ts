import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const namespaced = 'src/resources/translations/namespaced';
const legacy = 'src/resources/translations/legacy';
const siteTexts = 'backend/site/texts';

/** The namespaces of the screens before the sign-in. All others load with their first screen. */
const startNamespaces = ['code_cross', 'sign_up', 'walkthrough'];

/**
 * The namespaces of the check-in tab. They are in one file, because the tab loads them all at once.
 */
const tabNamespaces = [
  'attendance',
  'booking',
  'family_member',
  'partner_activities',
  'plan_management_app',
  'product_restrictions',
  'subscription_management',
  'walkin',
];

/** The flat texts that the app itself shows. They are part of the first load. */
const shownKeys = [
  'cancel',
  'deprecate_os_version_button_text',
  'deprecate_os_version_description',
  'deprecate_os_version_link_text',
  'deprecate_os_version_title',
  'login_description_recovery_email_sent',
  'login_generic_error',
  'settings',
  'walkthrough_event_alert_message',
  'walkthrough_event_title',
  'walkthrough_location_alert_message',
  'walkthrough_location_title',
  'walkthrough_notification_alert_message',
  'walkthrough_notification_title',
];

const tablesIn = (folder: string) =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.json'))
    .map((name) => name.slice(0, -'.json'.length))
    .sort();

/** Writes a file only if its content changes, because file watchers react to each write. */
function write(path: string, lines: readonly string[]) {
  const text = ['// Written by `npm run generate`', ...lines, ''].join('\n');
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

function writeLanguage(tag: string) {
  const names = tablesIn(join(namespaced, tag));
  const isStart = (name: string) => startNamespaces.includes(name);
  const fileOf = (name: string) =>
    tabNamespaces.includes(name) ? `/* webpackChunkName: "tab-texts-${tag}" */ ` : '';
  write(join(namespaced, tag, 'index.generated.ts'), [
    "import type { FallbackResource } from '..';",
    ...names.filter(isStart).map((name) => `import ${name} from './${name}.json';`),
    `const resource: FallbackResource = { '${tag}': {`,
    ...names.map((name) =>
      isStart(name)
        ? `  ${name}: async () => ({ default: ${name} }),`
        : `  '${name}': () => import(${fileOf(name)}'./${name}.json'),`,
    ),
    '} };',
    'export default resource;',
  ]);
}

function shownTexts(tag: string) {
  const table: Record<string, string> = JSON.parse(
    readFileSync(join(legacy, `${tag}.json`), 'utf8'),
  );
  return Object.fromEntries(Object.entries(table).filter(([key]) => shownKeys.includes(key)));
}

/** Languages that must have every text. Regional variants contain only the texts that differ. */
export const wholeLanguages = ['de', 'es', 'fr-CA', 'it', 'pt'];

/**
 * Writes the keys as types, so that a text that is missing in English or in one of these languages
 * fails the type check.
 */
function writeKeyTypes(folder: string) {
  const names = tablesIn(join(folder, 'en'));
  const keysOf = (tag: string, name: string) => `keyof typeof import('./${tag}/${name}.json')`;
  const pairs = wholeLanguages.flatMap((tag) => names.map((name) => [tag, name] as const));
  write(join(folder, 'keys.generated.ts'), [
    'export interface TextKeys {',
    ...names.map((name) => `  '${name}': ${keysOf('en', name)};`),
    '}',
    `type Lacks<File extends string, Key extends string> = \`\${File} lacks "\${Key}": docs/add-a-text.md\`;`,
    'type None<Message extends never> = Message;',
    'export type Missing = None<',
    ...pairs.map(
      ([tag, name]) =>
        `  | Lacks<'${tag}/${name}.json', Exclude<TextKeys['${name}'], ${keysOf(tag, name)}>>`,
    ),
    '>;',
  ]);
}

/** Writes the modules that load the text files, and the types of their keys. */
export function writeTextModules(): void {
  const tags = readdirSync(namespaced, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name)
    .sort();
  tags.forEach(writeLanguage);
  [namespaced, siteTexts].forEach(writeKeyTypes);
  write(join(namespaced, 'languages.generated.ts'), [
    `export const startNamespaces = ${JSON.stringify(startNamespaces)};`,
    'export const languages = {',
    ...tags.map((tag) => `  '${tag}': () => import('./${tag}/index.generated'),`),
    '};',
  ]);
  const shown = Object.fromEntries(tablesIn(legacy).map((tag) => [tag, shownTexts(tag)]));
  write(join(legacy, 'shown.generated.ts'), [`export default ${JSON.stringify(shown, null, 2)};`]);
}
