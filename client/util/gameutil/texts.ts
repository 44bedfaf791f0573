import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals, TaskState } from '../ConstantVals';
import { getNumStrKeepPointTwo } from '../math/amounts';
import { PropmultManager, withoutMarks } from '../PropmultManager';

export { addZeor as numberFillZeor } from '../math/amounts';

/** A label or a rich text. */
interface TextWidget {
  string: string;
}

/** By the length of a name, up to eight: characters kept at its start, stars, characters kept at its end. */
const NAME_MASKS = [
  [0, 0, 0],
  [1, 3, 1],
  [1, 1, 0],
  [1, 1, 1],
  [1, 2, 1],
  [1, 3, 1],
  [1, 4, 1],
  [2, 4, 1],
  [2, 4, 2],
];

const TASK_ORDER = [TaskState.Collectable, TaskState.Unfinished, TaskState.Collected];

/** Hides most of a player's name, as in 海**风. */
export function maskName(name: string): string {
  const characters = [...withoutMarks(name)];
  const [head, stars, tail] = NAME_MASKS[Math.min(characters.length, NAME_MASKS.length - 1)];
  return [...characters.slice(0, head), '*'.repeat(stars), ...characters.slice(characters.length - tail)].join('');
}

/** Masks the label's own text, or else the name. With a label it writes the result there and answers nothing. */
export function onDealNickNameAddStar(label?: TextWidget | null, name = ''): string {
  if (!label) return maskName(name);
  const shown = [...label.string].length > 1 ? label.string : name;
  if (shown) label.string = maskName(shown);
  return '';
}

export function checkPhoneNumber(text: string): boolean {
  return /^1[3-9]\d{9}$/.test(text);
}

/** Masks the middle of a phone number, as in 138****5678. */
export function onDealPhoneNum(phone: string): string {
  return phone.replace(/^(.{3}).+(.{4})$/, '$1****$2');
}

export function onDealAccountForPhoneNum(label: TextWidget): void {
  if (checkPhoneNumber(label.string)) label.string = onDealPhoneNum(label.string);
}

/** Colours the digits of a plain text. A text with markup of its own is left alone, and so is the label. */
export function setRichStrColor(
  label: TextWidget | null | undefined,
  text: string,
  digitColor: string,
  textColor: string,
): string {
  if (/<[^>]*>/.test(text)) return text;
  const markup = `<color=${textColor}>${text.replace(/\d+/g, digits => `<color=${digitColor}>${digits}</c>`)}</c>`;
  if (label) label.string = markup;
  return markup;
}

/** Turns the server's colour markup into that of a rich text. */
export function onGetRichText(serverText: string): string {
  return serverText.replaceAll('<div fontcolor', '<color').replace(/<*\/div>/g, '</c>');
}

/** Replaces the characters from `start` to the one after `end`, counted from 1: a pair when both are equal. */
export function replacepos(text: string, start: number, end: number, insertion: string): string {
  return text.slice(0, start - 1) + insertion + text.slice(end + 1);
}

export function addStrSpace(text: string, bothSides = false): string {
  return bothSides ? ` ${text} ` : `${text} `;
}

export function formatNumberThousands(amount: number | string): string {
  return String(amount).replace(/\d+/, whole => whole.replace(/\B(?=(\d{3})+$)/g, ','));
}

/** The text of an amount in the server's units; with `multiply` off, of one that is shown as it is. */
export function privateHouseCheckNumMultiple(amount: number | string, multiply = true): string {
  return getNumStrKeepPointTwo(Number(amount) * (multiply ? PropmultManager.MultRate : 1));
}

/** Sorts in place: what can be claimed, what is unfinished, what is claimed. Within a state the order stays. */
export function SortByState<Task extends { state: number }>(tasks: Task[]): Task[] {
  return tasks.sort((a, b) => TASK_ORDER.indexOf(a.state) - TASK_ORDER.indexOf(b.state));
}

export function tipsParseJsonError(): void {
  void ResourceLoadUtil.openTipsSml(ConstantVals.PARSEJSONERROR, { time: 1, isShielding: false });
}
