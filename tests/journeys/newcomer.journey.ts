import { dateOf } from '@game/common/days';
import { expect } from 'vitest';
import type { GamePage } from '../browser/GamePage';
import { catchWhateverIsHit, obeyGuide } from '../browser/guide';
import { journey } from '../browser/journey';

/** The guide's step that claims the first task's award. Nothing points at anything for a while after it. */
const FIRST_CLAIM = 4;
const PACK_PRICE = 60;
const NEXT_DAYS_GIFT = 50_000;

/**
 * Touches the first of the targets that nothing covers, again and again, until the server has what was wanted. So it
 * doesn't matter what else greets the player on that day, nor how long it takes to appear. A view whose buttons come with
 * the server's answer has its panel named before "close": while that is the first in reach, nothing is touched, since an
 * award in its middle would describe itself.
 */
async function touchUntil(game: GamePage, isDone: () => boolean, ...targets: string[]): Promise<void> {
  async function touch(): Promise<boolean> {
    const place = await game.evaluate((probe, names) => {
      const target = names.find(name => probe.reaches(name));
      return target && !target.endsWith('/panel') && probe.restingPlaceOf(target);
    }, targets);
    if (place && !isDone()) await game.tapAt(place.x, place.y);
    return isDone();
  }
  await expect.poll(touch, { interval: 300 }).toBe(true);
}

journey(
  'a newcomer is guided to a first catch, signs in, buys a pack and comes back for the next day’s gift',
  async (game, { server: { world }, cue }) => {
    await game.tap('check_box');
    await game.tap('快速开始');
    await game.waitFor('Hall/Canvas');
    const [player] = world.accounts.online;
    const seat = () => world.rooms.seatOf(player);
    await touchUntil(game, () => seat() !== undefined, '出发捕鱼', '收下');

    let catches = 0;
    world.hooks.on('caught', () => catches++);
    catchWhateverIsHit(world);
    await game.waitFor('shootNode');
    await expect.poll(() => obeyGuide(game, player), { interval: 200 }).toBeGreaterThanOrEqual(FIRST_CLAIM);
    expect(catches).toBeGreaterThan(0);
    await touchUntil(game, () => seat() === undefined, 'ExitLayer/leave', 'backBtn', 'settingBtn');

    // The day's calendar greets the newcomer first.
    const signatures = () => world.tally.count(player, 'day', 'signIn.days');
    await touchUntil(game, () => signatures() > 0, `item_${dateOf(world.today()).date}`, 'sign/panel', 'close', '签到');

    const { tickets } = player.wallet;
    const toPack = ['购买', 'offer0/buyBtn', 'firstRecharge/panel', '确定', 'close', '首充'];
    await touchUntil(game, () => player.wallet.tickets < tickets, ...toPack);
    expect(player.wallet.tickets).toBe(tickets - PACK_PRICE);

    cue?.('go on a day');
    await game.reload();
    const { score } = player.wallet;
    await touchUntil(
      game,
      () => player.wallet.score >= score + NEXT_DAYS_GIFT,
      '领取',
      'tomorrowLoginAward/panel',
      'close',
    );
  },
  { scenario: 'newcomer' },
);
