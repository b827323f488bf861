/*
 * Mounts SvgUri with a stubbed global fetch and checks which of two things is on the page: the img
 * that the browser's SvgDrawing makes, or the three dots of the loader. Each test decides what the
 * stub answers and when, then lets the pending promises finish before it looks. The last group
 * calls readSafeSvg directly, because a browser draws without it.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { readSafeSvg } from './readSafeSvg';
import { SvgUri } from './SvgUri';

const SVG = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path d="M0 0h9v9z"/></svg>';

const isDrawn = () => screen.queryByRole('presentation') !== null;
const isWaiting = () => screen.queryByTestId('svgLoader') !== null;

/**
 * A timer fires only after the promise callbacks already queued, so fetch, text() and the state
 * update have all run before act returns.
 */
const settle = () => act(() => new Promise((done) => setTimeout(done)));

/**
 * Holds just the three members of a Response that useFetchAsText reads.
 */
const answer = (body: string, status = 200) => ({
  ok: status < 300,
  status,
  text: async () => body,
});

describe('a drawing from a web server', () => {
  const fetchText = jest.fn();
  beforeEach(() => {
    fetchText.mockReset();
    globalThis.fetch = fetchText;
  });

  // Each row gives the answer, whether a drawing shows, and how often the caller hears of an
  // error. Cutting SVG at 70 characters ends it inside the path's d attribute, so it can't be
  // parsed.
  it.each([
    ['drawn when it is there', answer(SVG), true, 0],
    ['three dots when it is missing', answer('', 404), false, 0],
    ['told to the caller when the server is out of reach', answer('', 520), false, 1],
    ['three dots for text that breaks off', answer(SVG.slice(0, 70)), false, 0],
    ['three dots for a page in place of a drawing', answer('<html><body/></html>'), false, 0],
  ])('%s', async (_, response, drawn, reports) => {
    fetchText.mockResolvedValue(response);
    const onError = jest.fn();
    render(<SvgUri source={{ uri: 'https://a.test/logo.svg' }} handleSvgUriError={onError} />);
    expect(isWaiting()).toBe(true);
    await settle();
    expect(isDrawn()).toBe(drawn);
    expect(isWaiting()).toBe(!drawn);
    expect(onError).toHaveBeenCalledTimes(reports);
  });

  it('shows the newest address, whichever answer comes last', async () => {
    // Keeps the resolver of each request by its address, so that the test can answer them in the
    // opposite order.
    const answers = new Map<string, (value: unknown) => void>();
    fetchText.mockImplementation((uri: string) => new Promise((done) => answers.set(uri, done)));
    const { rerender } = render(<SvgUri source={{ uri: 'old' }} />);
    rerender(<SvgUri source={{ uri: 'new' }} />);
    answers.get('new')?.(answer(SVG.replace('0 0 9 9', '0 0 5 5')));
    await waitFor(() => expect(isDrawn()).toBe(true));
    // The stub ignores the abort signal, so this answer does arrive; the hook drops it because the
    // old request was aborted when the address changed.
    answers.get('old')?.(answer(SVG));
    await settle();
    expect(screen.getByRole('presentation').getAttribute('src')).toContain('0%200%205%205');
  });

  it('asks for nothing without an address', () => {
    render(<SvgUri source={{ uri: '' }} />);
    expect(fetchText).not.toHaveBeenCalled();
  });
});

describe('an SVG that a phone draws', () => {
  it('keeps its styles and loses what could run or fetch', () => {
    const ast = readSafeSvg(`<svg onload="a()"><style>.red { fill: red }</style>
      <script>a()</script><foreignObject><b/></foreignObject>
      <g onClick="a()"><image href="https://a.test/spy.png"/><path class="red" d="M0 0"/></g></svg>`);
    // The image element stays and loses only its href, while script and foreignObject go with all
    // they contain.
    const kept = JSON.stringify([ast?.props, ast?.children]);
    expect(kept).toContain('red');
    expect(kept).not.toMatch(/a\(\)|onload|onClick|spy/i);
  });

  it.each(['', 'no drawing', '<svg><g></svg>', '<html></html>'])('is none: %j', (text) => {
    expect(readSafeSvg(text)).toBeUndefined();
  });
});
