/*
 * Checks each GraphQL document written in the app's source against the back end's schema. It reads
 * the sources as one text, finds the queries and mutations by pattern, fills in shared selections
 * and validates the result.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse, validate } from 'graphql';
import { schema } from './graphql';

const source = join(__dirname, '../src');
const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .map((file) => readFileSync(join(source, file), 'utf8'))
  .join('\n');

/**
 * A name that is not found becomes "name?", which GraphQL cannot parse, so the test fails and
 * shows it.
 */
const textNamed = (name: string) =>
  new RegExp(`const ${name} = \`([^\`]*)\``).exec(code)?.[1] ?? `${name}?`;

/** Puts the selections that several documents share into their places. */
const whole = (text: string): string =>
  text.replace(/\$\{(\w+)\}/g, (_place, name) => whole(textNamed(name)));

const documents = [...code.matchAll(/`\s*((?:query|mutation)\s+(\w+)[^`]*)`/g)].map(
  ([, document = '', name = '']) => ({ name, document: whole(document) }),
);

test.each(documents)("the app's $name fits the schema", ({ document }) => {
  expect(validate(schema, parse(document))).toEqual([]);
});
