/*
 * Shows today's invite income as beans or as points. Either button goes through `choose`, which
 * notes the kind, sets caption and buttons, and sends the request. The reply arrives later in
 * `showToday`, which uses the noted kind to scale the total and to tell the rows what they show.
 */
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Yield } from '@game/common/data/invitations';
import { buildProto, CmdCode, type TodayInviteInfoResp } from '@game/common/proto';
import { bind, Button, Label } from '@game/engine';
import { InviteDetailItemScript } from './inviteRows';
import { InviteTable } from './InviteTable';

/** What the invited players have brought today, in beans or in points. */
export class InviteDetailLayerScript extends InviteTable {
  inviteCntLab = bind(Label);
  inviteScoreLab = bind(Label);
  tipLab = bind(Label);
  labFlag = bind(Label);
  getLuckBeanBtn = bind(Button);
  getScoreBtn = bind(Button);

  /**
   * The kind asked for last, -1 before the first choice. `showToday` takes the kind from here and
   * not from the reply.
   */
  private _reqType = -1;

  override start(): void {
    // Listening starts before the first request goes out, so its reply finds a handler. The view
    // opens on beans.
    this.listen(CmdCode.PROMOTION_TODAY_INVITE, buildProto.TodayInviteInfoResp, this.showToday);
    this.onClickGetLuckBeanBtn();
  }

  onClickGetLuckBeanBtn(): void {
    this.choose(Yield.BEANS, '今日获得幸运豆:');
  }

  onClickGetScoreBtn(): void {
    this.choose(Yield.POINTS, '今日获得积分:');
  }

  onClickGongXianRank(): void {
    open(ViewConstantVals.INVITEGIFTCONT);
  }

  onClickRecord(): void {
    open(ViewConstantVals.INVITEGIFTRECORD);
  }

  private choose(reqType: number, caption: string): void {
    this._reqType = reqType;
    this.labFlag.string = caption;
    // The chosen kind's button is off and the other one on, so a press always switches the kind.
    this.getLuckBeanBtn.interactable = reqType !== Yield.BEANS;
    this.getScoreBtn.interactable = reqType !== Yield.POINTS;
    this.sendLoginMsg(CmdCode.PROMOTION_TODAY_INVITE, buildProto.TodayInviteInfoReq, { reqType });
  }

  private showToday({ inviteCount, totalScore, tips, rankList }: TodayInviteInfoResp): void {
    const isBeans = this._reqType === Yield.BEANS;
    this.inviteCntLab.string = `${inviteCount}`;
    // Only beans are scaled: with a MultRate of 10, a total of 50 reads 500 as beans and 50 as
    // points.
    this.inviteScoreLab.string = `${totalScore * (isBeans ? PropmultManager.MultRate : 1)}`;
    this.tipLab.string = tips;
    this.showRows(rankList, (row, entry) => row.component(InviteDetailItemScript).show(entry, isBeans));
  }
}
