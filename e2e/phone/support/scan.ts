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
