/*
 * Plays a mouse press step by step and hands over a task while the button is down.
 */
import { afterPress } from './afterPress.web';

test('what leaving a field sets off waits for the press that left it', async () => {
  const heard: string[] = [];
  const button = document.body.appendChild(document.createElement('button'));
  button.addEventListener('click', () => heard.push('press'));

  button.dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
  const message = new Promise<void>((resolve) =>
    afterPress(() => {
      heard.push('message');
      resolve();
    }),
  );
  // Only now is the task put on a timer; the click below runs synchronously and so comes first.
  button.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
  button.click();
  await message;
  expect(heard).toEqual(['press', 'message']);
});
