import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { CRYSTALS_FOR_MALL } from '@game/server/features/propDrops';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { PropFallLayer } from './PropFallLayer';

const AHEAD = { x: 568, y: 400 };

const pushDrop = ({ game }: Room, charid: number, itmeId: number, count: number, more = {}) =>
  game.push(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, {
    charid,
    propDrop: [{ fishid: 999, dropItem: [{ itmeId, count }] }],
    ...more,
  });

/** A real shot that kills a small fish, which drops that prop. */
async function catchWithDrop({ game, place, setLuck }: Room, id: number): Promise<void> {
  const drops = game.received(CmdCode.GAMESERVER_PROPDROP).length;
  await place(1, AHEAD);
  setLuck(true);
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(items => ({ ...items[0], id }));
  await game.tap(AHEAD);
  await game.until(() => game.received(CmdCode.GAMESERVER_PROPDROP).length > drops);
}

it.each([
  { isMine: true, id: PropId.BRASS_MISSILE, texts: Array(10).fill('青铜弹头x1'), added: 25 },
  { isMine: false, id: PropId.BRASS_MISSILE, texts: ['青铜弹头x25'], added: 0 },
  { isMine: true, id: PropId.HAMMER, texts: Array(10).fill('锤子x1'), added: 0 },
])('shows a drop of 25 of $id (own: $isMine) and adds $added', async ({ isMine, id, texts, added }) => {
  const room = await startRoom();
  const { game, chairId } = room;
  const { node } = game.get(PropFallLayer);
  const before = BackpackManager.getUserItemCount(id);
  for (const round of [1, 2]) {
    await pushDrop(room, isMine ? chairId : 1 - chairId, id, 25);
    await game.step(4000);
    expect([game.texts(node), BackpackManager.getUserItemCount(id) - before]).toEqual([texts, added * round]);
    await game.step(2500);
  }
  expect(node.children.filter(icon => icon.name === 'true')).toHaveLength(texts.length);
});

it("brings the backpack to the server's count, and points at a lamp", async () => {
  const room = await startRoom();
  const { game } = room;
  await catchWithDrop(room, PropId.LAMP);
  await game.until('神灯x1');
  expect(BackpackManager.getUserItemCount(PropId.LAMP)).toBe(game.player.wallet.count(PropId.LAMP));
  await game.tap('lampTip');
  expect(game.find('lampTip')).toBeFalsy();
});

it('pays a treasure whose fish has left', async () => {
  const room = await startRoom();
  await pushDrop(room, room.chairId, PropId.LOCK, 1, { winScore: 5000, treasureUpdate: { score: 98_765 } });
  await room.game.until('5000');
  await room.game.until('锁定x1');
  expect(GameUtil.userInfo.serverScore).toBe(98_765);
});

it('counts crystal vouchers up to the opening of the gift mall', async () => {
  const room = await startRoom();
  const { game } = room;
  for (let crystals = 1; crystals <= CRYSTALS_FOR_MALL; crystals++) {
    await catchWithDrop(room, PropId.CRYSTAL);
    await game.step(6500);
    if (crystals === 1) await game.tap('太好了');
    if (crystals < CRYSTALS_FOR_MALL) await game.tap('知道了');
  }
  await game.tap('立即开启');
  await game.quiet();
  expect(game.received(CmdCode.GIFT_SHOP_ISOPEN, buildProto.IsOpenGiftShopResp).at(-1)).toEqual({ isOpen: true });
});
