/**
 * Lets a module of the browser app import from where a name is defined, past the index files that
 * only pass it on. The bundler keeps everything that an index mentions, so one icon or one operator
 * would otherwise bring its whole library to the first screen.
 */
const { existsSync, readFileSync, statSync } = require('node:fs');
const path = require('node:path');
const { parse } = require('@babel/parser');

const root = path.join(__dirname, '..', '..');
const modules = path.join(root, 'node_modules');
const endings = ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.mjs'];

/** Libraries worth the trouble, with the index that the bundler would take. */
const entries = {
  graphql: 'graphql/index.mjs',
  'react-native': 'react-native-web/dist/index.js',
  'react-native-web': 'react-native-web/dist/index.js',
  rxjs: 'rxjs/dist/esm5/index.js',
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
  '@react-navigation/routers': '@react-navigation/routers/lib/module/index.js',
};

const isFile = (file) => existsSync(file) && statSync(file).isFile();

function resolve(source, from) {
  if (Object.hasOwn(entries, source)) return path.join(modules, entries[source]);
  const isOwn = source.startsWith('@/');
  if (!isOwn && !source.startsWith('.')) return undefined;
  const target = isOwn
    ? path.join(root, 'src', source.slice(2))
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
  if (!/\.([jt]sx?|mjs)$/.test(file)) return undefined;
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
    if (type === 'ExportNamedDeclaration' && declaration && file.startsWith(modules)) continue;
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
  const modified = statSync(file).mtimeMs;
  const known = indexes.get(file);
  if (known?.modified === modified) return known.index;
  const index = readIndex(file);
  indexes.set(file, { modified, index });
  return index;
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
  for (const star of index.stars) {
    const next = resolve(star, file);
    const found = next && indexOf(next) && findDefinition(next, name);
    if (found) return found;
  }
  return undefined;
}

function pathFrom(from, to) {
  const relative = path.relative(path.dirname(from), to).replaceAll(path.sep, '/');
  return relative.startsWith('.') ? relative : `./${relative}`;
}

module.exports = ({ types: t }) => {
  /** The same import or export of one name, from the module that defines it. */
  function fromDefinition(specifier, { file, name, source }, from) {
    const target = t.stringLiteral(source ?? pathFrom(from, file));
    if (t.isExportSpecifier(specifier)) {
      return t.exportNamedDeclaration(
        null,
        [t.exportSpecifier(t.identifier(name), specifier.exported)],
        target,
      );
    }
    const direct =
      name === '*'
        ? t.importNamespaceSpecifier(specifier.local)
        : t.importSpecifier(specifier.local, t.identifier(name));
    return t.importDeclaration([direct], target);
  }

  function wantedName(specifier) {
    if (specifier.importKind === 'type' || specifier.exportKind === 'type') return undefined;
    if (t.isImportSpecifier(specifier)) return nameOf(specifier.imported);
    return t.isExportSpecifier(specifier) ? nameOf(specifier.local) : undefined;
  }

  function direct(statement, from) {
    const { source, specifiers, importKind, exportKind } = statement;
    if (!source || !specifiers?.length || [importKind, exportKind].includes('type')) {
      return [statement];
    }
    const index = resolve(source.value, from);
    if (!index || !indexOf(index)) return [statement];
    const rest = [];
    const found = [];
    for (const specifier of specifiers) {
      const name = wantedName(specifier);
      const definition = name && findDefinition(index, name);
      if (!definition || (definition.name === '*' && t.isExportSpecifier(specifier))) {
        rest.push(specifier);
      } else found.push(fromDefinition(specifier, definition, from));
    }
    const isTypesOnly = rest.every((specifier) => specifier.importKind === 'type');
    return isTypesOnly ? found : [...found, { ...statement, specifiers: rest }];
  }

  return {
    name: 'direct-imports',
    visitor: {
      Program(program, { file }) {
        const { caller, filename } = file.opts;
        if (caller?.name !== 'metro' || caller.platform !== 'web') return;
        // Live reload follows a changed index only where modules still import it.
        if (caller.isDev) return;
        program.node.body = program.node.body.flatMap((statement) => direct(statement, filename));
        program.scope.crawl();
      },
    },
  };
};
