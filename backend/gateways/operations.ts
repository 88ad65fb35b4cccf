/*
 * Turns a request body into a list of operations, and refuses malformed or oversized ones with
 * status 400. Each query is measured token by token before it is passed on, because that takes a
 * loop and no recursion, however deep the query is.
 */
import { Lexer, Source, TokenKind } from 'graphql';
import { isJsonRecord, type Json, type JsonRecord } from '../json';
import { refuse } from '../refusal';

const mostInOneBatch = 10;
/**
 * The deepest allowed document; the app's deepest has a fraction of that. Parsing and validating
 * are recursive.
 */
const deepest = 40;
const mostFragments = 200;

/**
 * Parentheses don't count, but braces and brackets within them do: "{ a(x: [1]) { b } }" reaches a
 * depth of 2.
 */
const depthChange: Partial<Record<TokenKind, number>> = {
  [TokenKind.BRACE_L]: 1,
  [TokenKind.BRACKET_L]: 1,
  [TokenKind.BRACE_R]: -1,
  [TokenKind.BRACKET_R]: -1,
};

export interface Operation {
  name: string;
  query: string;
  variables: JsonRecord;
}

function isTooDeep(query: string): boolean {
  const lexer = new Lexer(new Source(query));
  let depth = 0;
  let fragments = 0;
  try {
    for (let token = lexer.advance(); token.kind !== TokenKind.EOF; token = lexer.advance()) {
      depth += depthChange[token.kind] ?? 0;
      // Outside all braces the word opens a fragment definition; a field called "fragment" stands
      // deeper and isn't counted.
      if (depth === 0 && token.value === 'fragment') fragments += 1;
      if (depth > deepest || fragments > mostFragments) return true;
    }
  } catch {
    // Left to the parser, which reports the same error with its position.
  }
  return false;
}

function readOperation(value: Json): Operation {
  if (!isJsonRecord(value) || typeof value.query !== 'string') {
    throw refuse(400, 'An operation needs a "query".');
  }
  // Missing variables and null both end as an empty record, while a list or a text is refused.
  const { query, variables = null, operationName } = value;
  if (isTooDeep(query)) throw refuse(400, 'The query is nested too deeply.');
  if (variables !== null && !isJsonRecord(variables)) {
    throw refuse(400, '"variables" must be a record.');
  }
  const written = query.match(/\b(?:query|mutation)\s+(\w+)/)?.[1];
  return {
    name: typeof operationName === 'string' ? operationName : (written ?? ''),
    query,
    variables: variables ?? {},
  };
}

/**
 * Returns a list also for a single operation, so callers must look at the body itself to know
 * whether it was a batch.
 */
export function readOperations(body: Json): Operation[] {
  if (!Array.isArray(body)) return [readOperation(body)];
  if (body.length === 0 || body.length > mostInOneBatch) {
    throw refuse(400, `A batch holds 1 to ${mostInOneBatch} operations.`);
  }
  return body.map(readOperation);
}
