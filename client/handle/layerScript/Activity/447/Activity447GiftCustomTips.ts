import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, bindAll, type ClickEvent, Component, events, Node, Sprite, SpriteFrame } from '@game/engine';
import { Activity447Config } from './Activity447Data';

/** Lets the player choose the one open award of a pack. */
export class Activity447GiftCustomTips extends Component {
  /** Its children are the slots, each with an "award" and a "select". */
  p_lyNode = bind(Node);
  /** The slots' ground, by the pack's place on the page. */
  p_awardSpfAry = bindAll(SpriteFrame);

  private _currentSelectIndex?: number;

  override start(): void {
    const { type, chooseList } = this.view.data;
    this.p_lyNode.children.forEach((slot, index) => {
      const award = chooseList[index]?.award;
      slot.active = Boolean(award);
      if (!award) return;
      slot.component(Sprite).spriteFrame = this.p_awardSpfAry[type];
      GameUtil.setAwardIconPrefixComponent([slot.get('award')], [award], { showTips: false });
    });
  }

  onChoose({ target }: ClickEvent): void {
    const slots = this.p_lyNode.children;
    this._currentSelectIndex = slots.indexOf(target);
    for (const slot of slots) slot.get('select').active = slot === target;
  }

  onOk(): void {
    if (this._currentSelectIndex === undefined)
      return open(Activity447Config.SubView.TIPS, { str: '请选择要购买的道具!', cancel: false });
    events.emit(Activity447Config.Event.GIFT447CUSTOMSELECT, this.view.data.type, this._currentSelectIndex);
    this.onClose();
  }

  onClose(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, Activity447Config.SubView.GIFTCUSTOMTIPS);
  }
}
