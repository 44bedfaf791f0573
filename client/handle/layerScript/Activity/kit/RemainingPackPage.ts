import { GameUtil } from '@game/client/util/GameUtil';
import type { CmLibao, LibaoPage } from '@game/common/proto';
import { chestOf, packsLeftIn } from './PackPage';
import { PackRowPage } from './PackRowPage';

/** The packs of a `LibaoPage` as the children of `gifts`, each with the number of purchases left. */
export abstract class RemainingPackPage extends PackRowPage<LibaoPage> {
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
