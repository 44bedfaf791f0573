/*
 * Messages about a missile chain come in from the server and go out again as game events for the
 * launchers of both seats; the own seat also gets a panel made from a prefab. A begin opens that
 * panel, each bomb refreshes it together with the score and the item counts, and an end shows the
 * award. All endings meet in the time-over event: its listener runs closeOwn for the own chair,
 * whether the chain has ended or the connection has closed.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LianZhaBombResp, type LianZhaEndResp } from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { banOwnFire } from '../fishKinds/banOwnFire';
import { otherChair, ownChair } from '../skill/skillPushes';
import { continueMissileViewScript } from './continueMissileViewScript';

const CHAIN_WHEEL = -1;

/** The chain of missiles: it passes both seats' bombs to their launchers, and holds the own seat's panel. */
export class continueMissileScript extends WebsocketComponent {
  p_viewNode = bind(Node);
  /** Loaded with the room, since the time for the next bomb runs from the server's word. */
  panel = bind(Prefab);

  /**
   * Null while no chain of the own seat is on show. It must go together with the panel's node, or
   * openPanel would reuse a destroyed one.
   */
  private _continueScirpt: continueMissileViewScript | null = null;

  override onLoad(): void {
    this.listen(CmdCode.LIAN_ZHA_BEGIN, buildProto.LianZhaBombResp, this.begin);
    this.listen(CmdCode.LIAN_ZHA_BOMB, buildProto.LianZhaBombResp, this.bomb);
    this.listen(CmdCode.LIAN_ZHA_END, buildProto.LianZhaEndResp, this.end);
    events.on(
      ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_OVER,
      chairId => chairId === ownChair() && this.closeOwn(),
      this,
    );
    events.on(ConstantVals.GAMECONNECTCLOSE, this.breakOff, this);
  }

  /**
   * The flag is global and outlives this component, so leaving the room amid a chain has to clear
   * it here.
   */
  override onDestroy(): void {
    GameUtil.globalDataInfo.isContinueMissileRun = false;
  }

  private begin(chain: LianZhaBombResp): void {
    if (chain.chairId === ownChair()) {
      // An own chain without bombs stops before the flag, the panel and the time-start event; the
      // other seat's chain is passed on whatever its count.
      if (chain.leftBombs < 1) return;
      GameUtil.globalDataInfo.isContinueMissileRun = true;
      this.openPanel(chain);
      events.emit(ConstantVals.JUMP_MODULEGUIDE, true);
    }
    events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_START, chain.chairId);
  }

  private bomb(chain: LianZhaBombResp): void {
    const { chairId, userTotalScore, bombId, getScore } = chain;
    if (chairId === ownChair()) {
      // The answer carries the total, so it is set and not added.
      GameUtil.userInfo.lUserScore = userTotalScore;
      BackpackManager.setUserItemInfo(bombId, chain.leftBombs);
      events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
      events.emit(ConstantVals.SKILL_REFRESH_COUNT);
      // An answer that arrives after closeOwn finds no panel, so it doesn't set the ban again once
      // that has been lifted.
      if (this._continueScirpt) banOwnFire('continueFire', true);
      this._continueScirpt?.show(chain);
    }
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: userTotalScore, chairId });
    events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_FIRE, chairId, userTotalScore, bombId, getScore);
  }

  /** The award doesn't wait for a launcher to show it: there may be none. */
  private end({ chairId, bombCount, bombId, totalBombScore, profitScore }: LianZhaEndResp): void {
    if (bombCount > 0 && chairId === ownChair()) {
      open(ViewConstantVals.MISSILECONTINUEANIMAWARDVIEW, { totalBombScore, profitScore, skillId: bombId });
    } else if (bombCount > 0) {
      // The wheel over the other seat shows one sum: a total of 300 with a profit of 50 gives 350.
      events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, totalBombScore + profitScore, CHAIN_WHEEL, chairId);
    }
    // Comes last and also for a chain without a single bomb, since the own panel closes through
    // this event alone.
    events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_OVER, chairId);
  }

  private breakOff(): void {
    for (const chairId of [ownChair(), otherChair()])
      events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_TIME_OVER, chairId);
  }

  private closeOwn(): void {
    GameUtil.globalDataInfo.isContinueMissileRun = false;
    this._continueScirpt = null;
    this.p_viewNode.destroyAllChildren();
    for (const name of ['missile', 'continueFire'] as const) banOwnFire(name, false);
    events.emit(ConstantVals.JUMP_MODULEGUIDE, false);
  }

  private openPanel(chain: LianZhaBombResp): void {
    const panel = (this._continueScirpt ??= this.panel.instantiate().component(continueMissileViewScript));
    panel.node.parent = this.p_viewNode;
    panel.show(chain);
  }
}
