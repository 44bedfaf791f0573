import { WRAPPED } from '@game/common/data/activity102';
import { CallLasts } from '@game/common/data/calls';
import { GuideKind } from '@game/common/data/guides';
import { type Award, PropId, score } from '@game/common/data/props';
import { dayAt, HOUR_MS, startOfDay } from '@game/common/days';
import { buildProto, CmdCode, type FuDaiDrop, type FuDaiDropGroup } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Dice } from '../../core/Dice';
import { merged } from '../../families/awards';
import { diamonds, freezes, locks } from '../../families/goods';
import { FINISHED, freshGuide } from '../../families/guidance';
import { feature, Refusal } from '../../feature';
import { MODULE_STEPS } from '../hall/guides/texts';
import { VETERAN } from '../../scenarios/Scenario';

const OPENING_HOURS = [8, 12, 15, 18, 20, 22];
/** For how long a round can be joined. A player who comes within this time has the whole round. */
const OPEN_MS = 10 * 60_000;
const ROUND_SECONDS = 90;
const WATCH_MS = 1000;
const MOST_UNPAID = 12;
const HOOKS = { DownSpeed: 240, StayTime: '1.5-3', Freq: '1.2-2.6', fishLife: 3 };
const VIP_ADDITIONS = Array.from({ length: 11 }, (_, vip) => vip / 20);
const GUIDE_GROUP = 116;

/** What falls: how many seconds lie between two drops, what a drop may hold, and how fast and fine it is. */
const STREAMS = [
  { every: 1, holds: [50, 80, 100].map(score), speeds: [110, 170], quality: 1 },
  { every: 2, holds: [100, 150].map(score), speeds: [130, 200], quality: 1 },
  { every: 7, holds: [320, 400].map(score), speeds: [170, 230], quality: 2 },
  { every: 16, holds: [600, 888].map(score), speeds: [230, 290], quality: 3 },
  { every: 20, holds: [locks(1), freezes(1)], speeds: [150, 210], quality: 2 },
  { every: 36, holds: [diamonds(2)], speeds: [240, 280], quality: 3, itemType: WRAPPED },
];

function dropPlan(dice: Dice): FuDaiDropGroup[] {
  return STREAMS.map(({ every, holds, speeds: [slowest, fastest], quality, itemType = 0 }) => {
    const drop = (): FuDaiDrop => {
      const { id, count } = dice.pick(holds);
      return { itemId: id, itemCount: count, itemType, quality, speedSeconds: dice.integer(slowest, fastest) };
    };
    // The client spends a second of its clock on each drop.
    return { intervalSeconds: every, itemList: Array.from({ length: ROUND_SECONDS / (every + 1) }, drop) };
  });
}

/** What is still to fall for a player who goes on with a round. */
const planAfter = (seconds: number, plan: readonly FuDaiDropGroup[]) =>
  plan.map(({ intervalSeconds, itemList }) => ({
    intervalSeconds,
    itemList: itemList.slice(Math.floor(seconds / (intervalSeconds + 1))),
  }));

/** What a client reports, cut down to what could have fallen. */
function withinPlan(reported: readonly Award[], plan: readonly FuDaiDropGroup[]): Award[] {
  const drops = plan.flatMap(group =>
    group.itemList.map(({ itemId, itemCount }) => ({ id: itemId, count: itemCount })),
  );
  const reportedOf = (id: number) => reported.find(award => award.id === id)?.count ?? 0;
  return merged(drops)
    .map(({ id, count }) => ({ id, count: Math.min(count, reportedOf(id)) }))
    .filter(({ count }) => count > 0);
}

function lastOpening(now: number): number {
  const today = startOfDay(dayAt(now));
  const hours = [OPENING_HOURS.at(-1)! - 24, ...OPENING_HOURS];
  return today + HOUR_MS * hours.findLast(hour => today + hour * HOUR_MS <= now)!;
}

/** The lucky-bag hook game: a round for everybody at certain hours. */
export const activity102 = feature('activity102', kit => {
  const { world, onPlayer } = kit;
  const { clock } = world;
  let begunByHand = 0;
  let announced = lastOpening(clock.now());
  const event = kit.activity({
    type: 102,
    name: '全民福袋',
    centre: true,
    runs: 'always',
    redPoints: player => secondsLeft(player) > 0,
    scenario: { arrange: () => begin() },
  });
  /**
   * The player's rounds, named by the time at which they opened. A device that lost its line may still hold what it has
   * won in a round, and report it after the next one.
   */
  const playOf = kit.state(() => ({ joined: 0, begunAt: 0, unpaid: [] as number[] }));

  const planOf = (round: number) => dropPlan(world.company.dice('hookGame', round));
  const currentRound = () => Math.max(begunByHand, lastOpening(clock.now()));

  function begin(): void {
    announced = begunByHand = clock.now();
  }

  const isOpening = () => clock.now() < currentRound() + OPEN_MS;

  function hasPlayed(player: Player): boolean {
    const { joined, unpaid } = playOf(player);
    return joined === currentRound() && !unpaid.includes(joined);
  }

  function secondsLeft(player: Player): number {
    const { joined, begunAt } = playOf(player);
    if (!event.isOpen(player) || hasPlayed(player)) return 0;
    const hasJoined = joined === currentRound();
    if (hasJoined && begunAt) return Math.max(0, ROUND_SECONDS - Math.floor((clock.now() - begunAt) / 1000));
    return hasJoined || isOpening() ? ROUND_SECONDS : 0;
  }

  const invite = (player: Player, seconds?: number) =>
    player.push(CmdCode.FU_DAI_BEGIN, buildProto.MissedCall, { secondsLeft: seconds });

  /** Calls the player to the round once he is idle, unless he has found it by himself before. */
  function inviteOnceIdle(player: Player): void {
    const round = currentRound();
    world.rooms.onceIdle(player, () => {
      const isAwaited = playOf(player).joined !== round && secondsLeft(player) > 0;
      if (isAwaited) invite(player, (round + CallLasts.luckyBag - clock.now()) / 1000);
    });
  }

  world.timers.every(WATCH_MS, () => {
    if (announced === currentRound()) return;
    announced = currentRound();
    world.accounts.players.forEach(inviteOnceIdle);
  });

  const join = { request: buildProto.FuDaiUserJoinReq, reply: buildProto.FuDaiUserJoinResp };
  onPlayer(CmdCode.FU_DAI_JOIN, join, ({ player, request, reply }) => {
    if (hasPlayed(player) && isOpening()) throw new Refusal('本场您已参加过');
    const leftTimeSeconds = secondsLeft(player);
    if (leftTimeSeconds === 0) return reply({ leftTimeSeconds });
    const [play, round] = [playOf(player), currentRound()];
    if (play.joined !== round)
      Object.assign(play, { joined: round, begunAt: 0, unpaid: [...play.unpaid, round].slice(-MOST_UNPAID) });
    // The client asks before it leaves the room, and again when the game begins. A newcomer reads the guide in between.
    if (!request.isOnHisWay) {
      world.rooms.awaitReturn(player);
      play.begunAt ||= clock.now();
    }
    reply({
      leftTimeSeconds,
      totalTimeSeconds: ROUND_SECONDS,
      hookConfig: JSON.stringify(HOOKS),
      groupList: planAfter(ROUND_SECONDS - leftTimeSeconds, planOf(round)),
      additionList: VIP_ADDITIONS.map(addition => ({ addition })),
      round,
    });
  });

  const commit = { request: buildProto.FuDaiCommitReq, reply: buildProto.FuDaiCommitResp };
  onPlayer(CmdCode.FU_DAI_COMMIT, commit, ({ player, request, reply }) => {
    const play = playOf(player);
    // A client whose line has broken reports its round twice.
    const round = request.round || play.joined;
    if (!play.unpaid.includes(round)) return reply({});
    play.unpaid = play.unpaid.filter(each => each !== round);

    const won = withinPlan([score(request.originScore), ...request.itemList], planOf(round));
    const beans = won.find(({ id }) => id === PropId.SCORE)?.count ?? 0;
    const mostAdded = Math.floor(beans * VIP_ADDITIONS[Math.min(player.record.vip, VIP_ADDITIONS.length - 1)]);
    const totalGetScore = beans + Math.max(0, Math.min(request.additionScore, mostAdded));
    const itemList = won.filter(({ id }) => id !== PropId.SCORE);
    player.wallet.give(score(totalGetScore), ...itemList);
    reply({ totalGetScore, itemList });
    // A client that lost its game with the line no longer adds up what the reply says, so it gets the new amounts.
    player.pushBelongings();
  });

  kit.scenario('luckyBagGuide', {
    ...VETERAN,
    about: 'A lucky-bag round, for a player who has never had one',
    activities: [102],
    arrange({ record }) {
      const others = Object.keys(MODULE_STEPS)
        .map(Number)
        .filter(group => group !== GUIDE_GROUP);
      record.guide = { ...freshGuide(GuideKind.itemList), step: FINISHED, done: others };
      begin();
    },
  });

  kit.cue('begin a lucky-bag round', player => {
    begin();
    invite(player);
  });
});
