import type { HttpAnswer } from '../http/router.ts';
import { changeControl, controlState, type Fault } from './state.ts';

/** How many requests a fault has spared since it last hit one. */
const spared = new WeakMap<Fault, number>();

function isSpared(fault: Fault): boolean {
  const { every = 1 } = fault;
  const turn = (spared.get(fault) ?? 0) + 1;
  spared.set(fault, turn % every);
  return turn < every;
}

/** The forced failure for an operation, if there is one; a limited one is used up by it. */
export function takeFault(operationName: string): Fault | null {
  const { faults } = controlState();
  const name = [operationName, '*'].find((key) => Object.hasOwn(faults, key));
  if (name === undefined) return null;
  const fault = faults[name]!;
  if (isSpared(fault)) return { kind: 'none', delay: fault.delay };
  if (fault.times !== undefined) {
    const { [name]: _, ...others } = faults;
    changeControl({
      faults:
        fault.times > 1 ? { ...others, [name]: { ...fault, times: fault.times - 1 } } : others,
    });
  }
  return fault;
}

/** The answer that the fault gives in place of the real one. Null: the request is only late. */
export function answerOf(fault: Fault): HttpAnswer | null {
  switch (fault.kind) {
    case 'none':
    case 'lost':
      return null;
    case 'drop':
      return { drop: true };
    case 'empty':
      return { body: {} };
    case 'answer':
      return { body: { data: fault.data ?? null } };
    case 'unauthorized':
      return failure(401, '/problem/unauthorized', 'Unauthorized');
    case 'protection':
      return failure(403, '/problem/forbidden/protection', 'Refused by the protection');
    case 'forbidden':
      return failure(403, '/problem/forbidden', 'Forbidden');
    case 'failure':
      return failure(500, '/problem/internal-server-error', 'Internal server error');
    case 'error': {
      const { status = 400, type = '/problem/bad-request', ...more } = fault.extensions ?? {};
      return failure(Number(status), String(type), 'Refused for a test', more);
    }
  }
}

const failure = (
  status: number,
  type: string,
  title: string,
  more: Record<string, unknown> = {},
) => ({
  status,
  body: {
    data: null,
    errors: [
      {
        message: typeof more.message === 'string' ? more.message : title,
        extensions: { status, type, title, detail: title, ...more },
      },
    ],
  },
});
