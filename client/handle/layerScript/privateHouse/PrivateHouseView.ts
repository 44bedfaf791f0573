/*
 * Lets the player choose a range, a length and a payment from the server's rules, and requests the
 * room. It loads hidden behind the load layer, asks for the state of his own room and for the
 * rules, and appears after half a second. Choosing a length fills in the prices and may switch the
 * payment. Creating checks his means first, whereas going back to a running room asks the server
 * again and then sends the same request. The reply closes this view and hands the house to the
 * next one.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, Sprite, SpriteFrame, Toggle } from '@game/engine';
import { askWithCaptions, rangeText } from './houses';

type Payment = 'score' | 'card';

const GUIDE = 10801;
const CHOICES = 4;
const [GREEN, RED, CREAM] = ['#8cff6a', '#ff7a6a', '#ffefc8'];

/**
 * Both conditions are needed: a false flag with a serverId of 0 still means that there is no room
 * to return to.
 */
const isOpen = ({ flag: isTooLate, serverId }: Proto.PrivTimeEndResp) => !isTooLate && serverId > 0;
/**
 * The discount counts tenths of the price: 500 with a newdiscount of 8 costs 400, and with 0 it
 * stays 500.
 */
const amountOf = ({ count, newdiscount }: Proto.PrivCostRuleItem) => (newdiscount ? (count * newdiscount) / 10 : count);

/** Tells the player's own choice as long as it is offered, and else the server's. */
function choiceAmong<Offer extends { check: boolean }>(offers: readonly Offer[], isOwn: (offer: Offer) => boolean) {
  // Decided once for the whole list: if the player chose 30 and it is still offered, a server's
  // check on 60 is ignored; if 30 is gone, the checks decide.
  return offers.some(isOwn) ? isOwn : ({ check }: Offer) => check;
}

/** Rents a private room: the range of multiples, the length and the way to pay. */
export class PrivateHouseView extends WebsocketComponent {
  rangeToggles = bindAll(Node);
  lengthToggles = bindAll(Node);
  onFrame = bind(SpriteFrame);
  offFrame = bind(SpriteFrame);
  scoreToggle = bind(Toggle);
  cardToggle = bind(Toggle);
  ownedCards = bind(Label);
  neededCards = bind(Label);
  price = bind(Label);
  strikeLine = bind(Node);
  discountedPrice = bind(Label);
  discount = bind(Label);
  discountGroup = bind(Node);
  noDiscount = bind(Node);
  costNodes = bindAll(Node);
  createLabel = bind(Label);

  /**
   * Starts as an empty message, so showCosts can run when the door's answer arrives before the
   * rules.
   */
  private rules = buildProto.PrivRoomRuleInfo.create();
  /**
   * Holds the range as "min,max", the form that the request takes. While it is empty, createClick
   * does nothing.
   */
  private cannon = '';
  /**
   * 0 until a length has been chosen, which showRules uses to recognise the first rules.
   */
  private timeLength = 0;
  private payment: Payment = 'score';
  /**
   * The price after the discount, kept as a number because the labels hold converted text.
   */
  private beanPrice = 0;
  private hasRoom = false;

  override onLoad(): void {
    this.listen(CmdCode.PRIVATE_ROOM_GETROOMRULE, buildProto.PrivRoomRuleInfo, this.showRules);
    this.listen(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp, this.reciveCreateorUpdate);
    this.listen(CmdCode.PRIVATE_ROOM_TIME_IS_END, buildProto.PrivTimeEndResp, this.showDoor);
    this.sendLoginMsg(CmdCode.PRIVATE_ROOM_TIME_IS_END);
    this.sendLoginMsg(CmdCode.PRIVATE_ROOM_GETROOMRULE, buildProto.PrivRmRoomRuleInfoReq, { isFirst: true });
    this.choosePayment('score');
    void ResourceLoadUtil.openLoadLayer();
    GameUtil.visibleOpacityNode(this.node, false);
    this.scheduleOnce(this.appear, 0.5);
  }

  override start(): void {
    LoginManger.onDealModuleGuide(GUIDE);
  }

  override onDestroy(): void {
    // A view that goes before appear has run is still hidden, and the load layer would otherwise
    // stay up.
    if (this.node.opacity === 0) ResourceLoadUtil.closeLoadLayer();
  }

  multipleClick(_event: ClickEvent, index: string): void {
    this.chooseRange(Number(index));
  }

  timeClick(_event: ClickEvent, index: string): void {
    this.chooseLength(Number(index));
  }

  socreCardButtonClick(_toggle: Toggle, payment: string): void {
    this.choosePayment(payment === 'card' ? 'card' : 'score');
  }

  /** The button also leads back into the player's own room while that runs, which costs nothing. */
  createClick(): void {
    if (!this.cannon) return;
    // Comes before the check of means, so a player who can't afford a new room still gets back
    // into his running one.
    if (this.hasRoom) return void this.returnToRoom();
    // Having exactly the price is enough: 3 cards against 3 needed pass, 2 don't. The cards are
    // read back from their labels, so these must hold plain numbers.
    const isShort =
      this.payment === 'score'
        ? GameUtil.userInfo.serverScore < this.beanPrice
        : Number(this.ownedCards.string) < Number(this.neededCards.string);
    if (!isShort) return this.sendCreatePrivateHouse();
    if (this.payment === 'card') return open(Views.PRIVATEHOUSETIPSCARDNUM);
    const toMall = () => GameUtil.openMall();
    GameUtil.offerBeans(this.beanPrice, () =>
      askWithCaptions('您的幸运豆不足,请<color=#0fffff>[充值]</c>', ['wz_cz', 'wz_qx'], toMall),
    );
  }

  joinRoomClick(): void {
    open(Views.PRIVATEHOUSEAPPLYJOIN);
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSEVIEW);
  }

  private appear(): void {
    ResourceLoadUtil.closeLoadLayer();
    GameUtil.visibleOpacityNode(this.node, true);
  }

  private showDoor(door: Proto.PrivTimeEndResp): void {
    this.hasRoom = isOpen(door);
    this.createLabel.string = this.hasRoom ? '回到我的房间' : '创建房间';
    this.showCosts();
  }

  /** The room may have ended since, and the same request would then pay for a new one. */
  private async returnToRoom(): Promise<void> {
    // Asks again instead of relying on hasRoom, which dates from the last answer shown. Without an
    // answer nothing is sent or said.
    const door = await this.askLoginData(CmdCode.PRIVATE_ROOM_TIME_IS_END, buildProto.PrivTimeEndResp);
    if (door && isOpen(door)) this.sendCreatePrivateHouse();
    else if (door) tell('您的房间已到期');
  }

  private sendCreatePrivateHouse(): void {
    const itemid = this.payment === 'score' ? PropId.SCORE : PropId.HOUSE_CARD;
    const roomRuleItem = { cannon: this.cannon, timeLength: this.timeLength, itemid, count: 1 };
    this.sendLoginMsg(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  }

  private reciveCreateorUpdate(house: Proto.PrivCreateTeamResp): void {
    GameUtil.visibleOpacityNode(this.node, false);
    BackpackManager.refreshTreasureUpdate(house.tr);
    // A total that the reply carries has the price taken off already.
    const isCounted = house.tr?.toolsChange.some(({ id }) => id === PropId.HOUSE_CARD);
    const cards = BackpackManager.getUserItemInfo(PropId.HOUSE_CARD);
    // Cards are taken off here only if the reply doesn't list them: 5 owned and 2 needed leave 3.
    // Doing so for a listed change would count the price twice.
    if (this.payment === 'card' && cards && !isCounted) {
      BackpackManager.setUserItemInfo(PropId.HOUSE_CARD, cards.nCnt - Number(this.neededCards.string));
    }
    this.closeClick();
    open(Views.PRIVATEHOUSCREATESUCESSTIPS, house);
  }

  private showRules(rules: Proto.PrivRoomRuleInfo): void {
    // A position in the cut list is also the index of its toggle, so both toggle arrays must have
    // a node for every offer that is kept.
    const ranges = rules.roomCannonRuleItems.slice(0, CHOICES);
    const lengths = rules.roomTimeLengthRuleItems.slice(0, CHOICES);
    const isRange = choiceAmong(ranges, ({ min, max }) => `${min},${max}` === this.cannon);
    const isLength = choiceAmong(lengths, ({ value }) => value === this.timeLength);
    // Saved before the loops, because chooseLength may switch the payment to the one the server
    // has checked. With the first rules timeLength is 0, so this is false and the server's choice
    // stands.
    const chosenPayment = this.timeLength > 0 && this.payment;
    // Must be stored before the loops, since chooseRange and chooseLength look their index up in
    // this.rules.
    this.rules = rules;
    this.ownedCards.string = `${rules.roomCardNum}`;
    this.ownedCards.node.color = rules.roomCardNum < 1 ? RED : GREEN;
    ranges.forEach((range, index) => {
      this.rangeToggles[index].get('label', Label).string = `${rangeText(`${range.min},${range.max}`)}倍`;
      if (isRange(range)) this.chooseRange(index);
    });
    lengths.forEach((length, index) => {
      this.lengthToggles[index].get('label', Label).string = `${length.value}分钟`;
      if (isLength(length)) this.chooseLength(index);
    });
    if (chosenPayment) this.choosePayment(chosenPayment);
    this.showCosts();
  }

  private showCosts(): void {
    const lengths = this.rules.roomTimeLengthRuleItems.slice(0, CHOICES);
    const costs = lengths.flatMap(length => length.roomCreateCostRuleItems);
    // The test of the length is needed because every() is true for an empty list, as before the
    // rules arrive. One cost below 1 hides all the cost nodes.
    const areComplete = lengths.length > 0 && costs.every(({ count }) => count >= 1);
    GameUtil.showHideAryNode(this.costNodes, areComplete && !this.hasRoom);
  }

  private chooseRange(index: number): void {
    const range = this.rules.roomCannonRuleItems.at(index);
    // An index without an offer keeps the former choice and its mark.
    if (!range) return;
    this.cannon = `${range.min},${range.max}`;
    this.mark(this.rangeToggles, index);
  }

  private chooseLength(index: number): void {
    const length = this.rules.roomTimeLengthRuleItems.at(index);
    if (!length) return;
    this.timeLength = length.value;
    this.mark(this.lengthToggles, index);
    // Both prices are filled in whichever payment is active, so switching between beans and cards
    // needs no new calculation.
    for (const cost of length.roomCreateCostRuleItems) {
      const isBeans = cost.itemid === PropId.SCORE;
      if (isBeans) this.showBeanCost(cost);
      else this.showCardCost(cost);
      if (cost.check) this.choosePayment(isBeans ? 'score' : 'card');
    }
  }

  private showBeanCost(cost: Proto.PrivCostRuleItem): void {
    this.beanPrice = amountOf(cost);
    this.price.string = `${PropmultManager.convertNumberByMultRate(cost.count)}幸运豆`;
    this.discountedPrice.string = `${PropmultManager.convertNumberByMultRate(this.beanPrice)}幸运豆`;
    this.discount.string = `${cost.discount}折`;
    this.strikeLine.active = this.discountGroup.active = cost.discount !== 0;
    this.noDiscount.active = cost.discount === 0;
  }

  private showCardCost(cost: Proto.PrivCostRuleItem): void {
    // Rounded down to whole cards: 3 with a newdiscount of 5 makes 1.5, so 1 is shown and later
    // required.
    this.neededCards.string = `${Math.floor(amountOf(cost))}`;
    // Replaces the number from the rules with the backpack's, where a missing entry counts as 0.
    this.ownedCards.string = `${BackpackManager.getUserItemInfo(PropId.HOUSE_CARD)?.nCnt ?? 0}`;
  }

  private choosePayment(payment: Payment): void {
    this.payment = payment;
    // Both toggles are set from the one field, so that they agree with it also when the rules make
    // the choice.
    this.scoreToggle.isChecked = payment === 'score';
    this.cardToggle.isChecked = payment === 'card';
  }

  private mark(toggles: Node[], chosen: number): void {
    // Repaints the whole row, which also removes the mark from the toggle chosen before.
    toggles.forEach((toggle, index) => {
      toggle.get('label').color = index === chosen ? GREEN : CREAM;
      toggle.get('Background', Sprite).spriteFrame = index === chosen ? this.onFrame : this.offFrame;
    });
  }
}
