/*
 * Leads a table in each room from the choice of a dish to the choice of a cup and then to a pack
 * for sale. Choosing a tab stores the room and asks for its page, and the reply is kept in `_data`
 * and redraws the tips, bowls, cups and total. The page's state decides what can be clicked, so
 * the steps can't be taken out of turn from the screen. A choice plays its lid under the mask,
 * with both pages asked for anew as its refresh. The main page feeds only the red points.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { wholeAmountText } from '@game/client/util/amountText';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { TableState } from '@game/common/data/seasonPlays';
import {
  buildProto,
  CmdCode,
  type KuaiHuoLinMainPage,
  type KuaiHuoLinSecondPageResp,
  type KuoHuoLinOptResp,
} from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Handler,
  Label,
  Node,
  Skeleton,
  Sprite,
  SpriteFrame,
  toRgb,
} from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { SeasonActConfig } from '../season_1/SeasonOneData';
import { SeasonNames } from '../seasonNames';
import { SeasonTwoData } from './seasonTwoData';

const TITLE_COLORS = { chosen: '#B0491F', other: '#F3C690' };
/**
 * Factors of the animation's speed: a cup opens at double pace, and the chosen one shines at half.
 */
const CUP = { opening: 2, shining: 0.5 };
const OPENED = buildProto.KuoHuoLinOptResp;
/**
 * One round takes 0.75 + 0.75 + 1.5 = 3 seconds, the second half of it at full opacity.
 */
const PULSE = act.forever(act.sequence(act.fadeOut(0.75), act.fadeIn(0.75), act.delay(1.5)));

export const FeastButton = { close: '1', buy: '2', rule: '3' } as const;

/** Four rooms, each with a table: a dish gives a score, a cup its multiple, and the room's pack pays their product. */
export class season2KuaiHuoLin extends WebsocketComponent {
  roomList = bind(TagList);
  rpList = bindAll(Node);
  /** Each cup has a "spine", its "mult" and a "LightAnimation"; each bowl a "cnt" in place of the multiple. */
  wines = bind(Node);
  bowls = bind(Node);
  totalScore = bind(Label);
  /** Stands for a total that isn't known yet. */
  wenhao = bind(Node);
  /** Holds "total", "buy", "eat" and "already". */
  btns = bind(Node);
  /** What to do with a cup, and with a dish. */
  tips = bindAll(Node);
  table = bind(Sprite);
  /** By room. */
  tableSpriteFrame = bindAll(SpriteFrame);
  mask = bind(Node);

  /**
   * The room page that came last. Until there is one, the buy button does nothing.
   */
  private _data?: KuaiHuoLinSecondPageResp;
  private _currentRoomIndex = 0;
  /**
   * The server's room types count from 1, so the tab at index 2 asks for type 3.
   */
  private readonly RoomTypeCode = [1, 2, 3, 4];

  private get roomType(): number {
    return this.RoomTypeCode[this._currentRoomIndex];
  }

  set TableSpriteFrame(room: number) {
    // A room without a picture keeps the one already on the table.
    const picture = this.tableSpriteFrame.at(room);
    if (picture) this.table.spriteFrame = picture;
  }

  override onLoad(): void {
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    this.listen(CmdCode.SEASON_KHL_MAIN_PAGE, buildProto.KuaiHuoLinMainPage, this.initKuaiHuoLinMainView);
    this.listen(CmdCode.SEASON_KHL_SECOND_PAGE, buildProto.KuaiHuoLinSecondPageResp, this.initKuaiHuoLinRoomView);
    // The push is used only as a signal: both pages are asked for again, and the new state comes
    // with them.
    this.listen(CmdCode.SEASON_KHL_LIBAO_PUSH, null, this.askPages);
    this.sendGameMsg(CmdCode.SEASON_KHL_MAIN_PAGE);
    this.roomList.setTagSelectEvent((_tab, index) => this.showRoom(index));
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === FeastButton.close) closeViews(ViewConstantVals.SEASON_2_KUAIHUOLIN);
    if (button === FeastButton.buy && this._data) this.buyGift(this._data.lbId);
    if (button === FeastButton.rule) open(SeasonTwoData.viewConfig.Season2KHLRule);
  }

  clickBowlCb(_event: ClickEvent, position: string): void {
    this.requestOpenBowl(this.roomType, Number(position));
  }

  clickWineCb(_event: ClickEvent, position: string): void {
    this.requestOpenWine(this.roomType, Number(position));
  }

  buyGift(packId: string): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (pack) GameUtil.buyTicketPackage(pack.cid, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  initKuaiHuoLinMainView({ rpList }: KuaiHuoLinMainPage): void {
    this.rpList.forEach((dot, room) => (dot.active = Boolean(rpList.at(room))));
    // The dots light for any value but zero, the entrance only when some room has exactly 1.
    events.emit(SeasonNames.SeasonEntranceIconRedPointEvent, rpList.includes(1));
  }

  initKuaiHuoLinRoomView(page: KuaiHuoLinSecondPageResp): void {
    this._data = page;
    this.setTipsByState(page.state);
    this.TableSpriteFrame = this._currentRoomIndex;
    this.bowls.children.forEach((bowl, index) => this.showBowl(bowl, index, page));
    this.wines.children.forEach((cup, index) => this.showCup(cup, index, page));
    this.showTotal(page);
  }

  setTipsByState(state: number): void {
    // The order is that of the bound nodes: the cup's tip first, then the dish's.
    const [forWine, forDish] = this.tips;
    // In any other state there is no entry, so no tip matches and both are hidden.
    const shown = { [TableState.LAID]: forDish, [TableState.EATEN]: forWine }[state];
    for (const tip of this.tips) {
      tip.active = tip === shown;
      // A page can come in the middle of a pulse. Without the stop a second pulse would run on top
      // of the first, and without the reset a tip could stay half faded.
      tip.stopAllActions();
      tip.opacity = 255;
    }
    shown?.run(PULSE);
  }

  requestRoomInfoByType(type: number): void {
    this.sendGameMsg(CmdCode.SEASON_KHL_SECOND_PAGE, buildProto.KuaiHuoLinSecondPageReq, { type });
  }

  requestOpenBowl(type: number, index: number): void {
    const order = roomRequest(CmdCode.SEASON_KHL_DISHES, OPENED, buildProto.KuaiHuoLinDishesReq, { type, index });
    this.choose(order, this.bowls.children[index], 1);
  }

  requestOpenWine(type: number, index: number): void {
    const order = roomRequest(CmdCode.SEASON_KHL_WINE, OPENED, buildProto.KuoHuoLinWineReq, { type, index });
    this.choose(order, this.wines.children[index], CUP.opening);
  }

  private showRoom(room: number): void {
    // Has to come before the request, since roomType is derived from this index.
    this._currentRoomIndex = room;
    this.roomList.getTagNodes().forEach((tab, index) => {
      tab.get('title').color = toRgb(index === room ? TITLE_COLORS.chosen : TITLE_COLORS.other);
    });
    this.requestRoomInfoByType(this.roomType);
  }

  private choose(order: Request<KuoHuoLinOptResp>, dish: Node, speed: number): void {
    // Serves dishes and cups alike, which differ only in the order, the node to lift and the
    // speed.
    void playTurn(this, order, {
      shield: this.mask,
      prelude: () => this.lift(dish.get('spine', Skeleton), speed),
      refresh: () => this.askPages(),
    });
  }

  private async lift(lid: Skeleton, speed: number): Promise<void> {
    lid.speed = speed;
    await lid.perform('animation2');
    // The speed belongs to the skeleton and would carry over, so it goes back to 1 before the next
    // animation begins.
    lid.speed = 1;
    lid.setAnimation(0, 'animation4');
  }

  private showBowl(bowl: Node, index: number, { state, scores }: KuaiHuoLinSecondPageResp): void {
    // The sign marks the chosen dish and the size is its score: -300 lights the bowl and reads as
    // 300, while 300 is shown without the light.
    const score = scores.at(index) ?? 0;
    const isLaid = state === TableState.LAID;
    const lid = bowl.get('spine', Skeleton);
    if (isLaid) lid.setAnimation(0, 'animation1');
    else lid.setAnimation(0, score < 0 ? 'animation4' : 'animation3', true);
    bowl.get('LightAnimation').active = !isLaid && score < 0;
    bowl.get('cnt').active = !isLaid;
    bowl.get('cnt', Label).string = wholeAmountText(Math.abs(score));
    // While the table is laid each bowl can be clicked. Afterwards null takes the handler away, so
    // no second dish can be chosen.
    this.setClick(bowl, isLaid ? 'clickBowlCb' : null, index);
  }

  private showCup(cup: Node, index: number, { state, rates }: KuaiHuoLinSecondPageResp): void {
    const rate = rates.at(index) ?? 0;
    // Needs the values of TableState to rise in the order of the feast. A rate of -3 then marks
    // the chosen cup, which reads "x3倍", and the other cups keep their multiples hidden.
    const isPicked = state > TableState.EATEN && rate < 0;
    const wine = cup.get('spine', Skeleton);
    // Set on each drawing, since the same cups serve all rooms and one may still have the slow
    // pace of a chosen cup.
    wine.speed = isPicked ? CUP.shining : 1;
    wine.setAnimation(0, isPicked ? 'animation4' : 'animation1', isPicked);
    cup.get('LightAnimation').active = isPicked;
    cup.get('mult').active = isPicked;
    cup.get('mult', Label).string = `x${Math.abs(rate)}倍`;
    this.setClick(cup, state === TableState.EATEN ? 'clickWineCb' : null, index);
  }

  private showTotal({ state, total, lbId }: KuaiHuoLinSecondPageResp): void {
    // States without an entry, those before the cup is drunk, fall back to "eat".
    const button = { [TableState.DRUNK]: 'buy', [TableState.BOUGHT]: 'already' }[state] ?? 'eat';
    const isKnown = state >= TableState.DRUNK;
    this.wenhao.active = !isKnown;
    this.totalScore.string = isKnown ? wholeAmountText(total) : '';
    showOnly(this.btns, button);
    // "total" is a child of the same node, so it is switched on after showOnly has picked a single
    // button.
    this.btns.get('total').active = true;
    // A pack whose price isn't found passes "-1" as the title.
    this.btns.get('buy', BuyBtnPlus).setBtnTitle(String(GameUtil.getGiftPackPropInfo(lbId)?.price ?? -1));
  }

  private setClick(button: Node, method: 'clickBowlCb' | 'clickWineCb' | null, index: number): void {
    // The index travels as a string and is turned back by Number in the click methods. A null
    // method clears the handler.
    button.component(Button).onClick = method && Handler.of<season2KuaiHuoLin>(this, method, String(index));
  }

  private askPages(): void {
    // The room page brings the new state of the table, and the main page the red points that may
    // have changed with it.
    this.requestRoomInfoByType(this.roomType);
    this.sendGameMsg(CmdCode.SEASON_KHL_MAIN_PAGE);
  }
}
