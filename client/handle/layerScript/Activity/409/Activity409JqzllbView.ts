/*
 * Sells packs that are replaced when a count-down ends. It opens either from the hub or in place
 * of the tree, and the data it gets on opening tells which. Each page restarts the count-down and
 * fills the slots from the front, with showPack deciding whether the next slot is still filled.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { converCutDownToDH } from '@game/client/util/math/time';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type JinQiu4LiBaoPage, type JinQiuLiBao } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity409ConstantVals } from './Activity409ConstantVals';

/** Packs that come anew when their count-down ends. */
export class Activity409JqzllbView extends EventPage<JinQiu4LiBaoPage> {
  /** By pack: its awards in two lines, its price, the purchases left and its button. */
  p_awardNodeAry = bindAll(Node);
  p_priceAry = bindAll(Label);
  p_leftCntAry = bindAll(Label);
  p_buyBtnAry = bindAll(Node);
  p_leftTime = bind(Label);

  protected page = { cmdCode: CmdCode.JIN_QIU4_LI_BAO_PAGE, resp: buildProto.JinQiu4LiBaoPage };
  protected override afterClose = [CmdCode.JIN_QIU0_PAGE];

  override onLoad(): void {
    super.onLoad();
    const replacesTree = PopDataLayer.of(this, Activity409ConstantVals.jqzllbView).data;
    // The tree's view passes true and is closed here; opened from the hub, this view has no data
    // and closes nothing.
    if (replacesTree) closeViews(Activity409ConstantVals.yqldzView);
  }

  protected initView({ leftRefreshSeconds, itemList }: JinQiu4LiBaoPage): void {
    // A negative number of seconds stands for packs that no longer change, and gets a text without
    // a time.
    this.countDown(leftRefreshSeconds, seconds => {
      this.p_leftTime.string = seconds < 0 ? '礼包不再刷新' : `礼包刷新倒计时:${converCutDownToDH(seconds)}后`;
    });
    // The slice keeps packs beyond the last slot from being written to nodes that don't exist.
    // every serves as a loop that ends at the first false: if the second pack has no record, the
    // third isn't tried.
    itemList.slice(0, this.p_awardNodeAry.length).every((pack, slot) => this.showPack(pack, slot));
  }

  /** Nothing is shown behind a pack that isn't on sale. */
  private showPack({ liBaoId, leftCount, maxCount }: JinQiuLiBao, slot: number): boolean {
    // Looked up before anything is written, so a pack without a record leaves its slot untouched.
    const record = GameUtil.getGiftPackPropInfo(liBaoId);
    if (!record) return false;
    GameUtil.setAwardDoubleColumn(this.p_awardNodeAry[slot], record.awards, true);
    this.p_priceAry[slot].string = `价格:${record.price}${GameUtil.getPackMoneyName()}`;
    this.p_leftCntAry[slot].string = `${leftCount}次`;
    // The button wants the purchases made, while the page tells those left: 5 allowed and 3 left
    // make 2.
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtnAry[slot], liBaoId, {
      currentBuyCnt: maxCount - leftCount,
      maxBuyCnt: maxCount,
      img: SPECIALSHOPICONPATH.shiyi2022,
    });
    return true;
  }
}
