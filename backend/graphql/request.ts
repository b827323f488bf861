import { isRecord } from '../http/isRecord.ts';
import { HttpError, type HttpRequest } from '../http/router.ts';

export type GraphqlRequest = {
  query: string;
  variables: Record<string, unknown>;
  operationName: string | undefined;
};

/** Reads a JSON request, or a multipart one whose `map` says which variables its files belong to. */
export async function readGraphqlRequest(request: HttpRequest): Promise<GraphqlRequest> {
  const type = request.headers['content-type'] ?? '';
  const body = type.startsWith('multipart/form-data')
    ? await readMultipart(request, type)
    : await request.readRecord();
  if (typeof body.query !== 'string' || body.query.trim() === '') {
    throw new HttpError(400, 'The request holds no operation text.');
  }
  const { query, variables, operationName } = body;
  if (variables !== undefined && variables !== null && !isRecord(variables)) {
    throw new HttpError(400, 'The variables have to be a record.');
  }
  return {
    query,
    variables: variables ?? {},
    operationName: typeof operationName === 'string' ? operationName : undefined,
  };
}

/** The part of `FormData` that we need; React Native's types hide the rest. */
type Parts = { get(name: string): unknown };

async function readMultipart(request: HttpRequest, type: string) {
  let form: Parts;
  try {
    const body = new Uint8Array(await request.readBody());
    form = (await new Response(body, {
      headers: { 'content-type': type },
    }).formData()) as unknown as Parts;
  } catch (error) {
    if (error instanceof HttpError) throw error;
    throw new HttpError(400, 'The parts of the request cannot be read.');
  }
  const operations = parse(form.get('operations'), 'operations');
  const map = parse(form.get('map'), 'map');
  for (const [part, paths] of Object.entries(map)) {
    const file = form.get(part);
    if (!(file instanceof File) || !Array.isArray(paths)) {
      throw new HttpError(400, `The part "${part}" is not a file.`);
    }
    for (const path of paths) place(operations, String(path).split('.'), file);
  }
  return operations;
}

function parse(value: unknown, name: string): Record<string, unknown> {
  try {
    const parsed: unknown = JSON.parse(String(value));
    if (isRecord(parsed)) return parsed;
  } catch {
    // The message below says what is wrong.
  }
  throw new HttpError(400, `The part "${name}" has to be a JSON record.`);
}

/** Files may only take the place of an existing empty variable. */
function place(target: object, path: string[], file: File) {
  const last = path.pop() ?? '';
  const holder = path.reduce(memberOf, target as unknown);
  if (memberOf(holder, last) !== null) throw new HttpError(400, 'A file is mapped to no variable.');
  Object.assign(holder as object, { [last]: file });
}

/** Of a record by its name, of a list by its number. */
const memberOf = (holder: unknown, key: string): unknown =>
  typeof holder === 'object' && holder !== null && Object.hasOwn(holder, key)
    ? Reflect.get(holder, key)
    : undefined;
