import { parse, type JsxAST, type XmlAST } from 'react-native-svg';
import { inlineStyles } from 'react-native-svg/css';

/** Reads an SVG from elsewhere and keeps only what draws. Undefined when it can't be read. */
export function readSafeSvg(text: string): JsxAST | undefined {
  try {
    const ast = parse(text, (root) => withoutUnsafeParts(inlineStyles(root)));
    return (ast as unknown as XmlAST | null)?.tag === 'svg' ? (ast ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

const UNSAFE_TAGS = ['script', 'foreignObject'];
/** Handlers, and names that the drawing library would take for its own. */
const UNSAFE_ATTRIBUTE = /^(on.*|ref|key|children|dangerouslySetInnerHTML)$/i;
const isAddress = (name: string) => /^(xlink:?)?href$/i.test(name);
const isInside = (address: unknown) => /^\s*(#|data:image\/)/i.test(String(address));

function withoutUnsafeParts(element: XmlAST): XmlAST {
  for (const name of Object.keys(element.props)) {
    const leadsOutside = isAddress(name) && !isInside(element.props[name]);
    if (leadsOutside || UNSAFE_ATTRIBUTE.test(name)) delete element.props[name];
  }
  element.children = element.children
    .filter((child) => typeof child === 'string' || !UNSAFE_TAGS.includes(child.tag))
    .map((child) => (typeof child === 'string' ? child : withoutUnsafeParts(child)));
  return element;
}
