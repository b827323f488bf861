import type { Page } from '@playwright/test';

/**
 * Presses the button of a toast, such as "Ongedaan maken", the moment it is offered. It stands for a few seconds only:
 * on a busy machine, a press from outside the page could come too late. Call it before what leads to the offer, and
 * wait for what it gives after.
 */
export const pressOnceOffered = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<void>((resolve) => {
        const look = () => {
          const offer = [...document.querySelectorAll<HTMLElement>('button')].find(
            (button) => button.textContent === wanted,
          );
          if (!offer) return requestAnimationFrame(look);
          offer.click();
          return resolve();
        };
        look();
      }),
    name,
  );
