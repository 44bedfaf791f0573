/*
 * Runs a collecting game with two festivals of four finds each. Finds turn up while fishing or in
 * boxes bought with leaves, and `hasFound` reads from the tally whether a player has ever gained
 * one during the event. Two sets of claims rest on that answer: `finds` pays for each kind, and
 * `finals` pays for a complete festival and for both. The page, the claim commands and the
 * returned test all draw on these two sets, and `open` uses the same answer to favour what is
 * missing.
 */
import { TASK_STATES } from '@game/common/data/claims';
import { BoxResult } from '@game/common/data/activity309';
import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import { claims } from '../../../families/claims';
import { byWorth } from '../../../families/Drops';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, goldMissiles, locks, silverMissiles } from '../../../families/goods';
import { leaves, oneOf, tickets } from './goods';

const { LEAF, MOONCAKE, LANTERN, OSMANTHUS, POMELO, FIREWORK, BALLOON, DRUM, FLOWERS } = props;

const FESTIVAL_RULE = rulesOf(
  '捕鱼、完成每日任务可获得枫叶，捕鱼时还可能发现中秋与国庆的藏品。',
  '枫叶可兑换礼盒：“灯彩流金”必得1件中秋藏品，“山河壮丽”必得1件国庆藏品，优先开出尚未收集的。',
  '每收集到1种藏品，可领取1份奖励；集齐一个节日的4种藏品，可领取该节日的大奖。',
  '集齐两个节日的全部藏品，可领取双节大奖。',
);

interface Collection {
  /** The number by which the client knows the festival. */
  id: number;
  /**
   * The number of entries is also the goal of the final reward, so adding a find makes the
   * collection harder to complete.
   */
  finds: readonly { id: number }[];
  awards: readonly Award[];
}

const MID_AUTUMN: Collection = {
  id: 0,
  finds: [MOONCAKE, LANTERN, OSMANTHUS, POMELO],
  awards: [score(20_000), tickets(3), silverMissiles(1)],
};
const NATIONAL_DAY: Collection = {
  id: 1,
  finds: [FIREWORK, BALLOON, DRUM, FLOWERS],
  awards: [score(20_000), diamonds(30), silverMissiles(1)],
};
/**
 * Mid-autumn comes first, and the page relies on this order when it cuts the rows into two lists.
 * Each festival has as many finds as `FIND_PRICES` has entries, so the prices start again at 2000
 * with the firework, at index 4.
 */
const ALL_FINDS = [...MID_AUTUMN.finds, ...NATIONAL_DAY.finds];
/**
 * The id -1 keeps this goal apart from the festivals' 0 and 1, since a claim picks its goal by id.
 */
const BOTH: Collection = { id: -1, finds: ALL_FINDS, awards: [score(50_000), goldMissiles(1), tickets(5)] };
/** The beans that a player spends from one find of a festival to the next. */
const FIND_PRICES = [2000, 3000, 4000, 5000];

/** The boxes by the numbers that the client gives them. */
const BOXES: Partial<Record<number, { cost: number; festival: Collection; treats: Award[] }>> = {
  1: { cost: 12, festival: MID_AUTUMN, treats: [score(3000), diamonds(5), locks(3)] },
  2: { cost: 20, festival: NATIONAL_DAY, treats: [score(8000), tickets(2), brassMissiles(1)] },
};

/** The finds of two festivals, and the boxes that leaves buy. Tells whether a player has something to take. */
export function festivals(kit: EventKit) {
  const { tally, dice } = kit.world;
  // Asks what was gained during the event and not what the wallet holds, so a find still counts
  // after the player has parted with it.
  const hasFound = (player: Player, { id }: { id: number }) =>
    tally.count(player, kit.occasion, 'gained', { kinds: [id] }) > 0;
  const finds = claims(kit, {
    key: 'finds',
    goals: ALL_FINDS.map(({ id }, index) => ({
      id,
      need: 1,
      awards: [score(FIND_PRICES[index % FIND_PRICES.length])],
    })),
    // Turns the answer into 0 or 1 to match the `need` of 1, so duplicates add nothing.
    progress: (player, find) => Number(hasFound(player, find)),
  });
  // The goals come to 4, 4 and 8 finds. Spreading the collection keeps its `finds` on the goal,
  // where `progress` needs them.
  const finals = claims(kit, {
    key: 'finals',
    goals: [MID_AUTUMN, NATIONAL_DAY, BOTH].map(collection => ({ ...collection, need: collection.finds.length })),
    // Counts kinds and not pieces: three mooncakes and one lantern make 2 of 4.
    progress: (player, collection) => collection.finds.filter(find => hasFound(player, find)).length,
  });
  kit.drop({ chance: byWorth(0.002), awards: [leaves(1)] });
  kit.drop({ chance: byWorth(0.0006), awards: ALL_FINDS.map(oneOf) });

  const rewardOf = ({ status, awards }: { status: 1 | 2 | 3; awards: readonly Award[] }) => ({
    receiveAwardStatus: TASK_STATES[status],
    awards,
  });
  // The cheapest box decides, so the dot lights at 12 leaves although the National Day box costs
  // 20.
  const canOpen = ({ wallet }: Player) =>
    wallet.count(LEAF.id) >= Math.min(...Object.values(BOXES).map(it => it!.cost));

  kit.page(CmdCode.DKH_SIGN_IN_PAGE_INFO, buildProto.DkhSignInPageResp, player => {
    // The names follow the order of the goals in `finals`, so the two must be changed together.
    const [midAutumn, nationalDay, both] = finals.rows(player).map(rewardOf);
    // Here `count` is what the wallet holds now, while the status goes by what was gained. A row
    // can therefore show zero pieces and still have a reward to claim.
    const rows = finds.rows(player).map(row => ({
      itemId: row.id,
      count: player.wallet.count(row.id),
      rewardAndReceiveStatus: rewardOf(row),
    }));
    return {
      rules: FESTIVAL_RULE,
      dcljNeedCount: BOXES[1]?.cost,
      shzlNeedCount: BOXES[2]?.cost,
      currentMapleLeaves: player.wallet.count(LEAF.id),
      finalRewardAndReceiveStatus: both,
      midAutumnFinalRewardAndReceiveStatus: midAutumn,
      nationalDayFinalRewardAndReceiveStatus: nationalDay,
      midAutumnPropRewardAndReceiveStatus: rows.slice(0, MID_AUTUMN.finds.length),
      nationalDayPropRewardAndReceiveStatus: rows.slice(MID_AUTUMN.finds.length),
    };
  });

  // Single finds and final rewards share these messages but use different fields: `optId` names a
  // find, `moduleId` a collection.
  const claim = { request: buildProto.DkhSignInReceiveAwardReq, reply: buildProto.DkhSignInReceiveAwardResp };
  kit.onPlayer(CmdCode.DKH_SIGN_IN_GET_PROP_REWARD, claim, ({ player, request, reply }) =>
    reply({ ...request, awards: finds.claim(player, request.optId) }),
  );
  // Both commands get the same handler, because `moduleId` alone tells which final reward is
  // meant.
  for (const command of [CmdCode.DKH_SIGN_IN_GET_FESTIVAL_FINAL_REWARD, CmdCode.DKH_SIGN_IN_GET_FINAL_REWARD])
    kit.onPlayer(command, claim, ({ player, request, reply }) =>
      reply({ ...request, awards: finals.claim(player, request.moduleId) }),
    );

  // Trades leaves for one find and one treat. An unknown box or too few leaves gives a result
  // code, and nothing has been taken by then.
  function open(player: Player, type: number): { resCode: number; awards?: Award[] } {
    const box = BOXES[type];
    if (!box) return { resCode: BoxResult.NO_SUCH_BOX };
    if (player.wallet.count(LEAF.id) < box.cost) return { resCode: BoxResult.TOO_FEW_LEAVES };
    // Must be worked out before the awards are given, while the new find is still missing. With
    // the mooncake and the lantern found, box 1 gives the osmanthus or the pomelo. Once the
    // festival is complete the list is empty and the pick falls back to all four, so boxes stay
    // open to buyers as duplicates.
    const missing = box.festival.finds.filter(find => !hasFound(player, find));
    const awards = [oneOf(dice.pick(missing.length > 0 ? missing : box.festival.finds)), dice.pick(box.treats)];
    player.wallet.take(leaves(box.cost));
    player.wallet.give(...awards);
    return { resCode: BoxResult.DONE, awards };
  }
  const exchange = { request: buildProto.DkhSignInExchangeGiftReq, reply: buildProto.DkhSignInExchangeGiftResp };
  kit.onPlayer(CmdCode.DKH_SIGN_IN_EXCHANGE_GIFT, exchange, ({ player, request, reply }) =>
    reply(open(player, request.giftType)),
  );

  kit.cue('find everything of both festivals', player => {
    player.wallet.give(...ALL_FINDS.map(oneOf));
    player.pushBackpack();
  });
  // Leaves for a box count as something to take, so the dot can stay lit after the rewards are
  // claimed.
  return (player: Player) => finds.isDue(player) || finals.isDue(player) || canOpen(player);
}
