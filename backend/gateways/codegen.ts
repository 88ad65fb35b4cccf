/*
 * Prepares a gateway's schema and the settings with which GraphQL Code Generator writes its
 * resolver types. Both functions build the strict schema from the same files.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';
import { isObjectType, printSchema } from 'graphql';
import { buildStrictSchema, type GatewayName, modelOf, readSchemaFiles } from './schema';

/** The gateway's schema, built as at the start, so that its errors already show when generating. */
export function schemaText(gateway: GatewayName): string {
  return printSchema(buildStrictSchema(readSchemaFiles(gateway)));
}

/** Settings for generating the types of a gateway's resolvers. */
export function resolverTypes(gateway: GatewayName): CodegenConfig['generates'] {
  const schema = buildStrictSchema(readSchemaFiles(gateway));
  // Only object types with a model get a mapper, which makes resolvers receive the model as their
  // parent. A type `Partner` is imported as `PartnerModel`, so the name cannot clash with the
  // generated type.
  const mappers = Object.values(schema.getTypeMap()).flatMap((type) => {
    const model = isObjectType(type) && modelOf(schema, type);
    return model ? [[type.name, `../${model} as ${type.name}Model`]] : [];
  });
  // `strictScalars` makes generating fail for a custom scalar without an entry in `scalars`.
  // `resolversNonOptionalTypename` makes resolvers state the `__typename` of what they return.
  return {
    [`backend/gateways/${gateway}.generated.ts`]: {
      schema: printSchema(schema),
      plugins: ['typescript', 'typescript-resolvers'],
      config: {
        useTypeImports: true,
        enumsAsTypes: true,
        contextType: './context#GatewayContext',
        mappers: Object.fromEntries(mappers),
        resolversNonOptionalTypename: true,
        strictScalars: true,
        scalars: {
          ID: 'string',
          JSON: { input: '../json#Json', output: 'unknown' },
          JSONObject: { input: '../json#JsonObject', output: 'object' },
        },
      },
    },
  };
}
