/*
 * Listens for a caught black hole fish, spawns the hole at that fish's place and hands it a
 * callback. On the player's own hole the view calls back with the fish inside it, and sendCatch
 * sorts them into at most two claims, one for special fish and one for ordinary ones. A message
 * about a fish that the layer does not find opens nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { SPECIALBULLETID } from '@game/common/ids';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { buildProto, CmdCode, type UserCatchedBlackHoleFishResp } from '@game/common/proto';
import { clock } from '@game/engine';
import type { SpecialCatch } from '../../catch/catchRequests';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import type { BlackHoleView } from './BlackHoleView';

const NOT_SPECIAL = -1;

/** Opens a black hole where its fish was caught, and claims the fish inside the player's own. */
export class BlackHoleFishScript extends WebsocketComponent {
  override onLoad(): void {
    this.listen(CmdCode.BLACK_HOLE_FISH_DEAD, buildProto.UserCatchedBlackHoleFishResp, this.openHole);
  }

  private openHole({ fishId, chairId, duration }: UserCatchedBlackHoleFishResp): void {
    const layer = layers.fish();
    const fish = layer?.getFishForFishId(fishId);
    if (!layer || !fish) return;
    const sendCatchCallBack = (inside: Fish[]) => this.sendCatch(inside);
    if (GameUtil.isMyChair(chairId)) this.scheduleOnce(awaitEnd(false), duration);
    // The clock counts in milliseconds, the duration in seconds. With a duration of 5 and a load
    // that takes 1.2 seconds, the hole gets a life of 3.8.
    const closesAt = clock.elapsed() + duration * 1000;
    // What it swallowed after its time would be gone without a coin.
    const lifeLeft = () => Math.max(0, (closesAt - clock.elapsed()) / 1000);
    void this.spawnScript<BlackHoleView>('fish/heidong/heidong2', 'BlackHoleView', {
      parent: layer.node,
      at: fish.getPostion(),
      zIndex: -1,
      setup: hole => Object.assign(hole, { sendCatchCallBack, blackHoleLife: lifeLeft(), chairId }),
    });
  }

  private sendCatch(inside: Fish[]): void {
    const layer = layers.fish();
    if (!layer) return;
    const special: SpecialCatch = { specialFishId: NOT_SPECIAL, fishId: [] };
    const fishId: number[] = [];
    for (const fish of inside.filter(it => layer.isActivityFish(it, it.node))) {
      // The judge may enter fish in `special`; one that it turns down goes into the ordinary
      // claim, unless its id is already listed as special.
      if (!layer.catchFishJudge(fish, special) && !special.fishId.includes(fish.fishId)) fishId.push(fish.fishId);
    }
    const claim = { bulletId: SPECIALBULLETID.blackHole, charid: GameUtil.userInfo.chairId };
    // Still -1 means that no special fish was met, so that claim is left out.
    if (special.specialFishId !== NOT_SPECIAL) {
      this.sendGameMsg(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, {
        ...claim,
        ...special,
      });
    }
    if (fishId.length > 0)
      this.sendGameMsg(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq, { ...claim, fishId });
  }
}
