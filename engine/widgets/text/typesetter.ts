import {
  BitmapFont,
  CanvasTextMetrics,
  DynamicBitmapFont,
  type StrokeStyle,
  TextStyle,
  type TextStyleOptions,
} from 'pixi.js';
import { Font } from '../../assets/Font';
import type { Color } from '../../core/color';
import { Emitter } from '../../core/Emitter';
import type { TextWidget } from './TextWidget';

/** Headless, texts are measured by a fixed rule and never drawn. */
export const canDrawText = typeof document !== 'undefined';

const MEASURING_SIZE = 100;
const FIRST_WIDE_CHARACTER = 0x2e80;
const MOST_STYLES = 500;
/** What running numbers are written with. Each further letter would bring the whole sheet to the graphics card again. */
const NUMBER_LETTERS = ' 0123456789,.:/+-x×%?万亿倍';
const GLYPH_SHEET = { chars: NUMBER_LETTERS, resolution: 2, padding: 1, skipKerning: true };
const GLYPH_SIZE = 40;
// A page of this size just holds them; the library's own is four times as large.
DynamicBitmapFont.defaultOptions.textureSize = 256;

// The library's own has letters that our fonts lack. For each size, the browser would ask all fonts of the system for them.
CanvasTextMetrics.METRICS_STRING = '|q';

/** Latin letters, digits, signs and Chinese, each of which stands alone. The browser's own way to tell takes far longer. */
const PLAIN_TEXT = /^[\n\u0020-\u02ff\u2010-\u2027\u2030-\u205e\u2100-\u2bff\u3001-\u3020\u4e00-\u9fff\uff01-\uff5e]*$/;
/**
 * Firefox has had it since 2024. It takes many milliseconds to make, so it is made for the first text that needs it.
 */
let segmenter: Intl.Segmenter | undefined;
CanvasTextMetrics.graphemeSegmenter = text => {
  if (PLAIN_TEXT.test(text) || !Intl.Segmenter) return [...text];
  segmenter ??= new Intl.Segmenter();
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
};

/** What all labels and rich texts share: the default font, the rewrite, and what was measured and styled so far. */
class Typesetter extends Emitter<{ fontsChanged: [] }> {
  defaultFont = new Font({ fontFamily: 'sans-serif' });
  /** Every text passes this before a widget stores it. */
  rewrite: (text: string, widget: TextWidget) => string = text => text;
  /** What is drawn for a colour that a text, a script or a prefab names. */
  inkFor: (color: number, text: Pick<TextWidget, 'isOnDark'>) => Color = color => color;

  private widths = new WeakMap<Font, Map<string, number>>();
  /** By CSS font: most fonts differ in their colours only. */
  private widthsInCss = new Map<string, Map<string, number>>();
  private styles = new WeakMap<Font, Map<string, TextStyle>>();
  /** By style, so that picture fonts share the sheet of the font that they were made from. */
  private sheets = new WeakMap<TextStyleOptions, string>();
  private sheetCount = 0;
  private ruler?: CanvasRenderingContext2D;

  /** Call it when font files have arrived: every text is measured and drawn again. */
  fontsChanged(): void {
    this.widths = new WeakMap();
    this.widthsInCss = new Map();
    this.styles = new WeakMap();
    this.sheets = new WeakMap();
    CanvasTextMetrics.clearMetrics();
    this.emit('fontsChanged');
  }

  /** The width of one character at font size 1. */
  widthOf(character: string, font: Font): number {
    const widths = remember(this.widths, font, () => remember(this.widthsInCss, cssOf(font), () => new Map()));
    return remember(widths, character, () => this.measure(character, cssOf(font)));
  }

  /** Equal options give the same style, so that equal texts share one texture. */
  styleOf(font: Font, options: TextStyleOptions): TextStyle {
    return this.remembered(font, 'drawn', options, () => {
      // Glyphs reach beyond the box that their font declares.
      const style = { padding: 4, ...font.style, ...options };
      const { width, ...line } = (font.style.stroke ?? {}) as StrokeStyle;
      if (!font.bitmap || !width) return style;
      return { ...style, stroke: { ...line, width: (width * Number(style.fontSize)) / GLYPH_SIZE } };
    });
  }

  /** The style of a text that is put together from the font's sheet. */
  glyphStyleOf(font: Font, options: TextStyleOptions): TextStyle {
    return this.remembered(font, 'glyphs', options, () => ({
      fontFamily: this.sheetOf(font),
      fill: 0xffffff,
      ...options,
    }));
  }

  /** Whether the sheet of a picture font has all that the text needs. */
  isNumber(text: string): boolean {
    return Array.from(text).every(letter => letter === '\n' || NUMBER_LETTERS.includes(letter));
  }

  private remembered(font: Font, kind: string, options: TextStyleOptions, make: () => TextStyleOptions): TextStyle {
    const styles = remember(this.styles, font, () => new Map<string, TextStyle>());
    if (styles.size > MOST_STYLES) styles.clear();
    return remember(styles, kind + JSON.stringify(options), () => new TextStyle(make()));
  }

  private sheetOf(font: Font): string {
    return remember(this.sheets, font.style, () => {
      const name = `glyphs${++this.sheetCount}`;
      BitmapFont.install({ ...GLYPH_SHEET, name, style: { fontSize: GLYPH_SIZE, fill: 0xffffff, ...font.style } });
      return name;
    });
  }

  private measure(character: string, css: string): number {
    if (!canDrawText) return character.charCodeAt(0) < FIRST_WIDE_CHARACTER ? 0.5 : 1;
    this.ruler ??= document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    this.ruler.font = css;
    return this.ruler.measureText(character).width / MEASURING_SIZE;
  }
}

const cssOf = ({ style }: Font) => `${style.fontWeight ?? 'normal'} ${MEASURING_SIZE}px ${familiesOf(style)}`;

/** A style's font families, as CSS writes them. */
export function familiesOf({ fontFamily = 'sans-serif' }: TextStyleOptions): string {
  const quoted = (family: string) => (/^[a-z-]+$|["',]/.test(family) ? family : `"${family}"`);
  return [fontFamily].flat().map(quoted).join(', ');
}

function remember<K, V>(
  memory: { get(key: K): V | undefined; set(key: K, value: V): unknown },
  key: K,
  make: () => V,
): V {
  let value = memory.get(key);
  if (value === undefined) memory.set(key, (value = make()));
  return value;
}

export const typesetter = new Typesetter();
