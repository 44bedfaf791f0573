import type { RedPointChange } from '@game/client/util/events';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, events, log, Node, Sprite } from '@game/engine';
import { askWeb } from '../askWeb';
import { openWebPage } from '@game/client/util/shorthands';
import { type IconTap, openFromTable, openOutsideTable, opensThroughTable } from './openActivity';

const REST_MS = 300;

/** One icon of an activity, a group or an advert: its red point, its expiry, and what a tap on it opens. */
export class HallActIconListScript extends ResourceKeepComponent {
  newYearBgNode = bind(Node);
  iconBtn = bind(Button);
  iconSp = bind(Sprite);
  redPointNode = bind(Node);
  aId = 0;
  extroinfo = '';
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
    const [isInTable, isGroup] = [opensThroughTable(type), type === czlb || type === freeIcon];
    void GameUtil.onDealBtnStatus(this.iconBtn, REST_MS);
    if (isInTable) this.leftActIconClick({ type, aId, extroinfo });
    if (isInTable || isGroup) events.emit(ConstantVals.HALLACTICONCLICK, { type, target: this.node, aId });
    else this.openOutsideTable();
    GameUtil.sendNewRedPointReq(type);
    events.emit(ConstantVals.HALL_RIGHT_ACTICON_CLICK, false, type);
  }

  leftActIconClick(tap?: IconTap): void {
    if (tap?.type) openFromTable(tap);
  }

  async sendRecord(): Promise<void> {
    const click = { uid: GameUtil.userInfo.dwUserID, spreadid: ConstantVals.channelId, gamename: this.adName };
    if (await askWeb('GameSpread/statistics', click)) log.info('sendRecord sucess');
  }

  notifyOperationActIconRedPoint(type: number | string, isRed?: boolean): void {
    if (Number(type) === this.actType && isRed !== undefined) this.redPointNode.active = isRed;
  }

  onSetActRedPoint({ type, rp }: RedPointChange): void {
    this.notifyOperationActIconRedPoint(type, rp);
    if (GameUtil.globalDataInfo.leftGiftGroupList.has(Number(type)))
      events.emit(ConstantVals.CHECKCZLBRP, Number(type));
  }

  notifyActIconTimeDown(type: number): void {
    if (type === this.actType) this.node.destroy();
  }

  private openOutsideTable(): void {
    if (!this.adName || !this.adUrl) return openOutsideTable(this.actType);
    openWebPage(this.adUrl);
    void this.sendRecord();
  }
}
