/*
 * Plays event 446 through a simulated game, from the hub with its music to the draws, the cake
 * table, the recharge run and the packs. Most of the tests go through openHub, press what a player
 * would press, and then compare three things: what was sent, what is held and what is on screen.
 * The music tests start in the hall instead, because they need a room to come back to. Waiting
 * matters throughout, since requests, animations and award layers must end before a count is
 * final.
 */
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity446';
import { buildProto, CmdCode } from '@game/common/proto';
import { host, ProgressBar } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { Activity446CatchCake } from './Activity446CatchCake';

const HALL_TRACK = 1;
const ROOM_TRACK = 2;
const FIRST_TRACK = 8;

const held = (id: number, count: number) => ({ id, count });

/**
 * Enters the event with the given props and waits until the game is quiet, so that a test starts
 * on a settled hub. The cues are handed to the start of the event as they are.
 */
async function openHub(props: { id: number; count: number }[] = [], cues: Record<string, number> = {}) {
  const event = await startEvent(446, props, cues);
  await event.press('立即参与');
  await event.game.quiet();
  return event;
}

/**
 * Gives the indexes of the guests on whom that part is active, so [1, 2, 3, 4] for the masks means
 * that guest 0 wears none.
 */
const guestsWith = (game: Game, part: string) =>
  game.get('roles').children.flatMap((guest, index) => (guest.get(part).active ? [index] : []));

it('counts one help for two touches, and pays after the hearts what it brought', async () => {
  const { game, count } = await openHub([held(props.CHEER.id, 2)], { 'advance the carnival': 180 });
  expect(game.sent(CmdCode.KHZNQ_SIGN_PAGE)).toEqual([]);
  expect([MusicManger.instance.trackId, guestsWith(game, 'mask')]).toEqual([FIRST_TRACK, [1, 2, 3, 4]]);
  const bars = game.get('goals').getComponentsInChildren(ProgressBar);
  expect(bars.map(({ progress }) => progress)).toContain(0.8);

  // The second touch comes without a wait for quiet. The counts below show that it had no effect:
  // one request went out, and one of the two props is left.
  await game.tap('btns/help');
  await game.tap('btns/help');
  await game.until('hearts');
  // The hearts are out, and the award layer must not be there yet.
  expect(PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER)).toBeNull();
  await closeAwards(game);
  await game.quiet();
  expect([game.sent(CmdCode.KHZNQ_NULL_OPT_REQ).length, count(props.CHEER)]).toEqual([1, 1]);
  // Guest 1 has lost the mask and is now the selected one.
  expect([guestsWith(game, 'mask'), guestsWith(game, 'select')]).toEqual([[2, 3, 4], [1]]);

  await game.tap('close');
  await game.quiet();
  expect(MusicManger.instance.trackId).toBe(HALL_TRACK);
  await expectSettled(game);
});

it('gives a room its own music back', async () => {
  const game = await startInHall({ scenario: '446' });
  await game.enterRoom();
  const { trackId } = MusicManger.instance;
  await game.open(ViewConstantVals.ACTIVITY_446);
  // The event's own track must be heard before the view closes. Otherwise the last check would
  // hold even if the music had never changed.
  await game.until(() => MusicManger.instance.trackId === FIRST_TRACK);
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_446);
  await game.step(100);
  expect(MusicManger.instance.trackId).toBe(trackId);
});

it('leaves no boss’s music to a room that the player has left meanwhile', async () => {
  const game = await startInHall({ scenario: '446' });
  await game.enterRoom();
  // The boss's track is playing when the event opens, so it is the one that a plain return to the
  // earlier music would bring back.
  MusicManger.playBgById(MusicManger.instance.shipBoss);
  await game.open(ViewConstantVals.ACTIVITY_446);
  await game.until(() => MusicManger.instance.trackId === FIRST_TRACK);
  // The room's track is asked for while the event is open. The event's track is still the current
  // one after the pushed page, and the room's track follows only once the view is closed.
  MusicManger.playBgById(ROOM_TRACK);
  await game.push(CmdCode.KHZNQ_HALL_PAGE, buildProto.KhznqMainHallPageResp, { curIndex: 1 });
  expect(MusicManger.instance.trackId).toBe(FIRST_TRACK);
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_446);
  await game.step(100);
  expect(MusicManger.instance.trackId).toBe(ROOM_TRACK);
});

it('rolls to the prize that is paid, and shows ten draws at once', async () => {
  const { game, press, count } = await openHub([held(props.CHEER.id, 11)], { 'advance the carnival': 1500 });
  expect(guestsWith(game, 'select')).toEqual([]);
  const sticks = count(props.CHEER);
  const tune = MusicManger.instance.trackId;
  await press('btns/lottery');
  // Fixes the draw on index 7 of the pool, so that the reel has to stop at item_7.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(pool => pool[7]);
  await game.tap('抽一次');
  await game.until('selectEff', 20_000);
  const reel = game.get('pool');
  // The cell nearest to y = 0 is the one in the middle. toSorted works on a copy and leaves the
  // order of the children alone.
  const middle = reel.children.toSorted((a, b) => Math.abs(a.y) - Math.abs(b.y))[0];
  expect([middle.name, Math.round(middle.y)]).toEqual(['item_7', 0]);
  await closeAwards(game);

  await press('抽十次');
  await closeAwards(game);
  // Eleven fewer: one for the single draw and ten for the draw of ten. The tune is the same as
  // before the draws.
  expect([count(props.CHEER), MusicManger.instance.trackId]).toEqual([sticks - 11, tune]);

  await press('跳过动画');
  await press('close');
  expect(host.storage.getItem('446_skipAnimate')).toBe('1');
  await expectSettled(game);
});

/** Lets a cake go over that place of the table. */
async function dropAt(game: Game, x: number): Promise<void> {
  await game.tap('抓蛋糕');
  await game.until('放下', 10_000);
  // The claw moves in steps, so being within 8 units of the place is enough; an exact match might
  // never come.
  await game.until(() => Math.abs(game.get('claw').x - x) < 8, 10_000);
  await game.tap('放下');
  // The phone stalls while the cake falls.
  await game.until(() => game.get(Activity446CatchCake).interimCake.active);
  await game.step(2000, 400);
}

it('stacks what lands well, and tips off what does not', async () => {
  const { game, press, count } = await openHub([held(props.CAKE.id, 3)]);
  await press('叠蛋糕');
  // Each pair holds the place of a drop and the number of cakes that stand afterwards. The drop at
  // 220 does not land, so the stack stays at two.
  for (const [x, cakes] of [
    [130, 1],
    [145, 2],
    [220, 2],
  ]) {
    await dropAt(game, x);
    await closeAwards(game);
    await game.quiet();
    expect(game.get('stack').children.filter(({ active }) => active)).toHaveLength(cakes);
  }
  const results = game.sent(CmdCode.KHZNQ_PARAM_OPT_REQ, buildProto.KhznqParamOptReq);
  // p2 is 1 for a cake that landed and 0 for the one that tipped off. That one is used up as well,
  // so none of the three is left.
  expect(results.map(({ p2 }) => p2)).toEqual([1, 1, 0]);
  expect(count(props.CAKE)).toBe(0);
  await press('抓蛋糕');
  await game.until('道具不足!');
  await press('确定');
  // Auto fire goes on under the page.
  game.player.wallet.give(held(props.CAKE.id, 1));
  game.player.pushBackpack();
  await game.step(500);
  // The new cake is counted on the page without leaving it.
  expect(game.texts('tickets')).toEqual(['x1']);
  await dropAt(game, 220);
  await closeAwards(game);
  expect(count(props.CAKE)).toBe(0);
  await expectSettled(game);
});

it('begins afresh when the table is left in mid-attempt, or the result is refused', async () => {
  const { game, press, count } = await openHub([held(props.CAKE.id, 3)]);
  await press('叠蛋糕');
  await game.tap('抓蛋糕');
  await press('每日任务');
  await press('叠蛋糕');
  // The attempt that was under way is gone: the table offers to grab a cake again.
  await game.until('抓蛋糕');

  // Refuses one result only, so the first drop fails and the second one, at the same place, is
  // paid.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.KHZNQ_PARAM_OPT_REQ, times: 1, message: '稍后再试' });
  await dropAt(game, 130);
  await game.until('稍后再试');
  await press('确定');
  // A refused attempt leaves no shield over the page and costs nothing, so there are still three
  // cakes.
  expect([game.find('shield'), count(props.CAKE)]).toEqual([undefined, 3]);
  await dropAt(game, 130);
  await closeAwards(game);
  expect(count(props.CAKE)).toBe(2);
  await expectSettled(game);
});

it('pays for each day with a recharge, and repairs a run for a second one', async () => {
  const { game, press, count } = await openHub();
  // Reports a payment of 6 that brings no awards of its own, so that what is counted at the end
  // comes from the run alone.
  const pay = () => game.world.hooks.emit('paid', game.player, 6, { cid: 'none', name: '', price: 6, awards: [] });
  await game.cue('go on a day');
  await press('连充有礼');
  expect(game.texts('run')).toContain('x0');
  await press('run/state');
  // With no recharge yet, the button of the run leads to the mall.
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.MALL));
  PopLayerManger.closeView(ViewConstantVals.MALL);

  // Two payments on one day: the first counts for that day, and the second is left to repair the
  // day that was missed.
  pay();
  pay();
  await press('每日任务');
  await press('连充有礼');
  expect(game.texts('run')).toContain('x1');
  await press('run/state');
  await game.quiet();
  // One claim for the day that was paid and one for the day that was repaired; after them there is
  // nothing left to claim.
  for (const _day of [1, 2]) {
    await press('领取');
    await closeAwards(game);
  }
  expect([count(props.CHEER), count(props.CAKE), game.find('领取')]).toEqual([4, 4, undefined]);
  expect(game.texts('held2')).toEqual(['x4']);
  await expectSettled(game);
});

it('leaves the player on the tab on which he buys', async () => {
  const { game, press } = await openHub();
  for (const tab of ['狂欢礼包', '每日任务', '狂欢礼包', '60', 'pay']) await press(tab);
  await closeAwards(game);
  // Time goes on after the awards, so that a late change of tab would show in the next check.
  await game.step(1500);
  expect([game.find('气球礼包'), game.find('今日登录游戏')].map(Boolean)).toEqual([true, false]);
  await expectSettled(game);
});
