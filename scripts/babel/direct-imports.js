/**
 * Lets a module of the browser app import from where a name is defined, past the index files that
 * only pass it on. The bundler keeps everything that an index mentions, so one icon or one operator
 * would otherwise bring its whole library to the first screen.
 */
const path = require('node:path');
const { findDefinition, indexOf, nameOf, resolve } = require('./index-files');

function pathFrom(from, to) {
  const relative = path.relative(path.dirname(from), to).replaceAll(path.sep, '/');
  return relative.startsWith('.') ? relative : `./${relative}`;
}

const isType = ({ importKind, exportKind }) => importKind === 'type' || exportKind === 'type';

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
    if (isType(specifier)) return undefined;
    if (t.isImportDefaultSpecifier(specifier)) return 'default';
    if (t.isImportSpecifier(specifier)) return nameOf(specifier.imported);
    return t.isExportSpecifier(specifier) ? nameOf(specifier.local) : undefined;
  }

  function direct(statement, from) {
    const { source, specifiers } = statement;
    if (!source || !specifiers?.length || isType(statement)) return [statement];
    const index = resolve(source.value, from);
    const isIndex = index !== undefined && indexOf(index) !== undefined;
    const rest = [];
    const found = [];
    for (const specifier of specifiers) {
      const name = wantedName(specifier);
      // The bundler knows this one, and leaves out what is for developers only.
      if (name === '__DEV__') continue;
      const definition = isIndex && name && findDefinition(index, name);
      if (!definition || (definition.name === '*' && t.isExportSpecifier(specifier))) {
        rest.push(specifier);
      } else found.push(fromDefinition(specifier, definition, from));
    }
    if (rest.length === specifiers.length) return [statement];
    const isTypesOnly = rest.every((specifier) => isType(specifier));
    return isTypesOnly ? found : [...found, { ...statement, specifiers: rest }];
  }

  return {
    name: 'direct-imports',
    visitor: {
      Program(program, { file }) {
        const { filename } = file.opts;
        program.node.body = program.node.body.flatMap((statement) => direct(statement, filename));
        program.scope.crawl();
      },
    },
  };
};
