/*
 * Gives an icon in the hall its state and sends a tap on it to the right place. showActivity
 * stores the activity's type, and the red point and expiry events carry a type that is compared
 * with it, so news for another activity leaves this icon alone. A tap opens a view directly,
 * announces a group, or leads to an advert's page or openActivity. Whichever way it takes, it ends
 * with a red point request and an event that carries false for the right column's group panel.
 */
import type { RedPointChange } from '@game/client/util/events';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, events, log, Node, Sprite } from '@game/engine';
import { askWeb } from '../askWeb';
import { openActivity, openActivityView } from '@game/client/handle/layerScript/Activity/activityViews';
import { isPayHidden, open, openWebPage } from '@game/client/util/shorthands';
import { ViewConstantVals, viewForKey } from '@game/client/util/views/ViewConstantVals';

const REST_MS = 300;
/**
 * The one table type that still opens its own view while isPayHidden() holds; the others then lead
 * to the share gift.
 */
const DOWNLOAD_AWARD = 220;

/** These open nothing but a view of their own. */
const TABLE_TYPES = new Set([
  11, 101, 110, 113, 211, 214, 216, 218, 220, 221, 223, 229, 230, 231, 232, 233, 235, 236, 237, 239, 240, 242, 246, 300,
  308, 315, 321, 324, 327, 329, 335, 336, 337, 338, 339, 340, 341, 342, 343, 344, 345, 346, 348, 401, 402, 403, 404,
  405, 407, 411, 412, 413, 417, 421, 501,
]);

/**
 * Either ground is enough: 113 passes by the set alone, while 224, which is not in it, passes only
 * if viewForKey knows ACTIVITY_224.
 */
const opensThroughTable = (type: number) => TABLE_TYPES.has(type) || viewForKey(`ACTIVITY_${type}`) !== undefined;

/** A tap on an activity's icon. */
interface IconTap {
  type: number;
  aId?: number;
  extroinfo?: string;
}

/** One icon of an activity, a group or an advert: its red point, its expiry, and what a tap on it opens. */
export class HallActIconListScript extends ResourceKeepComponent {
  newYearBgNode = bind(Node);
  iconBtn = bind(Button);
  iconSp = bind(Sprite);
  redPointNode = bind(Node);
  aId = 0;
  extroinfo = '';
  /**
   * Filled for adverts only. Both this and adUrl must be set before a tap opens a web page.
   */
  adName = '';
  adUrl = '';

  private type = 0;

  get actType(): number {
    return this.type;
  }

  /** Names the node too, by which a list holds each type only once. */
  set actType(type: number) {
    this.type = type;
    this.node.name = `${type}`;
  }

  /** The icons among the children of a list. */
  static allIn(list: Node): HallActIconListScript[] {
    // A child that is no longer valid, or has no such script, yields an empty array, which flatMap
    // drops. Callers can therefore count right after a destroy.
    return list.children.flatMap(child => (child.isValid && child.getComponent(HallActIconListScript)) || []);
  }

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_OPERATION_ACTICON_REDPOINT, this.notifyOperationActIconRedPoint, this);
    events.on(ConstantVals.CHANGEACTRP, this.onSetActRedPoint, this);
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, this.notifyActIconTimeDown, this);
  }

  /** Makes this the icon of that activity, with the red point that the session knows for it. */
  showActivity({ type, id = 0, extroinfo = '' }: { type: number; id?: number; extroinfo?: string }): void {
    this.actType = type;
    this.aId = id;
    this.extroinfo = extroinfo;
    this.redPointNode.active = GameUtil.getActRedPoint(type);
    this.newYearBgNode.active = GameUtil.getIsNweYearSkin();
  }

  visibleIcon(isShown: boolean): void {
    this.iconSp.node.active = isShown;
  }

  onClickIcon(): void {
    const { actType: type, aId, extroinfo } = this;
    const { czlb, freeIcon } = GameUtil.globalDataInfo.groupActId;
    // A group's own icon has no view here: its tap is only announced, and the listener gets this
    // node as the target.
    const [isInTable, isGroup] = [opensThroughTable(type), type === czlb || type === freeIcon];
    void GameUtil.onDealBtnStatus(this.iconBtn, REST_MS);
    if (isInTable) this.leftActIconClick({ type, aId, extroinfo });
    if (isInTable || isGroup) events.emit(ConstantVals.HALLACTICONCLICK, { type, target: this.node, aId });
    else this.openOutsideTable();
    GameUtil.sendNewRedPointReq(type);
    // The panel's own tap sends the same false, while the group's icon sends true to unfold it.
    events.emit(ConstantVals.HALL_RIGHT_ACTICON_CLICK, false, type);
  }

  leftActIconClick(tap?: IconTap): void {
    if (!tap?.type) return;
    const { type, aId: id = 0, extroinfo = '' } = tap;
    if (isPayHidden() && type !== DOWNLOAD_AWARD) open(ViewConstantVals.SHAREGIFT);
    else openActivityView(type, { id, extroinfo });
  }

  async sendRecord(): Promise<void> {
    const click = { uid: GameUtil.userInfo.dwUserID, spreadid: ConstantVals.channelId, gamename: this.adName };
    if (await askWeb('GameSpread/statistics', click)) log.info('sendRecord sucess');
  }

  notifyOperationActIconRedPoint(type: number | string, isRed?: boolean): void {
    // The type may arrive as text, so '348' matches 348. An undefined isRed leaves the dot as it
    // is.
    if (Number(type) === this.actType && isRed !== undefined) this.redPointNode.active = isRed;
  }

  onSetActRedPoint({ type, rp }: RedPointChange): void {
    this.notifyOperationActIconRedPoint(type, rp);
    // Comes after the icon's own dot is set, so that a check of the gift group reads the new
    // state.
    if (GameUtil.globalDataInfo.leftGiftGroupList.has(Number(type)))
      events.emit(ConstantVals.CHECKCZLBRP, Number(type));
  }

  notifyActIconTimeDown(type: number): void {
    if (type === this.actType) this.node.destroy();
  }

  private openOutsideTable(): void {
    // An advert never runs showActivity, so its type stays 0 and its tap ends up here with both
    // fields filled.
    if (!this.adName || !this.adUrl) return openActivity(this.actType);
    openWebPage(this.adUrl);
    void this.sendRecord();
  }
}
