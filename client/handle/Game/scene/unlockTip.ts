import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { GuideKind } from '@game/common/data/guides';
import type { GameSceneHandle } from '../GameSceneHandle';
import { layers } from '../layers';
import type { GuideLockNewModuleTipLayer } from '@game/client/handle/NewPlayerGuide/GuideLockNewModuleTipLayer';

export const UNLOCK_TIP = 'new_function';

export interface Unlock {
  /** "bpc" is the hundred-cannon room, "jbp" the prize pool. */
  lockType: string;
  bClose?: boolean;
  isShowClose?: boolean;
}

/** By `GuideKind`: the step before which the tip would disturb the guide. */
const FIRST_FREE_STEP: Partial<Record<number, number>> = { [GuideKind.mainList]: 104, [GuideKind.itemList]: 11 };
const ICON_REST_MS = 2000;

/** Shows, or takes away, the notice of a module that the player has just unlocked. */
export async function showUnlockTip(scene: GameSceneHandle, { lockType, bClose, isShowClose }: Unlock): Promise<void> {
  if (bClose) return scene.guideNode.child(UNLOCK_TIP)?.destroy();
  const firstFreeStep = FIRST_FREE_STEP[GameUtil.getCurGuideType()] ?? -Infinity;
  if (GameUtil.globalDataInfo.nNewPlayerGuideTypeID < firstFreeStep) return;

  const tip = await scene.spawnScript<GuideLockNewModuleTipLayer>(
    '/fish/unlockNewModule/unLockNewModule',
    'GuideLockNewModuleTipLayer',
    { parent: scene.guideNode, sameName: 'replace' },
  );
  if (!tip) return;
  const isRoom = lockType === 'bpc';
  if (isShowClose !== undefined) tip.node.get('close').active = isShowClose;
  if (!isRoom) tip.btn_close.active = false;
  tip.btnNode.active = isRoom;
  tip._iconName = isRoom ? 'img_bpc' : 'img_jbp';
  await tip.onSetIcon();
  if (!tip.isValid) return;
  tip.p_animation.play();
  if (!isRoom) await handOverPrizePool(tip);
}

/** The icon flies to the place of the prize pool's button, unless the button is there already. */
async function handOverPrizePool(tip: GuideLockNewModuleTipLayer): Promise<void> {
  if (layers.buttons()?.prizePoolBtn.node.active) {
    GameUtil.globalDataInfo.bPrizePoolBtnVisible = true;
    return tip.onJBPUnlockClose();
  }
  await MathUtil.delayTime(ICON_REST_MS);
  if (tip.isValid) tip.onJBPUnlockMove();
}
