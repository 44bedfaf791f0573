import type { Award } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { answerWithAwards, type Family } from './awards';

export const SignState = { NOT_YET: 0, CLAIMABLE: 1, CLAIMED: 2 } as const;

interface SignIn extends Family {
  /** The command of the calendar's page. */
  page?: number;
  days: readonly (readonly Award[])[];
}

/** A calendar that pays its next award once a day. */
export function signIn(kit: Kit, { key = 'signIn', command, page, days }: SignIn) {
  const stateOf = kit.state(() => ({ signed: 0, lastDay: -1 }), { key });

  function stateOfDay(player: Player, index: number) {
    const { signed, lastDay } = stateOf(player);
    if (index < signed) return SignState.CLAIMED;
    return index === signed && lastDay < kit.world.today() ? SignState.CLAIMABLE : SignState.NOT_YET;
  }

  const rows = (player: Player) => days.map((awards, i) => ({ day: i + 1, state: stateOfDay(player, i), awards }));

  function sign(player: Player): readonly Award[] {
    const due = rows(player).find(row => row.state === SignState.CLAIMABLE);
    if (!due) throw new Refusal('今日已签到');
    Object.assign(stateOf(player), { signed: due.day, lastDay: kit.world.today() });
    player.wallet.give(...due.awards);
    return due.awards;
  }

  if (page)
    kit.onPlayer(page, { reply: buildProto.CmSignPage }, ({ player, reply }) => reply({ signInfo: rows(player) }));
  answerWithAwards(kit, command, sign);
  return { rows, sign };
}
