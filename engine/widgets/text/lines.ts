/** A stretch of text in one look. */
export interface Run {
  text: string;
  size: number;
  /** Null for the node's own colour. */
  color: number | null;
}

export interface Line {
  runs: (Run & { width: number })[];
  width: number;
}

export type Measure = (character: string, size: number) => number;

interface Glyph {
  character: string;
  width: number;
  run: Run;
}

/** Markers that the game puts around numbers, and carriage returns. */
const INVISIBLE = /[\u200a-\u200f\r]/g;
const WORD_PART = /[!-~\u00c0-\u024f]/;
const NEVER_FIRST = /[ ，。、；：？！）》」』】”’…,.;:?!)%]/;
const NEVER_LAST = /[（《「『【“‘(]/;

/** Breaks at "\n", and where a line would pass `maxWidth`: between words, or between any two Chinese characters. */
export function breakLines(runs: readonly Run[], measure: Measure, maxWidth = Infinity): Line[] {
  const lines: Glyph[][] = [];
  let line: Glyph[] = [];
  let width = 0;
  for (const run of runs) {
    for (const character of run.text.replace(INVISIBLE, '')) {
      if (character === '\n') {
        lines.push(line.splice(0));
        width = 0;
        continue;
      }
      const glyph = { character, run, width: measure(character, run.size) };
      line.push(glyph);
      width += glyph.width;
      if (width <= maxWidth + 0.01 || line.length === 1 || character === ' ') continue;
      const rest = line.splice(lastBreak(line));
      lines.push(line.slice(0, line.findLastIndex(each => each.character !== ' ') + 1));
      line = rest;
      width = widthOf(rest);
    }
  }
  return [...lines, line].map(joinGlyphs);
}

/** Where the next line begins. A word that fills a whole line is cut. */
function lastBreak(line: readonly Glyph[]): number {
  const index = line.findLastIndex((glyph, i) => i > 0 && mayBreak(line[i - 1].character, glyph.character));
  return index > 0 ? index : line.length - 1;
}

function mayBreak(before: string, after: string): boolean {
  return !NEVER_LAST.test(before) && !NEVER_FIRST.test(after) && !(WORD_PART.test(before) && WORD_PART.test(after));
}

function joinGlyphs(glyphs: readonly Glyph[]): Line {
  const runs: Line['runs'] = [];
  glyphs.forEach(({ character, width, run }, i) => {
    if (run !== glyphs[i - 1]?.run) runs.push({ ...run, text: '', width: 0 });
    const last = runs[runs.length - 1];
    last.text += character;
    last.width += width;
  });
  return { runs, width: widthOf(runs) };
}

const widthOf = (parts: readonly { width: number }[]) => parts.reduce((sum, part) => sum + part.width, 0);
