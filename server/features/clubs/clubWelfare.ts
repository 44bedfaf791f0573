/*
 * Serves the club's welfare: the page listing it, daily sign-in and donations, weekly dividends,
 * project upgrades, the timing of both boss fights and the members' own fishery. The club's record
 * is the shared state. Sign-ins and donations fill its stones, funds and activity, while upgrades
 * and summons draw on what it holds. Two timers poll the clock, one to settle wars and call
 * members to a boss that has just begun, the other to warn anglers and clear the fishery at
 * closing time. The week's end pays the dividends before it resets the counts they rest on.
 */
import {
  DONATION,
  NO_NEXT,
  Outcome,
  Project,
  SummonCost,
  SUMMONS_USED_UP,
  UpgradeStatus,
  WelfareStatus,
} from '@game/common/data/clubs';
import { score } from '@game/common/data/props';
import { dateTimeText, MINUTE_MS } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode, type Draft, type LabourUnionWelfareItem } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { type Alert, WAR_ALERT, WORLD_BOSS_ALERT } from './clubs/alerts';
import type { Club } from './clubs/Club';
import { ClubRoom } from './clubs/Clubs';
import { DIVIDENDS, payDividend } from './clubs/dividends';
import { fisheryHours, isRunning, minutesUntil, nextStrikeOf, type Span, worldBossHours } from './clubs/hours';
import { crewOnline, donate } from './clubs/life';
import { planOf, PROJECTS } from './clubs/projects';
import { hasSignedIn, onDeed, pushDots } from './clubs/replies';
import type { Profile } from '../../company/Profile';
import { refusalOf } from '../../core/Refusal';
import type { World } from '../../core/World';
import { feature, type Kit, Refusal } from '../../feature';
import { turnedAway } from '../../room/RoomRules';
import type { Room } from '../../room/Room';
import type { Seat } from '../../room/Seat';

/**
 * The sign-in info spreads this object into its reply, so the keys are also names of the message's
 * fields.
 */
const SIGN_IN = { score: 2000, contribute: 10, activity: 20 };
/** A caught fish of this worth or more brings a point of activity. */
const ACTIVE_WORTH = 10;
/**
 * Spread into the boss row of the page as well as used for the price of a summons, so these keys
 * must match the message too.
 */
const SUMMON = { summonCostScore: 200_000, summonCostCrystal: 10 };
const CALL_PAUSE_MS = 60 * MINUTE_MS;
const WATCH_MS = 2000;
/**
 * Minutes before closing at which an angler is warned.
 */
const WARNING_MINUTES = [5, 3, 1];

type Row = Draft<LabourUnionWelfareItem>;

/** The rows in their order: the title, what the row is for, and when it is open. */
const WELFARE = {
  sign: ['每日签到', '每天签到可得幸运豆、贡献度和活跃度', '加入俱乐部即可'],
  fishing: ['专属渔场', '只对本俱乐部成员开放，捕鱼经验更多', '俱乐部4级开启，每4小时休渔10分钟'],
  mall: ['贡献度商城', '用贡献度兑换道具，库存每日补满', '俱乐部2级开启'],
  boss: ['圣兽之战', '会长召唤圣兽，全体成员合力挑战', '俱乐部4级开启，召唤后按所示时间开战'],
  profit: ['俱乐部红利', '按每周活跃度发放幸运豆和贡献度', '每周一0点发放'],
  chat: ['俱乐部聊天', '和俱乐部的伙伴们聊聊天', '加入俱乐部即可'],
  worldBoss: ['世界BOSS', '各俱乐部同场竞技，按伤害排名领奖', '俱乐部4级开启，每天20:00开战，最长30分钟'],
};

/** Everybody in the club's fishery, real and made up. */
function anglersOf({ rooms }: World, club: Club): Seat[] {
  // Starts from the seated players to find the rooms, because a room is known here by its kind and
  // by its party, which is the club's id.
  const real = rooms.seated.filter(
    ({ room }) => room.kind.serverId === ClubRoom.FISHERY && room.party === club.record.id,
  );
  // Two members in one room yield that room twice, and the Set keeps its seats from being counted
  // double. Empty places are undefined and are dropped. Robots stay in the list, so callers who
  // want only real players must filter them out.
  return [...new Set(real.map(({ room }) => room))].flatMap(room => room.seats).filter(seat => seat !== undefined);
}

/** What a club gives and how it grows: sign-in, donations, dividends, upgrades, summons and the fishery. */
export const clubWelfare = feature('clubWelfare', kit => {
  for (const declare of [declarePage, declareActivity, declareUpgrades, declareBosses, declareFishery]) declare(kit);
});

function declarePage({ onPlayer, world }: Kit): void {
  // The order of the tests decides the status: a project at level 0 is locked whatever its hours,
  // and a missing span means that nothing is scheduled yet. Only a waiting row carries the minutes
  // until the start.
  function roomRow(club: Club, project: number, serverId: number, openDesc: string, span?: Span): Row {
    const [now, row] = [world.clock.now(), { serverId, openDesc, needClubLevel: planOf(project).opensAt }];
    if (club.levelOf(project) === 0) return { ...row, status: WelfareStatus.LOCKED };
    if (!span) return { ...row, status: WelfareStatus.SUMMONABLE };
    if (isRunning(span, now)) return { ...row, status: WelfareStatus.OPEN };
    return { ...row, status: WelfareStatus.WAITING, leftTimeMinutes: minutesUntil(span.beginsAt, now) };
  }

  // The keys must be those of WELFARE, because the page joins the two by name. An entry without a
  // state here, such as the chat, shows its fixed texts alone.
  function statesOf(player: Player, club: Club): Partial<Record<string, Row>> {
    const [now, { war }, mall] = [world.clock.now(), club, planOf(Project.MALL)];
    const { stones } = club.record;
    // Characters 11 to 15 of the date text are its hours and minutes. Before a summons the same
    // place shows how many of the 10 stones the club has.
    const warTime = war
      ? `北京时间${dateTimeText(war.beginsAt).slice(11, 16)}开战`
      : `召唤石${stones}/${SUMMON.summonCostCrystal}`;
    return {
      sign: { redPoint: Number(!hasSignedIn(world, player)) },
      mall: {
        status: Number(club.levelOf(mall.id) > 0),
        needClubLevel: mall.opensAt,
        discountInfo: mall.describe(club.valueOf(mall.id)),
      },
      fishing: {
        ...roomRow(club, Project.FISHERY, ClubRoom.FISHERY, '每4小时一场', fisheryHours(now)),
        onLineMembers: anglersOf(world, club).length,
        maxMembers: club.valueOf(Project.FISHERY),
      },
      boss: {
        ...roomRow(club, Project.BOSS_WAR, ClubRoom.BOSS_WAR, warTime, war),
        bossInfo: { ...SUMMON, doneSummonCount: club.record.summonsThisWeek, totalSummonCount: club.summonsAWeek },
      },
      worldBoss: roomRow(
        club,
        Project.WORLD_BOSS,
        ClubRoom.WORLD_BOSS,
        '每天20:00开战',
        world.clubs.openWorldBossHours,
      ),
    };
  }

  onPlayer(CmdCode.LABOUR_UNION_WELFARE_PAGE, { reply: buildProto.LabourUnionWelfareResp }, ({ player, reply }) => {
    const club = world.clubs.of(player.id);
    // A player without a club gets an empty reply, not a refusal.
    if (!club) return reply({});
    const states = statesOf(player, club);
    const welfareList = Object.entries(WELFARE).map(([itemNameEn, [itemName, about, hours]]) => ({
      itemNameEn,
      itemName,
      tips: [
        { title: '玩法', content: about },
        { title: '开放', content: hours },
      ],
      ...states[itemNameEn],
    }));
    reply({ welfareList });
  });
}

/** The day's sign-in and donations are counted for the player, so changing clubs renews neither. */
function declareActivity(kit: Kit): void {
  const { onPlayer, when, world } = kit;
  const { clubs, tally } = world;
  const signing = { reply: buildProto.LabourUnionSigninResp };

  onPlayer(CmdCode.LABOUR_UNION_GET_SININ_INFO, signing, ({ player, reply }) =>
    reply({ ...SIGN_IN, hasSignin: Number(hasSignedIn(world, player)) }),
  );

  onPlayer(CmdCode.LABOUR_UNION_SIGN_IN, signing, ({ player, reply }) => {
    const club = clubs.require(player);
    // In this reply hasSignin tells whether this very request signed the player in, so a repeat
    // gets 0. In the info reply above, 1 means that he has already signed in today.
    if (hasSignedIn(world, player)) return reply({ hasSignin: 0 });
    tally.add(player, 'club.signIns');
    player.wallet.give(score(SIGN_IN.score));
    clubs.purseOf(player.id).contribution += SIGN_IN.contribute;
    club.addActivity(player.id, SIGN_IN.activity);
    // Each sign-in gives the club one stone, so ten of them pay for one summons.
    club.record.stones++;
    reply({ hasSignin: 1, score: player.wallet.score });
    pushDots(world, player);
  });

  // The reply itself has no place for a reason, so these are refusals.
  const donating = { request: buildProto.LabourUnionDonateReq, reply: buildProto.LabourUnionSuccessOrFailResp };
  onPlayer(CmdCode.LABOUR_UNION_DONATE, donating, ({ player, request: { score: beans }, reply }) => {
    // The sum is read before the tally grows, since both the day's limit and the points below need
    // the total without this donation.
    const [club, before] = [clubs.require(player), tally.count(player, 'day', 'club.donated')];
    const left = DONATION.most - before;
    if (left <= 0) throw new Refusal('今日捐款已达上限');
    // A donation over the rest of the day's limit is refused whole, and the refusal names the
    // amount still open.
    if (beans <= 0 || beans > left) throw new Refusal(`今日还可捐款${markedBeans(left)}幸运豆`);
    player.wallet.take(score(beans));
    tally.add(player, 'club.donated', beans);
    // At a display rate above one, a donation can be less than a point. The day's remainders add up.
    const pointsFor = (sum: number) => Math.floor(sum / DONATION.perPoint);
    // Points are the difference of two rounded totals, not the rounded donation. If a point took
    // 100 beans, two donations of 150 would bring 1 and then 3 - 1 = 2 points, whereas rounding
    // each alone would bring only 1 + 1.
    club.receiveDonation(player.id, beans, pointsFor(before + beans) - pointsFor(before));
    reply({ result: Outcome.DONE });
  });

  onDeed(kit, CmdCode.LABOUR_UNION_INITIATE_DONATION, undefined, player => {
    const club = clubs.ledBy(player);
    // A club that has never called for donations counts as having called infinitely long ago, so
    // its first call has no pause to wait for.
    const wait = minutesUntil((club.record.donationCalledAt ?? -Infinity) + CALL_PAUSE_MS, world.clock.now());
    if (wait > 0) throw new Refusal(`${wait}分钟后才能再次发起捐款`);
    club.callForDonations();
    for (let i = 0; i < 3; i++) world.company.answer(() => donate(world, club));
  });

  when('caught', ({ player }, { fish }) => {
    // Each fish that is worth enough brings one point, whatever its worth: a catch worth 10, 8 and
    // 50 gives 2 points.
    const points = fish.filter(caught => caught.fish.species.worth >= ACTIVE_WORTH).length;
    if (points > 0) clubs.of(player.id)?.addActivity(player.id, points);
  });

  onPlayer(CmdCode.LABOUR_UNION_DIVIDENDS, { reply: buildProto.LabourUnionDividendResp }, ({ player, reply }) =>
    reply({
      weekActivity: clubs.require(player).memberWith(player.id)?.week,
      desc: `签到、捐款和捕获${ACTIVE_WORTH}倍以上的鱼都能获得活跃度。每周一0点按达到的最高一档发放红利。`,
      dividendList: DIVIDENDS,
    }),
  );

  when('weekEnds', () => {
    for (const club of clubs.all) {
      for (const member of club.record.members) {
        // The dividend must come before the reset, which wipes the week's activity. Clearing given
        // also reopens the limit on tickets that a member can receive from the chairman.
        payDividend(world, member);
        Object.assign(member, { week: 0, given: 0 });
      }
      club.record.summonsThisWeek = 0;
    }
  });
}

function declareUpgrades({ onPlayer, world: { clubs } }: Kit): void {
  const request = buildProto.LabourUnionUpgradeReq;

  function projectWith(id: number) {
    // The id comes from the client, so it is looked up among the known projects before planOf is
    // asked for it.
    if (!PROJECTS.some(plan => plan.id === id)) throw new Refusal('没有这个项目');
    return planOf(id);
  }

  onPlayer(CmdCode.LABOUR_UNION_UPGRADE_PAGE, { reply: buildProto.LabourUnionUpgradePageResp }, ({ player, reply }) => {
    const club = clubs.require(player);
    const projectList = PROJECTS.map(({ id, name, opensAt, describe }) => {
      const row = { projectId: id, projectName: name, level: club.levelOf(id) };
      // A locked project shows the club level that opens it, in place of a description of its
      // value.
      if (row.level === 0) return { ...row, desc: `俱乐部${opensAt}级开启`, upgradeStatus: UpgradeStatus.LOCKED };
      const upgradeStatus = club.canUpgrade(id) ? UpgradeStatus.READY : UpgradeStatus.NOT_NOW;
      return { ...row, desc: `${row.level}级：${describe(club.valueOf(id))}`, upgradeStatus };
    });
    reply({ projectList });
  });

  const condition = { request, reply: buildProto.LabourUnionUpgradeConditionResp };
  onPlayer(CmdCode.LABOUR_UNION_UPGRADE_CONDITION, condition, ({ player, request, reply }) => {
    const [club, { id, values, describe }] = [clubs.require(player), projectWith(request.project)];
    const [level, need] = [club.levelOf(id), club.needOf(id)];
    // Only raising the club itself opens projects. For a club at level 3, those with an opensAt of
    // 4 are named.
    const opened = PROJECTS.filter(plan => id === Project.CLUB && plan.opensAt === level + 1).map(plan => plan.name);
    const opens = opened.length > 0 ? `，开启${opened.join('、')}` : '';
    // At the top level needOf gives nothing, and each of the next fields falls back to NO_NEXT.
    // The values are indexed from 0, so values[level] already belongs to the level after the
    // present one.
    reply({
      currLevel: level,
      nextLevel: need ? level + 1 : NO_NEXT,
      currActivity: club.record.activity,
      nextActivity: need?.activity ?? NO_NEXT,
      currScore: club.record.funds,
      nextScore: need?.funds ?? NO_NEXT,
      currMenCount: club.record.members.length,
      nextMemCount: need?.members ?? NO_NEXT,
      currLevelTips: `当前：${describe(club.valueOf(id))}\n`,
      newLevelTips: need ? `下级：${describe(values[level])}${opens}` : '已达最高等级',
    });
  });

  onPlayer(CmdCode.LABOUR_UNION_UPGRADE, { request, reply: buildProto.LabourUnionUpgradeResp }, call => {
    const [club, { id }] = [clubs.ledBy(call.player), projectWith(call.request.project)];
    // The level in the reply is read after the upgrade, so the order of these two lines matters.
    const enabledProjectNames = club.upgrade(id);
    call.reply({ newLevel: club.levelOf(id), enabledProjectNames });
  });
}

/** The times of both boss fights, and the calls at their start. Other features open the rooms. */
function declareBosses({ onPlayer, cue, world }: Kit): void {
  const { clubs, clock } = world;

  // Throws a refusal for the first condition that fails. Nothing is changed until club.summon at
  // the end, so a refused summons costs the club nothing.
  function summon(club: Club, costType: number, hour: number): void {
    const { record } = club;
    if (club.levelOf(Project.BOSS_WAR) === 0) throw new Refusal('圣兽之战尚未开启');
    if (club.war) throw new Refusal('圣兽已在路上');
    if (!Number.isInteger(hour) || hour < 0 || hour > 23) throw new Refusal('请选择整点');
    const chosen = nextStrikeOf(hour, clock.now());
    const worldBoss = worldBossHours(chosen);
    // A club fights one boss at a time, so its war waits for the end of the world boss.
    const beginsAt = isRunning(worldBoss, chosen) ? worldBoss.endsAt : chosen;
    // Any cost type other than stones is paid from the funds. The constant tuples keep the stock's
    // name a literal key, which lets record[stock] and club.summon share one path for both.
    const [stock, price, lack] =
      costType === SummonCost.STONE
        ? (['stones', SUMMON.summonCostCrystal, `召唤石不足，现有${record.stones}`] as const)
        : (['funds', SUMMON.summonCostScore, `资金不足，现有${markedBeans(record.funds)}`] as const);
    if (record[stock] < price) throw new Refusal(`俱乐部${lack}`);
    club.summon(beginsAt, { stock, count: price });
  }

  const summoning = { request: buildProto.LabourUnionSummonBossReq, reply: buildProto.LabourUnionSummonBossResp };
  onPlayer(CmdCode.LABOUR_UNION_SUMMON_BOSS, summoning, ({ player, request, reply }) => {
    const club = clubs.ledBy(player);
    // The minimum of 1 is for a club that has no summons a week yet. With 0 used of 0 it would be
    // told that its summons are used up, while this way it goes on to the checks in summon, which
    // can name the real reason.
    if (club.record.summonsThisWeek >= Math.max(1, club.summonsAWeek)) return reply({ result: SUMMONS_USED_UP });
    // The client sends the hour times 100: 2000 becomes 20, while 2030 becomes 20.3 and is refused
    // as not being a full hour.
    const errMsg = refusalOf(() => summon(club, request.bossSummonCostType, request.beginHour / 100));
    reply({ result: errMsg ? Outcome.REFUSED : Outcome.DONE, errMsg });
  });

  /** Calls the members once they are idle, unless the boss has fallen by then or they have gone there themselves. */
  function callMembers(club: Club, { cmd, ...alert }: Alert, hours: () => Span | undefined): void {
    // The hours come as a function because this test runs when the player becomes idle, perhaps
    // long after the call, and must see the span as it is then.
    const isAwaited = (player: Player) =>
      isRunning(hours(), clock.now()) && world.rooms.seatOf(player)?.room.kind.serverId !== alert.serverId;
    for (const player of club.players)
      world.rooms.onceIdle(player, () => isAwaited(player) && player.push(cmd, buildProto.BossBeginAlertResp, alert));
  }

  // Starts at the present time, so a fight already running when the feature is declared is not
  // announced.
  let watchedUntil = clock.now();
  world.timers.every(WATCH_MS, () => {
    const [since, now] = [watchedUntil, clock.now()];
    // True when the start falls between the last look and this one. If a war starts one second
    // after a look, the next look finds it running now but not then. The look after that finds it
    // running at both times, so members are called once.
    const hasJustBegun = (span?: Span) => isRunning(span, now) && !isRunning(span, since);
    watchedUntil = now;
    for (const club of clubs.all.filter(each => each.levelOf(Project.BOSS_WAR) > 0)) {
      // Settling comes first, so that the lines below see the club's war as settling has left it.
      club.settleWar();
      if (hasJustBegun(club.war)) callMembers(club, WAR_ALERT, () => club.war);
      if (hasJustBegun(worldBossHours(now))) callMembers(club, WORLD_BOSS_ALERT, () => clubs.openWorldBossHours);
    }
  });

  // The clock only moves forward: a time already past gives a leap of 0.
  const leapTo = (time: number) => clock.leap(Math.max(0, time - clock.now()));
  cue('begin the world boss', () => leapTo(worldBossHours(clock.now()).beginsAt));
  cue('begin the club’s boss war', player => {
    const club = clubs.require(player);
    if (club.levelOf(Project.BOSS_WAR) === 0) throw new Refusal('The club’s level is too low');
    // Summoned without a price, so the cue takes neither stones nor funds. The start lies one
    // millisecond ahead, and the leap then reaches it.
    if (!club.war) club.summon(clock.now() + 1);
    leapTo(club.war?.beginsAt ?? 0);
  });
  cue('open the fishery', () => leapTo(fisheryHours(clock.now()).beginsAt));
  cue(
    'close the fishery soon',
    (_, seconds = 30) => leapTo(fisheryHours(clock.now()).endsAt - seconds * 1000),
    'seconds',
  );
}

function declareFishery({ onPlayer, world }: Kit): void {
  const { clubs, clock, company, dice, rooms } = world;
  // The last minute mark each seat was warned of. The keys are weak, so a seat that is given up
  // takes its entry along.
  const warnedOf = new WeakMap<Seat, number>();

  /** The seconds until the fishery closes. They are 0 while it is closed, and for a player whose club has none. */
  function secondsLeftFor({ id }: Player): number {
    const [now, hours] = [clock.now(), fisheryHours(clock.now())];
    return clubs.of(id)?.levelOf(Project.FISHERY) && isRunning(hours, now)
      ? Math.floor((hours.endsAt - now) / 1000)
      : 0;
  }

  /** Picks one of the club's made-up members. The last place is left to a real one. */
  function companionIn({ humans: [{ player }] }: Room): Profile | undefined {
    // The room must have at least one human, since the club is that of the first. All humans in a
    // fishery room share it, as the room's party is the club.
    const club = clubs.of(player.id);
    if (!club) return undefined;
    const anglers = anglersOf(world, club);
    // Checked against all the club's fishery rooms, so one made-up member cannot fish in two of
    // them at once.
    const free = crewOnline(world, club).filter(id => anglers.every(seat => seat.player.id !== id));
    // With places for 10, a companion may join 8 anglers, because 9 is below 10, but not 9.
    const hasPlace = free.length > 0 && anglers.length + 1 < club.valueOf(Project.FISHERY);
    return hasPlace ? company.find(dice.pick(free)) : undefined;
  }

  const fishery = rooms.open({
    keptUnder: 50_000,
    typeId: 8,
    serverId: ClubRoom.FISHERY,
    name: '专属渔场',
    minScore: 0,
    multiples: [100, 200, 500, 1000, 2000, 5000],
    expRate: 4,
    companion: companionIn,
    // Players share a room by the club's id, the same value by which anglersOf finds the club's
    // rooms.
    partyOf: ({ id }) => clubs.of(id)?.record.id ?? 0,
    // The client's clock may be a little ahead.
    isOver: ({ player }) => secondsLeftFor(player) <= 1,
    admit(player) {
      const club = clubs.of(player.id);
      if (!club || secondsLeftFor(player) === 0) throw turnedAway('专属渔场未开放');
      // Made-up anglers do not count here, so they never keep a member out: with places for 10, 7
      // real and 3 made-up anglers still leave room.
      const real = anglersOf(world, club).filter(seat => !seat.isRobot);
      if (real.length >= club.valueOf(Project.FISHERY)) throw turnedAway('房间人数已满!');
    },
  });

  // The client leaves by its own clock. If it stays, the server frees its seat, and its next query sends it home.
  world.timers.every(WATCH_MS, () => {
    for (const seat of rooms.seatsIn(fishery)) {
      // Rounded up, so 241 to 300 seconds count as 5 minutes, and 0 is reached only when no full
      // second is left.
      const leftMinutes = Math.ceil(secondsLeftFor(seat.player) / 60);
      if (leftMinutes === 0) rooms.leave(seat.player);
      // The timer looks every two seconds and meets the same minute many times, so the remembered
      // mark limits it to one warning per seat. A seat just freed stops here as well, since 0 is
      // not a warning minute.
      if (!WARNING_MINUTES.includes(leftMinutes) || warnedOf.get(seat) === leftMinutes) continue;
      warnedOf.set(seat, leftMinutes);
      seat.push(CmdCode.LABOUR_UNION_PUSH_FISHING_LEFT_TIME, buildProto.LabourUnionFishingLeftTime, { leftMinutes });
    }
  });

  const info = { reply: buildProto.LabourUnionFishingInfoResp };
  onPlayer(CmdCode.LABOUR_UNION_GET_FISHING_INFO, info, ({ player, reply }) => {
    const club = clubs.of(player.id);
    // The player's first query can overtake his own request for a seat, so he is always counted as there.
    const others = club ? anglersOf(world, club).filter(seat => seat.player !== player) : [];
    // The player is filtered out above and added back as 1, so he counts once whether or not his
    // seat is there yet. Without a club he sees himself alone, 0 seconds and no maximum.
    reply({
      leftTimeSeconds: secondsLeftFor(player),
      onlineMembers: others.length + 1,
      maxOnlineMembers: club?.valueOf(Project.FISHERY),
      gameRoomName: fishery.name,
    });
  });
}
