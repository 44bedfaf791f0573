/*
 * Shows the left and right packs of the current round and starts their purchase. The page reply
 * gives the pack ids and statuses; `showPack` looks up the awards and price by id, and both buy
 * buttons end in `buy`, which reads the id from the page held at that moment.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type YouMingBuJiPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { YouMiingShengDiSubMsgMap, YouMingShengDiSubContentIndex } from './YouMingShengDiConstanVals';

/** Two packs a round, in several rounds. */
export class YouMingGift extends EventPage<YouMingBuJiPageResp> {
  p_round = bind(Label);
  p_leftBtn = bind(Node);
  p_rightBtn = bind(Node);
  p_leftPrice = bind(Label);
  p_rightPrice = bind(Label);
  /** Each cell's parent is its frame. */
  p_lAwardAry = bindAll(Node);
  p_rAwardAry = bindAll(Node);

  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Gift];

  onClickBuyL(event: ClickEvent): void {
    this.buy(event, this.data?.leftLiBao);
  }

  onClickBuyR(event: ClickEvent): void {
    this.buy(event, this.data?.rightLiBao);
  }

  protected initView(data: YouMingBuJiPageResp): void {
    this.p_round.string = `${data.currRound}/${data.maxRound}`;
    // A status of 0 keeps the button on show; any other value hides it.
    this.p_leftBtn.active = data.leftStatus === 0;
    this.p_rightBtn.active = data.rightStatus === 0;
    this.showPack(data.leftLiBao, this.p_lAwardAry, this.p_leftPrice);
    this.showPack(data.rightLiBao, this.p_rAwardAry, this.p_rightPrice);
  }

  private showPack(packId: number, cells: readonly Node[], price: Label): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    const awards = pack?.awards ?? [];
    // Frames past the last award are hidden: three awards in four cells leave the fourth frame
    // off, and an unknown pack hides them all.
    cells.forEach((cell, index) => (cell.parent!.active = index < awards.length));
    GameUtil.setAwardIconComponent(cells, awards);
    price.string = `${pack?.price ?? ''}`;
  }

  private buy({ target }: ClickEvent, packId?: number): void {
    GameUtil.unMadClick(target);
    // Without a page the id is undefined, and then, as with an id of 0, no purchase starts.
    if (packId) GameUtil.buyTicketPackage(packId, SPECIALSHOPICONPATH.youmingshengdi);
  }
}
