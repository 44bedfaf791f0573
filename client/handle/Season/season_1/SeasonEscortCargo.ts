/*
 * Runs the escort page from two server messages. The main page message sets the boxes, packs,
 * flags, legs and points anew, while the forward message is kept until the event that the awards
 * have been shown, and then sends a cart driving. The end of the drive asks for the main page
 * again, so the figures change after the cart has arrived and not before. Claims and purchases
 * with props go through `playTurn`, and their refresh callbacks also ask for `SEASON_YABIAO_RP`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { closeViews, tell } from '@game/client/util/shorthands';
import { isInTurn, setInTurn } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { EscortAwardState, EscortCartType } from '@game/common/data/seasonPlays';
import { buildProto, CmdCode, type YabiaoForwardResp, type YaBiaoCart, type YaBiaoMainPage } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  clock,
  contains,
  events,
  Handler,
  Label,
  Node,
  type Point,
  Prefab,
  RichText,
  Skeleton,
  Sprite,
  SpriteFrame,
  type TouchEvent,
} from '@game/engine';
import { SeasonActConfig } from './SeasonOneData';

/**
 * Numbered from 1, whereas a cart's `schedule` and a move's `start` and `end` count from 0. Leg n
 * leads from city n to city n + 1, so six cities have five legs and none starts at `BIAN_JING`.
 */
enum EscortStation {
  QING_ZHOU = 1,
  JIANG_NING,
  YANG_ZHOU,
  DA_MING,
  YING_TIAN,
  BIAN_JING,
}

const CART_SKINS = new Map([
  [EscortCartType.MYSTERY, 'green'],
  [EscortCartType.NORMAL, 'blue'],
  [EscortCartType.ADVANCED, 'purple'],
  [EscortCartType.LUXURY, 'red'],
]);
/**
 * The `lbState` that puts the mask over a cart's pack.
 */
const COVERED = 1;
const PURCHASE_REST_MS = 2000;
const AWARDS_COME_MS = 3000;
/**
 * One action that all carts share. Destroying has to come last, as it takes away the node that is
 * fading.
 */
const CART_FADE = act.sequence(act.fadeOut(0.5), act.destroySelf());
const ON_GAME_CHANNEL = { onGameChannel: true };

/** Four carts on the road to the capital. Whatever is bought for a cart takes it on, once its awards have been seen. */
export class SeasonEscortCargo extends WebsocketComponent {
  /** These three have a child for each grade of cart: its box, its pack, and the sign that names its city. */
  cargoBoxNode = bind(Node);
  giftNode = bind(Node);
  siteNode = bind(Node);
  /** A child for each city, with a flag for each grade. */
  flagNode = bind(Node);
  /** The legs, which are buttons, and the cities' points. */
  lineNode = bind(Node);
  pointNode = bind(Node);
  /** The cities' names. */
  siteImgArray = bindAll(SpriteFrame);
  rule = bind(Node);
  ruleMask = bind(Node);
  ruleBox = bind(Node);
  /** A `Skeleton` with a skin for each grade, and an `Animation` with a clip for each leg. */
  car = bind(Prefab);
  /** Where the carts leave each city. */
  siteBegin = bind(Node);
  carLayer = bind(Node);
  mask = bind(Node);

  /**
   * The last page as it came, from which a purchase with props reads its cost.
   */
  private _data?: YaBiaoMainPage;
  /**
   * The furthest `schedule` among the carts shown, 0 when there are none.
   */
  private _maxSite = 0;
  /**
   * Index 0 is city 1. The points are local to `siteBegin` but are set on carts in `carLayer`, so
   * both nodes need the same origin and scale.
   */
  private _road: Point[] = [];
  /** The move that waits for the awards to be closed. */
  private _carInfo: YabiaoForwardResp | null = null;

  override onLoad(): void {
    this.ruleMask.on('touchEnd', this.hideRuleOutside, this);
    // The listeners are set before `askPage` is called below, so that the answer finds them.
    this.listen(CmdCode.SEASON_YABIAO_MAIN_PAGE, buildProto.YaBiaoMainPage, this.initMainView);
    this.listen(CmdCode.SEASON_YABIAO_FORWARD, buildProto.YabiaoForwardResp, move => {
      this._carInfo = move;
      // Until the awards of a pack are there, the page is not to tell where the cart will stand.
      if (!isInTurn(this)) setInTurn(this, clock.elapsed() + AWARDS_COME_MS);
    });
    events.on(ConstantVals.AWARD_SHOW_FINSHED, this.buyGiftPlayCar, this);
    this.askPage();
    this.initRoadPoint();
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    this.sendGameMsg(CmdCode.SEASON_YABIAO_RP);
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.SEASON_1_ESCORTCARGO);
  }

  initRoadPoint(): void {
    this._road = this.siteBegin.children.map(({ position }) => position);
  }

  buyGiftPlayCar(): void {
    // The event can come without a move waiting, and then nothing is to drive.
    if (!this._carInfo) return;
    const { type, start, end } = this._carInfo;
    // Cleared before the drive, so that a repeated event cannot send the same move off twice.
    this._carInfo = null;
    // A move with start 0 and end 2 becomes cities 1 to 3, which plays `car1` and `car2`.
    void this.playCar(type, start + 1, end + 1);
  }

  /** Drives from one city to another, which are numbered as in `EscortStation`. */
  async playCar(grade: number, from: number, to: number): Promise<void> {
    // No leg leaves the last city, so this ends without a drive and without asking for the page.
    if (from >= EscortStation.BIAN_JING) return;
    const start = this._road.at(from - 1);
    if (start) {
      this.mask.active = true;
      // At least one leg is driven: from 3 to 3 becomes 3 to 4 and still plays `car3`.
      await this.drive(grade, start, from, Math.max(to, from + 1));
      this.mask.active = false;
    }
    // Also reached when the city has no start point, so the page is asked for even if nothing
    // drove.
    this.carMoveFinshedCb();
  }

  carMoveFinshedCb(): void {
    // The carts are destroyed at the end of the fade, not while this loop goes through the
    // children.
    for (const cart of this.carLayer.children) cart.run(CART_FADE);
    this.askPage();
  }

  initMainView(page: YaBiaoMainPage): void {
    this._data = page;
    // Carts of a grade without nodes are dropped here, so they count neither for the flags nor for
    // the furthest city.
    const carts = page.info.filter(({ id }) => this.getTargetNodeByID(id));
    // The leading 0 covers an empty list, for which `Math.max` would give -Infinity. Schedules 1,
    // 4 and 2 give 4.
    this._maxSite = Math.max(0, ...carts.map(({ schedule }) => schedule));
    for (const cart of carts) this.showCart(cart);
    this.initFlag(carts);
    this.initLines();
  }

  /** The nodes of a grade, or null when either is missing. */
  getTargetNodeByID(grade: number): { box: Node; pack: Node } | null {
    // `at(-1)` would be the last child, so the index is held at 0, and the check of `grade > 0`
    // below refuses such a grade. Grade 3 takes child 2.
    const [box, pack] = [this.cargoBoxNode, this.giftNode].map(group => group.children.at(Math.max(0, grade - 1)));
    return grade > 0 && box && pack ? { box, pack } : null;
  }

  initCargoBox(box: Node, schedule: number, state: number, grade: number): void {
    box.get('state/icon').active = state === EscortAwardState.FINISH;
    box.get('state/img').active = state !== EscortAwardState.FINISH;
    box.get('mask').active = state === EscortAwardState.ALREADY_GET;
    box.get('progress', Label).string = state === EscortAwardState.UN_FINISH ? `${schedule}/5站` : '已抵达';
    // The handler carries one string, so state and grade are joined here and split again in
    // `clickCargoBoxCb`. Each new page sets the handler afresh, which keeps the state in it
    // current.
    this.setClick(box.get('state'), 'clickCargoBoxCb', `${state}_${grade}`);
  }

  initGift(pack: Node, cart: YaBiaoCart): void {
    const { chargeId, costId, costCount, have, awards } = cart;
    const goods = chargeId ? GameUtil.getGiftPackPropInfo(chargeId) : null;
    // A pack found by `chargeId` goes before a cost in props. One of the two price nodes below is
    // on and the other off; with neither kind of cost it is `cost`, without a price.
    const isPaidWithProps = !goods && costId > 0;
    pack.get('buyBtnPlus').active = isPaidWithProps;
    pack.get('cost').active = !isPaidWithProps;
    if (isPaidWithProps) {
      const title = [have, costCount].map(count => getNumStrKeepPointTwo(count)).join('/');
      pack.get('buyBtnPlus', BuyBtnPlus).setBtnIcon(costId).setBtnTitle(title);
    }
    pack.get('cost/price', Label).string = goods ? String(goods.price) : '';
    // A charged pack shows its own awards, any other pack those that came with the cart.
    pack.get('award', Label).string = amountText(GameUtil.getLuckBeanCountByAwardArray(goods?.awards ?? awards));
    pack.get('mask').active = cart.lbState === COVERED;
    // A limit of 5 with 2 bought leaves 3. At 0 or below the text is hidden.
    this.showTimesLeft(pack.get('left_times', RichText), cart.limit - cart.bought);
    this.setClick(pack.get('btn'), 'clickGiftBtnCb', chargeId);
  }

  initLines(): void {
    // With the furthest cart at 2, legs 0 and 1 can be clicked and points 0, 1 and 2 show. There
    // is a point more than legs because the starting city has one too.
    this.lineNode.children.forEach((leg, index) => (leg.component(Button).interactable = index < this._maxSite));
    this.pointNode.children.forEach((point, index) => (point.active = index <= this._maxSite));
  }

  initFlag(carts: readonly YaBiaoCart[]): void {
    // The city's index is the schedule and the flag's index is the grade less one: a cart with id
    // 3 and schedule 2 lights flag 2 of city 2. Every flag is set anew, so a cart that moved on
    // loses its old one.
    this.flagNode.children.forEach((city, schedule) =>
      city.children.forEach(
        (flag, index) => (flag.active = carts.some(cart => cart.schedule === schedule && cart.id === index + 1)),
      ),
    );
  }

  initCurrentCargoSite(grade: number, schedule: number): void {
    const name = this.siteImgArray.at(schedule);
    // `getTargetNodeByID` does not check `siteNode`, so this group needs a child for each grade
    // that the other two have. A schedule without a sprite leaves the name as it was.
    if (name) this.siteNode.children[grade - 1].get('site', Sprite).spriteFrame = name;
  }

  clickGiftBtnCb({ target }: ClickEvent, packId: string): void {
    void GameUtil.onDealBtnStatus(target.component(Button), PURCHASE_REST_MS);
    // The string is the pack's `chargeId`; a pack without one is paid with props.
    if (packId) this.buyGift(packId);
    else this.buyWithProps();
  }

  clickCargoBoxCb({ target }: ClickEvent, stateAndGrade: string): void {
    GameUtil.unMadClick(target);
    const [state, id] = stateAndGrade.split('_').map(Number);
    // The other states have nothing to claim, so their click ends here without a request.
    if (state !== EscortAwardState.FINISH) return;
    const claim = request(
      CmdCode.SEASON_YABIAO_FINAL_AWARD,
      buildProto.YaBiaoFinalAwardResp,
      buildProto.YaBiaoFinalAwardReq,
      { id },
      ON_GAME_CHANNEL,
    );
    void playTurn(this, claim, {
      refresh: () => {
        this.askPage();
        this.sendGameMsg(CmdCode.SEASON_YABIAO_RP);
      },
    });
  }

  clickRuleCb(): void {
    this.rule.active = !this.rule.active;
  }

  buyGift(packId: string): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (pack) GameUtil.buyTicketPackage(pack.cid, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  private buyWithProps(): void {
    // Cost and holding come from the first entry of the page, and the request carries no grade.
    const cart = this._data?.info.at(0);
    if (!cart) return;
    const purchase = request(
      CmdCode.SEASON_YABIAO_BUY_LIBAO,
      buildProto.YaBiaoBuyLibaoResp,
      null,
      undefined,
      ON_GAME_CHANNEL,
    );
    const { costId: id, costCount: count, have: held } = cart;
    void playTurn(this, purchase, {
      cost: { id, count, held, onShort: () => tell('道具不足,无法购买') },
      // Closing the awards emits the event that `buyGiftPlayCar` listens to, so the cart sets off
      // once they are gone.
      present: awards =>
        GameUtil.showAward(awards, true, { overCallBack: () => events.emit(ConstantVals.AWARD_SHOW_FINSHED) }),
      refresh: wasAnswered => {
        this.sendGameMsg(CmdCode.SEASON_YABIAO_RP);
        // After an answer the page is left to the end of the drive, since asking now could show
        // the new city before the cart gets there. Without an answer no drive is counted on, so
        // the page is asked for at once.
        if (!wasAnswered) this.askPage();
      },
    });
  }

  private async drive(grade: number, start: Point, from: number, to: number): Promise<void> {
    const cart = this.car.instantiate();
    cart.position = start;
    this.carLayer.addChild(cart);
    // A grade without a skin gets the green one.
    cart.component(Skeleton).setSkin(CART_SKINS.get(grade) ?? 'green');
    // Each `await` holds the next leg back until the clip is over. `to` is excluded: from 2 to 4
    // plays `car2`, then `car3`. The cart then stays in the layer until `carMoveFinshedCb` fades
    // it.
    for (let leg = from; leg < to; leg++) await cart.component(Animation).perform(`car${leg}`);
  }

  private showCart(cart: YaBiaoCart): void {
    const { id, schedule, awardState } = cart;
    const nodes = this.getTargetNodeByID(id);
    if (!nodes) return;
    this.initCurrentCargoSite(id, schedule);
    this.initCargoBox(nodes.box, schedule, awardState, id);
    this.initGift(nodes.pack, cart);
  }

  private showTimesLeft(text: RichText, left: number): void {
    text.node.active = left > 0;
    text.string = `<color=#764129>剩余</c><color=#ff0000>${left}</c><color=#764129>次</c>`;
  }

  private setClick(button: Node, method: 'clickGiftBtnCb' | 'clickCargoBoxCb', data: string): void {
    button.component(Button).onClick = Handler.of<SeasonEscortCargo>(this, method, data);
  }

  private hideRuleOutside({ point }: TouchEvent): void {
    // A touch inside the box keeps the rules open.
    if (!contains(this.ruleBox.worldBox, point)) this.rule.active = false;
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.SEASON_YABIAO_MAIN_PAGE);
  }
}
