/*
 * Turns the name of a mode into what the hall shows or opens. `choose` runs the mode's function
 * and, if that answers true, stores the name in the global data. Five areas share the screen, and
 * `showOnly` leaves just one of them active; the modes without an area open a view, send a query
 * or log into a room. The rooms of the season and of the god war are fetched first, and their area
 * is shown from a callback.
 */
import { FOUR_SYMBOLS_PANEL } from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsConstants';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { arrangeGodWarPage, GodWarData } from '@game/client/handle/layerScript/GodWar/GodWarData';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { SeasonConstanVals } from '@game/client/handle/Season/SeasonConstanVals';
import { ConstantVals, MODULEGUIDE_LIST } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type SeasonRoomInfoResp } from '@game/common/proto';
import { events, type Node, snapshots } from '@game/engine';
import { arrangeScreen, type HallMode, showBottomButtons } from '../hallEvents';
import type { HallSceneHandle } from '../HallSceneHandle';
import { HallMiddleHandler } from '../middle/HallMiddleHandler';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ask, open, tell } from '@game/client/util/shorthands';

const CAMP_SEASON = 5;
const CLOSED = 0;

/** Switches the hall between its areas, and opens what the other modes stand for. */
export class HallModes {
  /** Each function enters its mode, and answers whether the hall is to come back to it. */
  private readonly modes: Record<HallMode, () => boolean> = {
    classic: () => this.takeScreen(this.hall.roomNode),
    fourSymbols: () => this.showFourSymbols(),
    club: () => this.askFromMainArea(CmdCode.GET_LABOUR_UNION),
    personal: () => this.openPrivateRooms(),
    smallGame: () => this.askFromMainArea(CmdCode.GAMEINFOOFGAMETYPE),
    arena: () => this.openArena(),
    matches: () => this.openMatches(),
    bossPlay: () => this.enterBossCarnival(),
    season: () => this.showSeason(),
    godWar: () => this.showGodWar(),
  };

  /** The season whose rooms the hall shows, or showed last. */
  private season = 0;

  constructor(private readonly hall: HallSceneHandle) {}

  /** At midnight the next season may begin, with rooms of its own. */
  heedSeason({ seasonId }: SeasonRoomInfoResp): void {
    // While another area is shown nothing needs to change, as `showSeasonRooms` reads the season
    // anew when the player next goes there.
    if (!this.hall.sjNode.active || seasonId === this.season) return;
    // This season's rooms lie in a view, and the old season's would still show beneath it.
    if (seasonId === CAMP_SEASON) events.emit(ConstantVals.BACK_ROOM_MAIN);
    this.showSeason();
  }

  choose(name: string): void {
    // `Object.hasOwn` keeps an inherited name such as 'toString' from being called as a mode. A
    // name that isn't in the table runs nothing and is stored all the same.
    const isKept = Object.hasOwn(this.modes, name) ? this.modes[name as HallMode]() : true;
    // Stored after the function has run, because a `showMainArea` on the way would empty the name
    // again.
    if (isKept) GameUtil.globalDataInfo.hallSelectModelName = name;
  }

  showMainArea(): void {
    this.showOnly(this.hall.mainNode);
    showBottomButtons(true);
    GameUtil.globalDataInfo.hallSelectModelName = '';
  }

  async showSeasonRooms(): Promise<void> {
    const { seasonResp } = GameUtil.globalDataInfo;
    if (!seasonResp) return;
    // A closed season only has its tip told; the area on the screen stays, and `season` keeps its
    // old value.
    if (seasonResp.state === CLOSED) return tell(seasonResp.tips);
    // Noted before the wait, so that another reply for the same season finds nothing new in
    // `heedSeason` and doesn't start a second load.
    this.season = seasonResp.seasonId;
    await SeasonConstanVals.getHllListNode(this.hall, this.hall.sjNode, () => {
      this.showOnly(this.hall.sjNode);
      arrangeScreen({ bVisible: true, isSpecView: true, isShowSeasonIcon: true });
      events.emit(SeasonConstanVals.Event.SeasonRoomSelectLoading, true);
    });
  }

  private showOnly(shown: Node): void {
    const { mainNode, roomNode, fourSymbolsNode, sjNode, godWarNode } = this.hall;
    // Has to come before the loop, while the old area is still active. Showing the same area again
    // leaves no afterimage.
    if (!shown.active) snapshots.leaveAfterimage();
    for (const area of [mainNode, roomNode, fourSymbolsNode, sjNode, godWarNode]) area.active = area === shown;
    GuideGlobalData.ins.bHallMainNodeShow = shown === mainNode;
  }

  private takeScreen(area: Node): true {
    this.showOnly(area);
    arrangeScreen({ bVisible: false });
    return true;
  }

  private showFourSymbols(): true {
    this.takeScreen(this.hall.fourSymbolsNode);
    showBottomButtons(false);
    // The panel is loaded on the first visit and stays under its node, so later visits find a
    // child there and load nothing.
    if (this.hall.fourSymbolsNode.children.length === 0) void this.loadFourSymbols();
    return true;
  }

  private async loadFourSymbols(): Promise<void> {
    const { hall } = this;
    await hall.spawn(FOUR_SYMBOLS_PANEL, { parent: hall.fourSymbolsNode, sameName: 'keep' });
    // A node that is still empty after the wait means that the panel didn't come. The retry runs
    // this method again; if the hall has gone meanwhile, nothing is offered.
    if (hall.isValid && hall.fourSymbolsNode.children.length === 0)
      ResourceLoadUtil.offerRetry(() => void this.loadFourSymbols());
  }

  private askFromMainArea(cmd: number): true {
    events.emit(ConstantVals.BACK_ROOM_MAIN);
    ask(cmd);
    return true;
  }

  private openPrivateRooms(): true {
    this.askFromMainArea(CmdCode.DUO_BAO_FREE_COUNT_INFO);
    open(ViewConstantVals.PRIVATEHOUSEVIEW);
    return true;
  }

  private openArena(): true {
    // This mode doesn't go through `showOnly`, which sets the flag for the areas, so it is cleared
    // here.
    GuideGlobalData.ins.bHallMainNodeShow = false;
    GameUtil.openArenaView();
    if (!GameUtil.globalDataInfo.bNewPlayerGuide) GameUtil.onSendNewPlayerGuideDone(0, MODULEGUIDE_LIST.OpenArena);
    return true;
  }

  private openMatches(): false {
    events.emit(ConstantVals.BACK_ROOM_MAIN);
    void this.hall.mainNode.getComponentInChildren(HallMiddleHandler)?.onClickMatches();
    return false;
  }

  private enterBossCarnival(): false {
    const carnival = GameUtil.globalDataInfo.bossPlayerInfo;
    if (!carnival?.openNow) return false;
    const { minEnterScore, minEnterVip, serverId } = carnival;
    const { serverScore, newUserMemberOrder } = GameUtil.userInfo;
    // The limits themselves are enough: with a minimum of 5000, a score of 5000 passes and 4999
    // doesn't. The score comes first, so a player who lacks both hears of the beans and not of his
    // VIP level.
    if (serverScore < minEnterScore)
      GameUtil.offerBeans(minEnterScore, () =>
        tell(`您身上携带的幸运豆不足${PropmultManager.convertNumberByMultRate(minEnterScore)}`),
      );
    else if (newUserMemberOrder < minEnterVip) tell(`您的VIP等级不足${minEnterVip}级`);
    else LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_BOSSPLAY);
    return false;
  }

  private showSeason(): boolean {
    const { seasonResp } = GameUtil.globalDataInfo;
    if (!seasonResp) return false;
    const isCampSeason = seasonResp.seasonId === CAMP_SEASON;
    if (isCampSeason && seasonResp.state !== CLOSED) open(Season5Config.SubViewConfig.HALL_ROOM);
    else void this.showSeasonRooms();
    // Season 5 gives true when open, with its view, and false when closed, where only the tip was
    // told. Other seasons give true.
    return !(isCampSeason && seasonResp.state === CLOSED);
  }

  private showGodWar(): boolean {
    // Without the room reply there is nothing to load, and false keeps the mode from being stored.
    if (!GameUtil.globalDataInfo.godWarRoomInfoResp) return false;
    void this.loadGodWarRooms();
    return true;
  }

  private async loadGodWarRooms(): Promise<void> {
    await GodWarData.getHllListNode(this.hall, this.hall.godWarNode, () => {
      this.showOnly(this.hall.godWarNode);
      arrangeGodWarPage();
    });
  }
}
