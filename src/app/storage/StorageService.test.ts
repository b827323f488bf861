const mockSecureStore = { secrets: new Map<string, string>(), isBroken: false };

jest.mock('@/platform/secureStore', () => ({
  readSecret: (name: string) => {
    if (mockSecureStore.isBroken) throw new Error('locked');
    return mockSecureStore.secrets.get(name) ?? null;
  },
  writeSecret: (name: string, secret: string) => void mockSecureStore.secrets.set(name, secret),
}));

/** Each call is a new start of the app. */
async function start() {
  jest.resetModules();
  const { StorageService } = await import('./StorageService');
  return new StorageService('Secret', { encrypted: true });
}

const writtenTexts = () => Object.values({ ...localStorage }).join('\n');

beforeEach(() => {
  localStorage.clear();
  mockSecureStore.secrets.clear();
  mockSecureStore.isBroken = false;
});

test('an encrypted value survives a restart and is readable nowhere in the browser', async () => {
  (await start()).setString('token', 'eyJhbGciOi');
  expect(writtenTexts()).not.toBe('');
  expect(writtenTexts()).not.toContain('eyJhbGciOi');
  expect((await start()).getString('token')).toBe('eyJhbGciOi');
});

test('values written with a lost key are wiped', async () => {
  (await start()).setString('token', 'old');
  mockSecureStore.secrets.clear();
  const storage = await start();
  expect(storage.getAll()).toEqual([]);
  storage.setString('token', 'new');
  expect((await start()).getString('token')).toBe('new');
});

test('while the secure store fails, nothing is written and nothing is lost', async () => {
  (await start()).setString('token', 'kept');
  const before = writtenTexts();

  mockSecureStore.isBroken = true;
  const storage = await start();
  expect(storage.getString('token')).toBeNull();
  storage.setString('token', 'for this run');
  expect(storage.getString('token')).toBe('for this run');
  expect(writtenTexts()).toBe(before);

  mockSecureStore.isBroken = false;
  expect((await start()).getString('token')).toBe('kept');
});

test('a value that was torn or moved to another key counts as missing', async () => {
  const storage = await start();
  storage.setString('a', 'one');
  localStorage.setItem('Secret/b', localStorage.getItem('Secret/a')!);
  localStorage.setItem('Secret/c', '{{{');
  expect([storage.getString('a'), storage.getString('b'), storage.getString('c')]).toEqual([
    'one',
    null,
    null,
  ]);
});

test('values keep their type, whatever a text looks like', async () => {
  const { StorageService } = await import('./StorageService');
  const storage = new StorageService('Plain');
  storage.setString('text', 'abc');
  storage.setString('tricky', 'number:12');
  storage.setString('number', 12);
  storage.setString('boolean', true);
  storage.setArray('list', [1]);
  expect(Object.fromEntries(storage.getAll().map(({ key, value }) => [key, value]))).toEqual({
    text: '"abc"',
    tricky: '"number:12"',
    number: '12',
    boolean: 'true',
    list: '"[1]"',
  });
});

test('on phones, which keep no types, everything stored is still told as what it is', async () => {
  const storage = await start();
  storage.setString('number', 12);
  storage.setString('off', false);
  const { getString } = storage.storeInstance;
  storage.storeInstance.getString = (key) => getString(key) ?? '';
  expect(storage.getAll().map(({ value }) => value)).toEqual(
    expect.arrayContaining(['12', 'false']),
  );
});
