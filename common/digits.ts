/** Exactly `length` characters: padded with zeros, or the last ones. */
export function prefixInt(n: number, length: number): string {
  return String(n).padStart(length, '0').slice(-length);
}

/** A number that always shows with so many digits. One that doesn't fit shows as all nines. */
export const fixedDigits = (n: number, length: number): string =>
  prefixInt(Math.min(Math.floor(n), 10 ** length - 1), length);
