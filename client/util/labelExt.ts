import { amountText } from '@game/client/util/amountText';
import { RichText, type TextWidget, typesetter } from '@game/engine';
import { REG_CANNON_AFX, REG_CANNON_PFX, REG_SCORE_AFX, REG_SCORE_PFX } from './PropmultManager';

const MARK = new RegExp(`${REG_SCORE_AFX}(.+?)${REG_SCORE_PFX}|${REG_CANNON_AFX}(.+?)${REG_CANNON_PFX}`, 'g');
const TAG = /<[^>]*>/g;
/** A single digit is shown as it stands. */
const AMOUNT = /^[-\d]\d+$/;

/** Writes the marked numbers of a text as amounts. For a text that leaves the game; labels do it by themselves. */
export const withAmounts = (text: string, isRich = false): string =>
  text.replace(MARK, mark => {
    const content = mark.slice(1, -1);
    const amount = isRich ? content.replace(TAG, '') : content;
    return AMOUNT.test(amount) ? amountText(Number(amount)) : mark;
  });

function showMarkedNumbers(text: string, widget: TextWidget): string {
  widget.isMultRate = text.includes(REG_SCORE_AFX);
  if (!widget.isMultRate && !text.includes(REG_CANNON_AFX)) return text;
  return withAmounts(text, widget instanceof RichText);
}

/** From now on every label and rich text shows its marked numbers, which are in the server's units, as amounts. */
export function installLabelExt(): void {
  typesetter.rewrite = showMarkedNumbers;
}
