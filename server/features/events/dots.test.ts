/*
 * Checks when the red dots of three events go on and off. A scenario or a command puts the player
 * into the state that lights a dot, and a later change of that state has to put it out. The
 * cricket dot is read from the page that the client gets, the other two from dotsOf, which takes
 * the world and the player.
 */
import { USE_OPERATION } from '@game/common/data/props';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';
import { dotsOf } from '../hall/redPoints';

it('shows the cricket match as due until the player has entered it that day', () => {
  const server = new TestServer({ scenario: { activities: [431], props: [{ id: props.POTION.id, count: 3 }] } });
  const peer = server.guest();
  const isDue = () =>
    peer.send(CmdCode.JQCZ_MAIN_PAGE).take(CmdCode.JQCZ_MAIN_PAGE, buildProto.CmMainPage).rpList[1] === 1;
  expect(isDue()).toBe(false);
  const potions = { itemid: props.POTION.id, operation: USE_OPERATION, count: 3 };
  peer.send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, potions);
  expect(isDue()).toBe(true);
  peer.send(CmdCode.JQCZ_CUZHI_FIGHT_PAGE);
  expect(isDue()).toBe(false);
});

it('lights the new-year days for goods that can be made', () => {
  const server = new TestServer({ scenario: 'newYearBegins' });
  const peer = server.guest();
  const { player } = peer;
  const isLit = () => dotsOf(server.game.world, player).ACT_339;
  // Claims the first days' gifts for a visit.
  for (const dayId of [23, 24])
    peer.send(CmdCode.YING_DA_NIAN_AWARD, buildProto.YingDaNianAwardReq, { dayId, awardType: 1001 });
  expect(isLit()).toBe(true);
  // Without any prop in the wallet nothing can be made, so the dot has to follow the goods and not
  // the claimed gifts.
  player.wallet.discard(...player.wallet.props);
  expect(isLit()).toBe(false);
});

it('lights the collection for what can be composed, until the player has seen it', () => {
  const server = new TestServer({ scenario: '233' });
  const peer = server.guest();
  const isLit = () => dotsOf(server.game.world, peer.player).ACT_233;
  expect(isLit()).toBe(true);
  const { composeList } = peer.send(CmdCode.COLLECT_PAGE).take(CmdCode.COLLECT_PAGE, buildProto.CollectMainPage);
  expect(isLit()).toBe(false);
  const { itemId, leftComposeCount, materialList } = composeList[1];
  peer.player.wallet.give(...materialList.map(({ itemId: id }) => ({ id, count: 100 })));
  const compose = (composeCount: number) =>
    peer.send(CmdCode.COLLECT_COMPOSE, buildProto.CollectComposeReq, { itemId, composeCount });
  // One more than the remaining count has to be refused as a whole. If 5 were left, asking for 6
  // gives 0 and uses up nothing, so asking for 5 still gives 5.
  compose(leftComposeCount + 1);
  expect(peer.player.wallet.count(itemId)).toBe(0);
  compose(leftComposeCount);
  expect(peer.player.wallet.count(itemId)).toBe(leftComposeCount);
});
