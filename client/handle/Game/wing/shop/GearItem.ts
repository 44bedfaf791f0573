/*
 * Draws what the shop's rows have in common and leaves the rest to showGear in a subclass.
 * refreshData is the way in: it hands the entry to the buttons, from which the row's id is then
 * read, and finishes with the subclass's part. A click changes nothing here but sends that id out
 * as an event.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { converSecondTime } from '@game/client/util/math/time';
import { bind, bindAll, type ClickEvent, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { type MallEntry, type Ownership, WingCommonConfig } from '../WingConstanVals';
import { gearIdOf, isEquipped, ownershipOf } from './cannonWingCommonFunc';
import { GearButtons } from './GearButtons';

/** A cannon or a wing in a list of the shop. */
export abstract class GearItem extends ResourceKeepComponent {
  buttons = bind(GearButtons);
  p_name = bind(Sprite);
  p_flagIcon = bind(Sprite);
  p_flagSFAry = bindAll(SpriteFrame);
  p_btnPrice = bind(Label);
  p_btnTerm = bind(Label);
  p_selectNode = bind(Node);
  timeNode = bind(Node);
  leftTime = bind(Label);

  get pId(): string {
    return this.buttons.entry?.id ?? '';
  }

  protected abstract showGear(entry: MallEntry, ownership: Ownership): void;

  refreshData(entry: MallEntry, isSelected: boolean): void {
    const ownership = ownershipOf(gearIdOf(entry));
    // newTag counts from 1, so 2 picks the picture at index 1. A missing tag or 0 gives index -1,
    // which finds nothing and hides the flag.
    const flag = this.p_flagSFAry[(entry.newTag ?? 0) - 1];
    // Must come before the highlight and showGear, which read the entry through pId and the
    // buttons.
    this.buttons.entry = entry;
    this.timeNode.active = ownership.userStatus > 0 && ownership.leftTime > 0;
    this.leftTime.string = `${converSecondTime(ownership.leftTime, 'd天%h时%m分')}后到期`;
    this.p_flagIcon.node.active = flag !== undefined;
    this.p_flagIcon.spriteFrame = flag ?? null;
    this.showSelectBg(this.isHighlighted(isSelected));
    this.showGear(entry, ownership);
  }

  showSelectBg(isOn: boolean): void {
    this.p_selectNode.active = isOn;
  }

  onClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    events.emit(WingCommonConfig.notifyClickWingCannonClick, this.pId);
  }

  /**
   * By default the selection is ignored and the equipped item is marked; a subclass may decide
   * otherwise.
   */
  protected isHighlighted(_isSelected: boolean): boolean {
    return isEquipped(this.pId);
  }
}
