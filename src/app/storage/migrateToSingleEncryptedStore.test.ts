import { EncryptedStorage } from './encryptedStorage';

const old = (auth: unknown) => JSON.stringify({ state: { auth } });

test.each([
  ['is taken over', old({ platformID: 'emma' }), 'emma'],
  ['that is torn is given up', '{{{', null],
  ['that is missing is given up', old(undefined), null],
  ['of another form is given up', old('emma'), null],
])('the sign-in state of an older version %s, and the app starts', async (_, text, platformID) => {
  EncryptedStorage.clearStorage();
  EncryptedStorage.setString('useAuthStore', text);
  await jest.isolateModulesAsync(async () => {
    jest.doMock('./encryptedStorage', () => ({ EncryptedStorage }));
    const { useEncryptedStore } = await import('@/identity/session/useEncryptedStore');
    await new Promise((resolve) => setTimeout(resolve));
    expect(useEncryptedStore.getState()).toMatchObject({ _hasHydrated: true, platformID });
  });
  expect(EncryptedStorage.getString('useAuthStore')).toBeNull();
});
