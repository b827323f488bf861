/**
 * Turns the forms and buttons of the control page into JSON posts. A form names its converter in
 * `data-setting`, which shapes the fields into a body; a button carries its body ready in
 * `data-send`. Success reloads the page, while a refusal shows the server's detail and leaves the
 * fields as typed.
 */
const send = async (path, body) => {
  const answer = await fetch(path, { method: 'POST', body: JSON.stringify(body) });
  if (answer.ok) location.reload();
  else alert((await answer.json()).error.detail);
};
/**
 * Fields arrive as text: "true" becomes a boolean and "-1.5" a number, while "abc" or "1e3" stays
 * a string.
 */
const typed = (text) => (/^(true|false|-?\d+(\.\d+)?)$/.test(text) ? JSON.parse(text) : text);
const settings = {
  // An empty `times` is left out, since `Number('')` would send 0.
  faults: ({ operation, kind, delay, every, times }) => ({
    faults: {
      [operation]: {
        kind,
        delay: Number(delay),
        every: Number(every),
        ...(times ? { times: Number(times) } : {}),
      },
    },
  }),
  remoteValues: ({ key, value }) => ({ remoteValues: { [key]: typed(value) } }),
  time: ({ time }) => ({ time: new Date(time).toISOString() }),
};
for (const form of document.querySelectorAll('form')) {
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    void send('/control', settings[form.dataset.setting](Object.fromEntries(new FormData(form))));
  });
}
for (const button of document.querySelectorAll('[data-send]')) {
  button.addEventListener('click', () => send('/control', JSON.parse(button.dataset.send)));
}
document.querySelector('[data-reset]').addEventListener('click', () => send('/control/reset', {}));
