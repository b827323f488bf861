/**
 * Posts the notification form as JSON without leaving the page, then writes either the error's
 * detail or the number of devices into the form's `output`.
 */
const form = document.getElementById('notification');

form.addEventListener('submit', async (event) => {
  event.preventDefault();
  const answer = await fetch('/push/notifications', {
    method: 'POST',
    body: JSON.stringify(Object.fromEntries(new FormData(form))),
  });
  const { devices, error } = await answer.json();
  form.querySelector('output').textContent = error
    ? error.detail
    : `Sent to ${devices} ${devices === 1 ? 'device' : 'devices'}.`;
});
