/*
 * Shows the pass with its paid lines and the button that claims its rewards. Two pages feed it:
 * the pass itself, and the packs, from which `initGiftInfo` draws the state of each line. The
 * unlock view it opens loads the same pack page.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PackState } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmTokenLibao } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { CellPassPage } from '../kit/TokenPassPage';
import { showUnlockState } from '../kit/UnlockPage';
import { Activity445Config, Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';
import { option, Option } from './option';

export class Activity445PassCard extends CellPassPage {
  getAwardBtnEff = bind(Node);
  /** For each paid line, the node with "buy" and "already". */
  packStates = bindAll(Node);

  protected page = Activity445SubMsgMap[Activity445ViewEnum.ZHANLING];
  protected unlockView = Activity445Config.SubView.TOKEN_GIFT;
  protected override packPage = { cmdCode: CmdCode.DDDZZ_TOKEN_LIBAO_PAGE, resp: buildProto.DddzzTokenLibaoPageRes };
  protected override afterTurn = [CmdCode.DDDZZ_TOKEN_PAGE, CmdCode.DDDZZ_MAIN_PAGE];

  clickGiftBtnCb(): void {
    this.openUnlockView();
  }

  protected get dueMark() {
    return this.getAwardBtnEff;
  }

  protected claimAll() {
    return option(Option.CLAIM_PASS);
  }

  protected override initGiftInfo(packs: readonly CmTokenLibao[]): void {
    this.packStates.forEach((faces, line) => {
      // Packs and lines are matched by place. A line without a pack, or a pack unknown to the
      // price table, gets the price -1.
      const entry = packs.at(line);
      const price = (entry && GameUtil.getGiftPackPropInfo(entry.libaoId)?.price) ?? -1;
      // Just two faces exist, so anything that isn't on sale, a missing pack included, is drawn as
      // bought.
      showUnlockState(faces, entry?.state === PackState.ON_SALE ? PackState.ON_SALE : PackState.BOUGHT, price);
    });
  }
}
