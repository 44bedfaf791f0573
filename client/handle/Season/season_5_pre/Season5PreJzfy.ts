/*
 * Draws the province map and the panel of the selected province from one page that the server
 * sends. Nearly every change goes round the same loop: a tap, an army notice or a conquest asks
 * for the page again, `setData` stores it and `initView` redraws from it. Progress for the
 * selected province is the exception and is written straight into the stored page. The camp in
 * that page is also put into the shared `Season5PreConfig`, where the other views read it. The
 * three action buttons besides the rank are let through only when the province is within reach.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { WarMove } from '@game/common/data/provinces';
import {
  buildProto,
  CmdCode,
  type SeasonJiuZhouMainPageResp,
  type SeasonJiuZhouPair,
  type SeasonJiuZhouProgressResp,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  Prefab,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { moveRequest } from './provinceMoves';
import {
  PLACES,
  Season5PreCityStateEnum,
  Season5PreConfig,
  Season5PreMapEnum as Place,
  Season5PreViewEnum,
  valueIn,
} from './Season5PreData';
import { Season5PreMapAttackOrDefenceInfo } from './Season5PreMapAttackOrDefenceInfo';
import { Season5PreMapItem } from './Season5PreMapItem';

const { event, flagConfig, getPlaceInfoByID, getShowNameByCamp, subViewConfig } = Season5PreConfig;
/** The buttons' custom data. */
export const Action = { ATTACK: '1', DEFEND: '2', RANK: '3', ORDER: '4' };
const OWN = { text: '我方', picture: 1, color: '#6f2911' };
const ATTACKABLE = { text: '可攻略', picture: 0, color: '#0f4907' };
const ABOVE_KEEP = 30;
const MARKER_Z = 999;

/** The map of the thirteen provinces, and below it all about the one that is selected. */
export class Season5PreJzfy extends ActivitySubContentBaseComponent<SeasonJiuZhouMainPageResp> {
  cityMap = bind(Node);
  curFlag = bind(Node);
  curCamp = bind(Node);
  curCamp2 = bind(Node);
  curCity = bind(Node);
  curLv = bind(Label);
  totalProgress = bind(Node);
  cityRank = bind(List);
  btnStateNode = bind(Node);
  mainCity = bind(Node);
  cityState = bind(Node);
  /** The grounds of the marks: attackable, own. */
  displaySps = bindAll(SpriteFrame);
  tokenCost = bind(Node);
  mapAttackInfoItem = bind(Prefab);
  mapAttackInfoNode = bind(Node);
  currentSelectNode = bind(Node);
  override subIndex: number = Season5PreViewEnum.JZFY;

  private _data?: SeasonJiuZhouMainPageResp;
  /**
   * The selected province, set at once by a tap and again by the page that answers. A request
   * without an argument repeats it.
   */
  private _curSelectCity = 0;
  /**
   * Provinces held by the player's camp, worked out in `initPlaceInfo`. Empty means that the camp
   * has lost them all, and then its capital is the one goal.
   */
  private _myCampCitys: number[] = [];
  /** By province. */
  private readonly _placeNodeObj = new Map<number, Season5PreMapItem>();
  private readonly _mapAttackOrDefenceNodeObj = new Map<number, Season5PreMapAttackOrDefenceInfo>();
  private readonly _mainCityObj = new Map<number, Node>();
  private readonly _cityStateObj = new Map<number, Node>();
  private readonly _cityID = PLACES;

  set CurFlag(camp: number) {
    this.showPicture(flagConfig[camp]?.flag, this.curFlag);
  }

  /**
   * The owner is shown twice, with the camp flag in `curCamp` and the plain flag in `curCamp2`.
   */
  set CurOwner(camp: number) {
    this.showPicture(flagConfig[camp]?.campflag, this.curCamp);
    this.showPicture(flagConfig[camp]?.flag, this.curCamp2);
  }

  set CurCity({ place, placeOwner }: Pick<SeasonJiuZhouMainPageResp, 'place' | 'placeOwner'>) {
    // The name is written into all the labels, since the one that stays visible depends on the
    // owner's camp.
    for (const label of this.curCity.getComponentsInChildren(Label)) label.string = getPlaceInfoByID(place).cityName;
    showOnly(this.curCity, getShowNameByCamp(placeOwner).en);
  }

  setData(data: SeasonJiuZhouMainPageResp): void {
    this._data = data;
    this.initView();
  }

  override onLoad(): void {
    // The body is of no use here, hence the null; the notice is just a reason to fetch the page.
    // `Season5PreMain` listens to the same command and does read the body.
    this.listen(CmdCode.SEASON_JZ_ARMY_NOTICE, null, () => {
      if (this.node.active) this.setCampByNotify();
    });
    this._cityID.forEach((id, index) => {
      // Index ties everything together: the children of `cityMap`, `cityState` and `mainCity` must
      // lie in the order of `PLACES`. At index 0 all of them belong to LIANGZHOU; moving one child
      // would give a province its neighbour's mark.
      const city = this.cityMap.children[index];
      const item = city.component(Season5PreMapItem);
      item.MapID = id;
      this._placeNodeObj.set(id, item);
      const mark = this.mapAttackInfoItem.instantiate();
      // The mark says more than the sign of whose turn it is here, and takes the sign's place.
      mark.position = this.cityState.children[index].position;
      const info = mark.component(Season5PreMapAttackOrDefenceInfo);
      info.MapID = id;
      this.mapAttackInfoNode.addChild(mark);
      this._mapAttackOrDefenceNodeObj.set(id, info);
      this._mainCityObj.set(id, this.mainCity.children[index]);
      this._cityStateObj.set(id, this.cityState.children[index]);
    });
    // No province is chosen yet, so the answer's own `place` becomes the selection in `initView`.
    this.requestCurCityInfo(Place.NULL);
  }

  override onEnable(): void {
    // These must be taken off in `onDisable` with the same method and target. A tab that is
    // disabled therefore misses these events.
    events.on(event.CAMP_NOTIFY, this.onCampNotify, this);
    events.on(event.PROGRESS_CHANGE, this.setCampProgress, this);
    events.on(event.SELECT_PLACE, this.selectPlaceCb, this);
  }

  override onDisable(): void {
    events.off(event.CAMP_NOTIFY, this.onCampNotify, this);
    events.off(event.PROGRESS_CHANGE, this.setCampProgress, this);
    events.off(event.SELECT_PLACE, this.selectPlaceCb, this);
  }

  /**
   * Progress for any province arrives here. If all values are 0, or the list is empty, the whole
   * page is fetched, because owners, borders and marks may have changed too.
   */
  setCampProgress({ placeId, progressInfo }: SeasonJiuZhouProgressResp): void {
    // After a conquest nobody has come anywhere, and only the page tells the new owner.
    if (progressInfo.every(({ i2 }) => i2 === 0)) this.setCampByNotify();
    // Bars belong to the selected province, so news about another one must not overwrite them.
    if (!this._data || placeId !== this._curSelectCity) return;
    // Kept too, since the view of attack and defence opens with this page.
    this._data.progressInfo = progressInfo;
    this.initCampProgress(progressInfo);
  }

  setCampByNotify(place = this._curSelectCity): void {
    this.requestCurCityInfo(place);
  }

  initView(): void {
    if (!this._data) return;
    const { camp, place, placeOwner, armyFlagInfo } = this._data;
    // Order matters from here on. `initPlaceInfo` compares owners with `playerCamp` and places the
    // marker by `_curSelectCity`, so both are set before it; `initCityStateDisplay` in turn needs
    // the list of own provinces that `initPlaceInfo` builds.
    Season5PreConfig.playerCamp = camp;
    this.CurFlag = camp;
    this.CurOwner = placeOwner;
    this.CurCity = this._data;
    this._curSelectCity = place;
    this.curLv.string = this._data.job;
    this.initPlaceInfo(this._data.placeCamp, this._data.armyFlagRemain);
    this.initCityStateDisplay();
    this.initCampProgress(this._data.progressInfo);
    this.cityRank.numItems = this._data.jobInfo.length;
    this.node.get('selectedPlace/nobody').active = this._data.jobInfo.length === 0;
    showOnly(this.btnStateNode, placeOwner === camp ? 'defence' : 'attack');
    // The held number goes in front, so that with `myCount` 3 the prefix is "3/". Without
    // `armyFlagInfo` the icons are left as they were.
    if (armyFlagInfo)
      GameUtil.setAwardIconPrefixComponent(this.tokenCost.children, [armyFlagInfo], {
        prefix: `${armyFlagInfo.myCount}/`,
      });
    // `Season5PreMain` shows the time that is left; each page sets its countdown anew.
    events.emit(event.SEASON5PRE_ACTTIME, this._data.remainSeconds);
    // A keep is visible on the capitals alone, but the hidden ones still matter: `pointAt` takes
    // its position from them.
    for (const [id, mark] of this._mainCityObj) mark.active = valueIn(this._data.initPlace, id) > 0;
  }

  listCall(row: Node, index: number): void {
    if (!this._data) return;
    const { jobName, nickName } = this._data.jobInfo[index];
    row.get('lv', Label).string = jobName;
    row.get('nick', Label).string = nickName;
    row.get('camp', Label).string = getShowNameByCamp(this._data.placeOwner).zh;
  }

  /** Marks the camp's own provinces, and those that it can attack: without any, its capital alone. */
  initCityStateDisplay(): void {
    const own = this._myCampCitys;
    // The list may hold a province twice, or one that is already the camp's own; neither does
    // harm, since it is only searched. Before a page names a capital it holds undefined, which
    // matches no province.
    const attackable = own.length > 0 ? own.flatMap(id => getPlaceInfoByID(id).border) : [this.capital];
    for (const [id, mark] of this._cityStateObj) {
      // Own is tested first. If provinces A and B are both held and border each other, both are in
      // `attackable` as well, and would otherwise be marked as targets.
      const state = own.includes(id) ? OWN : attackable.includes(id) ? ATTACKABLE : undefined;
      mark.active = state !== undefined;
      if (!state) continue;
      mark.component(Sprite).spriteFrame = this.displaySps[state.picture];
      mark.get('state', Label).string = state.text;
      mark.get('state').color = state.color;
    }
  }

  clickBtnCb({ target }: ClickEvent, action: string): void {
    GameUtil.unMadClick(target);
    if (!this._data) return;
    // The rank can be looked at for any province, so it skips the test of reach.
    if (action === Action.RANK) open(subViewConfig.MORE_RANK, { place: this._curSelectCity, camp: this._data.camp });
    else if (this.isInReach()) this.checkDefence(action);
  }

  checkDefence(action: string): void {
    if (!this._data) return;
    // Attack and defence open the same view, which gets the whole page. An army order has no view
    // of its own and is played at once.
    if (action !== Action.ORDER) return open(subViewConfig.ATTACT_DEFENCE, this._data);
    const { id = 0, count = 0, myCount = 0 } = this._data.armyFlagInfo ?? {};
    // Handed to the tip about missing items; it emits the event that `Season5PreMain` names for
    // switching tabs, with the gift tab as target.
    const toGifts = () => void events.emit(event.SEASON5SWITCHVIEW, Season5PreViewEnum.GIFT);
    void playTurn(this, moveRequest(WarMove.ORDER, this._curSelectCity), {
      cost: { id, count, held: myCount, onShort: () => GameUtil.propInsufficientTips(id, toGifts) },
      refresh: () => this.setCampByNotify(),
    });
  }

  selectPlaceCb(place: number): void {
    // A second tap on the selected province sends nothing.
    if (place === this._curSelectCity) return;
    this._curSelectCity = place;
    this.requestCurCityInfo(place);
  }

  requestCurCityInfo(placeId: number): void {
    this.sendGameMsg(CmdCode.SEASON_JZFYQ_MAIN_PAGE, buildProto.SeasonJiuZhouMainPageReq, { placeId });
  }

  initPlaceInfo(owners: readonly SeasonJiuZhouPair[], orders: readonly SeasonJiuZhouPair[]): void {
    const { playerCamp } = Season5PreConfig;
    // In these pairs `i1` is the province and `i2` its owner: with player camp 1, the pair 5, 1
    // puts province 5 into the list, and 6, 3 is passed over.
    this._myCampCitys = owners.filter(({ i2 }) => i2 === playerCamp).map(({ i1 }) => i1);
    for (const [id, item] of this._placeNodeObj) {
      const owner = valueIn(owners, id);
      item.Camp = owner;
      // The mark needs the owner as well as the orders, since an order on an own province is a
      // call to defend and on another one a call to attack.
      this._mapAttackOrDefenceNodeObj.get(id)?.setInfo(orders, playerCamp, owner);
    }
    this.pointAt(this._curSelectCity);
    events.emit(ConstantVals.SEASON_ACT_SCOREUPDATE, this._myCampCitys.length);
  }

  /** The marker stands above the province's name, and above the keep of a capital. */
  private pointAt(place: number): void {
    const [keep, marker] = [this._mainCityObj.get(place), this.currentSelectNode];
    // A place that is not on the map has no keep, and the marker is hidden instead of staying at
    // the former province.
    marker.active = keep !== undefined;
    const isCapital = this._data && valueIn(this._data.initPlace, place) > 0;
    // A capital whose keep lies at y 100 gets the marker at 130, any other province at 100.
    if (keep) marker.setPosition(keep.x, keep.y + (isCapital ? ABOVE_KEEP : 0));
    marker.zIndex = MARKER_Z;
    // All items are set, not just the new one, so that the former choice goes dark.
    for (const [id, item] of this._placeNodeObj) item.isChosen = id === place;
  }

  /** A camp that is left out has come nowhere. */
  initCampProgress(progress: readonly SeasonJiuZhouPair[]): void {
    const total = this._data?.totalProgress ?? 0;
    for (const camp of [Season5PreCityStateEnum.WEI, Season5PreCityStateEnum.SHU, Season5PreCityStateEnum.WU]) {
      const bar = this.totalProgress.get(`${getShowNameByCamp(camp).en}/progress`, ProgressBar);
      const value = valueIn(progress, camp);
      // With value 30 and total 120 the bar stands at 0.25 and the label reads "30/120". A total
      // of 0 gives 0 here, where the division would give NaN or Infinity.
      bar.progress = total && value / total;
      bar.node.get('prolab', Label).string = `${value}/${total}`;
    }
  }

  private get capital(): number | undefined {
    // `initPlace` is searched by its second number, the camp, and yields the province. It is
    // undefined before the first page.
    return this._data?.initPlace.find(({ i2 }) => i2 === Season5PreConfig.playerCamp)?.i1;
  }

  private onCampNotify(): void {
    this.setCampByNotify();
  }

  private isInReach(): boolean {
    // With provinces in hand, an own one or a neighbour of one will do. With none, just the
    // capital is in reach, so that a beaten camp has to win it back first. The tip's text follows
    // the same split.
    const [own, place] = [this._myCampCitys, this._curSelectCity];
    const isReached =
      own.length > 0
        ? own.includes(place) || getPlaceInfoByID(place).border.some(id => own.includes(id))
        : place === this.capital;
    const reason = own.length > 0 ? '不能进攻非势力范围接壤的州' : '您所在阵营的首府州被攻占,请首先攻略首府州!';
    if (!isReached) void ResourceLoadUtil.openTips({ str: reason });
    return isReached;
  }

  private showPicture(path: string | undefined, target: Node): void {
    // A camp without a picture leaves the former one standing.
    if (path) void this.loadSpriteFrame(path, target.component(Sprite));
  }
}
