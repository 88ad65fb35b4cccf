/*
 * Attaches the features' resolvers to a built schema, and checks that neither side has something
 * the other lacks. Problems are collected along the way and thrown as one error, so a single start
 * shows them together. Each resolver is wrapped, so that positions in a field's arguments reach
 * the world before the resolver runs.
 */
import {
  type GraphQLField,
  type GraphQLObjectType,
  type GraphQLSchema,
  isObjectType,
} from 'graphql';
import { isRecord } from '../json';
import type { GatewayContext } from './context';
import { notePositions } from './positions';
import { modelOf } from './schema';

/** A feature's resolvers, with its name for error messages. */
export type NamedResolvers = readonly [feature: string, resolvers: object];

type Field = GraphQLField<unknown, GatewayContext>;

function* entriesOf(all: readonly NamedResolvers[]) {
  for (const [feature, resolvers] of all) {
    for (const [type, fields] of Object.entries(resolvers)) {
      for (const [field, resolve] of Object.entries(isRecord(fields) ? fields : {})) {
        yield { feature, type, field, resolve };
      }
    }
  }
}

/**
 * Whether a field needs a resolver. Fields of plain types don't, since the compiler checks them
 * where the record is made.
 */
function needsResolver(schema: GraphQLSchema, type: GraphQLObjectType, field: Field): boolean {
  const isRoot = type === schema.getQueryType() || type === schema.getMutationType();
  // The type's astNode lists only the fields of its first definition. Those from "extend type"
  // have nodes elsewhere, so a field not found here was added by an extension.
  const isAdded = !type.astNode?.fields?.some((node) => node === field.astNode);
  return isRoot || isAdded || modelOf(schema, type) !== undefined;
}

/**
 * A field counts as answered once its resolve is set, so this must run after the resolvers are
 * attached.
 */
function unanswered(schema: GraphQLSchema): string[] {
  return Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .flatMap((type) =>
      Object.values(type.getFields())
        .filter((field) => !field.resolve && needsResolver(schema, type, field))
        .map(({ name, astNode }) => {
          return `${type.name}.${name} has no resolver (${astNode?.loc?.source.name}).`;
        }),
    );
}

/** Adds the resolvers to the schema. Throws if one is missing or superfluous. */
export function attachResolvers(schema: GraphQLSchema, all: readonly NamedResolvers[]): void {
  const problems: string[] = [];
  // Remembers who came first for each field, so that a duplicate can be reported with both
  // features; the first resolver stays in place.
  const owners = new Map<Field, string>();
  for (const { feature, type, field: name, resolve } of entriesOf(all)) {
    const holder = schema.getType(type);
    const field: Field | undefined = isObjectType(holder) ? holder.getFields()[name] : undefined;
    if (!field || typeof resolve !== 'function') {
      problems.push(`${feature} resolves ${type}.${name}, which the schema does not have.`);
    } else if (owners.has(field)) {
      problems.push(`${type}.${name} has two resolvers (${owners.get(field)}, ${feature}).`);
    } else {
      owners.set(field, feature);
      field.resolve = (parent, args, context, info) => {
        // Fields declared without arguments skip this. An invalid position throws here, so the
        // resolver isn't called.
        if (field.args.length > 0) notePositions(context.world, args);
        return resolve(parent, args, context, info);
      };
    }
  }
  problems.push(...unanswered(schema));
  if (problems.length > 0) {
    throw new Error(`The resolvers do not fit the schema:\n${problems.join('\n')}`);
  }
}
