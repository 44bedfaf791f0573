/*
 * Each of the first four rooms drops its own material, and players compose materials into props at
 * fixed costs. The offers go to a shared `exchange`, which keeps the daily purchases and does the
 * trade; the page only works out from its rows and the wallet how many pieces can be made now.
 */
import { amountOf, type Award, PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/activity233';
import { buildProto, CmdCode } from '@game/common/proto';
import { MOST_AT_ONCE } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { exchange } from '../../families/exchange';
import { Refusal } from '../../feature';

/** One material for each of the four rooms. */
const MATERIALS = [props.SHELL.id, props.CORAL.id, props.PEARL.id, props.AMPHORA.id];
/**
 * These follow the order of `MATERIALS`, which is also the order of the rooms that drop them.
 */
const [shells, corals, pearls, amphorae] = MATERIALS.map(amountOf);
/**
 * Stands in the reply for a limit of `Infinity`.
 */
const UNLIMITED = -1;

/**
 * The offer bears the id of the prop it makes, so the client's `itemId` finds it directly. Without
 * `limit` it has no daily bound.
 */
const compose = (id: number, cost: readonly Award[], limit?: number) => ({
  id,
  cost,
  awards: [{ id, count: 1 }],
  limit,
});
const TARGETS = [
  compose(PropId.LOCK, [shells(2)]),
  compose(PropId.LAMP, [shells(3), corals(2)], 5),
  compose(PropId.BRASS_MISSILE, [corals(20), pearls(15)], 2),
  compose(PropId.SILVER_MISSILE, [corals(30), pearls(30), amphorae(20)], 1),
];

/** The collection: each room drops a material, and materials are composed into props. */
export const activity233 = event(
  {
    type: 233,
    name: '收集大战',
    side: 'right',
    centre: true,
    scenario: { props: [shells(40), corals(12), pearls(3)] },
  },
  kit => {
    const workshop = exchange(kit, { per: 'day', offers: TARGETS, extra: ({ record }) => record.vip });
    kit.dots([workshop.isDue]);

    // The index pairs material and room: shells fall in the first of `ROOM_KINDS`, amphorae in the
    // fourth.
    MATERIALS.forEach((id, room) =>
      kit.drop({ rooms: [ROOM_KINDS[room].serverId], chance: byWorth(0.015), awards: [{ id, count: 1 }] }),
    );

    kit.page(CmdCode.COLLECT_PAGE, buildProto.CollectMainPage, player => ({
      tips: '合成次数每日0点重置，VIP可获得额外次数',
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      playRule:
        '1. 每个渔场掉落一种材料，鱼越大越容易掉落。<br/>2. 集齐材料即可合成道具。<br/>3. VIP每高1级，每日可多合成1次。',
      leftItemList: MATERIALS.map((itemId, room) => ({
        itemId,
        itemCount: player.wallet.count(itemId),
        gameRoom: 10 ** (room + 1),
      })),
      composeList: workshop.rows(player).map(({ id: itemId, cost, limit = Infinity, bought }) => {
        // Without a limit this stays `Infinity` whatever was bought, so it never bounds the
        // minimum below.
        const left = limit - bought;
        const materialList = cost.map(({ id, count }) => ({
          itemId: id,
          needCount: count,
          getCount: player.wallet.count(id),
        }));
        // The scarcest material decides. A brass missile needs 20 corals and 15 pearls: 45 corals
        // cover 2 and 29 pearls cover 1, so one can be made.
        const covered = materialList.map(need => Math.floor(need.getCount / need.needCount));
        const canComposeCount = Math.min(MOST_AT_ONCE, left, ...covered);
        return {
          itemId,
          materialList,
          canComposeCount,
          leftComposeCount: left === Infinity ? UNLIMITED : left,
        };
      }),
    }));

    const messages = { request: buildProto.CollectComposeReq, reply: buildProto.CollectComposeResp };
    kit.onPlayer(CmdCode.COLLECT_COMPOSE, messages, ({ player, request: { itemId, composeCount }, reply }) => {
      // Zero and negative counts are refused before the exchange sees them.
      if (composeCount < 1) throw new Refusal(Refusal.INVALID);
      workshop.trade(player, itemId, composeCount);
      reply({ success: 1, itemId, composeCount });
    });
  },
);
