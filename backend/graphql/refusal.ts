import { GraphQLError } from 'graphql';

type Reason = {
  /** HTTP status of the whole answer. */
  status: number;
  /** What the app tells cases apart by, such as "/problem/not-found/list". */
  type: string;
  title?: string;
  detail?: string;
  /** The error's own message, where the app reads that. */
  message?: string;
  [field: string]: unknown;
};

/** Stops a resolver with an error in the form that the app reads. */
export function refuse({ message, title, detail, ...reason }: Reason): never {
  const text = message ?? title ?? detail ?? reason.type;
  throw new GraphQLError(text, {
    extensions: {
      title: title ?? text,
      detail: detail ?? text,
      ...reason,
      ...(message ? { message } : {}),
    },
  });
}

/** The usual kinds of refusal. The reason tells the app which case it is. */
export function badRequest(reason: string, detail: string): never {
  refuse({ status: 400, type: `/problem/bad-request/${reason}`, title: 'Bad request', detail });
}

export function forbidden(reason: string, detail: string): never {
  refuse({ status: 403, type: `/problem/forbidden/${reason}`, title: 'Forbidden', detail });
}

export function notFound(what: string): never {
  const detail = `There is no such ${what}.`;
  refuse({ status: 404, type: `/problem/not-found/${what}`, title: 'Not found', detail });
}

export function unprocessable(reason: string, detail: string): never {
  refuse({ status: 422, type: `/problem/unprocessable/${reason}`, title: 'Unprocessable', detail });
}
