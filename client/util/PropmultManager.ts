import { PROP_IDS } from '@game/common/ids';

/** Invisible characters that mark the start and the end of a score, or of a cannon multiple, in a text. */
export const REG_SCORE_AFX = '\u200b';
export const REG_SCORE_PFX = '\u200c';
export const REG_CANNON_AFX = '\u200a';
export const REG_CANNON_PFX = '\u200e';

const NUMERIC = String.raw`.\d+`;
const ANYTHING = '[^]+?';

const scoreMark = (content: string) => `${REG_SCORE_AFX}(${content})${REG_SCORE_PFX}`;
const eitherMark = (content: string) => `${scoreMark(content)}|${REG_CANNON_AFX}(${content})${REG_CANNON_PFX}`;

const SCORE_MARK = new RegExp(scoreMark(ANYTHING), 'g');
const ANY_MARK = new RegExp(eitherMark(ANYTHING), 'g');
const NUMERIC_MARK = new RegExp(eitherMark(NUMERIC), 'g');
const RICH_TEXT_NUMBER = new RegExp(`${eitherMark(NUMERIC)}|>(${NUMERIC})<`, 'g');

const MARK_SIGNS = new RegExp([REG_SCORE_AFX, REG_SCORE_PFX, REG_CANNON_AFX, REG_CANNON_PFX].join('|'), 'g');

/** Cleans what a player wrote, so that his numbers show as he typed them. */
export const withoutMarks = (text: string): string => text.replace(MARK_SIGNS, '');

const multipliers = new Map<number, number>();

/** What stands between the first and the last character of each match. */
const contentsOf = (text: string, span: RegExp) => (text.match(span) ?? []).map(match => match.slice(1, -1));

/** A mark for which no value is left keeps its content. */
function replaceMarks(text: string, mark: RegExp, values: readonly (string | number)[]): string {
  let next = 0;
  return text.replace(mark, match => String(values[next++] ?? match.slice(1, -1)));
}

/** The server counts in its own units; this knows by how much each prop, and the score, is multiplied for display. */
export class PropmultManager {
  /** The multiplier of the score. */
  static get MultRate(): number {
    return PropmultManager.getPropMultByID(PROP_IDS.PROPDATA_LUCKYSCORE);
  }

  static set MultRate(rate: number) {
    PropmultManager.addPropMult(PROP_IDS.PROPDATA_LUCKYSCORE, rate);
  }

  static addPropMult(propId: number, multiplier: number): void {
    multipliers.set(propId, multiplier);
  }

  static getPropMultByID(propId: number): number {
    return multipliers.get(propId) ?? 1;
  }

  static convertNumberByMultRate(amount: number): number {
    return amount * PropmultManager.MultRate;
  }

  /** The factor for counts that stand beside a title: `MultRate` when the title held a marked number. */
  static getLabelOrRichTextMult(title: { isMultRate?: boolean }): number {
    return title.isMultRate ? PropmultManager.MultRate : 1;
  }

  static isIncludesymbol(text: unknown, marker = REG_SCORE_AFX): boolean {
    return typeof text === 'string' && text.includes(marker);
  }

  /** The contents of all marks that a global pattern finds; by default, of the score marks. */
  static getStrByReg(text: string, span = SCORE_MARK): string[] {
    return contentsOf(text, span);
  }

  static getNumberByStr(text: string): string[] {
    return text.match(/\d+(?:\.\d+)?/g) ?? [];
  }

  /** The numbers that stand alone in a mark or between two tags. */
  static getNumberByRichText(text: string): string[] {
    return contentsOf(text, RICH_TEXT_NUMBER).map(content => content.replace(/^[<>\u200a-\u200e]/, ''));
  }

  /** Replaces the marks that hold a number, in order. */
  static replaceStrL(text: string, values: readonly (string | number)[]): string {
    return replaceMarks(text, NUMERIC_MARK, values);
  }

  /** Replaces all marks, whatever they hold, in order. */
  static replaceStrPlus(text: string, values: readonly (string | number)[]): string {
    return replaceMarks(text, ANY_MARK, values);
  }
}
