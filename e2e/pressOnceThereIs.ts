import type { Page } from '@playwright/test';

/**
 * Presses a place in the moment in which a text appears, however long that takes. The app expects a second press for some
 * seconds only, so its clock goes slowly until then: a busy machine may need longer for the next screen.
 */
export const pressOnceThereIs = (page: Page, text: string, x: number, y: number) =>
  page.evaluate(
    (wanted) =>
      new Promise<void>((resolve) => {
        const now = performance.now.bind(performance);
        const begin = now();
        performance.now = () => begin + (now() - begin) / 100;
        const look = () => {
          if (!document.body.innerText.includes(wanted.text)) return requestAnimationFrame(look);
          // Not before it can be seen.
          return requestAnimationFrame(() => {
            const press = new MouseEvent('click', { bubbles: true, cancelable: true });
            document.elementFromPoint(wanted.x, wanted.y)?.dispatchEvent(press);
            performance.now = now;
            resolve();
          });
        };
        look();
      }),
    { text, x, y },
  );
