/*
 * Connects the lobby's nodes with the helpers that fill them, and routes shared events and server
 * messages to those helpers. Loading sets up the listeners before the icons and the pop-up queue,
 * so that what these set off finds someone to hear it. Starting then draws the rows, the player
 * and the marquee, and begins the visit. Offers and the timed start of the pop-ups follow only
 * where payment is not hidden. The helpers are given this component and work on its nodes, so they
 * hold no screen of their own.
 */
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { buttons, events, guard, type Node } from '@game/engine';
import type { ScreenState } from './hallEvents';
import { findActByType } from './icons/LeftColumn';
import { SideIcons } from './icons/SideIcons';
import { dealPublicSys } from './marquee/dealPublicSys';
import { Marquee } from './marquee/Marquee';
import { ButtonRows } from './screen/ButtonRows';
import { HallPrefabButtons } from './screen/HallPrefabButtons';
import { showPhoto, showPlayer, showRealNameButton } from './screen/playerCard';
import { hearReplies, showMallRedPack } from './screen/screenReplies';
import { ask, isPayHidden } from '@game/client/util/shorthands';
import { Adverts } from './startUp/Adverts';
import { beginDay, beginOffers, beginVisit } from './startUp/beginVisit';
import { newPlayerGiftResp } from './startUp/gate';
import { PopUpFeed } from './startUp/PopUpFeed';
import { closeAdvertsOf } from './startUp/popUps';

/** The lobby screen around the hall's middle. It only joins its duties; each is a module in the folders beside it. */
export class HallPrefabHandle extends HallPrefabButtons {
  readonly findActByType = findActByType;

  /**
   * The helpers are made while the component is constructed, so they exist before onLoad, but they
   * get it before it has loaded.
   */
  private readonly rows = new ButtonRows(this);
  private readonly icons = new SideIcons(this);
  private readonly marquee = new Marquee(this);
  private readonly adverts = new Adverts(this);
  private readonly popUps = new PopUpFeed(this);

  override onLoad(): void {
    NobleNotifyManager.cleanMessage();
    GameUtil.globalDataInfo.bShowHallAct = true;
    // Starts the request for the advert pages without waiting, so the queue is filled below while
    // the answer may still be on its way.
    this.getPopUpUrl();
    this.hearEvents();
    this.hearServer();
    this.icons.load();
    this.addPopView();
    this.p_crystalShowNode.active = GameUtil.getLQShopOpen();
    // Pictures go to sprites by position, so the two arrays must keep the same order and length.
    this.newYearSkinSpArr.forEach((sprite, index) => (sprite.spriteFrame = this.newYearSkinSpfArr[index]));
    // The event tells only of later changes, so the present state is taken from the shared data.
    this.onSetMallRedPackFlag({ visible: GameUtil.globalDataInfo.newYearRD });
    PlatformAPI.instance.AfterOnLoad('HallPrefabHandle', this);
    // Comes last, so that what a room left behind finds the listeners and the queue in place.
    this.gameBackToHallOperation();
  }

  override start(): void {
    this.onDealBottomBtnShowEvent();
    this.onShowSetLayout(PlatformAPI.instance.weChatTrue() === true);
    this.updateUserInfo();
    this.loadSelfPhoto();
    this.marquee.start();
    beginVisit(this);
    // Where payment is hidden, the mall button gets the picture for sharing, and neither the
    // offers nor the timed start of the pop-ups is set up.
    if (isPayHidden()) return void this.loadSpriteFrame('/fish/gzh/btn_share', this.mallSp);
    beginOffers(this);
    this.popUps.startAtTheLatest();
  }

  // ---- The screen

  updateUserInfo(): void {
    showPlayer(this);
  }

  loadSelfPhoto(): void {
    showPhoto(this);
  }

  onDealBottomBtnShowEvent(): void {
    this.rows.onShowBtn();
  }

  setBottomBtnsActive(isShown: boolean): void {
    this.rows.setBottomBtnsActive(isShown);
  }

  onShowSomeBtn(state: ScreenState): void {
    this.rows.arrange(state);
  }

  /**
   * True shows the node and false hides it; the event's value is passed on as it is.
   */
  notifyHideTopBottomNode(isShown: boolean): void {
    this.p_allNode.active = isShown;
  }

  /** The small group leaves the corner to the host's own buttons. */
  onShowSetLayout(isSmall: boolean): void {
    this.setSmlNode.active = isSmall;
    this.setBigNode.active = !isSmall;
  }

  onSetMallRedPackFlag({ visible }: { visible: boolean }): void {
    showMallRedPack(this, visible);
  }

  /**
   * Asks for the list anew, so that the client's view of the mail follows what was done in it.
   */
  closeMail(): void {
    ask(CmdCode.LOGIN_SERVER_MAIL_LIST);
  }

  leftActNodeAddChild(icon: Node, order: number): void {
    this.icons.left.leftActNodeAddChild(icon, order);
  }

  // ---- Pop-ups

  addPopView(): void {
    this.popUps.fill(this.adverts);
  }

  /**
   * Starts the queue at once when the event asks for it, without waiting for the start set up on
   * entry.
   */
  popSignOrAd(): void {
    this.popUps.start();
  }

  /** Lets the queue go on after a card's award. */
  dealWithMonthCardData(): void {
    GameUtil.setPopViewAdListUnLock();
  }

  getPopUpUrl(): void {
    void this.adverts.fetchPages();
  }

  /**
   * Shows the pages directly on the event, outside the queue of pop-ups.
   */
  onShowPopUpView(): void {
    void this.adverts.showPages({ isQueued: false });
  }

  /** What the room left for the hall to do, the last first. */
  private gameBackToHallOperation(): void {
    // Taking everything out first empties the shared list, so nothing runs twice when the hall
    // loads again. Operations a, b, c run as c, b, a; one added meanwhile waits for the next
    // visit.
    const operations = GameUtil.globalDataInfo.gameToHallOperation.splice(0).toReversed();
    for (const operation of operations) guard(this, operation);
  }

  /**
   * The component goes along as the target of the listeners, the arrow function included, which
   * ties them to this screen.
   */
  private hearEvents(): void {
    events.on(ConstantVals.UPDATEUSERINFO, this.updateUserInfo, this);
    events.on(ConstantVals.REALNAMEAUTHEVENT, () => showRealNameButton(this), this);
    events.on(ConstantVals.POPSIGNORAD, this.popSignOrAd, this);
    events.on(ConstantVals.SHOWPOPUPURL, this.onShowPopUpView, this);
    events.on(ConstantVals.HIDEHALLPREFABSOMEBTN, this.onShowSomeBtn, this);
    events.on(ConstantVals.HIDETOPBOTTOMNODE, this.notifyHideTopBottomNode, this);
    events.on(ConstantVals.SET_HALLPREFAB_BOTTOM_BUTTONS_ACTIVE, this.setBottomBtnsActive, this);
    events.on(ConstantVals.HALLSHOWBOTTOMBTN, this.onDealBottomBtnShowEvent, this);
    events.on(ConstantVals.HALLMALLREDPACKFLAGEVENT, this.onSetMallRedPackFlag, this);
    events.on(ConstantVals.CLOSEMAIL, this.closeMail, this);
    events.on(ConstantVals.TODAYEND, beginDay, this);
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, closeAdvertsOf, this);
    events.on(ConstantVals.BACK_ROOM_MAIN, this.onClickBackMain, this);
    events.on(ConstantVals.ONBACKLOGINEVENT, this.onBackKey, this);
    events.on(ConstantVals.BACKLOGIN, this.backLogin, this);
    // A click on any button folds the menus, so a menu has to be opened again before the next of
    // its entries can be tapped.
    buttons.on('click', this.foldMenus, this);
  }

  /**
   * Must run before the icons load, since a reply that came earlier would find no listener.
   */
  private hearServer(): void {
    hearReplies(this);
    this.marquee.hearBroadcasts();
    this.listen(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, dealPublicSys);
    this.listen(CmdCode.NEW_USER_TREASURE, buildProto.NewUserTreasure, newPlayerGiftResp);
  }
}
