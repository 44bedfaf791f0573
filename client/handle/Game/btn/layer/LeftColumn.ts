/*
 * Arranges the buttons along the left edge for the button layer that owns them. Loading subscribes
 * to the events that move or mark them and brings in the VIP gift's entrance; starting then hides
 * what this room doesn't show. Afterwards icons can be added to the special offers' panel. No
 * state is kept here: every node belongs to the layer and is looked up again at each use.
 */
import { VipDailyGiftViewConstantVals } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftViewConstantVals';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { assets, type Node, Prefab } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import { TeHuilLiBaoBtn } from '../TeHuilLiBaoBtn';
import { VisibleBtnSharedData } from '../VisibleBtnSharedData';

/** The heights in the column. */
export const LEFT_COLUMN = { specialRow: 456, pay: 420, gift: 330, activity: 260 };

const MARKS_AFTER_SECONDS = 2;
export const OFFERS_X = 60;
/**
 * Picks the child named empty2 in the special row.
 */
const OFFERS_PLACEHOLDER = 2;

/** The buttons down the left edge: which of them this room shows, their places and their marks. */
export class LeftColumn {
  constructor(private readonly layer: GameButtonLayer) {}

  /**
   * The panel can be destroyed while the layer lives on, so each use of its script goes through
   * this check and has to cope with null.
   */
  private get specialOffers(): TeHuilLiBaoBtn | null {
    const panel = this.layer._347GiftNode;
    return panel.isValid ? panel.getComponent(TeHuilLiBaoBtn) : null;
  }

  load(): void {
    const { layer } = this;
    layer.hear(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE, () => this.setLeftItemPos());
    layer.hear(ConstantVals.NOTIFY_GAMEBUTTONLAYER_LEFTREFRESH, () => this.refreshLeftItemPos());
    layer.hear(ConstantVals.ACTHIDEORSHOW, (index, isShown) => this.setActLayoutEmptyState(index, isShown));
    // An event without a flag leaves the mark as it is.
    layer.hear(ConstantVals.HALLMALLREDPACKFLAGEVENT, flag => flag && this.onSetMallRedPackFlag(flag.visible));
    this.initVipDailyGift();
  }

  start(): void {
    const { layer } = this;
    layer.hideUiButton.node.active = false;
    this.checkVisibleBtn();
    // The pay marks are read when the delay is over, not at the start. If either shows by then,
    // the red packet's mark is left alone.
    layer.scheduleOnce(() => {
      const isMarked = layer.payDoubleNode.active || layer.payThreeNode.active;
      if (!isMarked) this.onSetMallRedPackFlag(GameUtil.globalDataInfo.newYearRD);
    }, MARKS_AFTER_SECONDS);
  }

  addTeHuiLibaoNode(icon: Node): void {
    const panel = this.specialOffers;
    // With no panel to take it, the icon is destroyed so that it doesn't linger without an owner.
    if (!panel) return icon.destroy();
    panel.addNode(icon);
    this.showTeHuiLibaoComponent();
  }

  showTeHuiLibaoComponent(isShown = true): void {
    const panel = this.specialOffers;
    // The room's hiding rule wins over the caller: a hidden panel stays off even when isShown is
    // true.
    if (panel) panel.node.active = isShown && !VisibleBtnSharedData.hides('347GiftNode');
  }

  destroyTeHuiLibaoChilder(): void {
    this.specialOffers?.destroyAllNode();
  }

  private initVipDailyGift(): void {
    const { path } = VipDailyGiftViewConstantVals.ENTERANCE;
    // The entrance is optional: where its prefab doesn't exist, the column simply goes without it.
    if (assets.exists(path, Prefab)) void this.layer.spawn(path, { parent: this.layer._vipDailyGiftNode });
  }

  private checkVisibleBtn(): void {
    const { layer } = this;
    // Both the feature switch and the room's own entry must agree. An absent entry counts as
    // hidden, because only true passes.
    layer.activityNode.active =
      GameUtil.getFeatureShow('feature_room_huodong') && layer.visibleBtn.get('activityNode') === true;
    // These two lines only ever switch off, so a node that was already inactive isn't brought
    // back.
    if (VisibleBtnSharedData.hides('347GiftNode')) layer._347GiftNode.active = false;
    if (VisibleBtnSharedData.hides('discountGfitNode')) layer.giftBtnNode.active = false;
  }

  private onSetMallRedPackFlag(isShown: boolean): void {
    this.layer.newYearRDNode.active = isShown;
  }

  private setLeftItemPos(): void {
    const { layer } = this;
    layer._vipDailyGiftNode.y = layer.payBtn.node.y = LEFT_COLUMN.pay;
    layer.giftBtnNode.y = LEFT_COLUMN.gift;
    // The offers share the height of 330 with the gift, but a panel that is inactive now keeps its
    // old height.
    if (layer._347GiftNode.active) layer._347GiftNode.y = LEFT_COLUMN.gift;
    layer._act403Node.y = LEFT_COLUMN.specialRow;
    layer.activityNode.y = LEFT_COLUMN.activity;
  }

  /** After the first charge the special offers take the gift's place. */
  private refreshLeftItemPos(): void {
    const offers = this.layer._347GiftNode;
    // Nothing moves until the offers show and the first charge is done.
    if (!offers.active || !GameUtil.userInfo.firstChargeDone) return;
    offers.x = OFFERS_X;
    // Called without a second argument, this hides the placeholder.
    this.setActLayoutEmptyState(OFFERS_PLACEHOLDER);
  }

  private setActLayoutEmptyState(index: number, isShown = false): void {
    // The index becomes part of the child's name, and a number with no such child is ignored.
    const placeholder = this.layer._act403Node.child(`empty${index}`);
    if (placeholder) placeholder.active = isShown;
  }
}
