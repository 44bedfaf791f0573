import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { skinIdOf } from '@game/common/data/cannons';
import { scenes, Skeleton } from '@game/engine';
import { WingDataMap } from '../../wing/WingConstanVals';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';

/** A skin that is upgraded far enough arrives with a show, during which its seat is hidden. */
export async function creatCannonEnterRoomEff(owner: ResourceKeepComponent, seat: SeatBase): Promise<void> {
  const { nCannonType: kind, nCannonStage, enterRoomResp, bIsTop } = seat;
  const anchor = seat.node.parent;
  const upgrade = WingDataMap.upgradeConfig.find(
    ({ ptId, star }) => ptId === skinIdOf(kind) && star === enterRoomResp.cannonStar,
  );
  const path = CannonData.instance.getCannonEnterRoomEffPath(kind, nCannonStage);
  if (GameUtil.userInfo.CannonExtra || !upgrade?.showAct || !path || !anchor) return;

  // Unseen but active: the seat goes on building its cannon, and can be fired.
  anchor.opacity = 0;
  const effect = await owner.spawn(path, { parent: scenes.canvas?.child('CannonEnterRoomEffLayer') });
  const skeleton = effect?.getComponentInChildren(Skeleton);
  const ofSide = bIsTop ? 'animation1' : 'animation2';
  await skeleton?.perform(skeleton.hasAnimation(ofSide) ? ofSide : 'animation');
  anchor.opacity = 255;
  effect?.destroy();
}
