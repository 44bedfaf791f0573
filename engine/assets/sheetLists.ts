import type { ArtManifest, SheetEntry } from './ArtManifest';

/** Knows which sheet holds a picture. */
export interface SheetList {
  find(path: string): SheetEntry | undefined;
  paths(): Iterable<string>;
}

export function listOf(sheets: readonly SheetEntry[]): SheetList {
  const byPath = new Map(sheets.flatMap(sheet => Object.keys(sheet.pictures).map(path => [path, sheet])));
  return { find: path => byPath.get(path), paths: () => byPath.keys() };
}

/** As JSON, with a line for each sheet. */
export function writeManifest({ fonts, sheets }: ArtManifest): string {
  const lines = sheets.map(sheet => JSON.stringify(sheet));
  return `{"fonts":${JSON.stringify(fonts)},"sheets":[\n${lines.join(',\n')}\n]}`;
}

/**
 * Reads what `writeManifest` wrote, but of the sheets only the lines that are asked for: there are thousands, of which a
 * player meets some hundreds, and to read them all would hold up a phone for a quarter of a second.
 */
export function readManifestByLines(text: string): { fonts: ArtManifest['fonts']; sheets: SheetList } {
  const [head] = text.split('\n', 1);
  return {
    fonts: JSON.parse(`${head}]}`).fonts,
    sheets: {
      find(path) {
        const at = text.indexOf(`${JSON.stringify(path)}:[`);
        if (at < 0) return undefined;
        const line = text.slice(text.lastIndexOf('\n', at) + 1, text.indexOf('\n', at));
        return JSON.parse(line.replace(/,$/, ''));
      },
      paths: () => JSON.parse(text).sheets.flatMap(({ pictures }: SheetEntry) => Object.keys(pictures)),
    },
  };
}
