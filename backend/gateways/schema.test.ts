/*
 * Checks that the schemas and resolvers of several features join into one, and that a misfit stops
 * the start with a message that names its place. The base fits on its own, so what fails in a case
 * comes from the schema and resolvers added to it.
 */
import { Source } from 'graphql';
import { attachResolvers } from './resolvers';
import { buildStrictSchema } from './schema';

const base = `
  directive @model(type: String!) on OBJECT
  type Query { gym: Gym  note: Note }
  type Gym @model(type: "world/gym#Gym") { id: ID }
  type Note { text: String }`;
const answer = () => null;
const baseResolvers = { Query: { gym: answer, note: answer }, Gym: { id: answer } };

function start(schema: string, resolvers: object) {
  const files = [new Source(base, 'base.graphql'), new Source(schema, 'new.graphql')];
  attachResolvers(buildStrictSchema(files), [
    ['base', baseResolvers],
    ['new', resolvers],
  ]);
}

test('a feature adds fields to the types of another', () => {
  expect(() => start('extend type Gym { name: String }', { Gym: { name: answer } })).not.toThrow();
});

// Pool.id is reported only where Pool has a model. In the other cases with a plain Pool, the error
// concerns the resolver on Query.
test.each([
  ['type Note { more: String }', {}, /one type named "Note".*base\.graphql:5, new\.graphql:1/],
  ['extend type Query { gym: Gym }', {}, /"Query\.gym" can only be defined once/],
  [
    'type Pool { id: ID }',
    { Query: { gym: answer } },
    /Query\.gym has two resolvers \(base, new\)/,
  ],
  ['extend type Query { pool: ID }', {}, /Query\.pool has no resolver \(new\.graphql\)/],
  ['extend type Note { more: String }', {}, /Note\.more has no resolver/],
  ['type Pool @model(type: "a#B") { id: ID }', {}, /Pool\.id has no resolver/],
  ['type Pool { id: ID }', { Query: { pol: answer } }, /new resolves Query\.pol, which/],
])('"%s" with %j stops the start', (schema, resolvers, message) => {
  expect(() => start(schema, resolvers)).toThrow(message);
});
