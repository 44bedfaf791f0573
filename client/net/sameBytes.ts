/**
 * Compares two byte arrays by content; null matches only null, and undefined only undefined.
 */
type Bytes = Uint8Array | null | undefined;

export function sameBytes(one: Bytes, other: Bytes): boolean {
  if (!one || !other) return one === other;
  return one.length === other.length && one.every((byte, i) => byte === other[i]);
}
