import type { Page } from '@playwright/test';

/** From now on the page's camera sees this picture. */
export async function showToCamera(page: Page, picture: Buffer) {
  await page.evaluate(
    async (address) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = document.createElement('canvas');
      canvas.width = image.width;
      canvas.height = image.height;
      const pen = canvas.getContext('2d')!;
      setInterval(() => pen.drawImage(image, 0, 0), 50);
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  );
}
