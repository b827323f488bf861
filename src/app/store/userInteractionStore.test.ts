async function start() {
  jest.resetModules();
  const { useUserInteractionStore } = await import('./userInteractionStore');
  await new Promise((resolve) => setTimeout(resolve));
  return useUserInteractionStore;
}

const stored = () => JSON.parse(localStorage.getItem('AppStorage/user-interaction-store')!);

test('counts survive a restart until they are reset', async () => {
  const { increaseNumberOfAppOpens, increaseNumberOfScreenOpens } = (await start()).getState()
    .actions;
  increaseNumberOfAppOpens();
  increaseNumberOfScreenOpens('qr');
  const counted = { numberOfAppOpens: 1, numberOfScreenOpens: { qr: 1 } };
  expect(stored()).toEqual({ state: counted, version: 0 });

  const store = await start();
  const { resetUserInteractions } = store.getState().actions;
  resetUserInteractions({ screenNamesToReset: [] });
  expect(store.getState()).toMatchObject(counted);
  resetUserInteractions({ shouldResetApp: true, screenNamesToReset: ['qr'] });
  expect(stored().state).toEqual({ numberOfAppOpens: 0, numberOfScreenOpens: { qr: 0 } });
});
