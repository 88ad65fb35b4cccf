import { type Import, importsOf, sourceFiles } from './imports';

/** Kits that draw, move and list things, and those that hold the app together, are free to use. */
const FREE_KITS =
  /^(react|react-dom|react-native|react-native-(svg|reanimated|worklets|gesture-handler|safe-area-context|screens)|react-redux|redux-persist|rxjs|graphql|expo-linear-gradient|@react-navigation|@apollo|@reduxjs|@shopify|@gorhom)(\/|$)/;

/** What the framework itself offers of the device, and the facility to use in its place. */
const DEVICE_PARTS: Readonly<Record<string, string>> = {
  AccessibilityInfo: 'accessibility',
  Alert: 'system-alert',
  AppState: 'app-state',
  BackHandler: 'back-button',
  Clipboard: 'clipboard',
  Linking: 'links',
  NativeModules: 'a facility of its own',
  PermissionsAndroid: 'permissions',
  Platform: 'os',
  Settings: 'fast-store',
  Share: 'share',
};

const isTest = (file: string) => /\.test\.tsx?$/.test(file);

/** The folder whose index speaks for a file: src/<room>/<package>. */
function packageOf(file: string): string | undefined {
  return /^(src\/(?:platform|shell|session|navigation|components|features)\/[^/]+)\//.exec(
    file,
  )?.[1];
}

function findCircles(imports: readonly Import[]): string[] {
  const next = new Map<string, string[]>();
  for (const { from, to, isOwn, typeOnly, lazy } of imports) {
    if (!isOwn || typeOnly || lazy) continue;
    next.set(from, [...(next.get(from) ?? []), to]);
  }
  const done = new Set<string>();
  const circles: string[] = [];
  const visit = (file: string, path: readonly string[]) => {
    const start = path.indexOf(file);
    if (start >= 0) {
      circles.push([...path.slice(start), file].join(' -> '));
      return;
    }
    if (done.has(file)) return;
    for (const target of next.get(file) ?? []) visit(target, [...path, file]);
    done.add(file);
  };
  for (const file of next.keys()) visit(file, []);
  return circles.map(
    (circle) =>
      `Import circle: ${circle}\n  Hand one side to the other at start, or move what both need into a third file.`,
  );
}

function checkImport({ from, to, isOwn, typeOnly, lazy, names }: Import): string[] {
  if (!from.startsWith('src/') || isTest(from)) return [];
  const inPlatform = from.startsWith('src/platform/');
  if (!isOwn) {
    if (inPlatform || typeOnly) return [];
    if (!FREE_KITS.test(to)) {
      return [
        `${from} imports the device kit "${to}".\n  Use or add a facility in src/platform/ (docs/add-a-device-facility.md).`,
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
  // What a feature registers loads nothing by itself, where its index may.
  if (file === 'screens.ts' && from.startsWith('src/navigation/')) return [];
  // The shared screens are registered in one list, each to be loaded when it is first shown.
  if (lazy && from === 'src/components/screens.ts') return [];
  return [
    `${from} reaches past ${target}/index.ts into ${to}.\n  Import from the index, and export there what others may use.`,
  ];
}

/** All that the house rules have to say about the tree, each with what to do instead. */
export function checkHouse(): string[] {
  const imports = ['src', 'backend'].flatMap(sourceFiles).flatMap(importsOf);
  return [...findCircles(imports), ...imports.flatMap(checkImport)];
}
