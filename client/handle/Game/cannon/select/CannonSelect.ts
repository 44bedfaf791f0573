/*
 * Shows the player's cannon skins in a scrolling row and explains their skills and bonds in tips.
 * Once open, it asks the server for the list, and fill turns each answer into items, reusing those
 * that exist. The items know nothing of this view: they emit global events with a world position,
 * and the view places the tip there. The first filling also brings the skin in use to the middle.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type CannonSkinItem, type CannonSkinListResp, CmdCode } from '@game/common/proto';
import { act, bind, events, Layout, Node, type Point, Prefab, RichText, ScrollView } from '@game/engine';
import { CannonData } from '../CannonData';
import { CannonSelectItem } from './CannonSelectItem';

/** The view's opening is over by then. */
const ASK_DELAY = 0.3;
/**
 * The layout needs this time to place new items. Before that, their world positions say nothing
 * about where they will lie.
 */
const SETTLE_SECONDS = 0.1;
const SKILL_TIP_OFFSET = { x: 210, y: 165 };
const BUFF_TIP_OFFSET = { x: 193, y: 15 };
/**
 * Both tips share this action. It hides whichever node runs it, which it receives as its argument.
 */
const HIDE_SOON = act.sequence(
  act.delay(2),
  act.call(tip => (tip.active = false)),
);

/**
 * A skin without an icon in CannonData could not be drawn, so it is left out as well.
 */
const isListed = ({ show, skinId }: CannonSkinItem) =>
  show !== 0 && GameUtil.subCannonId(skinId) in CannonData.instance.cannonPaoIcon;

/** The player's cannon skins in one scrolling row. */
export class CannonSelect extends WebsocketComponent {
  scrollView = bind(ScrollView);
  layout = bind(Layout);
  slectItem = bind(Prefab);
  tipLayout = bind(Node);
  tipLabel = bind(RichText);
  layout_buff = bind(Node);
  rich_lb_buff = bind(RichText);

  /**
   * In the order of the listed skins, not of the server's list, which may hold skins that are left
   * out.
   */
  private readonly items: CannonSelectItem[] = [];

  override start(): void {
    this.listen(CmdCode.CANNON_SKIN_LIST, buildProto.CannonSkinListResp, this.fill);
    events.on(ConstantVals.PAOTAI_SELECT_SHOW_DESC, this.showSkillTip, this);
    events.on(ConstantVals.PAOTAI_SELECT_SHOW_BUFF, this.showBuffTip, this);
    events.on(ConstantVals.CANNONSELECTLISTEVENT, () => this.scrollView.scrollToLeft(), this);
    for (const event of ['scrollBegan', 'scrolling'] as const)
      this.scrollView.node.on(event, this.scrollViewEvent, this);
    this.scheduleOnce(() => this.sendGameMsg(CmdCode.CANNON_SKIN_LIST), ASK_DELAY);
  }

  clickClose(): void {
    PopLayerManger.closeView(ViewConstantVals.CANNONSELECT);
  }

  /**
   * The tips are placed once and don't move with the row, so they would point at the wrong item
   * after scrolling.
   */
  scrollViewEvent(): void {
    this.tipLayout.active = this.layout_buff.active = false;
  }

  /** A skin may be won or paid for in the very views to which the list leads. */
  private fill(list: CannonSkinListResp): void {
    // Read before the items are added. Later lists must not settle again, or the row would jump
    // away from where the player has scrolled it.
    const isFirst = this.items.length === 0;
    GameUtil.cannonSkinList = list;
    list.items.filter(isListed).forEach((skin, place) => (this.items[place] ??= this.addItem()).setSkin(skin));
    if (isFirst) void this.settle();
  }

  private addItem(): CannonSelectItem {
    return this.layout.node.addChild(this.slectItem.instantiate()).component(CannonSelectItem);
  }

  private async settle(): Promise<void> {
    // Hides the row while it is laid out and scrolled, so the player doesn't see it jump.
    this.layout.node.opacity = 0;
    await this.wait(SETTLE_SECONDS);
    const inUse = this.items.find(item => item.buttonState === 'setOk');
    if (inUse) this.bringToMiddle(inUse.node);
    this.layout.node.opacity = 255;
  }

  private bringToMiddle(item: Node): void {
    const { scrollView } = this;
    // The item's x relative to the scroll view is how far it lies from the middle. With the row at
    // 200 and the item 300 to the right, the new offset is 500.
    scrollView.scrollToOffset({ x: scrollView.offset.x + scrollView.node.fromWorld(item.worldPosition).x });
  }

  private showSkillTip({ pos, skillId }: { pos: Point; skillId: number }): void {
    this.tipLabel.string = GameUtil.getCannonSkillList(skillId).skillDesc;
    this.showTip(this.tipLayout, pos, SKILL_TIP_OFFSET);
  }

  private showBuffTip({ pos, buffdesc }: { pos: Point; buffdesc: string }): void {
    this.rich_lb_buff.string = buffdesc;
    this.showTip(this.layout_buff, pos, BUFF_TIP_OFFSET);
  }

  private showTip(tip: Node, worldPoint: Point, offset: Point): void {
    const { x, y } = this.node.fromWorld(worldPoint);
    tip.setPosition(x + offset.x, y + offset.y);
    tip.active = true;
    tip.run(HIDE_SOON, 'hide');
  }
}
