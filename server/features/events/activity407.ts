/*
 * Runs a monthly pass with three tracks, each following one measure of the tally and paying one
 * free and two paid columns. PAGES is turned into one `pass` per track, and `pageOf` picks the
 * track for both viewing and claiming. A separate list of daily tasks pays its own awards and
 * shows its exp to the player as activity. Nothing is reset by hand: the tally is read, and the
 * passes are kept, per month.
 */
import { voucherFor } from '@game/common/data/gear';
import { type Award, score } from '@game/common/data/props';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { firstDayOfMonth, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { event } from '../../families/event';
import { ADVANCED_FORM, PASS_WING } from '../../families/gearStock';
import { beansOf, brassMissiles, diamonds, freezes, locks, silverMissiles } from '../../families/goods';
import { pass } from '../../families/pass';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/** A `crown` is the free award of a track's last row. */
const PAGES: { name: string; measure: Measure; rows: number; step: number; crown?: Award }[] = [
  { name: '登录', measure: 'loginDays', rows: 14, step: 1 },
  { name: '签到', measure: 'signIn.days', rows: 21, step: 1, crown: voucherFor(PASS_WING, EVENT_WING_DAYS) },
  { name: '活跃', measure: 'activity407.exp', rows: 30, step: 50, crown: voucherFor(ADVANCED_FORM.advanceId) },
];

/** The prices of the two paid columns, in tickets. */
const PRICES = { plus: 180, vip: 480 };

/** As many of the goods as are worth so many beans. */
const worth = (beans: number, goods: typeof diamonds) => goods(Math.round(beans / beansOf([goods(1)])));

/** The game pass: three tracks that begin afresh each month. */
export const activity407 = event({ type: 407, name: '通行证', runs: 'always', side: 'left' }, kit => {
  const { world } = kit;
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [score(200)], exp: 50 },
      { name: '捕获100条鱼', measure: 'catches', need: 100, awards: [score(500)], exp: 25 },
      { name: '开炮2000次', measure: 'shots', need: 2000, awards: [score(500)], exp: 25 },
      { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [diamonds(2)], exp: 50 },
    ],
  });

  // Pack ids are built from track and column: 40711 and 40712 for the first track, 40721 and 40722
  // for the second, 40731 and 40732 for the third. Moving an entry of PAGES therefore changes its
  // pack ids as well as its client type.
  const pages = PAGES.map(({ name, measure, rows, step, crown }, index) => {
    const progress = (player: Player) => world.tally.count(player, 'month', measure);
    const packOf = (line: number, title: string, price: number) => ({
      id: 40_700 + 10 * (index + 1) + line,
      name: `${name}通行证·${title}`,
      price,
      awards: [score(200 * price)],
    });
    /**
     * What a row of a paid column is worth in beans. The whole column returns 1.3 times its price, and its pack another
     * 0.2 times.
     */
    const shareOf = (price: number) => 1000 * Math.round((1.3 * price) / rows);
    // With 14 rows, 1.3 × 180 / 14 is 16.7, which rounds to 17 and so to 17,000 beans a row; the
    // 480 column gets 45,000. The rounding moves the real return slightly off 1.3.
    const [plusShare, vipShare] = [shareOf(PRICES.plus), shareOf(PRICES.vip)];
    // Free rows cycle by `row % 4`: row 1 gives score, 2 locks, 3 freezes and 4 diamonds, unless
    // it is the last row and has a crown. With a step of 50, progress 49 makes the exp -1 and
    // earns no row, while 50 makes it 0 and earns row 1.
    const track = pass(kit, {
      key: measure,
      per: 'month',
      levels: rows,
      expPerLevel: step,
      // A track's first level is free, but here a player must earn the first row, too.
      exp: player => progress(player) - step,
      lines: [
        { awardsAt: row => [(row === rows && crown) || [diamonds(2), score(500), locks(1), freezes(1)][row % 4]] },
        {
          awardsAt: row => [row % 2 ? score(plusShare) : worth(plusShare, diamonds)],
          pack: packOf(1, '精英', PRICES.plus),
        },
        {
          awardsAt(row) {
            // Tested before odd and even, so rows 7, 14, 21 and 28 give silver missiles either
            // way.
            if (row % 7 === 0) return [worth(vipShare, silverMissiles)];
            return [row % 2 ? score(vipShare) : worth(vipShare, brassMissiles)];
          },
          pack: packOf(2, '典藏', PRICES.vip),
        },
      ],
    });
    return { ...track, progress, step };
  });

  // Client types start at 1, so 0 or 4 finds no entry and is refused before a handler can use it.
  function pageOf(type: number) {
    if (!pages[type - 1]) throw new Refusal(Refusal.INVALID);
    return pages[type - 1];
  }

  const flagsOf = kit.dots([...pages.map(({ isDue }) => isDue), chores.isDue]);
  kit.page(CmdCode.GAME_TOKEN_MAIN_PAGE, buildProto.GameTokenMainPageResp, player => ({ rpList: flagsOf(player) }));
  kit.page(CmdCode.GAME_TOKEN_ACTIVE_TASK_INFO, buildProto.GameTokenTaskInfoResp, player => ({
    tasks: chores.rows(player).map(task => ({ tasks: task, active: task.exp })),
  }));

  const taskMessages = { request: buildProto.GameTokenTaskAwardReq, reply: buildProto.GameTokenTaskAwardResp };
  kit.onPlayer(CmdCode.GAME_TOKEN_ACTIVE_TASK_AWARD, taskMessages, ({ player, request, reply }) =>
    reply({ awards: chores.claim(player, request.taskId) }),
  );

  const claimMessages = { request: buildProto.GameTokenPageAwardReq, reply: buildProto.GameTokenPageAwardResp };
  kit.onPlayer(CmdCode.GAME_TOKEN_PAGE_AWARD, claimMessages, ({ player, request, reply }) =>
    reply({ awards: pageOf(request.type).claim(player) }),
  );

  const pageMessages = { request: buildProto.GameTokenSecondPageReq, reply: buildProto.GameTokenSecondPageResp };
  kit.onPlayer(CmdCode.GAME_TOKEN_SECOND_PAGE, pageMessages, ({ player, request: { type }, reply }) => {
    const page = pageOf(type);
    const [{ lb1State, lb2State, awardInfo }, [plus, vip]] = [page.info(player), page.packs(player)];
    // The first of a month plus 31 days falls in the next month whatever the length: 1 April leads
    // to 2 May, which is then taken back to 1 May. Counting from today could skip a month, since
    // 31 January plus 31 days is in March.
    const nextMonth = firstDayOfMonth(firstDayOfMonth(world.today()) + 31);
    reply({
      type,
      leftTime: Math.floor((startOfDay(nextMonth) - world.clock.now()) / 1000),
      schedule: page.progress(player),
      jyState: lb1State,
      jyLibao: plus.id,
      dcState: lb2State,
      dcLibao: vip.id,
      awards: awardInfo.map(row => ({
        index: row.level,
        need: row.level * page.step,
        fa: row.lb0awards,
        fs: row.lb0state,
        sa: row.lb1awards,
        ss: row.lb1state,
        ta: row.lb2awards,
        ts: row.lb2state,
      })),
    });
  });
});
