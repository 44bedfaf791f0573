/*
 * Turns broadcast news about the shared prize fish into what the player sees. News of a bigger
 * prize makes the fish count up. News of a catch splits by user id: the player's own leads to a
 * wheel and a jackpot view once the fish has died, and anyone else's takes the fish off the screen
 * and names the catcher.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PrizeFishNews } from '@game/common/data/prizeFish';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { BroadcastNews } from '@game/common/proto';
import { FishDescription } from '../fish/FishDescription';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { nameCatcher } from '../effect/special/killTip';
import { layers } from '../layers';
import type { Fish89 } from '../fishKinds/addOns/Fish89';
import { onceDead } from './onceDead';

/**
 * The news names a catcher by user id, not by a chair of this room, so `die` gets this instead.
 */
const NO_CHAIR = -1;
const { BONUS } = FISHNAMETYPE;

/** The text of the news is "kind,score". */
function read({ message }: BroadcastNews) {
  // A part that is no number becomes 0. "89,5000" gives kind 89 and score 5000; "89" alone leaves
  // the score undefined, which the return turns into 0.
  const [kind, score] = message.split(',').map(number => parseInt(number, 10) || 0);
  return { kind, score: score ?? 0 };
}

/** The prize fish counts up to its new prize. */
export function reciveGoldFishScore(layer: FishLayerScript, news: BroadcastNews): void {
  if (news.messagetype !== PrizeFishNews.PRIZE_GREW) return;
  const { kind, score } = read(news);
  const prize = layer.getFishForFishType(kind)?.node.getComponent<Fish89>('Fish89');
  prize?.playScoreAnim(score * PropmultManager.MultRate);
}

/** All rooms share one prize fish, and hear who caught it. */
export function reciveGoldFishDie(layer: FishLayerScript, news: BroadcastNews): void {
  if (news.messagetype !== PrizeFishNews.CAUGHT) return;
  const { kind, score } = read(news);
  // The player's own news neither kills nor removes a fish here, and with a score of 0 it shows
  // nothing at all.
  if (news.userID === GameUtil.userInfo.dwUserID) {
    if (score > 0) celebrate(layer, score);
    return;
  }
  const fish = layer.getFishForFishType(kind);
  if (fish) {
    // Read before `die`, so that the removal does not depend on what the fish object holds
    // afterwards.
    const { fishId } = fish;
    fish.die(NO_CHAIR);
    layer.popFishForFishId(fishId, true);
  }
  nameCatcher({ name: news.username, score: score * PropmultManager.MultRate, fishType: BONUS });
}

function celebrate(layer: FishLayerScript, score: number): void {
  const tell = () => showJackpot(score);
  const show = () => {
    turnWheel(score);
    void tell();
  };
  // `tell` serves both outcomes: after the wheel if the player is still in the room, or alone if
  // he has left.
  onceDead(layer, FishDescription.getFishDieAnimTime(BONUS), show, tell);
}

function turnWheel(score: number): void {
  layers.wheels()?.createZhuanPan(score, BONUS, ConstantVals.TURNTABLE_BOTTOMPOS, '', GameUtil.userInfo.chairId, true);
}

function showJackpot(score: number): Promise<unknown> {
  const prize = { fishType: BONUS, score: score * PropmultManager.MultRate };
  return PopLayerManger.popView(ViewConstantVals.GOLDFISHBAOJIANG, prize);
}
