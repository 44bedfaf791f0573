/*
 * Fits the common cannon to the battle by overriding its steps. A change of multiple travels by
 * the battle's own command, and the answer goes back to the inherited handling. When the score
 * runs short, the seat turns to the overlay, which stops automatic fire and can pay out its bag.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type PowerBossChangeCannonResp } from '@game/common/proto';
import { events, type Node, scenes } from '@game/engine';
import { CannonNew1 } from '../cannon/CannonNew1';
import type { PanelValues } from '../cannon/seatEvents';
import type { northSeaMosterMain } from './northSeaMosterMain';

const SCALE = 0.75;

/**
 * Looked up at each call; without a canvas or an overlay it is undefined, and fetchBeans then
 * answers false.
 */
const overlay = () => scenes.canvas?.getComponentInChildren<northSeaMosterMain>('northSeaMosterMain');

/** The battle's seat: a small bare cannon, whose multiple chooses the awards. */
export class northSeaCannon extends CannonNew1 {
  override onLoad(): void {
    super.onLoad();
    this.listen(
      CmdCode.POWER_BOSS_CHANGE_CANNON,
      buildProto.PowerBossChangeCannonResp,
      this.recivePowerBossChangeCannon,
    );
  }

  /**
   * Hands on just these three values; others in the panel's data don't reach the base class.
   */
  override setUserInfo({ score, progressLength, exp }: PanelValues): void {
    super.setUserInfo({ score, progressLength, exp });
  }

  override askForMultiple(cannon: number): void {
    this.sendGameMsg(CmdCode.POWER_BOSS_CHANGE_CANNON, buildProto.GameServerFishChangeCannonReq, { cannon });
  }

  override onClickCannonPanel(): void {}

  override checkScore(): boolean | undefined {
    const isPaid = super.checkScore();
    // Compares with false, because undefined is a possible answer too and must not count as
    // bankrupt.
    if (isPaid === false) events.emit(ConstantVals.NOTIFY_NORTHSEAMONSTBANKRUPTY);
    return isPaid;
  }

  override fetchBeans(): boolean {
    return overlay()?.fetchBeans() ?? false;
  }

  protected override createBorderBoxBtn(): void {}

  protected override dress(cannon: Node): void {
    cannon.scale = SCALE;
    for (const part of ['dizuo', 'jifen/skinsHint']) cannon.get(part).active = false;
  }

  protected override async equip(): Promise<void> {}

  private recivePowerBossChangeCannon(change: PowerBossChangeCannonResp): void {
    if (change.chartid === this.chairId)
      this.multiple.userChangeCannonRespMsg(buildProto.GameServerFishChangeCannonResp.create(change));
  }
}
