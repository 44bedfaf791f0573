/*
 * Connects the fish layer with the server's commands and the client's own events that concern
 * catches. Results of all four catch commands run through one wrapper, which does the bookkeeping,
 * offers the result to `checkFishDieIsNotByBullet`, and passes it to its own player only if that
 * declines.
 */
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import { ConstantVals } from '@game/client/util/ConstantVals';
import {
  buildProto,
  CmdCode,
  type GameServerFishCatchFishResp as Result,
  type GameServerFishCatchSpecialFishDeathResp as SpecialResult,
} from '@game/common/proto';
import { events } from '@game/engine';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { reciveCheckTouchHitFish, reciveMissileFireFishSend } from './missiles';
import { reciveGoldFishDie, reciveGoldFishScore } from './prizeFish';
import { type AnyResult, catchFish, catchOtherFish, caughtIn, checkFishDieIsNotByBullet, takeScore } from './results';
import { SkillCatches } from './SkillCatches';
import { SpecialDeaths } from './SpecialDeaths';

/** Gives the fish layer its ears for results, skills, missiles and the prize fish. */
export function listenForCatches(layer: FishLayerScript): void {
  listenForResults(layer);
  layer.listen(CmdCode.PRIZE_FISH_PUSH_INFO, buildProto.BroadcastNews, news => reciveGoldFishScore(layer, news));
  layer.listen(CmdCode.PRIZE_FISH_FISH_DEAD, buildProto.BroadcastNews, news => reciveGoldFishDie(layer, news));

  // Both skill events must reach the same instance, or clearing would not touch the record that
  // the ticks have built up.
  const skills = new SkillCatches(layer);
  events.on(ConstantVals.PAOTAI_SKILL_CATCH_FISH, tick => skills.cannonSkillCatchFishSend(tick), layer);
  events.on(ConstantVals.PAOTAI_CLEAR_RECORD_FISHID, () => skills.clearRecordCatchFishId(), layer);
  events.on(ConstantVals.SKILL_MISSILE_FIRE_FISH_SEND, use => reciveMissileFireFishSend(layer, use), layer);
  events.on(ConstantVals.CHECK_TOUCH_HIT_FISH, touch => reciveCheckTouchHitFish(layer, touch), layer);
}

function listenForResults(layer: FishLayerScript): void {
  const ordinary = buildProto.GameServerFishCatchFishResp;
  const special = buildProto.GameServerFishCatchSpecialFishDeathResp;
  const afterWings =
    <T extends AnyResult>(play: (result: T, ext: FrameExt | null) => unknown) =>
    (result: T, ext: FrameExt | null) => {
      // Catch and score are booked before anything is shown, so they count whichever way the
      // result is played.
      layer.noteCaught(caughtIn(result));
      takeScore(result);
      // A truthy answer ends the matter. Otherwise the answer of `play` is handed back, so a
      // promise from it reaches the caller.
      return checkFishDieIsNotByBullet(layer, result, play, ext) || play(result, ext);
    };

  // One instance serves the special results of the player and of others, which also share a
  // handler. Ordinary results have one for each.
  const deaths = new SpecialDeaths(layer);
  const catchFishCmd = afterWings<Result>(result => catchFish(layer, result));
  const catchOtherFishCmd = afterWings<Result>((result, ext) => catchOtherFish(layer, result, ext));
  const catchSpeFishCmd = afterWings<SpecialResult>((result, ext) => deaths.catchspeFish(result, ext));
  layer.listen(CmdCode.GAMESERVER_FISHCATCHFISH, ordinary, catchFishCmd);
  layer.listen(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, ordinary, catchOtherFishCmd);
  layer.listen(CmdCode.GAMESERVER_FISHCATCHSPEFISH, special, catchSpeFishCmd);
  layer.listen(CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER, special, catchSpeFishCmd);
}
