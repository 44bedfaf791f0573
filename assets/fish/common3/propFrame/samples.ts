/*
 * Shows the prop cell in its various modes, ten cells in two rows of five. Each cell is taken from
 * the pool, placed, given its mode flags and only then filled with its prop.
 */
import type { Samples } from '@game/assets/Sample';
import { PropFrameNoolPoolUtil } from '@game/client/handle/layerScript/bag/PropFrameNoolPoolUtil';
import { type PropExtras, PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { PropId } from '@game/common/data/props';
import type { Node } from '@game/engine';

const LUCKY_MONEY = 100546;
const CELLS: [id: number, count: number, modes?: Partial<PropFrameScript>, extras?: PropExtras][] = [
  [PropId.SCORE, 123_456],
  [PropId.LOCK, 5, { bSelect: true }],
  [PropId.DIAMOND, 100, {}, { extInfo: '首充赠送' }],
  [PropId.LUCKY_CHEST, 1, { bGet: true }],
  [PropId.MONTH_CARD, 1, { bBag: true, bNew: true, bTimeLimit: true, bBagShowUse: true }],
  [PropId.WEEK_CARD, 1, {}, { expired: true }],
  [PropId.GOLD_MISSILE, 1, { bComposeSecondary: true }],
  [PropId.GOLD_MISSILE, 1, { bComposeSecondary: true, bComposeSecondaryYes: false }],
  [LUCKY_MONEY, 1250],
  [0, 0],
];

async function showCells(canvas: Node): Promise<void> {
  // The pool must be ready before the first cell is asked of it.
  await PropFrameNoolPoolUtil.init();
  for (const [index, [id, count, modes, extras]] of CELLS.entries()) {
    const cell = canvas.addChild(PropFrameNoolPoolUtil.getItemPre());
    // Columns run from -340 to 340 in steps of 170; index 7 gives column 2, so x 0 in the lower
    // row.
    cell.setPosition(((index % 5) - 2) * 170, index < 5 ? 110 : -100);
    // The flags go in before onSetProp, so it can already read them; a row without modes assigns
    // nothing.
    Object.assign(cell.component(PropFrameScript), modes).onSetProp(id, count, 1, true, extras);
  }
}

export const samples: Samples = { propCells: { loggedIn: true, show: showCells } };
