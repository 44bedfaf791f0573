import { toRgb } from '../../core/color';
import type { Run } from './lines';

const TAG = /(<\/[a-z]*\s*>|<br\s*\/?>|<(?:color|size|outline)\s*=[^<>]*>|<[biu]>)/i;
const ENTITIES: Record<string, string> = {
  '&lt;': '<',
  '&gt;': '>',
  '&amp;': '&',
  '&quot;': '"',
  '&apos;': "'",
  '&nbsp;': ' ',
};
const LARGEST_SIZE = 200;

/** Makes a text that a player wrote safe to put between tags. */
export const escapeMarkup = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Any closing tag closes the innermost open one. What only looks like a tag is text. */
export function parseMarkup(markup: string, size: number): Run[] {
  const runs: Run[] = [];
  const looks: Omit<Run, 'text'>[] = [{ size, color: null }];
  markup.split(TAG).forEach((part, i) => {
    const look = looks[looks.length - 1];
    if (i % 2 === 0) runs.push({ ...look, text: part.replace(/&\w+;/g, entity => ENTITIES[entity] ?? entity) });
    else if (/^<br/i.test(part)) runs.push({ ...look, text: '\n' });
    else if (!part.startsWith('</')) looks.push(lookOf(part, look));
    else if (looks.length > 1) looks.pop();
  });
  return runs.filter(run => run.text !== '');
}

function lookOf(tag: string, outer: Omit<Run, 'text'>): Omit<Run, 'text'> {
  const color = /color\s*=\s*["']?(#[\da-f]+)/i.exec(tag)?.[1];
  const size = /size\s*=\s*["']?(\d+)/i.exec(tag)?.[1];
  return { color: color ? toRgb(color) : outer.color, size: size ? Math.min(Number(size), LARGEST_SIZE) : outer.size };
}
