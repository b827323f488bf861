import { findTitle } from './findTitle.web';

test('the title of a covered screen isn’t taken for that of the one in front, wherever it stands', () => {
  document.body.innerHTML = `
    <div><main><h1>Home</h1></main></div>
    <div><main><h1>Find a store</h1></main></div>
    <div data-covered><main><h1>Profile</h1></main></div>`;
  // The test's page has no layout. Browsers keep that of covered screens.
  Element.prototype.checkVisibility = function () {
    return !this.closest('[data-covered]');
  };
  expect(findTitle()?.textContent).toBe('Find a store');
});
