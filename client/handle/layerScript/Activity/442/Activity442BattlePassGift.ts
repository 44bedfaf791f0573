/*
 * Sells the packs that unlock the lines of the battle pass. Each panel draws its award cells
 * through operationSpecialProp, which shows either a bonus text or a normal icon. The base page
 * asks isBought about one entry and boughtOf about the separate lines.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type Award, buildProto, CmdCode, type CmTokenLibao } from '@game/common/proto';
import { Label, Node } from '@game/engine';
import { UnlockPanel } from '../kit/rows/UnlockPanel';
import { PanelUnlockPage } from '../kit/UnlockPage';
import { bonusText } from './Activity442Data';

export class Activity442BattlePassGift extends PanelUnlockPage {
  protected page = { cmdCode: CmdCode.XLZL_TOKEN_LIBAO, resp: buildProto.XlzlTokenLibaoPage };
  protected picture = SPECIALSHOPICONPATH.activity442;

  override onLoad(): void {
    // Set before the base loads, so that no cell is drawn without it.
    for (const panel of this.p_node) panel.component(UnlockPanel).showCell = operationSpecialProp;
    super.onLoad();
  }

  /**
   * Any state but 0 counts here, whereas boughtOf accepts 1 alone.
   */
  protected override isBought({ state }: CmTokenLibao) {
    return state !== 0;
  }

  /** The combined pack neither closes the view nor rules anything out. */
  protected override boughtOf(entries: readonly CmTokenLibao[]) {
    return entries.slice(0, 2).map(({ state }) => state === 1);
  }
}

/** A pack tells its bonuses in whole per cent. */
function operationSpecialProp(cell: Node, award: Award): void {
  const text = bonusText(award, 1);
  cell.get('bonus/ext', Label).string = text;
  // An award with a bonus text gets no icon id, since the text tells what it is. The count is
  // passed in both cases.
  cell.get('award', AwardIconComponent).setIcon(text ? undefined : award.id, award.count);
}
