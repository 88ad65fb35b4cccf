import type { Page } from '@playwright/test';
import { type Finding, findFaults } from './page-facts';

interface Node {
  nodeId: string;
  parentId?: string;
  ignored: boolean;
  role?: { value?: unknown };
  name?: { value?: unknown };
  properties?: { name: string; value: { value?: unknown } }[];
}

/** Roles that need a name to be understood. */
const NAMED = new Set([
  'alertdialog',
  'button',
  'checkbox',
  'combobox',
  'dialog',
  'image',
  'link',
  'listbox',
  'menuitem',
  'option',
  'progressbar',
  'radio',
  'radiogroup',
  'slider',
  'switch',
  'tab',
  'textbox',
]);

/** Roles that are only valid inside another one. */
const HOMES: Readonly<Record<string, readonly string[]>> = {
  listitem: ['list'],
  option: ['listbox'],
  tab: ['tablist'],
};

/** The state that an element of this role must have; otherwise browsers guess it. */
const STATES: Readonly<Record<string, string>> = {
  checkbox: 'checked',
  radio: 'checked',
  switch: 'checked',
};

function findInTree(nodes: readonly Node[]): Finding[] {
  const byId = new Map(nodes.map((node) => [node.nodeId, node]));
  const roleOf = (node?: Node) => String(node?.role?.value ?? '');
  const homeOf = (node: Node): string => {
    const parent = byId.get(node.parentId ?? '');
    const role = roleOf(parent);
    return parent && (parent.ignored || role === 'generic' || role === 'none')
      ? homeOf(parent)
      : role;
  };

  return nodes.flatMap((node) => {
    if (node.ignored) return [];
    const role = roleOf(node);
    const name = String(node.name?.value ?? '').trim();
    const faults: string[] = [];
    if (NAMED.has(role) && !name) faults.push('has no name');
    if (HOMES[role] && !HOMES[role].includes(homeOf(node))) {
      faults.push(`stands in "${homeOf(node)}"`);
    }
    const state = STATES[role];
    if (state && !node.properties?.some((property) => property.name === state)) {
      faults.push(`does not say whether it is ${state}`);
    }
    return faults.map((detail) => ({ rule: 'tree', element: `${role} "${name}"`, detail }));
  });
}

/** Faults for members who use a screen reader or a keyboard, see badly or have large thumbs. */
export async function scan(page: Page): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  await session.detach();
  const findings = [...findInTree(nodes), ...(await page.evaluate(findFaults))];
  return findings.map(({ rule, element, detail }) => `${rule}: ${element} ${detail}`);
}
