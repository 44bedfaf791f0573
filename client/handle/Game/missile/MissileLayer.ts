import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type UseBombLockFish } from '@game/common/proto';
import { appState, bind, events, Node, Prefab } from '@game/engine';
import { layers } from '../layers';
import type { MissileOrder } from '../skill/events';
import { otherChair, ownChair } from '../skill/skillPushes';
import { MissileCannonView } from './MissileCannonView';

const NO_TARGET = -1;

/**
 * Puts up a launcher for each missile of either seat, and fires the other seat's. What a missile has won is its launcher's
 * to show, unless the answer comes when that has gone.
 */
export class MissileLayer extends WebsocketComponent {
  p_missileNode = bind(Node);

  /** The latest of each chair. */
  private readonly launchers = new Map<number, Node>();
  /** By chair, the latest order. It may come before the launcher has loaded, which then follows it. */
  private readonly orders = new Map<number, (launcher: MissileCannonView) => void>();

  override onLoad(): void {
    events.on(
      ConstantVals.SKILL_MISSILE_FIRE_PLAYANIM,
      order => this.orders.set(order.chairId, launcher => launcher.fireAt(order)),
      this,
    );
    events.on(
      ConstantVals.SKILL_MISSILE_CANCLE_PLAYANIM,
      order => this.orders.set(order.chairId, launcher => launcher.cancel(order)),
      this,
    );
    events.on(ConstantVals.SKILL_MISSILE_READY_PLAYANIM, this.createCannon, this);
    events.on(ConstantVals.CONTINUEMISSILE_NOTIFY_FIRE, this.joinChain, this);
    events.on(
      ConstantVals.CONTINUEMISSILE_NOTIFY_SHOW_NORMALAWARD,
      award => this.hasLauncher(ownChair()) || open(ViewConstantVals.MISSILEANIMAWARDVIEW, award),
      this,
    );
    this.listen(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish, fireForOther);
  }

  private async createCannon({ skillId, chairId, call }: MissileOrder, isForChain = false) {
    this.orders.delete(chairId);
    // The other seat's missiles would all take off at once when the player is back.
    if (appState.hidden && chairId !== ownChair()) return null;
    const prefab = await this.load('/fish/skill/bom/reday/dantoudizuo_Node', Prefab);
    if (!prefab || !this.isValid || (isForChain && this.hasLauncher(chairId))) return null;
    const cannon = Object.assign(prefab.instantiate().component(MissileCannonView), {
      missileId: skillId,
      chairId,
      call,
    });
    this.p_missileNode.addChild(cannon.node);
    this.launchers.set(chairId, cannon.node);
    this.orders.get(chairId)?.(cannon);
    return cannon;
  }

  private hasLauncher(chairId: number): boolean {
    return this.launchers.get(chairId)?.isValid ?? false;
  }

  /** There is no launcher for the bombs if the viewer sat down in mid-chain, or the line is slow. */
  private async joinChain(chairId: number, total: number, bombId: number, score: number): Promise<void> {
    if (this.hasLauncher(chairId)) return;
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
