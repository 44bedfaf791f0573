import { amountOf, PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/activity233';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { MOST_AT_ONCE, multiplied } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { Refusal } from '../../feature';

/** One for each of the four rooms. */
const MATERIALS = [props.SHELL.id, props.CORAL.id, props.PEARL.id, props.AMPHORA.id];
const [shells, corals, pearls, amphorae] = MATERIALS.map(amountOf);
const UNLIMITED = -1;

/** A day's `limit` grows by one with each VIP level. */
const TARGETS = [
  { itemId: PropId.LOCK, needs: [shells(2)], limit: Infinity },
  { itemId: PropId.LAMP, needs: [shells(3), corals(2)], limit: 5 },
  { itemId: PropId.BRASS_MISSILE, needs: [corals(20), pearls(15)], limit: 2 },
  { itemId: PropId.SILVER_MISSILE, needs: [corals(30), pearls(30), amphorae(20)], limit: 1 },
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
    const madeBy = kit.state((): Record<number, number> => ({}), { per: 'day' });
    const leftOf = (player: Player, { itemId, limit }: (typeof TARGETS)[number]) =>
      limit + player.record.vip - (madeBy(player)[itemId] ?? 0);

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
      composeList: TARGETS.map(target => {
        const left = leftOf(player, target);
        const materialList = target.needs.map(({ id, count }) => ({
          itemId: id,
          needCount: count,
          getCount: player.wallet.count(id),
        }));
        const covered = materialList.map(need => Math.floor(need.getCount / need.needCount));
        const canComposeCount = Math.min(MOST_AT_ONCE, left, ...covered);
        return {
          itemId: target.itemId,
          materialList,
          canComposeCount,
          leftComposeCount: left === Infinity ? UNLIMITED : left,
        };
      }),
    }));

    const messages = { request: buildProto.CollectComposeReq, reply: buildProto.CollectComposeResp };
    kit.onPlayer(CmdCode.COLLECT_COMPOSE, messages, ({ player, request: { itemId, composeCount }, reply }) => {
      const target = TARGETS.find(each => each.itemId === itemId);
      if (!target || composeCount < 1) throw new Refusal(Refusal.INVALID);
      if (composeCount > leftOf(player, target)) throw new Refusal('该物品已达次数上限');
      player.wallet.take(...multiplied(target.needs, composeCount));
      player.wallet.give({ id: itemId, count: composeCount });
      madeBy(player)[itemId] = (madeBy(player)[itemId] ?? 0) + composeCount;
      reply({ success: 1, itemId, composeCount });
    });
  },
);
