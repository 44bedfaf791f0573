import { CATALOGUE } from '@game/common/data/catalogue';
import { PropId } from '@game/common/data/props';
import { commandName } from '@game/server/core/Router';
import { awardName } from '@game/server/families/awards';
import { dotsOf } from '@game/server/features/hall/redPoints';
import { expect, test } from 'vitest';
import { oneIn, SEEDS } from '../hardUse/seeds';
import { shareOf } from '../share';
import { EVENTS, isLasting, join, worthOfAll } from './eventCommands';

const BEANS = 10_000_000;
const HELD = 30;
const QUESTIONS = 400;
const QUESTIONS_FOR_A_PROP = 200;

/** A shop lights its event's icon for an offer once, since a player may save for a better one. But it must do so. */
const IS_SHOP = /EXCHANGE|SHOP|COMPOSE|^JIN_QIU_OPT$/;
/**
 * Gains that no icon has to tell of. The host's pages hand out the host's gifts. The five blessings' page lights its
 * icon for a free card alone, and the carp gate's page for a task.
 */
const UNTOLD = ['QZONE_DAILY_GIFT', 'QZONE_COLLECT_AWARD', 'SIGN_MULTIPLE', 'WU_FU_DO_BLESS', 'YUE_LONG_MEN_ZHU_LI'];

/** What a player who has no coupons or diamonds, and knows the event, gains there while its icon is dark. */
function untoldGainsIn(key: string, seed: number): string[] {
  const { world, player, ask } = join(key, seed, {});
  const slips = new Map<string, { event: string; name: string; text: string }>();
  const lit = new Set<string>();

  function play(held: Record<number, number>, questions: number): void {
    for (let i = 0; i < questions; i++) {
      const before: Record<number, number> = { [PropId.SCORE]: BEANS, ...held };
      const props = (player.record.props = { ...before });
      const [dots, open] = [dotsOf(world, player, Number(key)), world.calendar.activitiesOf(player)];
      const { command } = ask();
      const changes = Object.keys(props)
        .map(Number)
        .map(id => ({ id, count: props[id] - (before[id] ?? 0) }));
      for (const { key: each } of open) if (dots[`ACT_${each}`]) lit.add(each);
      const event = command?.during?.key ?? key;
      if (!command || dots[`ACT_${event}`] || !open.some(activity => activity.key === event)) continue;
      const name = commandName(command.cmd);
      const text = `${event}: ${name}: ${changes.filter(({ count }) => count !== 0).map(awardName)}`;
      if (worthOfAll(changes) > 0 && !UNTOLD.includes(name)) slips.set(name, { event, name, text });
    }
  }

  play({}, QUESTIONS);
  const own = CATALOGUE.filter(({ id }) => !isLasting(id) && `${id}`.startsWith(`1${key}`));
  for (const { id } of own) play({ [id]: HELD }, QUESTIONS_FOR_A_PROP);
  // Some props are of use only together.
  play(Object.fromEntries(own.map(({ id }) => [id, HELD])), QUESTIONS);
  return [...slips.values()]
    .filter(({ event, name }) => !IS_SHOP.test(name) || !lit.has(event))
    .map(({ text }) => text);
}

test.each(SEEDS)('an event’s icon is lit while something can be won there, seed %i', { timeout: 300_000 }, seed => {
  const activities = EVENTS.filter(key => Number(key) > 0);
  expect(shareOf(oneIn(6, activities), String).flatMap(key => untoldGainsIn(key, seed))).toEqual([]);
});
