const close = () => window.parent.postMessage('close', '*');

/** Inside the app the page has to offer the way out; a browser has its own. */
if (window.parent !== window) {
  const button = document.getElementById('close');
  button.hidden = false;
  button.addEventListener('click', close);
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') close();
  });
}
