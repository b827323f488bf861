// Conveniences only: every page works without them.

for (const button of document.querySelectorAll('[data-reveals]')) {
  // `data-reveals` holds the id of the password field that this button uncovers.
  const input = document.getElementById(button.dataset.reveals);
  const show = button.textContent.trim();
  button.hidden = false;
  button.addEventListener('click', () => {
    // Worked out before the change, so it tells how the field stands after this click: a field of
    // type "password" is about to be shown.
    const isShown = input.type === 'password';
    input.type = isShown ? 'text' : 'password';
    button.textContent = isShown ? button.dataset.shown : show;
  });
}

const fillIn = (name, value) => {
  const input = document.getElementById(name);
  // A page may lack the field, and is then left as it is.
  if (input) input.value = value;
};

for (const button of document.querySelectorAll('[data-email]')) {
  button.addEventListener('click', () => {
    fillIn('email', button.dataset.email);
    fillIn('password', button.dataset.password);
    document.querySelector('form .primary').focus();
    scrollTo({ top: 0, behavior: 'smooth' });
  });
}

for (const button of document.querySelectorAll('[data-code]')) {
  button.addEventListener('click', () => {
    fillIn('code', button.dataset.code);
    document.querySelector('form .primary').focus();
  });
}

// A second press while the first one travels would use up the form twice.
for (const form of document.forms) {
  form.addEventListener('submit', (event) => {
    if (form.dataset.isSent) event.preventDefault();
    form.dataset.isSent = 'true';
  });
}
// `pageshow` also fires when the browser restores a page from its back/forward cache, with the
// marks still on its forms. Unless they are removed, such a form could not be sent again.
addEventListener('pageshow', () => {
  for (const form of document.forms) delete form.dataset.isSent;
});
