import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { diamonds, freezes, lamps, lasers, locks } from '../../families/goods';
import { isOfferedTickets } from '../../families/prices';
import { feature, Refusal } from '../../feature';

const DAYS = 14;

const PACKS = [
  { id: 45101, name: '启蒙经验礼包', price: 30, exp: 600, awards: [score(30_000), locks(5), freezes(5)] },
  { id: 45102, name: '进阶经验礼包', price: 60, exp: 1500, awards: [score(60_000), lamps(5), diamonds(10)] },
  { id: 45103, name: '精英经验礼包', price: 120, exp: 3600, awards: [score(120_000), lasers(5), diamonds(30)] },
];

/** The first level with this icon. The page opens by itself at level 6, and before level 5 there are icons enough. */
const FIRST_LEVEL = 5;

/** Packs that help a newcomer through the first levels, once each. The event is over when all are bought. */
export const activity451 = feature('activity451', kit => {
  const { mall } = kit.world;
  const isLeft = (player: Player, { id }: (typeof PACKS)[number]) => mall.left(player, `${id}`) > 0;
  const occasion = kit.activity({
    type: 451,
    name: '新手经验礼包',
    side: 'right',
    runs: ({ record }) => ({ firstDay: record.joinedDay, days: DAYS }),
    // The packs are sold by a command of their own, which takes only tickets.
    isFor: player =>
      player.level >= FIRST_LEVEL && PACKS.some(pack => isLeft(player, pack)) && isOfferedTickets(kit.world, player),
    scenario: { age: 2, level: 6, vip: 0, score: 200_000, tickets: 500 },
  });

  for (const { id, exp, ...pack } of PACKS)
    kit.offer({
      ...pack,
      cid: `${id}`,
      limit: { times: 1, per: 'life' },
      during: occasion,
      hasOwnCommand: true,
      onBought: player => player.gainExperience(exp),
    });

  // After the last purchase the page still has to show that nothing is left.
  kit.onPlayer(CmdCode.NEWBIE_EXP_LIBAO_PAGE, { reply: buildProto.NewbieExpLibaoPage }, ({ player, reply }) => {
    if (PACKS.some(pack => isLeft(player, pack))) occasion.check(player);
    reply({
      libaos: PACKS.map(pack => {
        const isOnSale = isLeft(player, pack);
        return { libaoId: pack.id, exp: pack.exp, desc: isOnSale ? '立即购买' : '已购买', state: isOnSale ? 1 : 2 };
      }),
    });
  });
  kit.onPlayer(
    CmdCode.NEWBIE_EXP_LIBAO_BUY,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request, reply }) => {
      const pack: (typeof PACKS)[number] | undefined = PACKS[request.param];
      if (!pack) throw new Refusal('商品不存在');
      reply({ awards: mall.sell(player, `${pack.id}`, 1), i1: pack.exp });
    },
  );
});
