import { readdirSync, readFileSync } from 'node:fs';
import { buildSchema, GraphQLError, GraphQLScalarType, type GraphQLSchema } from 'graphql';

const FOLDER = new URL('../../src/api/schema/', import.meta.url);

/** The same schema files that the app's documents are checked against. */
export function loadSchema(): GraphQLSchema {
  const source = readdirSync(FOLDER)
    .filter((name) => name.endsWith('.graphql'))
    .map((name) => readFileSync(new URL(name, FOLDER), 'utf8'))
    .join('\n');
  const schema = buildSchema(source, { assumeValidSDL: true });
  for (const [name, read] of Object.entries(SCALARS)) {
    const type = schema.getType(name);
    if (type instanceof GraphQLScalarType) type.parseValue = read;
  }
  return schema;
}

const moment = (pattern: RegExp, name: string) => (value: unknown) => {
  if (typeof value === 'string' && pattern.test(value) && !Number.isNaN(Date.parse(value)))
    return value;
  throw new GraphQLError(`${name} cannot represent ${JSON.stringify(value)}.`);
};

const SCALARS: Record<string, (value: unknown) => unknown> = {
  DateTime: moment(/^\d{4}-\d\d-\d\d(T|$)/, 'DateTime'),
  Date: moment(/^\d{4}-\d\d-\d\d$/, 'Date'),
  Upload: (value) => {
    if (value instanceof File) return value;
    throw new GraphQLError('A file has to come as a part of a multipart request.');
  },
};
