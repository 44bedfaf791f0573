/*
 * Lets players send a fleet to each of four sea areas for compasses, shorten the voyage with sails
 * and claim what it finds. The end time in `fleetsOf` is the whole state of a hunt: no entry means
 * free, a future time at sea, a past one ready to claim. Beginning writes it, hurrying moves it to
 * now, and claiming deletes it. The finds are drawn only at the claim, or when leftovers are
 * mailed.
 */
import { type Award, score } from '@game/common/data/props';
import { HuntOption, NO_HUNT } from '@game/common/data/seaGodRoad';
import { props } from '@game/common/props/seaGodRoad';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import { merged } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { compasses, credit, hearts, sails } from './goods';

/**
 * `compasses` is the price of setting out and `sails` the price of finishing at once.
 */
interface Area {
  name: string;
  desc: string;
  minutes: number;
  compasses: number;
  sails: number;
  /** The awards of every hunt. */
  certain: readonly Award[];
  /** The possible awards, each up to that many. The two lists together fill the panel's six slots. */
  possible: readonly Award[];
}

/**
 * An area's map id is its position plus 1, and stored hunts are keyed by it, so reordering the
 * list would turn running hunts into hunts of other areas.
 */
const AREAS: readonly Area[] = [
  {
    name: '中央渔港',
    desc: '商船云集的港湾，总有水手遗落的钱袋。',
    minutes: 10,
    compasses: 1,
    sails: 1,
    certain: [credit(10), score(1500)],
    possible: [hearts(2), locks(3), freezes(2), diamonds(5)],
  },
  {
    name: '浅滩暗礁',
    desc: '暗礁撞沉过无数货船，宝箱就埋在沙下。',
    minutes: 30,
    compasses: 2,
    sails: 1,
    certain: [credit(25), score(3000), hearts(1)],
    possible: [hearts(3), lamps(2), diamonds(10)],
  },
  {
    name: '炼狱孤岛',
    desc: '火山脚下的海盗营地，越险的地方，宝藏越多。',
    minutes: 60,
    compasses: 3,
    sails: 2,
    certain: [credit(45), score(6000), hearts(2)],
    possible: [brassMissiles(1), sails(1), diamonds(20)],
  },
  {
    name: '海神秘境',
    desc: '传说海神将毕生珍藏沉入了这片漩涡。',
    minutes: 120,
    compasses: 5,
    sails: 3,
    certain: [credit(80), score(10_000), hearts(4)],
    possible: [silverMissiles(1), brassMissiles(2), goldMissiles(1)],
  },
];

/** How many of an area's possible prizes a fleet brings home. */
const LUCKY_FINDS = 1;

const RULES = rulesOf(
  '消耗指南针即可派出船队探宝，每片海域同时只能进行一次探宝。',
  '指南针可通过航海任务、海神手册与捕鱼掉落获得。',
  '使用疾风帆可立即完成探宝，探宝完成后请点击地图领取奖励。',
  `标有“最高”的奖励，每次探宝随机获得其中${LUCKY_FINDS}种。`,
);

/** Fleets that search four areas. The result tells whether a fleet of the player is back, or can set out. */
export function hunts(kit: EventKit) {
  const { clock, dice } = kit.world;
  /** By map id, the time at which the fleet is back. */
  const fleetsOf = kit.state((): Record<number, number> => ({}), { key: 'hunts' });

  // Gives one of three answers: `NO_HUNT` without a fleet, 0 for a fleet that is back, or the
  // seconds still to go, rounded up. The callers rely on `NO_HUNT` being neither 0 nor positive.
  function secondsLeft(player: Player, mapId: number): number {
    const end = fleetsOf(player)[mapId];
    return end === undefined ? NO_HUNT : Math.max(0, Math.ceil((end - clock.now()) / 1000));
  }

  // Joins the certain awards, in full, with one randomly picked possible award, whose count is
  // drawn from 1 up to the listed number.
  function findsIn({ certain, possible }: Area): Award[] {
    const finds = dice.shuffled(possible).slice(0, LUCKY_FINDS);
    // Merging adds up a prop that is in both lists: in the second area, 1 certain heart and 2
    // found ones become a single award of 3.
    return merged([...certain, ...finds.map(({ id, count }) => ({ id, count: dice.integer(1, count) }))]);
  }

  // Frees the area and draws the finds, but hands nothing over. The caller must deliver them, as
  // the claim does through the wallet and the leftovers by mail.
  function bringHome(player: Player, mapId: number, area: Area): Award[] {
    delete fleetsOf(player)[mapId];
    return findsIn(area);
  }

  // The player has also paid for a fleet that is still at sea.
  mailLeftovers(kit, kit.occasion, player =>
    AREAS.flatMap((area, index) => (index + 1 in fleetsOf(player) ? bringHome(player, index + 1, area) : [])),
  );

  function check(isRight: boolean, refusal: string): void {
    if (!isRight) throw new Refusal(refusal);
  }

  /** Each operation returns its awards. */
  const operations: Record<number, (player: Player, mapId: number, area: Area) => Award[]> = {
    [HuntOption.BEGIN](player, mapId, area) {
      // Also refuses while a returned fleet waits to be claimed, because a new end time would
      // replace it and its finds would be lost.
      check(secondsLeft(player, mapId) === NO_HUNT, '该海域正在探宝');
      // Taken before the fleet is stored, so a player with too few compasses starts no hunt.
      player.wallet.take(compasses(area.compasses));
      fleetsOf(player)[mapId] = clock.now() + area.minutes * 60_000;
      return [];
    },
    // Costs the same number of sails however little time remains, and is refused once the fleet is
    // back.
    [HuntOption.HURRY](player, mapId, area) {
      check(secondsLeft(player, mapId) > 0, '该海域没有进行中的探宝');
      player.wallet.take(sails(area.sails));
      // Brings the fleet back without paying; the player still has to claim the finds.
      fleetsOf(player)[mapId] = clock.now();
      return [];
    },
    [HuntOption.CLAIM](player, mapId, area) {
      // Refuses both a fleet at sea and an area without one, as only a returned fleet gives 0.
      check(secondsLeft(player, mapId) === 0, '探宝尚未完成');
      const finds = bringHome(player, mapId, area);
      player.wallet.give(...finds);
      return finds;
    },
  };

  kit.page(CmdCode.HAI_SHEN_TAN_BAO_PAGE, buildProto.HaiShenTanBaoPageResp, player => ({
    explorePropCount: player.wallet.count(props.COMPASS.id),
    speedUpPropId: props.SAIL.id,
    speedUpPropCount: player.wallet.count(props.SAIL.id),
    playRule: RULES,
    mapList: AREAS.map((area, index) => ({
      mapId: index + 1,
      mapName: `${area.name}（${area.minutes}分钟）`,
      mapDesc: area.desc,
      leftSeconds: secondsLeft(player, index + 1),
      costProps: area.compasses,
      speedUpCostProps: area.sails,
      awards: area.certain,
      propAwards: area.possible,
    })),
  }));

  const messages = { request: buildProto.HaiShenTanBaoOptReq, reply: buildProto.HaiShenTanBaoOptResp };
  kit.onPlayer(CmdCode.HAI_SHEN_TAN_BAO_OPT, messages, ({ player, request: { mapId, optType }, reply }) => {
    const area = AREAS[mapId - 1];
    const operate = operations[optType];
    // Map ids count from 1, so 0 or 5 finds no area and is refused, like an unknown operation.
    if (!area || !operate) throw new Refusal(Refusal.INVALID);
    // The properties are evaluated in order, so `operate` has already paid when `totalScore` is
    // read, and the reply shows the score after a claim.
    reply({ mapId, optType, awards: operate(player, mapId, area), totalScore: player.wallet.score });
  });

  // Keeps the entries and only ends the voyages, so the finds can still be claimed.
  kit.cue('bring the treasure hunters home', player => {
    for (const mapId in fleetsOf(player)) fleetsOf(player)[mapId] = clock.now();
  });

  // Requires a free area as well as enough compasses for that area's own price.
  const canSetOut = (player: Player, mapId: number, area: Area) =>
    secondsLeft(player, mapId) === NO_HUNT && player.wallet.count(props.COMPASS.id) >= area.compasses;
  // One area is enough: with a single compass and the first area free, the result is true.
  return (player: Player) =>
    AREAS.some((area, index) => secondsLeft(player, index + 1) === 0 || canSetOut(player, index + 1, area));
}
