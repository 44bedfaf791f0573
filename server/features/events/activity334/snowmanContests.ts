import { Answer, Role } from '@game/common/data/activity334';
import { CallLasts } from '@game/common/data/calls';
import { SystemMessage } from '@game/common/data/news';
import { amountOf } from '@game/common/data/props';
import { secondsToMidnight } from '@game/common/days';
import { LOGINCODE } from '@game/common/frame';
import { props } from '@game/common/props/activity334';
import { type BingXueBattlePkEndResp, buildProto, CmdCode, type Draft } from '@game/common/proto';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import type { Player } from '../../../accounts/Player';
import { profileOf } from '../../../company/Profile';
import type { Timer } from '../../../core/environment';
import type { EventKit } from '../../../families/event';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';

const CONTEST_MS = 3_600_000;
const PRIZE = amountOf(props.SNOWBALL.id)(60);
/** Made-up players notice a snowman after so many meals. */
const MEALS_TO_BE_NOTICED = 30;
/** Made-up players challenge a player once he has rested from feeding for so long, and has seen what it brought. */
const REST_MS = 10_000;
const CHANCE_THAT_HE_REFUSES = 0.2;

/** A challenge that waits for answers. A side that is missing is a made-up player. */
interface Challenge {
  challenger?: Player;
  challenged?: Player;
  agreed: Set<Player>;
}

interface Contest {
  /** The day of the player's last contest, or of one that he won because the other refused. */
  day?: number;
  /** The day on which the player refused a contest. Nobody challenges him again then, but he may challenge others. */
  refusedOn?: number;
  /** The running contest. A real rival has an id; a made-up one has a goal, which he reaches at an even pace. */
  running?: { endsAt: number; mealsBefore: number; meals: number; rivalId?: number; rivalsGoal: number };
  /** The result of the last contest, until the player has been told and paid. */
  outcome?: Draft<BingXueBattlePkEndResp>;
}

interface Snowmen {
  mealsOf(player: Player): number;
  /** Shows the contest to a player who has waited for the other's answer. */
  showPage(player: Player): void;
}

/** One contest a day: the player who feeds his snowman more often within the hour wins. */
export function snowmanContests(kit: EventKit, { mealsOf, showPage }: Snowmen) {
  const { world, occasion } = kit;
  const contestOf = kit.state((): Contest => ({}), { key: 'duel' });
  const challenges = new Map<Player, Challenge>();
  /** The players whom a made-up player has noticed and is about to challenge. */
  const noticed = new Map<Player, Timer>();

  const sidesOf = ({ challenger, challenged }: Challenge) =>
    [challenger, challenged].filter(side => side !== undefined);
  const isFree = (player: Player) => contestOf(player).day !== world.today() && !contestOf(player).running;
  const canBeChallenged = (player: Player) =>
    isFree(player) &&
    contestOf(player).refusedOn !== world.today() &&
    !challenges.has(player) &&
    occasion.isOpen(player);
  const realRivalOf = (player: Player) => world.accounts.withId(contestOf(player).running?.rivalId ?? 0);

  function rivalOf(player: Player) {
    const real = realRivalOf(player);
    return real ? profileOf(real) : madeUpRivalOf(player, contestOf(player).day);
  }
  const madeUpRivalOf = (player: Player, day = world.today()) => world.company.some(`snowman ${player.id}`, 1, day)[0];

  /** Finds a player who is online and has begun to feed a snowman of his own. */
  function findOpponent(player: Player): Player | undefined {
    const isReady = (it: Player) => it !== player && mealsOf(it) > 0 && canBeChallenged(it);
    const ready = world.accounts.online.filter(isReady);
    return ready.length > 0 ? world.dice.pick(ready) : undefined;
  }

  function propose(challenge: Challenge): void {
    const { challenger, challenged } = challenge;
    if (!sidesOf(challenge).every(isFree)) throw new Refusal('今日已挑战过');
    // A player who is tired of waiting may ask again. His first challenge then can neither begin nor pay any more.
    for (const side of sidesOf(challenge)) callOff(challenges.get(side), side);
    const invite = (player: Player | undefined, abUser: number, rival?: Player) => {
      if (!player) return;
      const { nickname: hisName, avatar: hisAvatar } = rival ? profileOf(rival) : madeUpRivalOf(player);
      const terms = { pkMinutes: CONTEST_MS / 60_000, winSnowBall: PRIZE.count };
      challenges.set(player, challenge);
      player.push(CmdCode.BING_XUE_PK_REQ, buildProto.BingXueBattlePkResp, { abUser, hisName, hisAvatar, ...terms });
    };
    invite(challenger, Role.CHALLENGER, challenged);
    invite(challenged, Role.CHALLENGED, challenger);
    world.timers.after(CallLasts.duel + SLOWEST_ANSWER_MS, () => expire(challenge));
  }

  function withdraw(challenge?: Challenge): void {
    if (!challenge) return;
    for (const side of sidesOf(challenge)) if (challenges.get(side) === challenge) challenges.delete(side);
  }

  /** Ends a challenge that nobody wins, and tells a player who has accepted it, since he waits for the contest. */
  function callOff(challenge?: Challenge, by?: Player): void {
    withdraw(challenge);
    const news = { type: SystemMessage.shortTip, message: '对方没有应战，雪人培养挑战已取消' };
    for (const player of challenge?.agreed ?? [])
      if (player !== by) player.push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, news);
  }

  function payWinner(player: Player): void {
    player.wallet.give(PRIZE);
    player.pushBackpack();
  }

  /** Lets the challenger win without a contest. */
  function yieldTo(challenger: Player): void {
    contestOf(challenger).day = world.today();
    const letter = { title: '雪人培养挑战', content: ['对手放弃了挑战，您不战而胜。'], awards: [PRIZE] };
    world.post.pay(challenger, letter, challenger.session !== undefined);
    challenger.pushBackpack();
    challenger.session?.send(LOGINCODE, CmdCode.BING_XUE_PK_SURRENDER);
  }

  /** Ends a challenge whose time is up. A player who hasn't answered has refused. */
  function expire(challenge: Challenge): void {
    const { challenger, agreed } = challenge;
    if (sidesOf(challenge).every(side => challenges.get(side) !== challenge)) return;
    if (!challenger || !agreed.has(challenger)) return callOff(challenge);
    withdraw(challenge);
    yieldTo(challenger);
  }

  function refuse(player: Player, challenge: Challenge): void {
    if (player === challenge.challenger) return callOff(challenge, player);
    withdraw(challenge);
    contestOf(player).refusedOn = world.today();
    if (challenge.challenger) yieldTo(challenge.challenger);
  }

  function accept(player: Player, challenge: Challenge): void {
    const { challenger, challenged, agreed } = challenge;
    const sides = sidesOf(challenge);
    agreed.add(player);
    if (agreed.size < sides.length) return;
    withdraw(challenge);
    if (challenger && !challenged && world.dice.chance(CHANCE_THAT_HE_REFUSES)) return yieldTo(challenger);
    const [endsAt, rivalsGoal] = [world.clock.now() + CONTEST_MS, world.dice.integer(6, 18)];
    for (const side of sides) {
      const rivalId = sides.find(other => other !== side)?.id;
      const running = { endsAt, mealsBefore: mealsOf(side), meals: 0, rivalId, rivalsGoal };
      Object.assign(contestOf(side), { day: world.today(), running });
    }
    for (const side of sides) if (side !== player) showPage(side);
  }

  function hisMeals(player: Player): number {
    const { running } = contestOf(player);
    const real = realRivalOf(player);
    if (real) return contestOf(real).running?.meals ?? 0;
    if (!running) return 0;
    return Math.floor(running.rivalsGoal * Math.min(1, 1 - (running.endsAt - world.clock.now()) / CONTEST_MS));
  }

  /** Ends the contest for both sides, whichever of them looks first. */
  function end(player: Player): void {
    const rival = realRivalOf(player);
    const sides = rival && contestOf(rival).running ? [player, rival] : [player];
    const outcomes = sides.map(side => {
      const [myPkFeeds, hisPkFeeds] = [contestOf(side).running?.meals ?? 0, hisMeals(side)];
      const winSnowBall = myPkFeeds > hisPkFeeds ? PRIZE.count : 0;
      return { hisName: rivalOf(side).nickname, myPkFeeds, hisPkFeeds, winSnowBall };
    });
    sides.forEach((side, i) => Object.assign(contestOf(side), { running: undefined, outcome: outcomes[i] }));
  }

  function takeOutcome(player: Player) {
    const contest = contestOf(player);
    const { outcome } = contest;
    delete contest.outcome;
    return outcome;
  }

  // When the event ends, nobody can open the page any more. The meals so far decide a running contest.
  mailLeftovers(kit, undefined, player => {
    if (contestOf(player).running) end(player);
    return takeOutcome(player)?.winSnowBall ? [PRIZE] : [];
  });

  kit.onPlayer(CmdCode.BING_XUE_PK_REQ, {}, ({ player: challenger }) =>
    propose({ challenger, challenged: findOpponent(challenger), agreed: new Set() }),
  );
  kit.onPlayer(CmdCode.BING_XUE_PK_BEGIN, { request: buildProto.BingXueBattleBeginReq }, ({ player, request }) => {
    const challenge = challenges.get(player);
    // A player whose line has broken accepts twice.
    if (!challenge && contestOf(player).running) return;
    if (!challenge) throw new Refusal('该挑战已失效');
    if (request.accept === Answer.ACCEPT) accept(player, challenge);
    else refuse(player, challenge);
  });

  const challenge = (challenged: Player) => propose({ challenged, agreed: new Set() });

  function challengeAtRest(player: Player): void {
    noticed.get(player)?.cancel();
    const wait = world.timers.after(REST_MS, () => {
      noticed.delete(player);
      if (canBeChallenged(player) && player.session) challenge(player);
    });
    noticed.set(player, wait);
  }

  kit.cue('challenge my snowman', challenge);
  kit.cue('end the snowman contest', player => {
    const [{ running }, rival] = [contestOf(player), realRivalOf(player)];
    for (const contest of [running, rival && contestOf(rival).running]) if (contest) contest.endsAt = world.clock.now();
  });

  const isRunning = (player: Player) => world.clock.now() < (contestOf(player).running?.endsAt ?? 0);

  return {
    isRunning,

    /** Whether a contest has ended and the player doesn't know the result yet. */
    isUntold(player: Player): boolean {
      const { running, outcome } = contestOf(player);
      return outcome !== undefined || (running !== undefined && !isRunning(player));
    },

    onFed(player: Player): void {
      const { running } = contestOf(player);
      if (running && isRunning(player)) running.meals = mealsOf(player) - running.mealsBefore;
      const isNoticed = mealsOf(player) >= MEALS_TO_BE_NOTICED && canBeChallenged(player) && world.dice.chance(0.1);
      if (isNoticed || noticed.has(player)) challengeAtRest(player);
    },

    standing(player: Player) {
      const { running } = contestOf(player);
      const now = world.clock.now();
      if (!running) return { pkSeconds: isFree(player) ? 0 : -secondsToMidnight(now) };
      const pkSeconds = Math.ceil((running.endsAt - now) / 1000);
      return { pkSeconds, myPkFeeds: running.meals, hisPkFeeds: hisMeals(player), hisAvatar: rivalOf(player).avatar };
    },

    /** Ends a contest whose time is up and pays its winner. Returns the result once. */
    settle(player: Player) {
      const { running } = contestOf(player);
      if (running && world.clock.now() >= running.endsAt) end(player);
      const outcome = takeOutcome(player);
      if (outcome?.winSnowBall) payWinner(player);
      return outcome;
    },
  };
}
