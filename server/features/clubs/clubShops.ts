/*
 * Lets players spend what their purse in the club holds: contribution in the mall, tickets on
 * gifts. The mall's stock is shared by a club and counted per day, while the purse and the history
 * of exchanges belong to the player. Tickets can also come from the chairman, whose gifts are
 * bounded twice, by what a member may receive in a week and by what the chairman may give. The
 * handlers check everything first and change purses and counters afterwards, so a refused request
 * leaves them as they were.
 */
import { Outcome, Project } from '@game/common/data/clubs';
import { PropId } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { buildProto, CmdCode, type LabourUnionExchangeRecord } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { ACTIVITY_PER_TICKET, type Club } from './clubs/Club';
import { pageOf } from './clubs/replies';
import { feature, type Kit, Refusal } from '../../feature';

/** The goods of the mall: the full price in contribution, and a club's stock for a day. */
export const GOODS = [
  { propId: PropId.LOCK, price: 10, stock: 50 },
  { propId: PropId.FREEZE, price: 10, stock: 50 },
  { propId: PropId.QUICK_BULLET, price: 10, stock: 30 },
  { propId: PropId.LAMP, price: 10, stock: 30 },
  { propId: PropId.DIAMOND, price: 10, stock: 20 },
  { propId: PropId.ADVANCED_LAMP, price: 200, stock: 10 },
  { propId: PropId.LUCKY_CHEST, price: 300, stock: 1 },
  { propId: PropId.BRASS_MISSILE, price: 100, stock: 2 },
];
/**
 * Rows kept for each player. A further exchange pushes out the oldest row.
 */
const RECORDS_KEPT = 50;

/** The gifts, priced in contribution tickets. */
export const GIFTS = [
  { gid: 1, itemId: PropId.SCORE, itemCount: 5000, price: 50 },
  { gid: 2, itemId: PropId.LOCK, itemCount: 5, price: 15 },
  { gid: 3, itemId: PropId.LAMP, itemCount: 3, price: 15 },
  { gid: 4, itemId: PropId.DIAMOND, itemCount: 10, price: 40 },
  { gid: 5, itemId: PropId.LUCKY_CHEST, itemCount: 1, price: 150 },
];
/**
 * Both are limits for a week. The chairman's grows with the club: at level 4 it is 300 × 4 = 1200
 * tickets.
 */
const GIVING = { perMember: 200, perClubLevel: 300 };

/** Where a club's two currencies are spent: contribution in the mall, contribution tickets on gifts. */
export const clubShops = feature('clubShops', kit => {
  kit.when('configure', config => (config.feature_clubInCome = 1));
  declareMall(kit);
  declareIncome(kit);
});

function declareMall({ onPlayer, shared, state, world }: Kit): void {
  const { clubs } = world;
  // Counts pieces sold, not pieces left, so a good that nobody has bought today needs no entry.
  // The one record serves all clubs, hence the club's id in each key.
  const soldToday = shared((): Partial<Record<string, number>> => ({}), { per: 'day' });
  const bookOf = state(() => ({ rows: [] as LabourUnionExchangeRecord[] }));

  // Both the page and the exchange take their goods from here, so a player pays the price he was
  // shown unless the club's mall value has changed in between.
  function shelfOf(player: Player) {
    const club = clubs.require(player);
    if (club.levelOf(Project.MALL) === 0) throw new Refusal('贡献度商城尚未开启');
    return GOODS.map(({ propId, price, stock }) => {
      const key = `${club.record.id} ${propId}`;
      const propCount = stock - (soldToday()[key] ?? 0);
      // The mall's value is the price in tenths: with a value of 8, a good priced 300 costs 300 ×
      // 8 / 10 = 240.
      return { key, propId, propCount, price: (price * club.valueOf(Project.MALL)) / 10 };
    });
  }

  onPlayer(CmdCode.LABOUR_UNION_MALL_PAGE, { reply: buildProto.LabourUnionMallPageResp }, ({ player, reply }) =>
    reply({ contribution: clubs.purseOf(player.id).contribution, propList: shelfOf(player) }),
  );

  const exchange = { request: buildProto.LabourUnionExchangeReq, reply: buildProto.LabourUnionExchangeResp };
  onPlayer(CmdCode.LABOUR_UNION_EXCHANGE, exchange, ({ player, request: { propId, count }, reply }) => {
    const [good, purse] = [shelfOf(player).find(each => each.propId === propId), clubs.purseOf(player.id)];
    // The reply itself can only tell of a lack of contribution, so other reasons are refusals.
    if (!good || count !== 1) throw new Refusal('没有这个商品');
    if (good.propCount === 0) throw new Refusal('该商品今日已兑完');
    // A lack of contribution is an ordinary reply with the unchanged balance, so that the client
    // can show it.
    if (purse.contribution < good.price) return reply({ result: Outcome.REFUSED, contribution: purse.contribution });
    purse.contribution -= good.price;
    // The key comes from the shelf row, so the sale counts against the stock of this player's club
    // and nobody else's. Since an exchange is for exactly one piece, the stock reaches 0 without
    // skipping it, which the test for sold-out goods relies on.
    soldToday()[good.key] = (soldToday()[good.key] ?? 0) + 1;
    player.wallet.give({ id: propId, count });
    const row = { exchangeTime: dateTimeText(world.clock.now()), propId, propCount: count, cost: good.price };
    // New rows go in front, so the history pages run from the newest to the oldest.
    bookOf(player).rows = [row, ...bookOf(player).rows].slice(0, RECORDS_KEPT);
    reply({ result: Outcome.DONE, contribution: purse.contribution });
    player.pushBackpack();
  });

  const history = {
    request: buildProto.LabourUnionExchangeHistoryReq,
    reply: buildProto.LabourUnionExchangeHistoryResp,
  };
  onPlayer(CmdCode.LABOUR_UNION_EXCHANGE_HIST, history, ({ player, request, reply }) => {
    const [exchangeList, total] = pageOf(bookOf(player).rows, request.index);
    reply({ exchangeList, total });
  });
}

function declareIncome({ onPlayer, world: { accounts, clubs, post, tally } }: Kit): void {
  // What the chairman may still give this week: at level 4, after giving 500, it is 1200 - 500 =
  // 700. Any other member gets -1, the same value the income page sends to a player without a
  // club.
  const quotaOf = (player: Player, club: Club) =>
    club.record.chairmanId === player.id
      ? GIVING.perClubLevel * club.level - tally.count(player, 'week', 'club.ticketsGiven')
      : -1;

  onPlayer(CmdCode.LABOUR_UNION_INCOME_PAGE, { reply: buildProto.LabourUnionIncomePage }, ({ player, reply }) => {
    const club = clubs.of(player.id);
    reply({
      balance: clubs.purseOf(player.id).tickets,
      weekCanUse: club ? quotaOf(player, club) : -1,
      goodList: GIFTS,
      memList: club?.roster.slice(0, 3).map(({ avatar, nickname, week }) => ({ avatar, nickname, activities: week })),
      weekRule: [
        `1. 会长每周可打赏的贡献券为俱乐部等级×${GIVING.perClubLevel}，每周一0点重置。`,
        `2. 每位成员每周最多获赏${GIVING.perMember}张。`,
      ].join('\n'),
      playRule: [
        `1. 每获得${ACTIVITY_PER_TICKET}点活跃度，即得1张贡献券。`,
        '2. 会长可向活跃的成员打赏贡献券。',
        '3. 贡献券可兑换礼品，更换俱乐部后依然保留。',
      ].join('\n'),
      giveMinCount: 1,
    });
  });

  const exchange = {
    request: buildProto.LabourUnionIncomeExchangeReq,
    reply: buildProto.LabourUnionIncomeExchangeResp,
  };
  onPlayer(CmdCode.LABOUR_UNION_INCOME_EXCHANGE, exchange, ({ player, request: { gid, exCount }, reply }) => {
    const [gift, purse] = [GIFTS.find(each => each.gid === gid), clubs.purseOf(player.id)];
    // An unknown gift and a count below 1 share one refusal.
    if (!gift || exCount < 1) throw new Refusal('请输入数量');
    if (gift.price * exCount > purse.tickets) throw new Refusal('剩余可用贡献券不足~');
    // Price and contents grow alike with the count: three times gift 2 costs 45 tickets and gives
    // 15 locks.
    purse.tickets -= gift.price * exCount;
    const award = { id: gift.itemId, count: gift.itemCount * exCount };
    player.wallet.give(award);
    reply({ awards: [award] });
  });

  const list = {
    request: buildProto.LabourUnionIncomeMoreMemberReq,
    reply: buildProto.LabourUnionIncomeMoreMemberResp,
  };
  /** The members as each player's first page ranked them, since their activity changes while he scrolls. */
  const rankings = new WeakMap<Player, readonly number[]>();
  onPlayer(CmdCode.LABOUR_UNION_INCOME_MORE_MEMBERS, list, ({ player, request, reply }) => {
    const { roster } = clubs.require(player);
    // Asking for the first page drops the remembered order and takes a new one. Later pages keep
    // it, so a member whose activity rises in the meantime is neither shown twice nor passed over.
    // A later page with nothing remembered falls back on the present roster.
    const known = request.page > 1 ? rankings.get(player) : undefined;
    const ranking = known ?? roster.map(({ userId }) => userId);
    rankings.set(player, ranking);
    // Only the order is remembered, while the figures are read afresh from the roster. Members who
    // have left drop out and the ranks below them move up. Newcomers appear once the first page is
    // asked for again.
    const ranked = ranking.flatMap(id => roster.find(({ userId }) => userId === id) ?? []);
    const rows = ranked.map(({ userId, nickname, week, given }, index) => ({
      memUserId: userId,
      rank: index + 1,
      nickname,
      activities: week,
      maxGiveCount: GIVING.perMember - given,
    }));
    const [memList, total] = pageOf(rows, request.page);
    reply({ memList, lastPage: Number(request.page >= total) });
  });

  const giving = { request: buildProto.LabourUnionIncomeGiveReq, reply: buildProto.LabourUnionIncomeGiveResp };
  onPlayer(CmdCode.LABOUR_UNION_INCOME_GIVE, giving, ({ player, request: { memUserId, giveCount }, reply }) => {
    // Giving starts from the club this player leads, and the member is then looked up in that same
    // club. The chairman cannot give to himself.
    const club = clubs.ledBy(player);
    const member = club.memberWith(memUserId);
    if (!member || memUserId === player.id) throw new Refusal('无法打赏该玩家');
    if (giveCount < 1) throw new Refusal('请输入数量');
    // A member who already has 150 this week can get 50 more. A gift of 60 would make 210 and is
    // refused whole, not cut down to fit.
    if (member.given + giveCount > GIVING.perMember) throw new Refusal('该玩家本周可打赏数量已达上限');
    if (giveCount > quotaOf(player, club)) throw new Refusal('本周可打赏的贡献券不足');
    // Three books change together: the member's weekly sum, his purse and the chairman's tally.
    // The first and the last feed the two limits above, so leaving one out would lift that limit.
    member.given += giveCount;
    clubs.purseOf(memUserId).tickets += giveCount;
    tally.add(player, 'club.ticketsGiven', giveCount);
    club.note(memUserId, `获会长打赏${giveCount}张贡献券`);
    const content = [`会长打赏了您${giveCount}张贡献券，可在俱乐部的“收益”中兑换礼品。`];
    const receiver = accounts.withId(memUserId);
    // The mail is only a notice. A member without an account here has already been credited and
    // simply gets none.
    if (receiver) post.send(receiver, { title: '贡献券打赏', content });
    reply({ memUserId, leftGiveCount: GIVING.perMember - member.given });
  });
}
