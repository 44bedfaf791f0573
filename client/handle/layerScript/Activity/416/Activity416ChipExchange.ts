/*
 * Lets the player trade universal fragments for a chosen piece. The view starts from the page that
 * its opener passes in, and then each YRJ_CLOWN_PAGE reply draws it anew. A click on a slot stores
 * its index, which also decides the price, and the exchange button sends that piece's id as one
 * turn. The turn's refresh asks for the page again, so the counts come from the server and aren't
 * reckoned here.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type YuRenJieClownPageRes } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, Skeleton, Sprite } from '@game/engine';
import { Activity416SubViewConfig, option, Option, playSound } from './Activity416Data';

const NONE = -1;

/** Turns universal fragments into a piece of the player's choice. */
export class Activity416ChipExchange extends WebsocketComponent {
  /** A slot for each piece. */
  plazzItems = bind(Node);
  plazzCounts = bindAll(Label);
  plazzBtns = bind(Node);
  curCount = bind(Label);
  /** Around the `needCount`, which shows once a piece is chosen. */
  tips = bind(Node);
  needCount = bind(Label);
  exchangeBtn = bind(Button);
  eff = bind(Skeleton);
  mask = bind(Node);

  private page?: YuRenJieClownPageRes;
  /**
   * The index of the chosen slot. It outlives a new page, so the player's choice stays after an
   * exchange.
   */
  private selected = NONE;

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, Activity416SubViewConfig.CHIP_EXCHANGE);
    if (data) this.showPage(data);
    this.listen(CmdCode.YRJ_CLOWN_PAGE, buildProto.YuRenJieClownPageRes, this.showPage);
  }

  clickPropCb(_event: unknown, index: string): void {
    if (Number(index) === this.selected) return;
    this.selected = Number(index);
    this.plazzItems.children.forEach((slot, place) => (slot.get('eff').active = place === this.selected));
    this.showPrice();
  }

  clickExchangeCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const piece = this.page?.itemInfo.at(this.selected);
    // With NONE, at(-1) finds the last piece and not undefined, so NONE needs a check of its own.
    if (this.selected === NONE || !piece) return tell('请先选择需要兑换的碎片');
    if (this.owned < this.price) return tell('通用碎片不足');
    void playTurn(this, option(Option.EXCHANGE, piece.id), {
      shield: this.mask,
      show: () => this.perform(),
      refresh: () => ask(CmdCode.YRJ_CLOWN_PAGE),
    });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private get owned(): number {
    return this.page?.exchangeOwner?.count ?? 0;
  }

  /**
   * The list of prices runs parallel to itemInfo: with slot 2 chosen, the piece and its price are
   * both read at index 2.
   */
  private get price(): number {
    return this.page?.exchangeInfo.at(this.selected)?.count ?? 0;
  }

  private showPage(page: YuRenJieClownPageRes): void {
    this.page = page;
    this.plazzItems.children.forEach((slot, index) => {
      const piece = page.itemInfo.at(index);
      // Slots past the end of itemInfo are hidden with their buttons: 4 pieces leave slots 0 to 3
      // in sight.
      slot.active = this.plazzBtns.children[index].active = piece !== undefined;
      if (!piece) return;
      const icon = slot.get('icon');
      icon.component(Button).interactable = piece.myCount >= piece.count;
      void BackpackManager.setSpriteFrameForItemId(this, piece.id, icon.component(Sprite));
      this.plazzCounts[index].string = String(piece.myCount);
    });
    this.curCount.string = String(this.owned);
    // A new page can change both the price and what is owned, so the tips and the button are set
    // again.
    this.showPrice();
  }

  private showPrice(): void {
    this.tips.active = this.selected !== NONE;
    this.needCount.string = this.selected === NONE ? '' : String(this.price);
    this.exchangeBtn.interactable = this.owned >= this.price;
  }

  private async perform(): Promise<void> {
    // The effect's node is on only while its clip runs, and the promise settles after that.
    this.eff.node.active = true;
    playSound('exchange');
    await this.eff.perform('animation');
    this.eff.node.active = false;
  }
}
