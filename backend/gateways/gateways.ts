/*
 * Builds the gateways, each with a schema that is ready to execute. A schema comes from its
 * gateway's own files, and takes from each feature the resolvers listed under that gateway's name.
 * Since createGateways does this at once, resolvers that don't fit throw there, before a request
 * is served.
 */
import { type GraphQLSchema, isScalarType, valueFromASTUntyped } from 'graphql';
import { prefixes } from '../addresses';
import type { JsonRecord } from '../json';
import { planOf } from '../world/members/subscription';
import type { GatewayContext } from './context';
import { badInput } from './errors';
import type { Features } from './feature';
import { attachResolvers, type NamedResolvers } from './resolvers';
import { buildStrictSchema, type GatewayName, readSchemaFiles } from './schema';

export interface Gateway {
  name: GatewayName;
  path: string;
  schema: GraphQLSchema;
  /** Whether this gateway serves the member at all. */
  admits?: (context: GatewayContext) => boolean;
  /** Sent beside the data of each answer. */
  extensions?: (context: GatewayContext) => JsonRecord;
}

function asObject(value: unknown): unknown {
  if (typeof value === 'object') return value;
  throw badInput('A JSONObject is a record or a list.');
}

function schemaOf(gateway: GatewayName, features: Features): GraphQLSchema {
  const schema = buildStrictSchema(readSchemaFiles(gateway));
  // Each resolver map keeps its feature's name for error messages; a feature with nothing for this
  // gateway adds nothing.
  const resolvers = [...features].flatMap(([name, feature]) =>
    (feature[gateway] ?? []).map((each): NamedResolvers => [name, each]),
  );
  attachResolvers(schema, resolvers);
  const jsonObject = schema.getType('JSONObject');
  // Variables come through parseValue and values written in the query through parseLiteral. Both
  // end in asObject, so a text or a number is refused either way.
  if (isScalarType(jsonObject)) {
    jsonObject.parseValue = asObject;
    jsonObject.parseLiteral = (node, variables) => asObject(valueFromASTUntyped(node, variables));
  }
  return schema;
}

/**
 * The frontdoor gateway, and the older one, which holds the profiles of the older platform's
 * members.
 */
export function createGateways(features: Features): Gateway[] {
  return [
    {
      name: 'frontdoor',
      path: prefixes.frontdoor,
      schema: schemaOf('frontdoor', features),
      admits: ({ member }) => member.claims.fid === 'mirel',
    },
    {
      name: 'bff',
      path: prefixes.bff,
      schema: schemaOf('bff', features),
      // The flag is sent as text, "true" or "false", and not as a boolean.
      extensions: ({ world, member }) => ({
        userProperties: {
          country: member.country,
          has_plan: String(planOf(world, member) !== null),
        },
      }),
    },
  ];
}
