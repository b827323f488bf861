import {
  createServer,
  type IncomingHttpHeaders,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { isRecord } from './isRecord.ts';

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE' | 'OPTIONS';
  /** `/a/:b` takes one segment as the parameter `b`; `/a/*rest` takes all that follow, with their slashes. */
  path: string;
  handle: (request: HttpRequest) => Promise<HttpAnswer> | HttpAnswer;
};

export type HttpRequest = {
  method: string;
  url: URL;
  parameters: Record<string, string>;
  headers: IncomingHttpHeaders;
  readBody(): Promise<Buffer>;
  readJson(): Promise<unknown>;
  /** JSON with named fields, which may hold anything. */
  readRecord(): Promise<Record<string, unknown>>;
  readForm(): Promise<URLSearchParams>;
  raw: IncomingMessage;
};

export type HttpAnswer = {
  status?: number;
  headers?: Record<string, string | string[]>;
  /** An object is sent as JSON. */
  body?: string | Buffer | object;
  /** Writes the answer itself after the head is sent, for server-sent events. */
  stream?: (response: ServerResponse) => void;
  /** Closes the connection without any answer, as a failing network would. */
  drop?: boolean;
};

/** A refusal that the sender is told about; any other error becomes a plain 500. */
export class HttpError extends Error {
  readonly status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

const MEGABYTE = 1024 * 1024;
const TEXT_LIMIT = MEGABYTE;
const UPLOAD_LIMIT = 25 * MEGABYTE;

/** Serves the routes; the first one that fits answers. */
export function createHttpServer(routes: readonly Route[]): Server {
  const table = routes.map((route) => ({ route, match: compilePath(route.path) }));
  const server = createServer((raw, response) => {
    response.on('error', () => response.destroy());
    answer(table, raw)
      .catch((error: unknown) => refusal(error))
      .then((result) => send(raw, response, result))
      .catch((error: unknown) => {
        console.error('An answer could not be sent:', error);
        response.destroy();
      });
  });
  server.on('clientError', (_error, socket) => {
    if (socket.writable) socket.end('HTTP/1.1 400 Bad Request\r\nconnection: close\r\n\r\n');
    else socket.destroy();
  });
  return server;
}

type Table = { route: Route; match: (segments: string[]) => Record<string, string> | null }[];

async function answer(table: Table, raw: IncomingMessage): Promise<HttpAnswer> {
  // A foreign name that leads here would make its pages count as ours.
  if (!isFromHere(raw.headers.origin) || !isFromHere(`http://${raw.headers.host}`)) {
    throw new HttpError(403, 'Only pages of this machine may ask.');
  }
  if (raw.method === 'OPTIONS') return { status: 204 };
  const url = parseAddress(raw.url ?? '/');
  const segments = readPath(raw, url.pathname);
  const method = raw.method === 'HEAD' ? 'GET' : raw.method;
  let isPathKnown = false;
  for (const { route, match } of table) {
    const parameters = match(segments);
    if (!parameters) continue;
    isPathKnown = true;
    if (route.method === method) return route.handle(readable(raw, url, parameters));
  }
  if (isPathKnown) throw new HttpError(405, `${raw.method} is not possible here.`);
  throw new HttpError(404, `Nothing is served at ${url.pathname}.`);
}

function parseAddress(address: string): URL {
  try {
    // A leading "//host" would otherwise be taken for another host.
    return new URL(`http://localhost${address.startsWith('/') ? address : `/${address}`}`);
  } catch {
    throw new HttpError(400, 'The address cannot be read.');
  }
}

/** What a visitor types is for the app to make sense of, so it gets the first page in the place of a refusal. */
function readPath({ method, headers }: IncomingMessage, pathname: string): string[] {
  try {
    return splitPath(pathname);
  } catch (error) {
    if (method === 'GET' && headers.accept?.includes('text/html')) return [];
    throw error;
  }
}

/** Decodes each segment and refuses what could lead out of a folder once it is used as a file name. */
function splitPath(pathname: string): string[] {
  return pathname
    .split('/')
    .filter(Boolean)
    .map((segment) => {
      let text: string;
      try {
        text = decodeURIComponent(segment);
      } catch {
        throw new HttpError(400, 'The address holds an unreadable escape.');
      }
      if (text === '.' || text === '..' || /[/\\\0]/.test(text)) {
        throw new HttpError(400, 'The address leaves its folder.');
      }
      return text;
    });
}

function compilePath(path: string) {
  const pattern = path.split('/').filter(Boolean);
  const rest = pattern.at(-1)?.startsWith('*') ? pattern.pop()!.slice(1) : null;
  return (segments: string[]): Record<string, string> | null => {
    if (rest === null ? segments.length !== pattern.length : segments.length < pattern.length) {
      return null;
    }
    const parameters: Record<string, string> = {};
    for (const [index, part] of pattern.entries()) {
      const segment = segments[index]!;
      if (part.startsWith(':')) parameters[part.slice(1)] = segment;
      else if (part !== segment) return null;
    }
    if (rest !== null) parameters[rest] = segments.slice(pattern.length).join('/');
    return parameters;
  };
}

function readable(raw: IncomingMessage, url: URL, parameters: Record<string, string>): HttpRequest {
  let body: Promise<Buffer> | undefined;
  const readBody = () => (body ??= collect(raw));
  const readJson = async () => {
    const text = (await readBody()).toString('utf8');
    try {
      return JSON.parse(text) as unknown;
    } catch {
      throw new HttpError(400, 'The body is not JSON.');
    }
  };
  return {
    method: raw.method ?? 'GET',
    url,
    parameters,
    headers: raw.headers,
    raw,
    readBody,
    readForm: async () => new URLSearchParams((await readBody()).toString('utf8')),
    readJson,
    readRecord: async () => {
      const sent = await readJson();
      if (isRecord(sent)) return sent;
      throw new HttpError(400, 'The body has to be a record.');
    },
  };
}

/** Takes in an oversized body without keeping it, so that the sender gets to read the refusal. */
function collect(raw: IncomingMessage): Promise<Buffer> {
  const isUpload = raw.headers['content-type']?.startsWith('multipart/form-data') ?? false;
  const limit = isUpload ? UPLOAD_LIMIT : TEXT_LIMIT;
  return new Promise((resolve, reject) => {
    const chunks: Buffer[] = [];
    let size = 0;
    raw.on('data', (chunk: Buffer) => {
      size += chunk.length;
      if (size <= limit) chunks.push(chunk);
      else chunks.length = 0;
      if (size > 4 * UPLOAD_LIMIT) raw.destroy();
    });
    raw.on('end', () =>
      size <= limit
        ? resolve(Buffer.concat(chunks))
        : reject(new HttpError(413, `The body is larger than ${limit / MEGABYTE} MB.`)),
    );
    raw.on('error', () => reject(new HttpError(400, 'The body ended too early.')));
    raw.on('close', () => reject(new HttpError(400, 'The body ended too early.')));
  });
}

function refusal(error: unknown): HttpAnswer {
  const isKnown = error instanceof HttpError;
  if (!isKnown) console.error(error);
  const status = isKnown ? error.status : 500;
  const detail = isKnown ? error.message : 'The back end failed; its output says why.';
  return { status, body: { error: { status, detail } } };
}

function send(raw: IncomingMessage, response: ServerResponse, result: HttpAnswer) {
  if (result.drop) {
    // A browser silently repeats what has got no answer at all, and the second try would succeed.
    response.writeHead(200, { ...crossOriginHeaders(raw), 'content-length': '2' });
    response.write('{', () => raw.socket.destroy());
    return;
  }
  const { body } = result;
  const isJson = typeof body === 'object' && !Buffer.isBuffer(body);
  response.writeHead(result.status ?? 200, {
    ...crossOriginHeaders(raw),
    ...(isJson ? { 'content-type': 'application/json; charset=utf-8' } : {}),
    ...(body === undefined && !result.stream ? { 'content-length': '0' } : {}),
    ...result.headers,
  });
  if (result.stream) {
    response.flushHeaders();
    result.stream(response);
    return;
  }
  response.end(raw.method === 'HEAD' ? undefined : isJson ? JSON.stringify(body) : body);
}

/** Pages from elsewhere could otherwise use a developer's browser to change this back end. */
function isFromHere(origin: string | undefined): boolean {
  if (origin === undefined || origin === 'null') return true;
  const hostname = URL.canParse(origin) ? new URL(origin).hostname : '';
  return ['127.0.0.1', '[::1]'].includes(hostname) || /(^|\.)localhost$/.test(hostname);
}

/** The app is served from another port, so every answer has to admit its origin and its headers. */
function crossOriginHeaders(raw: IncomingMessage): Record<string, string> {
  const headers: Record<string, string> = {
    'access-control-allow-origin': raw.headers.origin ?? '*',
    'access-control-expose-headers': '*',
    vary: 'origin',
  };
  if (raw.method === 'OPTIONS') {
    const asked = raw.headers['access-control-request-headers'];
    headers['access-control-allow-methods'] = 'GET, POST, PUT, DELETE, OPTIONS';
    headers['access-control-allow-headers'] = typeof asked === 'string' ? asked : '*';
    headers['access-control-max-age'] = '600';
  }
  return headers;
}
