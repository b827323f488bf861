import { setTimeout as wait } from 'node:timers/promises';
import {
  execute,
  getOperationAST,
  GraphQLError,
  parse,
  specifiedRules,
  validate,
  type DocumentNode,
  type GraphQLFieldResolver,
  type GraphQLSchema,
} from 'graphql';
import { answerOf, takeFault } from '../control/faults.ts';
import { keep } from '../control/journal.ts';
import { controlState, type Fault } from '../control/state.ts';
import type { HttpAnswer, HttpRequest, Route } from '../http/router.ts';
import { findCustomer } from '../world/customers.ts';
import { pickLanguage } from '../world/language.ts';
import type { Context, Resolvers } from './context.ts';
import { refuse } from './refusal.ts';
import { readGraphqlRequest, type GraphqlRequest } from './request.ts';

/** What we read of an access token. */
type TokenClaims = { sub: string; iat?: number; my_deviceid?: string };

export type GraphqlService = {
  schema: GraphQLSchema;
  resolvers: Resolvers;
  /** Gives the claims of a valid token, null for any other. */
  verifyAccessToken: (authorization: string | undefined) => Promise<TokenClaims | null>;
};

/** The app uses the second path in the environments of the group; both serve the same. */
const PATHS = ['/graphql', '/yelto/graphql'];

export function graphqlRoutes(service: GraphqlService): Route[] {
  return PATHS.map((path) => ({
    method: 'POST',
    path,
    handle: (request) => serve(service, request),
  }));
}

async function serve(service: GraphqlService, request: HttpRequest): Promise<HttpAnswer> {
  const started = performance.now();
  const sent = await readGraphqlRequest(request);
  const document = read(sent.query);
  const operation =
    document instanceof GraphQLError ? null : getOperationAST(document, sent.operationName);
  const operationName = operation?.name?.value ?? sent.operationName ?? 'unnamed';

  const fault = takeFault(operationName);
  const work = async () =>
    document instanceof GraphQLError
      ? failed([document])
      : run(service, request, document, { ...sent, operationName });
  const answer = fault ? await answerWith(fault, work) : await work();

  keep({
    at: new Date().toISOString(),
    operation: operationName,
    variables: sent.variables,
    headers: request.headers,
    status: answer.drop ? 0 : (answer.status ?? 200),
    milliseconds: Math.round(performance.now() - started),
  });
  return answer;
}

async function answerWith(fault: Fault, work: () => Promise<HttpAnswer>): Promise<HttpAnswer> {
  const { kind, delay = 0 } = fault;
  if (kind !== 'lost') {
    await wait(delay);
    return answerOf(fault) ?? work();
  }
  // The line drops while the server is still at work.
  if (delay > 0) void wait(delay).then(work);
  else await work();
  return { drop: true };
}

async function run(
  { schema, resolvers, verifyAccessToken }: GraphqlService,
  request: HttpRequest,
  document: DocumentNode,
  { variables, operationName }: GraphqlRequest & { operationName: string },
): Promise<HttpAnswer> {
  const mistakes = validateOnce(schema, document);
  if (mistakes.length > 0) return failed(mistakes);
  const claims = await whoAsks(request, verifyAccessToken);
  if (claims === 'refused') return failed([unauthorized]);

  const { headers } = request;
  const contextValue: Context = {
    operationName,
    language: pickLanguage(headers['accept-language']),
    country: String(headers['app-country'] ?? 'BE').toUpperCase(),
    origin: `http://${headers.host ?? 'localhost'}`,
    appOrigin: headers.origin ?? null,
    customer: claims && (findCustomer(claims.sub) ?? null),
    deviceId: claims?.my_deviceid ?? null,
    prefer: headers.prefer ? String(headers.prefer) : null,
  };
  const result = await execute({
    schema,
    document,
    rootValue: resolvers,
    variableValues: variables,
    contextValue,
    fieldResolver,
  });
  if (result.errors) return failed(result.errors, result.data);
  return { body: result };
}

/** A field without a resolver at the root isn't built yet, and says so. */
const fieldResolver: GraphQLFieldResolver<Record<string, unknown> | null, Context> = (
  source,
  args,
  context,
  info,
) => {
  const value = source?.[info.fieldName];
  if (typeof value === 'function') return value.call(source, args, context);
  if (value === undefined && info.path.prev === undefined) {
    return refuse({
      status: 501,
      type: '/problem/not-built',
      title: 'Not built yet',
      detail: `The local back end can't answer "${context.operationName}" (${info.fieldName}) yet.`,
    });
  }
  return value;
};

const unauthorized = new GraphQLError('Unauthorized', {
  extensions: {
    status: 401,
    type: '/problem/unauthorized',
    title: 'Unauthorized',
    detail: 'The access token is not valid or has expired.',
  },
});

/** The app sends "Bearer null" while nobody is signed in. */
async function whoAsks(request: HttpRequest, verify: GraphqlService['verifyAccessToken']) {
  const { authorization } = request.headers;
  const token = authorization?.replace(/^Bearer\s*/i, '').trim();
  if (!token || token === 'null' || token === 'undefined') return null;
  const claims = await verify(authorization);
  if (!claims || (claims.iat ?? 0) < controlState().tokensValidFrom) return 'refused';
  return claims;
}

const parsed = new Map<string, DocumentNode>();

/** The app has a fixed set of documents, so each is read and checked once. */
function read(query: string): DocumentNode | GraphQLError {
  const known = parsed.get(query);
  if (known) return known;
  try {
    const document = parse(query, { maxTokens: 5000 });
    if (parsed.size >= 500) parsed.clear();
    parsed.set(query, document);
    return document;
  } catch (error) {
    return error instanceof GraphQLError
      ? error
      : new GraphQLError('The operation text cannot be read.');
  }
}

const checked = new WeakMap<DocumentNode, readonly GraphQLError[]>();

function validateOnce(schema: GraphQLSchema, document: DocumentNode) {
  const known =
    checked.get(document) ?? validate(schema, document, specifiedRules, { maxErrors: 5 });
  checked.set(document, known);
  return known;
}

/** The answer's status is that of its first error, which the app reads in the extensions. */
function failed(errors: readonly GraphQLError[], data?: unknown): HttpAnswer {
  const written = errors.map((error) => {
    // A resolver refuses with a status; whatever else goes wrong at a field is our own mistake.
    const unexpected = error.path !== undefined && error.extensions.status === undefined;
    if (unexpected) console.error(error.originalError ?? error);
    const status = Number(error.extensions.status ?? (unexpected ? 500 : 400));
    const title = unexpected ? 'Internal server error' : error.message;
    const type = unexpected ? '/problem/internal-server-error' : '/problem/bad-request/operation';
    return {
      message: title,
      path: error.path,
      extensions: { type, title, detail: title, ...error.extensions, status },
    };
  });
  return {
    status: written[0]?.extensions.status ?? 400,
    body: { data: data ?? null, errors: written },
  };
}
