import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Session } from '../../core/Session';
import type { World } from '../../core/World';
import { feature } from '../../feature';

type Dots = Record<string, boolean>;

const ALL = -1;
/** How soon the dots follow what he catches, and what comes with time. */
const DOTS_MS = 3000;

const describe = (dots: Dots) => ({ redpoints: Object.entries(dots).map(([type, red]) => ({ type, red })) });

/** Those that differ. A dot that is no longer spoken of is out. */
function changesOf(before: Dots, now: Dots): Dots {
  const changed = Object.keys({ ...before, ...now }).filter(type => Boolean(before[type]) !== Boolean(now[type]));
  return Object.fromEntries(changed.map(type => [type, Boolean(now[type])]));
}

/** By their keys, the dots that the features want shown for an activity, or for all. */
export function dotsOf(world: World, player: Player, activityType = ALL): Dots {
  const dots: Dots = {};
  world.hooks.emit('redPoints', dots, player, activityType);
  // A page's key is its activity's, a colon and its name. The activity's icon, wherever it stands, goes by the first alone.
  for (const [key, isOn] of Object.entries(dots)) {
    const [activity, page] = key.split(':');
    if (page) dots[activity] = isOn || (dots[activity] ?? false);
  }
  return dots;
}

/** Gathers the red dots that the features want shown, and tells a client by itself what has changed of them. */
export const redPoints = feature('redPoints', ({ onPlayer, when, world }) => {
  const told = new WeakMap<Session, Dots>();

  onPlayer(
    CmdCode.RED_POINT_QUERY,
    { request: buildProto.RedPointReq, reply: buildProto.RedPointResp },
    ({ session, player, request, reply }) => {
      const dots = dotsOf(world, player, request.type);
      told.set(session, dots);
      reply(describe(dots));
    },
  );

  function tellChanges(player: Player): void {
    const before = player.session && told.get(player.session);
    if (!player.session || !before) return;
    const now = dotsOf(world, player);
    told.set(player.session, now);
    const changes = changesOf(before, now);
    if (Object.keys(changes).length > 0)
      player.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, describe(changes));
  }
  when('served', tellChanges);
  world.timers.every(DOTS_MS, () => world.accounts.players.forEach(tellChanges));
});
