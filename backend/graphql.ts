/*
 * Joins the GraphQL definitions and resolvers of the features once, when the module loads, and
 * answers each request from that one schema. The Hono context travels along as contextValue, so
 * resolvers can use it just as REST routes do.
 */
import { buildASTSchema, concatAST, graphql, Kind, parse } from 'graphql';
import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Env, Feature } from './feature';
import { features } from './features';

export const schema = joinTypes(features.flatMap(({ types }) => types ?? []));
const rootValue = joinResolvers(features);

export async function answerGraphql(c: Context<Env>) {
  const { query, variables, operationName } = await c.req.json();
  const answer = await graphql({
    schema,
    source: query,
    rootValue,
    contextValue: c,
    variableValues: variables,
    operationName,
  });

  for (const error of answer.errors ?? []) {
    // A refusal thrown in a resolver keeps its own HTTP status instead of becoming an entry in a
    // GraphQL answer.
    if (error.originalError instanceof HTTPException) throw error.originalError;
    console.warn('GraphQL', operationName ?? '', error.originalError ?? error.message);
  }
  // Data is missing when the query failed before it ran, for instance on a syntax error. A failing
  // resolver still leaves data, if only null.
  return c.json(answer, 'data' in answer ? 200 : 400);
}

/** One schema of all definitions. Each type that features extend starts without fields. */
function joinTypes(sources: string[]) {
  const definitions = concatAST(sources.map((source) => parse(source)));
  const shared = new Set(
    definitions.definitions.flatMap((definition) =>
      definition.kind === Kind.OBJECT_TYPE_EXTENSION ? definition.name.value : [],
    ),
  );
  // The set gives one root to a name that several features extend. No feature may define such a
  // type itself, or the name would be defined twice.
  const roots = parse([...shared].map((name) => `type ${name}`).join('\n'));
  return buildASTSchema(concatAST([roots, definitions]));
}

function joinResolvers(all: Feature[]) {
  const joined: NonNullable<Feature['resolvers']> = {};
  for (const { resolvers = {} } of all) {
    for (const [root, fields] of Object.entries(resolvers)) {
      joined[root] = { ...joined[root], ...fields };
    }
  }
  return joined;
}
