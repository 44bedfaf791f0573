/*
 * Plays out a treasure drop in three steps: a coin burst at the fish that paid it, the new score
 * for the seat's cannon display, and a wheel with the amount won. The burst needs the fish and the
 * score needs treasureUpdate, while the wheel is asked for in either case, as long as there is a
 * wheel layer.
 */
import { layers } from '@game/client/handle/Game/layers';
import type { Fish } from '@game/client/handle/Game/fish/Fish';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { GameServerPropDropResp } from '@game/common/proto';
import { events, type Point } from '@game/engine';
import { CoinExplosionView } from './CoinExplosionView';

const ABOVE_ICONS = 9999;

/** Pays the treasure of a drop. When its fish has left the sea, only the burst at the fish is left out. */
export function playBomGold(
  layer: ResourceKeepComponent,
  drop: GameServerPropDropResp,
  fish: Fish | null,
  endPos: Point,
): void {
  const { charid: chairId, treasureUpdate, winScore, bossScale } = drop;
  const isMine = GameUtil.isMyChair(chairId);
  if (fish) {
    const setup = (burst: CoinExplosionView) => Object.assign(burst, { endPos, coinCountos: bossScale });
    void layer.spawnScript('/fish/fall/coingLight', CoinExplosionView, {
      at: fish.getPostion(),
      zIndex: ABOVE_ICONS,
      setup,
    });
    fish.notifyFishHit(fish.fishType);
  }
  if (treasureUpdate) {
    // Written before the event goes out, so a listener that reads userInfo finds the new score
    // too.
    if (isMine) GameUtil.userInfo.lUserScore = treasureUpdate.score;
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: treasureUpdate.score, chairId });
  }
  // A fish that is gone counts as PIRATESSHIP, as does every kind but YUDI.
  const wheelType = fish?.fishType === FISHNAMETYPE.YUDI ? FISHNAMETYPE.YUDI : FISHNAMETYPE.PIRATESSHIP;
  const place = isMine ? ConstantVals.TURNTABLE_BOTTOMPOS : ConstantVals.TURNTABLE_TOPPOS;
  void layers.wheels()?.createZhuanPan(winScore, wheelType, place, '', chairId);
}
