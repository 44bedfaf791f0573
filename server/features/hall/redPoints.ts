import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Session } from '../../core/Session';
import type { World } from '../../core/World';
import { feature } from '../../feature';

type Dots = Record<string, boolean>;

const ALL = -1;
/** How soon the dots follow a player's catches, and changes that come with time. */
const DOTS_MS = 3000;

const describe = (dots: Dots) => ({ redpoints: Object.entries(dots).map(([type, red]) => ({ type, red })) });

/** The dots that have changed. A dot that is no longer named is out. */
function changesOf(before: Dots, now: Dots): Dots {
  const changed = Object.keys({ ...before, ...now }).filter(type => Boolean(before[type]) !== Boolean(now[type]));
  return Object.fromEntries(changed.map(type => [type, Boolean(now[type])]));
}

/** The dots that the features want shown for one activity or for all, by their keys. */
export function dotsOf(world: World, player: Player, activityType = ALL): Dots {
  const dots: Dots = {};
  world.hooks.emit('redPoints', dots, player, activityType);
  // A page's key is its activity's key, a colon and its name. The activity's icon is lit when one of its pages is.
  for (const [key, isOn] of Object.entries(dots)) {
    const [activity, page] = key.split(':');
    if (page) dots[activity] = isOn || (dots[activity] ?? false);
  }
  return dots;
}

/** Gathers the red dots that the features want shown, and pushes every change to the client. */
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
