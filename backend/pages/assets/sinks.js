/**
 * Keeps a live list of what the back end's sinks receive, fed by server-sent events. Each message
 * brings a batch of entries; `draw` makes a row of each, and `applyFilter` then recounts the rows
 * and hides those that the form rules out. The rows hold the state themselves, with their sink and
 * searchable text in data attributes, so filtering needs no second copy of the entries.
 */
const list = document.getElementById('entries');
const search = document.getElementById('search');
const filter = document.getElementById('filter');
const state = document.getElementById('state');
const nothing = document.getElementById('nothing');

/** Fields that every report repeats say little at a glance. */
const EVERYWHERE = new Set([
  'event_name',
  'name',
  'message',
  'eventIndex',
  'eventUnixTimestamp',
  'consent',
]);

const write = (value) => (typeof value === 'string' ? value : JSON.stringify(value, null, 2));

/**
 * `append` adds strings as text nodes, so markup inside a reported value is shown and not
 * interpreted.
 */
const make = (tag, className, ...content) => {
  const element = document.createElement(tag);
  if (className) element.className = className;
  element.append(...content);
  return element;
};

/** Analytics packs an event's own fields into `data`. */
const unpack = (content) =>
  content?.data && typeof content.data === 'object'
    ? { ...content.data, name: content.name }
    : content;

/**
 * Content that is no object, such as a bare string, gets a single field called "value" and takes
 * the sink as its name.
 */
function draw({ sink, time, content: received }) {
  const content = unpack(received);
  const fields =
    content && typeof content === 'object' ? Object.entries(content) : [['value', content]];
  const name = content?.event_name ?? content?.name ?? content?.message ?? sink;
  const glance = fields
    .filter(([key, value]) => !EVERYWHERE.has(key) && value !== null && typeof value !== 'object')
    .map(([key, value]) => `${key}: ${value}`)
    .join(' · ');
  const values = make('dl', '');
  for (const [key, value] of fields)
    values.append(make('dt', '', key), make('dd', '', write(value)));

  const clock = make('time', '', new Date(time).toLocaleTimeString('en-GB'));
  clock.dateTime = time;
  const details = make(
    'details',
    '',
    make(
      'summary',
      '',
      clock,
      make('span', 'badge', sink),
      make('span', 'name', String(name)),
      make('span', 'glance', glance),
    ),
    values,
  );
  const row = make('li', sink, details);
  row.dataset.sink = sink;
  row.dataset.text = JSON.stringify(content).toLowerCase();
  return row;
}

/**
 * Counts include hidden rows, so they don't change with the search. The form needs a checkbox
 * named after each sink that can occur, because `filter.elements[sink]` is read for each row.
 */
function applyFilter() {
  const wanted = search.value.trim().toLowerCase();
  const counts = {};
  for (const row of list.children) {
    const { sink, text } = row.dataset;
    counts[sink] = (counts[sink] ?? 0) + 1;
    row.hidden = !filter.elements[sink].checked || !text.includes(wanted);
  }
  for (const count of document.querySelectorAll('[data-count]')) {
    count.textContent = counts[count.dataset.count] ?? 0;
  }
  // Tells of an empty list only, not of one whose rows are all filtered away.
  nothing.hidden = list.children.length > 0;
}

const source = new EventSource('/sinks/live');
let isFirst = true;

source.addEventListener('open', () => {
  state.textContent = 'Live: newest first';
  state.dataset.live = 'true';
  // `EventSource` reconnects by itself and fires `open` again; the next message then replaces the
  // list, where adding to it would double the rows.
  isFirst = true;
});
source.addEventListener('error', () => {
  state.textContent = 'The back end is away. This page goes on by itself when it is back.';
  delete state.dataset.live;
});
source.addEventListener('message', ({ data }) => {
  const { entries = [], isEmptied } = JSON.parse(data);
  // After a gap the whole list comes again.
  if (isEmptied || isFirst) list.replaceChildren();
  // Each entry goes on top of the one before, so the last of a batch ends up first.
  for (const entry of entries) {
    const row = draw(entry);
    if (!isFirst) row.classList.add('new');
    list.prepend(row);
  }
  isFirst = false;
  applyFilter();
});

filter.addEventListener('input', applyFilter);
filter.addEventListener('submit', (event) => event.preventDefault());
document
  .getElementById('empty')
  .addEventListener('click', () => fetch('/sinks', { method: 'DELETE' }));
