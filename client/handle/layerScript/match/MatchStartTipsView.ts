/*
 * Calls the player to a match that is about to begin, and counts down the time he has to join. The
 * call isn't taken at its word: the view asks for the match's detail on opening and again on a
 * press, and each fitting reply either confirms the enrolment or closes the view. Entering the
 * room happens only in such a reply, after a press. The view also closes when the time runs out or
 * the enrolment is cancelled.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { splitDuration } from '@game/client/util/math/time';
import { closeViews, open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, Button, Label } from '@game/engine';

const Request = buildProto.LoginServerMatchOperationReq;

/** Calls an enrolled player to his match. */
export class MatchStartTipsView extends WebsocketComponent {
  p_content = bind(Label);
  p_time = bind(Label);
  joinGameBtn = bind(Button);

  private readonly watch = new Stopwatch();
  private secondsLeft = 0;
  /**
   * Set by a press and taken back by the first reply that confirms the enrolment.
   */
  private isEntering = false;

  private get match(): Proto.LoginServerMatchBeginResp {
    return PopDataLayer.of(this, Views.MATCHSTARTTIPSVIEW).data;
  }

  private get request(): Proto.LoginServerMatchOperationReq {
    // The call names the type matchType, the request just type.
    const { classifyType, matchType: type } = this.match;
    return { classifyType, type };
  }

  override onLoad(): void {
    this.listen(CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL, buildProto.LoginServerMatchTypeDetailResp, detail => {
      // A detail view beneath goes on asking, perhaps for another match.
      if (detail.name !== this.match.name) return;
      // The call may have lain unread while the phone slept, until the match was over.
      if (detail.baoMingTypeId === this.match.matchType) this.enter(detail);
      else this.closeClick();
    });
    // Asked after the listener above is in place, so the reply can't be missed.
    this.askForDetail();
    this.listen(CmdCode.LOGINSERVER_MATCH_CANCEL, null, this.closeClick);
    this.p_content.string = this.match.name;
    // The message counts in milliseconds: 150000 gives 150 seconds.
    this.secondsLeft = this.match.millionSencondsToEnd / 1000;
    // Has to run before the first tick, which subtracts the time since this moment.
    this.watch.restart();
    this.tick();
    this.schedule(this.tick, 1);
    MusicManger.playEffectAt('fish/match/whistle');
  }

  startClick(): void {
    void GameUtil.onDealBtnStatus(this.joinGameBtn, 1000);
    // The press only notes the wish and asks again, so the player enters with a fresh detail, or
    // sees the view close if he is no longer enrolled.
    this.isEntering = true;
    this.askForDetail();
  }

  /** Once the match has begun, the player's fee is lost. */
  enrollCancelClick(): void {
    // The confirming view needs no more than the name from info, so the call itself will do in
    // place of a detail.
    open(Views.MATCHCANELTIPS, { req: Request.encode(this.request), info: this.match });
  }

  closeClick(): void {
    closeViews(Views.MATCHSTARTTIPSVIEW);
  }

  private askForDetail(): void {
    this.sendLoginMsg(CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL, Request, this.request);
  }

  /** Once for each press: later replies must not end the stay that has just begun. */
  private enter(detail: Proto.LoginServerMatchTypeDetailResp): void {
    if (!this.isEntering) return;
    this.isEntering = false;
    // Must be in place before the room opens, where the scoring board reads the headcount from it
    // and the certificate the name.
    GameUtil.globalDataInfo.matchData = detail;
    LoginManger.sendGameLgin(this.match.serverId, ConstantVals.GAME_TYPE_MATCH);
  }

  private tick(): void {
    // Subtracts the time that has really passed and not a fixed second, so ticks that come late or
    // fail to come don't stretch the countdown.
    this.secondsLeft -= this.watch.lap();
    if (this.secondsLeft < 0) return this.closeClick();
    const { d, h, m, s } = splitDuration(Math.floor(this.secondsLeft));
    // Days are folded into hours: one day and two hours read 26小时. Hours are left out at zero,
    // minutes and seconds are not, so 150 seconds read 2分30秒.
    const hours = 24 * d + h;
    this.p_time.string = `比赛将在 ${hours > 0 ? `${hours}小时` : ''}${m}分${s}秒 后结束`;
  }
}
