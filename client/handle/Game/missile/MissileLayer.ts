import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type UseBombLockFish } from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { layers } from '../layers';
import type { MissileOrder } from '../skill/events';
import { otherChair } from '../skill/skillPushes';
import { MissileCannonView } from './MissileCannonView';

const NO_TARGET = -1;

/** Puts up a launcher for each missile of either seat, and fires the other seat's. */
export class MissileLayer extends WebsocketComponent {
  p_missileNode = bind(Node);

  private _otherMissileCannonNode: Node | null = null;

  override onLoad(): void {
    events.on(ConstantVals.SKILL_MISSILE_READY_PLAYANIM, this.createCannon, this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_FIRE, this.joinOthersChain, this);
    this.listen(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish, fireForOther);
  }

  private async createCannon({ skillId, chairId, call }: MissileOrder, isForChain = false) {
    const prefab = await this.load('/fish/skill/bom/reday/dantoudizuo_Node', Prefab);
    if (!prefab || !this.isValid || (isForChain && this._otherMissileCannonNode?.isValid)) return null;
    const cannon = Object.assign(prefab.instantiate().component(MissileCannonView), {
      missileId: skillId,
      chairId,
      call,
    });
    this.p_missileNode.addChild(cannon.node);
    if (chairId === otherChair()) this._otherMissileCannonNode = cannon.node;
    return cannon;
  }

  /** A player who sat down in the middle of the other's chain has no launcher for its bombs. */
  private async joinOthersChain(chairId: number, total: number, bombId: number, score: number): Promise<void> {
    if (chairId !== otherChair() || this._otherMissileCannonNode?.isValid) return;
    const cannon = await this.createCannon({ skillId: GameUtil.getMissileSkillId(bombId), chairId }, true);
    cannon?.notifyMissilecontinueMissileStart(chairId);
    cannon?.notifyContinueMissileFire(chairId, total, bombId, score);
  }
}

function fireForOther({ uid, id, fishType }: UseBombLockFish): void {
  if (uid === GameUtil.userInfo.dwUserID || fishType === NO_TARGET) return;
  const fish = layers.fish()?.getFishForFishId(Number(id));
  if (fish) events.emit(ConstantVals.SKILL_MISSILE_FIRE_PLAYANIM, { fish, chairId: otherChair() });
  else events.emit(ConstantVals.SKILL_MISSILE_CANCLE_PLAYANIM, { chairId: otherChair() });
}
