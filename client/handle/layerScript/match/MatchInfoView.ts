/*
 * Shows one match and keeps it fresh by asking the server for its detail at a fixed interval. Each
 * reply passes through show, which stores the detail, fills the labels and picks one of the enrol,
 * cancel and start buttons. The clicks work from that stored detail, and most of them hand their
 * part to another view: the fee, the cancellation, the awards, the rules or the tips. Replies to
 * enrolling and cancelling come back to the listeners here, also when the cancel request was sent
 * by the view on top.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, bindAll, Button, Label } from '@game/engine';

const REFRESH_SECONDS = 1.5;

/** One match: its terms, and the button that fits the player's enrolment. */
export class MatchInfoView extends WebsocketComponent {
  p_title = bind(Label);
  p_people = bind(Label);
  p_award = bind(Label);
  p_need1 = bind(Label);
  p_need2 = bind(Label);
  p_enrollPeople = bind(Label);
  p_enroll = bind(Button);
  p_cancel = bind(Button);
  p_start = bind(Button);
  p_startBtn = bindAll(Button);
  p_toggleAward = bind(Button);
  p_toggleRule = bind(Button);

  /**
   * Undefined until the first reply. Enrolling, cancelling and the award table do nothing before
   * then, while rules and tips open with an empty text.
   */
  private detail?: Proto.LoginServerMatchTypeDetailResp;

  private get request(): Proto.LoginServerMatchOperationReq {
    // The popup's data spells the field classifType, the request classifyType.
    const { classifType, type } = PopDataLayer.of(this, Views.MATCHINFOVIEW).data;
    return { classifyType: classifType, type };
  }

  override onLoad(): void {
    this.listen(CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL, buildProto.LoginServerMatchTypeDetailResp, this.show);
    this.listen(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationResp, this.onEnrolled);
    this.listen(CmdCode.LOGINSERVER_MATCH_CANCEL, buildProto.LoginServerMatchOperationResp, ({ result }) => {
      if (result !== 1) return;
      // Shown at once, without waiting for the next detail.
      this.showButton(this.p_enroll);
      // Zero means not enrolled, so enrollClick lets the player enrol again straight away. A copy
      // is changed because globalDataInfo.matchData may hold the same object.
      if (this.detail) this.detail = { ...this.detail, baoMingTypeId: 0 };
    });
    this.askForDetail();
    // Until a detail tells the player's enrolment, only the enrol button is offered.
    this.showButton(this.p_enroll);
    this.schedule(this.askForDetail, REFRESH_SECONDS);
  }

  enrollClick(): void {
    if (!this.detail) return;
    // Any enrolment blocks another, also one for a different type, for which show still offers the
    // enrol button.
    if (this.detail.baoMingTypeId !== 0) return tell('同类型的游戏只能报名一次！');
    // The fee is taken from the labels as they stand, so it reads the same as on this view.
    open(Views.MATCHENROLLTIPSVIEW, {
      callback: () => this.send(CmdCode.LOGINSERVER_MATCH_BAO_MING),
      content: this.p_title.string,
      need: `${this.p_need1.string} ${this.p_need2.string}`,
    });
  }

  cancelClick(): void {
    // Encoded here because the confirming view sends the bytes as they are and knows nothing of
    // the message type.
    const req = buildProto.LoginServerMatchOperationReq.encode(this.request);
    if (this.detail) open(Views.MATCHCANELTIPS, { req, info: this.detail });
  }

  startClick(): void {
    // Replaces whatever show left in place with ??=, since the scoring board and the certificate
    // read the name and the headcount from here.
    GameUtil.globalDataInfo.matchData = this.detail ?? null;
    LoginManger.sendGameLgin(GameUtil.globalDataInfo.enrollServerId, ConstantVals.GAME_TYPE_MATCH);
  }

  awardClick(): void {
    if (!this.detail) return;
    this.choose(this.p_toggleAward);
    open(Views.MATCHIFNOAWARDVIEW, this.detail.prizes);
  }

  ruleClick(): void {
    this.choose(this.p_toggleRule);
    open(Views.MATCHIFNORULEVIEW, this.detail?.ruleDesp ?? '');
  }

  tipsClick(): void {
    open(Views.MATCHIFNOTIPSVIEW, this.detail?.tips ?? '');
  }

  closeClick(): void {
    closeViews(Views.MATCHINFOVIEW);
  }

  private send(cmd: number): void {
    this.sendLoginMsg(cmd, buildProto.LoginServerMatchOperationReq, this.request);
  }

  private askForDetail(): void {
    this.send(CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL);
  }

  private show(detail: Proto.LoginServerMatchTypeDetailResp): void {
    const { currentPersonCount, personCountToBegin, baoMingTypeId, time } = detail;
    const isFull = currentPersonCount === personCountToBegin;
    // The fee has one or two parts with a space between: "A B" fills both labels, while "A" leaves
    // the second empty and hidden.
    const [fee, secondFee = ''] = detail.consume.split(' ');
    this.detail = detail;
    // Keeps a match that is already there, so looking at another one doesn't replace it.
    GameUtil.globalDataInfo.matchData ??= detail;
    this.p_title.string = detail.name;
    // A full table that the player isn't enrolled for counts as a new one: 6 of 6 reads 0/6 to
    // him, but 6/6 to an enrolled player.
    this.p_enrollPeople.string = `${isFull && baoMingTypeId === 0 ? 0 : currentPersonCount}/${personCountToBegin}`;
    this.p_award.string = detail.desc;
    this.p_need1.string = fee;
    this.p_need2.string = secondFee;
    this.p_need2.node.active = secondFee !== '';
    // Without a time of its own, the match starts as soon as enough players have enrolled.
    this.p_people.string = time === '' || time === '0' ? `满${personCountToBegin}人开赛` : time;
    // Only an enrolment for this very type gives the other buttons: start once the table is full,
    // cancel until then.
    if (baoMingTypeId !== this.request.type) this.showButton(this.p_enroll);
    else this.showButton(isFull ? this.p_start : this.p_cancel);
  }

  /**
   * The button isn't changed here; the next detail does that, at most one refresh interval and a
   * reply later. The score is refreshed and the confirming view closed on any result, the notice
   * comes on success only.
   */
  private onEnrolled({ result, score }: Proto.LoginServerMatchOperationResp): void {
    if (result === 1) void ResourceLoadUtil.openTips({ str: '报名成功！请注意开赛提醒！', time: 2 });
    BackpackManager.refreshHallAllScore(score);
    closeViews(Views.MATCHENROLLTIPSVIEW);
  }

  private showButton(shown: Button): void {
    // Compares by identity, so exactly the given button is left active among the bound ones.
    for (const button of this.p_startBtn) button.node.active = button === shown;
  }

  private choose(chosen: Button): void {
    for (const toggle of [this.p_toggleAward, this.p_toggleRule]) {
      toggle.node.get('select').active = toggle === chosen;
      toggle.node.get('normal').active = toggle !== chosen;
    }
  }
}
