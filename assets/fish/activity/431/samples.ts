/*
 * Supplies made-up data with which the event's views can be opened on their own. The helpers build
 * protocol messages from a few fixed values, and the samples table joins a view to its data and,
 * where it needs one, to the common scenario. The data entries are functions, so their messages
 * are built when asked for and not when the module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity431Config } from '@game/client/handle/layerScript/Activity/431/Act431Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity431';
import { buildProto } from '@game/common/proto';

const { ViewConfig } = Activity431Config;
const scenario = 'crickets';

/**
 * Every sample cricket has these same values; they differ by cid alone.
 */
const VALUES = { strength: 97, vigour: 73, attack: 118, blood: 400, power: 480, upgrade: 14, retire: 50 };
const SKILLS = { criticalProb: 18, blockProb: 11, blockDel: 35, counterProb: 18 };

/**
 * The cid doubles as the id, so a list must not repeat a cid if its crickets are to be told apart.
 */
const hero = (cid: number) =>
  buildProto.JqczQuQuInfo.create({ id: cid, cid, curLevel: 4, maxLevel: 20, ...VALUES, ...SKILLS });

/**
 * A function, so callers get new messages and cannot change each other's team.
 */
const team = () => [1, 6, 13].map(hero);

function battle() {
  const strike = (gid: number, hurt: number, more = {}) => ({ gid, hurt, ...more });
  // Added up by gid, 1 has 150 + 260 = 410 and 0 has 90 + 130 = 220. Against the blood of 400 in
  // VALUES only the first sum is enough to finish a cricket, so keep that in mind when changing a
  // number.
  const rounds = [
    { fights: [strike(1, 150, { counter: 1 }), strike(0, 90)] },
    { fights: [strike(0, 130, { critical: true })] },
    { fights: [strike(1, 260)] },
  ];
  // The opponents get cids 20, 16 and 12 for slots 0 to 2. All three duels share the one rounds
  // array.
  const [c1, c2, c3] = team().map((me, slot) => ({ me, he: hero(20 - slot * 4), rounds }));
  return buildProto.JqczChallengeInfoPush.create({ nick: ['小鱼干', '海风'], c1, c2, c3, r1: 1, r2: 1, r3: 1, win: 1 });
}

function blessing() {
  // The power is set by hand and is not the sum of the team, which would be 3 * 480 = 1440. Both
  // fighters are spread from this object and differ in nick alone.
  const fighter = { power: 1480, totalBless: 216, rate: [1.8, 1.8], myTeam: team() };
  const fighters = ['小鱼干', '海风'].map(nick => ({ ...fighter, nick }));
  const blessItem = { id: props.BLESSING.id, count: 30 };
  return buildProto.JqczFightStateResp.create({ fighters, blessItem, leftSeconds: 100 });
}

const AWARDS = [props.SOUL, props.BLESSING].map(({ id }) => ({ id, count: 20 }));

export const samples: Samples = {
  act431: { scenario, view: ViewConstantVals.ACTIVITY_431 },
  act431Advert: { scenario, view: ViewConstantVals.ACTIVITY_431AD },
  act431Caught: {
    view: ViewConstantVals.ACTIVITY_431GETTIPS,
    data: () => ({ datas: [1, 2, 3, 4, 5, 9, 12, 17, 20, 21, 22].map(hero) }),
  },
  act431Catching: { view: ViewConfig.CATCHINSECT, data: () => ({}) },
  act431Roster: { scenario, view: ViewConfig.MyHero },
  act431Picker: {
    scenario,
    view: ViewConfig.MyHeroSelect,
    // The selectId is the id of the first cricket in team(), so the selection points at one that
    // is already in the battle team.
    data: () => ({ isBattleView: true, myBattleHeroData: team(), selectId: 1 }),
  },
  act431Team: { scenario, view: ViewConfig.SLECTTEAM, data: () => ({ data: team().slice(1) }) },
  act431Battle: { view: ViewConfig.ATTACK, data: () => ({ recoderResp: battle() }) },
  act431Winner: { view: ViewConfig.CHALLENGERESULTTIPS, data: () => ({ nickName: '小鱼干' }) },
  act431Tips: { view: ViewConfig.TIPS, data: () => ({ str: '是否确认退役【九品】花牙灰？' }) },
  act431Trials: { scenario, view: ViewConfig.TRIALS },
  act431Match: { scenario, view: ViewConfig.MATCH },
  act431MatchAwards: {
    view: ViewConfig.MATCHAWARDSHOW,
    // Five bands, one for each placing the award panel lists; the numbers themselves are not used.
    data: () => [1, 2, 3, 4, 5].map(() => buildProto.JqczRankBand.create({ awards: AWARDS })),
  },
  act431Blessing: { scenario, view: ViewConfig.BLESSING, data: () => ({ data: blessing(), recordId: 1 }) },
  act431Task: { scenario, view: ViewConfig.TASK },
  act431Sign: { scenario, view: ViewConfig.SIGN },
  act431Pass: { scenario, view: ViewConfig.BATTLEPASS },
  act431PassTips: { scenario, view: ViewConfig.BATTLEPASSTIPS, data: () => ({ dj: 43101, awardInfo: AWARDS }) },
  act431Exchange: { scenario, view: ViewConfig.EXCHANGE },
  act431Gift: { scenario, view: ViewConfig.GIFT },
  act431Rank: { scenario, view: ViewConfig.RANK },
  act431ResetPower: { view: ViewConfig.RESETPOWERTIPS },
  act431Challenge: { view: ViewConfig.CHALLENGE },
  act431Rule: { view: ViewConfig.RULE, data: () => '1. 捕鱼、签到和完成任务可获得捕虫网。' },
};
