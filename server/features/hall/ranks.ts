/*
 * Ranks the players on a set of boards, shows them in two views and mails the prizes at the end of
 * the day. A table describes the boards, and each gets standings of its own that take a player's
 * points from the tally through `pointsOf`. The views find a board by different numbers, but they
 * share the standings, the daily bows and the function that makes a bow. So a bow made in one view
 * is also spent in the other.
 */
import { amountOf, awardsToText, PropId, score } from '@game/common/data/props';
import { Worship } from '@game/common/data/ranks';
import { HOUR_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import type { TallyFilter } from '../../calendar/Tally';
import type { Field } from '../../company/Company';
import { dayProgress } from '../../families/contest';
import type { Prizes } from '../../families/rank';
import { prizeAt, rank, sendPrizes } from '../../families/rank';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * A board is handed to the tally as its own filter, which is how `kinds` narrows what is counted.
 */
interface Board extends TallyFilter {
  name: string;
  about: string;
  /**
   * Also names the standings and marks the bows, so no two boards may have the same measure.
   */
  measure: Measure;
  /** The points for each unit that is counted. */
  worth?: number;
  /** The board counts a player's whole life, and lists him only on days on which he plays. */
  isLasting?: boolean;
  rivals: Field;
  /** The board's numbers in the graded view and in the older one. It is shown where it has one. */
  rankId?: number;
  rankType?: number;
}

/**
 * `best` and `least` are in the unit of the board. For the time spent at sea that is milliseconds,
 * from six hours down to ten minutes.
 */
const field = (best: number, least: number): Field => ({ count: 30, best, least });
const SKILL_PROPS = [PropId.LOCK, PropId.FREEZE, PropId.LAMP];

const BOARDS: Board[] = [
  {
    name: '豪气榜',
    about: '每充值1元得10分',
    measure: 'money',
    worth: 10,
    rivals: field(20_000, 60),
    rankId: 1,
    rankType: 4,
  },
  {
    name: '捕鱼榜',
    about: '按捕鱼赢得的幸运豆排名',
    measure: 'winnings',
    rivals: field(30_000_000, 40_000),
    rankId: 2,
    rankType: 0,
  },
  {
    name: '道具榜',
    about: '每使用1个锁定、定屏或神灯得10分',
    measure: 'spent',
    kinds: SKILL_PROPS,
    worth: 10,
    rivals: field(1500, 30),
    rankId: 3,
    rankType: 5,
  },
  { name: '炮弹榜', about: '按开炮消耗的幸运豆排名', measure: 'stakes', rivals: field(32_000_000, 40_000), rankId: 4 },
  {
    name: '战力榜',
    about: '按战力排名，限当日登录者',
    measure: 'power.value',
    isLasting: true,
    rivals: field(60_000, 800),
    rankId: 5,
  },
  {
    name: '贵族榜',
    about: '按累计荣耀勋章排名，限当日登录者',
    measure: 'noble.medals',
    isLasting: true,
    rivals: field(5000, 20),
    rankId: 6,
  },
  {
    name: '在线榜',
    about: '按在渔场的时长排名',
    measure: 'playedMs',
    rivals: field(6 * HOUR_MS, HOUR_MS / 6),
    rankType: 2,
  },
  { name: '人气榜', about: '按收到的赞排名', measure: 'ranks.praised', rivals: field(40, 1), rankType: 3 },
];

const diamonds = amountOf(PropId.DIAMOND);
const PRIZES: Prizes = [
  [1, score(20_000), diamonds(20)],
  [3, score(10_000), diamonds(10)],
  [10, score(3000)],
];
const BOWS_A_DAY = 3;
const BOW_AWARD = score(200);

/** The hall's daily boards, in both of their views. Praise and worship are one and the same bow. */
export const ranks = feature('ranks', kit => {
  const { onPlayer, when, world } = kit;
  const viewOf = kit.state(() => ({ version: 2 }));
  const bowsOf = kit.state((): string[] => [], { key: 'bows', per: 'day' });

  // Gives the points that a player had on the day, for today or for the day before. An ordinary
  // board counts that day alone. A lasting one counts the whole life, and gives 0 for a day
  // without a login.
  function pointsOf(player: Player, board: Board, day: number): number {
    const { measure, worth = 1, isLasting } = board;
    const isPast = day < world.today();
    const { tally } = world;
    // `countBefore` is not told which day is meant, so an earlier day than yesterday would get
    // yesterday's count.
    const onDay = (what: Measure, filter?: TallyFilter) =>
      isPast ? tally.countBefore(player, 'day', what, filter) : tally.count(player, 'day', what, filter);
    if (!isLasting) return worth * onDay(measure, board);
    if (onDay('loginDays') === 0) return 0;
    // Takes off what has come in since that day ended. With 500 in all and 40 of them from today,
    // yesterday's value is 460.
    const sinceThen = isPast ? tally.count(player, 'day', measure, board) : 0;
    return worth * (tally.count(player, 'life', measure, board) - sinceThen);
  }

  const boards = BOARDS.map(board => ({
    ...board,
    standings: rank(kit, {
      key: board.measure,
      rivals: board.rivals,
      isLasting: board.isLasting,
      measure: (player, day) => pointsOf(player, board, day),
      progress: () => dayProgress(world),
    }),
  }));

  // A board that is missing from a view has no number there and so matches nothing. The numbers
  // are compared and not tested for being truthy, because 0 is a board of the older view.
  function boardWith(key: 'rankId' | 'rankType', value: number) {
    const board = boards.find(each => each[key] === value);
    if (!board) throw new Refusal('该排行榜暂未开放');
    return board;
  }

  // A bow already made is looked for first, so it still shows as done when the day's bows are used
  // up. The mark holds the board as well as the player, so he can be honoured once on each board.
  function worshipOf(player: Player, board: Board, userId: number): number {
    if (bowsOf(player).includes(`${board.measure} ${userId}`)) return Worship.DONE;
    return userId !== player.id && bowsOf(player).length < BOWS_A_DAY ? Worship.YES : Worship.NO;
  }

  // Checks everything before it changes anything. The number of bows is tested on its own, since
  // `worshipOf` answers the same for a player without bows left and for one who picks himself, and
  // the two get different texts.
  function bow(player: Player, board: (typeof boards)[number], userId: number): void {
    const isListed = board.standings(player).top.some(row => row.userId === userId);
    if (bowsOf(player).length >= BOWS_A_DAY) throw new Refusal('今日的次数已用完');
    if (!isListed || worshipOf(player, board, userId) !== Worship.YES) throw new Refusal('无法对该玩家操作');
    // Must be written just as `worshipOf` looks it up, or the same bow could be repeated.
    bowsOf(player).push(`${board.measure} ${userId}`);
    player.wallet.give(BOW_AWARD);
    world.tally.add(player, 'ranks.bows');
    // A made-up rival has no account, so nobody's praise grows, but the bow is spent and rewarded
    // all the same. The praise of a real player feeds the board of popularity.
    const honoured = world.accounts.withId(userId);
    if (honoured) world.tally.add(honoured, 'ranks.praised');
  }

  when('configure', config => {
    for (const name of ['tuhao', 'buyu', 'daoju', 'buttle', 'zaixian', 'meiri'])
      config[`feature_paihangbang_${name}`] = 1;
    config.rank_everyday_praise = 1;
  });

  when('dayEnds', () => {
    // The boards of both views pay, since some buttons lead to the older one.
    for (const { name, standings } of boards) sendPrizes(world, name, standings().top, PRIZES);
  });

  kit.scenario('ranks', { ...VETERAN, about: 'Play, and watch the own row rise' });
  kit.scenario('olderRanks', {
    ...VETERAN,
    about: 'The boards with praise',
    // Version 2 is what a player has without this.
    arrange: player => (viewOf(player).version = 1),
  });

  onPlayer(CmdCode.HALL_RANK_V2_VERSION, { reply: buildProto.HallRankV2TypeResp }, ({ player, reply }) =>
    reply(viewOf(player)),
  );

  const pageMessages = { request: buildProto.HallRankV2PageReq, reply: buildProto.HallRankV2PageResp };
  onPlayer(CmdCode.HALL_RANK_V2_PAGE, pageMessages, ({ player, request: { rankId, dayType }, reply }) => {
    // Here 0 asks for today, and any other number for yesterday.
    const [board, day] = [boardWith('rankId', rankId), world.today() - Number(dayType !== 0)];
    const { top, own } = board.standings(player, day);
    // A player without a row of his own is shown at place 0, without points or awards.
    const [place, { nickname }] = [own?.rank ?? 0, player.record];
    reply({
      rankId,
      showMoBai: 1,
      playRule: [
        `1. ${board.name}：${board.about}。`,
        '2. 每日0点结算，前10名的奖励通过邮件发放。',
        `3. 每天可膜拜${BOWS_A_DAY}次，每次都有幸运豆奖励。`,
      ].join('\n'),
      rank1Awards: prizeAt(1, PRIZES),
      myRank: { rank: place, nickname, points: own?.value, awards: own && prizeAt(place, PRIZES) },
      rankList: top.map(row => ({
        rankItem: { ...row, points: row.value, awards: prizeAt(row.rank, PRIZES) },
        userId: row.userId,
        status: worshipOf(player, board, row.userId),
      })),
    });
  });

  const worshipMessages = { request: buildProto.HallRankV2MoBaiReq, reply: buildProto.HallRankV2MoBaiResp };
  onPlayer(CmdCode.HALL_RANK_V2_MO_BAI, worshipMessages, ({ player, request, reply }) => {
    bow(player, boardWith('rankId', request.rankId), request.userId);
    reply({ awards: [BOW_AWARD] });
  });

  const showMessages = { request: buildProto.LoginServerRankReq, reply: buildProto.LoginServerRankResp };
  onPlayer(CmdCode.USERINFO_RANK_SHOW, showMessages, ({ player, request: { rankType, rankDay }, reply }) => {
    const board = boardWith('rankType', rankType);
    // The older view has it the other way round: 0 asks for yesterday, and any other number for
    // today.
    const { top, own } = board.standings(player, world.today() - Number(rankDay === 0));
    // This view counts places from 0, so the first is 0, and -1 stands for a player outside the
    // list: with 30 rows, an own rank of 31 becomes -1. `thumbUpCount` changes its meaning with
    // the day: for today it is the bows left to give, for yesterday the praise received. In a row,
    // a `thumbUp` of -1 marks the player himself or somebody he has already praised.
    reply({
      myRank: own && own.rank <= top.length ? own.rank - 1 : -1,
      myName: player.record.nickname,
      myCount: own?.value,
      awards: own && awardsToText(prizeAt(own.rank, PRIZES)),
      thumbUpCount: rankDay
        ? BOWS_A_DAY - bowsOf(player).length
        : world.tally.countBefore(player, 'day', 'ranks.praised'),
      ranks: top.map(row => ({
        rank: row.rank - 1,
        nickName: row.nickname,
        count: row.value,
        awards: awardsToText(prizeAt(row.rank, PRIZES)),
        thumbUp: row.userId === player.id || worshipOf(player, board, row.userId) === Worship.DONE ? -1 : 0,
        userid: row.userId,
      })),
    });
  });

  const praiseMessages = { request: buildProto.LoginServerRankReq, reply: buildProto.LoginServerRankThumbupResp };
  onPlayer(CmdCode.USERINFO_RANK_THUMB_UP, praiseMessages, ({ player, request, reply }) => {
    // Pays the award before the reply reads the balance.
    bow(player, boardWith('rankType', request.rankType), request.userID);
    reply({ score: player.wallet.score });
  });
});
