/*
 * Plays the tabs of activity 445 as a player would, from the advert to the shown result, and
 * checks the server rules directly where no screen is needed. Tests of the first kind start with
 * `onTab`, fix the dice if the outcome matters, tap, and end by asserting that the game has
 * settled. Those of the second kind send requests through a guest of `TestServer` and look for an
 * error in the answer.
 */
import { CannonPartRow } from '@game/client/handle/Game/wing/build/CannonPartRow';
import { CustomBuildCannon } from '@game/client/handle/Game/wing/build/CustomBuildCannon';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CANNON_PARTS } from '@game/common/data/cannonParts';
import { USE_OPERATION } from '@game/common/data/props';
import { props } from '@game/common/props/activity445';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { type Scenario, VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { OfferRow } from '../kit/rows/OfferRow';
import { Activity445Task } from './Activity445Task';
import { Activity445Config } from './Activity445Data';

/**
 * A veteran with this activity alone and no props added, so no hammers are held unless a test
 * gives them.
 */
const WITHOUT_PROPS = { ...VETERAN, activities: [445] };

/** Enters the hub through the advert that follows the login. */
async function onTab(tab: string, scenario: string | Scenario = '445') {
  const game = await startInHall({ scenario });
  await game.tap('立即参与');
  await game.tap(tab);
  await game.quiet();
  return game;
}

const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);

it('breaks the egg that was touched first, once, and stays without the key', async () => {
  const game = await onTab('金蛋天梯');
  // No chance succeeds, so an egg broken here can't hold the key.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
  const [second, third] = [game.get('egg1'), game.get('egg2')];
  await game.tap(second);
  // This tap comes while the first break is still running and must not send a second request.
  await game.tap(third);
  await game.until(awardsShown);
  await game.quiet();
  expect(game.sent(CmdCode.DDDZZ_FLOOR_AWARD, buildProto.DddzzFloorAwardReq)).toEqual([{ times: 1, pos: 1 }]);
  expect({ second: second.active, third: third.active }).toEqual({ second: false, third: true });
  // One hammer of 30 is spent. The climb below spends five and ends at 25.
  expect(game.texts('purse')).toEqual(['29']);
  await expectSettled(game);
});

it('climbs floor by floor after all eggs are broken, and counts what they held', async () => {
  const game = await onTab('金蛋天梯');
  // Picks the third row of the table, which makes the climb three floors long, from 1 to 4.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(rows => rows[2]);
  await game.tap('一键砸蛋');
  await game.until('恭喜您成功登上天梯4层!');
  await game.until('金钥匙');
  // Waits for the floors in turn, so a ladder that jumps straight to the last one fails.
  for (const floor of [2, 3, 4]) await game.until(() => game.texts('floor0').includes(`第${floor}层`));
  await game.until(() => !PopLayerManger.getPopView(Activity445Config.SubView.LADDER_TIPS));
  // The tips have shown the awards of the climb, so the award layer must stay away.
  expect(awardsShown()).toBeFalsy();
  expect(game.texts('purse')).toEqual(['25']);
  expect(game.find('egg0')).toBeDefined();
  // A tap on another tab gets through only once the mask of the show is gone.
  await game.tap('暖冬礼包');
  await game.until('初雪礼包');
  await expectSettled(game);
});

it('shows the awards of a climb whose hub closes under the hammer', async () => {
  const game = await onTab('金蛋天梯');
  await game.tap('一键砸蛋');
  await game.until('maxHammer');
  // The hub goes while the big hammer plays. The ladder then skips the climb, and its awards must
  // still come up in the usual layer.
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_445);
  await game.until(awardsShown);
  await expectSettled(game);
});

it('leads a player without hammers to the packs', async () => {
  const game = await onTab('金蛋天梯', WITHOUT_PROPS);
  // The button needs at least two hammers, while a single egg stays open to taps and leads to the
  // question.
  expect(game.get('breakAll').component(Button).interactable).toBe(false);
  await game.tap('egg0');
  await game.until('好运锤数量不足,是否前往获取?');
  await game.tap('确定');
  await game.until('初雪礼包');
  expect(game.sent(CmdCode.DDDZZ_FLOOR_AWARD)).toEqual([]);
});

it('signs as many days ahead as it says', async () => {
  const game = await onTab('冬日签到');
  await game.tap('提前签');
  await game.until('次数不足');
  expect(game.sent(CmdCode.DDDZZ_OPT)).toEqual([]);
  PopLayerManger.closeView(Activity445Config.SubView.SIGN_TIPS);
  // Two packs bring two chances. The count is changed on the server only, so the test leaves the
  // tab and returns to have the page loaded again.
  game.world.tally.add(game.player, 'packs', 2);
  await game.tap('每日任务');
  await game.tap('冬日签到');
  // The number shown drops by one with each day signed ahead.
  for (const left of [2, 1]) {
    await game.until(`提示:当前可补签或先签${left}次`);
    await game.tap('提前签');
    await closeAwards(game);
  }
  expect(game.sent(CmdCode.DDDZZ_OPT, buildProto.DddzzOptReq)).toMatchObject([{ opt: 3 }, { opt: 3 }]);
  await expectSettled(game);
});

it('leads from a task of its own to the eggs that are to be broken', async () => {
  const game = await onTab('每日任务');
  const [page] = game.received(CmdCode.DDDZZ_TASK_PAGE, buildProto.DddzzTaskPageRes);
  const place = page.taskItem.findIndex(({ name }) => name === '砸开5枚金蛋');
  const list = game.get(Activity445Task).taskList;
  // The row may lie outside the visible part of the list, so it is scrolled in before its node is
  // asked for.
  list.scrollTo(place, 0);
  await game.step(500);
  await game.tap(list.getItemByListId(place)!.component(newTaskItem).StateBtn.node);
  await game.until('一键砸蛋');
});

it('unlocks one line of the pass, which rules the combined pack out', async () => {
  const game = await onTab('冰雪战令');
  await game.tap('mid/state/buy');
  await game.tap('pack0/state/buy');
  await game.tap('pay');
  await closeAwards(game);
  // The purchase of the first line takes the combined pack off sale, while the second line stays
  // locked.
  await game.until('pack2/state/unbuy');
  await game.tap('close');
  await game.until('mid/state/already');
  await game.until(() => !game.find('lock1'));
  expect(game.find('lock2')).toBeDefined();
  // Asks the server directly, past the button that is now off, and expects the refusal there too.
  expect(() => game.world.mall.sell(game.player, '44513', 1)).toThrow('该战令已解锁');
  await expectSettled(game);
});

it('exchanges a part once, and activates it by its use', async () => {
  const game = await onTab('部件兑换');
  await game.tap(game.get('ptList').getComponentsInChildren(OfferRow)[0].exchangeBtn.node);
  await game.until(awardsShown);
  await game.until('x180');
  expect(game.texts('ptList')).toContain('已兑换');
  // The exchange puts the part into the wallet as an item; it becomes active only when it is used.
  expect(game.player.wallet.count(CANNON_PARTS[0].propId)).toBe(1);
  await game.step(1500);
  await game.tap('立即使用');
  await game.until(() => !awardsShown());
  // The page comes anew, as the part may have held what it counts.
  await game.quiet();
  await game.tap('去制作');
  await game.until('已激活');
  // One active part isn't enough to build a cannon.
  expect(game.get(CustomBuildCannon).buildBtn.interactable).toBe(false);
  await expectSettled(game);
});

it('builds the chosen parts in the order of their kinds, and puts the cannon on', async () => {
  const game = await onTab('部件兑换');
  await game.cue('activate every cannon part');
  await game.tap('炮台制作');
  // The last kind is tapped before the first, so the order sent can't come from the order of the
  // taps. Parts 4 and 7 aren't tapped and come from the selection the panel already has.
  for (const part of ['元旦烟花', '幸运麋鹿', '组装']) await game.tap(part);
  await game.until('组装成功!');
  await game.quiet();
  expect(game.player.record).toMatchObject({ cannonSkin: 'PT43', customSkins: ['2', '4', '7', '12'] });
  const chosen = game
    .get(CustomBuildCannon)
    .node.getComponentsInChildren(CannonPartRow)
    .filter(row => row.select.active);
  expect(chosen.map(row => row.nameLab.string)).toEqual(['幸运麋鹿', '雪夜温馨', '欢快雪球', '元旦烟花']);
  await expectSettled(game);
});

it('builds nothing from parts that are lacking, missing or out of order', () => {
  const peer = new TestServer({ scenario: { activities: [445] } }).guest();
  // One part of each of the four kinds is given and used, which activates it. Ids count from 1,
  // hence the index one lower.
  for (const id of [1, 4, 7, 10]) {
    const itemid = CANNON_PARTS[id - 1].propId;
    peer.player.wallet.give({ id: itemid, count: 1 });
    peer.send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, {
      itemid,
      operation: USE_OPERATION,
      count: 1,
    });
  }
  const builds = (...ids: number[]) =>
    !peer.send(CmdCode.CANNON_CUSTOM_BUILD, buildProto.CannonCustomBuildReq, { ids }).heard().includes('SERVER_ERROR');
  // In turn: part 2 was never activated, one kind is left out, and the first two kinds are
  // swapped. The same parts in the right order pass below.
  expect([builds(2, 4, 7, 10), builds(1, 4, 7), builds(4, 1, 7, 10)]).toEqual([false, false, false]);
  expect(builds(1, 4, 7, 10)).toBe(true);
});

it('refuses an egg that is broken or is none, and has the key in the last one', () => {
  const server = new TestServer({ scenario: { activities: [445] } });
  const peer = server.guest();
  peer.player.wallet.give({ id: props.HAMMER.id, count: 9 });
  // Only a certain chance succeeds, so the key turns up when a single whole egg is left.
  vi.spyOn(server.game.world.dice, 'chance').mockImplementation(share => share >= 1);
  const breaks = (pos: number) =>
    !peer
      .send(CmdCode.DDDZZ_FLOOR_AWARD, buildProto.DddzzFloorAwardReq, { times: 1, pos })
      .heard()
      .includes('SERVER_ERROR');
  // Egg 0 breaks, fails when hit again, and 5 is no position. Eggs 1 to 4 follow, the last of them
  // with the key, so the final 0 hits a whole egg on the next floor.
  expect([0, 0, 5, 1, 2, 3, 4, 0].map(breaks)).toEqual([true, false, false, true, true, true, true, true]);
  // Six breaks succeeded and the two refused ones cost nothing: 9 - 6 = 3.
  expect(peer.player.wallet.count(props.HAMMER.id)).toBe(3);
});

it('breaks as many eggs at once as there are hammers', async () => {
  const game = await onTab('金蛋天梯', { ...WITHOUT_PROPS, props: [{ id: props.HAMMER.id, count: 2 }] });
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
  await game.tap('一键砸蛋');
  await game.until(awardsShown);
  await game.quiet();
  // The lowest positions go first, so two hammers take eggs 0 and 1, as the client's own preview
  // assumes.
  expect([0, 1, 2, 3, 4].filter(egg => !game.find(`egg${egg}`))).toEqual([0, 1]);
  expect(game.texts('purse')).toEqual(['0']);
  await expectSettled(game);
});

it('asks for the ladder again, and goes on, when a break is not answered', async () => {
  const game = await onTab('金蛋天梯');
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
  // The server never answers this break. The page must give up waiting and load the ladder a
  // second time, which is the count awaited below.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.DDDZZ_FLOOR_AWARD });
  await game.tap('egg1');
  await game.until(() => game.sent(CmdCode.DDDZZ_FLOOR_PAGE).length === 2, 30_000);
  await game.quiet();
  // A further break shows that the unanswered one doesn't block the page.
  await game.tap('egg2');
  await game.until(awardsShown);
  await expectSettled(game);
});
