/** Finds where a name is defined that an index file only passes on, as the browser build sees it. */
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, statSync } = require('node:fs');
const path = require('node:path');
const { parse } = require('@babel/parser');

const root = path.join(__dirname, '..', '..');
const sources = path.join(root, 'src');
const modules = path.join(root, 'node_modules');

/** In the bundler's order. */
const endings = ['.web.ts', '.ts', '.web.tsx', '.tsx', '.mjs', '.web.js', '.js'];

/** Libraries worth the trouble, with the index that the bundler would take. */
const entries = {
  graphql: 'graphql/index.mjs',
  'react-native': 'react-native-web/dist/index.js',
  'react-native-svg': 'react-native-svg/lib/module/index.js',
  'react-native-web': 'react-native-web/dist/index.js',
  rxjs: 'rxjs/dist/esm/index.js',
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/cache': '@apollo/client/cache/index.js',
  '@apollo/client/incremental': '@apollo/client/incremental/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/link/batch-http': '@apollo/client/link/batch-http/index.js',
  '@apollo/client/link/http': '@apollo/client/link/http/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/react/internal': '@apollo/client/react/internal/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
  '@react-navigation/routers': '@react-navigation/routers/lib/module/index.js',
};

const isFile = (file) => existsSync(file) && statSync(file).isFile();
const isOfLibrary = (file) => file.startsWith(modules);
const isIndex = (file) =>
  isOfLibrary(file) ? /\.m?js$/.test(file) : /[\\/]index(\.web)?\.tsx?$/.test(file);

function resolve(source, from) {
  if (Object.hasOwn(entries, source)) return path.join(modules, entries[source]);
  const isOwn = source.startsWith('@/');
  if (!isOwn && !source.startsWith('.')) return undefined;
  const target = isOwn
    ? path.join(sources, source.slice(2))
    : path.resolve(path.dirname(from), source);
  const candidates = [
    target,
    ...endings.map((ending) => target + ending),
    ...endings.map((ending) => path.join(target, `index${ending}`)),
  ];
  return candidates.find(isFile);
}

const nameOf = (node) => node.name ?? node.value;

/** The names that an import statement makes, each with where it comes from. */
function* importedNames({ specifiers, source }) {
  for (const { type, local, imported } of specifiers) {
    const name = { ImportDefaultSpecifier: 'default', ImportNamespaceSpecifier: '*' }[type];
    yield [local.name, { source: source.value, name: name ?? nameOf(imported) }];
  }
}

/** What an index passes on, by name; nothing for a module that does more than that. */
function readIndex(file) {
  if (!isIndex(file)) return undefined;
  const { program } = parse(readFileSync(file, 'utf8'), {
    sourceType: 'module',
    plugins: file.endsWith('.ts') ? ['typescript'] : ['typescript', 'jsx'],
  });
  const imported = new Map();
  const names = new Map();
  const stars = [];
  for (const statement of program.body) {
    const { type, source, specifiers, exportKind, declaration } = statement;
    if (exportKind === 'type') continue;
    // Libraries say of themselves that loading a constant does nothing else.
    if (type === 'ExportNamedDeclaration' && declaration && isOfLibrary(file)) continue;
    if (type === 'ExportAllDeclaration') stars.push(source.value);
    else if (type === 'ImportDeclaration' && specifiers.length > 0) {
      for (const [name, origin] of importedNames(statement)) imported.set(name, origin);
    } else if (type === 'ExportNamedDeclaration' && specifiers.length > 0) {
      for (const { exported, local } of specifiers) {
        const origin = source
          ? { source: source.value, name: local ? nameOf(local) : '*' }
          : imported.get(nameOf(local));
        if (origin) names.set(nameOf(exported), origin);
      }
    } else return undefined;
  }
  return stars.length + names.size > 0 ? { names, stars } : undefined;
}

const indexes = new Map();

function indexOf(file) {
  if (!indexes.has(file)) indexes.set(file, readIndex(file));
  return indexes.get(file);
}

/** Whether a module that is no index declares the name itself. */
function findOwn(file, name) {
  const text = readFileSync(file, 'utf8');
  const declares = new RegExp(`^export (const|class|function) ${name}\\b`, 'm').test(text);
  return declares ? { file, name } : undefined;
}

/** The module that defines a name, and what it is called there. */
function findDefinition(file, name) {
  const index = indexOf(file);
  if (!index) return { file, name };
  const passedOn = index.names.get(name);
  if (passedOn) {
    const next = resolve(passedOn.source, file);
    if (passedOn.name === '*') return next && { file: next, name: '*' };
    if (next) return findDefinition(next, passedOn.name);
    return passedOn.source.startsWith('.') ? undefined : { file, ...passedOn };
  }
  // A star stands for everything but the default.
  for (const star of name === 'default' ? [] : index.stars) {
    const next = resolve(star, file);
    const found = next && (indexOf(next) ? findDefinition(next, name) : findOwn(next, name));
    if (found) return found;
  }
  return undefined;
}

/**
 * Changes when an import may lead elsewhere than before. The bundler keeps what it made of a file
 * for as long as that file stays the same, whatever became of the indexes that it imports from.
 */
function fingerprint() {
  const hash = createHash('sha256');
  const plugin = path.join(__dirname, 'direct-imports.js');
  for (const file of [path.join(root, 'package-lock.json'), __filename, plugin]) {
    hash.update(readFileSync(file));
  }
  for (const name of readdirSync(sources, { recursive: true }).sort()) {
    const file = path.join(sources, name);
    if (!isIndex(file)) continue;
    const text = readFileSync(file, 'utf8');
    hash.update(name).update(text);
    for (const [, source] of text.matchAll(/ from '(.+)'/g)) {
      hash.update(resolve(source, file) ?? '');
    }
  }
  return hash.digest('hex');
}

module.exports = { findDefinition, fingerprint, indexOf, nameOf, resolve };
