/*
 * Shows the player's own blows on the club boss as flying damage numbers. A fire push reaches
 * reciveUserFire, which drops other players' blows, and createAttack then takes a number node of
 * the right kind and flies it.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type UserFireResp } from '@game/common/proto';
import { bind, type Node, Prefab } from '@game/engine';
import { flightOf, HurtNumber, HurtNumbers } from './shared/HurtNumbers';

const FLIGHT = flightOf(1.3, 0.05, 1.4);

export class BossWarAttackHurtView extends HurtNumber {}

export class BossWarAttackView extends HurtNumbers {
  p_attackNormal = bind(Prefab);
  p_attackBom = bind(Prefab);

  protected readonly flight = FLIGHT;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_USER_FIRE, buildProto.UserFireResp, this.reciveUserFire);
  }

  reciveUserFire(blow: UserFireResp): void {
    if (blow.userId === GameUtil.userInfo.dwUserID) this.createAttack(blow);
  }

  createAttack({ crit, damage }: UserFireResp): void {
    // The flight isn't awaited, so several blows in quick succession have their numbers in the air
    // together.
    void this.fly(this.getHurtNode(crit), damage);
  }

  getHurtNode(crit: number): Node {
    return this.takeNumber(crit === 0 ? this.p_attackNormal : this.p_attackBom);
  }
}
