/*
 * Plays the activity from the player's side in a simulated game: it presses buttons, moves the
 * clock and compares texts, counts and sent commands. Every test starts through startAtSea, which
 * enters by the advert with a given purse and lends helpers for the award layer. The tests cover
 * the views behind the islands, the merchant's waits, the harpoons, a lost reply, and points spent
 * on prizes and packs. Each ends by checking that the game has settled.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity345';
import { buildProto, CmdCode } from '@game/common/proto';
import { Label } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity345ConstanVals as Views } from './Activity345ConstanVals';

/**
 * Makes three functions that turn a count into a purse entry. A count of 0 serves where just the
 * id matters, as in count(harpoons(0)).
 */
const [merits, harpoons, permits] = [props.MERIT, props.HARPOON, props.PERMIT].map(({ id }) => (count: number) => ({
  id,
  count,
}));

/** Comes in by the advert that greets the player. */
async function startAtSea(...held: { id: number; count: number }[]) {
  const event = await startEvent(345, held);
  const { game } = event;
  await game.until('立即参与');
  await event.press('立即参与');
  const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);
  // Waits for the award layer before closing it, so calling this also proves that awards came. The
  // step afterwards, in milliseconds, lets the closing finish.
  const closeAwards = async () => {
    await game.until(awardsShown);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(600);
  };
  return { ...event, awardsShown, closeAwards };
}

it('opens a view behind each island, and pays the day’s supply once', async () => {
  const { game, press, isOpen, count, closeAwards } = await startAtSea();
  // Leaves the view and comes back by the activity's entrance, so that this way in is tried as
  // well as the advert.
  await press('hub/close');
  await press('entrance345');
  for (const [button, view] of [
    ['hssr', Views.MERCHANT],
    ['wzbc', Views.GIFT],
    ['txph', Views.RANK],
    ['hgdx', Views.seaMonster],
    ['exchange', Views.Exchange],
    ['continueClickBtn', ViewConstantVals.RULE1],
    ['qhgk', Views.SUPPLY],
  ] as const) {
    await press(button);
    expect(isOpen(view), button).toBe(true);
    // The supply comes last and stays open, because the claim below is made in it.
    if (view !== Views.SUPPLY) PopLayerManger.closeView(view);
    await game.quiet();
  }
  expect(game.find('dot4')).toBeDefined();
  await press('领取');
  await closeAwards();
  // Three harpoons have arrived, and neither a claim button nor the dot is left, so the supply
  // cannot be taken twice.
  expect([count(harpoons(0)), game.find('领取'), game.find('dot4')]).toEqual([3, undefined, undefined]);
  await expectSettled(game);
});

it('pays an order, after which the next one comes in its time or for permits', async () => {
  const { game, press, count, closeAwards } = await startAtSea(permits(4));
  await press('hssr');
  await game.cue('fill the merchant’s orders');
  // The view is closed and opened again so that it shows the orders as filled.
  PopLayerManger.closeView(Views.MERCHANT);
  await press('hssr');
  const slots = () => game.get('merchant/panel/body/list/view/content').children;
  const orders = slots().map(slot => slot.get('normal/title', Label).string);
  // A set drops repeated titles, so a size of 4 needs four different ones.
  expect(new Set(orders).size, 'all different').toBe(4);
  const claim = async (slot: number) => {
    await game.tap(slots()[slot].get('normal/btn'));
    await closeAwards();
    expect(slots()[slot].get('yellow').active).toBe(true);
  };
  await claim(0);
  expect(count(merits(0))).toBeGreaterThan(0);
  const waits = game.texts(slots()[0].get('yellow'));
  // Skips the first text and takes the first run of digits from the next two, which ignores any
  // seconds. A wait of 45 minutes must cost 3 permits, since 45 / 20 is rounded up.
  const [, minutes, permitsAsked] = waits.map(text => Number(/\d+/.exec(text)));
  expect(permitsAsked, 'a permit for every 20 minutes').toBe(Math.ceil(minutes / 20));
  await game.step(2000);
  // Two seconds on, the texts must differ, which shows that the countdown is running.
  expect(game.texts(slots()[0].get('yellow'))).not.toEqual(waits);
  await press('立即送达');
  await game.quiet();
  expect(slots()[0].get('normal').active).toBe(true);
  expect(count(permits(0))).toBeLessThan(4);

  await claim(1);
  // Passes the time instead of paying: after 61 minutes the order must have come by itself.
  await game.step(61 * 60_000);
  expect(slots()[1].get('normal').active).toBe(true);
  await expectSettled(game);
});

it('strikes the monster before it pays, with ten harpoons at most', async () => {
  const { game, press, isOpen, count, awardsShown, closeAwards } = await startAtSea(harpoons(14));
  await press('hgdx');
  // Starting from 14 harpoons, one strike leaves 13 and ten leave 3. The last round has fewer than
  // ten and uses up the remaining 3.
  for (const [button, left] of [
    ['one', 13],
    ['ten', 3],
    ['ten', 0],
  ] as const) {
    await game.tap(button);
    // The second tap falls into the rest after the first and must not send anything. The total of
    // 3 commands below confirms it.
    await game.tap(button);
    await game.step(700);
    // At 700 ms the purse has already gone down, but the award layer must not be open yet.
    expect([game.texts('purse'), awardsShown()]).toEqual([[`${left}`], null]);
    // Tries to close the view in the middle of a strike, which it has to withstand.
    await game.tap('seaMonster/panel/close');
    expect(isOpen(Views.seaMonster)).toBe(true);
    await closeAwards();
    // Lets the rest between strikes run out, or the next round's first tap would be ignored.
    await game.step(3000);
    expect(count(harpoons(0))).toBe(left);
  }
  // With an empty purse a dialog appears instead, and the number of sent operations stays at 3.
  await press('one');
  await press('确定');
  expect(game.sent(CmdCode.DA_TAN_XIAN_OPT)).toHaveLength(3);
  await expectSettled(game);
});

it('lets the player leave the monster after a lost reply', async () => {
  const { game, press, isOpen, closeAwards } = await startAtSea(harpoons(2));
  await press('hgdx');
  // Withholds the reply to one operation, the strike that follows.
  game.world.faults.add({ kind: 'mute', command: CmdCode.DA_TAN_XIAN_OPT, times: 1 });
  await press('one');
  await game.step(10_000);
  await closeAwards();
  expect(game.texts('purse')).toEqual(['1']);
  // Closing works again here, which would fail if the flag for the running animation had stayed
  // set.
  await press('seaMonster/panel/close');
  expect(isOpen(Views.seaMonster)).toBe(false);
  await expectSettled(game);
});

it('unlocks packs by merits, and takes merits for a wing once', async () => {
  const { game, press, closeAwards } = await startAtSea();
  game.player.wallet.give(merits(810));
  await press('exchange');
  await press('left');
  await closeAwards();
  // The left prize costs 800, so 810 points leave 10. That is too little for the right one, and
  // the server answers with an error.
  expect(game.texts('exchange')).toEqual(expect.arrayContaining(['当前可用积分:10', '已兑换']));
  await press('right');
  expect(game.received(CmdCode.SERVER_ERROR)).toHaveLength(1);
  await press('确定');
  PopLayerManger.closeView(Views.Exchange);
  await press('wzbc');
  expect(game.find('slot3/buyBtn')).toBeDefined();
  await press('slot3/buyBtn');
  await press('pay');
  await closeAwards();
  expect(game.texts('slot3')).toContain('已售罄');
  // The two operations are the exchange and the refused one. Buying the pack adds none, as it goes
  // another way.
  expect(game.sent(CmdCode.DA_TAN_XIAN_OPT, buildProto.DaTanXianOptReq)).toHaveLength(2);
  await expectSettled(game);
});
