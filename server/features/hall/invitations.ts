/*
 * Keeps a book for each player of the points and beans that his invited players bring, and answers
 * the client's invitation pages from it. Binding a code writes the inviter into the newcomer's
 * book and an empty total into the inviter's. What an invited player brings today is worked out
 * afresh from the tally whenever it is asked for, and joins the books when the day ends. There it
 * is added twice: to the total of that invited player, which measures his cap, and to the balance
 * that the player can spend. Exchanging points and collecting beans lower the balance alone.
 */
import { HIGHEST_LEVEL_TO_BIND, InviteeStatus, Yield } from '@game/common/data/invitations';
import { type Award, PropId, score } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { buildProto, CmdCode, type GetRadPacketReq } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { qrPicture } from '../../core/qrPicture';
import { feature, Refusal } from '../../feature';

const MADE_UP_INVITEES = 3;
const RECORDS_KEPT = 50;
/** An invitation code is a player's id. The player centre copies it with its server's letter. */
const INVITATION = /^\s*(?:[A-Z]\.)?\d{1,9}\s*$/;
/** The award for a player who binds an invitation. */
const WELCOME = score(5000);
/** What one invited player can bring in a day, and in all. */
const DAILY = { points: 60, score: 1000 };
/**
 * At the full daily amounts, both caps are reached after 50 days: 50 × 60 points are 3000, and 50
 * × 1000 beans are 50,000.
 */
const CAP = { points: 3000, score: 50_000 };
/**
 * A price must be above zero, because the exchange takes a missing or zero price for a gift that
 * does not exist.
 */
export const GIFTS = [
  { itemId: PropId.LOCK, needPoints: 30 },
  { itemId: PropId.FREEZE, needPoints: 30 },
  { itemId: PropId.LAMP, needPoints: 50 },
  { itemId: PropId.BRASS_MISSILE, needPoints: 500 },
];
const RULES = [
  `1. 不超过${HIGHEST_LEVEL_TO_BIND}级的好友绑定您的邀请码，即为邀请成功。`,
  '2. 好友在渔场每游玩1分钟，您得1积分；好友开炮，您得幸运豆。',
  '3. 好友的贡献每日0点到账，每位好友的贡献有上限。',
  '4. 兑换的礼品与领取的幸运豆通过邮件发放。',
].join('<br/>');

/**
 * A pair of amounts, used for the caps, the totals and the balance. `Yield.POINTS` and
 * `Yield.BEANS` further down are values of the import and have nothing to do with this shape.
 */
type Yield = typeof CAP;

/**
 * The inherited `points` and `score` are what the player can still spend or collect, so they may
 * be lower than the sum of the totals in `invitees`.
 */
interface Invitations extends Yield {
  /**
   * Set once, by the first code that he binds. It is tested for being truthy, so an id of 0 would
   * count as not bound.
   */
  inviter?: number;
  /** The day on which the player bound his inviter's code. */
  boundOn?: number;
  /** What each invited player has brought, by his user id. */
  invitees: Record<number, Yield>;
  /**
   * The newest exchange comes first.
   */
  records: { itemId: number; points: number; exchangeTime: string }[];
}

/**
 * A player's invitation code is his id. Players who bind it bring him points and beans by their play. On the day after
 * he has sent an invitation, a few made-up players come, too.
 */
export const invitations = feature('invitations', kit => {
  const { onPlayer, when, world } = kit;
  const { accounts, company, post, tally } = world;
  const bookOf = kit.state((): Invitations => ({ points: 0, score: 0, invitees: {}, records: [] }));

  // Gives the day's yield before any limit; `inviteesOf` applies those. An id without an account
  // gets its amounts from the dice. For a real player, each minute is a point and each full 1000
  // beans staked are one bean, so stakes of 750,400 bring 750.
  function todaysYield(id: number): Yield {
    const [player, dice] = [accounts.withId(id), company.dice(`invitee ${id}`)];
    if (!player) return { points: dice.integer(0, DAILY.points), score: dice.integer(0, DAILY.score) };
    return { points: tally.minutes(player, 'day'), score: Math.floor(tally.count(player, 'day', 'stakes') / 1000) };
  }

  // The same made-up player may be drawn again on a later day. `??=` then leaves his total as it
  // is; a plain assignment would set it back to zero and open his cap anew.
  function addMadeUp(player: Player): void {
    for (const { userId } of company.some(`invitees ${player.id}`, MADE_UP_INVITEES, 0))
      bookOf(player).invitees[userId] ??= { points: 0, score: 0 };
  }

  // Lists the invited players with their totals and with what today adds to them. `total` is the
  // very object from the book and not a copy, and the end of the day relies on that when it writes
  // the new sums into it.
  function inviteesOf(player: Player) {
    return Object.entries(bookOf(player).invitees).map(([key, total]) => {
      const [id, played] = [Number(key), todaysYield(Number(key))];
      // The smallest of three numbers counts: what was played, the daily limit, and what is left
      // up to the cap. With 90 minutes played and a total of 2970 points, that is min(90, 60, 30)
      // = 30. A total thus stops exactly at its cap, and the rest never falls below zero.
      const capped = (what: keyof Yield) => Math.min(played[what], DAILY[what], CAP[what] - total[what]);
      return {
        id,
        nickname: company.find(id)?.nickname,
        total,
        today: { points: capped('points'), score: capped('score') },
      };
    });
  }

  // Returns the reason for a refusal, or undefined if the code can be bound. Both views must ask
  // here first, because `bind` checks nothing itself.
  function refusalToBind(player: Player, id: number): string | undefined {
    const inviter = accounts.withId(id);
    if (bookOf(player).inviter) return '您已绑定过邀请码';
    if (player.level > HIGHEST_LEVEL_TO_BIND) return '您的等级已超过绑定上限';
    if (!company.find(id)) return '邀请码不存在';
    // The inviter may be somebody without an account, and then there is no book in which to look
    // for the opposite bond.
    if (id === player.id || (inviter && bookOf(inviter).inviter === player.id)) return '不能绑定自己或自己邀请的好友';
    return undefined;
  }

  /** Binds the player to his inviter. `pay` hands the welcome over as the caller's view tells it. */
  function bind(player: Player, id: number, pay: (welcome: Award) => void): void {
    Object.assign(bookOf(player), { inviter: id, boundOn: world.today() });
    const inviter = accounts.withId(id);
    // A made-up inviter has no account, so nobody's list grows, but the newcomer is bound and
    // welcomed all the same.
    if (inviter) bookOf(inviter).invitees[player.id] = { points: 0, score: 0 };
    pay(WELCOME);
  }

  when('configure', config => (config.feature_share = 1));
  // Settles first and adds the made-up players afterwards, so that they bring nothing for the day
  // that is just ending. `today` is fixed before the sums change, so the growing total cannot cut
  // the amount that goes to the balance.
  when('dayEnds', () => {
    for (const player of accounts.players) {
      for (const { total, today } of inviteesOf(player))
        for (const sum of [total, bookOf(player)])
          Object.assign(sum, { points: sum.points + today.points, score: sum.score + today.score });
      if (tally.count(player, 'day', 'sharing.invitations') > 0) addMadeUp(player);
    }
  });
  kit.scenario('invitations', {
    about: 'Points and beans wait, and 900001 is a code to bind',
    // 200 points are enough for each of the gifts at 30 and 50 but not for the one at 500, so an
    // exchange can be seen to succeed and to fail.
    arrange(player) {
      addMadeUp(player);
      Object.assign(bookOf(player), { points: 200, score: 1500 });
    },
  });
  kit.web('/index.php/Api/Generalize/getQrcode', ({ field }) => qrPicture(`邀请码 ${Number(field('uid'))}`));

  // Only waiting beans light the red point. Points that could be exchanged do not.
  onPlayer(CmdCode.PROMOTION_RED_POINT, { reply: buildProto.PromotionRedPointResp }, ({ player, reply }) =>
    reply({ show: Number(bookOf(player).score > 0) }),
  );

  onPlayer(CmdCode.PROMOTION_PAGE, { reply: buildProto.PromotionPageResp }, ({ player, reply }) => {
    // -1 tells the client that no inviter is bound.
    const { inviter = -1, ...book } = bookOf(player);
    reply({
      ...book,
      inviter,
      inviterName: company.find(inviter)?.nickname,
      myCode: player.id,
      inviteCount: inviteesOf(player).length,
      todayGifts: GIFTS,
      giftTips:
        '分享邀请码给好友，他们游玩就为您带来<div fontcolor=#d9342b>积分</div>与<div fontcolor=#d9342b>幸运豆</div>。',
      inviteDesc: RULES,
      maxBeBindLevel: HIGHEST_LEVEL_TO_BIND,
    });
  });

  const bindMessages = { request: buildProto.PromBindInviterReq, reply: buildProto.PromBindInviterResp };
  onPlayer(CmdCode.PROMOTION_BIND_INVITER, bindMessages, ({ player, request: { inviterId }, reply }) => {
    // In this view a refusal is an ordinary reply with its reason, while the view of gift codes
    // throws it.
    const reason = refusalToBind(player, inviterId);
    if (reason) return reply({ reason });
    bind(player, inviterId, welcome =>
      post.send(player, {
        title: '邀请礼品',
        content: ['您已绑定好友的邀请码，这是送给您的见面礼。'],
        awards: [welcome],
      }),
    );
    reply({ success: 1, inviterId });
  });

  // The view of gift codes also takes an invitation. It hears of the award by a command of its own.
  const typedMessages = {
    request: buildProto.GetRadPacketReq,
    reply: buildProto.GetRadPacketResp,
    // Takes one to nine digits with or without a server's letter: `A.900001` and `900001` fit, a
    // code with other letters does not.
    only: ({ radPacketCoding }: GetRadPacketReq) => INVITATION.test(radPacketCoding),
  };
  onPlayer(CmdCode.EXCHANGE_CODE, typedMessages, ({ player, request, reply }) => {
    // Drops the letter, the dot and the blanks, so `A.900001` becomes 900001. The pattern has let
    // through a single run of digits, so no two numbers can be joined here.
    const inviterId = Number(request.radPacketCoding.replace(/\D/g, ''));
    const reason = refusalToBind(player, inviterId);
    if (reason) throw new Refusal(reason);
    bind(player, inviterId, welcome => player.wallet.give(welcome));
    // `bind` has paid by now, so the push and the reply both show the balance with the welcome in
    // it.
    player.push(CmdCode.USERINVITEDSCORECMD, buildProto.UserInvitedResp, { score: player.wallet.score });
    reply({ score: player.wallet.score });
  });

  const exchangeMessages = { request: buildProto.PromExchangeReq, reply: buildProto.PromExchangeResp };
  onPlayer(CmdCode.PROMOTION_EXCHANGE, exchangeMessages, ({ player, request: { itemId }, reply }) => {
    // An item that is not on the list has no price. The test below catches this case together with
    // a balance that is too low, and picks the text by whether there was a price.
    const [book, points] = [bookOf(player), GIFTS.find(gift => gift.itemId === itemId)?.needPoints];
    if (!points || book.points < points) return reply({ reason: points ? '积分不足' : '没有这件礼品' });
    book.points -= points;
    book.records = [{ itemId, points, exchangeTime: dateTimeText(world.clock.now()) }, ...book.records].slice(
      0,
      RECORDS_KEPT,
    );
    post.send(player, {
      title: '邀请礼品',
      content: ['您用邀请积分兑换的礼品到了。'],
      awards: [{ id: itemId, count: 1 }],
    });
    reply({ success: 1 });
  });

  onPlayer(CmdCode.PROMOTION_EXCHANGE_GET_INCOME, { reply: buildProto.PromGetScoreResp }, ({ player, reply }) => {
    const book = bookOf(player);
    // The -1 marks the failure, since the same field carries the collected beans on success.
    if (book.score === 0) return reply({ score: -1, reason: '暂无可领取的幸运豆' });
    post.send(player, { title: '邀请奖励', content: ['好友为您带来了幸运豆。'], awards: [score(book.score)] });
    reply({ score: book.score });
    // Must come last, because the letter and the reply above still read the amount. Nothing is
    // awaited in between, so a second request finds the balance already empty.
    book.score = 0;
  });

  const todayMessages = { request: buildProto.TodayInviteInfoReq, reply: buildProto.TodayInviteInfoResp };
  // The `score` of a row holds points or beans, as the request asks, and the total and the ranking
  // follow the same choice. `inviteCount` leaves out ids without an account, so it counts only
  // real players who bound their code today.
  onPlayer(CmdCode.PROMOTION_TODAY_INVITE, todayMessages, ({ player, request: { reqType }, reply }) => {
    const invitees = inviteesOf(player);
    const rows = invitees.map(({ nickname, today }) => ({
      nickname,
      score: reqType === Yield.POINTS ? today.points : today.score,
    }));
    reply({
      inviteCount: invitees
        .flatMap(({ id }) => accounts.withId(id) ?? [])
        .filter(it => bookOf(it).boundOn === world.today()).length,
      totalScore: rows.reduce((sum, row) => sum + row.score, 0),
      tips: '今日的贡献在0点到账',
      rankList: rows.sort((a, b) => b.score - a.score).map((row, index) => ({ ...row, rank: index + 1 })),
    });
  });

  // The limits are compared with `===`, which works because `inviteesOf` lets a total reach its
  // cap but not pass it. When both are reached, the two values are added up. A made-up player has
  // no session, so he appears online once his points of the day exceed 30, half the daily limit.
  onPlayer(CmdCode.PROMOTION_CONT_RANK, { reply: buildProto.AllInviteRankResp }, ({ player, reply }) =>
    reply({
      tips: `每位好友最多贡献${CAP.points}积分`,
      rankItemList: inviteesOf(player).map(({ id, nickname, total, today }) => ({
        nickname,
        totalPoints: total.points,
        totalScore: total.score,
        scoreLimit: (total.points === CAP.points ? Yield.POINTS : 0) + (total.score === CAP.score ? Yield.BEANS : 0),
        status: (company.isMadeUp(id) ? today.points > DAILY.points / 2 : accounts.withId(id)?.session)
          ? InviteeStatus.ONLINE
          : InviteeStatus.OFFLINE,
      })),
    }),
  );

  onPlayer(CmdCode.PROMOTION_EXCHANGE_HIST, { reply: buildProto.ExchangeRecordResp }, ({ player, reply }) =>
    reply({ exchangeList: bookOf(player).records }),
  );
});
