/** @jest-environment node */
import { formatHtml } from './formatHtml';

test('escaped tags come back to life, other references stay, scripts are forbidden', () => {
  const page = formatHtml({ html: '&lt;b&gt;x &amp; y&lt;/b&gt;', style: 'body{margin:0}' });
  // Only the references for the angle brackets are turned back into characters, so the one for the
  // ampersand has to come out untouched.
  expect(page).toContain('<body><b>x &amp; y</b></body>');
  expect(page).toContain('<style>body{margin:0}</style>');
  expect(page).toContain("script-src 'none'");
});
