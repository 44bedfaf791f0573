import { endNewPlayerGuide } from '@game/client/handle/login/manager/guideDispatch';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import {
  ConstantVals,
  MODULEGUIDE_LIST,
  POPVIEW_MESSAGE_LIST_ENUM,
  UNLOCK_NEW_MODEL_ENUM,
} from '@game/client/util/ConstantVals';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, Animation, bind, ease, events, Node, Sprite } from '@game/engine';
import { control } from './controls';
import { reportGroup } from './reports';

const { UNLOCKMODULEVIEW } = ViewConstantVals;
const CANNON_ROOMS = ['百', '千', '万'];
const SECONDS = { beforeRoom: 0.2, flight: 1, stay: 3 };
/** The size of the prize pool's button, as a share of the picture's. */
const LANDED_SCALE = 0.3;
const PRIZE_POOL_STEP = 218;

/** A target is a kind of room or a mode of the hall. */
const MODULES: Partial<Record<number, [picture: string, target: string]>> = {
  [UNLOCK_NEW_MODEL_ENUM.ROOM_BAI]: ['img_bpc', '百'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_QIAN]: ['img_qpc', '千'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_WAN]: ['img_wpc', '万'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_MATCH]: ['img_bsc', 'arena'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_CLUB]: ['img_jlb', 'club'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_PRIVATE]: ['img_src', 'personal'],
  [UNLOCK_NEW_MODEL_ENUM.ROOM_SMALLGAME]: ['img_xyx', 'smallGame'],
};

/** Announces what a level has opened, and leads there: as a view, or in the room's holder during a guide. */
export class GuideLockNewModuleTipLayer extends ResourceKeepComponent {
  /** All but the picture, which stays when the panel fades. */
  pNode = bind(Node);
  iconSp = bind(Sprite);
  btnNode = bind(Node);
  p_animation = bind(Animation);
  btn_close = bind(Node);

  _iconName = '';
  private _roomName = '百';

  override onLoad(): void {
    const view = this.node.getComponent(PopDataLayer);
    // Its own buttons lead to the next announcement, or into what has opened.
    if (view) banBackKey(this);
    const modules: unknown = view?.data;
    if (Array.isArray(modules)) this.checkUnlockModel(modules);
    events.on(ConstantVals.JIESUOBAIPAOFANG, this.onClickGo, this);
  }

  override onDestroy(): void {
    GameUtil.setPopViewListUnLock();
  }

  checkUnlockModel(modules: readonly number[]): void {
    const module = MODULES[modules[modules.length - 1]];
    if (module) this.setInfo(...module, true);
  }

  setInfo(picture: string, target: string, showsGo: boolean): void {
    this._iconName = picture;
    this._roomName = target;
    this.btnNode.active = showsGo;
    void this.onSetIcon();
    this.p_animation.play();
  }

  async onSetIcon(): Promise<void> {
    await this.loadSpriteFrame(`/fish/unlockNewModule/res/${this._iconName}`, this.iconSp);
  }

  stopAni(): void {
    this.p_animation.stop();
  }

  onClickGo(): void {
    const target = this._roomName;
    GameUtil.globalDataInfo.clearUnlockPool();
    if (!CANNON_ROOMS.includes(target)) return this.goToMode(target);
    if (GameUtil.getRoomInfoForName(target)) this.scheduleOnce(this.goToRoom, SECONDS.beforeRoom);
  }

  closeClick(): void {
    const session = GameUtil.globalDataInfo;
    const waiting = session.unlockPool.slice(0, 1);
    if (waiting.length > 0) {
      GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => {
        GameUtil.queryGameRoomReCommend();
        open(UNLOCKMODULEVIEW, waiting);
      });
    }
    this.close();
    session.removeUnlockPool();
    endNewPlayerGuide();
    if (isInRoom() && CANNON_ROOMS.includes(this._roomName) && session.bGameOnlineCountDownEnd) {
      reportGroup(MODULEGUIDE_LIST.OnlineAward);
    }
  }

  /** The picture flies to the place of the prize pool's button. */
  onJBPUnlockMove(): void {
    const { node: picture } = this.iconSp;
    const button = control('prizePoolCorner')()?.child('prizePoolBtn');
    const place = button && picture.parent?.fromWorld(button.worldPosition);
    this.pNode.run(act.fadeOut(SECONDS.flight / 2));
    picture.run(act.moveTo(SECONDS.flight, place ?? picture.position, ease.sineInOut));
    picture.run(act.scaleTo(SECONDS.flight, LANDED_SCALE));
    this.scheduleOnce(this.handOverPrizePool, SECONDS.flight);
  }

  onJBPUnlockClose(): void {
    this.scheduleOnce(this.handOverPrizePool, SECONDS.stay);
  }

  private handOverPrizePool(): void {
    events.emit(ConstantVals.LOCKJBP);
    this.node.destroy();
    if (GameUtil.globalDataInfo.nNewPlayerGuideTypeID === PRIZE_POOL_STEP) events.emit(ConstantVals.ONDEALUNLOCKJBP);
  }

  private goToMode(type: string): void {
    GameUtil.leaveFor(() => {
      GameUtil.globalDataInfo.hallSelectModelName = type;
      if (isInRoom()) GameUtil.gameBackHall();
      else events.emit(ConstantVals.HALLROOMITEMCLICK, { type });
    });
    this.close();
  }

  private goToRoom(): void {
    // The level opens the room, but a player who carries too little is turned away, and should keep his seat then.
    GameUtil.goToGameRoomByName(this._roomName);
    this.close();
  }

  private close(): void {
    PopDataLayer.of(this).close();
    this.node.destroy();
  }
}
