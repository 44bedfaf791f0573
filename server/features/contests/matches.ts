/*
 * Answers the hall's requests about matches: the list, the details of one, enrolling and
 * withdrawing. It keeps no heats itself: `runHeats` holds them and returns the functions used
 * here, and the plans supply names, fees and prizes. When enrolling or withdrawing returns false,
 * the reply carries result 0.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { awardName } from '../../families/awards';
import { prizeAt, tiersOf } from '../../families/rank';
import { feature } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { CLASS, runHeats } from './matches/heats';
import { cards, PLANS, planOf, rulesOf, tipsOf } from './matches/plans';

/** Three matches that begin when they are full. */
export const matches = feature('matches', kit => {
  const { onPlayer, onSeat } = kit;
  const { heatOf, openHeat, enrol, withdraw, shorten } = runHeats(kit);

  // The list shows the count of the first award for first place, so the order of awards within a
  // plan matters.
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
      // A player sees his own heat if he asks about its match, and otherwise one that hasn't been
      // called yet, if there is one.
      const heat = own?.plan === plan ? own : openHeat(plan);
      // A full heat isn't called until its next tick. Until then the count stops one short, so a
      // match for 10 shows at most 9.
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
        tips: tipsOf(plan),
      });
    },
  );

  const operation = { request, reply: buildProto.LoginServerMatchOperationResp };
  // `result` is worked out before `score`, so the reply has the beans left after the fee.
  onPlayer(CmdCode.LOGINSERVER_MATCH_BAO_MING, operation, ({ player, request: { type }, reply }) =>
    reply({ result: Number(enrol(player, planOf(type))), score: player.wallet.score }),
  );
  onPlayer(CmdCode.LOGINSERVER_MATCH_CANCEL, operation, ({ player, request: { type }, reply }) =>
    reply({ result: Number(withdraw(player, type)), score: player.wallet.score }),
  );

  // What the player has won so far still counts at the end.
  onSeat(CmdCode.GAME_SERVER_GIVEUP, {}, ({ reply }) => reply());

  kit.scenario('matches', {
    ...VETERAN,
    about: 'Cards for every match; the list is behind 比赛 in the hall',
    props: [cards(6)],
  });
  kit.cue('shorten the match', (player, seconds = 15) => shorten(player, seconds), 'the seconds that are left');
});
