/*
 * Grants free daily wishes of three kinds and offers a paid pack once a kind is used up. Wishes
 * are counted per kind in a state that lasts a day, and the page, the request and the returned
 * check share that count. A prize goes through `bestow`, so a skill already known turns into pills
 * and is announced by a separate message.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { costing } from '../../../families/prices';
import { Refusal } from '../../../feature';
import { drawTickets, pills, points, stones } from './goods';
import { bestow, PILLS_FOR_A_SKILL, SKILL_IDS } from './skills';

const PACKS_A_DAY = 3;

/**
 * A wish picks one entry of `yields`, so a repeated entry fills more places: one stone holds two
 * of the three in the first kind.
 */
const KINDS = [
  {
    qiFuType: 1,
    totalCount: 3,
    yields: [stones(1), stones(1), stones(2)],
    pack: { cid: 'DJ_31301', name: '突破礼包', ...costing(6), awards: [score(60_000), stones(3), pills(5)] },
  },
  {
    qiFuType: 2,
    totalCount: 1,
    yields: SKILL_IDS.map(id => ({ id, count: 1 })),
    pack: { cid: 'DJ_31302', name: '功法礼包', ...costing(18), awards: [score(180_000), drawTickets(9), points(200)] },
  },
  {
    qiFuType: 3,
    totalCount: 3,
    yields: [pills(3), pills(5), pills(8)],
    pack: { cid: 'DJ_31303', name: '经验礼包', ...costing(12), awards: [score(120_000), pills(50), points(60)] },
  },
];

/** Daily wishes of three kinds. A used-up kind offers its pack. The result tells whether a player has a wish left. */
export function wishes(kit: EventKit) {
  const { dice, mall } = kit.world;
  const doneBy = kit.state((): Record<number, number> => ({}), { key: 'wishes', per: 'day' });
  // A kind without an entry has not been wished for today and counts as 0.
  const doneOf = (player: Player, type: number) => doneBy(player)[type] ?? 0;
  const isLeft = (player: Player, kind: (typeof KINDS)[number]) => doneOf(player, kind.qiFuType) < kind.totalCount;

  for (const { pack } of KINDS) kit.offer({ ...pack, limit: { times: PACKS_A_DAY, per: 'day' } });

  kit.page(CmdCode.SHAN_HAI_QI_FU_PAGE, buildProto.ShanHaiQiFuPageResp, player => ({
    leftRestMinutes: Math.floor(kit.occasion.secondsToRefresh(player) / 60),
    itemList: KINDS.map(kind => {
      const { cid, name, money, awards } = kind.pack;
      // The pack appears only when the wishes of its kind are spent and the mall still has some
      // left for this player. Otherwise the offer's fields are absent from the row.
      const isOffered = !isLeft(player, kind) && mall.left(player, cid) > 0;
      const offer = isOffered ? { liBaoId: cid, liBaoName: name, price: money, awards } : {};
      return { ...kind, doneCont: doneOf(player, kind.qiFuType), ...offer };
    }),
  }));

  const messages = { request: buildProto.ShanHaiQiFuQiYuanReq, reply: buildProto.ShanHaiQiFuQiYuanResp };
  kit.onPlayer(CmdCode.SHAN_HAI_QI_FU_QIYUAN, messages, ({ player, request: { qiFuType }, reply }) => {
    // An unknown kind is refused just like a used-up one, so no count is ever written for it.
    const kind = KINDS.find(it => it.qiFuType === qiFuType);
    if (!kind || !isLeft(player, kind)) throw new Refusal('今日祈愿次数不足');
    doneBy(player)[qiFuType] = doneOf(player, qiFuType) + 1;
    const prize = dice.pick(kind.yields);
    if (bestow(player, prize)) return reply({ awards: [prize] });
    // For a surplus skill the reply stays empty and the push tells the outcome. Its entry pairs
    // the skill's id with the number of pills given in its place.
    reply({});
    const exp = [{ id: prize.id, count: PILLS_FOR_A_SKILL }];
    player.push(CmdCode.SHAN_HAI_QI_FU_CONVERT, buildProto.ShanHaiQiFuConvertResp, { exp });
  });

  return (player: Player) => KINDS.some(kind => isLeft(player, kind));
}
