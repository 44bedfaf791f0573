/*
 * Leads the player from sharing to a reward. The reply is stored by fill, and start draws the
 * awards and the first button state from it. Later states come either from the listened reply or
 * from a finished claim, and all of them pass through showStatus.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, countsOf } from '@game/client/util/shorthands';
import { ShareStatus } from '@game/common/data/centre';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { Activity209AwardItemScript } from './Activity209AwardItemScript';

/** A reward for sharing a picture of one's cannon. */
export class Activity209 extends DatedPage {
  tipLab = bind(Label);
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  shareBtn = bind(Button);
  getBtn = bind(Button);
  /**
   * Holds the state from fill until start; later states go straight to showStatus and are not
   * written back here.
   */
  btnStatus: number = ShareStatus.UNSHARED;
  singleAward = '';
  shareUrl = '';
  /** The share goes through the host; otherwise the page only asks the server. */
  isCannon = false;

  private get awards() {
    // The awards come packed in one text, which countsOf splits into pairs of prop id and count.
    return countsOf(this.singleAward).map(([id, cnt]) => ({ id, cnt }));
  }

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    this.tipLab.string = reply.tips;
    this.btnStatus = reply.buttonStatus;
    this.singleAward = reply.singleAward;
    this.shareUrl = reply.shareUrl;
    this.isCannon = reply.isCannon;
  }

  override start(): void {
    // Answers the question that onClickShare asks when the host is not used, so its status moves
    // the buttons on.
    this.listen(CmdCode.QUERY_SHOW_CNNON, buildProto.ShowCannonResp, ({ status }) => this.showStatus(status));
    this.showStatus(this.btnStatus);
    for (const { id, cnt } of this.awards) addRow(this.itemLay, this.itemPre, Activity209AwardItemScript).show(id, cnt);
  }

  onClickShare(): void {
    if (this.isCannon) MySdk.ins.getThirdshare(this.shareUrl, '', '', '', '', 1, 'xpyl');
    else ask(CmdCode.QUERY_SHOW_CNNON);
  }

  onClickGetAward(): void {
    // The request names no awards of its own, hence present ignores the list it gets and shows the
    // page's own awards. The treasure update from the reply then brings the backpack up to date.
    void playTurn(this, request(CmdCode.RECEIVE_SHOW_CANNON_REWARD, buildProto.ReceiveShareActivityResp), {
      show: () => this.showStatus(ShareStatus.TAKEN),
      present: (_awards, { treasureUpdate }) => {
        GameUtil.onShowAwardLayer(this.awards);
        BackpackManager.refreshTreasureUpdate(treasureUpdate);
      },
      refresh: () => GameUtil.sendNewRedPointReq(this.actType),
    });
  }

  private showStatus(status: number): void {
    // Before the share, only the share button can show, and where sharing is closed neither does.
    // Afterwards the claim button takes its place: live while the reward is due, and still visible
    // but disabled once it is taken.
    this.shareBtn.node.active = GameUtil.onGetShareOpen() && status === ShareStatus.UNSHARED;
    this.getBtn.node.active = status !== ShareStatus.UNSHARED;
    this.getBtn.interactable = status === ShareStatus.DUE;
  }
}
