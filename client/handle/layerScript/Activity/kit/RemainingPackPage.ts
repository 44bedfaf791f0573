import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type CmLibao, type LibaoPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { chestOf, PackPage, packsLeftIn } from './PackPage';

/** The packs of a `LibaoPage` as the children of `gifts`, each with the number of purchases left. */
export abstract class RemainingPackPage extends PackPage<LibaoPage> {
  gifts = bind(Node);

  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];

  protected get slots() {
    return this.gifts.children;
  }

  protected packsOf(data: LibaoPage) {
    return packsLeftIn(data);
  }

  protected limitText({ limit, bought }: CmLibao) {
    return String(limit - bought);
  }

  /** The confirmation's chest goes by the pack's id here. */
  protected override buy({ libaoId }: CmLibao, _slot: number): void {
    GameUtil.buyTicketPackage(libaoId, chestOf(libaoId));
  }
}
