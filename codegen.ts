import type { CodegenConfig } from '@graphql-codegen/cli';
import { resolverTypes, schemaText } from './backend/gateways/codegen';
import type { GatewayName } from './backend/gateways/schema';

/** Without this table the cache drops the fields of a fragment on a union. */
const possibleTypes = (name: GatewayName) => ({
  schema: schemaText(name),
  plugins: ['fragment-matcher'],
});

/** Each gateway has a schema of its own; a document's file name tells which one answers it. */
function gateway(name: GatewayName, documents: string): CodegenConfig['generates'][string] {
  return {
    schema: schemaText(name),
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
      scalars: { ID: 'string', JSON: 'unknown', JSONObject: 'unknown' },
    },
  };
}

const config: CodegenConfig = {
  generates: {
    ...resolverTypes('frontdoor'),
    ...resolverTypes('bff'),
    'src/': gateway('frontdoor', 'src/**/{documents,*.documents}.ts'),
    './src/': gateway('bff', 'src/**/{documents,*.documents}.bff.ts'),
    'src/session/graphql/possible-types.generated.ts': possibleTypes('frontdoor'),
    'src/session/graphql/possible-types.bff.generated.ts': possibleTypes('bff'),
  },
  ignoreNoDocuments: true,
};

export default config;
