/*
 * Sells packs, each for a limited number of times, with a row per pack. A click finds its row and
 * sends the purchase by the pack's id. After a turn both this page and the monster's are named for
 * renewal, as the monster's page tells how many of the props are held.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { awardCountText } from '@game/client/util/amountText';
import { ListPage } from '@game/client/handle/layerScript/Activity/kit/ListPage';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type MechaKillLibao, type MechaKillLibaoPageRes } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, type Node, SpriteFrame } from '@game/engine';
import { option } from './MeChaData';

/** By the pack's `type`. */
const LIMITS = ['', 'day', 'week'];

/** The packs of what kills a monster at once. Their prices are in props, and the room's server sells them. */
export class MeChaMsGift extends ListPage<MechaKillLibaoPageRes, MechaKillLibao> {
  giftList = bind(List);
  /** By row. */
  propIcons = bindAll(SpriteFrame);

  /**
   * Given here in full, not taken from the tabs' message map as the other pages do.
   */
  protected page = { cmdCode: CmdCode.MECHA_KILL_LIBAO_PAGE, resp: buildProto.MechaKillLibaoPageRes };
  protected override isLoginMsg = false;
  protected override afterTurn = [CmdCode.MECHA_KILL_LIBAO_PAGE, CmdCode.MECHA_MONSTER_INFO_PAGE];

  clickBuyMsGift(event: ClickEvent): void {
    const { id, cost } = this.rowAt(event);
    // Only tickets are checked on this side, against the count in the user's info. For a price in
    // another prop no cost is passed, and the reply decides.
    const isForTickets = cost?.id === ConstantVals.PROPDATA_GIFTID;
    void this.play(option(buildProto.MechaOperation.BUY_KILL_PACK, id), {
      cost: isForTickets
        ? { ...cost, held: GameUtil.userInfo.giftCount, onShort: () => GameUtil.ticketInsufficientTips() }
        : undefined,
    });
  }

  protected override get list() {
    return this.giftList;
  }

  protected rowsOf({ libaoInfo }: MechaKillLibaoPageRes) {
    return libaoInfo;
  }

  protected showRow(
    row: Node,
    { awards: [first], type, remainTimes, totalTimes, cost }: MechaKillLibao,
    index: number,
  ) {
    // A row without an award or a price can't be filled, and is left as it is.
    if (!first || !cost) return;
    // Goes by the row's position and not by the pack, so the order of the icons must match the
    // page's. A row beyond the last icon gets null.
    row.get('award', AwardIconComponent).AwardIcon = this.propIcons[index] ?? null;
    row.get('name', Label).string = awardText(first);
    // Type 1 shows "day" and 2 shows "week".
    showOnly(row.get('limitLayout/state'), LIMITS[type]);
    row.get('limitLayout/count', Label).string = `${remainTimes}/${totalTimes}`;
    // With no times left the button can't buy: 0/3 disables it, 1/3 doesn't.
    row
      .get('buyBtnPlus', BuyBtnPlus)
      .setBtnTitle(awardCountText(cost.id, cost.count))
      .setBtnIcon(cost.id)
      .setBtnInteractable(remainTimes > 0, true);
  }
}
