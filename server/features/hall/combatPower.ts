/*
 * Collects a player's combat power from listeners that add to a shared object, and answers queries
 * about it. The tally holds the last known total; recount brings it up to date, and announce tells
 * the client only if it has changed.
 */
import { PowerQuery } from '@game/common/data/combatPower';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

/** Sums what the features add to a player's combat power, and enters the sum in the tally, for its board. */
export const combatPower = feature('combatPower', ({ onPlayer, when, world: { hooks, tally } }) => {
  function powerOf(player: Player) {
    const sources = { wing: 0, shenQi: 0, cannon: 0, task: 0, title: 0 };
    // Listeners add to the object in place, so they must be done when emit returns, as the sum is
    // taken right after.
    hooks.emit('combatPower', sources, player);
    return { ...sources, total: Object.values(sources).reduce((sum, value) => sum + value) };
  }

  /** Sums the combat power again. Returns whether it has changed. */
  function recount(player: Player): boolean {
    // Only the difference is added, so that the tally ends at the total: 300 on record and a new
    // sum of 350 add 50. A loss adds a negative amount.
    const gain = powerOf(player).total - tally.count(player, 'life', 'power.value');
    tally.add(player, 'power.value', gain);
    return gain !== 0;
  }

  function announce(player: Player): void {
    if (recount(player))
      player.push(CmdCode.POWER_VALUE_CHANGE, buildProto.PowerValueChangeResp, { nowVal: powerOf(player).total });
  }

  when('configure', config => Object.assign(config, { feature_combatpower: 1, feature_paihangbang_capacity: 1 }));
  when('login', recount);
  when('powerChanged', announce);
  when('levelUp', announce);
  when('paid', announce);

  const messages = { request: buildProto.PowerValueQueryReq, reply: buildProto.PowerValueQueryResp };
  onPlayer(CmdCode.POWER_VALUE_QUERY, messages, ({ player, request: { queryType, param }, reply }) => {
    // Listeners fill this in for queries about equipment; if none does, the answer stays 0.
    const answer = { powerValue: 0 };
    if (queryType === PowerQuery.PLAYER) answer.powerValue = powerOf(player).total;
    else hooks.emit('equipmentPower', answer, param, player);
    reply(answer);
  });

  onPlayer(CmdCode.POWER_VALUE_PAGE, { reply: buildProto.PowerValuePageResp }, ({ player, reply }) => {
    const { total, wing, shenQi, cannon, task, title } = powerOf(player);
    const description = {
      userPowerValue: total,
      wingPowerValue: wing,
      shenQiPowerValue: shenQi,
      cannonPowerValue: cannon,
      taskPowerValue: task,
      titlePowerValue: title,
    };
    hooks.emit('describePower', description, player);
    reply(description);
  });
});
