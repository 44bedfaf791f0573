/*
 * Checks for two events that the red point "rp5" is lit once the advert is pressed and goes out
 * when the shop tab is opened. Each case brings the props held and the cue that its event starts
 * with.
 */
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity419';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it.each([
  { type: 419, advert: 'join', shop: '福兔商店', held: [amountOf(props.RABBIT.id)(200)], cue: 'go on a day' },
  { type: 342, advert: '立即参与', shop: '积分排行', held: [], cue: 'earn a box, three chests and 1000 points' },
])(
  '$type puts its shop’s red point out for a player who has looked and saves',
  async ({ type, advert, shop, held, cue }) => {
    const { game, press } = await startEvent(type, held, { [cue]: 1 });
    const dot = () => game.find(`ACT_${type}:rp5`) !== undefined;
    await press(advert);
    // Read before the shop opens, since a point that was never lit would otherwise pass as put
    // out.
    const before = dot();
    await press(shop);
    expect([before, dot()]).toEqual([true, false]);
  },
);
