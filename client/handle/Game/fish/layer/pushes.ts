/** What the server tells the fish layer about fish that are to come. */

import {
  buildProto,
  CmdCode,
  type FishMessageResp,
  type GameServerAppearFishResp,
  type GameServerFishArrayResp,
  type GameServerFishInfo,
  wasSent,
} from '@game/common/proto';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { clock } from '@game/engine';
import { banOwnFire } from '../../fishKinds/banOwnFire';
import { layers } from '../../layers';
import { WAVE_SECONDS } from '../../scene/ChangeBgLayerScript';
import { FishFormationHandel } from '../FishFormationHandel';
import { fishPools } from '../factory/fishPools';
import type { FishLayerScript } from '../FishLayerScript';
import { views } from '../views';
import { isInPrivateInstance } from './arrivals';

/** In the place of a path id: the boss's configuration describes its way. */
const BOSS_PATH = -1;

export function listenToFishPushes(layer: FishLayerScript): void {
  layer.listen(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, push => outFish(layer, push));
  layer.listen(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, push =>
    outFishFormat(layer, push, clock.elapsed() - push.ageMs),
  );
  layer.listen(CmdCode.GAMESERVER_PUSHCHANGESCENE, buildProto.GameServerFishArrayResp, push =>
    changeScene(layer, push),
  );
  layer.listen(CmdCode.GAME_SERVER_FISH_TALK_MESSAGE, buildProto.FishMessageResp, reciveFishTalkMessage);
  layer.listen(CmdCode.GET_FISH_WORDS, buildProto.FishMessageResp, reciveNewFishTalkMessage);
}

/** A player who entered during a formation can't see it, so he waits with his fire banned until other fish come. */
export function endFormationWait(layer: FishLayerScript): void {
  if (!layer.checkFishInArray) return;
  layer.checkFishInArray = GameUtil.globalDataInfo.bFishArrayIng = false;
  PopLayerManger.closeView(views.INFISHARRAYVIEW);
  banOwnFire('wave', false);
}

function outFish(layer: FishLayerScript, { fishInfo }: GameServerAppearFishResp): void {
  if (isInPrivateInstance()) return;
  endFormationWait(layer);
  for (const entry of fishInfo) addPushedFish(layer, entry);
}

function addPushedFish(layer: FishLayerScript, entry: GameServerFishInfo): void {
  const { fishid, fishpath, liveSeconds, count } = entry;
  const facts = [entry.fishspeed, entry.fishScore, entry.fishType, entry.fishUid, entry.fishChildrenType] as const;
  if (fishpath === BOSS_PATH) {
    GameUtil.globalDataInfo.timerSyncer?.sendTimeSync();
    return layer.createSmallBoss(fishid, ...facts);
  }
  const extra = wasSent(entry, 'liveSeconds') ? { liveSeconds } : {};
  layer.addFishToUi(extra, fishid, fishpath, ...facts, entry.fishMultiples, count > 0 ? `礼券x${count}` : undefined);
}

function outFishFormat(layer: FishLayerScript, push: GameServerFishArrayResp, beganAt: number): void {
  FishFormationHandel.handleFishFormat(push, layer, beganAt);
  banOwnFire('wave', false);
  endFormationWait(layer);
}

/** A wave sweeps the old fish away, and the new scene opens with a formation. */
function changeScene(layer: FishLayerScript, push: GameServerFishArrayResp): void {
  const crossesAt = clock.elapsed() + WAVE_SECONDS * 1000;
  endFormationWait(layer);
  layer.allFishDieNotPop();
  banOwnFire('wave', true);
  const { clearings } = layer;
  const cross = () => {
    if (!layer.isValid) return;
    // If the line broke under the wave, this is another sea, unless the server says that the formation goes on.
    if (layer.clearings !== clearings && !GameUtil.globalDataInfo.bFishArrayIng) return banOwnFire('wave', false);
    sweepAway(layer);
    outFishFormat(layer, push, crossesAt);
  };
  const scenery = layers.scenery();
  if (scenery) void scenery.changeScene(cross);
  else cross();
}

/** The kinds go with the fish: every scene has other guests, and all of them together would be too much for a phone. */
function sweepAway(layer: FishLayerScript): void {
  layer.clearAllFish();
  fishPools.destroyAll();
  layer.releaseAssets();
}

function reciveFishTalkMessage(config: FishMessageResp): void {
  GameUtil.globalDataInfo.bossTalkConfig = config;
}

function reciveNewFishTalkMessage({ fishTalkMessage }: FishMessageResp): void {
  GameUtil.globalDataInfo.newTalkConfig = new Map(fishTalkMessage.map(talk => [talk.fishId, talk.messageInfos]));
}
