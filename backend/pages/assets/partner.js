// What a partner's page says to the app: on phones to its bridge, in a browser to the window around the frame.
const bridge = window.ReactNativeWebView ?? {
  postMessage: (text) => parent.postMessage(text, '*'),
};

for (const button of document.querySelectorAll('[data-message]')) {
  button.addEventListener('click', async () => {
    const { consent, message } = button.dataset;
    // The server hears of it first: the app asks there soon after the message.
    if (consent) await fetch(`${location.pathname}/consent${location.search}`, { method: 'POST' });
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- the app's bridge takes a text only
    bridge.postMessage(message);
    if (consent) location.reload();
  });
}
