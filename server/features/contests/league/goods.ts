import { amountOf, type Award } from '@game/common/data/props';
import { props } from '@game/common/props/league';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { type NumberedPack, packs } from '../../../families/packs';

export const jade = amountOf(props.JADE.id);
export const writs = amountOf(props.WRIT.id);
export const balls = amountOf(props.BALL.id);
export const supplyExp = amountOf(props.SUPPLY_EXP.id);

/** The merit, counted by room, and the part of it that an assistant has added. */
export const MERIT = 'league.merit';
export const MERIT_BONUS = 'league.meritBonus';

export const held = ({ wallet }: Player, { id }: { id: number }): Award => ({ id, count: wallet.count(id) });

/** Packs with a limit for each day. Returns their rows, which are `LeagueGoods`. */
export function dailyPacks(kit: EventKit, list: readonly NumberedPack[]) {
  const { rows } = packs(kit, { per: 'day', list });
  return (player: Player) => rows(player).map(({ id, bought, limit }) => ({ lbId: `${id}`, bought, limit }));
}
