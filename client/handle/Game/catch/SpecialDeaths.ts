/*
 * Plays the outcome of a catch that kills further fish along with a special one. `catchspeFish`
 * sorts each result: a rose finch win and an offline message have short ways of their own, and the
 * rest goes through `play`, which builds up the lines, waits, and then kills the taken fish before
 * the special one. Fish can vanish during these waits, so a chain holds ids and looks the fish up
 * again at each stage. The set `doomed` spans the whole sequence and keeps a second result from
 * claiming the same fish.
 */
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { holdStage } from '@game/client/util/views/stage';
import { FISHNAMETYPE, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import type {
  GameServerFishCatchSpecialFishDeathResp as Result,
  GameServerFishFishState as FishState,
} from '@game/common/proto';
import type { Point } from '@game/engine';
import { landWithoutCoins } from '../effect/coin/pendingGains';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { layers } from '../layers';
import { checkIsGreeOrBlueFish, handelOneFish, killInTurn, startDeadAction } from './deaths';
import { deathTuning } from './deathTuning';
import { bomFishDieDelay, lineFishDieDelay, NO_KIND } from './lines';
import { shwoMissileAwardAnimation } from './missiles';
import { catcherAt, FIRST_CATCH_STEP, passFirstCatchStep, tellOwnSeat } from './results';

/** A special fish and those that it takes along, by id: a fish that is cleared meanwhile may return as another. */
interface Chain {
  result: Result;
  /** `NO_KIND` when the special fish isn't here, as with a missile. */
  kind: number;
  /**
   * Fixed at the start, so lines still have a place to leap from when the special fish is gone;
   * without one it is the middle of the screen.
   */
  origin: Point;
  taken: FishState[];
  animId: number;
}

const SPECIAL_CATCH_STEP = 105;

/** Plays the results of special catches: lines leap from the special fish to the others, then they all die. */
export class SpecialDeaths {
  /** Fish whose death is under way. A result that comes twice finds them gone. */
  private readonly doomed = new Set<number>();

  constructor(private readonly layer: FishLayerScript) {}

  catchspeFish(result: Result, ext?: FrameExt | null): void {
    // Null for other players' catches, so they can't advance the own player's guide.
    const step = GameUtil.isMyChair(result.charid) ? GameUtil.globalDataInfo.nNewPlayerGuideTypeID : null;
    if (step === FIRST_CATCH_STEP) passFirstCatchStep();
    const animId = GameUtil.getAddScoreAnimId();
    // The gain is announced only when the special fish is here and the message is live, as its
    // coins are what later bring the win.
    if (!ext?.offLineMsg && this.find(result.fishid))
      layers.coins()?.expectGain(animId, result.charid, result.totalGetScore);
    tellOwnSeat(result);

    const isRoseFinch = Math.abs(result.bulletId) === ConstantVals.SKILL_ROSEFINCHMISSILE;
    if (isRoseFinch && result.totalGetScore > 0) return this.playRoseFinch(result, animId);
    if (ext?.offLineMsg && this.find(result.fishid)) return this.removeSilently(result);
    if (step === SPECIAL_CATCH_STEP) GameUtil.onSendNewPlayerGuideDone(1, SPECIAL_CATCH_STEP + 1);
    void this.play(result, animId);
  }

  /** The states whose fish died and are here. */
  getFishSpecialAry({ gameServerFishFishState: states }: Result): FishState[] {
    return states.filter(state => state.fishState && this.find(state.fishid));
  }

  /**
   * Treats a doomed fish as absent. Use it to claim fish for a new result, not to reach those of a
   * running chain.
   */
  private find(fishId: number): Fish | null {
    return this.doomed.has(fishId) ? null : this.layer.getFishForFishId(fishId);
  }

  private fishOf({ result, kind, taken }: Chain): [special: Fish | null, taken: Fish[]] {
    // Asks the layer directly: the chain's own fish are in `doomed`, so `find` would return null
    // for them.
    const special = kind === NO_KIND ? null : this.layer.getFishForFishId(result.fishid);
    return [special, taken.flatMap(state => this.layer.getFishForFishId(state.fishid) ?? [])];
  }

  private playRoseFinch(result: Result, animId: number): void {
    const states = this.getFishSpecialAry(result);
    void killInTurn(this.layer, states, state => handelOneFish(this.layer, state, false, animId));
    shwoMissileAwardAnimation(result.bulletId, result.charid, result.totalGetScore);
  }

  private removeSilently(result: Result): void {
    // The special fish goes along whatever its state says; only the others are filtered by theirs.
    for (const { fishid } of [result, ...this.getFishSpecialAry(result)]) this.layer.popFishForFishId(fishid);
  }

  private async play(result: Result, animId: number): Promise<void> {
    const special = this.find(result.fishid);
    const chain: Chain = {
      result,
      kind: special?.fishType ?? NO_KIND,
      origin: special?.getPostion() ?? { x: ConstantVals.SCREENWIDTH / 2, y: ConstantVals.SCREENHEIGHT / 2 },
      taken: this.getFishSpecialAry(result),
      animId,
    };
    // Skill ticks skip fish marked this way, so the special fish isn't claimed again while its
    // lines build up.
    if (special) special.isDie = true;
    const ids = [...(special ? [result] : []), ...chain.taken].map(({ fishid }) => fishid);
    // Happens before the first `await`, so a repeated result finds the fish taken even if it
    // arrives directly afterwards.
    for (const id of ids) this.doomed.add(id);
    const catcher = catcherAt(result.charid);
    await this.buildUp(chain);
    // The catcher may have left during the build-up; the fish then disappear without coins or
    // effects.
    if (catcher.isStillThere()) await this.kill(chain);
    else for (const id of ids) this.layer.popFishForFishId(id);
    // Released at the end, because an id may come back with another fish, which must be catchable.
    for (const id of ids) this.doomed.delete(id);
  }

  private async buildUp(chain: Chain): Promise<void> {
    if (chain.kind === FISHNAMETYPE.ALLSCREENBOMFISH) {
      // A new level is shown while the bomb's fuse burns. If it waited, it would come in the middle of the win.
      bomFishDieDelay(...this.fishOf(chain));
      await this.layer.wait(deathTuning.p_fish28DieDelayTime);
      return this.drawLines(chain);
    }
    const seconds = secondsOfLines(chain);
    // Lines are drawn first and the wait follows, so they are seen before the deaths. A chain
    // without lines waits zero seconds.
    if (seconds !== null) this.drawLines(chain);
    const lines = this.layer.wait(seconds ?? 0);
    // Only the own player's stage is held; the catches of others don't delay what he is shown.
    if (GameUtil.isMyChair(chain.result.charid)) holdStage(this.layer, lines);
    await lines;
  }

  private drawLines(chain: Chain): void {
    const { bulletId, charid } = chain.result;
    const [special, taken] = this.fishOf(chain);
    if (GameUtil.getIsUnclearMissile(bulletId) || (!special && taken.length === 0)) return;
    const hasTaken = lineFishDieDelay(chain.origin, special, taken);
    if (hasTaken && GameUtil.isMyChair(charid)) MusicManger.playEffectById(Effect.LINEFISH);
  }

  private async kill(chain: Chain): Promise<void> {
    const { result, kind, taken, animId } = chain;
    const won = await killInTurn(this.layer, taken, state => {
      const fish = this.layer.getFishForFishId(state.fishid);
      if (fish) {
        checkIsGreeOrBlueFish(kind, fish.getPostion());
        layers.effects()?.createSameBombEffect(fish.fishType, fish.getPostion());
      }
      // Judged by the number of states in the result, not by the fish still here: one of three
      // left doesn't count as a single catch.
      return handelOneFish(this.layer, state, result.gameServerFishFishState.length === 1, animId);
    });
    // With 500 for the special fish and 200 won from the taken ones, the special fish's coins
    // bring 700.
    const total = result.fishSpecialScore + won;
    const [special] = this.fishOf(chain);
    if (special) this.killSpecial(special, chain, total);
    // A fish that has fled meanwhile, as from the pirate ship, has no coins to bring the win.
    else landWithoutCoins(animId, result.charid);
    shwoMissileAwardAnimation(result.bulletId, result.charid, total);
  }

  private killSpecial(special: Fish, { result, kind, origin, animId }: Chain, total: number): void {
    const effects = layers.effects();
    checkIsGreeOrBlueFish(kind, origin);
    effects?.createStoneEffect(kind, special.getPostion());
    effects?.createSameBombEffect(kind, special.getPostion());
    effects?.checkFishBossDieTips(kind, result.uidKillThisFish, special.fishScore);
    startDeadAction(this.layer, special, {
      chairId: result.charid,
      total,
      base: total,
      jackpot: result.addToJuBaoPen,
      special: result.fishSpecialScore,
      buff: 0,
      multiple: result.fishDeadMultiple2,
      isSingle: true,
      animId,
      extras: { wingSkllOneShotKill: result.gameServerFishFishState[0]?.oneShotKill ?? 0 },
    });
  }
}

/** Null for a chain without lines. */
function secondsOfLines({ kind, taken }: Chain): number | null {
  // The first two groups have their line time even when nothing was taken along. Other kinds need
  // at least one taken fish, and the pirate ship gets no lines in either case.
  if (ONE_ALL_FISH.has(kind)) return deathTuning.p_oneAllFishDt;
  if (RED_FISH.has(kind)) return deathTuning.p_redFishDt;
  return taken.length > 0 && kind !== FISHNAMETYPE.PIRATESSHIP ? deathTuning.p_otherKillFishDt : null;
}
