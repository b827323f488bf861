/** @jest-environment node */
import { ClientError, type ErrorExtensions } from '@/app/server/clientError';
import { judge, RefusedError } from './judge';

const answer = (status: number, extensions?: ErrorExtensions) =>
  new ClientError({ status, errors: extensions && [{ extensions }] }, { query: '' });

test.each([
  ['a dropped connection', new TypeError('Network request failed'), 'unanswered'],
  ['a customer who is signed out', answer(401, { status: 401 }), 'unanswered'],
  ['a server that is down', answer(503), 'unanswered'],
  ['a mistake of the server', answer(500, { status: 500 }), 'unanswered'],
  ['the same under a good status', answer(200, { status: 500 }), 'unanswered'],
  ['too many requests', answer(429, { status: 429 }), 'unanswered'],
  ['the bot protection', answer(403, { type: '/problem/bot-protection' }), 'unanswered'],
  ['the page of a proxy', answer(403), 'unanswered'],
  ['a right that is missing', answer(403, { type: '/problem/forbidden/list' }), 'refused'],
  ['a full list', answer(422, { status: 422 }), 'refused'],
  ['a no in a good answer', new RefusedError(), 'refused'],
  ['a list that is gone', answer(404, { status: 404 }), 'refused'],
])('%s: %#', (_name, error, verdict) => expect(judge(error)).toBe(verdict));

test('what is gone is removed', () =>
  expect(judge(answer(404, { status: 404 }), true)).toBe('accepted'));
