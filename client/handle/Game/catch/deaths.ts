import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { holdStage } from '@game/client/util/views/stage';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { canBeStar, speciesOf } from '@game/common/fish/species';
import type { GameServerFishFishState as FishState } from '@game/common/proto';
import { log, type Point } from '@game/engine';
import { VisibleBtnSharedData } from '../btn/VisibleBtnSharedData';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { landWithoutCoins, leaveToCoins } from '../effect/coin/pendingGains';
import { layers } from '../layers';
import { deathTuning } from './deathTuning';

/** What a wheel shows besides the score. */
interface WheelExtras {
  critMulti?: number;
  fishScoreBeforeCrit?: number;
  wingSkllOneShotKill?: number;
}

/** What one death pays, in the server's units. */
export interface Death {
  chairId: number;
  total: number;
  /** The total before bonuses. */
  base: number;
  jackpot: number;
  /** A special fish's own share of the total. */
  special: number;
  buff: number;
  multiple: number;
  /** The only death of its result. Only such a one gets a wheel or a view. */
  isSingle: boolean;
  /** Shared by all deaths of a result. */
  animId: number;
  extras: WheelExtras;
}

/** What brings the win to the seat: coins, a view of the big win, or the end of the fish's own show. */
type Bearer = 'coins' | 'view' | 'fish';

/** The ways in which a death can be shown; views take them and call them in their own time. */
interface Payout {
  coins(): void;
  wheel(): void;
  shownScore: number;
  /** What flies into the prize pool. */
  jackpot: number;
  cannonMultiple: number;
}

const _unShowCoinFishArray = new Set<number>([FISHNAMETYPE.LANDGOD, FISHNAMETYPE.BONUS, FISHNAMETYPE.SUNWUKONG]);
const GODDESS_KINDS = new Set<number>([FISHNAMETYPE.CHANGE, FISHNAMETYPE.YUDI]);

/** A skill may kill the whole sea at once. Spread over a few frames, which no eye sees, that causes no stutter. */
const DEATHS_PER_FRAME = 20;

/** Lets `kill` take the fish of one result in their order, and answers the sum of what it answered. */
export async function killInTurn(
  layer: FishLayerScript,
  states: readonly FishState[],
  kill: (state: FishState) => number,
): Promise<number> {
  for (const { fishid, fishState } of states.slice(DEATHS_PER_FRAME))
    if (fishState) layer.getFishForFishId(fishid)?.pretreatmentDie();
  let total = 0;
  for (const [place, state] of states.entries()) {
    if (place > 0 && place % DEATHS_PER_FRAME === 0) await layer.wait();
    total += kill(state);
  }
  return total;
}

/** Plays one state of a result, and answers what it paid, whether or not its fish is still here. */
export function handelOneFish(layer: FishLayerScript, state: FishState, isSingle: boolean, animId: number): number {
  if (!state.fishState) return 0;
  const fish = layer.getFishForFishId(state.fishid);
  if (!fish) {
    log.info('The caught fish has gone:', state.fishid);
    return state.fishScore;
  }
  const { critMulti, fishScoreBeforeCrit, oneShotKill } = state;
  startDeadAction(layer, fish, {
    chairId: state.charid,
    total: state.fishScore,
    base: state.beforeFishScore || state.fishScore,
    jackpot: state.addToJuBaoPen,
    special: 0,
    buff: state.cannonBuffScore,
    multiple: state.fishDeadMutiple,
    isSingle,
    animId,
    extras: { critMulti, fishScoreBeforeCrit, wingSkllOneShotKill: oneShotKill },
  });
  return state.fishScore;
}

/** The fish dies and leaves the list; its node stays for as long as its death takes. */
export function startDeadAction(layer: FishLayerScript, fish: Fish, death: Death): void {
  if (!fish.isValid) return;
  const { fishId, fishType: kind } = fish;
  const at = fish.getPostion();
  const payout = payoutOf(layer, fish, death);
  fish.isDie = true;
  fish.fishTurnTableScore = death.total;
  fish.fishScore = death.total * PropmultManager.MultRate;
  fish.die(death.chairId);
  // A fish that pays nothing here begins a play, which pays later.
  if (death.total === 0) layers.coins()?.addJbpYB(payout.jackpot, payout.cannonMultiple, at);

  const effects = layers.effects();
  effects?.checkShowEffect(kind, at, death.chairId);
  const showsItself = fish.delayShowTrunTable || effects?.checkIsUnActFish(kind);
  const bearer =
    (death.isSingle && showBigWin(layer, kind, death, payout)) ||
    (showsItself ? 'fish' : payPlainly(layer, fish, death, payout));
  if (bearer === 'coins') leaveToCoins(death.animId, death.chairId);
  if (bearer === 'fish') fish.whenGone(() => landWithoutCoins(death.animId, death.chairId));

  if (effects?.checkIsVirtPropFish(kind)) layer.popVirtFishForFishId(fishId);
  layer.popFishForFishId(fishId, true);
}

/** Each of the two bubble effects shows for its own kinds only. */
export function checkIsGreeOrBlueFish(kind: number, at: Point): void {
  const effects = layers.effects();
  effects?.createBluePaoEffect(kind, at);
  effects?.createGreenPaoEffect(kind, at);
}

export function showWheel(kind: number, chairId: number, score: number, countText: string, extras: WheelExtras): void {
  const wheels = layers.wheels();
  if (!wheels?.checkFishDieShowTurnTable(kind, chairId)) return;
  const place = GameUtil.isMyChair(chairId) ? ConstantVals.TURNTABLE_BOTTOMPOS : ConstantVals.TURNTABLE_TOPPOS;
  wheels.createZhuanPan(score, kind, place, countText, chairId, false, extras);
}

/** Reads all that it needs now: by the time of the coins the fish may be another. */
function payoutOf(layer: FishLayerScript, fish: Fish, death: Death): Payout {
  const { chairId, total, base, isSingle, multiple, animId } = death;
  const shown = (score: number) => score * PropmultManager.MultRate;
  const kind = fish.fishType;
  const at = fish.getPostion();
  const countText = layer.getCrystalFishCount(fish.node);
  const cannonMultiple = layers.cannons()?.getCannonNumberForChairId(chairId) ?? 0;
  const feedsPool = GameUtil.isMyChair(chairId) && !VisibleBtnSharedData.hides('prizepoll');
  const jackpot = feedsPool ? shown(death.jackpot) : 0;
  const [extra, special, buff] = [total - base, death.special, death.buff].map(shown);
  return {
    cannonMultiple,
    shownScore: total > 0 ? shown(total) + jackpot : 0,
    jackpot,
    wheel: () => showWheel(kind, chairId, total, countText, death.extras),
    coins() {
      if (base <= 0 || kind === FISHNAMETYPE.LANDGOD) return;
      layers
        .coins()
        ?.addCoin(
          kind,
          shown(base),
          cannonMultiple,
          extra,
          jackpot,
          at,
          chairId,
          isSingle,
          multiple,
          special,
          animId,
          buff,
        );
    },
  };
}

/** Null unless the kind has a view of its own, which then takes over the coins and the wheel. */
function showBigWin(layer: FishLayerScript, kind: number, death: Death, payout: Payout): Bearer | null {
  const effects = layers.effects();
  if (!effects) return null;
  const { chairId, multiple, total } = death;
  const { coins, wheel, shownScore: score, cannonMultiple } = payout;
  const isMine = GameUtil.isMyChair(chairId);
  const after = (seconds: number, show: () => unknown, bearer: Bearer = 'coins') => {
    const shown = layer.wait(seconds).then(show);
    if (isMine) holdStage(layer, shown);
    return bearer;
  };
  const isBurst = effects.checkBurstMoneyFish(kind);

  if (effects.checkGunLunFish(kind)) {
    return after(
      deathTuning.reels,
      () => effects.showMermaidEffectView(chairId, kind, score, cannonMultiple, coins, null, wheel, multiple, total),
      isBurst ? 'view' : 'coins',
    );
  }
  if (isMine && isBurst) {
    return after(
      deathTuning.p_burstMoneyDt,
      () => effects.showBurstMoney(String(score), coins, null, wheel, false, kind),
      'view',
    );
  }
  if (isMine && effects.checkVeryGoodFish(kind)) {
    return after(deathTuning.veryGood, () => effects.showVeryGoodView(score, coins, wheel, false, kind));
  }
  if (isMine && GODDESS_KINDS.has(kind)) {
    return after(deathTuning.goddess, () => effects.showChangeOrYudiEffect(chairId, kind, score, coins, wheel, null));
  }
  if (effects.checkIsDelayFish(kind) && kind !== FISHNAMETYPE.WORLDCUP) {
    return after(deathTuning.lateWheel, () => effects.creatDelayTimeFishCb(kind, wheel), 'fish');
  }
  return null;
}

function payPlainly(
  layer: FishLayerScript,
  fish: Fish,
  { chairId, isSingle, base }: Death,
  { coins, wheel }: Payout,
): Bearer {
  if (isSingle) wheel();
  if (base <= 0 || _unShowCoinFishArray.has(fish.fishType)) return 'fish';
  const isGreat = GameUtil.isMyChair(chairId) && canBeStar(speciesOf(fish.fishType));
  if (isGreat) holdStage(layer, layer.wait(deathTuning.greatCoins));
  const plainDelay = layers.wheels()?.checkShowZp(fish.fishType) ? 0 : deathTuning.p_normalFishDieCoinDt;
  layers.coins()?.addCoinFuncToList(coins, fish.coinFallDelayTime || plainDelay);
  return 'coins';
}
