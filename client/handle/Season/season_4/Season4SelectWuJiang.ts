/*
 * Lets the player look through his heroes, station them in places, take them down and raise them.
 * The server's page drives the view: choosing a hero or finishing an operation asks for a new
 * page, and initView redraws everything from it, including which hero is selected. The chosen hero
 * and place are kept between pages, because the buttons act on them. Operations also refresh the
 * king road's other pages, as the formation appears there too.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { singles } from '@game/client/util/pure/singles';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PLACES, RosterOption } from '@game/common/data/kingRoad';
import { buildProto, CmdCode, type SeasonKingRoadListPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, List, Node, RichText } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import {
  PLACES_IN_ROW,
  Season4Config,
  Season4SelectPosEnum,
  Season4Utils,
  Season4WzzlSubContentIndex,
} from './Season4Data';

const { NULL, ZUO_HUJUN } = Season4SelectPosEnum;
/**
 * Strings, because a button's event hands its argument over as text and clickBtnCb compares
 * strictly. These are not the server's option numbers, which come from RosterOption.
 */
export const FormationButton = { UP: '1', DOWN: '2', RAISE: '3', CLOSE: '4', FILL: '5' } as const;
/**
 * These names are parts of node paths, and their order must match the ascending ids of the
 * properties.
 */
const PROPERTIES = ['attack', 'defence', 'life'];
const [ENOUGH, TOO_FEW, SLASH] = ['#006e30', '#ff0000', '#5C3416'];

const colored = (color: string, text: number | string) => `<color=${color}>${text}</color>`;

interface Card {
  id: number;
  /** 1 for a soul, 0 for the hero himself. */
  count: number;
}

/** The player's heroes: who stands where, and who is raised. */
export class Season4SelectWuJiang extends WebsocketComponent {
  heroList = bind(List);
  curHero = bind(Node);
  heroDesc = bind(Node);
  upNeedHero = bind(Node);
  upLvBtn = bind(Button);
  upNeedNode = bind(Node);
  /** The places, from left to right. */
  zhengRong = bind(TagList);

  private _data: SeasonKingRoadListPage | null = null;
  private _listInfo: Card[] = [];
  private _curHeroID = 0;
  private _curHeroPos: number = NULL;
  /** The hero and the place that was chosen for him. */
  private offer = '';

  override onLoad(): void {
    const { id = -1, pos = ZUO_HUJUN } = PopDataLayer.of(this, ViewConstantVals.SEASON_4_SELECTHERO).data ?? {};
    // An empty place passes -1, which becomes 0. The page's selectId then replaces it in initView.
    this._curHeroID = Math.max(0, id);
    this._curHeroPos = pos;
    // Registered before the request, so that the handler is in place when the reply comes.
    this.listen(CmdCode.SEASON_KING_ROAD_LIST_PAGE, buildProto.SeasonKingRoadListPage, this.initView);
    this.requestHeroInfo(this._curHeroID);
    this.zhengRong.setTagSelectEvent(
      (_tab, index) => (this._curHeroPos = PLACES_IN_ROW[index]),
      Season4Utils.getWzzlClientPosByServerPos(pos),
    );
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const hero = this._curHeroID;
    // With no place chosen, undefined is passed instead of 0, since 0 is what DOWN sends to take a
    // hero off his place.
    if (button === FormationButton.UP) this.requestUpOrDown(RosterOption.STATION, hero, this._curHeroPos || undefined);
    if (button === FormationButton.DOWN) this.requestUpOrDown(RosterOption.STATION, hero, NULL);
    if (button === FormationButton.RAISE) this.requestUpOrDown(RosterOption.RAISE, hero);
    if (button === FormationButton.CLOSE) closeViews(ViewConstantVals.SEASON_4_SELECTHERO);
    if (button === FormationButton.FILL) this.requestUpOrDown(RosterOption.FILL, 0);
  }

  clickGoToCallWuJiangCb(): void {
    closeViews(ViewConstantVals.SEASON_4_SELECTHERO);
    events.emit(Season4Config.Event.CHANGE_PAGE, Season4WzzlSubContentIndex.CALL_WUJIANG);
  }

  clickSelectHero({ target }: ClickEvent, heroId: string): void {
    GameUtil.unMadClick(target);
    // Kept at once, so the buttons already act on this hero while the page is on its way.
    this._curHeroID = Number(heroId);
    this.requestHeroInfo(this._curHeroID);
  }

  requestHeroInfo(heroId: number): void {
    this.sendGameMsg(CmdCode.SEASON_KING_ROAD_LIST_PAGE, buildProto.SeasonKingRoadListReq, { heroId });
  }

  requestUpOrDown(opt: number, heroId: number, params?: number): void {
    const operation = roomRequest(
      CmdCode.SEASON_KING_ROAD_OPT,
      buildProto.SeasonKingRoadOpt,
      buildProto.SeasonKingRoadOpt,
      { opt, heroId, params },
    );
    // The challenge page shows the same formation, so it is fetched again along with the roster.
    // The hero's id is read when the refresh runs, so a choice made during the operation is kept.
    void playTurn(this, operation, {
      refresh: () => {
        this.sendGameMsg(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE);
        this.sendGameMsg(CmdCode.SEASON_KING_ROAD_MAIN_PAGE);
        this.requestHeroInfo(this._curHeroID);
      },
    });
  }

  initView(page: SeasonKingRoadListPage): void {
    const hasHeroes = page.heros.length > 0;
    // Children other than the background and the fitting one of the two contents are hidden by
    // name, so a new child of the root stays hidden unless it is listed here.
    for (const child of this.node.children) child.active = ['bg', hasHeroes ? 'view' : 'emptyTip'].includes(child.name);
    if (!hasHeroes) return;
    this._data = page;
    // The selection and the card list must be set before numItems fills the list, because
    // heroListCall reads both. Heroes come first, the souls after them.
    this._curHeroID = page.selectId;
    this._listInfo = [...page.heros.map(({ id }) => ({ id, count: 0 })), ...page.soul.flatMap(singles)];
    this.heroList.numItems = this._listInfo.length;
    this.initCurHero(page.selectId);
    this.initCurHeroProperties(page.selectId);
    this.initUpNeedHeroInfo(page.selectId, page.upgradeNeed);
    this.setCurTageList(page.selectId);
  }

  /** Chooses the hero's own place, or else the first free one, until the player chooses another for him. */
  setCurTageList(heroId: number): void {
    const heroes = this._data?.heros ?? [];
    // Place 0 means the hero stands nowhere, and the next line then looks for a free place. The
    // fallback to ZUO_HUJUN applies to a hero missing from the roster.
    const own = heroes.find(({ id }) => id === heroId)?.pos ?? ZUO_HUJUN;
    const place = own || (PLACES.find(free => !heroes.some(({ pos }) => pos === free)) ?? NULL);
    const offer = `${heroId} ${place}`;
    // A page with the same hero and place leaves the tabs alone. If hero 3 stands at place 2, the
    // offer is "3 2"; should the player pick place 5 and a page with the same standing arrive,
    // place 5 stays chosen. Once he is stationed there, the offer becomes "3 5" and is applied.
    if (offer === this.offer) return;
    this.offer = offer;
    this._curHeroPos = place;
    const tab = Season4Utils.getWzzlClientPosByServerPos(place);
    // With every place taken, place is 0, which no tab has, so the tabs are all cleared.
    if (tab === -1) this.zhengRong.setTotalTagByState(false);
    else this.zhengRong.setTag(tab);
  }

  heroListCall(cell: Node, index: number): void {
    const { id, count } = this._listInfo[index];
    // Souls have no button and are not marked as selected, even when they belong to the selected
    // hero.
    const isHero = count === 0;
    this.showPicture(Season4Utils.getSelectHeroInfoByID(id).icon, cell.get('icon'));
    cell.get('lock').active = false;
    showOnly(cell.get('state'), isHero && id === this._curHeroID ? 'select' : 'box');
    cell.get('info/name', Label).string = Season4Utils.getHeroInfoByID(id).name;
    cell.get('hun').active = !isHero;
    cell.get('btn').active = isHero;
    // The handler is found by its name, so renaming clickSelectHero means changing this text as
    // well. It gets the id as text and turns it back into a number.
    GameUtil.setButtonClickEvent<Season4SelectWuJiang>(cell.get('btn', Button), this, 'clickSelectHero', String(id));
  }

  initCurHero(heroId: number): void {
    const { maxIcon, name, type } = Season4Utils.getSelectHeroInfoByID(heroId);
    this.showPicture(maxIcon, this.curHero.get('mask/icon'));
    this.showPicture(name, this.curHero.get('name'));
    this.showPicture(Season4Utils.getHeroTypePathByType(type), this.curHero.get('type'));
  }

  initCurHeroProperties(heroId: number): void {
    const { heros = [], maxLv = false, properties = [], nextProperties = [] } = this._data ?? {};
    const hero = heros.find(({ id }) => id === heroId);
    const write = (path: string, text: string) => (this.heroDesc.get(path, Label).string = text);
    if (hero) {
      write('lv/cur_lv', `${hero.lv}级`);
      // At level 4 the next level reads 5; at the highest level both texts show the same number.
      write('lv/next_lv', `${hero.lv + (maxLv ? 0 : 1)}级`);
    }
    // Sorting by id lines the values up with PROPERTIES. toSorted returns a copy, so the stored
    // page keeps its order. A value that is missing is written as 0.
    const [now, next] = [properties, nextProperties].map(list => list.toSorted((a, b) => a.id - b.id));
    PROPERTIES.forEach((name, index) => {
      write(`${name}/cur_${name}`, String(now[index]?.count ?? 0));
      write(`${name}/next_${name}`, maxLv ? '已满级' : String(next[index]?.count ?? 0));
    });
  }

  initUpNeedHeroInfo(heroId: number, needed: number): void {
    const { maxLv = false, soul = [] } = this._data ?? {};
    const { name } = Season4Utils.getHeroInfoByID(heroId);
    // No entry for this hero means that none of his souls are held.
    const held = soul.find(({ id }) => id === heroId)?.count ?? 0;
    const isEnough = held >= needed;
    this.upNeedNode.active = !maxLv;
    this.showPicture(Season4Utils.getSelectHeroInfoByID(heroId).icon, this.upNeedHero.get('icon'));
    this.upNeedHero.get('info/name', Label).string = name;
    this.node.get('view/upNeed/layout/name', Label).string = `${name}将魂`;
    // Holding 3 of 5 writes a red 3, while the needed 5 keeps the same colour in either case;
    // holding 5 turns the first number to that colour too.
    this.node.get('view/upNeed/layout/count', RichText).string =
      colored(isEnough ? ENOUGH : TOO_FEW, held) + colored(SLASH, '/') + colored(ENOUGH, needed);
    // Reaching the needed number exactly is enough, but the highest level blocks the button
    // whatever is held.
    this.upLvBtn.interactable = !maxLv && isEnough;
  }

  private showPicture(url: string, target: Node): void {
    void Season4Utils.setTargetByUrl({ component: this, url, target });
  }
}
