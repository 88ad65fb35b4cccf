import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import {
  buildASTSchema,
  concatAST,
  type GraphQLError,
  type GraphQLObjectType,
  type GraphQLSchema,
  getDirectiveValues,
  parse,
  Source,
  validateSchema,
} from 'graphql';
import { validateSDL } from 'graphql/validation/validate';

export type GatewayName = 'frontdoor' | 'bff';

export const FEATURES = join(__dirname, '..', 'features');

const gatewayOf = (file: string): GatewayName =>
  file.endsWith('.bff.graphql') ? 'bff' : 'frontdoor';

export function readSchemaFiles(gateway: GatewayName): Source[] {
  return readdirSync(FEATURES, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql') && gatewayOf(file) === gateway)
    .sort()
    .map((file) => join(FEATURES, file))
    .map((file) => new Source(readFileSync(file, 'utf8'), relative(process.cwd(), file)));
}

function stopOn(errors: readonly GraphQLError[]): void {
  if (errors.length === 0) return;
  const lines = errors.map(({ message, nodes = [] }) => {
    const places = nodes.map(({ loc }) => `${loc?.source.name}:${loc?.startToken.line}`);
    return `${message} (${places.join(', ')})`;
  });
  throw new Error(`The schema does not hold together:\n${lines.join('\n')}`);
}

/**
 * Builds the schema. Types with the same name are not merged: one feature declares a type, the
 * others use `extend type`.
 */
export function buildStrictSchema(files: readonly Source[]): GraphQLSchema {
  const document = concatAST(files.map((file) => parse(file)));
  stopOn(validateSDL(document));
  const schema = buildASTSchema(document, { assumeValidSDL: true });
  stopOn(validateSchema(schema));
  return schema;
}

/** The TypeScript type that `@model` names for a type's resolvers, as `path/below/backend#Type`. */
export function modelOf(schema: GraphQLSchema, type: GraphQLObjectType): string | undefined {
  const directive = schema.getDirective('model');
  const values = directive && type.astNode && getDirectiveValues(directive, type.astNode);
  return typeof values?.type === 'string' ? values.type : undefined;
}
