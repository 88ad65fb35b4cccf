import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize, relative } from 'node:path';

export interface Import {
  from: string;
  /** A file of the project, or the name of a package. */
  to: string;
  isOwn: boolean;
  typeOnly: boolean;
  /**
   * Whether it is loaded when first needed, so that it can't slow a start or close an import cycle.
   */
  lazy: boolean;
  /** The imported names as the target exports them; `*` for all. */
  names: readonly string[];
  /** The names under which `export … from` exports them again. */
  passesOn: readonly string[];
}

const STATIC = /(?:^|\n)\s*(import|export)\s+(type\s+)?([^'";]*?\sfrom\s+)?['"]([^'"\n]+)['"]/g;
const LAZY = /\b(?:import|require)\(\s*['"]([^'"\n]+)['"]\s*\)/g;
const ENDINGS = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx', '.json'];

export function sourceFiles(folder: string): string[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sourceFiles(path);
    return /\.tsx?$/.test(entry.name) ? [path] : [];
  });
}

function resolve(from: string, target: string): string | undefined {
  const base = target.startsWith('@/')
    ? join('src', target.slice(2))
    : normalize(join(dirname(from), target));
  return ENDINGS.map((ending) => base + ending).find(
    (path) => existsSync(path) && statSync(path).isFile(),
  );
}

/**
 * The names in an import clause, without types: as the target exports them, and as this file calls
 * them.
 */
function namesIn(clause: string): { there: string; here: string }[] {
  if (clause.startsWith('*')) return [{ there: '*', here: /as (\w+)/.exec(clause)?.[1] ?? '*' }];
  return (/\{([^}]*)\}/.exec(clause)?.[1] ?? '')
    .split(',')
    .map((name) => name.trim())
    .filter((name) => name && !name.startsWith('type '))
    .map((name) => {
      const [there = name, here = there] = name.split(' as ');
      return { there, here };
    });
}

export const codeOf = (file: string) =>
  readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/[^\n]*/g, '');

export function importsOf(file: string): Import[] {
  const text = codeOf(file);
  const found: Import[] = [];
  const add = (target: string, rest: Omit<Import, 'from' | 'to' | 'isOwn'>) => {
    const isOwn = target.startsWith('.') || target.startsWith('@/');
    const to = isOwn ? resolve(file, target) : target;
    if (to) found.push({ from: relative('.', file), to, isOwn, ...rest });
  };
  for (const [, keyword, type, clause = '', target] of text.matchAll(STATIC)) {
    if (!target) continue;
    const names = namesIn(clause);
    add(target, {
      typeOnly: Boolean(type),
      lazy: false,
      names: names.map(({ there }) => there),
      passesOn: keyword === 'export' ? names.map(({ here }) => here) : [],
    });
  }
  for (const [, target] of text.matchAll(LAZY)) {
    if (target) add(target, { typeOnly: false, lazy: true, names: [], passesOn: [] });
  }
  return found;
}
