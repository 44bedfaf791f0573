/*
 * Shows the cannon rooms and the mecha room, and logs the player into the one he taps. `fillTiles`
 * writes the cannon tiles' server ids and score limits from outside and then calls `onDealLock`,
 * which turns them into locks and captions. The mecha's tile goes its own way: it asks for its
 * room whenever the page is enabled with the feature on, and the reply fills its texts, sets its
 * lock and lets a waiting jump through.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Entry, entryFor } from '@game/client/util/gameutil/doors';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type MechaRoomInfoResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, Node, ScrollView } from '@game/engine';
import { isOn, tell } from '@game/client/util/shorthands';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { heedJumps } from './heedJumps';
import { mechaLimitTexts } from './mechaLimitTexts';

const SCORE_CAPTION = '入场限制:';
const LEVEL_CAPTION = '需达到等级:';

/** Each kind's name, and the names of the fields that belong to it. */
const LOCKABLE_ROOMS = (
  [
    ['百炮房', 'baipao', 'bp', 'lockBPNode', 'bLockBaiPaoRoom'],
    ['千炮房', 'qianpao', 'qp', 'lockQPNode', 'bLockQianPaoRoom'],
    ['万炮房', 'wanpao', 'wp', 'lockWPNode', 'bLockWanPaoRoom'],
  ] as const
).map(([name, long, short, lock, isOpen]) => ({ name, long, short, lock, isOpen }));

/** The tiles of the cannon rooms: their locks and limits, and what a tap on them does. */
export class RoomItemScript extends WebsocketComponent {
  xinshouRoomNode = bind(Node);
  baipaoRoomNode = bind(Node);
  qianpaoRoomNode = bind(Node);
  wanpaoRoomNode = bind(Node);
  xsTipLab = bind(Label);
  bpTipLab = bind(Label);
  qpTipLab = bind(Label);
  wpTipLab = bind(Label);
  xinshouRoomLimitLab = bind(Label);
  baipaoRoomLimitLab = bind(Label);
  qianpaoRoomLimitLab = bind(Label);
  wanpaoRoomLimitLab = bind(Label);
  baipaoRoomBtn = bind(Button);
  qianpaoRoomBtn = bind(Button);
  wanpaoRoomBtn = bind(Button);
  lockBPNode = bind(Node);
  lockQPNode = bind(Node);
  lockWPNode = bind(Node);
  /**
   * `fillTiles` writes these by position: the newcomers' room first, then those of 100, 1000 and
   * 10,000.
   */
  roomTypeLabArr = bindAll(Label);

  /**
   * 0 stands for a room that the server hasn't listed, and `onClickEvent` ignores a tap on it.
   */
  xinshouRoomGameServerID = 0;
  baipaoRoomGameServerID = 0;
  qianpaoRoomGameServerID = 0;
  wanpaoRoomGameServerID = 0;
  /** A room's score limit, in the server's units. */
  xsLimitScore = 0;
  bpLimitScore = 0;
  qpLimitScore = 0;
  wpLimitScore = 0;

  private _mechaRoomData: MechaRoomInfoResp | null = null;

  /** Asked anew each time, since the player may shop over the tiles for what he lacks. */
  private get _mechacustomData(): Entry | null {
    return this._mechaRoomData && entryFor(this._mechaRoomData);
  }

  private get _roomLayout(): Node {
    return this.node.get('scrollViewList/view/content');
  }

  /** The four tiles and the mecha's. */
  get tiles(): Node[] {
    return [...this._roomLayout.children, this.node.get('mecha')];
  }

  override onLoad(): void {
    this.arrange(isOn('feature_mecha'));
    const heedJump = heedJumps(this, ConstantVals.NOTIFY_CLICKMECHA, () => this.notifyClickMecha());
    // The room has to be stored before the jump is tried again, since `notifyClickMecha` answers
    // false without it.
    this.listen(CmdCode.MECHA_ROOM_INFO, buildProto.MechaRoomInfoResp, room => {
      this.setMechaEnterRoomInfo(room);
      heedJump();
    });
    // The lock depends on the player's own figures as well as on the room's, so it is worked out
    // again when his change.
    events.on(ConstantVals.UPDATEUSERINFO, this.showMechaLock, this);
  }

  override onEnable(): void {
    if (isOn('feature_mecha')) this.requestMeChaRoomInfo();
  }

  onDealLock(): void {
    const limits = GameUtil.getRoomLevelLimit();
    // With levels of, say, 10, 20 and 30 and a player at 25, the last index he reaches is 1, so
    // the rooms at 0 and 1 open and the one at 2 stays locked. If he reaches none, the index is -1
    // and opens nothing.
    const levels = LOCKABLE_ROOMS.map(({ short }) => limits[`${short}UnlockLevel`]);
    // Before the server has named the levels they all read 0, and a room once opened is never closed.
    const highestOpen = GameUtil.globalDataInfo.unlockResp
      ? levels.findLastIndex(level => GameUtil.userInfo.level >= level)
      : -1;
    this.xsTipLab.string = SCORE_CAPTION;
    LOCKABLE_ROOMS.forEach(({ long, short, lock, isOpen: flag }, index) => {
      // Stored in the global data, where `onClickEvent` reads it: a tap is judged by this flag and
      // not by the level itself.
      const isOpen = (GameUtil.globalDataInfo[flag] ||= index <= highestOpen);
      this[lock].active = !isOpen;
      this[`${short}TipLab`].string = isOpen ? SCORE_CAPTION : LEVEL_CAPTION;
      this[`${long}RoomLimitLab`].string = isOpen
        ? GameUtil.privateHouseCheckNumMultiple(this[`${short}LimitScore`])
        : `${levels[index]}`;
    });
  }

  onClickEvent(_event: ClickEvent, roomName: string): void {
    const lockable = LOCKABLE_ROOMS.find(({ name }) => name === roomName);
    // The newcomers' room isn't among the lockable ones, so it counts as open, and the fallback
    // below picks its server id.
    const isLocked = lockable && !GameUtil.globalDataInfo[lockable.isOpen];
    // The lock stops only a player who hasn't made his first charge. One who has goes on to the
    // login, even while the tile still names a level.
    if (isLocked && !GameUtil.userInfo.firstChargeDone) return void GameUtil.popFirstChargeGiftView();
    const serverId = this[`${lockable?.long ?? 'xinshou'}RoomGameServerID`];
    if (serverId === 0) return;
    GameUtil.globalDataInfo.hallSelectModelName = 'classic';
    LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_NORMAL, roomName);
  }

  requestMeChaRoomInfo(): void {
    this.sendLoginMsg(CmdCode.MECHA_ROOM_INFO);
  }

  setMechaEnterRoomInfo(room: MechaRoomInfoResp): void {
    const { caption, value } = mechaLimitTexts(room);
    const tips = this.node.get('mecha/tips');
    // Has to come before `showMechaLock`, which works the lock out from this field.
    this._mechaRoomData = room;
    tips.get('tips1', Label).string = caption;
    tips.get('tips2', Label).string = value;
    this.showMechaLock();
  }

  clickEnterMechaRoom(): void {
    if (!this._mechaRoomData) return tell('无机甲霸主房间信息');
    if (this.getAutoBanClick({ banClickInterval: 1 })) return;
    const { score, serverId } = this._mechaRoomData;
    const refusals: Partial<Record<number, string>> = {
      [Entry.ScoreTooLow]: `此房间最低需要携带${amountText(score)}幸运豆`,
      [Entry.VipTooLow]: 'VIP等级不足',
      [Entry.PowerTooLow]: '战力不足',
    };
    // `Entry.Allowed` has no text in the table, so a player who meets the limits gets undefined
    // here and goes on to the login.
    const refusal = refusals[Number(this._mechacustomData)];
    if (refusal) GameUtil.offerBeans(score, () => tell(refusal));
    else LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_MECHA);
  }

  /** False while it hasn't heard of the room. */
  notifyClickMecha(): boolean {
    if (this._mechaRoomData) this.clickEnterMechaRoom();
    // True says that the jump has been dealt with, even if the player was refused. `heedJumps`
    // then forgets it, and the next room reply doesn't refuse him a second time.
    return this._mechaRoomData !== null;
  }

  private showMechaLock(): void {
    // Before the first reply the entry is null, which isn't `Allowed` either, so the tile starts
    // out locked.
    this.node.get('mecha/lock').active = this._mechacustomData !== Entry.Allowed;
  }

  /** Without the mecha's tile, the others stand in the middle. */
  private arrange(hasMecha: boolean): void {
    const list = this.node.get('scrollViewList', ScrollView);
    this.node.get('mecha').active = list.enabled = hasMecha;
    if (!hasMecha) list.node.x = 0;
  }
}
