/*
 * Lists exchange offers and sends the trade for the one that is touched. The opener passes the
 * offers and their type; the type then decides which page is listened to and asked again, how
 * materials are drawn, and which award type the claim carries. First offers and later replies both
 * go through `show`, which fills the list that `listCall` draws.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { CmdCode, type YouMingExchangeItem, type YouMingMaterial, type YouMingWingPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node } from '@game/engine';
import {
  claimOf,
  YouMiingShengDiSubMsgMap,
  YouMingShengDiConstanVals,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

const { ExchangeLayer, MonsterPath } = YouMingShengDiConstanVals;
const { Collect, Exchange } = YouMingShengDiSubContentIndex;
type OffersPage = PageReply<Pick<YouMingWingPageResp, 'exList'>>;

const MATERIALS = ['award0', 'award1', 'award2'];

/** The offers that take monster cards, or those that take props. */
export class YouMingExchangeNode extends WebsocketComponent {
  p_list = bind(List);

  private _data: readonly YouMingExchangeItem[] = [];
  private _type = YouMingAwardGetType.collectExchange;

  override onLoad(): void {
    const { data, type } = PopDataLayer.of(this, ExchangeLayer).data;
    const { cmdCode, resp } = this.offersPage(type);
    this.listen(cmdCode, resp ?? null, ({ exList }) => this.show(exList));
    // The type must be set before `show`, since `showMaterial` reads it to choose between card
    // pictures and item icons.
    this._type = type;
    this.show(data);
  }

  listCall(row: Node, index: number): void {
    const { fromItems, toItems } = this._data[index];
    // An offer may take fewer materials than there are cells: with two, `at(2)` is undefined and
    // the third cell is cleared.
    MATERIALS.forEach((name, slot) => this.showMaterial(row.get(name, AwardIconComponent), fromItems.at(slot)));
    const prizes = row.get('ly').children;
    GameUtil.setAwardIconComponent(prizes, toItems);
    prizes.forEach((prize, slot) => {
      const award = toItems.at(slot);
      if (award) prize.get('title', Label).string = BackpackManager.getPropNameForId(award.id);
    });
  }

  onGetClick({ target }: ClickEvent): void {
    // The touched node's place in the list is also the offer's index in `_data`, so the two must
    // stay in step.
    const { aid } = this._data[this.p_list.indexOf(target)];
    // The page asked for here answers to the listener set in `onLoad`, which redraws the offers
    // with the new counts.
    const refresh = () => ask(this.offersPage(this._type).cmdCode, CmdCode.YOU_MING_MAIN_PAGE);
    void playTurn(this, claimOf(this._type, aid), { refresh });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private offersPage(type: YouMingAwardGetType): OffersPage {
    return YouMiingShengDiSubMsgMap[type === YouMingAwardGetType.collectExchange ? Collect : Exchange];
  }

  private show(offers: readonly YouMingExchangeItem[]): void {
    // The offers are stored before the count is set, so that rows drawn from then on read the new
    // ones.
    this._data = offers;
    this.p_list.numItems = offers.length;
  }

  private showMaterial(cell: AwardIconComponent, material?: YouMingMaterial): void {
    if (!material) return cell.setIcon();
    const { itemId, itemCount, myCount } = material;
    // Held comes first, then needed: 20 held of 40 reads 20/40.
    const text = [myCount, itemCount].map(count => awardCountText(itemId, count)).join('/');
    // Here `itemId` is a card id, so its picture comes from the card path instead of the item
    // icons.
    if (this._type === YouMingAwardGetType.collectExchange) cell.setIconCustomIdCount(MonsterPath(itemId), text);
    else cell.setIconCustomCount(itemId, text);
  }
}
