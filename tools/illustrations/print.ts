/** Writes a drawing down: as the app's module, and as markup for the contact sheet. */
import type { Drawing, Node } from './drawing';
import type { Name } from './names';
import { pathData } from './outline';

type Props = readonly (readonly [string, unknown])[];
type Element = { tag: string; props: Props; children: Element[] };

const elementsOf = (nodes: readonly Node[], decimals: number): Element[] =>
  nodes.flatMap((node): Element[] => {
    if (node.kind === 'part') return elementsOf(node.children, decimals);
    if (node.kind !== 'shape') {
      const props = Object.entries(node.props);
      return [{ tag: node.kind, props, children: elementsOf(node.children, decimals) }];
    }
    const props: [string, unknown][] = [
      ['d', pathData(node.outline, decimals)],
      ['fill', node.fill],
    ];
    if (node.opacity !== undefined) props.push(['opacity', node.opacity]);
    return [{ tag: 'Path', props, children: [] }];
  });

const tagsOf = (elements: Element[]): string[] =>
  elements.flatMap(({ tag, children }) => [tag, ...tagsOf(children)]);

const written = (value: unknown): string => {
  if (typeof value === 'string') return `"${value}"`;
  if (typeof value !== 'object' || !value) return `{${String(value)}}`;
  const entries = Object.entries(value).map(([name, text]) => `${name}: '${text}'`);
  return `{{ ${entries.join(', ')} }}`;
};

/** In the project's own layout, so that the formatter finds nothing to do. */
function jsx({ tag, props, children }: Element, indent = '      '): string {
  const list = props.map(([name, value]) => `${name}=${written(value)}`);
  const end = children.length > 0 ? '>' : ' />';
  const short = `${indent}<${[tag, ...list].join(' ')}${end}`;
  const long = [`${indent}<${tag}`, ...list.map((prop) => `${indent}  ${prop}`)].join('\n');
  const start = short.length > 100 ? `${long}\n${indent}${end.trim()}` : short;
  if (children.length === 0) return start;
  const inside = children.map((child) => jsx(child, `${indent}  `));
  return [start, ...inside, `${indent}</${tag}>`].join('\n');
}

const componentName = (name: Name) => `Svg${name === 'SmartWatch' ? 'Smartwatch' : name}`;

/** A tenth of a unit can't be seen. These have parts that must agree with each other, or a mask. */
const decimals: Partial<Record<Name, number>> = { Bike: 2, Coins: 3, CoinsGreen: 3, Planning: 3 };

export function moduleOf(name: Name, { nodes, width = 312, height = 312 }: Drawing): string {
  const elements = elementsOf(nodes, decimals[name] ?? 1);
  const tags = [...new Set(tagsOf(elements))].sort();
  return `import Svg, { ${tags.join(', ')} } from 'react-native-svg';
import type { IllustrationProps } from './IllustrationProps';

export default function ${componentName(name)}(props: IllustrationProps) {
  return (
    <Svg
      width={${width}}
      height={${height}}
      viewBox="0 0 ${width} ${height}"
      fill="none"
      xmlns="http://www.w3.org/2000/svg"
      {...props}
    >
${elements.map((element) => jsx(element)).join('\n')}
    </Svg>
  );
}
`;
}

const attributes: Readonly<Record<string, string>> = { clipPath: 'clip-path' };
const cssOf = (value: object) =>
  Object.entries(value).map(
    ([name, text]) => `${name.replace(/[A-Z]/g, '-$&').toLowerCase()}:${text}`,
  );

function markup({ tag, props, children }: Element): string {
  const name = tag.charAt(0).toLowerCase() + tag.slice(1);
  const list = props.map(([key, value]) => {
    const text = typeof value === 'object' && value ? cssOf(value).join(';') : String(value);
    return ` ${attributes[key] ?? key}="${text}"`;
  });
  return `<${name}${list.join('')}>${children.map(markup).join('')}</${name}>`;
}

export const svgOf = ({ nodes, width = 312, height = 312 }: Drawing, size: number): string =>
  `<svg width="${size}" height="${size}" viewBox="0 0 ${width} ${height}" fill="none">${elementsOf(
    nodes,
    1,
  )
    .map(markup)
    .join('')}</svg>`;
