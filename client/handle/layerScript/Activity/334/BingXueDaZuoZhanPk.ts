/*
 * Fills the popup of a pending challenge. One layout serves both sides: the data handed to the
 * layer says whether the player is the challenger, and that picks the visible node and the
 * wording. Either button sends one answer and closes the layer. When the layer is destroyed, it
 * asks for the battle page again, whether or not an answer was given.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Answer } from '@game/common/data/activity334';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, escapeMarkup, Label, Node, RichText, Sprite } from '@game/engine';
import { BingXueViewConstantVals } from './BingXueConstanVals';

/** The challenge to a snowman contest, as either side sees it. */
export class BingXueDaZuoZhanPk extends WebsocketComponent {
  p_pkHeadL = bind(Sprite);
  p_pkHeadR = bind(Sprite);
  p_pkNameL = bind(Label);
  p_pkNameR = bind(Label);
  p_pkNameRich = bind(RichText);
  p_pkAwardRich = bind(RichText);
  p_challengerNode = bind(Node);
  p_challengedNode = bind(Node);

  override onLoad(): void {
    const { challenger, resp } = PopDataLayer.of(this, BingXueViewConstantVals.PKLayer).data;
    // The plain label takes this name as it is, but the rich texts need the escaped form: a tag
    // inside a name would otherwise be read as markup.
    const name = withoutMarks(resp.hisName);
    const rival = `<color=#ffea00>${escapeMarkup(name)}</color>`;
    // Only whole hours are shown: 150 minutes give 2, and anything under 60 gives 0.
    const hours = Math.floor(resp.pkMinutes / 60);
    GameUtil.newLoadHead(this, this.p_pkHeadL);
    GameUtil.newLoadHead(this, this.p_pkHeadR, resp.hisAvatar);
    this.p_pkNameL.string = GameUtil.userInfo.szNickName;
    this.p_pkNameR.string = name;
    this.p_challengerNode.active = challenger;
    this.p_challengedNode.active = !challenger;
    this.p_pkNameRich.string = challenger ? `您已向${rival}发起雪人培养挑战` : `${rival}向您发起雪人培养挑战`;
    this.p_pkAwardRich.string = `<color=#ff6600>${hours}</color>个小时内获胜者可得<color=#ff6600>${resp.winSnowBall}个雪球</color>`;
  }

  override onDestroy(): void {
    this.sendLoginMsg(CmdCode.BING_XUE_BATTLE_PAGE);
  }

  onClickStart(): void {
    this.answer(Answer.ACCEPT);
  }

  onClickCancel(): void {
    this.answer(Answer.REFUSE);
  }

  private answer(accept: number): void {
    // While the click ban holds, nothing is sent and the layer stays open, so a double click
    // cannot answer twice.
    if (this.getAutoBanClick({ banClickInterval: 1 })) return;
    // Sent before closing, so that the page request from onDestroy follows the answer and does not
    // overtake it.
    this.sendLoginMsg(CmdCode.BING_XUE_PK_BEGIN, buildProto.BingXueBattleBeginReq, { accept });
    PopDataLayer.of(this).close();
  }
}
