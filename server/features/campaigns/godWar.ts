/*
 * Joins the parts of the god war and answers its room and page requests. Camps come first, because
 * jackpots, tokens, offices, fights and trials all build on them; offices and fights also need the
 * jackpots. Each catch in a camp's room adds to the player's weekly points and feeds his token,
 * and the room hears the new figures. Those weekly points are also what the offices receive as the
 * score.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { byWorth } from '../../families/Drops';
import { roomPlay } from '../../families/roomPlay';
import { feature, Refusal } from '../../feature';
import { openCamps } from './godWar/camps';
import { fightWar } from './godWar/fights';
import { keepJackpots } from './godWar/jackpots';
import { fillOffices } from './godWar/offices';
import { raiseTokens } from './godWar/token';
import { setTrials } from './godWar/trials';
import { contestScoreOf, worthOfHaul } from '../../room/Haul';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Only told to the client with the room info; nothing here runs on this interval.
 */
const JACKPOT_SECONDS = 5;
const SCORE_PER_POINT = 1000;

const RULE = colored(
  '#5a3210',
  [
    '1. 加入阵营后，在己方阵营渔场捕鱼，可获得神战积分，并为己方奖池积累幸运豆。',
    '2. 捕鱼有机会掉落进攻武器和防守武器，每周一0点重置。',
    '3. 进攻成功可将敌方奖池的幸运豆夺入己方奖池；敌方若已部署防守武器，进攻会被拦截。',
    '4. 每周一0点按积分排名授予神职，并瓜分己方奖池，奖励在阵营官员页领取。',
    '5. 奖池更高的一方为本周优胜方。',
  ].join('\n'),
);

/** Two camps fish for their jackpots, rob each other's and share out the divine offices. */
export const godWar = feature('godWar', kit => {
  const { world, when, onPlayer, onSeat } = kit;
  const weekOf = kit.state(() => ({ points: 0 }), { key: 'week', per: 'week' });
  const scoreOf = (player: Player) => weekOf(player).points;
  const war = openCamps(kit);
  const { camps, choiceOf, campAt } = war;
  const jackpots = keepJackpots(kit, war);
  const token = raiseTokens(kit, war);
  const offices = fillOffices(kit, war, jackpots, scoreOf);
  const fights = fightWar(kit, war, jackpots);
  setTrials(kit, war);
  roomPlay(kit, '诸');

  const jackpotAt = (seat: Seat) => {
    const camp = campAt(seat);
    // A seat outside the camps' rooms has no jackpot, so requests that need one are refused there.
    if (!camp) throw new Refusal('请先进入己方阵营渔场');
    return jackpots.of(camp);
  };

  when('configure', config => (config.feature_godwar = 1));
  when(
    'caught',
    (seat, haul) => {
      const { player, room } = seat;
      // Catches in other rooms earn neither points nor token progress. The check also keeps
      // `jackpotAt` below from throwing.
      if (!campAt(seat)) return;
      // Rounds up after the bonus, so any positive score earns at least one point. A score of 2500
      // gives 3 points without a bonus and, with a bonus of 0.5, 3.75 and thus 4. The bonus is
      // read before this catch feeds the token, so it counts from the next catch on.
      weekOf(player).points += Math.ceil((contestScoreOf(seat, haul) / SCORE_PER_POINT) * (1 + token.bonusOf(player)));
      token.gain(player, worthOfHaul(haul));
      room.broadcast(CmdCode.GOD_FIGHT_FISH_DIE, buildProto.GodFightFishDieResponse, {
        userId: player.id,
        weekScore: scoreOf(player),
        jackpot: jackpotAt(seat),
        shenQiInfo: token.stateOf(player),
      });
    },
    { robots: true },
  );
  // Each room drops the weapon and shield of its own camp only.
  for (const { room, weapon, shield } of camps)
    kit.drop({
      rooms: [room.serverId],
      chance: byWorth(1 / 400, 0.6),
      awards: [weapon, shield].map(({ id }) => ({ id, count: 1 })),
    });

  onPlayer(CmdCode.GOD_FIGHT_ROOM_INFO, { reply: buildProto.GodFightRoomInfoResp }, ({ player, reply }) =>
    reply({
      camp: choiceOf(player).camp,
      jackpotIntervalSeconds: JACKPOT_SECONDS,
      campInfos: camps.map(camp => ({ serverId: camp.room.serverId, jackpot: jackpots.of(camp), fishAdd: camp.about })),
    }),
  );
  onPlayer(CmdCode.GOD_FIGHT_LOGIN_REFRESH_JACKPOT, { reply: buildProto.GodFightJackpotLoginResp }, ({ reply }) =>
    reply({ jackpot: jackpots.all() }),
  );
  onPlayer(CmdCode.GOD_FIGHT_RANDOM_CAMP, { reply: buildProto.GodFightRandomCampResp }, ({ player, reply }) => {
    const choice = choiceOf(player);
    // Friends get the same camp, since players of different camps can't sit together here.
    const friends = world.rooms.friendsOf(player).map(choiceOf);
    // Camp 0 means that none is drawn yet, and `||=` leaves an earlier draw untouched, so asking
    // again changes nothing. The first friend with a camp decides; the dice are used only if no
    // friend has one.
    choice.camp ||= friends.find(({ camp }) => camp)?.camp ?? world.dice.pick(camps).number;
    reply(choice);
  });

  onSeat(CmdCode.GOD_FIGHT_SCORE_INFO, { reply: buildProto.GodFightScoreInfo }, ({ seat, player, reply }) =>
    reply({ weekScore: scoreOf(player), jackpot: jackpotAt(seat) }),
  );
  onSeat(
    CmdCode.GOD_FIGHT_GAME_REFRESH_OPT,
    { request: buildProto.GodFightRefreshOptReq, reply: buildProto.GodFightRefreshOptRes },
    ({ seat, reply }) => reply({ jackpot: jackpotAt(seat) }),
  );
  // The flags in `rp` go by position: the first marks unseen arms and the third an office award,
  // so the constant ones must keep their places. They are sent as 0 or 1.
  onSeat(CmdCode.GOD_FIGHT_MAIN_PAGE, { reply: buildProto.GodFightGameMainPageResponse }, ({ player, reply }) =>
    reply({
      playRule: RULE,
      rp: [fights.hasUnseenArms(player), false, offices.hasAward(player), false, false].map(Number),
    }),
  );

  kit.scenario('godWar', { ...VETERAN, about: 'No camp is drawn yet' });
  // One scenario for each camp, named by its number, such as `godWar1`.
  for (const camp of camps)
    kit.scenario(`godWar${camp.number}`, {
      ...VETERAN,
      about: `A member of ${camp.room.name}, with arms and an office to be rewarded`,
      props: [camp.weapon, camp.shield].map(({ id }) => ({ id, count: 5 })),
      arrange(player) {
        // Sets the camp directly, so the draw is skipped and a later request for a random camp
        // keeps this one.
        choiceOf(player).camp = camp.number;
        offices.appoint(player, camp, camp.number);
        token.gain(player, 280);
      },
    });
});
