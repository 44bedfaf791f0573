/*
 * Shows the player's own blows at the world boss as flying numbers. Pushes about other users are
 * dropped by their id; for the rest the damage type picks a prefab, and the inherited `fly` takes
 * the number from there.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type WBossUserFireResp } from '@game/common/proto';
import { bind, type Node, Prefab } from '@game/engine';
import { flightOf, HurtNumber, HurtNumbers } from '../bossWar/shared/HurtNumbers';

const FLIGHT = flightOf(1.5, 0.1, 2);

export class WorldBossAttackPreScript extends HurtNumber {}

export class WorldBossAttackView extends HurtNumbers {
  p_attackNormal = bind(Prefab);
  p_attackCrit = bind(Prefab);
  p_attackFury = bind(Prefab);

  protected readonly flight = FLIGHT;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_WBOSS_USER_FIRE, buildProto.WBossUserFireResp, this.reciveUserFire);
  }

  reciveUserFire(blow: WBossUserFireResp): void {
    if (blow.userId === GameUtil.userInfo.dwUserID) this.createAttack(blow);
  }

  createAttack({ damageType, finalDamage }: WBossUserFireResp): void {
    const node = this.getHurtNode(damageType);
    if (node) void this.fly(node, finalDamage);
  }

  getHurtNode(damageType: number): Node | null {
    // The type is the index: 0 normal, 1 crit, 2 fury. Another value finds no prefab, and
    // `createAttack` then shows nothing.
    const prefab = [this.p_attackNormal, this.p_attackCrit, this.p_attackFury][damageType];
    return prefab ? this.takeNumber(prefab) : null;
  }
}
