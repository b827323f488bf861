import { ValidationError } from 'yup';
import { createLogger } from '@/app/logging/logger';
import { Tracing } from '@/identity/tracing/tracing';

const logger = createLogger('🕸️ Webview');

type Sender = {
  /** The address that the web view was given. */
  url: string;
  /** The text as the page posted it. */
  payload: string;
};

export type BridgeSchema<Event> = {
  validateSync(value: unknown, options?: object): Event;
  cast(value: unknown, options?: object): unknown;
};

/** In letters. Pages say one thing at a time; a longer text would only keep the app busy. */
const LONGEST_MESSAGE = 50_000;

type Result<Event> =
  | [isValid: true, event: Event, error: null]
  | [isValid: false, event: null, error: string];

/** Reads a page's message. What doesn't fit the schema is reported, and never thrown. */
export function safeParse<Event>({
  schema,
  payload,
  url,
}: Sender & { schema: BridgeSchema<Event> }): Result<Event> {
  try {
    if (payload.length > LONGEST_MESSAGE) throw new Error('The message is too long');
    const event: unknown = JSON.parse(payload);
    // Without conversions first: a number is no text. Then once more to leave out what the schema doesn't list.
    schema.validateSync(event, { strict: true, abortEarly: false });
    return [true, schema.cast(event, { stripUnknown: true }) as Event, null];
  } catch (error) {
    return [false, null, handleBridgeError(error, { url, payload })];
  }
}

/** Reports a message that couldn't be read or handled, and returns what was wrong with it. */
export function handleBridgeError(error: unknown, { url, payload }: Sender): string {
  const parseError = describe(error);
  logger.warn('Bridge event error(s):', parseError);
  void Tracing.traceException(new Error(`Incorrect bridge event supplied: ${payload}`), {
    url,
    payload,
    parseError,
  });
  return parseError;
}

function describe(error: unknown): string {
  if (error instanceof ValidationError) {
    const issues = error.inner.length > 0 ? error.inner : [error];
    return `Yup validation error: ${JSON.stringify(issues.map(({ path, message }) => ({ path, message })))}`;
  }
  return error instanceof Error
    ? `Error: ${error.message}`
    : `Unknown error: ${JSON.stringify(error)}`;
}
