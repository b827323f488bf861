/** The window is measured once, when the module loads. */
function startWithWindowHeight(height: number): typeof import('./fontStyles') {
  jest.resetModules();
  jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height);
  return require('./fontStyles');
}

test.each([
  [
    700,
    {
      fontStyleHeader1: 54,
      fontStyleHeader3: 24,
      fontStyleBody: 14,
      fontStyleSubtext: 12,
      fontStyleBadge: 9,
    },
  ],
  [
    701,
    {
      fontStyleHeader1: 64,
      fontStyleHeader3: 28,
      fontStyleBody: 16,
      fontStyleSubtext: 14,
      fontStyleBadge: 10,
    },
  ],
])('sizes in a window %p high', (height, sizes) => {
  const { FontStyles } = startWithWindowHeight(height);
  for (const [name, size] of Object.entries(sizes)) {
    expect([name, FontStyles[name as keyof typeof sizes].fontSize]).toEqual([name, size]);
  }
});

test('a weight never stands beside a face', () => {
  const { withBaseFont } = startWithWindowHeight(800);
  const style = withBaseFont({
    fontFamily: 'Any',
    fontSize: 10,
    lineHeight: 12,
    fontWeight: 'bold',
  });
  expect(style.fontWeight).toBeUndefined();
});
