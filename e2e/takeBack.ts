import type { Page } from '@playwright/test';

/**
 * Presses "Ongedaan maken" the moment it is offered. It stands for a few seconds only: on a busy machine, a press from
 * outside the page could come too late. Call it before the change, and wait for what it gives after.
 */
export const takeBackOnceOffered = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const look = () => {
          const offer = [...document.querySelectorAll<HTMLElement>('button')].find(
            (button) => button.textContent === 'Ongedaan maken',
          );
          if (!offer) return requestAnimationFrame(look);
          offer.click();
          return resolve();
        };
        look();
      }),
  );
