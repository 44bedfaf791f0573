/*
 * Checks how dropped props are counted in the backpack and shown as icons. Some tests push a
 * made-up drop message, others kill a fish with a real shot so that the test server decides and
 * books the drop. In both cases the layer counts the player's own props as the message arrives and
 * shows the icons later, so the tests compare the backpack before and after the icons appear. Icon
 * nodes carry their state in their name, "true" when free and "false" when in use, and the tests
 * read it to see which are at work.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { CRYSTALS_FOR_MALL } from '@game/server/features/shops/propDrops';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { CoinExplosionView } from './drop/CoinExplosionView';
import { PropFallLayer } from './PropFallLayer';

/**
 * Straight above the point to which the player's own icons fly.
 */
const AHEAD = { x: 568, y: 400 };

/**
 * No fish 999 is in the sea, so the drop has no start point and its icons appear anywhere, unless
 * a test enters a place for that id first.
 */
const pushDrop = ({ game }: Room, charid: number, itmeId: number, count: number, more = {}) =>
  game.push(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, {
    charid,
    propDrop: [{ fishid: 999, dropItem: [{ itmeId, count }] }],
    ...more,
  });

/** A real shot that kills a small fish, which drops that prop. */
async function catchWithDrop({ game, place, setLuck }: Room, id: number): Promise<void> {
  // Earlier drops stay in the list of received messages, so the wait at the end is for one more
  // than there were.
  const drops = game.received(CmdCode.GAMESERVER_PROPDROP).length;
  await place(1, AHEAD);
  setLuck(true);
  // Keeps the first entry of whatever is drawn from and swaps its id, so the count and other
  // fields stay plausible to the server.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(items => ({ ...items[0], id }));
  await game.tap(AHEAD);
  await game.until(() => game.received(CmdCode.GAMESERVER_PROPDROP).length > drops);
}

// An own drop of 25 shows ten icons of x1 each, the other seat's a single icon with the full
// count. Own beans also get ten icons, but nine have no caption and one names all 25. The hammer
// adds nothing here, because it isn't among the props that are counted from the drop itself.
it.each([
  { isMine: true, id: PropId.BRASS_MISSILE, texts: Array(10).fill('青铜弹头x1'), added: 25 },
  { isMine: false, id: PropId.BRASS_MISSILE, texts: ['青铜弹头x25'], added: 0 },
  { isMine: true, id: PropId.SCORE, texts: ['幸运豆x25'], added: 0 },
  { isMine: true, id: PropId.HAMMER, texts: Array(10).fill('锤子x1'), added: 0 },
])('shows a drop of 25 of $id (own: $isMine) and adds $added', async ({ isMine, id, texts, added }) => {
  const room = await startRoom();
  const { game, chairId } = room;
  const { node } = game.get(PropFallLayer);
  const before = BackpackManager.getUserItemCount(id);
  // The second round must reuse the icons that the first has freed, so the number of nodes at the
  // end is that of one round.
  for (const round of [1, 2]) {
    await pushDrop(room, isMine ? chairId : 1 - chairId, id, 25);
    await game.step(4000);
    expect([game.texts(node), BackpackManager.getUserItemCount(id) - before]).toEqual([texts, added * round]);
    await game.step(2500);
  }
  expect(node.children.filter(icon => icon.name === 'true')).toHaveLength(isMine ? 10 : 1);
});

it('shows no icon for none of a prop', async () => {
  const room = await startRoom();
  // Without the early return for fewer than one icon, the captions would be built from an array of
  // negative length, which throws.
  for (const count of [0, -1]) await pushDrop(room, room.chairId, PropId.LOCK, count);
  await room.game.step(4000);
  expect(room.game.texts(room.game.get(PropFallLayer).node)).toEqual([]);
});

it("brings the backpack to the server's count, and points at a lamp", async () => {
  const room = await startRoom();
  const { game } = room;
  await game.tap('lampsToggle');
  await game.step(400);
  await catchWithDrop(room, PropId.LAMP);
  await game.until('神灯x1');
  expect(BackpackManager.getUserItemCount(PropId.LAMP)).toBe(game.player.wallet.count(PropId.LAMP));
  await game.tap('lampTip');
  expect(game.find('lampTip')).toBeFalsy();
});

it('counts a drop before it appears, and only once', async () => {
  const room = await startRoom();
  const { game } = room;
  const expectAgreement = () =>
    expect(BackpackManager.getUserItemCount(PropId.LOCK)).toBe(game.player.wallet.count(PropId.LOCK));
  await catchWithDrop(room, PropId.LOCK);
  expectAgreement();
  // The whole backpack arrives between the message and the icon. If the icon added the prop on
  // landing, it would be counted twice.
  game.player.pushBackpack();
  await game.until('锁定x1');
  expectAgreement();
});

it('counts a drop that comes just after the page was hidden', async () => {
  const room = await startRoom();
  const before = BackpackManager.getUserItemCount(PropId.BRASS_MISSILE);
  appState.hidden = true;
  // One of the two chairs is the player's own. The other seat's drop is skipped while the page is
  // hidden, so the count rises by 2, not 4.
  for (const chair of [0, 1]) await pushDrop(room, chair, PropId.BRASS_MISSILE, 2);
  appState.hidden = false;
  expect(BackpackManager.getUserItemCount(PropId.BRASS_MISSILE)).toBe(before + 2);
});

it('pays a treasure whose fish has left', async () => {
  const room = await startRoom();
  // There is no fish to burst at, yet the win must be shown and the score in the update must
  // replace the booked one.
  await pushDrop(room, room.chairId, PropId.LOCK, 1, { winScore: 5000, treasureUpdate: { score: 98_765 } });
  await room.game.until('5000');
  await room.game.until('锁定x1');
  expect(GameUtil.userInfo.serverScore).toBe(98_765);
});

it('bursts a treasure at its living fish, and leaves nothing of the burst', async () => {
  const { game, place, chairId } = await startRoom();
  const { fishId: fishid } = await place(1, AHEAD);
  // The drop names a fish but no items, so the burst comes without any icons.
  const treasure = { charid: chairId, propDrop: [{ fishid }], winScore: 5000, bossScale: 12 };
  await game.push(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, treasure);
  const burst = await game.until(() => game.get(PropFallLayer).node.getComponentInChildren(CoinExplosionView)?.node);
  expect(burst.position).toEqual(AHEAD);
  await game.until(() => !burst.isValid);
});

it('sprays spar after its fish has told the count, and puts it on a wheel', async () => {
  const room = await startRoom();
  const { game, fishLayer, chairId } = room;
  // The drop takes its kind and place from this entry. For the spar fish the layer plays the
  // fish's show first.
  fishLayer.propFishAry.set(999, { fishType: 96, fishScore: 0, fishPos: AHEAD });
  await pushDrop(room, chairId, PropId.SPAR, 30);
  await game.until('congratulation_jsy1');
  // The spar waits 4.5 seconds for that show, so the wheel must not name the count after 4.
  await game.step(4000);
  expect(game.find('晶石×30')).toBeUndefined();
  await game.until('晶石×30');
  await game.step(4000);
  expect(game.get(PropFallLayer).node.children.filter(({ name }) => name === 'true')).toHaveLength(10);
});

it('drops an item without a start point in the sea, and moves a picture for its caller', async () => {
  const { game } = await startRoom();
  const layer = game.get(PropFallLayer);
  const corner = { x: 0, y: 0 };
  const frame = await BackpackManager.getIconForItemId(layer, PropId.HAMMER);
  const moved = frame && layer.moveItem(frame, corner, AHEAD, 0.2);
  // Here (0, 0) means no start point, while moveItem takes it literally. Eight drops make it very
  // unlikely that all of them land in the left part of the sea by chance.
  for (let drops = 0; drops < 8; drops++) layer.showQmfdProp(PropId.HAMMER, 1, corner, AHEAD);
  await game.step(300);
  // The move needs 0.2 seconds of game time, so it is awaited after the step.
  expect((await moved)?.position).toEqual(AHEAD);
  expect(layer.node.children.filter(({ name, x }) => name === 'false' && x > 200)).not.toEqual([]);
});

it('counts the crystal vouchers of every fish up to the opening of the gift mall', async () => {
  const { game, place, setLuck } = await startRoom();
  const crystals = () => game.player.wallet.count(PropId.CRYSTAL);
  setLuck(true);
  while (crystals() < CRYSTALS_FOR_MALL) {
    const before = crystals();
    await place(FISHNAMETYPE.CRYSTALFISH, AHEAD);
    await game.tap(AHEAD);
    await game.until(() => crystals() > before);
    await game.step(7500);
    // The first voucher brings one more dialog, which has to be closed before the count is shown.
    if (before === 0) await game.tap('太好了');
    await game.until(() => game.texts().some(text => text.includes(`掉落${crystals()}个水晶礼券`)));
    // The last round leaves its dialog open, since that one has the button that opens the mall.
    if (crystals() < CRYSTALS_FOR_MALL) await game.tap('知道了');
  }
  await game.tap('立即开启');
  await game.quiet();
  expect(game.received(CmdCode.GIFT_SHOP_ISOPEN, buildProto.IsOpenGiftShopResp).at(-1)).toEqual({ isOpen: true });
});
