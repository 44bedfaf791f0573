import { PropId } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import type { Player } from '../../accounts/Player';
import { Activity } from '../../calendar/Occasion';
import { worthOf } from '../../families/goods';
import type { Pack } from '../../families/Mall';
import { TestServer } from '../../testing/TestServer';

/** Most of what these promise comes bit by bit, as with a pass. */
const paysLater = ({ price, awards, during }: Pack) => during instanceof Activity && worthOf(awards) < 0.75 * price;

const PACKS = new TestServer().game.world.mall.packs.filter(paysLater);
const EVENTS = [...new Set(PACKS.map(({ during }) => `${(during as Activity).type}`))];

const worthOfMails = ({ record }: Player) => worthOf(record.mails.flatMap(({ awards }) => awards));

it.each(EVENTS)('whoever buys late in event %s has got his money’s worth by its end', scenario => {
  const server = new TestServer({ scenario });
  const { world } = server.game;
  const packs = PACKS.filter(({ during }) => `${(during as Activity).type}` === scenario);
  const buyers = packs.map(({ cid, price }) => {
    const { player } = server.guest(`buyer${cid}`);
    player.wallet.give({ id: PropId.TICKET, count: price });
    return { cid, price, player, atOnce: worthOf(world.mall.sell(player, cid, 1)) };
  });
  world.clock.leap(31 * DAY_MS);
  world.today();
  const losers = buyers.filter(({ price, player, atOnce }) => atOnce + worthOfMails(player) < 0.95 * price);
  expect(losers.map(({ cid }) => cid)).toEqual([]);
});
