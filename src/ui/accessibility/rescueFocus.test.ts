/*
 * Removes a notice together with its pressed button and checks which control inherits the focus.
 */
import { rescueFocus } from './rescueFocus.web';

test('whoever closes a notice by keyboard goes on at what follows it', () => {
  jest.useFakeTimers();
  Object.assign(navigator, { userActivation: { hasBeenActive: true } });
  // "More" is next in line but went with the notice, so it has to count as unseen.
  HTMLElement.prototype.checkVisibility = function () {
    return this.isConnected;
  };
  document.body.innerHTML = `
    <main>
      <button>Before</button>
      <div id="notice"><button id="close">Close</button><button>More</button></div>
      <button>After</button>
    </main>`;
  rescueFocus();

  const close = document.getElementById('close')!;
  close.focus();
  close.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  document.getElementById('notice')!.remove();
  // Covers 1,000 ms of lost focus, then the 50 ms until the first try.
  jest.advanceTimersByTime(2_000);
  expect(document.activeElement?.textContent).toBe('After');
  jest.useRealTimers();
});
