const DIGITS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
const PLACES = ['', '十', '百', '千', '万'];

/** The Chinese numeral of 1 to 99999, without 零 for inner zeros; empty for any other number. */
export function convertNumberToChPlus(n: number): string {
  const digits = [...String(n)].map(Number);
  if (n < 1 || digits.length > PLACES.length) return '';
  const numeral = digits
    .map((digit, index) => (digit ? DIGITS[digit] + PLACES[digits.length - 1 - index] : ''))
    .join('');
  return numeral.replace(/^一十/, '十');
}

/** The Chinese numeral of 1 to 99; empty for any other number. */
export function convertNumberToCh(n: number): string {
  return n < 100 ? convertNumberToChPlus(n) : '';
}
