const COPYRIGHT = 0;
const MACINTOSH = 1;

/** What an unpacked font says of its makers. OpenType keeps it in the table "name", as big-endian UTF-16. */
export function copyrightOf(font: Buffer): string {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + 16 * index);
  const entry = tables.find(at => font.toString('latin1', at, at + 4) === 'name')!;
  const names = font.subarray(font.readUInt32BE(entry + 8));
  const texts = names.subarray(names.readUInt16BE(4));
  for (let at = 6; at < 6 + 12 * names.readUInt16BE(2); at += 12) {
    const [platform, , , name, length, start] = [0, 2, 4, 6, 8, 10].map(offset => names.readUInt16BE(at + offset));
    if (name !== COPYRIGHT || platform === MACINTOSH) continue;
    return Buffer.from(texts.subarray(start, start + length))
      .swap16()
      .toString('utf16le');
  }
  throw new Error('A font names no makers');
}
