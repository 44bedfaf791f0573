/*
 * Draws the map of the camps' march with ranks, prize pools, tasks and costs, and sends the
 * player's march orders and task claims. onLoad first builds _mapInfo from the configured cities
 * and then asks for the page, which initView spreads over the areas of the view. Marches and
 * claims go through playTurn, and a fresh page is asked for either from there or when the server
 * pushes a camp's step. Between pages the view remembers the own camp's city, the last marker, the
 * open description box and the kind of march last played.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Marches } from '@game/common/data/campMarch';
import {
  type Award,
  buildProto,
  CmdCode,
  type CmTask,
  type SeasonWczbBuff,
  type SeasonWczbCamp,
  type SeasonWczbMainPage,
} from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Handler,
  Label,
  List,
  Node,
  Prefab,
  ProgressBar,
  RichText,
  Skeleton,
  Sprite,
  SpriteFrame,
  toRgb,
} from '@game/engine';
import { restIdleCountdown } from '../plays/restIdleCountdown';
import { roomRequest } from '../plays/roomRequest';
import { Season6CampCityConfig, Season6DataConfig } from './season6Data';
import { showChosenTitle } from './showChosenTitle';

const { getBufferInfoByType, getCampCityInfos, getCampFlagInfo, getCityInfo, SubViewConfig } = Season6DataConfig;

/** The buttons' custom data. */
export const MarchButton = { close: '1', rule: '2', gift: '3', rank: '5' } as const;
export const Order = { march: '1', marchAll: '2', ride: '3', rideAll: '4' } as const;
const MarchType = { FOOT: 0, HORSE: 1 };
/**
 * clickHelpCb destructures the entry directly, so a march button's custom data must be one of
 * these keys.
 */
const ORDERS: Record<string, { type: number; count: number }> = {
  [Order.march]: { type: MarchType.FOOT, count: Marches.ONE },
  [Order.marchAll]: { type: MarchType.FOOT, count: Marches.ALL },
  [Order.ride]: { type: MarchType.HORSE, count: Marches.ONE },
  [Order.rideAll]: { type: MarchType.HORSE, count: Marches.ALL },
};
const GIFT_BUTTONS = ['3', '4', '6'];

/**
 * The city id that the camps share as their goal; a camp standing there is shown by centerCityFlag
 * instead of its own road flag.
 */
const LUOYANG = 9;
/**
 * Children of centerCityFlag by the number of camps there: index 0 is for one camp, index 3 for
 * four.
 */
const PLACES = ['one', 'two', 'three', 'four'];
const TaskType = { PERSONAL: 1, CAMP: 2 };
const TASK_FACES: Partial<Record<number, string>> = { 1: 'get', 3: 'already' };
const [MARCH_BAN_SECONDS, BUFF_BAN_SECONDS] = [3.5, 0.3];
const GALLOPS = 5;
const MARKER_AT = { x: 0, y: 15 };
const BUBBLE_ABOVE = 10;

interface MapArea {
  citys: ReadonlyMap<number, Node>;
  flag: Node;
  horse: Node;
}

interface TaskEntry {
  type: number;
  task: CmTask;
  /** How far a camp task leads. */
  ext: number;
}

/** Four camps march on the old capital: the map, the camps' rank, and the player's part in it. */
export class season6MainView extends WebsocketComponent {
  /** Its areas are the camps' roads, in the order of `Season6CampCityConfig`. */
  mapNode = bind(Node);
  rankNode = bind(Node);
  poolNode = bind(Node);
  myInfoNode = bind(Node);
  assetsA = bind(AwardIconComponent);
  assetsB = bind(AwardIconComponent);
  centerCityFlag = bind(Node);
  buffPre = bind(Prefab);
  curDesc = bind(Node);
  actTagList = bind(TagList);
  /** Holds "task" and "cost". */
  tagView = bind(Node);
  tagSps = bindAll(SpriteFrame);
  bufferIcon = bind(Node);
  bufferDescBox = bind(Node);
  bufferDesc = bind(Label);
  awardPool = bind(Animation);
  /** The bubble at a marker on the map. */
  buffDescNode = bind(Node);
  maskNode = bind(Node);

  private _curClickBuffTarget?: Node;
  private _data?: SeasonWczbMainPage;
  /**
   * City of the player's own camp, taken over from each page by showRoad and sent along with task
   * claims.
   */
  private _curCity = 1;
  private _bufferBoxState = false;
  private _curZhuLiType = 0;
  private _totalTask: TaskEntry[] = [];
  private readonly _mapInfo = new Map<number, MapArea>();
  private readonly _colorConfig = { content: '#634b28', num: '#519f48' };

  set PoolState(showsTasks: boolean) {
    this.awardPool.play(showsTasks ? 'pool' : 'pool2');
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_WCZB_MAIN_PAGE, buildProto.SeasonWczbMainPage, this.initView);
    // A step of any camp changes the map, so the pages are asked for each time, but the notice
    // opens just for the player's own camp and only if the push calls for it.
    this.listen(CmdCode.SEASON_WCZB_CAMP_STEP, buildProto.SeasonWczbCampForwardPush, ({ campId, cityId, notice }) => {
      this.askPages();
      if (notice === 1 && campId === this._data?.myCamp) open(SubViewConfig.NOTIFY, { camp: campId, city: cityId });
    });
    this.actTagList.setTagSelectEvent((_tab, index) => {
      showChosenTitle(this.actTagList, index, this.tagSps);
      showOnly(this.tagView, ['task', 'cost'][index]);
      this.PoolState = index === 0;
    });
    // The map must stand before the first page arrives, because showRoad looks its areas up.
    this.initMap();
    this.sendGameMsg(CmdCode.SEASON_WCZB_MAIN_PAGE);
    restIdleCountdown(this);
  }

  initView(page: SeasonWczbMainPage): void {
    // The pool rows read their awards from _data, so it is stored before initPoolAward sets the
    // row counts. initCampCityInfo has to precede initMyCurCityInfo, which names the city by the
    // _curCity it sets.
    this._data = page;
    this.maskNode.active = false;
    this.initCampCityInfo(page);
    this.initCurRankInfo(page.campRank);
    this.initPoolAward(page);
    this.initMyCampInfo(page);
    this.initMyCurCityInfo(page);
    this.initCurTaskAnCost(page);
  }

  /** All horses run side by side. */
  async playHorseEff(): Promise<void> {
    const horse = this._mapInfo.get(this._data?.myCamp ?? 0)?.horse;
    if (!horse) return;
    const clip = this._curZhuLiType === MarchType.FOOT ? 'animation1' : 'animation2';
    horse.active = true;
    // Waits for the slowest runner, so the horses vanish only when all have finished.
    await Promise.all(horse.getComponentsInChildren(Skeleton).map(runner => gallop(runner, clip)));
    horse.active = false;
  }

  /**
   * A marker other than the last one shows the bubble whatever isOpen says; the same marker again
   * follows isOpen. So A with false shows, A with false again hides, and then B with false shows.
   */
  setCityBufferByState(marker: Node, isOpen: boolean): void {
    const isShown = marker !== this._curClickBuffTarget || isOpen;
    this._curClickBuffTarget = marker;
    this.buffDescNode.active = isShown;
    if (!isShown) return;
    putAt(this.buffDescNode, marker);
    this.buffDescNode.y += BUBBLE_ABOVE;
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === MarchButton.close) closeViews(ViewConstantVals.SEASON_6_MAIN);
    if (GIFT_BUTTONS.includes(button)) open(SubViewConfig.GIFT);
    // Closing and the gift view work without a page; the rule and the rank need what it holds.
    if (!this._data) return;
    if (button === MarchButton.rule) open(SubViewConfig.RULE, this._data.rule);
    if (button === MarchButton.rank) open(SubViewConfig.RANK, { camp: this._data.myCamp });
  }

  clickBufferCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target, BUFF_BAN_SECONDS);
    this._bufferBoxState = !this._bufferBoxState;
    this.bufferDescBox.active = this._bufferBoxState;
  }

  clickHelpCb({ target }: ClickEvent, order: string): void {
    const forward = this._data?.forward;
    if (!forward) return;
    GameUtil.unMadClick(target, MARCH_BAN_SECONDS);
    const { type, count } = ORDERS[order];
    const isOnFoot = type === MarchType.FOOT;
    const cost = isOnFoot ? forward.cost1 : forward.cost2;
    const held = isOnFoot ? forward.have1 : forward.have2;
    const march = roomRequest(
      CmdCode.SEASON_WCZB_FORWARD,
      buildProto.CmGetAwardsResp,
      buildProto.SeasonCampForwardReq,
      { type, count },
    );
    void playTurn(this, march, {
      cost: { id: cost?.id ?? 0, count: cost?.count ?? 0, held, onShort: offerGifts },
      show: () => {
        // Set before playHorseEff, which reads it to choose the clip.
        this._curZhuLiType = type;
        return this.playHorseEff();
      },
      // After a march, the server tells of the camp's step by itself.
      refresh: wasAnswered => wasAnswered || this.askPages(),
    });
  }

  clickGetTaskAward({ target }: ClickEvent, taskId: string): void {
    GameUtil.unMadClick(target);
    const claim = roomRequest(CmdCode.SEASON_WCZB_TASK_AWARD, buildProto.CmGetAwardsResp, buildProto.CmTwoIntParamReq, {
      i1: this._curCity,
      i2: Number(taskId),
    });
    void playTurn(this, claim, { refresh: () => this.askPages() });
  }

  listCallTask(row: Node, index: number): void {
    const { type, task, ext } = this._totalTask[index];
    const isPersonal = type === TaskType.PERSONAL;
    showOnly(row.get('type'), isPersonal ? 'single' : 'team');
    row.get('xjjd').active = !isPersonal;
    row.get('xjjd/jd', Label).string = `x${ext}`;

    const text = row.get('task_desc', RichText);
    text.string = this.coloured(task.name);
    const factor = PropmultManager.getLabelOrRichTextMult(text);
    // The factor would cancel out here, so the bar uses the raw counts. With 3 of 10 done and a
    // factor of 10, the bar stands at 0.3 while the label is built from 30 and 100.
    row.get('progressBarPlus', ProgressBar).progress = task.doneCount / task.needCount;
    row.get('task_progressLab', Label).string = [task.doneCount, task.needCount]
      .map(count => getNumStrKeepPointTwo(count * factor))
      .join('~');

    GameUtil.setAwardIconComponent(row.get('awards').children, task.awards);
    // Camp tasks are given no face, so no claim button shows for them.
    showOnly(row.get('state'), isPersonal ? TASK_FACES[task.status] : undefined);
    const claim = Handler.of<season6MainView>(this, 'clickGetTaskAward', String(task.taskId));
    row.get('state/get', Button).onClick = claim;
  }

  listCallPool(row: Node, { id, count }: Award): void {
    row.component(AwardIconComponent).setIcon(id, count);
  }

  listCallAPool(row: Node, index: number): void {
    if (this._data) this.listCallPool(row, this._data.awards1[index]);
  }

  listCallBPool(row: Node, index: number): void {
    if (this._data) this.listCallPool(row, this._data.awards2[index]);
  }

  /**
   * The second request refreshes the entrance data, which season6EnterRoom listens for; asking
   * just for the main page could leave its panel on the old progress.
   */
  private askPages(): void {
    this.sendGameMsg(CmdCode.SEASON_WCZB_MAIN_PAGE);
    this.sendGameMsg(CmdCode.SEAON_WCZB_ENTRANCE);
  }

  private initMap(): void {
    [...Season6CampCityConfig.keys()].forEach((camp, position) => {
      const area = this.mapNode.children[position];
      const places = area.get('citys').children;
      // Cities are paired with the map's nodes by position, so the order of getCampCityInfos must
      // match the children of citys.
      const citys = getCampCityInfos(camp).map(({ id }, index): [number, Node] => [id, places[index]]);
      for (const [id, place] of citys) {
        void this.loadSpriteFrame(getCityInfo(camp, id).path, place.get('name', Sprite));
        const marker = this.buffPre.instantiate();
        // showRoad finds the marker by this name.
        marker.name = 'buffer';
        marker.position = MARKER_AT;
        marker.active = false;
        place.addChild(marker);
      }
      // The horse sits under the flag, so moving the flag in showRoad takes it along.
      this._mapInfo.set(camp, { citys: new Map(citys), flag: area.get('flag'), horse: area.get('flag/horse') });
    });
    events.on(Season6DataConfig.Event.CLICK_CITY_BUFF, this.setCityBufferByState, this);
  }

  private initCampCityInfo({ camps, myCamp }: SeasonWczbMainPage): void {
    for (const state of camps) this.showRoad(state, state.campId === myCamp);
    this.setCenterCityFlag(camps.filter(({ on }) => on === LUOYANG).map(({ campId }) => campId));
  }

  private showRoad({ campId, on, city }: SeasonWczbCamp, isOwn: boolean): void {
    const area = this._mapInfo.get(campId);
    if (!area) return;
    if (isOwn) this._curCity = on;
    area.flag.get('flag').active = on !== LUOYANG;
    // In LUOYANG the flag's node goes to the centre with its picture off, which still carries the
    // horse there. A city unknown to the map leaves the flag where it is.
    putAt(area.flag, on === LUOYANG ? this.centerCityFlag : (area.citys.get(on) ?? area.flag));
    // Other camps get an empty set, so buffs are marked only on the player's own road.
    const withBuff = new Set(isOwn ? city.filter(({ haveBuff }) => haveBuff).map(({ cityId }) => cityId) : []);
    // With `on` at 4, the own camp's cities up to 4 count as occupied; a buff on 6 is marked, one
    // on 3 is not, as it is already behind. This rests on ids rising along the road.
    for (const [id, place] of area.citys) {
      showOnly(place.get('state'), isOwn && id <= on ? 'occupy' : 'unoccupy');
      place.get('buffer').active = withBuff.has(id) && id > on;
    }
  }

  private setCenterCityFlag(camps: readonly number[]): void {
    // With no camps this reads index -1, which is undefined, so no flag group is shown and the
    // method ends. Two camps give "two", whose children then take the flags in order.
    const holder = PLACES[camps.length - 1];
    showOnly(this.centerCityFlag, holder);
    if (!holder) return;
    const flags = this.centerCityFlag.get(holder).children;
    camps.forEach((camp, index) => this.loadSpriteFrame(getCampFlagInfo(camp).map, flags[index].component(Sprite)));
  }

  private initCurRankInfo(ranks: readonly Award[]): void {
    this.rankNode.children.forEach((place, index) => {
      const camp = ranks.at(index);
      if (!camp) return;
      const { rank, nameZh } = getCampFlagInfo(camp.id);
      void this.loadSpriteFrame(rank, place.get('flag', Sprite));
      place.get('score', Label).string = awardCountText(camp.id, camp.count);
      showOnly(place.get('maskRank/camp'), nameZh);
    });
  }

  private initPoolAward({ awards1, awards2 }: SeasonWczbMainPage): void {
    const [poolA, poolB] = this.poolNode.children.map(pool => pool.get('scrollViewList', List));
    poolA.numItems = awards1.length;
    poolB.numItems = awards2.length;
  }

  private initMyCampInfo({ myCamp, myScore }: SeasonWczbMainPage): void {
    const { map, name, color } = getCampFlagInfo(myCamp);
    if (map) void this.loadSpriteFrame(map, this.myInfoNode.get('camp/flag', Sprite));
    const label = this.myInfoNode.get('camp/my_camp', Label);
    label.string = name;
    if (color) label.node.color = toRgb(color);
    this.myInfoNode.get('score/my_score', Label).string = String(myScore);
  }

  private initMyCurCityInfo({ camps, myCamp, buff }: SeasonWczbMainPage): void {
    const own = camps.find(({ campId }) => campId === myCamp);
    // Without an entry for the current city the bar is full and the label reads 1/1, with no buff;
    // the 1 as needSch also avoids dividing by 0.
    const city = own?.city.find(({ cityId }) => cityId === own.on) ?? { curSch: 1, needSch: 1, haveBuff: 0 };
    this.curDesc.get('curPlace/city', Label).string = getCityInfo(myCamp, this._curCity).cityName;
    this.curDesc.get('curProgress/progressBarPlus', ProgressBar).progress = city.curSch / city.needSch;
    this.curDesc.get('progressLab', Label).string = `${city.curSch}/${city.needSch}`;
    this.bufferIcon.active = city.haveBuff === 1;
    // Every camp's march brings a page, which must not close what the player reads.
    this._bufferBoxState &&= this.bufferIcon.active;
    this.bufferDescBox.active = this._bufferBoxState;
    if (city.haveBuff === 1 && buff) this.initBuffer(buff);
  }

  private initBuffer({ desc, type }: SeasonWczbBuff): void {
    this.bufferDesc.string = desc;
    const { icon } = getBufferInfoByType(type);
    if (icon) void this.loadSpriteFrame(icon, this.bufferIcon.get('icon', Sprite));
  }

  private initCurTaskAnCost({ perTasks, campTasks, forward }: SeasonWczbMainPage): void {
    // Personal tasks come first. Their ext of -1 is never seen, since listCallTask hides that
    // label for them; a camp entry without base is dropped.
    this._totalTask = [
      ...perTasks.map(task => ({ type: TaskType.PERSONAL, task, ext: -1 })),
      ...campTasks.flatMap(({ base, oneInt }) => (base ? [{ type: TaskType.CAMP, task: base, ext: oneInt }] : [])),
    ];
    // Set after _totalTask is filled, because listCallTask reads it by index.
    this.tagView.get('task', List).numItems = this._totalTask.length;
    if (!forward) return;
    const { cost1, cost2, have1, have2, step1, step2 } = forward;
    this.assetsA.setIcon(cost1?.id, have1);
    this.assetsB.setIcon(cost2?.id, have2);
    const costs = [
      { cost: cost1, step: step1 },
      { cost: cost2, step: step2 },
    ];
    this.tagView.get('cost').children.forEach((row, index) => {
      const { cost, step } = costs[index];
      row.get('cost', AwardIconComponent).setIcon(cost?.id, cost?.count);
      row.get('desc', Label).string = `进军+${step},可得:`;
    });
  }

  /** A single number stands out; with several, or none, the name is of one colour. */
  private coloured(name: string): string {
    const { content, num } = this._colorConfig;
    // An empty part stays empty instead of becoming an empty colour tag.
    const ink = (text: string, colour: string) => text && `<color=${colour}>${text}</c>`;
    const [number, ...others] = PropmultManager.getNumberByStr(name);
    if (!number || others.length > 0) return ink(name, content);
    // For "Win 5 fights" the split at 5 gives "Win " and " fights", which take the content colour
    // while 5 takes num.
    const [before, after] = name.split(number);
    return ink(before, content) + ink(number, num) + ink(after, content);
  }
}

/**
 * Handed to playTurn as onShort: the gift view opens only after the player confirms the notice.
 */
function offerGifts(): void {
  void ResourceLoadUtil.openTips({ str: '道具不足', okCall: () => open(SubViewConfig.GIFT) });
}

async function gallop(horse: Skeleton, clip: string): Promise<void> {
  for (let round = 0; round < GALLOPS; round++) await horse.perform(clip);
}

/** Moves a node to where another one is, whatever their parents. */
function putAt(node: Node, place: Node): void {
  // Goes through world space, because a node's position is relative to its parent. A node without
  // a parent is left where it is.
  if (node.parent) node.position = node.parent.fromWorld(place.worldPosition);
}
