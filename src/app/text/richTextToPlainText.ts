import { isObject } from '../helpers/values';
import { isString } from './isString';

/**
 * The words of a document of the content service: a tree whose nodes hold a `value` or further
 * nodes in `content`. Blocks are kept apart by a blank.
 */
export function richTextToPlainText(document: unknown): string {
  if (!isObject(document) || !Array.isArray(document.content)) return '';
  return document.content.map(wordsOf).join(' ').replace(/\s+/g, ' ').trim();
}

function wordsOf(node: unknown): string {
  if (!isObject(node)) return '';
  if (isString(node.value)) return node.value;
  if (!Array.isArray(node.content)) return '';
  const holdsBlocks = node.content.some((child) => isObject(child) && Array.isArray(child.content));
  return node.content.map(wordsOf).join(holdsBlocks ? ' ' : '');
}
