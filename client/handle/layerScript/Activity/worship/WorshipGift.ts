/*
 * Shows an edition's packs and starts their purchase. On load it listens for the packs, then asks
 * for them, and `showPacks` keeps the reply and fills one node for each pack by position. That
 * same position picks the pack for a click and tells which purchase closes the view.
 */
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { showOnly } from '@game/client/util/Components/showOnly';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { type AiShenLibao, buildProto } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import type { Edition } from './Edition';

const FOR_SALE = 0;
/** Its purchase ends the offer. */
const DEAREST = 2;

/** An edition's three packs. */
export abstract class WorshipGift extends WebsocketComponent {
  giftNodes = bind(Node);

  protected abstract readonly edition: Edition;
  protected readonly keepsOldPrice: boolean = false;

  private packs: readonly AiShenLibao[] = [];

  override onLoad(): void {
    const { commands, config } = this.edition;
    this.listen(commands.gift, buildProto.AiShenLibaoResp, ({ libao }) => this.showPacks(libao));
    whenBought(this, cid => {
      // Until the packs have arrived there is no id to compare with, so the view stays open.
      if (cid !== this.packs.at(DEAREST)?.libaoId) return;
      this.clickCloseCb();
      // The packs' activity type is one above that of the stages, so it is the packs' icon that is
      // told.
      events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, config.ACTIVITY_CODE + 1);
    });
    this.sendLoginMsg(commands.gift);
  }

  clickBuyCb(_event: unknown, place: string): void {
    const { libaoId, state } = this.packs[Number(place)];
    // A pack in another state ignores the click.
    if (state === FOR_SALE) GameUtil.buyTicketPackage(libaoId, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  clickCloseCb(): void {
    closeViews(this.edition.giftView);
  }

  private showPacks(packs: readonly AiShenLibao[]): void {
    this.packs = packs;
    this.giftNodes.children.forEach((node, place) => {
      // Nodes beyond the last pack are hidden: with two packs, the node at place 2 goes dark.
      node.active = place < packs.length;
      const pack = node.active && GameUtil.getGiftPackPropInfo(packs[place].libaoId);
      if (!pack) return;
      const { oldPrice, chaozhi, special, state } = packs[place];
      node.get('price', Label).string = `原价: ${oldPrice}${GameUtil.getPackMoneyName()}`;
      // The old price goes once the pack is sold, unless the edition keeps it.
      node.get('price').active = this.keepsOldPrice || state === FOR_SALE;
      node.get('state/price/content/number', Label).string = `${pack.price}`;
      node.get('overflow/value', Label).string = `${chaozhi}%`;
      showOnly(node.get('state'), state === FOR_SALE ? 'price' : 'over');
      GameUtil.setAwardIconComponent(
        node.get('give').children,
        pack.awards.filter(({ id }) => !special.includes(id)),
      );
      // The last pack's node is done here, before the "icon" cells are looked up.
      if (place === DEAREST) return;
      node
        .get('icon')
        .children.forEach((cell, index) =>
          cell.component(AwardIconComponent).setIconCustomCount(special.at(index), ''),
        );
    });
  }
}
