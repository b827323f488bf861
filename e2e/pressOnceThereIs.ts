import type { Page } from '@playwright/test';

/** Presses a place in the moment in which a text appears, however long that takes. */
export const pressOnceThereIs = (page: Page, text: string, x: number, y: number) =>
  page.evaluate(
    (wanted) =>
      new Promise<void>((resolve) => {
        const look = () => {
          if (!document.body.innerText.includes(wanted.text)) return requestAnimationFrame(look);
          // Not before it can be seen.
          return requestAnimationFrame(() => {
            const press = new MouseEvent('click', { bubbles: true, cancelable: true });
            document.elementFromPoint(wanted.x, wanted.y)?.dispatchEvent(press);
            resolve();
          });
        };
        look();
      }),
    { text, x, y },
  );
