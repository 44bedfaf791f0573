import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Activity } from '../../calendar/Occasion';
import type { Session } from '../../core/Session';
import { sellUnused } from '../../families/ofUse';
import { feature, Refusal } from '../../feature';
import { dotsOf } from './redPoints';

function extroinfoOf(activity: Activity, player: Player): string {
  const info = activity.plan.extroinfo?.(player, activity) ?? '';
  return typeof info === 'object' ? JSON.stringify(info) : info;
}

const rowOf = (activity: Activity, player: Player) => ({
  id: activity.id,
  type: activity.type,
  extroinfo: extroinfoOf(activity, player),
});

const iconOf = (activity: Activity, player: Player) => ({
  ...rowOf(activity, player),
  name: activity.plan.name,
  actEndTime: Math.floor(activity.endsAt(player) / 1000),
  ...activity.plan.icon?.(player),
});

/** A column shows four icons before it scrolls. A player's own activities come first, and those with turns last. */
const placeByPlan = ({ plan: { runs = 'turns' } }: Activity) =>
  Number(runs === 'turns') - Number(typeof runs === 'function');

/** Tells each player what runs for him, and sells what he has left of it at its end. */
export const calendar = feature('calendar', ({ onPlayer, when, world }) => {
  const activitiesOf = (player: Player) => world.calendar.activitiesOf(player);
  const placeOf = (activity: Activity) => placeByPlan(world.calendar.leaderOf(activity));
  const dueAtFirst = new WeakMap<Session, ReadonlySet<string>>();

  /**
   * The activities that were due at the login. The centre opens by itself then and shows its first row, so these stand
   * above. They stay there for the session: no row may move under the player's finger.
   */
  function dueFor(session: Session, player: Player): ReadonlySet<string> {
    const known = dueAtFirst.get(session);
    if (known) return known;
    const dots = dotsOf(world, player);
    const due = new Set(activitiesOf(player).flatMap(({ key }) => (dots[`ACT_${key}`] ? key : [])));
    dueAtFirst.set(session, due);
    return due;
  }

  onPlayer(
    CmdCode.LOGIN_SERVER_SIDE_ICON_LIST,
    { request: buildProto.LoginServerSideIconsReq, reply: buildProto.LoginServerSideIconsResp },
    ({ player, request: { left }, reply }) => {
      const listed = activitiesOf(player).filter(({ plan }) => plan.side === (left ? 'left' : 'right'));
      listed.sort((a, b) => placeOf(a) - placeOf(b));
      reply({ left, icons: listed.map(activity => iconOf(activity, player)) });
    },
  );

  onPlayer(
    CmdCode.LOGIN_SERVER_ACTIVITY_LIST,
    { reply: buildProto.LoginServerActivityListResp },
    ({ session, player, reply }) => {
      const due = dueFor(session, player);
      const placeInCentre = (activity: Activity) =>
        2 * Number(!due.has(activity.key)) + Number(activity.plan.runs === 'always');
      const listed = activitiesOf(player).filter(({ plan }) => plan.centre);
      listed.sort((a, b) => placeInCentre(a) - placeInCentre(b));
      reply({ data: JSON.stringify(listed.map(activity => rowOf(activity, player))) });
    },
  );

  // An activity with more to say answers these two commands itself, for its own id.
  onPlayer(
    CmdCode.LOGIN_SERVER_ACTIVITY_QUERY,
    { request: buildProto.LoginServerQueryDaliyActivityReq, reply: buildProto.LoginServerQueryDaliyActivityResp },
    ({ player, request, reply }) => {
      const activity = world.calendar.activities.find(({ isMeant }) => isMeant(request));
      if (!activity) throw new Refusal('活动不存在');
      activity.check(player);
      reply(activity.page(player));
    },
  );
  onPlayer(CmdCode.LOGIN_SERVER_ACTIVITY_EXECUTE, {}, () => {
    throw new Refusal(Refusal.NOT_DUE);
  });

  // Only now is it known which activities don't run on at once.
  when('dayBegins', () => world.accounts.players.forEach(player => sellUnused(world, player)));

  when('redPoints', (dots, player) => {
    for (const occasion of world.calendar.occasions.filter(one => one.isOpen(player))) {
      const points = occasion.plan.redPoints?.(player);
      Object.assign(dots, typeof points === 'boolean' ? { [`ACT_${occasion.key}`]: points } : points);
    }
  });
});
