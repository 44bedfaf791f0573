/*
 * Lets seated players bet on a running fish race and spend diamonds to slow a fish. `RaceCourse`
 * drives the stages and pays out, while the handlers here check requests, move currency and pass
 * bets and hits on to the race. Sitting down comes first, since it joins or begins the race that
 * bets and skills look up. Jackpot, past winners and open stakes are shared state that outlasts a
 * single race.
 */
import { BetKind, RaceResult, RaceSkill, RaceStage, segmentAt, SLOWING } from '@game/common/data/fishRace';
import { PropId } from '@game/common/data/props';
import { GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode, type SaiYuBetReq, type SaiYuUseSkillReq } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';
import { turnedAway } from '../../room/RoomRules';
import { VETERAN } from '../../scenarios/Scenario';
import { FISH } from './smallGames/Race';
import { balancesOf, CURRENCIES, type OpenStakes, PAST_WINNERS, RaceCourse, STAKES } from './smallGames/RaceCourse';

export const FIRST_JACKPOT = 1_500_000;
/** What each skill does. `propCount` is its price in diamonds. */
const SKILLS = [
  { type: RaceSkill.HAMMER, propCount: 2, missChance: 0.3, drops: 1 },
  { type: RaceSkill.FREEZE, propCount: 5, missChance: 0, drops: 2 },
];
/**
 * The weights add up to 11, so a lock comes 4 times in 11 and a lamp once.
 */
const DROPS = [
  { weight: 4, id: PropId.LOCK },
  { weight: 4, id: PropId.FREEZE },
  { weight: 2, id: PropId.QUICK_BULLET },
  { weight: 1, id: PropId.LAMP },
];

/** The fish race. Clients match replies to requests by their order, so a bet or a skill is never refused by an error. */
export const fishRace = feature('fishRace', ({ onPlayer, when, shared, scenario, cue, world }) => {
  const { dice } = world;
  // The past winners shown before any race has been run come from dice of their own, not from
  // those that decide races.
  const annals = shared(() => {
    const past = world.company.dice('fish race');
    return { jackpot: FIRST_JACKPOT, winners: range(1, PAST_WINNERS).map(() => past.pick(FISH)) };
  });
  const parlour = world.parlours.open({
    serverId: 201,
    name: '赛鱼',
    sitDown: player => player.session?.send(GAMECODE, CmdCode.LITTLE_GAME_SITDOWN, new Uint8Array()),
  });
  const openStakes = shared((): OpenStakes => ({ list: [] }), { key: 'openStakes' });
  const course = new RaceCourse(world, parlour, annals, openStakes);
  // Does nothing while a race is on. Otherwise it empties the list of open stakes as it refunds
  // them, so a later login doesn't pay them twice.
  when('login', () => course.refundLostRace());
  // Undefined both for a player who isn't seated and when no race is on.
  const raceOf = (player: Player) => (parlour.players.includes(player) ? course.race : undefined);

  // Checks the request, takes the stake, then books it. The result code tells the client of a
  // failure, and nothing is taken unless all checks pass.
  function bet(player: Player, { id: fish, useType: kind, useCount: amount }: SaiYuBetReq): number {
    const race = raceOf(player);
    // The outcome is told a moment after the betting stage ends, so this flag, not the stage,
    // decides whether a late bet counts.
    if (!race || race.isTold) return RaceResult.CLOSED;
    // In a jackpot race a player may back one fish only, though he may raise his stake on it.
    // After a bet on fish 2, another on 2 passes and one on 3 is invalid.
    const hedges = race.pool.isAwardPoolRace && race.betsOf(player).some(other => other.fish !== fish);
    // An unknown kind has no list of stakes and fails here, before it is used to look up a
    // currency.
    if (hedges || !FISH.includes(fish) || !STAKES[kind]?.includes(amount)) return RaceResult.INVALID;
    if (player.wallet.count(CURRENCIES[kind]) < amount) return RaceResult.TOO_POOR;
    player.wallet.take({ id: CURRENCIES[kind], count: amount });
    course.take(race, [{ player, fish, kind, amount }]);
    return RaceResult.DONE;
  }

  // Slows a fish for this player. A miss costs as much as a hit but brings no tools.
  function useSkill(player: Player, { skillType, fish: index }: SaiYuUseSkillReq) {
    const race = raceOf(player);
    const skill = SKILLS.find(({ type }) => type === skillType);
    if (!race || course.stage.currentStage !== RaceStage.RUN) return { result: RaceResult.CLOSED };
    // The request gives a position in `FISH`, not a fish's number as a bet does: 0 means fish 1.
    if (!skill || !FISH[index]) return { result: RaceResult.INVALID };
    if (player.wallet.count(PropId.DIAMOND) < skill.propCount) return { result: RaceResult.TOO_POOR };
    const isMissed = dice.chance(skill.missChance);
    // After a miss `slow` isn't called, so no hit is recorded. When it is called and succeeds, the
    // hit is already stored with the race.
    const slows = !isMissed && race.slow(player, FISH[index], segmentAt(course.secondsInStage), SLOWING[skillType]);
    // A hit that can't slow the fish is free.
    if (!isMissed && !slows) return { result: RaceResult.DONE };
    player.wallet.take({ id: PropId.DIAMOND, count: skill.propCount });
    if (isMissed) return { result: RaceResult.MISSED };
    // Each drop is drawn by itself, so a freeze may bring the same tool twice.
    const tools = range(1, skill.drops).map(() => ({ id: dice.weighted(DROPS).id, count: 1 }));
    player.wallet.give(...tools);
    return { result: RaceResult.SLOWED, tools };
  }

  onPlayer(CmdCode.SAI_YU_SITDOWN_REQ, { reply: buildProto.SaiYuSitDownResp }, ({ player, reply }) => {
    if (!parlour.players.includes(player)) throw turnedAway('请重新进入房间');
    // Begins a race if none is on, so it must come before the stage is read for the reply.
    const race = course.join();
    const own = race.book([], race.betsOf(player));
    // The path goes out only once it has been told, because it names the winner while bets may
    // still be open. The list holds just the fish that this player has backed.
    reply({
      ...course.stage,
      prev: race.isTold ? race.path : undefined,
      betScoreList: STAKES[BetKind.SCORE],
      betDiamondList: STAKES[BetKind.DIAMOND],
      skillConfigs: SKILLS,
      list: own.filter(({ totalBetScore, totalBetDiamond }) => totalBetScore + totalBetDiamond > 0),
      awardPoolInfo: race.pool,
      history: annals().winners.map(a => ({ a })),
    });
    // Nothing is passed as new here, so the client gets the totals of all bets with zeros for
    // fresh ones.
    parlour.push(player, CmdCode.SAI_YU_PUSH_OTHER_BET, buildProto.SaiYuPushOtherBet, { list: race.book() });
    // The client asks again after a pause, in which it may have missed a payout.
    player.pushBelongings();
  });

  onPlayer(
    CmdCode.SAI_YU_BET_REQ,
    { request: buildProto.SaiYuBetReq, reply: buildProto.SaiYuBetResp },
    ({ player, request, reply }) =>
      reply({ result: request.fetchOnly ? RaceResult.DONE : bet(player, request), tr: balancesOf(player) }),
  );

  onPlayer(
    CmdCode.SAI_YU_USE_SKILL,
    { request: buildProto.SaiYuUseSkillReq, reply: buildProto.SaiYuUseSkillResp },
    ({ player, request, reply }) => {
      const { result, tools } = useSkill(player, request);
      reply({ result, tools, tr: balancesOf(player, tools) });
    },
  );

  scenario('fishRace', {
    ...VETERAN,
    about: 'Beans and diamonds to bet under 小游戏, 赛鱼',
    props: [{ id: PropId.DIAMOND, count: 5000 }],
  });
  // The flag is used up when the next race opens its betting. A race already on stays as it is.
  cue('make the next race a jackpot race', () => (course.isJackpotDue = true));
});
