import { ACTIVITY_ADVERTS } from '@game/client/handle/hall/startUp/HallPrefabConstanVals';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { TestServer } from '@game/server/testing/TestServer';
import { expect, it } from 'vitest';
import { startGame } from './harness';
import { watchViews } from './harness/watchViews';

/** The adverts for activities. The triple gift opens without one, as a whole view. */
const ADVERTS = [...ACTIVITY_ADVERTS.map(({ viewName }) => viewName), ViewConstantVals.ACTIVITY_329];
const MOST_POP_UPS = 3;
const MOST_ICONS_IN_A_COLUMN = 7;
const LONG_ABSENCE_WEEKS = 4;

const headlines = new TestServer().game.world.calendar.activities.filter(({ plan }) => plan.runs === 'headline');
const visits = headlines.flatMap((_, week) => [
  { who: 'a newcomer', week, weeksAway: 0 },
  { who: 'a returning player', week, weeksAway: LONG_ABSENCE_WEEKS },
]);

it.each(visits)(
  'greets $who in week $week with few pop-ups and few icons',
  async ({ week, weeksAway }) => {
    const opened = watchViews();
    const date = new Date(Date.UTC(2027, 0, 4 + 7 * week)).toISOString().slice(0, 10);
    const game = await startGame({ scenario: { date, activities: 'calendar' } });
    expect(game.player.record.joinedDay).toBe(game.world.today());
    // The date begins at noon, when the lucky bags invite everybody. They have closed an hour later.
    game.world.clock.leap(weeksAway * 7 * DAY_MS + HOUR_MS);
    await game.login();
    await game.goTo(ConstantVals.HALLSCENENAME);
    for (let closed = 0; closed < 2 * MOST_POP_UPS; closed++) {
      await game.step(2500);
      PopLayerManger.closeAllPopView();
    }

    // A newcomer's gift has one way out, into a room, so the other pop-ups belong to his next visit to the hall.
    const names = opened().flatMap(([name]) => (name === 'NEWUSERGIFT' ? [] : [name]));
    expect(names.length, names.join()).toBeLessThanOrEqual(MOST_POP_UPS);
    const hasAdvert = ADVERTS.some(({ name }) => names.includes(name));
    expect(names[0] === 'PLAYERRETURN').toBe(weeksAway > 0 && !hasAdvert);
    for (const column of ['leftColumn', 'rightColumn']) {
      const icons = game.get(`${column}/view/content`).children.map(icon => game.texts(icon).join() || icon.name);
      expect(icons.length, icons.join()).toBeLessThanOrEqual(MOST_ICONS_IN_A_COLUMN);
    }
  },
  30_000,
);
