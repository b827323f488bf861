/*
 * Checks the verdicts of judgeMessage against the real test pages, so the samples are tested along
 * with it. A case names a page and a message, from which the JSON text is built.
 */
import { judgeMessage } from './judgeMessage';
import { TEST_PAGES } from './samples';

const read = (title: string, message: string) => {
  const page = TEST_PAGES.find((each) => each.title === title)!;
  return judgeMessage(JSON.stringify({ message, ...sent(page.samples[message]?.data) }), page);
};

/**
 * Without a sample this gives undefined, and spreading that adds no data key to the message.
 */
const sent = (data?: object) => data && { data };

// The toast sample names its text first, yet the verdict starts with the severity, as the data is
// written in the order of the schema's fields.
test.each([
  ['Base events', 'CLOSE', /^isValid:true\ndata: NO DATA$/],
  ['Base events', 'SHOW_TOAST', /^isValid:true\ndata:{"severity":"ERROR","text":"Test"}$/],
  ['Base events', 'ANALYTICS_EVENT', /^isValid:true\ndata:{"event_name":"page navigation",/],
  ['Partner events', 'OPEN_EXTERNAL_URL', /^isValid:true\ndata:{"url":/],
  ['Invalid events', 'SHOW_TOAST', /^isValid:false\nerror:.*severity/],
  ['Invalid events', 'OPEN_EXTERNAL_URL', /^isValid:false\nerror:.*url/],
])('%s: %s', (page, message, verdict) => {
  expect(read(page, message)).toEqual([message, expect.stringMatching(verdict)]);
});

test('a message that nobody knows, and a text that is none', () => {
  const unknown = [
    'Invalid Message',
    expect.stringMatching(/^isValid:false\ndata: NO DATA\nerror:/),
  ];
  expect(read('Invalid events', 'UNDEFINED_EVENT')).toEqual(unknown);
  // Empty samples are enough here, since a text that cannot be parsed is turned away before they
  // are looked at.
  expect(judgeMessage('no JSON', { samples: {} })).toEqual(unknown);
});
