import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { type Profile, profileOf } from '../../company/Profile';
import { Timers } from '../../core/Timers';
import type { World } from '../../core/World';
import { awardName } from '../../families/awards';
import { prizeAt, type Prizes, tiersOf } from '../../families/rank';
import { feature, Refusal } from '../../feature';
import { scoreOfHaul } from '../../room/Haul';
import { turnedAway } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

const [cards, houseCards, diamonds] = [PropId.MATCH_CARD, PropId.HOUSE_CARD, PropId.DIAMOND].map(amountOf);

interface Plan {
  type: number;
  name: string;
  places: number;
  seconds: number;
  fee: Award[];
  prizes: Prizes;
}

const PLANS: Plan[] = [
  {
    type: 1,
    name: '新秀赛',
    places: 6,
    seconds: 120,
    fee: [score(2000)],
    prizes: [
      [1, score(6000), cards(2)],
      [2, score(3000), cards(1)],
      [3, cards(1)],
    ],
  },
  {
    type: 2,
    name: '精英赛',
    places: 8,
    seconds: 180,
    fee: [score(10_000), cards(1)],
    prizes: [
      [1, score(40_000), diamonds(30)],
      [2, score(20_000), houseCards(2)],
      [4, score(8000), houseCards(1)],
    ],
  },
  {
    type: 3,
    name: '大师赛',
    places: 12,
    seconds: 240,
    fee: [score(50_000), cards(2)],
    prizes: [
      [1, score(250_000), diamonds(100)],
      [2, score(120_000), diamonds(50)],
      [3, score(80_000), cards(3)],
      [6, score(40_000)],
    ],
  },
];

const SERVER_ID = 502;
const MULTIPLE = 100;
const CLASS = 1;
/** From the call to the start; less once everybody sits. */
const CALL_MS = 30_000;
const SEATED_MS = 8000;
/** For the last bullets to land. */
const SETTLING_MS = 2500;

const rulesOf = ({ places, seconds }: Plan) =>
  [
    `1. 满${places}人立即开赛，比赛时长${seconds / 60}分钟。`,
    `2. 炮倍固定为${MULTIPLE}倍，开炮照常消耗、赢得幸运豆。`,
    '3. 按比赛中捕获的总分排名，没有得分则没有奖励。',
    '4. 开赛前退赛，报名费全额退还。',
    '5. 中途离开保留已得分数，奖励在比赛结束后自动发放。',
  ].join('\n');

/** One running of a match, from the first enrolment to the prizes. Made-up entrants fill it. */
class Heat {
  readonly players = new Set<Player>();
  readonly rivals: Profile[] = [];
  readonly timers: Timers;
  /** Not known until it is full. */
  startsAt = Infinity;
  private readonly scores = new Map<number, number>();

  constructor(
    readonly id: number,
    readonly plan: Plan,
    private readonly world: World,
  ) {
    this.timers = new Timers(world);
  }

  get entrants(): Profile[] {
    return [...this.rivals, ...[...this.players].map(profileOf)];
  }

  get isCalled(): boolean {
    return this.startsAt < Infinity;
  }

  get hasStarted(): boolean {
    return this.world.clock.now() >= this.startsAt;
  }

  get msToEnd(): number {
    return this.startsAt + 1000 * this.plan.seconds - this.world.clock.now();
  }

  get isRunning(): boolean {
    return this.hasStarted && this.msToEnd > 0;
  }

  get standings() {
    return this.entrants
      .map(({ userId, nickname }) => ({ userId, userName: nickname, winScore: this.scores.get(userId) ?? 0 }))
      .sort((a, b) => b.winScore - a.winScore);
  }

  placeOf({ id }: Player): number {
    return this.standings.findIndex(({ userId }) => userId === id) + 1;
  }

  /** Gives the new total. */
  add(userId: number, won: number): number {
    const total = (this.scores.get(userId) ?? 0) + won;
    this.scores.set(userId, total);
    return total;
  }

  addRival(): void {
    const { dice, company } = this.world;
    this.rivals.push(dice.pick(company.all.filter(profile => !this.rivals.includes(profile))));
  }

  /** A second of play for those at other tables. They win a little less than steady fire does. */
  playRivals(seatedIds: number[]): void {
    const { dice } = this.world;
    for (const { userId } of this.rivals) {
      if (!seatedIds.includes(userId)) this.add(userId, MULTIPLE * dice.pick([0, 0, 0, 0, 2, 3, 5, 20]));
    }
  }
}

/** Three matches that begin when they are full. */
export const matches = feature('matches', kit => {
  const { onPlayer, onSeat, when, state, world } = kit;
  const { rooms, clock } = world;
  const heats = new Set<Heat>();
  /** Those who have logged in and not yet reached the hall. */
  const arriving = new Set<Player>();
  /** The fee of his heat is saved with the player, since a heat ends with the server. */
  const stakeOf = state(() => ({ fee: [] as Award[] }));
  let lastId = 0;

  const heatOf = (player: Player) => [...heats].find(heat => heat.players.has(player));
  const openHeat = (plan: Plan) => [...heats].find(heat => heat.plan === plan && !heat.isCalled);
  const heatAt = (seat: Seat) => [...heats].find(({ id }) => seat.room.kind === room && seat.room.party === id);
  const seatsOf = (heat: Heat) => rooms.seatsIn(room).filter(seat => seat.room.party === heat.id);
  const robotIds = (heat: Heat) => seatsOf(heat).flatMap(seat => seat.room.robot?.seat.player.id ?? []);

  const room = rooms.open({
    typeId: 6,
    serverId: SERVER_ID,
    name: '比赛场',
    minScore: 0,
    multiples: [MULTIPLE],
    expRate: 1,
    robots: false,
    partyOf: player => heatOf(player)?.id ?? 0,
    waves: { hasFormations: () => false },
    admit(player) {
      if (!heatOf(player)?.isCalled) throw turnedAway('比赛尚未开始或已经结束');
    },
    load: (seat, shot) => (shot.isBarred ||= !heatAt(seat)?.isRunning),
    settle: (seat, haul) => (haul.reply.fishwinscore = heatAt(seat)?.add(seat.player.id, scoreOfHaul(haul))),
  });

  function planOf(type: number): Plan {
    const plan = PLANS.find(each => each.type === type);
    if (!plan) throw new Refusal('该比赛暂未开放');
    return plan;
  }

  const callOf = ({ plan, msToEnd }: Heat) => ({
    serverId: SERVER_ID,
    name: plan.name,
    millionSencondsToEnd: Math.round(msToEnd),
    classifyType: CLASS,
    matchType: plan.type,
  });

  function refund(player: Player): void {
    player.wallet.give(...stakeOf(player).fee.splice(0));
    player.pushBelongings();
  }

  function tellTime(heat: Heat, seats = seatsOf(heat)): void {
    const delay = Math.ceil((heat.startsAt - clock.now()) / 1000);
    const sustain = Math.min(heat.plan.seconds, Math.floor(heat.msToEnd / 1000));
    for (const seat of seats) {
      seat.push(CmdCode.GAME_MATCH_QUERY_START_TIME, buildProto.GameServerQueryMatchStartResp, { delay, sustain });
    }
  }

  function tellLeaders(heat: Heat): void {
    const NBperson = heat.standings.slice(0, 4);
    for (const seat of seatsOf(heat)) {
      const order = heat.placeOf(seat.player);
      seat.push(CmdCode.GAME_SERVER_MATCH_WIN_SCORE, buildProto.GameServerMatchWinScoreResp, { NBperson, order });
    }
  }

  function fill(heat: Heat): void {
    if (heat.entrants.length < heat.plan.places) heat.addRival();
    if (heat.entrants.length < heat.plan.places) return;
    heat.startsAt = clock.now() + CALL_MS;
    for (const player of heat.players) {
      player.push(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp, callOf(heat));
    }
  }

  function drop(heat: Heat): void {
    heat.timers.cancelAll();
    heats.delete(heat);
  }

  function finish(heat: Heat): void {
    drop(heat);
    const seats = seatsOf(heat);
    for (const player of heat.players) {
      const order = heat.placeOf(player);
      const normal = heat.add(player.id, 0) > 0;
      const awards = normal ? prizeAt(order, heat.plan.prizes) : [];
      stakeOf(player).fee = [];
      player.wallet.give(...awards);
      player.pushBelongings();
      seats
        .find(seat => seat.player === player)
        ?.push(CmdCode.GAME_SERVER_MATCH_OVER_SCORE, buildProto.GameServerMatchOverScoreResp, {
          normal,
          order,
          bottom: !normal
            ? '本场没有得分，不计名次'
            : awards.length > 0
              ? '奖励已发放，特发此状以资鼓励'
              : '感谢参赛，期待您的下一场',
          prizedesp: awards.map(awardName).join(' '),
        });
      if (seats.some(seat => seat.player === player)) rooms.leave(player);
    }
  }

  function tick(heat: Heat): void {
    if (!heat.isCalled) return fill(heat);
    if (heat.msToEnd <= -SETTLING_MS) return finish(heat);
    if (heat.isRunning) heat.playRivals(robotIds(heat));
    tellLeaders(heat);
  }

  function newHeat(plan: Plan): Heat {
    const heat = new Heat(++lastId, plan, world);
    heats.add(heat);
    heat.timers.every(1000, () => tick(heat));
    return heat;
  }

  when('login', player => {
    arriving.add(player);
    if (stakeOf(player).fee.length > 0 && !heatOf(player)) refund(player);
  });
  // A call that came with the login itself would be lost with the login scene.
  when('enterHall', player => {
    const heat = heatOf(player);
    if (!arriving.delete(player) || !heat?.isCalled) return;
    player.push(CmdCode.LOGINSERVER_MATCH_BEGIN_PULL, buildProto.LoginServerUserLoginMatchPullResp, {
      lst: [callOf(heat)],
    });
  });

  when('enterRoom', seat => {
    const heat = heatAt(seat);
    if (!heat) return;
    if (seatsOf(heat).length === heat.players.size) heat.startsAt = Math.min(heat.startsAt, clock.now() + SEATED_MS);
    const rival = heat.rivals.find(({ userId }) => !robotIds(heat).includes(userId));
    if (rival && !seat.opposite) seat.room.seatRobot(rival);
    tellTime(heat, heat.hasStarted ? [seat] : undefined);
    tellLeaders(heat);
  });

  onPlayer(CmdCode.LOGINSERVER_MATCH_FETCH_TYPES, { reply: buildProto.LoginServerMatchTypeListResp }, ({ reply }) =>
    reply({
      list: PLANS.map(({ type, places, prizes }) => ({
        type,
        classifyType: CLASS,
        endTime: 24 * 60,
        score: prizeAt(1, prizes)[0].count,
        personCountToBegin: places,
      })),
    }),
  );

  const request = buildProto.LoginServerMatchOperationReq;
  onPlayer(
    CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL,
    { request, reply: buildProto.LoginServerMatchTypeDetailResp },
    ({ player, request: { type }, reply }) => {
      const plan = planOf(type);
      const own = heatOf(player);
      const heat = own?.plan === plan ? own : openHeat(plan);
      reply({
        name: plan.name,
        currentPersonCount: heat?.isCalled ? plan.places : Math.min(heat?.entrants.length ?? 0, plan.places - 1),
        personCountToBegin: plan.places,
        desc: prizeAt(1, plan.prizes).map(awardName).join(' '),
        consume: plan.fee.map(awardName).join(' '),
        baoMingTypeId: own?.plan.type,
        prizes: tiersOf(plan.prizes).map(({ first, last, awards }) => ({
          rankBegin: first,
          rankEnd: last,
          prizedesp: awards.map(awardName).join('\n'),
        })),
        ruleDesp: rulesOf(plan),
        tips: '初级参赛卡可在新秀赛、竞技场中赢得，也可在商城购买。\n比赛中开炮会消耗幸运豆，请备足后再报名。',
      });
    },
  );

  const operation = { request, reply: buildProto.LoginServerMatchOperationResp };
  onPlayer(CmdCode.LOGINSERVER_MATCH_BAO_MING, operation, ({ player, request: { type }, reply }) => {
    const plan = planOf(type);
    if (heatOf(player)) return reply({ result: 0, score: player.wallet.score });
    player.wallet.take(...plan.fee);
    stakeOf(player).fee = [...plan.fee];
    const open = openHeat(plan);
    const heat = open && open.entrants.length < plan.places ? open : newHeat(plan);
    heat.players.add(player);
    player.pushBelongings();
    reply({ result: 1, score: player.wallet.score });
  });

  onPlayer(CmdCode.LOGINSERVER_MATCH_CANCEL, operation, ({ player, request: { type }, reply }) => {
    const heat = heatOf(player);
    const isSeated = rooms.seatOf(player)?.room.kind === room;
    if (heat?.plan.type !== type || isSeated) return reply({ result: 0, score: player.wallet.score });
    heat.players.delete(player);
    if (heat.players.size === 0) drop(heat);
    if (heat.hasStarted) stakeOf(player).fee = [];
    refund(player);
    reply({ result: 1, score: player.wallet.score });
  });

  // What he has won so far still counts at the end.
  onSeat(CmdCode.GAME_SERVER_GIVEUP, {}, ({ reply }) => reply());

  kit.scenario('matches', {
    ...VETERAN,
    about: 'Cards for every match; the list is behind 比赛 in the hall',
    props: [cards(6)],
  });
  kit.cue(
    'shorten the match',
    (player, seconds = 15) => {
      const heat = heatOf(player);
      if (!heat?.isCalled) throw new Refusal('Enrol in a match and wait for its call');
      heat.startsAt = clock.now() - 1000 * Math.max(0, heat.plan.seconds - seconds);
      tellTime(heat);
    },
    'the seconds that are left',
  );
});
