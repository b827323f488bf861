const STYLE = {
  dialog: `width: min(100vw, 480px); height: min(100dvh, 640px); max-width: none; max-height: none;
    padding: 0; border: 0; border-radius: 16px; overflow: hidden`,
  frame: 'width: 100%; height: 100%; border: 0',
};

/**
 * Shows a web page over the app until the customer closes it: with Escape, beside the page, or by the page
 * itself, which then posts "close".
 */
export function showPage(address: string): Promise<void> {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = STYLE.dialog;
  const frame = document.createElement('iframe');
  frame.style.cssText = STYLE.frame;
  frame.src = address;
  dialog.append(frame);
  document.body.append(dialog);

  const closeWhenAsked = ({ source, data }: MessageEvent) => {
    if (source === frame.contentWindow && data === 'close') dialog.close();
  };
  addEventListener('message', closeWhenAsked);
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog) dialog.close();
  });
  frame.addEventListener('load', () => {
    frame.title = 'Feedback';
    frame.focus();
  });
  dialog.showModal();
  return new Promise((resolve) => {
    dialog.addEventListener('close', () => {
      removeEventListener('message', closeWhenAsked);
      dialog.remove();
      resolve();
    });
  });
}
