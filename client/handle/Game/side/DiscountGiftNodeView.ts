/*
 * Keeps the gift list of the left column in step with the server's icon lists and shows the
 * column's button when a first-charge gift is among them. Loading asks for a list, and each
 * accepted reply rebuilds the icons one after another before the button is decided on. A click
 * unfolds the list for a while and may open the first-charge window. The red dot is worked out
 * afresh from the icons rather than stored.
 */
import type { RedPointChange } from '@game/client/util/events';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { LeftGiftExpandListScript } from '@game/client/handle/hall/icons/LeftGiftExpandListScript';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type LoginServerSideIcon, type LoginServerSideIconsResp } from '@game/common/proto';
import { bind, events, Node, Prefab, Sprite } from '@game/engine';
import { VisibleBtnSharedData } from '../btn/VisibleBtnSharedData';

const FIRST_PAY_TYPES = [346, 351];
const FIRST_PAY_ART = '/fish/firstRecharge/actIconPre/res/other/';
const LISTED_SCALE = 0.95;
/** The list lies over the sea, so it doesn't stay. */
const UNFOLDED_SECONDS = 8;

/** The first-charge gift in the left column, with the other gifts in a list that it unfolds. */
export class DiscountGiftNodeView extends WebsocketComponent {
  p_expandNode = bind(Node);
  p_redPoint = bind(Node);
  p_iconSp = bind(Sprite);
  p_wzSp = bind(Sprite);

  private _firstPay = false;
  /**
   * Set while a reply is being built into icons. A reply that comes meanwhile is dropped, so two
   * builds can't mix their icons in one list.
   */
  private _actLeftQueryLock = false;

  private get list(): LeftGiftExpandListScript {
    return this.p_expandNode.component(LeftGiftExpandListScript);
  }

  /**
   * Read from the list's children at each use, so it follows icons that are added or cleared.
   */
  private get gifts(): HallActIconListScript[] {
    return HallActIconListScript.allIn(this.list.getLyaout().node);
  }

  override onLoad(): void {
    // The button starts hidden and stays so when the feature is off, since nothing is then
    // listened for or asked.
    this.node.active = false;
    if (!GameUtil.getFeatureShow('game_notify_limitsatch')) return;
    events.on(ConstantVals.CHANGEACTRP, this.onRedPointChange, this);
    events.on(ConstantVals.CHECKCZLBRP, this.checkRedPoint, this);
    this.listen(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, this.onSideIcons);
    // Asked for last, once the listener for icon lists is in place.
    LoginManger.queryLeftActList();
  }

  click(): void {
    this.p_expandNode.active = this.gifts.length > 0;
    // Each click restarts the countdown; without this, a second click after 7 seconds would be
    // folded 1 second later by the first one's timer.
    this.unschedule(this.fold);
    this.scheduleOnce(this.fold, UNFOLDED_SECONDS);
    if (this._firstPay) GameUtil.popFirstChargeGiftView();
    this.checkRedPoint();
  }

  /**
   * An arrow kept in a field, so that it holds on to this view and unschedule gets the same
   * function that was scheduled.
   */
  private readonly fold = () => this.list.click();

  private async onSideIcons({ left, icons }: LoginServerSideIconsResp): Promise<void> {
    if (!left || this._actLeftQueryLock) return;
    this._actLeftQueryLock = true;
    this.list.clearIcon();
    // Waiting for each icon keeps them in the server's order, however long the single pictures
    // take to load.
    for (const icon of icons) if (GameUtil.globalDataInfo.leftGiftGroupList.has(icon.type)) await this.listGift(icon);
    this._firstPay = icons.some(({ type }) => FIRST_PAY_TYPES.includes(type));
    // Hidden again for every accepted list, so a first-charge gift that has gone takes the button
    // with it. Only showFirstPay brings it back, once its pictures have been awaited.
    this.node.active = false;
    if (this._firstPay && !VisibleBtnSharedData.hides('discountGfitNode')) await this.showFirstPay();
    this._actLeftQueryLock = false;
  }

  private async listGift(activity: LoginServerSideIcon): Promise<void> {
    GameUtil.globalDataInfo.leftActTypeId.set(activity.type, activity.id);
    const prefab = await this.load('/fish/room/act_iconNode', Prefab);
    const picture = await this.loadSpriteFrame(`/fish/room/act_Icon/act_${activity.type}`);
    // A gift whose prefab or picture is lacking is left out and the rest go on. The view may also
    // have been destroyed during the two loads.
    if (!prefab || !picture || !this.isValid) return;
    const icon = prefab.instantiate().component(HallActIconListScript);
    icon.showActivity(activity);
    icon.iconSp.spriteFrame = picture;
    icon.node.scale = LISTED_SCALE;
    this.list.addIcon(icon.node);
  }

  private async showFirstPay(): Promise<void> {
    await this.loadSpriteFrame(`${FIRST_PAY_ART}icon_239`, this.p_iconSp);
    await this.loadSpriteFrame(`${FIRST_PAY_ART}wz_239`, this.p_wzSp);
    if (!this.isValid) return;
    this.node.active = true;
    this.checkRedPoint();
  }

  /** The icons of a list that was never unfolded don't listen yet, so they are told. */
  private onRedPointChange({ type, rp }: RedPointChange): void {
    for (const gift of this.gifts) gift.notifyOperationActIconRedPoint(type, rp);
    this.checkRedPoint();
  }

  private checkRedPoint(): void {
    // One lit gift is enough; an empty list turns the dot off.
    this.p_redPoint.active = this.gifts.some(gift => gift.redPointNode.active);
  }
}
