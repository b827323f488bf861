import type { CameraLabels } from './pickedFile';

/**
 * The camera of a computer, over the page until the customer has taken a photo or closed it. The browser's own dialog
 * keeps the keyboard inside and closes with Escape.
 */
export async function takePhoto({ take, close }: CameraLabels): Promise<ImageBitmap | null> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 2000 } },
  });
  const dialog = document.createElement('dialog');
  dialog.style.cssText = STYLE.dialog;
  const video = document.createElement('video');
  Object.assign(video, { srcObject: stream, autoplay: true, muted: true, playsInline: true });
  video.style.cssText = STYLE.video;
  const shutter = createButton(take, STYLE.shutter);
  const closing = createButton(close, STYLE.close);
  closing.textContent = '✕';
  dialog.append(video, shutter, closing);
  document.body.append(dialog);

  try {
    return await new Promise((resolve, reject) => {
      closing.addEventListener('click', () => dialog.close());
      dialog.addEventListener('close', () => resolve(null));
      shutter.addEventListener('click', () => {
        // Until the camera has its first picture there is nothing to take.
        if (video.videoWidth > 0) createImageBitmap(video).then(resolve, reject);
      });
      dialog.showModal();
      shutter.focus();
    });
  } finally {
    dialog.remove();
    stream.getTracks().forEach((track) => track.stop());
  }
}

function createButton(label: string, style: string): HTMLButtonElement {
  const button = document.createElement('button');
  button.setAttribute('aria-label', label);
  button.title = label;
  button.style.cssText = style;
  return button;
}

const STYLE = {
  dialog: `inset:0;width:100vw;height:100dvh;max-width:none;max-height:none;margin:0;padding:0;border:0;
    background:#000`,
  video: 'width:100%;height:100%;object-fit:contain',
  shutter: `position:absolute;bottom:32px;left:calc(50% - 36px);width:72px;height:72px;border:4px solid #000;
    border-radius:50%;background:#fff;box-shadow:0 0 0 4px #fff;cursor:pointer`,
  close: `position:absolute;top:16px;right:16px;width:48px;height:48px;border:0;border-radius:50%;background:#fff;
    color:#000;font-size:20px;cursor:pointer`,
};
