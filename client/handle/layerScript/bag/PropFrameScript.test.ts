/*
 * Covers the prop cell in the order of its life: how it draws a prop, how it is emptied, what a
 * tap does in each mode, and how it returns to its pool. The cells come from the real pools and
 * hang in a list on the canvas, so taps and loading icons take their usual way. Most cases fill a
 * cell with onSetProp and give it 200 ms before they look.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';
import { PropId } from '@game/common/data/props';
import { Node, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { PropFrameNoolPoolUtil as Pools } from './PropFrameNoolPoolUtil';
import { PropFrameScript } from './PropFrameScript';

const { SCORE, LOCK, DIAMOND, MONTH_CARD } = PropId;
const LUCKY_MONEY = 100546;

/**
 * The pools must be there before a cell is taken. The modes are set on the still empty cell, as a
 * list sets them before it fills one.
 */
async function emptyCell(modes: Partial<PropFrameScript> = {}) {
  const game = await startGame();
  await game.login();
  await Pools.init();
  const list = scenes.canvas!.addChild(new Node('list'));
  const cell = Object.assign(list.addChild(Pools.getItemPre()).component(PropFrameScript), modes);
  return { game, list, cell };
}

// The score is multiplied by the rate: 150 times 100 is 15000, shown as 1.5万. Large counts are cut
// and not rounded, so 123456 gives 12.34万, and the last row shows its count in hundredths, 1250 as
// 12.50. A count of 0 leaves the text empty.
it.each([
  [SCORE, 150, '1.5万', '幸运豆', 'gray'],
  [-4, 20, '20', '活跃度', 'gray'],
  [LOCK, 0, '', '锁定', 'green'],
  [DIAMOND, 123_456, '12.34万', '绿钻', 'purple'],
  [MONTH_CARD, 1, '1', '月卡', 'yellow'],
  [LUCKY_MONEY, 1250, '12.50y', '话费红包', 'purple'],
])('draws prop %i times %i', async (id, count, text, name, colour) => {
  const { game, cell } = await emptyCell();
  PropmultManager.MultRate = 100;
  cell.onSetProp(id, count, 1, true);
  await game.step(200);
  expect([cell.cntLab.string, cell.nameLab.string]).toEqual([text, name]);
  expect(cell.frameBgSp?.spriteFrame?.path).toContain(colour);
  // Gray is the one colour here that has no mask over its animation.
  expect(cell.aniNode.find(`mask/icon_mask_${colour}`) !== null).toBe(colour !== 'gray');
  expect(cell.propSp.node.active).toBe(true);
});

it('drops the icon of an earlier filling', async () => {
  const { game, cell } = await emptyCell();
  cell.onSetProp(LOCK, 1);
  // Emptied right after the filling, while the first icon may still be loading. An icon that
  // arrives late must not appear in the empty cell.
  cell.onSetProp(0, 0);
  await game.step(200);
  expect({ icon: cell.propSp.spriteFrame, count: cell.cntLab.node.active }).toEqual({ icon: null, count: false });
});

// Each row sets one mode and names the event and the part of its record that the list relies on.
// The backpack gets the count as the text "12", while the compose list and the exchange get a
// number.
it.each([
  [{ bBag: true, bagLayName: '2' }, ConstantVals.CLICKITEM, { propID: LOCK, layName: '2', cnt: '12' }],
  [{ bCompose: true, nComposeClickID: 3 }, ConstantVals.CLICKCOMITEM, { id: LOCK, cnt: 12, nComposeClickID: 3 }],
  [{ bComposeSecondary: true, sonID: 7 }, ConstantVals.CLICKPROPITEM, { id: LOCK, sonid: 7, bok: true }],
  [{ bActivity233: true, activity233Data: 'set' }, ConstantVals.COLLECT_SELECT_REWARD, { data: 'set' }],
  [{ bQQL: true }, ConstantVals.QQLEXCHANGECLICK, { itemID: LOCK, cnt: 12 }],
])('tells its owner of a tap in mode %o', async (modes, event, record) => {
  const { game, cell } = await emptyCell(modes);
  const heard = game.heard(event);
  cell.onSetProp(LOCK, 12);
  await game.tap('propFrame');
  await game.step(200);
  expect(heard).toMatchObject([[record]]);
  // A cell whose owner handles the tap must not open the description as well.
  expect(game.find('ItemInfo')).toBeFalsy();
});

it('describes a prop on a tap, but not the score', async () => {
  const { game, cell } = await emptyCell();
  PropmultManager.MultRate = 100;
  const ore = { fullname: '矿石', description: '沉甸甸的', type: 1, itemlevel: 2, bonding: 1, sell: 1, sellprice: 500 };
  BackpackManager.setItemInfoByID(77, BackpackItemInfo.fromConfig(ore));
  for (const id of [SCORE, 77]) {
    // In the second round this checks the tap of the first: the score has opened no panel.
    expect(game.find('ItemInfo')).toBeFalsy();
    cell.onSetProp(id, 1);
    await game.tap('propFrame');
    await game.step(200);
  }
  expect(game.texts()).toEqual(expect.arrayContaining(['矿石', '材料', '2级', '(未绑定)', '沉甸甸的', '5万 幸运豆']));
  await game.tap('矿石');
  expect(game.find('ItemInfo')).toBeFalsy();
});

it('comes out of its pool like a new cell', async () => {
  const { game, list, cell } = await emptyCell({ bBag: true, bNew: true, bBagShowUse: true, bClick: false });
  // These are things a filling changes on the nodes themselves: the count's font, size and
  // position, and the number of nodes below the cell. Resetting the modes alone would not bring
  // them back.
  const look = () => [cell.cntLab.font, cell.cntLab.fontSize, cell.cntLab.node.x, [...cell.node.subtree()].length];
  const whenNew = look();
  cell.onSetProp(LUCKY_MONEY, 1, 1, false, { expired: true });
  list.addChild(Pools.getNullProp());
  list.addChild(Pools.getItemPre());
  await game.step(200);
  // Without a visible change here, the comparison after the recycling would prove nothing.
  expect(look()).not.toEqual(whenNew);

  const waiting = () => [Pools.itemPrePool!.size(), Pools.nullPool!.size()];
  const [filled, empty] = waiting();
  Pools.recycleChildrenToPool(list);
  // Three cells go back. The filled one joins its own pool, while the one from getItemPre that
  // never got a prop joins the empty ones, which makes two there.
  expect([list.children.length, ...waiting()]).toEqual([0, filled + 1, empty + 2]);
  // The cell put away last comes out first, and the list is emptied from its end, so its first
  // child is the one that returns.
  expect(list.addChild(Pools.getItemPre())).toBe(cell.node);
  await game.step();
  expect(look()).toEqual(whenNew);
  expect(cell.propID).toBe(0);
  expect(cell.bBag).toBe(false);
  expect(cell.bClick).toBe(true);
  expect(cell.flagNewSp.node.active).toBe(false);
});
