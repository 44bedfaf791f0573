import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../feature';

/** Activity types, from the top of each column. The packs 347, 349 and 350 gather under the gift group's icon. */
const LEFT = [347, 349, 350, 501, 113, 237];
const RIGHT = [235, 238, 246, 216];
/** These show a red dot each day, until the player has looked at them. */
const WITH_NEWS = [349, 501, 235, 246];
const RUNS_FOR_SECONDS = 30 * 86_400;

/** The activities that the hall advertises down its sides. */
export const sideIcons = feature('sideIcons', ({ onPlayer, when, state, world }) => {
  const todayOf = state(() => ({ seen: [] as number[] }), { daily: true });

  onPlayer(
    CmdCode.LOGIN_SERVER_SIDE_ICON_LIST,
    { request: buildProto.LoginServerSideIconsReq, reply: buildProto.LoginServerSideIconsResp },
    ({ request: { left }, reply }) => {
      const actEndTime = Math.floor(world.clock.now() / 1000) + RUNS_FOR_SECONDS;
      reply({ left, icons: (left ? LEFT : RIGHT).map(type => ({ id: type, type, actEndTime })) });
    },
  );

  when('redPoints', (dots, player, tapped) => {
    const { seen } = todayOf(player);
    if (WITH_NEWS.includes(tapped) && !seen.includes(tapped)) seen.push(tapped);
    for (const type of WITH_NEWS) dots[`ACT_${type}`] = !seen.includes(type);
  });
});
