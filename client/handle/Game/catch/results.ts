import { LoginManger } from '@game/client/handle/login/LoginManger';
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { AimedSkill } from '@game/common/data/cannonSkills';
import type { GameServerFishCatchFishResp as Result, GameServerFishFishState as FishState } from '@game/common/proto';
import { events } from '@game/engine';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { takeGain } from '../effect/coin/pendingGains';
import { layers } from '../layers';
import { WingCommonConfig } from '../wing/WingConstanVals';
import { checkIsGreeOrBlueFish, handelOneFish, killInTurn, showWheel } from './deaths';
import { shwoMissileAwardAnimation } from './missiles';

/** What ordinary and special results share. */
export type AnyResult = Pick<Result, 'charid' | 'fishscore' | 'exp' | 'gameServerFishFishState'> & {
  /** The special fish. Only a special result gives these two. */
  fishid?: number;
  totalGetScore?: number;
};

/** The guide's step that waits for a catch. */
export const FIRST_CATCH_STEP = 205;
const GUIDE_FISH_SECONDS = 2;
const SHOWN_KILLS: number[] = Object.values(WingCommonConfig.oneShotKillType);

/** A catch of the player's. */
export async function catchFish(layer: FishLayerScript, result: Result): Promise<void> {
  const session = GameUtil.globalDataInfo;
  if (session.bNewPlayerGuide && session.nNewPlayerGuideTypeID === FIRST_CATCH_STEP) passFirstCatchStep();
  if (result.gameServerFishFishState[0]?.fishid === layer._guideMainFishID) {
    await layer.wait(GUIDE_FISH_SECONDS);
    session.bGuideFishExit = false;
  }
  await onDealDeadFish(layer, result);
}

export function onDealDeadFish(layer: FishLayerScript, result: Result): Promise<void> {
  return playDeaths(layer, result, result.gameServerFishFishState.length === 1, fish => {
    layers.effects()?.createStoneEffect(fish.fishType, fish.getPostion());
  });
}

/** The fish that a result kills. */
export const caughtIn = ({ fishid: special, gameServerFishFishState: states }: AnyResult): number[] => [
  ...(special ? [special] : []),
  ...states.flatMap(({ fishState, fishid }) => (fishState ? fishid : [])),
];

/** A catch of the other seat. One that happened while the player was away only takes its fish off the screen. */
export async function catchOtherFish(layer: FishLayerScript, result: Result, ext?: FrameExt | null): Promise<void> {
  if (ext?.offLineMsg) {
    for (const id of caughtIn(result)) layer.popFishForFishId(id);
    return;
  }
  const catcher = playerAt(result.charid);
  await playDeaths(layer, result, true, (fish, { bulletId, fishScore, critMulti, fishScoreBeforeCrit }) => {
    if (bulletId === -AimedSkill.DRAGON)
      events.emit(ConstantVals.CALL_CANNON_ROTATION, { point: fish.getPostion(), chairId: result.charid });
    showWheel(fish.fishType, result.charid, fishScore, layer.getCrystalFishCount(fish.node), {
      critMulti,
      fishScoreBeforeCrit,
    });
    const amount = PropmultManager.convertNumberByMultRate(fishScore);
    if (catcher) layers.effects()?.checkFishBossDieTips(fish.fishType, catcher, amount);
  });
}

const playerAt = (chairId: number) => GameUtil.globalDataInfo.siteDownRespInfo.get(chairId)?.gameserver?.dwUserID;

/** Tells, when a show ends, whether its catcher still sits there. The next player in that chair has won nothing. */
export function catcherAt(chairId: number): { isStillThere(): boolean } {
  const catcher = playerAt(chairId);
  return { isStillThere: () => playerAt(chairId) === catcher };
}

/**
 * Fish that a wing killed at one blow die in the wing's show, and the last show plays the result when it ends.
 * False if there is no such show, and the result is to be played at once.
 */
export function checkFishDieIsNotByBullet<T extends AnyResult>(
  layer: FishLayerScript,
  respData: T,
  play: (result: T, ext: FrameExt | null) => unknown,
  ext: FrameExt | null,
): boolean {
  if (!events.hasListener(WingCommonConfig.notifyWingoOneKillPlay)) return false;
  const kills: [Fish, number][] = [];
  for (const { fishid, oneShotKill } of respData.gameServerFishFishState) {
    if (!SHOWN_KILLS.includes(oneShotKill)) continue;
    const fish = layer.getFishForFishId(fishid);
    if (!fish) break;
    kills.push([fish, oneShotKill]);
  }
  if (kills.length === 0) return false;

  // Without this the seat would show the win before the catch.
  const heldId = GameUtil.getAddScoreAnimId();
  layers.coins()?.expectGain(heldId, respData.charid, winOf(respData));
  const catcher = catcherAt(respData.charid);
  const playLate = (result: T, lateExt: FrameExt | null) => {
    takeGain(heldId, result.charid);
    play(result, catcher.isStillThere() ? lateExt : { offLineMsg: true });
  };
  kills.forEach(([fish, type], index) => {
    const callBack = index === kills.length - 1 ? playLate : undefined;
    events.emit(WingCommonConfig.notifyWingoOneKillPlay, respData.charid, fish, { type, respData, callBack, ext });
  });
  return true;
}

function winOf({ totalGetScore, gameServerFishFishState: states }: AnyResult): number {
  return totalGetScore ?? states.reduce((sum, { fishState, fishScore }) => (fishState ? sum + fishScore : sum), 0);
}

export function passFirstCatchStep(): void {
  GameUtil.onSendNewPlayerGuideDone(1, FIRST_CATCH_STEP + 1);
  LoginManger.onDealNewPlayerGuide(FIRST_CATCH_STEP + 1);
}

/**
 * Books a result's score as it comes, since by the end of a show it may be old, or the chair another player's. The own
 * seat shows it with `tellOwnSeat`, once it knows which win to hold back.
 */
export function takeScore({ charid: chairId, fishscore: score, exp }: AnyResult): void {
  if (!GameUtil.isMyChair(chairId))
    return void events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, exp, chairId });
  GameUtil.userInfo.lUserScore = score;
  GameUtil.userInfo.experience = exp;
}

export function tellOwnSeat({ charid: chairId }: AnyResult): void {
  if (GameUtil.isMyChair(chairId)) events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { chairId });
}

/** `announce` sees each fish that is still here before it dies. */
async function playDeaths(
  layer: FishLayerScript,
  result: Result,
  isSingle: boolean,
  announce: (fish: Fish, state: FishState) => void,
): Promise<void> {
  const { charid, gameServerFishFishState: states } = result;
  const animId = GameUtil.getAddScoreAnimId();
  const fishOf = ({ fishState, fishid }: FishState) => (fishState ? layer.getFishForFishId(fishid) : null);
  // All of them before the seat hears of the score, which holds these back.
  for (const state of states) if (fishOf(state)) layers.coins()?.expectGain(animId, state.charid, state.fishScore);

  const dying = killInTurn(layer, states, state => {
    const fish = fishOf(state);
    if (fish) {
      announce(fish, state);
      layers.effects()?.createSameBombEffect(fish.fishType, fish.getPostion());
      checkIsGreeOrBlueFish(fish.fishType, fish.getPostion());
    }
    return handelOneFish(layer, state, isSingle, animId);
  });
  tellOwnSeat(result);
  const total = await dying;
  if (states.length > 0) shwoMissileAwardAnimation(states[0].bulletId, charid, total);
}
