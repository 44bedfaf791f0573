import { SIGN_KINDS, type SignKind, SignState } from '@game/common/data/claims';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import type { Family } from './awards';
import { mailLeftovers } from './leftovers';

interface SignIn extends Family {
  days: readonly (readonly Award[])[];
  /**
   * With this, each day of the calendar belongs to a day of the kit's occasion. A player can also sign for another day,
   * past or to come, and each costs him one chance: the pages show one number for both.
   */
  makeUp?: {
    /** How many chances the player has earned in all. */
    chances(player: Player): number;
  };
}

/** A calendar that pays its next award once a day. Its rows are `CmSignDay`s. */
export function signIn(kit: Kit, { key = 'signIn', per, days, makeUp }: SignIn) {
  const stateOf = kit.state(() => ({ signed: [] as number[], lastDay: -1, chancesSpent: 0 }), { key, per });
  const chancesOf = (player: Player) => (makeUp?.chances(player) ?? 0) - stateOf(player).chancesSpent;

  function stateOfDay(player: Player, day: number) {
    const { signed, lastDay } = stateOf(player);
    if (signed.includes(day)) return SignState.CLAIMED;
    if (!makeUp)
      return day === signed.length + 1 && lastDay < kit.world.today() ? SignState.CLAIMABLE : SignState.NOT_YET;
    if (day <= (kit.occasion?.daysPast(player) ?? 0)) return SignState.MISSED;
    return day === kit.occasion?.dayOf(player) ? SignState.CLAIMABLE : SignState.AHEAD;
  }

  const rows = (player: Player) => days.map((awards, i) => ({ day: i + 1, state: stateOfDay(player, i + 1), awards }));
  const dueTo = (player: Player) => rows(player).find(row => row.state === SignState.CLAIMABLE);

  /** Signs for a day, or for the one that is due. If the page is older than midnight, the day's kind may be another. */
  function sign(player: Player, day?: number, kind?: SignKind): readonly Award[] {
    const row = day ? rows(player).find(one => one.day === day) : dueTo(player);
    if (row && kind !== undefined && kind !== SIGN_KINDS[row.state]) throw new Refusal('签到状态已变化，请重试');
    if (!row || !(row.state in SIGN_KINDS)) throw new Refusal(day ? '该日不可签到' : '今日已签到');
    const isOutOfTurn = row.state !== SignState.CLAIMABLE;
    if (isOutOfTurn && chancesOf(player) < 1) throw new Refusal('补签次数不足');
    const state = stateOf(player);
    state.signed.push(row.day);
    state.lastDay = kit.world.today();
    state.chancesSpent += Number(isOutOfTurn);
    player.wallet.give(...row.awards);
    return row.awards;
  }

  /** At the end, signs as many missed days as the player has chances left. The last days come first: they pay most. */
  function useChances(player: Player): readonly Award[] {
    const state = stateOf(player);
    const missed = rows(player).filter(row => row.state === SignState.MISSED);
    const madeUp = missed.toReversed().slice(0, chancesOf(player));
    state.signed.push(...madeUp.map(({ day }) => day));
    state.chancesSpent += madeUp.length;
    return madeUp.flatMap(({ awards }) => awards);
  }
  if (makeUp) mailLeftovers(kit, per, useChances);

  return { rows, sign, chancesOf, isDue: (player: Player) => dueTo(player) !== undefined };
}
