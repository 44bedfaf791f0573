import type { Player } from '../accounts/Player';
import type { Activity } from '../calendar/Occasion';
import type { Kit } from '../feature';

interface BriefOffer {
  type: number;
  name: string;
  lastsMs: number;
  /** The time from one beginning of the offer to the next. */
  everyMs: number;
}

/** An offer that begins at a moment of the player's own. Its icon counts down, and disappears when the offer ends. */
export function briefOffer(kit: Kit, { lastsMs, everyMs, ...plan }: BriefOffer) {
  const { calendar, clock } = kit.world;
  const offerOf = kit.state(() => ({ endsAt: 0, restsUntil: 0 }));
  const secondsLeft = (player: Player) => Math.max(0, Math.ceil((offerOf(player).endsAt - clock.now()) / 1000));
  const begin = (player: Player) =>
    Object.assign(offerOf(player), { endsAt: clock.now() + lastsMs, restsUntil: clock.now() + everyMs });

  const activity: Activity = kit.activity({
    ...plan,
    runs: 'always',
    side: 'left',
    isFor: player => secondsLeft(player) > 0,
    extroinfo: player => ({ leftSeconds: secondsLeft(player) }),
    scenario: { arrange: begin },
  });
  return {
    activity,
    secondsLeft,
    begin,
    end: (player: Player) => void (offerOf(player).endsAt = 0),
    mayBegin: (player: Player) =>
      calendar.scheduleOf(activity, player) !== undefined && clock.now() >= offerOf(player).restsUntil,
  };
}
