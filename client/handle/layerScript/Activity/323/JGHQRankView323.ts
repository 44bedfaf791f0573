/*
 * Shows its panels from a single reply, which is asked for once at load. The reply is stored and
 * drawn for the tab that is chosen when it comes; later tab changes draw from the stored copy
 * without a new request. Until then both switchTag and renderEvent do nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { percentText } from '@game/client/util/amountText';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type HuaDanHuanQingRankResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, List, Node, RichText } from '@game/engine';
import { GuoQingView323 } from './GuoQingDefine323';
import { JGHQRankItemScript323 } from './JGHQRankItemScript323';

const { JGHQRankView } = GuoQingView323;

/**
 * A share of 0 gives the word for none in place of a percentage.
 */
const shareText = (share: number): string => (share > 0 ? `奖池×${percentText(share)}` : '无');

/** The regions by their blessings, and the rules of the jackpot. */
export class JGHQRankView323 extends WebsocketComponent {
  cboxlist = bind(CheckBoxList);
  /** A panel for each tab. */
  nodelist = bindAll(Node);
  rank_list = bind(List);
  richlb_rule = bind(RichText);

  private data: HuaDanHuanQingRankResp | null = null;

  override onLoad(): void {
    // The listener is set up before the request goes out, so that the reply finds it.
    this.listen(CmdCode.HUA_DAN_HUAN_QING_RANK, buildProto.HuaDanHuanQingRankResp, reply => {
      this.data = reply;
      this.switchTag(this.cboxlist.curIndex);
    });
    this.cboxlist.defaultIndex = 0;
    this.sendLoginMsg(CmdCode.HUA_DAN_HUAN_QING_RANK);
  }

  clickCheckBoxEvent(_event: ClickEvent, index: number): void {
    this.switchTag(index);
  }

  clickBtnClose(): void {
    PopLayerManger.closeView(JGHQRankView);
  }

  renderEvent(row: Node, index: number): void {
    if (!this.data) return;
    const { rank, areaId, wishCount, awardProb } = this.data.itemList[index];
    const strCount = GameUtil.formatNumberThousands(wishCount);
    row.component(JGHQRankItemScript323).setData({ rank, areaId, strCount, buff: shareText(awardProb) });
  }

  /**
   * A tab chosen before the reply is not lost by the early return: the reply's handler reads the
   * current index from the checkbox list and calls this again.
   */
  private switchTag(chosen: number): void {
    if (!this.data) return;
    // The panels must stand in the order of the tabs, as tab 1 shows the panel at index 1 and
    // hides the others.
    this.nodelist.forEach((panel, index) => (panel.active = index === chosen));
    this.rank_list.numItems = this.data.itemList.length;
    this.richlb_rule.string = GameUtil.onGetRichText(this.data.playRule);
  }
}
