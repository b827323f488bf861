// What the app tells its pages. On phones it sets the values itself; in the browser, where the page stands in a
// frame of another origin, it sends them.
const VALUES = ['isYeltoApp', 'yeltoAppBuildType', 'yeltoAppAccessToken'];

addEventListener('message', ({ source, data }) => {
  if (source !== parent || parent === window) return;
  for (const name of VALUES) if (data && name in data) window[name] = data[name];
  describe();
});

const bridge = window.ReactNativeWebView ?? {
  postMessage: (text) => parent.postMessage(text, '*'),
};

for (const button of document.querySelectorAll('[data-message]')) {
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- the app's bridge takes a text only
  button.addEventListener('click', () => bridge.postMessage(button.dataset.message));
}

/** Who the token is for, without showing the token. */
function readSubject(token) {
  try {
    return JSON.parse(atob(token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/'))).sub;
  } catch {
    return 'nobody';
  }
}

function describe() {
  if (!window.isYeltoApp) return;
  const { yeltoAppBuildType: build, yeltoAppAccessToken: token } = window;
  document.getElementById('app').textContent =
    `Shown by the app (${build}), for ${readSubject(token)}.`;
}

// The values arrive after the page has loaded.
setTimeout(describe, 300);
