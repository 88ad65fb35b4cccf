import { processColor, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON as Node } from 'react-test-renderer';

const knownStyles: Record<string, unknown> =
  // biome-ignore lint/suspicious/noReactNativeDeepImports: the only list of what the native side reads
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

const NUMBER =
  /^(fontSize|lineHeight|letterSpacing|border.*Width|shadow(Radius|Opacity)|elevation|flex|flexGrow|flexShrink|opacity|zIndex)$/;
const LENGTH =
  /^((min|max)?(width|height)|(margin|padding|inset).*|top|left|right|bottom|start|end|(row|column)?gap|flexBasis|border.*Radius)$/i;

const CHOICES: Readonly<Record<string, readonly unknown[]>> = {
  display: ['flex', 'none', 'contents'],
  position: ['absolute', 'relative', 'static'],
  overflow: ['visible', 'hidden', 'scroll'],
  textAlign: ['auto', 'left', 'right', 'center', 'justify'],
  borderStyle: ['solid', 'dotted', 'dashed'],
};

/**
 * The values of `accessibilityRole` that Android knows. It throws on others, which belong into
 * `role`.
 */
const ACCESSIBILITY_ROLES =
  'none button dropdownlist togglebutton link search image imagebutton keyboardkey text adjustable summary header alert checkbox combobox menu menubar menuitem progressbar radio radiogroup scrollbar spinbutton switch tab tablist timer list grid pager scrollview horizontalscrollview viewgroup webview drawerlayout slidingdrawer iconmenu toolbar'.split(
    ' ',
  );

function isTaken(key: string, value: unknown): boolean {
  if (!(key in knownStyles)) return false;
  if (NUMBER.test(key)) return Number.isFinite(value);
  if (LENGTH.test(key)) return Number.isFinite(value) || /^(auto|-?[\d.]+%)$/.test(String(value));
  if (/color$/i.test(key) && typeof value === 'string') return processColor(value) != null;
  return CHOICES[key]?.includes(value) ?? true;
}

function refusalsOf({ type, props, children }: Node): string[] {
  const refusals: string[] = [];
  if (/^[a-z]/.test(type)) refusals.push('is an element of the web');
  const text = children?.find((child) => typeof child === 'string' && child !== '');
  if (text && !/Text/.test(type)) refusals.push(`holds "${text}" outside a Text`);
  const role = props.accessibilityRole;
  if (role && !ACCESSIBILITY_ROLES.includes(role)) refusals.push(`has accessibilityRole "${role}"`);
  // Drawings have other styles.
  if (type.startsWith('RNSVG')) return refusals;
  for (const [key, value] of Object.entries(StyleSheet.flatten(props.style) ?? {})) {
    if (value != null && !isTaken(key, value)) refusals.push(`has the style ${key}: ${value}`);
  }
  return refusals;
}

type Tree = Node | (Node | string)[] | string | null;

/** Open windows that are not inside another one. Of several, iPhones show only the first. */
export function outerModals(tree: Tree): Node[] {
  if (!tree || typeof tree === 'string') return [];
  if (Array.isArray(tree)) return tree.flatMap(outerModals);
  return tree.type === 'Modal' ? [tree] : outerModals(tree.children);
}

/**
 * What leaves an iPhone with a layer that nobody sees and that takes all touches: a page above a
 * transparent screen becomes a second window of the stack, and a window whose screen is covered is
 * closed behind React Native's back and never shows again.
 */
export function strayWindows(tree: Tree): string[] {
  if (!tree || typeof tree === 'string') return [];
  if (Array.isArray(tree)) return tree.flatMap(strayWindows);
  const screens = (tree.children ?? [])
    .filter((child) => typeof child !== 'string')
    .filter(({ type }) => /^RNS(Modal)?Screen$/.test(type));
  const idOf = ({ props }: Node) => String(props.screenId).replace(/-.*/, '');
  const windows = screens.filter(({ type }) => type === 'RNSModalScreen').map(idOf);
  const covered = tree.type === 'RNSScreenStack' ? screens.slice(0, -1) : [];
  return [
    ...(windows.length > 1 ? [`Opens above a transparent screen: ${windows.join(', ')}`] : []),
    ...covered.flatMap((screen) =>
      outerModals(screen).map(() => `A window of ${idOf(screen)} stays open under another screen`),
    ),
    ...strayWindows(tree.children),
  ];
}

/** Faults that browsers ignore, while phones throw or show nothing. */
export function scan(tree: Tree, near = ''): string[] {
  if (!tree || typeof tree === 'string') return [];
  if (Array.isArray(tree)) return tree.flatMap((node) => scan(node, near));
  const place = tree.props.testID ? ` at "${tree.props.testID}"` : near;
  return [
    ...refusalsOf(tree).map((refusal) => `${tree.type}${place} ${refusal}`),
    ...scan(tree.children, place),
  ];
}
