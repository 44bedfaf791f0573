/*
 * Previews the chosen cannon with its texts and offers the buttons that fit its state. GearPage
 * drives it: the list rows pass through formOf, and a selection ends in showDetails, which loads
 * the model and sets the buttons. A cannon and its advanced form are tied by advanceId, and the
 * buttons for the other form go through the same act call as the ordinary ones, with the other
 * entry put in. Ownership records supply stage and status to both the preview and the buttons.
 */
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';
import { bind, Button, type ClickEvent, events, Label, Node, Sprite } from '@game/engine';
import { loadCannon } from '../../cannon/loadCannon';
import {
  type MallEntry,
  WingCommonConfig,
  WingConstantVals,
  WingDataMap,
  WingMainSubContentIndex,
} from '../WingConstanVals';
import { cannonWingCommonFunc, isEquipped, leadsSomewhere, ownershipOf, textOr } from './cannonWingCommonFunc';
import { GearPage } from './GearPage';

const { buyTypeList } = WingCommonConfig;
const { whd, kzb } = WingCommonConfig.serverUserStatus;

/**
 * Callers take an undefined result to mean that the cannon has no second form.
 */
const otherFormOf = (entry?: MallEntry) => WingDataMap.cannonWingMall[entry?.advanceId ?? ''];

/** The cannon tab. A cannon's advanced form takes its row while it is worn. */
export class WingCannonView extends GearPage {
  override subIndex = WingMainSubContentIndex.CANNON;

  preview = bind(loadCannon);
  p_skillDescLb = bind(Label);
  p_fettersLb = bind(Label);
  /** Its children are the state buttons. */
  cannonStateNode = bind(Node);
  p_priceLb = bind(Label);
  p_termLb = bind(Label);
  p_btnBuySp = bind(Sprite);
  p_custom = bind(Label);
  p_upLvBtn = bind(Node);
  /** Opens the row of skins, which only a room's server fills. */
  skinRowBtn = bind(Node);

  protected readonly tag = WingDataMap.tagTypeList.cannon;
  /**
   * With this set, GearPage adds the power strip and asks for the power of each cannon whose
   * details it shows.
   */
  protected override readonly powerView = CombatPowerConstantVals.viewType.cannonCnnon;

  override onLoad(): void {
    // Registers the selection and filter events, without which the tab would not react to its
    // rows.
    super.onLoad();
    events.on(WingCommonConfig.cannon_up_level, this.showCannonNewSkin, this);
    events.on(ConstantVals.CANNONSELECTLISTEVENT, () => this.p_list.scrollTo(0), this);
    this.preview.startFire();
    this.skinRowBtn.active = isInRoom();
  }

  showCannonNewSkin(id: string, stage: number): void {
    const ownership = WingDataMap.usePropMap[id];
    // Only the cannon now on display is handled, and only if it has an ownership record and the
    // tab is active.
    if (id !== this._currentId || !ownership || !this.node.active) return;
    // The stage never falls: with stage 3 recorded, an event for stage 2 leaves 3.
    ownership.cannonStage = Math.max(ownership.cannonStage, stage);
    this.notifyShowUseProp(WingDataMap.isShowUse);
    // Runs after the list is rebuilt, so that the details and the highlight are drawn over the new
    // rows.
    this.notifyClick(id);
  }

  showCannonUpLvView({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Set before the tab change is announced, so that listeners find the cannon's id in place.
    WingCommonConfig.curSelectCannonID = this.buttons.entry?.id ?? '';
    events.emit(WingCommonConfig.change_taglist_index, WingMainSubContentIndex.UPLEVEL);
  }

  /** The button with the source's text leads there. */
  onClickSource(event: ClickEvent): void {
    this.buttons.act(event, this.buttons.entry?.getFrom ?? 0);
  }

  onClickGetAdvance(event: ClickEvent): void {
    this.actOnOtherForm(event, buyTypeList.get);
  }

  onClickUseAdvance(event: ClickEvent): void {
    this.actOnOtherForm(event, buyTypeList.use);
  }

  /**
   * Same call as for the advanced form: seen from an advanced entry, the other form is the normal
   * one.
   */
  onClickUseAdvanceNormal(event: ClickEvent): void {
    this.actOnOtherForm(event, buyTypeList.use);
  }

  protected loadName(image: MallEntry['image']): void {
    void this.loadSpriteFrame(WingConstantVals.getCannonNamePath(image), this.p_nameSprite);
  }

  protected override formOf(entry: MallEntry): MallEntry {
    const advanced = otherFormOf(entry);
    // If cannon 10 has the advanced form 11, the row shows 11 while 11 is equipped and 10
    // otherwise. selectionAfter maps entries the same way, so the selected id matches the row's.
    return advanced && isEquipped(advanced.id) ? advanced : entry;
  }

  protected showDetails(entry: MallEntry): void {
    const { id, image, isAdvance } = entry;
    const { skillDesc, fetterDesc } = WingDataMap.cannonWing[id] ?? {};
    const { cannonStage, canUpgrade } = ownershipOf(id);
    // The image can carry a fraction, which is cut off for the model: "12.3" loads 12.
    void this.preview.loadCannon(Math.trunc(Number(image)), cannonStage);
    this.p_skillDescLb.string = textOr(skillDesc);
    this.p_fettersLb.string = textOr(fetterDesc);
    // An advanced form hides the upgrade button even when its record allows upgrading.
    this.p_upLvBtn.active = canUpgrade && !isAdvance;
    this.showButtons(entry);
  }

  private actOnOtherForm(event: ClickEvent, action: number): void {
    const other = otherFormOf(this.buttons.entry);
    if (other) this.buttons.act(event, action, other);
  }

  private showButtons(entry: MallEntry): void {
    const other = otherFormOf(entry);
    // Stays undefined without a second form, so neither comparison below can match.
    const otherStatus = other && ownershipOf(other.id).userStatus;
    const { showName } = cannonWingCommonFunc.showCannonSate(entry, this.p_custom);
    this.cannonStateNode.get('btn_custom', Button).interactable = leadsSomewhere(entry.getFrom);
    this.buttons.showPrice(this, { icon: this.p_btnBuySp, amount: this.p_priceLb, term: this.p_termLb });
    const switchName = entry.isAdvance ? 'btn_useAdvancedNormal' : 'btn_useAdvanced';
    // The button for switching forms takes precedence over the entry's own state when the other
    // form's status is kzb.
    showOnly(this.cannonStateNode, otherStatus === kzb ? switchName : showName);
    // Set after showOnly, so this button can stand beside the one picked there. It appears on the
    // normal form alone.
    this.cannonStateNode.get('btn_getAdvanced').active = otherStatus === whd && !entry.isAdvance;
  }
}
