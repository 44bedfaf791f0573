import { fixedDigits } from '@game/common/digits';

export { prefixInt } from '@game/common/digits';

const WAN = 10_000;
const YI = 100_000_000;

const wan = (letters: boolean) => (letters ? 'w' : '万');
const yi = (letters: boolean) => (letters ? 'y' : '亿');

/** How many units `n` holds, cut off after two decimals: an amount never reads as more than it is. */
const hundredthsOf = (n: number, unit: number) => Math.floor(n / (unit / 100)) / 100;

/** 1.23亿, 1.5万 or 9999; with `letters`, 1.23y and 1.5w. */
export function getNumStrKeepPointTwo(n: number, letters = false): string {
  if (n < WAN) return String(n);
  return getNumStrKeepPointTwoA(n) + (n >= YI ? yi(letters) : wan(letters));
}

/** The number of `getNumStrKeepPointTwo` without its unit. */
export function getNumStrKeepPointTwoA(n: number): string {
  return String(n < WAN ? n : hundredthsOf(n, n >= YI ? YI : WAN));
}

export function getNumStrToInteger(n: number, letters = false): string {
  return n >= YI ? Math.floor(n / YI) + yi(letters) : getTenThousandFormatCustom(n, WAN, letters);
}

export function getNumStrHundredMillion(n: number, letters = false): string {
  return n >= 100 * YI ? getNumStrToInteger(n, letters) : String(n);
}

export function getNumStrYToInteger(n: number, letters = false): string {
  return getTenThousandFormatCustom(n, YI, letters);
}

export function getTenThousandFormatCustom(n: number, threshold: number, letters = false): string {
  return n >= threshold ? Math.floor(n / WAN) + wan(letters) : String(n);
}

/** Rounded to exactly that many decimals. */
export function getNum2Str(n: number, decimals: number): string {
  if (n < WAN) return String(n);
  return n >= YI ? `${(n / YI).toFixed(decimals)}亿` : `${(n / WAN).toFixed(decimals)}万`;
}

/** 1.2345万: neither rounded nor cut. */
export const exactWan = (n: number): string => (n >= WAN ? `${n / WAN}万` : String(n));

/** Like `exactWan`, with one more unit: 1.5亿. */
export const exactAmount = (n: number): string => (n >= YI ? `${n / YI}亿` : exactWan(n));

export function getNumToW(n: number): string | number {
  return n >= WAN ? `${n / WAN}w` : n;
}

/** Groups of four digits, as Chinese counts: 1,2345,6789. */
export function addComma(n: number | string): string {
  return String(n).replace(/[^-](?=(.{4})+$)/g, '$&,');
}

/** Writes each `{amount}` of a text as an amount. */
export function formatSpeNumString(text: string): string {
  return text.replace(/\{(.*?)\}/g, (_, amount) => getNumStrKeepPointTwo(Number(amount)));
}

export function roundFun(n: number, decimals: number): number {
  return Math.round(n * 10 ** decimals) / 10 ** decimals;
}

export function addZeor(n: number): string {
  return n >= 0 && n < 10 ? `0${n}` : String(n);
}

/** The digits for a row of rollers; a number that doesn't fit shows as all nines. */
export function getNumberStrByLength(n: number, length: number): string[] {
  return [...fixedDigits(n, length)];
}
