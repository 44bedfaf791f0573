/*
 * Runs the hall from loading to leaving. On load it picks the skin, subscribes to client events
 * and server replies, and only then sends its queries. Replies are stored in
 * GameUtil.globalDataInfo, which outlives the scene, and are then shown on the tiles or opened as
 * views. A choice of mode arrives as an event and is passed on to HallModes, whether it comes from
 * a tap or from the mode restored after a room. Prefabs load asynchronously, so the code checks
 * isValid after waiting, because the player may have left meanwhile.
 */
import type { GuideStep } from '@game/client/util/events';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { showPrizePropGuide } from '@game/client/handle/NewPlayerGuide/hostGuides';
import { GameTimeSchedule } from '@game/client/net/GameTimeSchedule';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { currentSkin, type HallSkin } from '@game/client/util/hallSkin';
import { HALL_FRAME_RATE } from '@game/client/util/quickenHall';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NO_CLUB } from '@game/common/data/clubs';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { appState, bind, clock, events, log, Node, Prefab, scenes, Sprite, stage } from '@game/engine';
import { chooseMode } from './hallEvents';
import { fillTiles, markFreeDraws } from './rooms/fillTiles';
import { rememberJumps } from './rooms/heedJumps';
import { RoomItemScript } from './rooms/RoomItemScript';
import * as arrival from './scene/arrival';
import * as guides from './scene/guideLayers';
import { HallModes } from './scene/HallModes';
import { ask, askActivityIcons, open } from '@game/client/util/shorthands';

const TILES = '/fish/room/roomNodeNewyear';
/**
 * After this time the touch blocker lifts by itself, so the hall can't stay blocked if nothing
 * else lifts it.
 */
const BLOCK_SECONDS = 5;
const BACKPACK_DELAY_SECONDS = 0.5;
/** Beneath the touch blocker and every view, whichever of them comes first. */
const SCREEN_ORDER = -2;

/** The hall scene: loads the lobby screen, the middle area and the room tiles, and switches between the hall's modes. */
export class HallSceneHandle extends WebsocketComponent {
  content = bind(Node);
  mainNode = bind(Node);
  roomNode = bind(Node);
  fourSymbolsNode = bind(Node);
  sjNode = bind(Node);
  godWarNode = bind(Node);
  mainBG = bind(Sprite);
  guideNode = bind(Node);
  forbiddenBG = bind(Node);

  private readonly modes = new HallModes(this);
  /**
   * Keeps the return to the last mode to one per scene, since loadTopButtomAll may run again when
   * the skin is refreshed.
   */
  private _checkClassicIsRun = false;

  /**
   * Null until showTiles has spawned the tiles, so callers must check before they mark or fill
   * anything.
   */
  private get tiles(): RoomItemScript | null {
    return this.roomNode.getComponentInChildren(RoomItemScript);
  }

  /**
   * The order matters: the pop-up queue is locked before anything can add to the screen, and the
   * listeners stand before the queries go out, so that no reply arrives unheard.
   */
  override onLoad(): void {
    log.info('hallscene onload', clock.now());
    stage.frameRate = HALL_FRAME_RATE;
    arrival.forgetLastScene();
    // Until the lobby screen starts the queue, not even what an earlier visit left may appear.
    GameUtil.setPopViewAdListLock();
    this.refreshNewYear();
    rememberJumps(this);
    this.hearEvents();
    this.hearReplies();
    arrival.sendLoadQueries(this);
    this.node.addComponent(GameTimeSchedule);
    this.accountSaveImg();
  }

  override start(): void {
    if (scenes.current) scenes.current.name = ConstantVals.HALLSCENENAME;
    // Merely a request: the blocker appears only if hallBackLogin is set, so a return from a room
    // leaves the hall open to touches.
    this.onSetForbiddenBG(true);
    arrival.settleIn();
  }

  override onDestroy(): void {
    log.info('HallSceneHandle========');
  }

  querySystemConfig(): void {
    arrival.querySystemConfig(this);
  }

  accountSaveImg(): void {
    arrival.offerAccountCard(this);
  }

  // ---- Building the hall

  refreshNewYear(): void {
    const skin = currentSkin();
    if (skin.background) void this.loadSpriteFrame(skin.background, this.mainBG);
    MusicManger.playBgById(skin.track);
    void this.loadTopButtomAll(skin);
  }

  async loadTopButtomAll(skin: HallSkin): Promise<void> {
    // Both prefabs load side by side and are attached together. One that is missing is skipped
    // without holding back the other.
    const [screen, middle] = await Promise.all([skin.screen, skin.middle].map(path => this.load(path, Prefab)));
    if (!this.isValid) return;
    if (screen) this.content.addChild(screen.instantiate(), SCREEN_ORDER);
    if (middle) this.mainNode.addChild(middle.instantiate());
    // Must follow the attaching, because a remembered mode is applied at once to the areas just
    // added.
    this.checkClassic();
    // The rooms are known since the login, so they needn't wait for another reply.
    await this.showTiles();
  }

  /** Returns to the mode in which the last hall was left. */
  checkClassic(): void {
    if (this._checkClassicIsRun) return;
    this._checkClassicIsRun = true;
    const mode = GameUtil.globalDataInfo.hallSelectModelName;
    if (mode) chooseMode(mode);
    // Emptied after use, so that the name serves for one return and a later hall starts in the
    // main area unless a mode is remembered again.
    GameUtil.globalDataInfo.hallSelectModelName = '';
  }

  async refeshRoom(): Promise<void> {
    await this.showTiles();
    // Asked for only when the tiles are there, because a reply that comes earlier is stored but
    // has no tile to mark.
    if (this.isValid) ask(CmdCode.DUO_BAO_FREE_COUNT_INFO);
  }

  // ---- Modes

  roomItemClick(choice?: { type?: string }): void {
    if (choice?.type) this.modes.choose(choice.type);
  }

  backMain(): void {
    this.modes.showMainArea();
  }

  loadSeasonRoomView(): Promise<void> {
    return this.modes.showSeasonRooms();
  }

  /** Right after a login the hall takes no touches, until its first pop-ups have started. */
  onSetForbiddenBG(isBlocked = false): void {
    // Both conditions must hold, and an event without an argument counts as false and lifts the
    // blocker. The timer is set only when the blocker has really gone up.
    this.forbiddenBG.active = isBlocked && GameUtil.globalDataInfo.hallBackLogin;
    if (this.forbiddenBG.active) this.scheduleOnce(() => this.onSetForbiddenBG(false), BLOCK_SECONDS);
  }

  // ---- Replies

  commendRoomResp(resp: Proto.RecommendRoomResp): void {
    GameUtil.globalDataInfo.commendRoomResp = resp;
    if (!GameUtil._goToRoom) return void this.refeshRoom();
    // Cleared before the login, so that the next recommendation refreshes the tiles again rather
    // than sending the player off once more. A room name that isn't known sends nothing.
    GameUtil._goToRoom = false;
    const room = GameUtil.getRoomInfoForName(resp.h5RoomName);
    if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, room.roomName);
  }

  onClubQuery({ id, uid, name }: Proto.LabourUnionInfo): void {
    // Stands before the early returns, so the role is noted even when no view is opened.
    if (uid === GameUtil.userInfo.dwUserID) GameUtil.globalDataInfo.isChairman = true;
    // From here on one view at most opens: the application for a player without a club, the club's
    // page for a member, or the joining tip after a quick join, whose flag is used up by it.
    if (GameUtil._bClubOpen) return;
    if (id === NO_CLUB) return open(ViewConstantVals.CLUBAPPLY);
    if (!GameUtil._bFastJoinClub) return open(ViewConstantVals.CLUBINFO);
    GameUtil._bFastJoinClub = false;
    open(ViewConstantVals.CLUBJOINFASTTIP, { clubName: name, type: 'join' });
  }

  smlGameInfoResp(games: Proto.LoginServerGameKindItemResp): void {
    open(ViewConstantVals.SMLGAMELISTNODE, games);
  }

  dragonRespFreeResp(resp: Proto.DuoBaoGetFreeCountInfoResp): void {
    // Stored even when there are no tiles yet; only the marking depends on them.
    GameUtil.globalDataInfo._dragonTreasureFreeResp = resp;
    if (this.tiles) markFreeDraws(this.tiles, resp);
  }

  // ---- Guides

  onShowGuideLayer(step?: GuideStep): void {
    if (step) guides.showNewPlayerGuide(this, step);
  }

  onShowModuleGuide(step: GuideStep): void {
    guides.showModuleGuide(this, step);
  }

  sjlqGetGuide(step: GuideStep): Promise<void> {
    return showPrizePropGuide(this, step);
  }

  hallConnectClose(): void {
    guides.closeNewPlayerGuide(this);
  }

  private hearEvents(): void {
    events.on(ConstantVals.REFRESH_ROOM_EVENT, this.refeshRoom, this);
    // An unlock just refills the tiles, whereas the room event above also asks for the free draws.
    events.on(ConstantVals.HALL_UNLOCK_REFRESH, this.showTiles, this);
    events.on(ConstantVals.HALLROOMITEMCLICK, this.roomItemClick, this);
    events.on(ConstantVals.HALLBACKMAIN, this.backMain, this);
    // Despite its name, this event leads to the season's rooms here.
    events.on(ConstantVals.LOADINGSCENENAME, this.loadSeasonRoomView, this);
    events.on(ConstantVals.SEASON_NOTIFYROOMREFRESHINFO, season => this.modes.heedSeason(season), this);
    events.on(ConstantVals.HALLFORBIDDENBGEVENT, this.onSetForbiddenBG, this);
    events.on(ConstantVals.HALLGUIDETYPE, this.onShowGuideLayer, this);
    events.on(ConstantVals.MODULEGUIDEEVENT, this.onShowModuleGuide, this);
    events.on(ConstantVals.GETSJLQGUIDE, this.sjlqGetGuide, this);
    events.on(ConstantVals.HALLCONNECTCLOSE, this.hallConnectClose, this);
    // By this the server knows that the hall is here again, and tells what was missed.
    events.on(ConstantVals.CONNECTION_LOGINSUCESS, () => ask(CmdCode.GAMEROOM_RECOMMEND), this);
    appState.on('keydown', GameUtil.onKeyDown, this);
  }

  private hearReplies(): void {
    this.listen(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, this.commendRoomResp);
    this.listen(CmdCode.GET_LABOUR_UNION, buildProto.LabourUnionInfo, this.onClubQuery);
    this.listen(CmdCode.GAMEINFOOFGAMETYPE, buildProto.LoginServerGameKindItemResp, this.smlGameInfoResp);
    this.listen(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp, this.dragonRespFreeResp);
    // No message type is given, since onPurchase uses nothing from the reply but its arrival.
    this.listen(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, null, this.onPurchase);
  }

  private async showTiles(): Promise<void> {
    // Repeated calls keep the tiles that exist and only fill them anew, so every refresh can go
    // through here.
    await this.spawn(TILES, { parent: this.roomNode, sameName: 'keep' });
    if (this.isValid && this.tiles) fillTiles(this.tiles);
  }

  private onPurchase(): void {
    askActivityIcons();
    events.emit(ConstantVals.PAY_SUCCESS);
    // Asks for the pack half a second after the award rather than together with the icons.
    this.scheduleOnce(GameUtil.sendQueryThinPackInfo, BACKPACK_DELAY_SECONDS);
  }
}
