/*
 * Runs a climb in which players pay an order for each fight and spend pills on a hero who fights
 * for them. One state per player holds his floor and his hero; the page, the duels and the
 * trainings all read it. A win below the top raises the floor, and passing the last floor puts the
 * player on the ladder, where his opponents come from from then on. The opponent is settled before
 * the duel, together with the awards and what a win will do.
 */
import { props } from '@game/common/props/skyClimb';
import { type Award, score } from '@game/common/data/props';
import {
  CLIMB_SEASON,
  ClimbOption,
  FighterId,
  LAST_FLOOR,
  Season1007PropertyEnum,
  Season1007SkillEnum,
  Side,
} from '@game/common/data/skyClimb';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { brassMissiles, goldMissiles, silverMissiles } from '../../families/goods';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { duel, type Duellist } from './skyClimb/duel';
import { challenges, pills, sandals } from './skyClimb/goods';
import {
  asAwards,
  attributesAt,
  attributesOf,
  gainOf,
  newcomer,
  skillCost,
  skillText,
  TOP_SKILL_LEVEL,
  trainingCost,
} from './skyClimb/Hero';
import { Ladder } from './skyClimb/Ladder';
import { sellPacks } from './skyClimb/packs';
import { RULES } from './skyClimb/rules';
import { keepStandings, listed } from './skyClimb/standings';

const RULE_PREFIX = `SEASON_${CLIMB_SEASON}`;

const FIGHT_COST = challenges(1);

/** How strong a floor's guardian is, as a number of trainings. A newcomer can beat the first few. */
const guardianLevel = (floor: number) => 1.1 * floor - 4;
/**
 * Strength by place, counted in trainings as for the guardians: place 1 has 129, place 100 has 30.
 * It applies where the ladder's id belongs to no account.
 */
const championLevel = (place: number) => 130 - place;
const CHAMPION_SKILLS = {
  [Season1007SkillEnum.RYBF]: 6,
  [Season1007SkillEnum.WLXT]: 6,
  [Season1007SkillEnum.TYJW]: 6,
};

/**
 * Floor 1 shows `FIRST_GUARDIAN`, and the images repeat after every `LAST_GUARDIAN` floors.
 */
const guardianOf = (floor: number): number => FighterId.FIRST_GUARDIAN + ((floor - 1) % FighterId.LAST_GUARDIAN);

/**
 * Floor 20 gives 30 pills, 1500 score, a sandal and a brass missile; floor 30 gives 40 pills, 2000
 * score, a sandal and a silver one. The last floor is tested first, so its gold missile replaces
 * the one for a tenth floor.
 */
function floorAwards(floor: number): Award[] {
  const usual = [pills(10 + floor), score(500 + 50 * floor), sandals(1)];
  if (floor === LAST_FLOOR) return [...usual, goldMissiles(1)];
  return floor % 10 === 0 ? [...usual, floor % 30 === 0 ? silverMissiles(1) : brassMissiles(1)] : usual;
}
const LADDER_AWARDS = [pills(40), sandals(1)];

/** The play of season 1007. Each floor has a guardian, and above the last one players fight on a ladder. */
export const skyClimb = feature('skyClimb', owner => {
  const kit = seasonKit(owner, CLIMB_SEASON);
  servesOnly(kit, ...Object.values(props));
  const { world, onPlayer, page } = kit;
  // `floor` is the floor to be fought next, not the last one beaten. It starts at 1, with nothing
  // cleared.
  const stateOf = kit.state(() => ({ floor: 1, ...newcomer() }), { key: 'hero' });
  const ladder = new Ladder(kit);

  const clearedBy = (player: Player) => stateOf(player).floor - 1;
  // True from floor `LAST_FLOOR + 1` on. This one test switches the page, the opponents and the
  // awards from guardians to the ladder.
  const isAbove = (player: Player) => clearedBy(player) >= LAST_FLOOR;
  const held = (player: Player, { id, count }: Award) => ({ id, count, myCount: player.wallet.count(id) });
  // Built from the current state of whichever player is passed in, so a rival on the ladder fights
  // with his latest training even when he's away.
  const ownSide = (player: Player): Duellist => ({
    attributes: attributesOf(stateOf(player)),
    skills: stateOf(player).skills,
  });

  keepStandings(kit, ladder, clearedBy);
  sellPacks(kit, clearedBy);
  kit.dot('skyClimb', player => player.wallet.count(FIGHT_COST.id) >= FIGHT_COST.count);
  page(CmdCode.SEASON_JSJCT_GAME_LEVEL, buildProto.SeasonJsjctLevel, player => ({ level: stateOf(player).floor }));

  // Below the ladder the page shows a guardian with his health and the floor's awards. Above it,
  // `armyId` is 0 and the ranks around the player take the guardian's place.
  page(CmdCode.SEASON_JSJCT_MAIN_PAGE, buildProto.SeasonJsjctMainPageResp, player => {
    const hero = stateOf(player);
    const above = isAbove(player);
    return {
      currentLevel: hero.floor,
      pillCost: held(player, pills(trainingCost(hero))),
      challengeCost: held(player, FIGHT_COST),
      property: asAwards(attributesOf(hero)),
      ranks: above
        ? ladder.around(player.id).map(({ userId, rank: place }) => ({ ...listed(world, userId), rank: place }))
        : [],
      skills: Object.entries(hero.skills).map(([id, level]) => ({
        id: Number(id),
        level,
        desc: skillText(Number(id), level),
        ...(level < TOP_SKILL_LEVEL && { cost: pills(skillCost(level)) }),
      })),
      ...(above
        ? { armyId: 0, challengeAward: LADDER_AWARDS }
        : {
            armyId: guardianOf(hero.floor),
            armyHp: attributesAt(guardianLevel(hero.floor))[Season1007PropertyEnum.HP],
            challengeAward: floorAwards(hero.floor),
          }),
    };
  });

  /** The player's opponent. Below the ladder this is his floor's guardian, whatever place he asks for. */
  function opponentOf(player: Player, place: number) {
    const { floor } = stateOf(player);
    if (!isAbove(player)) {
      // The level is below zero on floors 1 to 3 (1.1 - 4 = -2.9 on the first) and reaches 7 on
      // floor 10, so `attributesAt` has to cope with negative and broken numbers.
      const guardian = { attributes: attributesAt(guardianLevel(floor)), skills: {} };
      // The awards are fixed here, for the floor being fought. `onWin` raises the floor before
      // they're handed out, and working them out later would pay for the next floor.
      return { image: guardianOf(floor), side: guardian, awards: floorAwards(floor), onWin: () => rise(player) };
    }
    const userId = ladder.opponentAt(place, player.id);
    const rival = world.accounts.withId(userId);
    return {
      image: FighterId.RIVAL,
      side: rival ? ownSide(rival) : { attributes: attributesAt(championLevel(place)), skills: CHAMPION_SKILLS },
      awards: LADDER_AWARDS,
      onWin: () => ladder.settle(player.id, userId),
    };
  }

  // A player joins the ladder on the win that clears the last floor. After that `opponentOf` no
  // longer hands out this function, so fights can't lead here again.
  function rise(player: Player): void {
    stateOf(player).floor++;
    if (isAbove(player)) ladder.join(player.id);
  }

  const challenge = { request: buildProto.SeasonJsjctChallengeReq, reply: buildProto.SeasonJsjctChallengeRes };
  onPlayer(CmdCode.SEASON_JSJCT_CHALLENGE, challenge, ({ player, request, reply }) => {
    // Comes before the payment, so an error while finding the opponent costs no order.
    const { image, side, awards, onWin } = opponentOf(player, request.armyId);
    // Paid before the duel, so a lost fight costs an order too.
    player.wallet.take(FIGHT_COST);
    const own = ownSide(player);
    const fight = duel(world.dice, own, side);
    if (fight.win) {
      // Runs only on a win; a defeat changes neither floor nor ladder.
      onWin();
      player.wallet.give(...awards);
    }
    reply({
      ...fight,
      playerInfo: [
        { pos: Side.LEFT, image: FighterId.HERO, totalHp: own.attributes[Season1007PropertyEnum.HP] },
        { pos: Side.RIGHT, image, totalHp: side.attributes[Season1007PropertyEnum.HP] },
      ],
      awards: fight.win ? awards : [],
    });
  });

  /** The trainings by the request's option. Each returns what the pills have gained. */
  const TRAININGS: Record<number, (player: Player, param: number) => number> = {
    [ClimbOption.SKILL](player, skill) {
      const { skills } = stateOf(player);
      const level = skills[skill];
      // The skill's number comes from the client. One that the hero doesn't have yields no level
      // and is refused before any pills are taken.
      if (!level) throw new Refusal(Refusal.INVALID);
      if (level === TOP_SKILL_LEVEL) throw new Refusal('该神通已满级');
      // The price goes by the level before the raise, the same one that the page shows.
      player.wallet.take(pills(skillCost(level)));
      skills[skill]++;
      return 1;
    },
    [ClimbOption.ATTRIBUTE](player, training) {
      const hero = stateOf(player);
      const gain = gainOf(training);
      // An unknown attribute has no gain. Without this check the line below would add a broken
      // entry to `raised`.
      if (!gain) throw new Refusal(Refusal.INVALID);
      // Must precede the raise, since the price is worked out from the hero as he stands.
      player.wallet.take(pills(trainingCost(hero)));
      hero.raised[training]++;
      return gain;
    },
  };
  const option = { request: buildProto.SeasonJsjctOptReq, reply: buildProto.SeasonJsjctOptRes };
  onPlayer(CmdCode.SEASON_JSJCT_OPT, option, ({ player, request: { opt, param }, reply }) => {
    // Options without an entry in the table are refused here, as calling a missing one would throw
    // a plain error.
    if (!TRAININGS[opt]) throw new Refusal(Refusal.INVALID);
    reply({ opt, param, value: TRAININGS[opt](player, param) });
  });

  const rule = { request: buildProto.QueryRuleReq, reply: buildProto.QueryRuleRes };
  owner.onPlayer(CmdCode.QUERY_RULE, rule, ({ request: { type }, reply }) => {
    // Cuts off the prefix and one separating character after it; what remains is the key in
    // `RULES`. Types of other seasons fall through to the refusal.
    const text = type.startsWith(RULE_PREFIX) ? RULES.get(type.slice(RULE_PREFIX.length + 1)) : undefined;
    if (!text) throw new Refusal('暂无规则说明');
    reply({ rule: text });
  });

  // The weights add up to 9: pills have 6 parts of it, a fight's order 2 and the sandals 1.
  kit.drop({
    rooms: SEASON_ROOM_IDS,
    chance: byWorth(0.01),
    awards: [
      { ...pills(3), weight: 6 },
      { ...challenges(1), weight: 2 },
      { ...sandals(1), weight: 1 },
    ],
  });

  owner.scenario('skyClimb', {
    ...VETERAN,
    about: 'The floors of heaven, with pills and orders in hand',
    season: CLIMB_SEASON,
    props: [challenges(50), pills(5000), sandals(60)],
  });
  owner.cue(
    'go to a floor of heaven',
    (player, floor = LAST_FLOOR + 1) => {
      // Sets the floor directly, without `rise`, so the ladder has to be joined here as well. The
      // default floor is the first one above the guardians.
      stateOf(player).floor = floor;
      if (isAbove(player)) ladder.join(player.id);
    },
    'floor',
  );
  owner.cue(
    'train the hero',
    (player, times = 20) => {
      const { raised } = stateOf(player);
      // Object keys are strings, hence the conversion. Each attribute gets the full number of
      // trainings, and no pills are taken.
      for (const training of Object.keys(raised)) raised[Number(training)] += times;
    },
    'times for each attribute',
  );
});
