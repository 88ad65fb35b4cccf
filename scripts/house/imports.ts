/*
 * Finds the source files under a folder and reads their imports by pattern, without parsing
 * TypeScript. importsOf strips the comments, matches static and then lazy imports, and looks up
 * the project's own targets on disk. Paths are relative to the working directory, so the process
 * has to run at the project's root.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize, relative } from 'node:path';

export interface Import {
  from: string;
  /** A file of the project, or the name of a package. */
  to: string;
  isOwn: boolean;
  typeOnly: boolean;
  /** Imported when first needed, so it can't hold up a start or close a circle. */
  lazy: boolean;
  names: readonly string[];
}

/**
 * The clause can't contain quotes or semicolons, so a match doesn't run past the end of a
 * statement. It is optional, for `import './x'`.
 */
const STATIC = /(?:^|\n)\s*(import|export)\s+(type\s+)?([^'";]*?\sfrom\s+)?['"]([^'"\n]+)['"]/g;
const LAZY = /\b(?:import|require)\(\s*['"]([^'"\n]+)['"]\s*\)/g;
/**
 * The first that exists wins: `./card` means card.ts before card/index.ts.
 */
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
  // The bare path is tried first and may be a folder. isFile passes over it, so that its index can
  // match.
  return ENDINGS.map((ending) => base + ending).find(
    (path) => existsSync(path) && statSync(path).isFile(),
  );
}

/**
 * Reads only what is in braces: `row, { type Id, card as c }` gives ['card'].
 */
function namesIn(clause: string): string[] {
  const list = /\{([^}]*)\}/.exec(clause)?.[1] ?? '';
  return list
    .split(',')
    .map((name) => name.trim())
    .filter((name) => name && !name.startsWith('type '))
    .map((name) => name.split(' as ')[0]?.trim() ?? name);
}

export function importsOf(file: string): Import[] {
  const text = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/[^\n]*/g, '');
  const found: Import[] = [];
  const add = (target: string, rest: Pick<Import, 'typeOnly' | 'lazy' | 'names'>) => {
    const isOwn = target.startsWith('.') || target.startsWith('@/');
    const to = isOwn ? resolve(file, target) : target;
    // An own target for which no file is found is left out.
    if (to) found.push({ from: relative('.', file), to, isOwn, ...rest });
  };
  for (const [, , type, clause, target] of text.matchAll(STATIC)) {
    if (target) add(target, { typeOnly: Boolean(type), lazy: false, names: namesIn(clause ?? '') });
  }
  for (const [, target] of text.matchAll(LAZY)) {
    if (target) add(target, { typeOnly: false, lazy: true, names: [] });
  }
  return found;
}
