import { appendFile } from '@/platform/formDataFile';
import type { TypedDocumentString } from '@/api/schema/generated/graphql';
import { ClientError, type GraphQLErrorAnswer } from './clientError';
import { post } from './post';
import { takeFilesOut } from './uploadFile';

/** A prepared document, or its text. */
export type Document<Result, Variables> = string | TypedDocumentString<Result, Variables>;

export type Headers = Record<string, string>;

export type RequestOptions<Result = unknown, Variables = Record<string, unknown>> = {
  document: Document<Result, Variables>;
  variables?: Variables;
  requestHeaders?: Headers;
};

type Answer = { data: unknown; errors: GraphQLErrorAnswer[] };

/** Every further try for the same data waits for the first one. iOS gives up after this time by itself. */
const LONGEST_WAIT = 60_000;

/**
 * Sends one operation and gives its data, or fails with a `ClientError`. Our own few lines rather than
 * a library: those parse every document again before sending it, and put the variables into the
 * message of each error.
 */
export class GraphQLClient {
  private endpoint: string;
  private headers: Headers;

  constructor(endpoint: string, headers: Headers) {
    this.endpoint = endpoint;
    this.headers = { ...headers };
  }

  setEndpoint(endpoint: string) {
    this.endpoint = endpoint;
  }

  setHeaders(headers: Headers) {
    this.headers = { ...headers };
  }

  setHeader(name: string, value: string) {
    this.headers[name] = value;
  }

  async send<Result, Variables>({
    document,
    variables,
    requestHeaders,
  }: RequestOptions<Result, Variables>): Promise<Result> {
    const query = String(document);
    const operationName = getOperationName(query);
    if (!operationName) throw new TypeError(`No operation, run \`npm run generate\`: ${query}`);

    const headers = { ...this.headers, ...requestHeaders };
    const { body, contentType } = await writeBody(query, operationName, variables ?? {});
    const { isOk, status, answer } = await post<Answer>(this.endpoint, {
      headers: { ...headers, ...contentType },
      body,
      // A large file may take its time.
      longestWait: typeof body === 'string' ? LONGEST_WAIT : undefined,
    });
    const { data, errors } = answer;
    if (isOk && data && !errors?.length) return data as Result;
    throw new ClientError(
      { status, errors },
      { query, operationName, transactionId: headers['x-transaction-id'] },
    );
  }
}

/** Nothing for what a feature gets when its operation text was changed after the documents were made. */
export const getOperationName = (query: string) =>
  /^\s*(?:query|mutation|subscription)\s+(\w+)/m.exec(query)?.[1];

async function writeBody(
  query: string,
  operationName: string,
  given: object,
): Promise<{ body: string | FormData; contentType: Headers }> {
  const { variables, files } = takeFilesOut({ ...given });
  const operation = JSON.stringify({ query, variables, operationName });
  if (files.length === 0) {
    return { body: operation, contentType: { 'content-type': 'application/json' } };
  }
  const form = new FormData();
  form.append('operations', operation);
  form.append(
    'map',
    JSON.stringify(Object.fromEntries(files.map(({ path }, part) => [part, [path]]))),
  );
  for (const [part, { file }] of files.entries()) await appendFile(form, String(part), file);
  // The type of a form names the border between its parts, which only `fetch` knows.
  return { body: form, contentType: {} };
}
