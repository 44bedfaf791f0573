import { MODULEGUIDE_LIST } from '@game/common/data/guides';
import { PRIZE_FISH_WORTH, STAGE_NUMERALS } from '@game/common/data/prizePool';
import { type Award, awardsToText, PropId, score } from '@game/common/data/props';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { probDescOf } from '../../families/chances';
import { beansOf, diamonds } from '../../families/goods';
import { feature, Refusal } from '../../feature';
import type { Seat } from '../../room/Seat';
import { finishGuide, grantPrice, isGuideDue } from '../../families/guidance';

/** A prize fish adds this share of its value to the pool, on top of what it pays. */
const POOL_SHARE = 0.1;
/** The chance of each card in percent, from the finest prize down. */
const CHANCES = [3, 7, 15, 20, 25, 30];
const DRAWING_SECONDS = 3;
/**
 * The pool's guide. Below this level nobody has the pool. The guide's draw needs no prize fish, and wins a prop that
 * the next guide explains.
 */
const GUIDE = { group: MODULEGUIDE_LIST.OpenJubaoPen, level: 4 };

type Row = [valueCost: number, needFishCount: number, greenDiamondCost: number, topPrize: number, diamonds: number];
const ROWS: Row[] = [
  [500, 3, 1, PropId.LAMP, 2],
  [5000, 5, 2, PropId.BRASS_MISSILE, 5],
  [25_000, 8, 5, PropId.SILVER_MISSILE, 15],
  [100_000, 10, 10, PropId.GOLD_MISSILE, 40],
  [500_000, 15, 20, PropId.PLATINUM_MISSILE, 100],
];

const STAGES = ROWS.map(([valueCost, needFishCount, greenDiamondCost, topPrize, diamonds], index) => {
  const prizes: Award[] = [
    { id: topPrize, count: 1 },
    score(valueCost * 5),
    { id: PropId.SPAR, count: diamonds * 5 },
    { id: PropId.DIAMOND, count: diamonds },
    score(valueCost * 2),
    score(valueCost),
  ];
  return { stage: index + 1, valueCost, needFishCount, greenDiamondCost, prizes };
});
type Stage = (typeof STAGES)[number];

const chancesOf = ({ prizes }: Stage) => prizes.map((prize, card) => ({ ...prize, weight: CHANCES[card] }));

/** What a bean in the pool wins on average, less the diamonds that a draw costs. Only the first stage yields less. */
export const POOL_YIELD = yieldOf(STAGES[STAGES.length - 1]);

function yieldOf(stage: Stage): number {
  const won = chancesOf(stage).reduce((sum, prize) => sum + (prize.weight / 100) * beansOf([prize]), 0);
  return (won - beansOf([diamonds(stage.greenDiamondCost)])) / stage.valueCost;
}

const CONFIG = {
  items: STAGES.map(stage => ({ ...stage, needFishMultiple: PRIZE_FISH_WORTH, awards: awardsToText(stage.prizes) })),
  probDesc: probDescOf(STAGES.map((stage, index) => [`${STAGE_NUMERALS[index]}阶`, chancesOf(stage)])),
};

/** Each player's prize pool, which fills from prize fish and is spent on a draw among six cards. */
export const prizePool = feature('prizePool', ({ onPlayer, onSeat, when, state, world }) => {
  const poolOf = state(() => ({ value: 0, fishCount: 0 }));

  function isMet(player: Player, { valueCost, needFishCount, greenDiamondCost }: Stage): boolean {
    const { value, fishCount } = poolOf(player);
    return value >= valueCost && fishCount >= needFishCount && player.wallet.count(PropId.DIAMOND) >= greenDiamondCost;
  }

  const infoOf = (player: Player) => ({
    ...poolOf(player),
    maxValue: STAGES[STAGES.length - 1].valueCost,
    greenDiamond: player.wallet.count(PropId.DIAMOND),
    hightLightStages: STAGES.filter(stage => isMet(player, stage)).map(({ stage }) => stage),
  });

  /** The stages that each seat's button showed last. */
  const lit = new WeakMap<Seat, string>();
  const stagesOf = (player: Player) => infoOf(player).hightLightStages.join(',');

  function highlight(seat: Seat): void {
    const push = { currValue: poolOf(seat.player).value, stages: stagesOf(seat.player) };
    lit.set(seat, push.stages);
    seat.push(CmdCode.GAME_SERVER_JU_BAO_PEN_HIGHLIGHT, buildProto.JuBaoPenToggleBtnMsg, push);
  }

  function fillFirstStage(player: Player): void {
    const [{ valueCost, needFishCount, greenDiamondCost }] = STAGES;
    const pool = poolOf(player);
    pool.value = Math.max(pool.value, valueCost);
    pool.fishCount = Math.max(pool.fishCount, needFishCount);
    grantPrice(player, { id: PropId.DIAMOND, count: greenDiamondCost });
  }

  when('enterRoom', highlight);
  when('pricing', ({ player }, cost, kind) => {
    const { worth } = speciesOf(kind);
    if (player.level >= GUIDE.level && worth >= PRIZE_FISH_WORTH) cost.worth += worth * POOL_SHARE * POOL_YIELD;
  });
  when('catching', ({ player }, haul) => {
    if (player.level < GUIDE.level) return;
    for (const caught of haul.fish.filter(({ fish }) => fish.species.worth >= PRIZE_FISH_WORTH)) {
      caught.toPrizePool = Math.ceil(caught.value * POOL_SHARE);
      poolOf(player).value += caught.toPrizePool;
      poolOf(player).fishCount++;
    }
  });
  when('caught', (seat, haul) => haul.fish.some(({ toPrizePool }) => toPrizePool > 0) && highlight(seat));
  // A draw costs diamonds, so a player who spends or gains some may have another stage to draw.
  when('walletChanged', (player, _way, { id }) => {
    const seat = id === PropId.DIAMOND ? world.rooms.seatOf(player) : undefined;
    if (seat && lit.has(seat) && lit.get(seat) !== stagesOf(player)) highlight(seat);
  });

  onPlayer(CmdCode.JU_BAO_PEN_STATIC, { reply: buildProto.JuBaoPenConfig }, ({ reply }) => reply(CONFIG));
  onPlayer(CmdCode.JU_BAO_PEN_INFO, { reply: buildProto.JuBaoPenUserInfo }, ({ player, reply }) => {
    if (player.level < GUIDE.level || !isGuideDue(player, GUIDE.group)) return reply(infoOf(player));
    fillFirstStage(player);
    // The view opens on the highest stage in this list, but the guide explains the first one.
    reply({ ...infoOf(player), hightLightStages: [STAGES[0].stage] });
  });

  const raffle = { request: buildProto.JuBaoPenRaffleReq, reply: buildProto.JuBaoPenRaffleResp };
  onSeat(CmdCode.JU_BAO_PEN_RAFFLE, raffle, ({ seat, player, request, reply }) => {
    const stage = STAGES.find(({ stage }) => stage === request.stage);
    if (!stage || !isMet(player, stage)) throw new Refusal('还没有达到抽奖条件');
    poolOf(player).value -= stage.valueCost;
    poolOf(player).fishCount -= stage.needFishCount;
    player.wallet.take({ id: PropId.DIAMOND, count: stage.greenDiamondCost });

    // Only the first stage was filled for the guide, so only there the guide's prize is certain.
    const isGuided = stage === STAGES[0] && isGuideDue(player, GUIDE.group);
    const guidedPrize = isGuided ? stage.prizes.find(({ id }) => id === PropId.SPAR) : undefined;
    const won = guidedPrize ?? world.dice.weighted(chancesOf(stage));
    finishGuide(player, GUIDE.group);
    player.wallet.give(won);
    reply({ winId: won.id, winCount: won.count, info: infoOf(player) });
    highlight(seat);
    seat.opposite?.push(CmdCode.JU_BAO_PEN_RAFFLEING, buildProto.JuBaoPenRafflingMsg, {
      disappearDelay: DRAWING_SECONDS,
    });
  });
});
