/*
 * Runs a season in which players join one of four camps and move it along a road of nine cities. A
 * march draws awards, adds its steps to the player's merit and then moves the camp, whose city
 * decides the buffs and the daily tasks. Marches, finished camp tasks and a timer all move a camp
 * through the inner `advance`, so that the pushes and the change of tasks follow. Camp membership
 * is kept per player, while the steps made and the camp tasks already paid are shared by all.
 */
import { Marches, Season6CampEnum } from '@game/common/data/campMarch';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { DAY_MS, startOfDay } from '@game/common/days';
import { props } from '@game/common/props/seasonSix';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { CAMPS, Roads, type Steps } from './campMarch/Roads';
import { BUFFS, CAMP_TASKS, CITY_TASKS } from './campMarch/cities';
import { merged } from '../../families/awards';
import { chances } from '../../families/chances';
import { ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { draw } from '../../families/draw';
import { diamonds, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const [provisions, horses] = [props.PROVISIONS.id, props.WAR_HORSE.id].map(amountOf);

const NO_CAMP = -1;
/**
 * The request's count is a code and not a number of marches. These are upper limits, which the
 * props that a player holds may lower.
 */
const MOST_MARCHES: Record<number, number> = { [Marches.ONE]: 1, [Marches.ALL]: 10 };
/**
 * One move in 30 seconds makes 40 steps a minute, spread over the camps by the dice.
 */
const MEMBER_MARCH = { everyMs: 30_000, steps: 20 };

/** The two kinds of march: what one costs, how far it leads, and what it may win. */
const MARCHES = [
  {
    cost: provisions(1),
    steps: 10,
    pool: chances(
      [45, score(600)],
      [25, score(1200)],
      [8, score(3000)],
      [10, locks(1)],
      [6, lamps(1)],
      [6, diamonds(3)],
    ),
  },
  {
    cost: horses(1),
    steps: 60,
    pool: chances([45, score(3000)], [25, score(6000)], [8, score(15_000)], [16, diamonds(10)], [6, silverMissiles(1)]),
  },
];

const RULE = [
  '1. 加入一个阵营，与同阵营的玩家沿着九座城池一路进军，先抵洛阳者威震天下。阵营选定后本赛季不可更改。',
  '2. 在第六赛季渔场捕鱼可获得军粮和战马，城池任务与礼包中也有。',
  '3. 进军一次消耗1份军粮，急行军一次消耗1匹战马；“全军进军”“全军疾驰”会一次用掉所持的道具，最多10份。',
  '4. 阵营所在的城池决定每日的个人任务。阵营任务由全体成员共同完成，完成后阵营自动前进。',
  '5. 部分城池有增益，阵营驻扎期间生效。',
  '6. 赛季结束时，按各阵营内的功劳发放排行奖励。',
].join('<br/>');

/** Four camps march on the old capital, each along a road of its own. */
export const campMarch = feature('campMarch', owner => {
  const kit = seasonKit(owner, 6);
  servesOnly(kit, props.PROVISIONS, props.WAR_HORSE);
  const { world, occasion, onPlayer } = kit;
  // `city` is the one whose tasks the player was last given, and 0 until he first gets any. It can
  // lag behind the camp's real city until `choresOf` runs.
  const membershipOf = kit.state(() => ({ camp: NO_CAMP, city: 0 }), { key: 'camp' });
  const roads = new Roads(
    world,
    occasion,
    kit.shared((): Steps => ({ made: {} }), { key: 'steps' }),
  );
  // Kept per day, so the list starts empty each day and the camp tasks can pay again.
  const ledger = kit.shared(() => ({ paid: [] as string[] }), { key: 'campTasks', per: 'day' });
  const campOf = (player: Player) => membershipOf(player).camp;
  /** A camp's players. A player who has left for another season is still in its records, but doesn't count. */
  const membersOf = (camp: number) =>
    world.accounts.players.filter(player => occasion.isOpen(player) && campOf(player) === camp);
  const meritOf = (player: Player) => world.tally.count(player, occasion, 'campMarch.merit');
  const held = ({ wallet }: Player, { id }: Award) => wallet.count(id);

  /** A kind of march, with what the camp's present city adds to it. */
  function marchOf(player: Player, type: number) {
    // A city without a buff, or with one of the other kind, leaves the factor at 1. In city 5 a
    // march leads 10 * 1.2 = 12 steps and a ride 60 * 1.2 = 72.
    const { beans = 1, steps = 1 } = BUFFS[roads.cityOf(campFor(player), player)] ?? {};
    return {
      steps: Math.round(MARCHES[type].steps * steps),
      // Beans alone are raised: in city 7 an award of 1200 becomes 1800, while locks, lamps and
      // diamonds stay as they are.
      raised: (award: Award) => (award.id === PropId.SCORE ? score(Math.round(award.count * beans)) : award),
    };
  }

  // One set of tasks for each city, found at index `city - 1`. A set is open to a player while his
  // recorded city is that one, so `choresOf` has to bring the record up to date before the set is
  // used.
  const chores = CITY_TASKS.map(({ city, ...plan }) =>
    tasks(kit, { key: `city${city}`, per: 'day', isOpen: player => membershipOf(player).city === city, ...plan }),
  );
  const pools = MARCHES.map(march => draw(kit, march));
  const boards = CAMPS.map(camp =>
    contest(kit, {
      key: `camp${camp}`,
      // A board for each camp, on which players of the other camps stand at 0.
      points: player => (campOf(player) === camp ? meritOf(player) : 0),
      rivals: { count: 50, best: 60_000, least: 300 },
      title: '问鼎中原',
    }),
  );
  const gifts = packs(kit, {
    per: 'day',
    list: [
      { id: 17061, name: '粮草礼包', price: 60, limit: 3, awards: [score(60_000), provisions(15)] },
      { id: 17062, name: '战马礼包', price: 180, limit: 2, awards: [score(180_000), horses(8), provisions(10)] },
      { id: 17063, name: '中原礼包', price: 680, awards: [score(680_000), horses(30), provisions(50), diamonds(100)] },
    ],
  });

  const watchers = () => world.rooms.seated.filter(kit.isAtSea);
  // For requests that make no sense without a camp; `campOf` is the one to use where having none
  // is a valid answer.
  function campFor(player: Player): number {
    if (campOf(player) === NO_CAMP) throw new Refusal('请先选择一个阵营');
    return campOf(player);
  }

  /** The tasks of the city where the camp stands. The last city's are gone, so what was due there is mailed. */
  function choresOf(player: Player) {
    const city = roads.cityOf(campFor(player), player);
    const member = membershipOf(player);
    // Comes before the new city is recorded, because that record is what keeps the old city's
    // tasks open. A player last seen in city 2 whose camp now stands in city 4 gets what was due
    // from city 2. On the first visit, with 0 recorded, there is nothing to take.
    const awards = member.city && member.city !== city ? chores[member.city - 1].takeAll(player) : [];
    member.city = city;
    const content = ['阵营已进军下一座城池，这是您在上一座城池尚未领取的奖励。'];
    if (awards.length > 0) world.post.send(player, { title: '城池任务奖励', content, awards });
    return chores[city - 1];
  }

  /** Moves a camp on. Everybody who watches hears of it, and the camp's own players when it reaches a city. */
  function advance(camp: number, steps: number, player: Player): void {
    // Read before the move, since the city follows from the score and the old one can't be told
    // afterwards. `player` just lends his season for the reckoning and need not belong to the
    // camp.
    const formerCity = roads.cityOf(camp, player);
    roads.advance(camp, steps);
    const cityId = roads.cityOf(camp, player);
    const notice = Number(cityId !== formerCity);
    // Goes through the members whether or not they are at sea, so what was due to them is mailed
    // when the camp arrives and not when they next look.
    if (notice) membersOf(camp).forEach(choresOf);
    for (const seat of watchers())
      seat.push(CmdCode.SEASON_WCZB_CAMP_STEP, buildProto.SeasonWczbCampForwardPush, { campId: camp, cityId, notice });
  }

  /** How far a camp has come with a task: what its made-up members do during the day, and what players have done. */
  function doneBy(camp: number, { taskId, measure, need }: (typeof CAMP_TASKS)[number]): number {
    // The part of the day that has passed. At noon it is 0.5, so with a zeal of 1.1 the task of
    // 8000 fish stands at 4400 before the players' own catches are added.
    const day = (world.clock.now() - startOfDay(world.today())) / DAY_MS;
    // A zeal below 1 leaves the task short unless players help: at 0.8 the made-up members reach
    // no more than 6400 of 8000 fish.
    const zeal = world.company.dice(`campMarch ${camp} ${taskId}`).between(0.8, 1.3);
    // Catches count in the season's rooms alone, while marches aren't bound to a room.
    const filter = measure === 'catches' ? { rooms: SEASON_ROOM_IDS } : {};
    const own = membersOf(camp).reduce((sum, player) => sum + world.tally.count(player, 'day', measure, filter), 0);
    return Math.min(need, Math.floor(need * day * zeal) + own);
  }

  function payCampTasks(player: Player): void {
    for (const camp of CAMPS) {
      for (const task of CAMP_TASKS) {
        // Joins camp and task, so each camp is led on once a day for each task: by 200 for the
        // fish and 300 for the marches.
        const entry = `${camp}:${task.taskId}`;
        if (ledger().paid.includes(entry) || doneBy(camp, task) < task.need) continue;
        ledger().paid.push(entry);
        advance(camp, task.lead, player);
      }
    }
  }

  function letMemberMarch(): void {
    // Any one watcher will do, as he only lends his season for working out the cities. With nobody
    // at sea the made-up members stand still.
    const [seat] = watchers();
    if (!seat) return;
    payCampTasks(seat.player);
    advance(world.dice.pick(CAMPS), MEMBER_MARCH.steps, seat.player);
  }
  if (world.options.robots !== false) world.timers.every(MEMBER_MARCH.everyMs, letMemberMarch);

  // `choresOf` refuses a player without a camp, so that case has to be tested first. Asking for
  // the dot may also move the player on to a new city's tasks and mail his old dues.
  kit.dot('campMarch', player => campOf(player) === NO_CAMP || choresOf(player).isDue(player));
  kit.drop({
    rooms: SEASON_ROOM_IDS,
    chance: byWorth(0.003, 0.5),
    awards: [
      { ...provisions(1), weight: 15 },
      { ...horses(1), weight: 1 },
    ],
  });

  kit.page(CmdCode.SEAON_WCZB_ENTRANCE, buildProto.SeasonWczbEntrance, player => {
    const camp = campOf(player);
    if (camp === NO_CAMP) return { camdId: NO_CAMP };
    return { camdId: camp, ...roads.progressOf(camp, player)[roads.cityOf(camp, player) - 1] };
  });
  onPlayer(
    CmdCode.SEASON_WCZB_JOIN_CAMP,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { param }, reply }) => {
      if (!CAMPS.includes(param)) throw new Refusal(Refusal.INVALID);
      // A player who never heard that he had joined asks again.
      if (![NO_CAMP, param].includes(campOf(player))) throw new Refusal('您已加入阵营，本赛季不可更改');
      membershipOf(player).camp = param;
      reply({});
    },
  );

  kit.page(CmdCode.SEASON_WCZB_MAIN_PAGE, buildProto.SeasonWczbMainPage, player => {
    const myCamp = campFor(player);
    // The page and the march request both use `marchOf`, so what is shown is what gets paid. Its
    // result is spread last to let the raised steps replace the plain ones.
    const [march, ride] = MARCHES.map((each, index) => ({ ...each, ...marchOf(player, index) }));
    const { type, desc } = BUFFS[roads.cityOf(myCamp, player)] ?? {};
    return {
      myCamp,
      myScore: meritOf(player),
      camps: CAMPS.map(campId => ({
        campId,
        on: roads.cityOf(campId, player),
        city: roads.progressOf(campId, player).map(city => ({ ...city, haveBuff: Number(city.cityId in BUFFS) })),
      })),
      campRank: CAMPS.map(id => ({ id, count: roads.scoreOf(id, player) })).sort((a, b) => b.count - a.count),
      awards1: march.pool.map(march.raised),
      awards2: ride.pool.map(ride.raised),
      buff: type === undefined ? undefined : { type, desc },
      perTasks: choresOf(player).rows(player),
      campTasks: CAMP_TASKS.map(task => {
        const { taskId, name, need: needCount, lead: oneInt } = task;
        const doneCount = doneBy(myCamp, task);
        // There is no claimable state, because a finished camp task leads the camp on and leaves
        // nothing for a player to collect.
        const status = doneCount < needCount ? ClaimStatus.UNFINISHED : ClaimStatus.CLAIMED;
        return { base: { taskId, name, needCount, doneCount, status }, oneInt };
      }),
      forward: {
        cost1: march.cost,
        cost2: ride.cost,
        have1: held(player, march.cost),
        have2: held(player, ride.cost),
        step1: march.steps,
        step2: ride.steps,
      },
      rule: RULE,
    };
  });

  onPlayer(
    CmdCode.SEASON_WCZB_FORWARD,
    { request: buildProto.SeasonCampForwardReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { type, count }, reply }) => {
      const [march, most] = [MARCHES[type], MOST_MARCHES[count]];
      const camp = campFor(player);
      if (!march || !most) throw new Refusal(Refusal.INVALID);
      // For `Marches.ALL`, 25 held gives 10 marches and 4 held gives 4. With none it is still 1,
      // which leaves the matter of the cost to the draw.
      const times = Math.max(1, Math.min(most, held(player, march.cost)));
      // Taken before the camp moves, so a march that crosses into another city is paid by the city
      // it started from.
      const { steps, raised } = marchOf(player, type);
      const won = pools[type].roll(player, times);
      // The draw works with the plain awards, so this is just what the city adds: in city 3 a win
      // of 600 beans counts as 720 and the bonus is 120. Awards that aren't raised come out at 0
      // and are filtered out before the wallet.
      const bonus = won.map(award => ({ id: award.id, count: raised(award).count - award.count }));
      player.wallet.give(...bonus.filter(({ count }) => count > 0));
      const progress = steps * times;
      world.tally.add(player, 'campMarch.merit', progress);
      world.tally.add(player, 'campMarch.marches', times);
      reply({ awards: merged([...won, ...bonus]) });
      advance(camp, progress, player);
    },
  );
  onPlayer(
    CmdCode.SEASON_WCZB_TASK_AWARD,
    { request: buildProto.CmTwoIntParamReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { i1: city, i2: taskId }, reply }) => {
      // A page opened before the camp moved on still lists the former city's tasks, so the request
      // names the city it was made for.
      if (city !== roads.cityOf(campFor(player), player)) throw new Refusal('阵营已进军下一座城池，任务已更新');
      reply({ awards: choresOf(player).claim(player, taskId) });
    },
  );

  kit.page(CmdCode.SEASON_WCZB_LIBAO_PAGE, buildProto.CmLibaoPage, player => ({ libaos: gifts.rows(player) }));
  onPlayer(
    CmdCode.SEASON_WCZB_RANK_PAGE,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.ActRankPage },
    ({ player, request: { param }, reply }) => {
      // An unknown camp gives the index -1, which finds no board.
      const board = boards[CAMPS.indexOf(param)];
      if (!board) throw new Refusal(Refusal.INVALID);
      reply(board.page(player));
    },
  );

  kit.scenario('campMarch', {
    ...VETERAN,
    season: 6,
    day: 20,
    props: [provisions(40), horses(20)],
    about: 'In a season room, the army of Western Shu is on its way',
    arrange: player => (membershipOf(player).camp = Season6CampEnum.XI_SHU),
  });
  kit.cue('bring the camp before its next city', player => {
    const camp = campFor(player);
    // Stops one step short, so that any march enters the next city. From a score of 4200 the
    // distance is 1800, and the camp moves 1799 to stand at 5999.
    advance(camp, roads.distanceToNext(camp, player) - 1, player);
  });
});
