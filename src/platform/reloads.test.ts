const loadPage = () => {
  jest.resetModules();
  return import('./reloads');
};

test('what the customer has taken back stays so, however often the page is loaded', async () => {
  const first = await loadPage();
  const stop = first.keepForReload('time', () => 'tomorrow');
  dispatchEvent(new Event('pagehide'));
  stop();

  const second = await loadPage();
  expect(second.getKept('time')).toBe('tomorrow');
  second.keepForReload('time', () => null);
  dispatchEvent(new Event('pagehide'));

  expect((await loadPage()).getKept('time')).toBeNull();
});
