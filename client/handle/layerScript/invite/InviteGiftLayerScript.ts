/*
 * Runs the invite page, where the player exchanges points for gifts, collects beans, names an
 * inviter and shares a picture with a QR code. The server's page is the one source: `showPage`
 * stores it and redraws everything from it. The exchange, collect and bind actions await their own
 * reply and ask for the page again after a success or when no reply came; a refusal only tells its
 * reason.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { SaveFileComponent } from '@game/client/util/Components/SaveFileComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { exactWan } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type PromotionPageResp } from '@game/common/proto';
import { bind, bindAll, EditBox, Label, log, Node, RichText, Sprite } from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';

/**
 * What the page's `inviter` holds while the player has none.
 */
const NO_INVITER = -1;
const CARD_FILE = 'render_to_sprite_image.png';

/** Invited friends bring points, which buy the day's gifts, and beans. Both come by mail. */
export class InviteGiftLayerScript extends WebsocketComponent {
  awardNodeArr = bindAll(Node);
  tipRich = bind(RichText);
  inviteCodeLab = bind(Label);
  invitePlayerCntLab = bind(Label);
  inviteScore = bind(Label);
  inviteBean = bind(Label);
  inviterLab = bind(Label);
  shareInviteLab = bind(Label);
  inviteNodeTotal = bind(Node);
  inviteNode = bind(Node);
  inviterEdit = bind(EditBox);
  bindInviterNode = bind(Node);
  p_shareBtn = bind(Node);
  shareNode = bind(Node);
  erweimaSp = bind(Sprite);
  getShareAwardNode = bind(Node);
  captureCamera = bind(SaveFileComponent);

  /**
   * Undefined until the first reply, so the click handlers must allow for its absence.
   */
  private page?: PromotionPageResp;

  override onLoad(): void {
    this.listen(CmdCode.PROMOTION_PAGE, buildProto.PromotionPageResp, this.showPage);
  }

  override start(): void {
    ask(CmdCode.PROMOTION_PAGE);
    // Share button and tip share one condition, so they show or hide together.
    this.p_shareBtn.active = this.tipRich.node.active = MySdk.ins.getIsQzone() || GameUtil.onGetShareOpen();
  }

  override onDestroy(): void {
    ask(CmdCode.PROMOTION_RED_POINT);
  }

  async onClickAward(_: unknown, cell: string): Promise<void> {
    // The index comes as text. Before the first page, or past the last gift, there is no gift and
    // the click ends before `getAutoBanClick` is called.
    const gift = this.page?.todayGifts[Number(cell)];
    if (!gift || this.getAutoBanClick({ banClickInterval: 0.5 })) return;
    // Marks the pressed cell and clears the others. This happens before the request, so the mark
    // stays even if the exchange is refused.
    this.awardNodeArr.forEach(
      (node, i) => (node.get('propFrame', PropFrameScript).selectSp.node.active = i === Number(cell)),
    );
    const reply = await this.askLoginData(
      CmdCode.PROMOTION_EXCHANGE,
      buildProto.PromExchangeResp,
      buildProto.PromExchangeReq,
      { itemId: gift.itemId },
    );
    // 1 is a success, 0 a refusal with the server's reason, and any other number gets the general
    // error text. Without a reply the page is asked for again, since the outcome is unknown.
    if (reply?.success === 1) this.succeed('兑换成功!请前往邮件中查看');
    else if (reply) tell(reply.success === 0 ? reply.reason : '兑换错误,请联系客服进行处理');
    else ask(CmdCode.PROMOTION_PAGE);
  }

  async onClickGetBean(): Promise<void> {
    const reply = await this.askLoginData(CmdCode.PROMOTION_EXCHANGE_GET_INCOME, buildProto.PromGetScoreResp);
    // Here a score of -1 is the refusal; there is no success flag as in the other two replies.
    if (reply?.score === -1) tell(reply.reason);
    else if (reply) this.succeed('领取成功,请去邮箱中查收');
    else ask(CmdCode.PROMOTION_PAGE);
  }

  async onClickSure(): Promise<void> {
    const code = this.inviterEdit.string;
    if (!code) return tell('邀请码不能为空!');
    const reply = await this.askLoginData(
      CmdCode.PROMOTION_BIND_INVITER,
      buildProto.PromBindInviterResp,
      buildProto.PromBindInviterReq,
      { inviterId: Number(code) },
    );
    // `||` also replaces an empty reason, so the player always gets some text.
    if (reply?.success === 1) this.succeed('邀请码绑定成功');
    else if (reply) tell(reply.reason || '绑定失败，请稍后再试');
    else ask(CmdCode.PROMOTION_PAGE);
  }

  onClickRule(): void {
    if (this.page?.inviteDesc) open(ViewConstantVals.INVITEGIFTRULE, { ruleStr: this.page.inviteDesc });
  }

  onClickLook(): void {
    open(ViewConstantVals.INVITEGIFTDETAIL);
  }

  onClickLookInviter(): void {
    // The inviter's number serves as both id and code.
    const code = `${this.page?.inviter}`;
    open(ViewConstantVals.INVITEGIFTINVITERDETAIL, { name: this.page?.inviterName ?? '', id: code, code });
  }

  onClickShare(): void {
    // Qzone shares through its own SDK call. Elsewhere the share panel opens, and
    // `onClickShareGetAward` goes on from there.
    if (MySdk.ins.getIsQzone()) MySdk.ins.qzoneShare(result => log.info('分享结果:', result));
    else this.shareNode.active = this.getShareAwardNode.active = true;
  }

  async onClickShareGetAward(): Promise<void> {
    // Hidden before the picture is taken, so that it can't appear in it. `onClickShare` shows it
    // again the next time.
    this.getShareAwardNode.active = false;
    const path = await this.captureCamera.startSaveFile(CARD_FILE);
    // Without a saved file there is nothing to share, but the panel closes either way.
    if (path) MySdk.ins.getThirdshare('', path, '', '', '', 1, 'yaoqinghaoli');
    this.onClickCloseShare();
  }

  onClickCloseShare(): void {
    this.shareNode.active = false;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private succeed(news: string): void {
    tell(news);
    ask(CmdCode.PROMOTION_PAGE);
  }

  private showPage(page: PromotionPageResp): void {
    this.page = page;
    this.awardNodeArr.forEach((cell, index) => {
      const gift = page.todayGifts[index];
      // Cells without a gift are hidden: with three gifts, the cell at index 3 and those after it.
      // A later page with more gifts shows them again.
      cell.active = gift !== undefined;
      if (!gift) return;
      // `Object.assign` returns the frame script itself, so `bClick` is already false when
      // `onSetProp` runs.
      Object.assign(cell.get('propFrame', PropFrameScript), { bClick: false }).onSetProp(gift.itemId, 0);
      cell.get('iconName', Label).string = BackpackManager.getItemInfoForID(gift.itemId).sName;
      cell.get('iconScore', Label).string = `积分: ${exactWan(gift.needPoints)}`;
    });
    this.inviteCodeLab.string = this.shareInviteLab.string = `${page.myCode}`;
    this.tipRich.string = GameUtil.onGetRichText(page.giftTips);
    this.invitePlayerCntLab.string = `${page.inviteCount}人`;
    this.inviteScore.string = `${page.points}分`;
    // Beans are scaled by MultRate for display, while the points above are shown as they come.
    this.inviteBean.string = `${page.score * PropmultManager.MultRate}`;
    // The level limit is inclusive: with a limit of 10, a player of level 10 still sees this part
    // and one of level 11 doesn't.
    this.inviteNodeTotal.active = GameUtil.userInfo.level <= page.maxBeBindLevel;
    // This node and the next one exclude each other: one is for a player without an inviter, the
    // other for a player who has one.
    this.inviteNode.active = page.inviter === NO_INVITER;
    this.bindInviterNode.active = page.inviter !== NO_INVITER;
    this.inviterLab.string = `${page.inviter}`;
    // The area is 1 on server 'A' and 2 on any other, so code 123 on 'A' gives uid=123&area=1.
    const query = `uid=${page.myCode}&area=${ConstantVals.SERVERDES === 'A' ? 1 : 2}`;
    const address = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/Generalize/getQrcode?${query}`;
    // Not awaited: the rest of the page is already set, and the QR code appears once it has
    // loaded.
    void this.loadSpriteFrame(address, this.erweimaSp);
  }
}
