import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { levelForRoom, ModuleId } from '@game/common/data/rooms';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { dateOf, firstDayOfWeek } from '../../calendar/days';
import { awardName } from '../../families/awards';
import { powerOf } from '../../families/power';
import { type Prizes, rank, sendPrize, tiersOf } from '../../families/rank';
import { feature, type Kit, Refusal } from '../../feature';
import { turnedAway } from '../../room/RoomRules';
import { VETERAN } from '../../scenarios/Scenario';

const [cards, houseCards, diamonds, locks, freezes] = [
  PropId.MATCH_CARD,
  PropId.HOUSE_CARD,
  PropId.DIAMOND,
  PropId.LOCK,
  PropId.FREEZE,
].map(amountOf);

const ROOM = {
  typeId: 5,
  serverId: 501,
  name: '竞技场',
  moduleId: ModuleId.ROOM_MATCH,
  minScore: 0,
  multiples: [100],
  expRate: 1,
};
const BULLETS = 800;
/** What a high combat power adds to an attempt; the first that is passed counts. */
const POWER_BONUSES = [
  { power: 8000, addBullet: 80 },
  { power: 5000, addBullet: 40 },
];
const POINTS_PER_WORTH = 2;
const ATTEMPTS_A_DAY = 5;
/** A shot costs beans here as anywhere, so an attempt begins with enough for a lean stretch. */
const LEAST_SCORE = 20_000;
const UNLOCK_PRICE = cards(2);
const ENTRY_PRICE = cards(1);
const Button = { start: 0, barred: 1, resume: 3100 };
const UNLOCKED = 2;
const NOT_RANKED = -1;

const THRESHOLDS = [
  { integral: 300, award: locks(2) },
  { integral: 700, award: freezes(2) },
  { integral: 1200, award: houseCards(1) },
  { integral: 1700, award: cards(1) },
  { integral: 2200, award: diamonds(30) },
];
const DAY_PRIZES: Prizes = [
  [1, score(200_000), cards(3)],
  [2, score(100_000), cards(2)],
  [3, score(50_000), cards(1)],
  [10, score(20_000)],
  [30, score(5000)],
];
const WEEK_PRIZES: Prizes = [
  [1, score(1_000_000), diamonds(200)],
  [2, score(500_000), diamonds(100)],
  [3, score(300_000), diamonds(50)],
  [10, score(100_000)],
];

const section = (title: string, rows: Record<string, string>) => ({
  title,
  row: Object.entries(rows).map(([name, text]) => ({ name, content: [text] })),
});

const README = [
  section('如何参赛', {
    次数: `每天可挑战${ATTEMPTS_A_DAY}次，0点重置。`,
    费用: `每天首次免费，之后每次消耗${awardName(ENTRY_PRICE)}。`,
  }),
  section('积分加成', { VIP: '每级VIP加成2%。', 等级: '每5级加成1%。', 勤奋: '当天每多挑战一次，加成3%。' }),
  section('比赛规则', {
    子弹: `每局${BULLETS}发，打完即结算。开炮照常消耗、赢得幸运豆。`,
    积分: `捕获的鱼每1倍得${POINTS_PER_WORTH}分。`,
    中断: '中途离开不影响成绩，可随时继续。',
  }),
  section('奖励发放', {
    阶段奖励: '积分达标后立即放入背包。',
    排行奖励: '按单局最高分排名，每日、每周结算后由邮件发放。',
  }),
];

interface Attempt {
  bullets: number;
  points: number;
  /** How many of the thresholds are paid. */
  taken: number;
  /** The bonus of its bullets, until he has been told of it. */
  untold?: (typeof POWER_BONUSES)[number];
}

const prizeText = (prizes: Prizes) =>
  JSON.stringify(
    Object.fromEntries(
      tiersOf(prizes).map(({ first, last, awards }) => [
        first === last ? `第${first}名` : `第${first}-${last}名`,
        awards.map(awardName).join('\n'),
      ]),
    ),
  );

function dayText(day: number): string {
  const { month, date } = dateOf(day);
  return `${month}月${date}日`;
}

/** The best single score of each day and each week. */
function declareBoards(kit: Kit, attemptsOf: (player: Player) => number) {
  const { onPlayer, when, state, world } = kit;
  const thisWeek = () => firstDayOfWeek(world.today());
  const todayOf = state(() => ({ best: 0 }), { key: 'best', per: 'day' });
  /** By the week's first day. */
  const weeksOf = state((): Record<number, number> => ({}), { key: 'weeks' });
  const days = rank(kit, {
    key: 'day',
    measure: it => todayOf(it).best,
    rivals: { count: 29, best: 2900, least: 900 },
  });
  const weeks = rank(kit, {
    key: 'week',
    measure: (player, week) => weeksOf(player)[week] ?? 0,
    rivals: { count: 12, best: 3600, least: 3000 },
    period: thisWeek,
  });

  function dayBoard(player: Player) {
    const { top, own } = days(player);
    const { nickname: name, vip } = player.record;
    const items = top.map(row => {
      const real = world.accounts.withId(row.userId);
      const count = real ? attemptsOf(real) : 1 + (row.value % ATTEMPTS_A_DAY);
      return { rank: row.rank, vip: row.vip, name: row.nickname, highestScore: row.value, count };
    });
    return {
      rank: own?.rank ?? NOT_RANKED,
      name,
      vip,
      count: attemptsOf(player),
      highestScore: todayOf(player).best,
      items,
    };
  }

  function champion(player: Player, week: number) {
    const [{ nickname, value, vip }] = weeks(player, week).top;
    return { name: nickname, score: value, vip, beginDate: dayText(week), endDate: dayText(week + 6) };
  }

  function note(player: Player, mark: number): void {
    todayOf(player).best = Math.max(todayOf(player).best, mark);
    weeksOf(player)[thisWeek()] = Math.max(weeksOf(player)[thisWeek()] ?? 0, mark);
  }

  when('dayEnds', () => {
    for (const player of world.accounts.players) {
      if (todayOf(player).best) sendPrize(world, player, '竞技场日榜', days(player).own?.rank, DAY_PRIZES);
    }
  });
  when('weekEnds', () => {
    for (const player of world.accounts.players) {
      if (weeksOf(player)[thisWeek()]) sendPrize(world, player, '竞技场周榜', weeks(player).own?.rank, WEEK_PRIZES);
    }
  });

  onPlayer(
    CmdCode.LOGIN_ARENA_QUERY_UPPER_BOARD,
    { reply: buildProto.LoginServerArenaQueryBoardUpperResp },
    ({ player, reply }) => reply({ flag: true, weektop: champion(player, thisWeek()), dayrank: dayBoard(player) }),
  );
  onPlayer(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, { reply: buildProto.LoginServerArenaRank }, ({ player, reply }) =>
    reply(dayBoard(player)),
  );
  onPlayer(CmdCode.LOGIN_SERVER_ARENA_WEEK_RANK, { reply: buildProto.LoginServerArenaRankWeek }, ({ player, reply }) =>
    reply({ items: range(0, 7).map(ago => champion(player, thisWeek() - 7 * ago)) }),
  );

  return { dayBoard, note };
}

/** An attempt is so many bullets in a room of its own. It waits for a player who leaves, and is settled at the last one. */
export const arena = feature('arena', kit => {
  const { onPlayer, onSeat, when, state, world } = kit;
  const careerOf = state((): { isUnlocked: boolean; lastScore: number; attempt?: Attempt } => ({
    isUnlocked: false,
    lastScore: 0,
  }));
  const todayOf = state(() => ({ attempts: 0 }), { key: 'attempts', per: 'day' });
  const attemptsOf = (player: Player) => todayOf(player).attempts;
  const { dayBoard, note } = declareBoards(kit, attemptsOf);

  const attemptsLeft = (player: Player) => ATTEMPTS_A_DAY - attemptsOf(player);
  const priceOf = (player: Player): Award[] => (attemptsOf(player) === 0 ? [] : [ENTRY_PRICE]);
  const priceText = (player: Player) => priceOf(player).map(awardName).join('') || '首次免费';
  const canUnlock = ({ wallet }: Player) => wallet.count(UNLOCK_PRICE.id) >= UNLOCK_PRICE.count;

  const room = world.rooms.open({
    ...ROOM,
    admit(player) {
      if (!careerOf(player).attempt) throw turnedAway('本次挑战已结束');
    },
    load: ({ player, isRobot }, shot) => (shot.isBarred ||= !isRobot && !careerOf(player).attempt?.bullets),
    shotReply: ({ player }) => ({ bulletCount: careerOf(player).attempt?.bullets }),
    settle({ player }, haul) {
      const { attempt } = careerOf(player);
      if (!attempt) return;
      for (const { fish } of haul.fish) attempt.points += POINTS_PER_WORTH * fish.species.worth;
      haul.reply.integral = attempt.points;
    },
  });

  const attemptAt = (player: Player) =>
    world.rooms.seatOf(player)?.room.kind === room ? careerOf(player).attempt : undefined;

  const prizesOf = ({ taken }: Attempt) =>
    THRESHOLDS.map(({ integral, award }, index) => ({
      integral,
      itmeId: award.id,
      count: award.count,
      isTake: Number(index < taken),
    }));

  /** Pays the lowest threshold that is due, and names it. */
  function takePrize(player: Player, attempt: Attempt): number | undefined {
    const next = THRESHOLDS.at(attempt.taken);
    if (!next || attempt.points < next.integral) return undefined;
    attempt.taken++;
    player.wallet.give(next.award);
    player.pushBackpack();
    return next.integral;
  }

  function signUp(player: Player): Attempt {
    const level = levelForRoom(room);
    if (player.level < level) throw new Refusal(`竞技场需要达到${level}级才能进入`);
    if (!careerOf(player).isUnlocked) throw new Refusal('请先解锁竞技场');
    if (attemptsLeft(player) === 0) throw new Refusal('今日挑战次数已用完');
    if (player.wallet.score < LEAST_SCORE) throw new Refusal(`进入竞技场需要携带${LEAST_SCORE}幸运豆`);
    player.wallet.take(...priceOf(player));
    player.pushBackpack();
    todayOf(player).attempts++;
    const bonus = POWER_BONUSES.find(({ power }) => powerOf(world, player) > power);
    return { bullets: BULLETS + (bonus?.addBullet ?? 0), points: 0, taken: 0, untold: bonus };
  }

  function finish(player: Player, attempt: Attempt): void {
    while (takePrize(player, attempt));
    const bonus = {
      vipadd: 2 * player.record.vip,
      leveladd: Math.floor(player.level / 5),
      inoutadd: 3 * Math.max(0, attemptsOf(player) - 1),
    };
    const markscore = Math.round((attempt.points * (100 + bonus.vipadd + bonus.leveladd + bonus.inoutadd)) / 100);
    const lasthighscore = dayBoard(player).highestScore;
    Object.assign(careerOf(player), { attempt: undefined, lastScore: markscore });
    note(player, markscore);
    player.push(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport, {
      ...bonus,
      lasthighscore,
      basescore: attempt.points,
      markscore,
      rank: dayBoard(player).rank,
      nextconsume: attemptsLeft(player) > 0 ? priceText(player) : '',
    });
  }

  when('configure', (config, player) =>
    Object.assign(config, {
      feature_arena: 1,

      game_notify_arena: Number(player.level >= levelForRoom(room)),
    }),
  );
  when('login', player =>
    player.push(CmdCode.LOGIN_ARENA_FUNC_STATUS, buildProto.LoginArenaStatusResp, {
      on: careerOf(player).isUnlocked ? UNLOCKED : 0,
      weekprize: awardName(WEEK_PRIZES[0][1]),
      endmin: 24 * 60 - 1,
    }),
  );
  when('enterRoom', ({ player }) => {
    const hasFreeAttempt = careerOf(player).isUnlocked && attemptsOf(player) === 0;
    if (hasFreeAttempt) player.push(CmdCode.ARENA_LOGO_DISPLAY, buildProto.CmOneIntParamReq, {});
  });
  when('firing', ({ player }) => {
    const attempt = attemptAt(player);
    if (attempt) attempt.bullets--;
  });
  when('leaveRoom', ({ player }) => {
    const attempt = attemptAt(player);
    if (attempt?.bullets === 0) finish(player, attempt);
  });

  onPlayer(CmdCode.LOGIN_ARENA_UNLOCK_CHECK, { reply: buildProto.ArenaUnlockCheckResp }, ({ player, reply }) => {
    const price = `[fontColor=#d2521b]${awardName(UNLOCK_PRICE)}[/c]`;
    const advice = canUnlock(player) ? '一次解锁，永久有效' : '参赛卡不足，可在比赛或商城中获得';
    reply({ flag: Number(canUnlock(player)), tip: `解锁竞技场需要${price}[br/]${advice}` });
  });

  onPlayer(CmdCode.LOGIN_ARENA_UNLOCK, {}, ({ player, reply }) => {
    if (careerOf(player).isUnlocked) return reply();
    if (!canUnlock(player)) throw new Refusal('解锁竞技场所需物品不足', ErrorCode.ARENA_UNLOCK_ITEM_LOW);
    player.wallet.take(UNLOCK_PRICE);
    careerOf(player).isUnlocked = true;
    player.pushBackpack();
    reply();
  });

  onPlayer(
    CmdCode.LOGIN_ARENA_QUERY_BOARD,
    { reply: buildProto.LoginServerArenaQueryBoardResp },
    ({ player, reply }) => {
      const { attempt, lastScore } = careerOf(player);
      reply({
        dayrank: dayBoard(player),
        lastscore: lastScore,
        button: attempt ? Button.resume : attemptsLeft(player) > 0 ? Button.start : Button.barred,
        remaincount: attemptsLeft(player),
        consume: attempt ? '已报名' : priceText(player),
        weekprize: prizeText(WEEK_PRIZES),
        dayprize: prizeText(DAY_PRIZES),
      });
    },
  );

  onPlayer(CmdCode.LOGIN_SERVER_ARENA_README, { reply: buildProto.ArenaReadme }, ({ reply }) =>
    reply({ items: README }),
  );

  onPlayer(CmdCode.LOGIN_ARENA_SIGN, { reply: buildProto.LoginServerArenaSignUpResp }, ({ player, reply }) => {
    careerOf(player).attempt ??= signUp(player);
    reply({ serverId: room.serverId });
  });

  onSeat(CmdCode.GAMESERVER_ARENAPRIZE, { reply: buildProto.GameServerArenaPrizeResp }, ({ player, reply }) => {
    const attempt = attemptAt(player);
    if (!attempt) return;
    reply({ arenaPrize: prizesOf(attempt), bullet: attempt.bullets, integral: attempt.points, ...attempt.untold });
    attempt.untold = undefined;
  });

  // Clients claim every threshold again with each catch, so having nothing due is no refusal.
  onSeat(
    CmdCode.GAMESERVER_ARENATAKE_PRIZE,
    { reply: buildProto.GameServerArenaTakePrizeResp },
    ({ player, reply }) => {
      const attempt = attemptAt(player);
      const integral = attempt && takePrize(player, attempt);
      reply(integral ? { result: 1, integral, arenaPrize: prizesOf(attempt) } : { result: 0 });
    },
  );

  function attemptForCue(player: Player): Attempt {
    const attempt = attemptAt(player);
    if (!attempt) throw new Refusal('Begin an attempt in the arena first');
    return attempt;
  }

  kit.scenario('arenaLocked', { ...VETERAN, about: 'The arena is still to be unlocked', props: [cards(3)] });
  kit.scenario('arena', {
    ...VETERAN,
    about: 'The arena is unlocked, and the day’s free attempt waits',
    props: [cards(3)],
    arrange: player => (careerOf(player).isUnlocked = true),
  });
  kit.cue('score 500 arena points', player => (attemptForCue(player).points += 500));
  kit.cue(
    'leave few arena bullets',
    (player, bullets = 10) => (attemptForCue(player).bullets = Math.max(1, Math.floor(bullets))),
    'how many',
  );
});
