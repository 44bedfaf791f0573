/*
 * Plays through the backpack, the compose view and the delivery view in a simulated game, and
 * compares what is drawn or counted with the wallet on the server's side. bagWith seeds the
 * player's props and opens the bag; composing goes on from there into the compose view. The cases
 * then tap nodes by name or by the text they show, and let simulated time pass before they check.
 * Changes made directly to the wallet are not in the open bag's list until it is asked for again,
 * and several cases depend on that gap.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { VOUCHERS } from '@game/common/data/gear';
import { PropId } from '@game/common/data/props';
import { props as boardProps } from '@game/common/props/activity240';
import { props } from '@game/common/props/backpack';
import { CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { events, type Node, Sprite } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { BackpackLayerScript } from './backpack/BackpackLayerScript';
import { Operation, slotsFor } from './backpack/slots';
import { ComposeLayerScript } from './compose/ComposeLayerScript';
import { PropFrameScript } from './PropFrameScript';

const { SHELL, CORAL, BEAN_POUCH, DRIFT_BOTTLE } = props;
const { DIE } = boardProps;

const cellsIn = (list: Node) => list.children.map(cell => cell.component(PropFrameScript));
const grid = (game: Game) => cellsIn(game.get(BackpackLayerScript).allLay);
/**
 * Finds the first cell with this id. If there is none, reading node throws and the case fails
 * there.
 */
const cellOf = (game: Game, id: number) => grid(game).find(({ propID }) => propID === id)!.node;

async function openBag(game: Game): Promise<void> {
  await game.tap('背包');
  // The view exists before its cells do, since they wait for the list, so both are awaited.
  // Looking for allScro first keeps grid from asking for a view that is not open yet.
  await game.until(() => game.find('allScro') && grid(game).length > 0);
  await game.step(500);
}

async function bagWith(...owned: [id: number, count: number][]) {
  const game = await startInHall({ scenario: { props: owned.map(([id, count]) => ({ id, count })) } });
  await openBag(game);
  return game;
}

describe('the backpack', () => {
  // Brackets mark a slot that is present but disabled. With nSell alone, the sell button works
  // beside a disabled use button.
  it.each([
    [{ nCanuse: 1, nCanCompose: 1, nSell: 1, nBinding: 1 }, 'ShiYong HeCheng'],
    [{ nCanuse: 1, nBinding: 1 }, 'ShiYong ZengSong'],
    [{ nCanuse: 1 }, 'ShiYong (HeCheng)'],
    [{ nSell: 1, nBinding: 1 }, 'ChuShou ZengSong'],
    [{ nSell: 1 }, '(ShiYong) ChuShou'],
    [{}, '(ShiYong) (HeCheng)'],
  ])('gives %o the buttons %s', (rights, expected) => {
    // Rights that a row leaves out keep the defaults of a fresh record.
    const slots = slotsFor(Object.assign(new BackpackItemInfo(), rights), false);
    const names = slots.map(({ operation, isEnabled }) =>
      isEnabled ? Operation[operation] : `(${Operation[operation]})`,
    );
    expect(names.join(' ')).toBe(expected);
  });

  it('puts placed props first, splits stacks, and draws the next page at the bottom', async () => {
    // 99 * 26 + 5 = 2579 shells make 26 full stacks and one of 5, so 27 stacks.
    const game = await bagWith([SHELL.id, 99 * 26 + 5], [PropId.LOCK, 1], [PropId.FREEZE, 1]);
    const stacks = BackpackManager.getUserBagInfo().map(({ nID, nCnt }) => [nID, nCnt]);
    expect(stacks.slice(0, 2).map(([id]) => id)).toEqual([PropId.DIAMOND, PropId.TICKET]);
    // The four stacks ahead of the shells come first, and the incomplete stack stands before the
    // full ones.
    expect(stacks.slice(4, 6)).toEqual([
      [SHELL.id, 5],
      [SHELL.id, 99],
    ]);
    expect(grid(game)).toHaveLength(30);
    // The first pass draws the rest: 4 + 27 = 31 stacks and 14 further cells. The second pass must
    // add nothing, as the end has been reached.
    for (const _ of range(1, 2)) {
      game.get(BackpackLayerScript).allScro.node.emit('endReached');
      expect(grid(game)).toHaveLength(31 + 14);
    }
  });

  it('leaves the right counts behind though it was closed before the line had told them', async () => {
    const game = await bagWith([PropId.LOCK, 3]);
    PopLayerManger.closeView(ViewConstantVals.BAG);
    // Two of the three locks go while the bag is closed, so the right count at the end is 1.
    game.player.wallet.take({ id: PropId.LOCK, count: 2 });
    game.player.pushBackpack();
    await game.quiet();
    // The slow line lets the view close before its answer arrives, so the correct count has to
    // come from what is sent on closing.
    game.network.latencyMs = 700;
    await openBag(game);
    PopLayerManger.closeView(ViewConstantVals.BAG);
    await game.step(3000);
    expect(BackpackManager.getUserItemCount(PropId.LOCK)).toBe(1);
  });

  it('uses a chosen count, but no fewer than one use takes', async () => {
    const game = await bagWith([BEAN_POUCH.id, 12]);
    const before = game.player.wallet.score;
    await game.tap(cellOf(game, BEAN_POUCH.id));
    await game.tap('leftUse');
    // One step down must bring the count below five, since the next confirmation is refused with
    // that number.
    await game.tap('minus');
    await game.tap('confirmUse');
    await game.until('数量输入错误,最少需要5个才可使用');
    await game.step(1000);
    await game.tap('确定');
    await game.tap('最大');
    await game.tap('confirmUse');
    await expectSettled(game);
    expect(game.player.wallet.score).toBe(before + 12_000);
  });

  // The two counts take different ways. With 4, onClickUseBtn itself gives the message; with 1,
  // its check is passed over and a use of 1 is sent on, yet the player must read the same words.
  it.each([1, 4])('tells the owner of %i how many one use takes', async count => {
    const game = await bagWith([BEAN_POUCH.id, count]);
    await game.tap(cellOf(game, BEAN_POUCH.id));
    await game.tap('leftUse');
    await game.until('道具数量不足,需要5个才可使用');
  });

  it('keeps tab, choice and pages when the bag is listed anew', async () => {
    const game = await bagWith([SHELL.id, 99 * 40]);
    const { materialLay, materialScro, details } = game.get(BackpackLayerScript);
    await game.tap('tab2');
    // Draws a further page, so that the comparison below also covers cells beyond the first.
    materialScro.node.emit('endReached');
    await game.tap(cellsIn(materialLay)[2].node);
    // Captures the texts of the details and, for each drawn cell, its prop and whether it is
    // marked. An equal result means that choice, order and number of cells all survived.
    const look = () => [
      game.texts(details.node),
      cellsIn(materialLay).map(({ propID, selectSp }) => [propID, selectSp.node.active]),
    ];
    const before = look();
    events.emit(ConstantVals.RELOADBACKPACK);
    await game.quiet();
    expect(look()).toEqual(before);
    // With the last shell gone there is nothing left to stay chosen, so the details must
    // disappear.
    game.player.wallet.take({ id: SHELL.id, count: 99 * 40 });
    events.emit(ConstantVals.RELOADBACKPACK);
    await game.quiet();
    expect(details.detailsNode.active).toBe(false);
  });

  it('keeps count of what drops while it is open', async () => {
    const game = await bagWith([BEAN_POUCH.id, 5]);
    game.player.wallet.give({ id: PropId.FREEZE, count: 7 });
    // Raises the client's total but not its list of stacks. The use below recounts from that list,
    // which lacks these seven, so the total is right again only after a fresh query.
    BackpackManager.addBackPackCountAndRefresh(PropId.FREEZE, 7);
    await game.tap(cellOf(game, BEAN_POUCH.id));
    await game.tap('leftUse');
    await game.tap('confirmUse');
    await expectSettled(game);
  });

  it.each([
    [PropId.TREASURE_CARD, 'dragonTreasure'],
    [PropId.HAMMER, 'qqlViewLayer'],
    [DIE.id, 'richman'],
  ])('leads from prop %i to the view %s, where it is spent', async (id, view) => {
    const game = await startInHall({ scenario: { activities: [224, 240], props: [{ id, count: 5 }] } });
    await game.step(12_000);
    await expectSettled(game);
    await openBag(game);
    await game.tap(cellOf(game, id));
    await game.tap('leftUse');
    await game.until(view);
  });

  it.each([
    ['cannon', VOUCHERS.find(({ days }) => !days)!.propId],
    ['lamp', PropId.ADVANCED_LAMP],
  ])('asks before it discards a single %s', async (_what, propId) => {
    const game = await bagWith([propId, 1]);
    await game.tap(cellOf(game, propId));
    await game.tap('rightSell');
    // Time for a discard to go through if the first tap had sent one. The prop must still be there
    // until the second tap confirms.
    await game.step(1000);
    expect(game.player.wallet.count(propId)).toBe(1);
    await game.tap('discard');
    await expectSettled(game);
    expect(game.player.wallet.count(propId)).toBe(0);
  });

  // Apart from 'answered', each kind is a failure laid on the discard command. The exact count is
  // checked only for the answered case; in the others client and server merely have to agree in
  // the end.
  it.each(['answered', 'drop', 'swallow', 'refuse'] as const)(
    'agrees with the server after a discard: %s',
    async kind => {
      const game = await bagWith([SHELL.id, 104]);
      if (kind !== 'answered') game.world.faults.add({ kind, command: CmdCode.LOGIN_PACK_ITEM_OPT });
      // 104 shells lie as a stack of 5 followed by one of 99. The last cell is the full stack,
      // from which 7 can be taken to leave 97.
      await game.tap(grid(game).findLast(({ propID }) => propID === SHELL.id)!.node);
      await game.tap('rightSell');
      await game.type('countChooser/count', '7');
      await game.tap('discard');
      await game.step(11_000);
      await expectSettled(game);
      if (kind === 'answered') expect(game.player.wallet.count(SHELL.id)).toBe(97);
    },
  );

  it('shows when a prop expires, and mails what it holds', async () => {
    const game = await bagWith();
    game.player.wallet.give({ id: DRIFT_BOTTLE.id, count: 1 });
    // The bottle was given behind the open bag's back, so the bag has to be listed anew before its
    // cell can be tapped.
    events.emit(ConstantVals.RELOADBACKPACK);
    await game.quiet();
    await game.tap(cellOf(game, DRIFT_BOTTLE.id));
    expect(game.texts().join()).toContain('有效日期至');
    for (const _ of range(1, 8)) await game.cue('go on a day');
    events.emit(ConstantVals.RELOADBACKPACK);
    await game.quiet();
    expect(BackpackManager.getUserItemCount(DRIFT_BOTTLE.id)).toBe(0);
    // The expired bottle is gone from the bag, and its contents must arrive as the awards of a
    // single mail, shells before corals.
    const held = [SHELL, CORAL].map(({ id }) => expect.objectContaining({ id }));
    expect(game.player.record.mails).toMatchObject([{ awards: held }]);
  });
});

describe('composing', () => {
  // Opens the compose view by way of the bag, so the tapped prop is already chosen there.
  async function composing(id: number, count: number) {
    const game = await bagWith([id, count]);
    await game.tap(cellOf(game, id));
    await game.tap('leftCompose');
    await game.until('need');
    await game.step(500);
    return game;
  }

  it('makes all that it can of the picked target, which stays picked', async () => {
    const game = await composing(SHELL.id, 9);
    const frozen = game.player.wallet.count(PropId.FREEZE);
    await game.tap(game.find('targets')!.children[1]);
    // Nine shells at two apiece allow four pieces and leave one, hence 1/2 further down and four
    // more in the wallet.
    await game.until('9/2');
    await game.tap('全部合成');
    // An answer that comes late may choose another target beneath the question.
    game.get(ComposeLayerScript)['selectTarget']({ id: PropId.LOCK, sonid: SHELL.id, bok: true, num: 1 });
    await game.tap('sure');
    await game.until('合成成功');
    await game.until('1/2');
    const { itemComLay, propComLay } = game.get(ComposeLayerScript);
    const chosen = [itemComLay, propComLay].map(list => cellsIn(list).filter(({ selectSp }) => selectSp.node.active));
    // One cell is marked in each list: the shells as material, and the target picked by hand
    // instead of the one that came in late.
    expect(chosen.map(cells => cells.map(({ propID }) => propID))).toEqual([[SHELL.id], [PropId.FREEZE]]);
    await expectSettled(game);
    expect(game.player.wallet.count(PropId.FREEZE)).toBe(frozen + 4);
  });

  it('draws no cell for each stack of millions', async () => {
    // At 99 to a stack this would be 50,506 stacks. The list must stay under 100 cells while the
    // total still counts every shell.
    const game = await composing(SHELL.id, 5_000_000);
    const cells = cellsIn(game.get(ComposeLayerScript).itemComLay);
    expect(cells.length).toBeLessThan(100);
    expect(BackpackManager.getUserItemCount(SHELL.id)).toBe(5_000_000);
  });

  it('credits what was made also to a player who leaves before the answer', async () => {
    const game = await composing(SHELL.id, 9);
    const frozen = game.player.wallet.count(PropId.FREEZE);
    await game.tap(game.find('targets')!.children[1]);
    await game.until('9/2');
    await game.tap('全部合成');
    // The delay keeps the answer on its way while the Back key is pressed, so the credit cannot
    // depend on the view being open.
    game.network.latencyMs = 100;
    await game.tap('sure');
    GameUtil.onKeyDown({ key: 'Back' });
    await expectSettled(game);
    expect(game.player.wallet.count(PropId.FREEZE)).toBe(frozen + 4);
  });

  it('greys its buttons while materials are short, and sends nothing', async () => {
    const game = await composing(CORAL.id, 2);
    // Grey is only the look here: the button still takes the tap below and answers with a message,
    // but no compose command may leave the client.
    const plates = game.get(ComposeLayerScript).composeButtons.map(button => button.getComponent(Sprite)?.grey);
    expect(plates).toEqual([true, true]);
    await game.tap('once');
    await game.until('您的合成材料不足,无法合成');
    expect(game.sent(CmdCode.LOGIN_PACK_DO_COMPOSE)).toHaveLength(0);
  });
});

// Tapping sure closes the view, and its destruction unlocks the pop view list.
it('shows a delivered prop, and lets the queue go on', async () => {
  const game = await startInHall();
  await game.cue('deliver a prop');
  await game.until('黄金弹头 x 1');
  await game.step(500);
  await game.tap('sure');
  await expectSettled(game);
});
