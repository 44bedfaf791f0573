/*
 * Draws the gift of one VIP level, on top of what the stage row already shows. At level 5 the row
 * of stage 3 is disabled, while those of stage 5 and above stay as the base drew them.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { type Progress, StageRow } from '../stages/StageRow';

export class Activity16Item extends StageRow {
  vipLab = bind(Label);

  protected readonly claimEvent = ConstantVals.ACTIVITY16ITEMCLICK;

  override show(award: ActivityAwardRow, progress: Progress): void {
    // The base must draw first, since the lines below override its button.
    super.show(award, progress);
    this.vipLab.string = `[VIP ${award.stage} 玩家可以领取]`;
    if (award.stage >= GameUtil.userInfo.newUserMemberOrder) return;
    this.getAwardBtn.interactable = false;
    // A level that is left behind only turns grey: "not yet" would be untrue.
    if (award.allow !== Allow.CLAIMED) this.getAwardBtn.disabledSprite = null;
  }
}
