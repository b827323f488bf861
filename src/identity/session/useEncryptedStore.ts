import { migrateToSingleEncryptedStore } from '@/app/storage/migrateToSingleEncryptedStore';
import { encryptedStoreStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';
import { readReturnedFlow } from '../provider/pendingSignIn';
import { Tracing } from '../tracing/tracing';
import { authSlice, type AuthSlice } from './authSlice';
import { INITIAL_AUTH_STATE } from './authState';
import { forgetServerState } from './forgetCustomer';
import { isSameCustomer } from './predicates';
import { getTokenInfo } from './tokenInfo';

/** The sign-in state: the one store whose values are encrypted on the device. */
export const useEncryptedStore = createPersistedStore<AuthSlice>(authSlice, {
  name: 'encrypted-app-state',
  version: 1,
  storage: encryptedStoreStorage,
  onRestored(store) {
    migrateToSingleEncryptedStore<AuthSlice>(store);
    const { accessToken, unregistered } = store.getState();
    try {
      if (accessToken) {
        const { ecoID, platformID } = getTokenInfo(accessToken);
        Tracing.context = { ecoID, platformID, unregistered };
      }
    } catch {
      // Nobody could be helped with a token that can't be read.
      store.setState(INITIAL_AUTH_STATE);
      void Tracing.traceException(new Error('The stored access token is unreadable'));
    }
    void resumeSignIn(store.getState());
  },
});

/** In browsers the provider's page can take the place of the app, which then starts anew on the return. */
async function resumeSignIn(actions: AuthSlice) {
  const flow = readReturnedFlow();
  if (flow === 'login' || flow === 'register' || flow === 'tryTheApp' || flow === 'stepUpAuth') {
    await actions[flow]();
  }
}

// Whoever it was that signed in or out: this app, another tab, or a return of the sign-in page.
useEncryptedStore.subscribe((now, before) => {
  const { _hasHydrated: wasRestored } = before;
  if (wasRestored && !isSameCustomer(now, before)) forgetServerState(now);
});
