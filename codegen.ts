import type { CodegenConfig } from '@graphql-codegen/cli';

/** Each gateway has a schema of its own; a document's file name tells which one answers it. */
function gateway(name: string, documents: string): CodegenConfig['generates'][string] {
  return {
    schema: `backend/schema/${name}/*.graphql`,
    documents,
    preset: 'near-operation-file',
    presetConfig: { extension: '.generated.ts' },
    plugins: ['typescript-operations', 'typed-document-node'],
    config: {
      useTypeImports: true,
      enumType: 'string-literal',
      scalars: { ID: 'string', JSON: 'unknown' },
    },
  };
}

const config: CodegenConfig = {
  generates: {
    'src/': gateway('frontdoor', 'src/**/documents.ts'),
    './src/': gateway('bff', 'src/**/documents.bff.ts'),
  },
  ignoreNoDocuments: true,
};

export default config;
