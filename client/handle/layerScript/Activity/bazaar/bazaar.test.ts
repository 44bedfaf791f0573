/*
 * Plays the bazaar events through the client's own views and checks the result against the
 * server's world in the same process. Most cases begin with openBazaar, which starts event 401
 * with given goods, opens its hub and waits for quiet. They then press buttons by caption or node
 * and compare the wallet, the goods and the texts on screen. Award popups have to be closed before
 * a case goes on, which closeAwards does. The last case needs no goods and starts its events
 * directly.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/bazaars';
import { buildProto, CmdCode } from '@game/common/proto';
import type { CaughtFish } from '@game/server/room/Haul';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { List } from '@game/engine';
import { expect, it, vi } from 'vitest';
import { Activity_401_bazaar } from '../401/pages';
import { BarterRow } from '../kit/rows/BarterRow';

const melons = (count: number) => ({ id: props.MELON.id, count });
const juices = (count: number) => ({ id: props.MELON_JUICE.id, count });

/**
 * By default the player holds no melons, so that whatever a case counts later has come from the
 * event itself.
 */
async function openBazaar(held = [melons(0)]) {
  const event = await startEvent(401, held);
  await event.game.open(ViewConstantVals.ACTIVITY_401);
  await event.game.quiet();
  // Waits for the popup before closing it, as it opens only after the server has answered. The
  // steps that follow let the game move on before the next press.
  const closeAwards = async () => {
    await event.game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await event.game.step(1100);
  };
  // Looks the row up at each call, so a case sees the row as it stands after a refresh and not a
  // node it kept.
  const firstOffer = () => event.game.get(Activity_401_bazaar).node.getComponentsInChildren(BarterRow)[0];
  return { ...event, closeAwards, firstOffer };
}

/** What a lucky catch brings of the event's goods where the player sits. */
function findsOf({ world, player }: Game) {
  const caught = { fish: { species: { kind: 1, worth: 1000 } }, value: 10_000_000 } as CaughtFish;
  // Every chance above zero comes true and a chance of zero still fails, so the roll tells what
  // can drop here and not what happened to.
  const luck = vi.spyOn(world.dice, 'chance').mockImplementation(share => share > 0);
  const finds = world.drops.roll(world.rooms.seatOf(player)!, caught);
  // The dice are given back at once, or the rest of the case would run on the same luck.
  luck.mockRestore();
  // Other drops may come with the same roll, so only melons and juices are kept.
  return finds.filter(({ id }) => [melons(0).id, juices(0).id].includes(id));
}

it('is opened once, and then leads to the one room where its goods drop', async () => {
  const { game, press, count, closeAwards } = await openBazaar();
  await press('开启活动');
  await closeAwards();
  expect(game.find('开启活动')).toBeUndefined();
  // Opening the event grants five melons and one juice to a player who had none.
  expect([count(melons(0)), count(juices(0))]).toEqual([5, 1]);

  await game.tap('前往活动渔场');
  await game.until(() => game.world.rooms.seatOf(game.player));
  expect(game.world.rooms.seatOf(game.player)!.room.kind.name).toBe('万炮房');
  expect(findsOf(game)).toHaveLength(1);
});

it.each(['hall', 'room'])('takes the beans of the dearest offer from the score that the %s shows, too', async place => {
  const { game, press, closeAwards } = await openBazaar([melons(40), juices(25)]);
  const { score: before } = game.player.wallet;
  if (place === 'room') {
    await game.enterRoom();
    await game.open(ViewConstantVals.ACTIVITY_401);
  }
  await press('tab1');
  const page = game.get(Activity_401_bazaar).node;
  // Index 6 is the seventh row. It is scrolled into view first, so that its row exists when the
  // rows are gathered.
  page.getComponentInChildren(List)!.scrollTo(6);
  await game.step(500);
  const rows = page.getComponentsInChildren(BarterRow);
  // 1万 is 10,000, the price in beans, which the last check expects to be gone from the wallet.
  await press(rows.find(({ node }) => game.texts(node).some(text => text.endsWith('/1万')))!.state);
  await closeAwards();
  expect(game.player.wallet.score).toBe(before - 10_000);
  await expectSettled(game);
});

// The first two words only fill in the title. The numbers are the beans held when the event is
// opened and those held when the player sets out, and the room must match the second.
it.each([
  ['lower', 'poorer', 30_000_000, 600_000, '百炮房'],
  ['higher', 'richer', 600_000, 30_000_000, '万炮房'],
])('leads to a %s room once the player is %s, and its goods drop there to the end', async (...row) => {
  const [, , atFirst, later, name] = row;
  const { game, press, closeAwards } = await openBazaar();
  const { wallet } = game.player;
  const hold = (beans: number) => {
    // Taking the whole balance before giving makes it exactly the amount asked for, whatever it
    // was. The push then tells the client.
    wallet.take(score(wallet.score));
    wallet.give(score(beans));
    game.player.pushBelongings();
  };
  hold(atFirst);
  await press('开启活动');
  await closeAwards();
  hold(later);
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_401);
  await game.open(ViewConstantVals.ACTIVITY_401);
  await game.quiet();
  await game.tap('前往活动渔场');
  await game.until(() => game.world.rooms.seatOf(game.player));
  expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe(name);
  // With a mere 100 beans left, the seated player must still find the goods, so the drop doesn't
  // hang on the balance of the moment.
  hold(100);
  expect(findsOf(game)).toHaveLength(1);
});

it('exchanges what the player can afford, up to its limit, and tells the rest from it', async () => {
  const { game, press, count, closeAwards, firstOffer } = await openBazaar([melons(50), juices(30)]);
  const { score: before } = game.player.wallet;
  await press('tab1');
  // Reads the newest market reply that the client received. Each 1 below is
  // BazaarState.CAN_EXCHANGE, so all seven offers are within reach of 50 melons and 30 juices.
  const offers = () => game.received(CmdCode.XUN_GUA_MARKET_INFO, buildProto.XunGuaMarketInfoResp).at(-1)!.itemInfo;
  expect(offers().map(({ status }) => status)).toEqual([1, 1, 1, 1, 1, 1, 1]);
  await press(firstOffer().state);
  await closeAwards();
  // The first offer costs five melons, 50 to 45, and pays a score of 2000.
  expect([count(melons(0)), game.player.wallet.score - before]).toEqual([45, score(2000).count]);
  expect(firstOffer().times.string).toBe('1 / 10');
  await expectSettled(game);
});

it('goes on after a refusal and after a lost reply', async () => {
  const { game, press, count, firstOffer } = await openBazaar([melons(50)]);
  await press('tab1');
  // A refused exchange takes nothing, so 50 melons stay. With 'mute' the exchange is carried out
  // and only its reply is lost, so 45 are left.
  for (const [kind, left] of [
    ['refuse', 50],
    ['mute', 45],
  ] as const) {
    // The fault strikes one time only, so the second round isn't hit by the first one's.
    game.world.faults.add({ kind, command: CmdCode.XUN_GUA_MARKET_EXCHANGE, times: 1 });
    await game.tap(firstOffer().state);
    await game.step(12_000);
    if (kind === 'refuse') await press('确定');
    expect(count(melons(0))).toBe(left);
    // The row has to show the true holding, "50/5" and then "45/5", even though no reply told of
    // the second exchange.
    expect(game.texts(firstOffer().node)).toContain(`${left}/5`);
  }
  await expectSettled(game);
});

// The two rows swap the same two messages: what ends one event is foreign to the other.
it.each([
  [401, '该活动已结束!', '春暖花开 活动未开启或已结束'],
  [413, '春暖花开 活动未开启或已结束', '该活动已结束!'],
])('closes the hub of %i on its own end alone', async (type, own, other) => {
  const { game, isOpen } = await startEvent(type);
  const view = type === 401 ? ViewConstantVals.ACTIVITY_401 : ViewConstantVals.ACTIVITY_413;
  await game.open(view);
  // The foreign message comes first, because the event's own one closes the view.
  for (const [msg, stays] of [
    [other, true],
    [own, false],
  ] as const) {
    await game.push(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, { msg });
    await game.step(500);
    expect(isOpen(view), msg).toBe(stays);
  }
});
