/*
 * Plays activity 442 in a started game: the bonuses of the pass, the boxes, the shared stock and
 * the paid lines. openHub brings each test to the open hub; from there buttons are pressed by
 * their text, and the checks look at what was sent, shown or stored.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity442Config } from './Activity442Data';

/**
 * Counted in blows: it is what the cue 'strike the bosses' is given, alone or as a multiple.
 */
const LEVEL = 8;

async function openHub(blows = 0) {
  const event = await startEvent(442, [{ id: props.BOX.id, count: 3 }], { 'strike the bosses': blows });
  await event.game.open(ViewConstantVals.ACTIVITY_442);
  await event.game.quiet();
  return event;
}

it('adds the bonuses of the pass to the player’s strength, never to the wallet', async () => {
  const { game, press } = await openHub(3 * LEVEL);
  await press('一键领取');
  await closeAwards(game);
  await press('一键领取');
  await game.until('暂无可领取的奖励');
  await press('确定');
  // The second press finds nothing to claim, so it must not have sent a request of its own.
  expect(game.sent(CmdCode.XLZL_TOKEN_AWARD)).toHaveLength(1);

  await game.cue('strike the bosses', LEVEL);
  await press('试炼礼包');
  await press('试炼战令');
  expect(game.find('伤害加成\n+2%')).toBeDefined();
  await press('一键领取');
  await game.until('领取成功');
  await press('确定');
  // Bonuses carry negative ids, so such an id in the wallet would be a bonus stored as a prop.
  expect(game.player.wallet.props.filter(({ id }) => id < 0)).toEqual([]);
  await expectSettled(game);
});

it('opens all boxes at once, and says when there are none', async () => {
  const { game, press, count } = await openHub();
  await press('试炼任务');
  await press('全部开启');
  await closeAwards(game);
  await press('全部开启');
  await game.until('凌霄宝匣数量不足');
  // The 3 boxes go in one request, and the press with none left adds no second one.
  expect(game.sent(CmdCode.XLZL_OPEN_BOX, buildProto.CmOneIntParamReq)).toEqual([{ param: 3 }]);
  expect(count(props.BOX)).toBe(0);
  await press('确定');
  await expectSettled(game);
});

it('keeps up with what others buy, and says how many are left to a player who wants more', async () => {
  const { game, press } = await openHub();
  await press('仙灵宝阁');
  // Of 20 there are 13 left; the other player's 10 bring that to 3, which is why the order for 4
  // at the end is refused.
  expect(game.find('13/20')).toBeDefined();
  const other = new ScriptedPeer(game.server).register('other').logIn('other');
  const order = (peer: ScriptedPeer, count: number) =>
    peer.send(CmdCode.XLZL_SHOP_BUY, buildProto.XlzlShopBuyReq, { id: 13, count });
  other.player.wallet.give({ id: props.JADE.id, count: 1000 });
  order(other, 10);
  await game.until('3/20', 20_000);
  expect(order(other, 4).refusal().msg).toBe('仅剩3件');
});

it('unlocks the paid lines one by one, after which the view closes', async () => {
  const { game, press, isOpen } = await openHub(LEVEL);
  await press('解锁战令');
  for (const price of ['300', '680']) {
    // The view has to stay open for the second purchase, and may close after that one alone.
    expect(isOpen(Activity442Config.SubView.BATTLEPASSGIFT)).toBe(true);
    await press(price);
    await press('pay');
    await closeAwards(game);
  }
  expect(isOpen(Activity442Config.SubView.BATTLEPASSGIFT)).toBe(false);
  expect([game.find('解锁战令'), game.find('lock1')]).toEqual([undefined, undefined]);
  await expectSettled(game);
});
