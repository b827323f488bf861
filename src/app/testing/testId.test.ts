import { env } from '../buildSettings';
import { makeTestID } from './testId';

jest.mock('@/platform/deviceInfo', () => ({ getApplicationId: () => 'app.id' }));

test('names stay as they are in ordinary builds', () => {
  expect(makeTestID('loginButton')).toBe('loginButton');
});

describe('in a build for testers', () => {
  beforeEach(() => void jest.replaceProperty(env, 'isReleaseBuild', true));
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['loginButton', 'app.id:id/loginButton'],
    ['app.id:id/loginButton', 'app.id:id/loginButton'],
    [5, 5],
    [undefined, undefined],
  ])('%p becomes %p', (name, expected) => {
    expect(makeTestID<unknown>(name)).toBe(expected);
  });
});
