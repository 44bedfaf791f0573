/*
 * Drops materials from catches and turns them into other props by RECIPES. The helpers read that
 * map both ways, from a target to its needs and from a material to its targets. One command asks
 * what can be made, and the other swaps the materials for the result.
 */
import { propNameOf } from '@game/common/data/catalogue';
import type { Award } from '@game/common/data/props';
import { props, RECIPES } from '@game/common/props/backpack';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { feature, Refusal } from '../../feature';

const { SHELL, CORAL, PEARL, BEAN_POUCH, DRIFT_BOTTLE } = props;
const some = ({ id }: { id: number }, count: number): Award => ({ id, count });

const needsOf = (target: number) => RECIPES.get(target) ?? [];
const listed = (needs: readonly Award[]) => needs.map(({ id, count }) => ({ itemid: id, count }));
const targetsOf = (material: number) =>
  [...RECIPES.keys()].filter(target => needsOf(target).some(({ id }) => id === material));
/**
 * If a target needs 5 shells and 3 corals, then 12 shells and 20 corals make min(2, 6) = 2. The
 * target must have a recipe, since Math.min of nothing is Infinity; both callers make sure of it
 * through targetsOf().
 */
const mostOf = ({ wallet }: Player, target: number) =>
  Math.min(...needsOf(target).map(({ id, count }) => Math.floor(wallet.count(id) / count)));

/** Materials, which catches leave behind, and what can be made of them. */
export const compose = feature('compose', ({ onPlayer, drop }) => {
  drop({
    chance: byWorth(0.001, 0.3),
    awards: [
      { ...some(SHELL, 1), weight: 10 },
      { ...some(CORAL, 1), weight: 6 },
      { ...some(PEARL, 1), weight: 2 },
      some(BEAN_POUCH, 1),
      some(DRIFT_BOTTLE, 1),
    ],
  });

  onPlayer(
    CmdCode.LOGIN_PACK_QUERY_COMPOSE,
    { request: buildProto.LoginServerQueryCanComposeReq, reply: buildProto.LoginServerQueryCanComposeResp },
    ({ player, request: { itemid, flag }, reply }) => {
      const targets = flag ? targetsOf(itemid) : [];
      const parent = targets.map(target => ({ itemid: target, ok: mostOf(player, target) > 0, number: 1 }));
      // With the flag, itemid is a material and child shows the needs of its first target, or
      // nothing if it has none. Without it, itemid is the target itself.
      reply({ flag: Number(flag), itemid, parent, child: listed(needsOf(flag ? targets[0] : itemid)) });
    },
  );

  onPlayer(
    CmdCode.LOGIN_PACK_DO_COMPOSE,
    { request: buildProto.LoginServerItemComposeReq, reply: buildProto.LoginServerItemComposeResp },
    ({ player, request: { sItemid, itemid: id, all }, reply }) => {
      if (!targetsOf(sItemid).includes(id)) throw new Refusal('该道具无法合成');
      // At least 1, so that with too few materials the wallet is still asked for a full set and
      // not for nothing.
      const count = all ? Math.max(1, mostOf(player, id)) : 1;
      const costs = needsOf(id).map(need => some(need, need.count * count));
      player.wallet.take(...costs);
      player.wallet.give({ id, count });
      reply({ fetches: [{ id, name: propNameOf(id), count }], consumes: listed(costs) });
    },
  );
});
