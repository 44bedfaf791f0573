/*
 * Keeps each player's assistants: until which day they are hired, at what level, which one is on
 * show, and a fund that grows with catches. The message handlers change this one state, and the
 * other plays read it through the returned object. Hire and level are separate: a level adds its
 * bonus only while the hire lasts, which rateOf checks and levelOf does not. Days hired beyond the
 * league's end are turned back into writs.
 */
import { Assistant, HIRE_DAYS } from '@game/common/data/league';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { valueOfHaul } from '../../../room/Haul';
import { writs } from './goods';

/**
 * Ids must run from 1 without gaps, since the state gets one hire per row and hireOf reads entry
 * id - 1. The dollar signs go out unfilled, beside the numbers from levelInfo.
 */
const ROSTER = [
  { assistantId: Assistant.SUPPLY, name: '小师妹', desc: '挑战的补给经验提升$，并开启每日馈赠。' },
  { assistantId: Assistant.MERIT, name: '大师姐', desc: '战功提升$。<br/>捕鱼时积攒基金，上限{$}幸运豆。' },
  { assistantId: Assistant.TRIALS, name: '剑仙师兄', desc: '完成试炼获得的试炼积分提升$。' },
];
const TITLES = ['初入仙门', '崭露头角', '炉火纯青', '出神入化', '登峰造极'];
export const MAX_LEVEL = TITLES.length;

const HIRE_COST = 3;
const DAY_SECONDS = 86_400;
/** The share of a catch's worth that goes to the fund. */
const FUND_SHARE = 0.005;

const rateAt = (level: number) => level / 10;
const fundLimitAt = (level: number) => 20_000 * level;
/**
 * Charged at the present level: 2, 4, 6 and 8 writs, so 20 in all from level 1 to 5.
 */
const upgradeCostAt = (level: number) => 2 * level;

/**
 * Level 2 gives '0.2;40000', the rate and the fund's limit. Past the highest level it returns
 * undefined, so an assistant at level 5 has no next level on the page.
 */
function levelInfo(desc: string, level: number) {
  if (level > MAX_LEVEL) return undefined;
  return { name: TITLES[level - 1], assistantLevel: level, desc, awards: `${rateAt(level)};${fundLimitAt(level)}` };
}

export type Staff = ReturnType<typeof assistants>;

export function assistants(kit: EventKit, rule: string) {
  // A hire's until is the first day it no longer covers, so the hire is over once until equals
  // today. The fund keeps its fractions here and is rounded down where it is read.
  const staffOf = kit.state(
    () => ({ onShow: Assistant.SUPPLY, fund: 0, hires: ROSTER.map(() => ({ level: 1, from: 0, until: 0 })) }),
    { key: 'assistants' },
  );

  function hireOf(player: Player, id: Assistant) {
    const hire = staffOf(player).hires[id - 1];
    if (!hire) throw new Refusal('助理不存在');
    return hire;
  }

  const daysLeft = (player: Player, id: Assistant) => Math.max(0, hireOf(player, id).until - kit.world.today());
  const levelOf = (player: Player, id: Assistant) => hireOf(player, id).level;

  kit.page(CmdCode.XXLS_ASSISTANT_PAGE, buildProto.LeagueAssistantPage, player => ({
    rule,
    assistantList: ROSTER.map(({ assistantId, name, desc }) => {
      const { level, from, until } = hireOf(player, assistantId);
      return {
        assistantId,
        name,
        curAssistantLevel: level,
        maxLevel: MAX_LEVEL,
        itemId: props.WRIT.id,
        have: player.wallet.count(props.WRIT.id),
        hireCost: HIRE_COST,
        upgradeCost: upgradeCostAt(level),
        leftHireDays: daysLeft(player, assistantId),
        totalHireDays: until - from,
        onShow: staffOf(player).onShow === assistantId,
        curLevelInfo: levelInfo(desc, level),
        nextLevelInfo: levelInfo(desc, level + 1),
        jijin: Math.floor(staffOf(player).fund),
      };
    }),
  }));

  const hiring = { request: buildProto.LeagueHireReq, reply: buildProto.LeagueHireResp };
  kit.onPlayer(CmdCode.XXLS_ASSISTANT_HIRE, hiring, ({ player, request, reply }) => {
    const [hire, today] = [hireOf(player, request.assistantId), kit.world.today()];
    // The days hired are set against the time left, fractions included. With half a day left an
    // idle assistant can still be hired, as 0 is not above 0.5, but not a second time. The check
    // comes before the charge, so this refusal costs nothing.
    if (hire.until - today > kit.occasion.secondsLeft(player) / DAY_SECONDS) throw new Refusal('已雇佣至联赛结束');
    player.wallet.take(writs(HIRE_COST));
    // A lapsed hire starts afresh today. A running one keeps its from and gains days at its end,
    // so the page's total spans both hires.
    if (hire.until <= today) hire.from = hire.until = today;
    hire.until += HIRE_DAYS;
    reply(request);
  });

  const upgrading = { request: buildProto.LeagueAssistantLevelUpReq, reply: buildProto.LeagueAssistantLevelUpResp };
  kit.onPlayer(CmdCode.XXLS_ASSISTANT_UPGRADE, upgrading, ({ player, request, reply }) => {
    const hire = hireOf(player, request.assistantId);
    if (hire.level === MAX_LEVEL) throw new Refusal('助理已满级');
    // On the last day no level is sold: levels end with the league, but the writs serve in the next one.
    if (kit.occasion.isLastDay(player)) throw new Refusal('联赛今日结束，等级将清零');
    // The cost depends on the level, so it is taken before the level rises. The assistant need not
    // be hired at the time.
    player.wallet.take(writs(upgradeCostAt(hire.level)));
    hire.level++;
    reply(request);
  });

  const showing = { request: buildProto.LeagueAssistantToggleReq, reply: buildProto.LeagueAssistantToggleResp };
  kit.onPlayer(CmdCode.XXLS_ASSISTANT_TOGGLE, showing, ({ player, request, reply }) => {
    // Called only for its refusal of an unknown id, before that id is stored.
    hireOf(player, request.assistantId);
    staffOf(player).onShow = request.assistantId;
    reply(request);
  });

  kit.when('caught', ({ player }, haul) => {
    if (!haul.isCredited || !kit.occasion.isOpen(player) || daysLeft(player, Assistant.MERIT) === 0) return;
    const staff = staffOf(player);
    // A catch valued at 1,000 adds 5. At level 1 the fund stops at 20,000, and anything above that
    // is lost.
    staff.fund = Math.min(staff.fund + valueOfHaul(haul) * FUND_SHARE, fundLimitAt(levelOf(player, Assistant.MERIT)));
  });

  // An assistant is hired for days. Those that the league no longer has are paid back at its end.
  mailLeftovers(kit, undefined, player => {
    const tomorrow = kit.world.today() + 1;
    const { hires } = staffOf(player);
    // Today counts as used: on day 100 a hire with until at 107 has 6 unused days. The days of all
    // assistants are summed first, so the refund is rounded up only once.
    const unused = hires.reduce((days, { until }) => days + Math.max(0, until - tomorrow), 0);
    // Must follow the sum. With the hires cut short, a second call on the same day finds no unused
    // days and pays nothing.
    for (const hire of hires) hire.until = Math.min(hire.until, tomorrow);
    return unused > 0 ? [writs(Math.ceil((HIRE_COST * unused) / HIRE_DAYS))] : [];
  });

  return {
    daysLeft,
    levelOf,
    /** The share that the assistant adds, or 0 when he isn't hired. */
    rateOf: (player: Player, id: Assistant) => (daysLeft(player, id) > 0 ? rateAt(levelOf(player, id)) : 0),
    onShow: (player: Player) => staffOf(player).onShow,
    fundOf: (player: Player) => Math.floor(staffOf(player).fund),
    emptyFund: (player: Player) => void (staffOf(player).fund = 0),
    canHire: (player: Player) =>
      player.wallet.count(props.WRIT.id) >= HIRE_COST && ROSTER.some(it => daysLeft(player, it.assistantId) === 0),
  };
}
