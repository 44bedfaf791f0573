import { feature } from '../../feature';

/** Icons that fill both columns. The gift packs stand together under the icon of their group. */
const LISTED = [347, 349, 350, 501, 113, 237, 235, 242, 246];
/** These icons show a red dot each day, until the player has looked at them. */
const WITH_NEWS = [349, 235];

/** The daily red dots of icons, and a world to look at both columns in. */
export const sideIcons = feature('sideIcons', ({ when, state, scenario, world }) => {
  const todayOf = state(() => ({ seen: [] as number[] }), { per: 'day' });

  scenario('sideIcons', { about: 'Both columns full', activities: LISTED });

  when('redPoints', (dots, player, tapped) => {
    const { seen } = todayOf(player);
    if (WITH_NEWS.includes(tapped) && !seen.includes(tapped)) seen.push(tapped);
    for (const { type } of world.calendar.activitiesOf(player)) {
      if (WITH_NEWS.includes(type)) dots[`ACT_${type}`] = !seen.includes(type);
    }
  });
});
