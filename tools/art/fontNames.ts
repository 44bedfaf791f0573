const COPYRIGHT = 0;
/** Family, identifier, full name and PostScript name. */
const OWN_NAMES = [1, 3, 4, 6];

interface FontName {
  kind: number;
  /** Twelve bytes, of which the fifth pair is the text's length. */
  entry: Buffer;
  /** Big-endian UTF-16. */
  text: Buffer;
}

/** What an unpacked font says of itself, in its table "name". */
function namesIn(font: Buffer): FontName[] {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + 16 * index);
  const place = tables.find(at => font.toString('latin1', at, at + 4) === 'name')!;
  const table = font.subarray(font.readUInt32BE(place + 8));
  const texts = table.subarray(table.readUInt16BE(4));
  return Array.from({ length: table.readUInt16BE(2) }, (_, index) => {
    const entry = table.subarray(6 + 12 * index, 18 + 12 * index);
    const [kind, length, start] = [6, 8, 10].map(offset => entry.readUInt16BE(offset));
    return { kind, entry, text: texts.subarray(start, start + length) };
  });
}

export const copyrightOf = (font: Buffer): string =>
  Buffer.from(namesIn(font).find(({ kind }) => kind === COPYRIGHT)!.text)
    .swap16()
    .toString('utf16le');

/** Writes over the old names, so the new one must be a single word and no longer than they are. */
export function renameFont(font: Buffer, name: string): void {
  const written = Buffer.from(name, 'utf16le').swap16();
  for (const { kind, entry, text } of namesIn(font)) {
    if (!OWN_NAMES.includes(kind)) continue;
    if (written.length > text.length) throw new Error(`"${name}" is too long a name for a font`);
    written.copy(text);
    entry.writeUInt16BE(written.length, 8);
  }
}
