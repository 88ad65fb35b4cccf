import { checkBuiltIns } from './built-ins';
import { findCircles, findFeatureCircles, isFeatureIndex } from './circles';
import { codeOf, type Import, importsOf, sourceFiles } from './imports';

/** Libraries that may be imported anywhere. */
const FREE_LIBRARIES =
  /^(react|react-dom|react-native|react-native-(svg|reanimated|worklets|gesture-handler|safe-area-context|screens)|react-redux|redux-persist|rxjs|graphql|date-fns|uqr|jsbarcode|expo-linear-gradient|@react-navigation|@apollo|@reduxjs|@gorhom)(\/|$)/;

/**
 * Parts of React Native that belong to the device, with the folder of `platform/` to use instead.
 */
const DEVICE_PARTS: Readonly<Record<string, string>> = {
  AccessibilityInfo: 'accessibility',
  Alert: 'system-alert',
  AppState: 'app-state',
  BackHandler: 'back-button',
  Clipboard: 'clipboard',
  Linking: 'links',
  Modal: 'modal',
  NativeModules: 'a facility of its own',
  PermissionsAndroid: 'permissions',
  Pressable: 'press-guard',
  Platform: 'os',
  Settings: 'fast-store',
  Share: 'share',
  TouchableHighlight: 'press-guard',
  TouchableOpacity: 'press-guard',
  TouchableWithoutFeedback: 'press-guard',
};

const isTest = (file: string) => /\.test\.tsx?$|\/testing(-[\w-]+)?(\.tsx?$|\/)/.test(file);

/** The folder of a file whose index exports it: src/<layer>/<package>. */
function packageOf(file: string): string | undefined {
  return /^(src\/(?:platform|shell|session|navigation|components|features)\/[^/]+)\//.exec(
    file,
  )?.[1];
}

/** Imports run downwards in this list; types may come from anywhere. */
const LAYERS = [
  'app',
  'navigation',
  'features',
  'components',
  'session',
  'store',
  'design-system',
  'shell',
  'platform',
  'resources',
];

const layerOf = (file: string) => LAYERS.indexOf(file.split('/')[1] ?? '');

function checkOrder({ from, to, isOwn, typeOnly }: Import): string[] {
  if (!isOwn || typeOnly || isTest(from)) return [];
  if (![from, to].every((file) => file.startsWith('src/')) || layerOf(to) >= layerOf(from))
    return [];
  return [
    `${from} imports ${to}, which lies above it (${LAYERS.join(' > ')}).\n  Move what is needed down, or have it handed in from above. \`import type\` is free.`,
  ];
}

function checkFeatureIndex(file: string): string[] {
  const rest = codeOf(file).replace(/export (type )?\{[^}]*\}( from '\.[^']+')?;/g, '');
  if (!rest.trim()) return [];
  return [
    `${file} does more than pass on names of its own feature.\n  Write only \`export { name } from './file'\` there: all else would load with every use of it.`,
  ];
}

/** Refuses imports without names, because both bundlers drop a file whose exports nobody uses. */
function checkEffects(file: string): string[] {
  return [...codeOf(file).matchAll(/^import '((?:\.|@\/)[^']*)(?<!\.css)'/gm)].map(
    ([, target]) =>
      `${file} imports "${target}" for its effect.\n  Export a function there, and call it from the entry.`,
  );
}

function checkImport({ from, to, isOwn, typeOnly, lazy, names }: Import): string[] {
  if (!from.startsWith('src/') || isTest(from)) return [];
  const inPlatform = from.startsWith('src/platform/');
  if (!isOwn) {
    if (inPlatform || typeOnly) return [];
    if (!FREE_LIBRARIES.test(to)) {
      return [
        `${from} imports the device library "${to}".\n  Use or add a facility in src/platform/ (docs/add-a-device-facility.md).`,
      ];
    }
    if (to !== 'react-native') return [];
    return names
      .filter((name) => Object.hasOwn(DEVICE_PARTS, name))
      .map(
        (name) =>
          `${from} takes "${name}" from the framework.\n  Import from '@/platform/${DEVICE_PARTS[name]}' instead.`,
      );
  }
  if (to.startsWith('backend/') && !typeOnly) {
    return [`${from} imports ${to}.\n  The app knows the back end only over the wire.`];
  }
  const target = packageOf(to);
  if (!target || packageOf(from) === target || typeOnly) return [];
  const file = to.slice(target.length + 1);
  if (/^index\./.test(file)) return [];
  // The navigation may import a feature's `screens.ts` directly, because the feature's index may
  // load more.
  if (file === 'screens.ts' && from.startsWith('src/navigation/')) return [];
  // The list of shared screens imports them lazily.
  if (lazy && from === 'src/components/screens.ts') return [];
  return [
    `${from} reaches past ${target}/index.ts into ${to}.\n  Import from the index, and export there what others may use.`,
  ];
}

/** All violations of the import rules, each with what to do instead. */
export function checkImports(): string[] {
  const files = ['src', 'backend'].flatMap(sourceFiles);
  const imports = files.flatMap(importsOf);
  return [
    ...findCircles(imports),
    ...findFeatureCircles(imports.filter(({ from }) => !isTest(from))),
    ...files.filter(isFeatureIndex).flatMap(checkFeatureIndex),
    ...imports.flatMap(checkOrder),
    ...files.filter((file) => !isTest(file)).flatMap(checkBuiltIns),
    ...imports.flatMap(checkImport),
    ...[...files, 'index.ts'].filter((file) => !isTest(file)).flatMap(checkEffects),
  ];
}
