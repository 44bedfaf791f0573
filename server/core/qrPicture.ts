/*
 * Turns a text into a PNG built byte by byte: the code's modules are enlarged to rows of grey
 * pixels, compressed, and wrapped in chunks with a length and a checksum.
 */
import { zlibSync } from 'fflate';
import { encode } from 'uqr';
import { WebFile } from './WebFile';

const PIXELS_A_MODULE = 8;
const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
const EIGHT_BITS_OF_GREY = [8, 0, 0, 0, 0];

const bytesOf = (value: number) => [24, 16, 8, 0].map(shift => (value >>> shift) & 255);

function crc32(bytes: readonly number[]): number {
  let crc = -1;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  // This may be negative, which `bytesOf` bears, since it shifts without a sign.
  return ~crc;
}

function chunk(type: string, data: readonly number[] = []): number[] {
  const body = [...new TextEncoder().encode(type), ...data];
  // The length counts the data alone, but the checksum covers the type, too.
  return [...bytesOf(data.length), ...body, ...bytesOf(crc32(body))];
}

/** A QR code of the text, as a PNG. */
export function qrPicture(text: string): WebFile {
  const enlarged = <T>(line: readonly T[]) => line.flatMap(each => Array<T>(PIXELS_A_MODULE).fill(each));
  // The smallest code has 21 modules a side, 25 with its border, and so becomes 200 pixels wide.
  const rows = enlarged(encode(text, { border: 2 }).data);
  // Each row begins with the number of its filter, which is none.
  const pixels = Uint8Array.from(rows.flatMap(row => [0, ...enlarged(row).map(isDark => (isDark ? 0 : 255))]));
  const header = [...bytesOf(rows.length), ...bytesOf(rows.length), ...EIGHT_BITS_OF_GREY];
  const file = [...SIGNATURE, ...chunk('IHDR', header), ...chunk('IDAT', [...zlibSync(pixels)]), ...chunk('IEND')];
  return new WebFile('image/png', Uint8Array.from(file));
}
