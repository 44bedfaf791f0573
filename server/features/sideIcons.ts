import type { ActivityPlan } from '../calendar/Occasion';
import { feature } from '../feature';

/** Each gives way to its own feature. The packs 347, 349 and 350 gather under the gift group's icon. */
const ANNOUNCED: ActivityPlan[] = [
  { type: 347, name: '特惠礼包', side: 'left' },
  { type: 349, name: '超值礼包', side: 'left' },
  { type: 350, name: '限时礼包', side: 'left' },
];
/** Icons with features of their own, which fill the columns up. */
const PLAYED = [501, 113, 237, 235, 242, 246];
/** These show a red dot each day, until the player has looked at them. */
const WITH_NEWS = [349, 235, 246];

/** The icons of activities that no feature plays yet. A player meets only those that the gift group's panel hides. */
export const sideIcons = feature('sideIcons', ({ when, state, scenario, world }) => {
  const todayOf = state(() => ({ seen: [] as number[] }), { per: 'day' });

  for (const plan of ANNOUNCED) {
    const isFor = () => plan.side === 'left' || !world.scenarios.isEveryday;
    world.calendar.addActivity({ ...plan, runs: 'always', isFor });
  }
  scenario('sideIcons', { about: 'Both columns full', activities: [...ANNOUNCED.map(({ type }) => type), ...PLAYED] });

  when('redPoints', (dots, player, tapped) => {
    const { seen } = todayOf(player);
    if (WITH_NEWS.includes(tapped) && !seen.includes(tapped)) seen.push(tapped);
    for (const { type } of world.calendar.activitiesOf(player)) {
      if (WITH_NEWS.includes(type)) dots[`ACT_${type}`] = !seen.includes(type);
    }
  });
});
