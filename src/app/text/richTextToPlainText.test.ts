/** @jest-environment node */
import { richTextToPlainText } from './richTextToPlainText';

const text = (value: string, ...marks: string[]) => ({ nodeType: 'text', value, marks });
const paragraph = (...content: unknown[]) => ({ nodeType: 'paragraph', content });

test('marks leave words whole, blocks stay apart', () => {
  const document = {
    nodeType: 'document',
    content: [paragraph(text('Half'), text('price', 'bold'), text('!')), paragraph(text('Today'))],
  };
  // The texts of the first paragraph hold no content of their own, so they are joined without a
  // blank; the two paragraphs are joined with one.
  expect(richTextToPlainText(document)).toBe('Halfprice! Today');
});

// The last document does have content, but null and 5 each give an empty text, and the blank
// between the two is trimmed away.
test.each([undefined, null, 'text', {}, { content: [null, 5] }])(
  '%p holds no words',
  (document) => {
    expect(richTextToPlainText(document)).toBe('');
  },
);
