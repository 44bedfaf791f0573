import { escaped } from './markup';

/** What a web route answers in place of JSON: a picture or a page. */
export class WebFile {
  constructor(
    readonly type: string,
    readonly body: string | Uint8Array<ArrayBuffer>,
  ) {}
}

type Filling = string | number | WebFile | readonly Filling[];

function markupOf(filling: Filling): string {
  if (filling instanceof WebFile) return String(filling.body);
  return typeof filling === 'object' ? filling.map(markupOf).join('') : escaped(filling).replaceAll('"', '&quot;');
}

const markupFile =
  (type: string) =>
  (raw: TemplateStringsArray, ...fillings: Filling[]) =>
    new WebFile(`${type}; charset=utf-8`, String.raw({ raw }, ...fillings.map(markupOf)));

/** Tags for templates. Values that are filled in are escaped, unless one of these tags has made them, too. */
export const html = markupFile('text/html');
export const svg = markupFile('image/svg+xml');
