/*
 * Runs the tour tab. Each reply to LFT_CITY_PAGE passes through initView, which shows either the
 * list of starting places or the map. Clicks that change the tour go through play, whose refresh
 * asks for the page again, so the map follows the server's state and not the click. A claimed run
 * is driven leg by leg, and isRouteDrawn tells the next reply whether the dashes on the map are
 * complete or have to be laid anew.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { GoType } from '@game/common/data/activity432';
import { type Award, buildProto, CmdCode, type LeFanTianCityPageRes, type LeFanTianRunRes } from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  Label,
  List,
  Node,
  type Point,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { Activity432Config } from './Activity432Data';
import { FINAL_CITY } from './cities';
import { option, Option } from './option';
import { legBetween } from './route';

export const TourButton = { TASKS: '1', PASS_CARD: '2' };

const { SubView, getCityInfoByID, getTotalCityInfo } = Activity432Config;
const DASH_SCALE = 0.8;

/** The map of the tour. The vehicle stands where the server says, and drives when a run is claimed. */
export class Activity432Tour extends ActivitySubContentBaseComponent {
  view = bind(Node);
  curCity = bind(Label);
  nextCity = bind(Label);
  curExpData = bind(Label);
  curCityAward = bind(Node);
  curCitySuperAward = bind(Node);
  finalAward = bind(Node);
  finalTips = bind(Node);
  nextPlace = bind(Node);
  superBuyBtn = bind(Node);
  car = bind(Node);
  taskRp = bind(Node);
  /** Holds the dashes of the route. */
  lineNode = bind(Node);
  awardRp = bind(Node);
  mask = bind(Node);
  /** The pictures of the places' names. They are grey until the vehicle has been there. */
  mapNames = bind(Node);
  curExpProgress = bind(ProgressBar);
  placeList = bind(List);
  getAwardBtn = bind(Button);
  /** The bike and the car. */
  carSp = bindAll(SpriteFrame);
  lineSp = bind(SpriteFrame);

  /**
   * Empty until the first reply, and a click on the luxury pack does nothing until then.
   */
  private data?: LeFanTianCityPageRes;
  /** Not while the vehicle drives: if that is cut short, the next reply draws the whole way. */
  private isRouteDrawn = false;

  override onLoad(): void {
    // The listener is in place before onEnable sends the request.
    this.listen(CmdCode.LFT_CITY_PAGE, buildProto.LeFanTianCityPageRes, this.initView);
    this.initPlaceNames();
  }

  override onEnable(): void {
    // Sent each time the tab is enabled, so a player who comes back sees the present state,
    // including a run whose drive was cut short.
    this.sendLoginMsg(CmdCode.LFT_CITY_PAGE);
  }

  /** The page asks for its data by itself. */
  setData(): void {}

  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    // Any code but '1' opens the pass card.
    open(code === TourButton.TASKS ? SubView.TourTask : SubView.PASSCARD);
  }

  clickChoosePlace({ target }: ClickEvent, placeId: string): void {
    GameUtil.unMadClick(target);
    void this.play(option(Option.START, Number(placeId)));
  }

  clickGetAward({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The drive is the show step of the turn and follows the places named in the reply.
    void this.play(request(CmdCode.LFT_RUN_AWARD, buildProto.LeFanTianRunRes), run => this.playCarMoveAct(run));
  }

  clickBuySuperGift({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data) GameUtil.buyTicketPackage(this.data.libaoId, SPECIALSHOPICONPATH.xiguaGjGift);
  }

  /**
   * The place's id travels as text in the click event and becomes a number again in
   * clickChoosePlace.
   */
  showPlace(row: Node, index: number): void {
    const { id, name } = getTotalCityInfo()[index];
    row.get('name', Label).string = name;
    const button = row.component(Button);
    // The last place has nowhere to go on to, and the server refuses a start from it.
    button.interactable = id !== FINAL_CITY;
    GameUtil.setButtonClickEvent<Activity432Tour>(button, this, 'clickChoosePlace', String(id));
  }

  private play<Reply>(turn: Request<Reply>, show?: (reply: Reply) => unknown): Promise<unknown> {
    return playTurn(this, turn, {
      shield: this.mask,
      show,
      refresh: wasAnswered => {
        // Without an answer it is unknown whether the server made the run. Clearing the flag makes
        // the next reply draw the whole way, with any places that were added.
        if (!wasAnswered) this.isRouteDrawn = false;
        ask(CmdCode.LFT_CITY_PAGE, CmdCode.LFT_MAIN_PAGE);
      },
    });
  }

  private initView(data: LeFanTianCityPageRes): void {
    this.data = data;
    // A startCity of 0 means that no starting place has been chosen.
    showOnly(this.view, data.startCity === 0 ? 'view2' : 'view1');
    // The frames are bound in the order bike, car.
    this.car.get('icon', Sprite).spriteFrame = this.carSp[data.traffic === GoType.BIKE ? 0 : 1];
    if (data.startCity === 0) this.placeList.numItems = getTotalCityInfo().length;
    else this.showMap(data);
  }

  private showMap(data: LeFanTianCityPageRes): void {
    const { currentCity, nextCity, runCity, startCity, finalAward } = data;
    // A nextCity of -1 is no place of the table, so next is then the entry without names.
    const [current, next] = [currentCity, nextCity].map(getCityInfoByID);
    this.finalTips.active = nextCity === -1;
    this.curCity.string = current.name;
    // At the end of the tour the label repeats the current place.
    this.nextCity.string = nextCity === -1 ? current.name : next.name;
    this.placeCar(currentCity);
    // The places of runCity come after the start, so the start is put in front: a start and two
    // places make two legs. After a finished drive the dashes are already there and this is
    // skipped.
    if (!this.isRouteDrawn && runCity.length > 0) this.showRunCityLine([startCity, ...runCity]);
    this.showGifts(data, next.name);
    GameUtil.setAwardIconComponent(this.finalAward.children, finalAward);
    this.showExp(data);
    this.showLuxuryPack(data);
  }

  private showGifts({ normalAward, superAward, currentCity, canAward }: LeFanTianCityPageRes, place: string): void {
    // Gifts count as claimed only at the last place with nothing left to claim. Before that the
    // panels show the gifts of the next place, which are still ahead.
    const isClaimed = currentCity === FINAL_CITY && !canAward;
    const fill = (panel: Node, title: string, awards: readonly Award[]) => {
      panel.get('cur', Label).string = place + title;
      const cells = panel.get('layout').children;
      GameUtil.setAwardIconComponent(cells, awards);
      for (const cell of cells) cell.get('already').active = isClaimed;
    };
    fill(this.curCityAward, '赠礼', normalAward);
    fill(this.curCitySuperAward, '豪华赠礼', superAward);
  }

  private showExp({ needExp, currentExp, taskRp, canAward }: LeFanTianCityPageRes): void {
    this.nextPlace.active = needExp !== 0;
    // A needExp of 0 would divide by zero and is shown as a full bar. With 30 of 40 the bar stands
    // at 0.75, and with 60 of 40 it stops at 1.
    this.curExpProgress.progress = needExp === 0 ? 1 : Math.min(1, currentExp / needExp);
    // When needExp is 0 the current value stands on both sides, such as 70/70.
    this.curExpData.string = `${currentExp}/${needExp || currentExp}`;
    this.taskRp.active = taskRp;
    // The red point and the button follow the same flag, so the point shows just when there is a
    // run to claim.
    this.awardRp.active = this.getAwardBtn.interactable = canAward;
  }

  private showLuxuryPack({ libaoId, lbState }: LeFanTianCityPageRes): void {
    const pack = GameUtil.getGiftPackPropInfo(libaoId);
    this.superBuyBtn
      .get('price', BuyBtnPlus)
      .setBtnTitle(pack ? `${pack.price}解锁` : '-1')
      .setBtnInteractable(lbState === 0);
    showOnly(this.superBuyBtn, lbState === 0 ? 'price' : 'unlock');
  }

  private initPlaceNames(): void {
    // A child's name is both the file name of its picture and the placeName by which colourName
    // finds it, so renaming a node breaks both.
    for (const place of this.mapNames.children) {
      void this.loadSpriteFrame(`fish/activity/432/image/${place.name}`, place.component(Sprite));
      // The button is there for its grey effect alone and cannot be pressed. colourName takes the
      // effect away and leaves the button disabled.
      Object.assign(place.getOrAddComponent(Button), { interactable: false, autoGrey: true });
    }
  }

  private colourName(city: number): void {
    const name = this.mapNames.child(getCityInfoByID(city).placeName);
    if (name) name.component(Button).autoGrey = false;
  }

  /**
   * Looks the marker up by placeName under view1. A place without a marker gives undefined, which
   * each caller has to deal with.
   */
  private markerOf(city: number): Point | undefined {
    return this.view.find(`view1/place/${getCityInfoByID(city).placeName}`)?.position;
  }

  private placeCar(city: number): void {
    const marker = this.markerOf(city);
    // Without a marker the vehicle stays where it was, while the name is still coloured.
    if (marker) Object.assign(this.car, { position: marker, active: true });
    this.colourName(city);
  }

  /** Draws the whole way at once. */
  private showRunCityLine(cities: readonly number[]): void {
    this.isRouteDrawn = true;
    // The old dashes go first, since the way is drawn again from its start.
    this.lineNode.destroyAllChildren();
    for (const city of cities) this.colourName(city);
    // A place without a marker drops out, and the leg then joins its two neighbours.
    const stops = cities.map(city => this.markerOf(city)).filter(marker => marker !== undefined);
    // The slice shifts the indexes by one, so stops[leg] is the stop before. For three stops, leg
    // 0 joins the first to the second and leg 1 the second to the third.
    stops.slice(1).forEach((stop, leg) => this.showCarLine(legBetween(stops[leg], stop)));
  }

  /** Lays the dashes, all at once or in the course of the drive. */
  private showCarLine({ points, angle }: ReturnType<typeof legBetween>, seconds = 0): void {
    points.forEach((point, index) => {
      const lay = () => this.addDash(point, angle);
      // The delays are spread evenly and the last dash falls at the end of the leg: 13 dashes in
      // 5.2 seconds come 0.4 seconds apart.
      if (seconds === 0) lay();
      else this.scheduleOnce(lay, ((index + 1) * seconds) / points.length);
    });
  }

  private addDash(position: Point, angle: number): void {
    const dash = this.lineNode.addChild(new Node('dash'));
    dash.addComponent(Sprite).spriteFrame = this.lineSp;
    Object.assign(dash, { position, angle, scale: DASH_SCALE });
  }

  private async playCarMoveAct({ runCity }: LeFanTianRunRes): Promise<void> {
    // Cleared before the first leg and set after the last, so that a drive which never finishes
    // leaves it false.
    this.isRouteDrawn = false;
    // Each leg starts from where the one before it ended, so the legs must run one after another.
    for (const city of runCity) await this.driveTo(city);
    this.isRouteDrawn = true;
  }

  private async driveTo(city: number): Promise<void> {
    const marker = this.markerOf(city);
    if (!marker) return;
    // Measured before the move, while the vehicle still stands at the start of the leg.
    const leg = legBetween(this.car.position, marker);
    this.showCarLine(leg, leg.seconds);
    // A leg too short for a dash takes 0 seconds, so there is no move to wait for.
    if (leg.seconds > 0) await this.car.perform(act.moveTo(leg.seconds, marker));
    // Puts the vehicle exactly on the marker, also when the leg had no move.
    this.car.position = marker;
    this.colourName(city);
  }
}
