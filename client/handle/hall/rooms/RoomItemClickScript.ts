/*
 * Passes a button's mode on to the hall, but holds the arena's back while the mask lies on it. The
 * tap reads the mask and not the unlock data, so the mask has to follow each refresh.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals, UNLOCK_NEW_MODEL_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bindOptional, type ClickEvent, events, Label, Node } from '@game/engine';
import { chooseMode } from '../hallEvents';

/** Makes a button choose a hall mode. The arena's stays masked until the server has unlocked it. */
export class RoomItemClickScript extends ResourceKeepComponent {
  arenaUnlockMaskNode = bindOptional(Node);
  arenaUnlockLvLab = bindOptional(Label);

  override start(): void {
    events.on(ConstantVals.HALL_UNLOCK_REFRESH, this.onDealArenaUnlock, this);
    // The refresh event may have gone by before this button started, so data that is already there
    // is used at once.
    if (GameUtil.globalDataInfo.unlockResp) this.onDealArenaUnlock();
  }

  onDealArenaUnlock(): void {
    const { ROOM_MATCH } = UNLOCK_NEW_MODEL_ENUM;
    if (this.arenaUnlockMaskNode) this.arenaUnlockMaskNode.active = !GameUtil.getModuleUnlocked(ROOM_MATCH);
    if (this.arenaUnlockLvLab) this.arenaUnlockLvLab.string = `${GameUtil.getModuleUnlockLevel(ROOM_MATCH)}`;
  }

  onClickBtn(_event: ClickEvent, mode: string): void {
    if (mode !== 'arena' || !this.arenaUnlockMaskNode?.active) chooseMode(mode);
  }
}
