import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { CannonWingMallPageResp } from '@game/common/proto';
import { bind, events, List, Node, Sprite } from '@game/engine';
import { type MallEntry, WingCommonConfig, WingDataMap } from '../WingConstanVals';
import { cannonWingCommonFunc, isEquipped } from './cannonWingCommonFunc';
import { GearButtons } from './GearButtons';
import { GearItem } from './GearItem';

const { equip } = CombatPowerConstantVals.queryType;

/** A tab of the shop: a list of cannons or wings beside the details of the chosen one. */
export abstract class GearPage extends ActivitySubContentBaseComponent<CannonWingMallPageResp> {
  /** The buttons of the entry whose details are shown. */
  buttons = bind(GearButtons);
  p_list = bind(List);
  p_rightNode = bind(Node);
  p_nameSprite = bind(Sprite);

  /** The tag of its entries. */
  protected abstract readonly tag: number;
  /** Where it shows combat power, the strip's view type. */
  protected readonly powerView?: number;
  protected _shopList: MallEntry[] = [];
  /** The selection, which a row's button moves without showing it. */
  protected _currentId = '';

  protected abstract loadName(image: MallEntry['image']): void;
  protected abstract showDetails(entry: MallEntry): void;

  override onLoad(): void {
    events.on(WingCommonConfig.notifyClickWingCannonClick, this.notifyClick, this);
    events.on(WingCommonConfig.notifyCannonWingShowUseProp, this.notifyShowUseProp, this);
  }

  setData(_page: CannonWingMallPageResp): void {
    this.notifyShowUseProp(WingDataMap.isShowUse);
    this.notifyClick(this.selectionAfter());
    const { node: childNode, powerView: viewType, _currentId: parm } = this;
    if (viewType === undefined || childNode.child('zhanlitiao')) return;
    void GameUtil.addCombatPowerInfoView(this, {
      childNode,
      viewType,
      type: equip,
      parm,
      visible: this.p_rightNode.active,
    });
  }

  notifyShowUseProp(isOwnedOnly: boolean): void {
    if (!this.node.active) return;
    this._shopList = cannonWingCommonFunc.showUseProp(isOwnedOnly, this.tag);
    this.p_rightNode.active = this._shopList.length > 0;
    this.refreshList();
    if (this.powerView !== undefined)
      events.emit(ConstantVals.NOTIFY_VISIBLECOMBATPOWERVALUE, this.powerView, this.p_rightNode.active);
  }

  refreshList(): void {
    this.p_list.numItems = this._shopList.length;
  }

  listCall(row: Node, index: number): void {
    const entry = this.formOf(this._shopList[index]);
    row.component(GearItem).refreshData(entry, entry.id === this._currentId);
  }

  notifyClick(id: string, remember?: string): void {
    if (!this.node.active) return;
    this._currentId = remember ?? id;
    if (remember !== undefined || !this.refreshInfo(id)) return;
    for (const row of this.p_list.node.getComponentsInChildren(GearItem)) row.showSelectBg(row.pId === id);
    if (this.powerView !== undefined) events.emit(ConstantVals.NOTIFY_QUERYCOMBATPOWERVALUE, equip, id, this.powerView);
  }

  /** Fills the details. False when the mall has no such entry. */
  refreshInfo(id: string): boolean {
    const entry = WingDataMap.cannonWingMall[id];
    if (!entry) return false;
    this.buttons.entry = entry;
    this.loadName(entry.image);
    this.showDetails(entry);
    return true;
  }

  /** What was chosen stays so while it is offered. At first it is what the player wears, else the first. */
  protected selectionAfter(): string {
    const offered = this._shopList.map(entry => this.formOf(entry).id);
    return offered.find(id => id === this._currentId) ?? offered.find(isEquipped) ?? offered[0] ?? '';
  }

  protected formOf(entry: MallEntry): MallEntry {
    return entry;
  }
}
