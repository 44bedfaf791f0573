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

/** A shop lights its event's icon for an offer once, since a player may save for a better one. */
const IS_SHOP = /EXCHANGE|SHOP|COMPOSE|^JIN_QIU_OPT$/;
/**
 * The host's pages hand out its gifts. The five blessings' page lights their icon for a free card alone, and that of the
 * carp gate for a task.
 */
const UNTOLD = ['QZONE_DAILY_GIFT', 'QZONE_COLLECT_AWARD', 'SIGN_MULTIPLE', 'WU_FU_DO_BLESS', 'YUE_LONG_MEN_ZHU_LI'];

/** What a player without a coupon or a diamond gains in an event, while its icon is dark. He has looked at that before. */
function untoldGainsIn(key: string, seed: number): string[] {
  const { world, player, ask } = join(key, seed, {});
  const slips = new Map<string, string>();

  function play(held: Record<number, number>, questions: number): void {
    for (let i = 0; i < questions; i++) {
      const before: Record<number, number> = { [PropId.SCORE]: BEANS, ...held };
      const props = (player.record.props = { ...before });
      const [dots, open] = [dotsOf(world, player, Number(key)), world.calendar.activitiesOf(player)];
      const { command } = ask();
      const changes = Object.keys(props)
        .map(Number)
        .map(id => ({ id, count: props[id] - (before[id] ?? 0) }));
      const event = command?.during?.key ?? key;
      if (!command || dots[`ACT_${event}`] || !open.some(activity => activity.key === event)) continue;
      const name = commandName(command.cmd);
      if (worthOfAll(changes) > 0 && !IS_SHOP.test(name) && !UNTOLD.includes(name))
        slips.set(name, `${event}: ${name}: ${changes.filter(({ count }) => count !== 0).map(awardName)}`);
    }
  }

  play({}, QUESTIONS);
  const own = CATALOGUE.filter(({ id }) => !isLasting(id) && `${id}`.startsWith(`1${key}`));
  for (const { id } of own) play({ [id]: HELD }, QUESTIONS_FOR_A_PROP);
  return [...slips.values()];
}

test.each(SEEDS)('an event’s icon is lit while something can be won there, seed %i', { timeout: 300_000 }, seed => {
  const activities = EVENTS.filter(key => Number(key) > 0);
  expect(shareOf(oneIn(6, activities), String).flatMap(key => untoldGainsIn(key, seed))).toEqual([]);
});
