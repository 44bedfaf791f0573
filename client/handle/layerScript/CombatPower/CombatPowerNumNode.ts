/*
 * Shows a combat power figure in one of several placements, chosen by p_viewType. Global events
 * reach every such node, and each handler acts only if the event names its own placement. A figure
 * comes from a server reply, a pushed change or a custom value, and all three end in refreshView.
 * The hall placement does more: it keeps the player's own figure up to date and shows whether the
 * north sea is open. p_viewType must be set before setNodeInfo is called, which reads it for
 * position, picture and the first north sea query.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { CombatPowerConstantVals } from './CombatPowerConstantVals';

const { cannonWing, cannonCnnon, hallPlayer, HONOUR_NOBLE, combotPowerGame } = CombatPowerConstantVals.viewType;
const BESIDE_EQUIPMENT = { x: 390, y: -196, scale: 0.8 };

/** Any other place keeps what its prefab says. */
const posConfig: Partial<Record<number, { x: number; y: number; scale: number }>> = {
  [HONOUR_NOBLE]: { x: 488, y: 0, scale: 0.62 },
  [hallPlayer]: { x: -402, y: 216, scale: 0.65 },
  [cannonCnnon]: BESIDE_EQUIPMENT,
  [cannonWing]: BESIDE_EQUIPMENT,
};

/** The combat power of the player or of a piece of equipment, as views show it in a corner. */
export class CombatPowerNumNode extends WebsocketComponent {
  /**
   * The default 0 is also cannonWing, so a node that is never given a type answers to that
   * placement.
   */
  p_viewType = 0;
  p_currentCombatPowerLb = bind(Label);
  p_zhanliSp = bind(Sprite);
  p_zhanliSpf = bind(SpriteFrame);
  p_dqzhanliSpf = bind(SpriteFrame);
  p_hideFire = bindAll(Node);
  p_hideNode = bind(Node);
  p_northSeaNode = bind(Node);
  p_arrowNode = bind(Node);

  /** A reply doesn't say what it is about, so it is for the node that asked last. */
  private _tempViewType?: number;
  /**
   * Set at the first setNodeInfo in the hall, so that later calls do not repeat the query.
   */
  private _isFirstNorthSeaMoster = false;

  private get isInHall(): boolean {
    return this.p_viewType === hallPlayer;
  }

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_QUERYCOMBATPOWERVALUE, this.notifyQueryCombatPowerValue, this);
    events.on(ConstantVals.NOTIFY_VISIBLECOMBATPOWERVALUE, this.notifyVisibleCombatPowerValue, this);
    events.on(ConstantVals.NOTIFY_COMBATPOWERCUSTOMVALUE, this.combatPowerCustomValue, this);
    this.listen(
      CmdCode.POWER_VALUE_QUERY,
      buildProto.PowerValueQueryResp,
      it => this._tempViewType === this.p_viewType && this.refreshView(it.powerValue),
    );
    // Pushed changes are taken in the hall only. Other placements keep their figure until a query
    // or a custom value names them.
    this.listen(
      CmdCode.POWER_VALUE_CHANGE,
      buildProto.PowerValueChangeResp,
      it => this.isInHall && this.takeChange(it.nowVal),
    );
    this.listen(CmdCode.POWER_LOGIN_QUERY, buildProto.PowerMainQueryResp, it => this.showNorthSea(it.functionOpen));
    // Until a reply says otherwise, the north sea is hidden and the arrow stands in its place.
    this.showNorthSea(false);
  }

  setNodeInfo(): void {
    // A placement without an entry gives undefined, which Object.assign skips, so the node is not
    // moved.
    Object.assign(this.node, posConfig[this.p_viewType]);
    // Hidden until refreshView brings a value above -1.
    if (this.p_viewType === HONOUR_NOBLE) this.p_hideNode.active = false;
    this.p_zhanliSp.spriteFrame = this.isInHall ? this.p_dqzhanliSpf : this.p_zhanliSpf;
    if (!this.isInHall || this._isFirstNorthSeaMoster) return;
    this._isFirstNorthSeaMoster = true;
    this.askForNorthSea();
  }

  /**
   * Every node notes the latest asker, even when it is not the one meant. If placement 0 asks and
   * then 2, node 0 holds 2 and leaves the replies that follow alone. The note must therefore be
   * taken before the comparison.
   */
  notifyQueryCombatPowerValue(queryType: number | undefined, param: string, viewType: number): void {
    this._tempViewType = viewType;
    if (viewType === this.p_viewType)
      this.sendLoginMsg(CmdCode.POWER_VALUE_QUERY, buildProto.PowerValueQueryReq, { queryType, param });
  }

  notifyVisibleCombatPowerValue(viewType: number, isVisible: boolean): void {
    if (viewType === this.p_viewType) this.p_hideNode.active = isVisible;
  }

  combatPowerCustomValue(viewType: number, value: number): void {
    if (viewType === this.p_viewType) this.refreshView(value);
  }

  refreshView(value: number): void {
    // Other placements may show a piece of equipment, whose figure must not replace the player's
    // own.
    if (this.isInHall) GameUtil.userInfo.combatPowerValue = value;
    this.p_currentCombatPowerLb.string = GameUtil.formatNumberThousands(value);
    // Zero and -1 differ: at 0 the fires go out but HONOUR_NOBLE still shows its node, while at -1
    // that node is hidden too.
    for (const fire of this.p_hideFire) fire.active = value > 0;
    if (this.p_viewType === HONOUR_NOBLE) this.p_hideNode.active = value > -1;
  }

  onClick(): void {
    if (this.p_viewType !== combotPowerGame) open(ViewConstantVals.COMBATPOWERVIEW);
  }

  /** Enough of it opens the north sea. */
  private takeChange(value: number): void {
    this.refreshView(value);
    this.askForNorthSea();
  }

  private askForNorthSea(): void {
    this.sendLoginMsg(CmdCode.POWER_LOGIN_QUERY);
  }

  private showNorthSea(isOpen: boolean): void {
    // Exactly one of the two nodes is active, and outside the hall it is the arrow whatever the
    // server says.
    this.p_northSeaNode.active = isOpen && this.isInHall;
    this.p_arrowNode.active = !this.p_northSeaNode.active;
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    NOTIFY_QUERYCOMBATPOWERVALUE: [queryType: number, param: string, viewType: number];
    NOTIFY_VISIBLECOMBATPOWERVALUE: [viewType: number, isVisible: boolean];
  }
  interface NamedComponents {
    CombatPowerNumNode: CombatPowerNumNode;
  }
}
