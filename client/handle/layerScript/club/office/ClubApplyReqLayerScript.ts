/*
 * Lists the requests to join a club and sends the chairman's answers as well as the join type he
 * picks. `onLoad` sets up the listeners before `start` reads the club's id and loads the list,
 * since the list request carries that id. Answers to one request come from the rows as events,
 * answers to all from this view's own buttons. Both go through `decide` to `optResp`, which
 * reloads the list after a refusal and otherwise closes the view.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Verdict } from '@game/common/data/clubs';
import {
  buildProto,
  CmdCode,
  type Draft,
  type LabourUnionApplyRefuseJoinReq,
  type LabourUnionInfoReqMemberItem,
} from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { announceMemberChange } from '../events';
import { type PageAsked, showRows, WholeList } from '../lists';
import { ClubApplyReqItemScript } from './ClubApplyReqItemScript';

/** The chairman answers requests to join, and says whether there need be any. */
export class ClubApplyReqLayerScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  selectBtn = bind(Node);
  noSelectBtn = bind(Node);

  /**
   * Stays 0 until `start` has read the view's data, so the list must not be asked for earlier.
   */
  private _clubID = 0;
  /** The join type that the switch last asked for. */
  private _checkBoxSelect = false;
  /**
   * The first callback asks for a page and the second draws the rows; the replies come in between,
   * through `take` in the listener of `onLoad`.
   */
  private readonly requests = new WholeList<LabourUnionInfoReqMemberItem>(
    page => this.sendInfoReq(page),
    requests => showRows(this.itemLay, this.itemPre, ClubApplyReqItemScript, requests),
  );

  override onLoad(): void {
    this.listen(CmdCode.GET_LABOUR_UNION_REQ_MEMBERS, buildProto.LabourUnionInfoReqMemberItemResp, it =>
      this.requests.take(it.LabourUnionInfoReqMemberItems, it.total),
    );
    events.on(ConstantVals.CLUBAPPLYREQITEMCLICK, this.itemClick, this);
  }

  override start(): void {
    const { clubID, bFastJoin } = PopDataLayer.of(this, ViewConstantVals.CLUBAPPLYREQ).data;
    this._clubID = parseInt(clubID, 10);
    this.showJoinType(bFastJoin);
    this.requests.load();
  }

  /**
   * The rows go before the reply is known. If the server refuses, `optResp` loads them again.
   */
  onClickAgree(): void {
    this.itemLay.destroyAllChildren();
    void this.decide({ optrate: Verdict.ACCEPT_ALL });
  }

  onClickRefuse(): void {
    this.itemLay.destroyAllChildren();
    void this.decide({ optrate: Verdict.REFUSE_ALL });
  }

  /**
   * The wish is kept in a field because the reply tells only whether it was granted. The tag
   * 'agree' sends fastJoin 1, any other tag 0.
   */
  async onClickCheckBtn(_: unknown, tag: string): Promise<void> {
    this._checkBoxSelect = tag === 'agree';
    const asked = { fastJoin: Number(this._checkBoxSelect) };
    this.onCheckResp(
      await this.attempt(CmdCode.CHANGE_LABOUR_UNION_JOIN_TYPE, buildProto.LabourUnionChangeJoinTypeReq, asked),
    );
  }

  /**
   * `optResp` closes through here as well, so the club's record and the red points are asked for
   * anew after an answer too.
   */
  override onClickClose(): void {
    ask(CmdCode.GET_LABOUR_UNION, CmdCode.LABOUR_UNION_PAGE_RED_POINT);
    super.onClickClose();
  }

  private sendInfoReq(page: PageAsked): void {
    const asked = { ...page, LabourUnionId: this._clubID };
    this.askAndWait(CmdCode.GET_LABOUR_UNION_REQ_MEMBERS, buildProto.LabourUnionInfoMemberItemReq, asked);
  }

  /**
   * An event with an empty type or uid 0 is dropped. Of the others only 'agree' accepts; any other
   * type refuses.
   */
  private itemClick({ type, uid }: { type: string; uid: number }): void {
    if (type && uid) void this.decide({ optrate: type === 'agree' ? Verdict.ACCEPT : Verdict.REFUSE, userId: uid });
  }

  private async decide(verdict: Draft<LabourUnionApplyRefuseJoinReq>): Promise<void> {
    this.optResp(
      await this.attempt(CmdCode.LABOUR_UNION_APPLY_REFUSE, buildProto.LabourUnionApplyRefuseJoinReq, verdict),
    );
  }

  /** Without a reply the requests shown may be stale, so the view closes then too. After a refusal they all still wait. */
  private optResp(isDone: boolean | null): void {
    // The comparison has to be strict: `null` stands for a missing reply and must go on to close
    // the view, while `!isDone` would treat it as a refusal.
    if (isDone === false) return this.requests.load();
    announceMemberChange();
    this.onClickClose();
  }

  /**
   * The buttons move only on a success; after `false` or `null` they still show the join type that
   * was in force before.
   */
  private onCheckResp(isDone: boolean | null): void {
    if (isDone) this.showJoinType(this._checkBoxSelect);
  }

  private showJoinType(isFast: boolean): void {
    this.selectBtn.active = isFast;
    this.noSelectBtn.active = !isFast;
  }
}
