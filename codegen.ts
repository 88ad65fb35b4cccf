import type { CodegenConfig } from '@graphql-codegen/cli';

const schemaOf = (name: string) => `backend/schema/${name}/*.graphql`;

/** Without this table the cache drops the fields of a fragment on a union. */
const possibleTypes = (name: string) => ({ schema: schemaOf(name), plugins: ['fragment-matcher'] });

/** Each gateway has a schema of its own; a document's file name tells which one answers it. */
function gateway(name: string, documents: string): CodegenConfig['generates'][string] {
  return {
    schema: schemaOf(name),
    documents,
    preset: 'near-operation-file',
    presetConfig: { extension: '.generated.ts' },
    plugins: ['typescript-operations', 'typed-document-node'],
    // Read by src/session/graphql/gateway.ts, so no caller has to say where an operation goes.
    hooks: {
      beforeOneFileWrite: (_file: string, code: string) =>
        code.replaceAll('"kind":"OperationDefinition"', `$&,"gateway":"${name}"`),
    },
    config: {
      nonOptionalTypename: true,
      skipTypeNameForRoot: true,
      useTypeImports: true,
      enumType: 'string-literal',
      scalars: { ID: 'string', JSON: 'unknown' },
    },
  };
}

const config: CodegenConfig = {
  generates: {
    'src/': gateway('frontdoor', 'src/**/{documents,*.documents}.ts'),
    './src/': gateway('bff', 'src/**/{documents,*.documents}.bff.ts'),
    'src/session/graphql/possible-types.generated.ts': possibleTypes('frontdoor'),
    'src/session/graphql/possible-types.bff.generated.ts': possibleTypes('bff'),
  },
  ignoreNoDocuments: true,
};

export default config;
