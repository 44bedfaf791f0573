/*
 * Shows the offer passed as view data, lets the player choose a count and a wish, and answers with
 * the offer's rule id and the two indexes. `showOffer` fills the view, `onClickCnt` and
 * `clickTips` keep the choice, and `answer` sends it. Sending and giving up both close the view.
 * The refusal of further offers is separate and waits for `onDestroy`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GameServerRedPackRuleResp } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, Prefab } from '@game/engine';
import { SendRPTipsLabScript } from './SendRPTipsLabScript';

/** Offers a lucky bag to send to the other players. Left alone, it sends the bag by itself. */
export class SendRedPacketLayerScript extends WebsocketComponent {
  scoreLab = bind(Label);
  diamondLab = bind(Label);
  /** Each has a "label". The chosen one is not interactable. */
  cntBtns = bindAll(Button);
  tipsLab = bind(Label);
  tipsList = bind(Node);
  tipsLay = bind(Node);
  tipsPre = bind(Prefab);
  timeLab = bind(Label);
  /** While `onBtn` shows, the player wants no more offers. */
  onBtn = bind(Node);
  offBtn = bind(Node);
  backTipNode = bind(Node);

  private ruleId = 0;
  private countIndex = 0;
  private blessingWordsIndex = 0;

  override start(): void {
    const offer = PopDataLayer.of(this, ViewConstantVals.GAMESENDREDPACKET).data;
    if (!offer) {
      tell('数据错误');
      return this.onClickClose();
    }
    events.on(ConstantVals.CLICKSENDRPTIPS, this.clickTips, this);
    this.showOffer(offer);
    countDown(this, {
      from: offer.timeOut,
      show: left => (this.timeLab.string = `${left}s 后自动发送`),
      // The countdown runs on while the question whether to give up is open; 'false' skips that
      // question and sends the current choice.
      onEnd: () => this.onClickSend(null, 'false'),
    });
  }

  override onDestroy(): void {
    // Sent here and not at the press, so only the last position of the switch counts, and leaving
    // by the back key counts as well.
    if (this.onBtn.active) this.refuseOffers();
    GameUtil.setPopViewListUnLock();
  }

  onClickCnt(_event: unknown, index: string): void {
    this.countIndex = Number(index);
    this.cntBtns.forEach((button, place) => (button.interactable = place !== this.countIndex));
  }

  onClickMoreTips(): void {
    this.tipsList.active = !this.tipsList.active;
  }

  onClickOfforOn(_event: unknown, pressed: string): void {
    // Pressing 'off' shows `onBtn` and the reverse, so the visible button is the one that would
    // undo the choice.
    this.onBtn.active = pressed === 'off';
    this.offBtn.active = pressed !== 'off';
  }

  onClickSend(_event: unknown, giveUp: string): void {
    // 'true' only asks for confirmation; the answer goes out from `onClickBackTipSure`.
    if (giveUp === 'true') {
      this.backTipNode.active = true;
      return;
    }
    this.answer(false, this.blessingWordsIndex);
    tell('发送成功');
    this.onClickClose();
  }

  onClickBackTipSure(): void {
    this.answer(true, 0);
    // A player who gives the bag up is offered the next one, even if he has chosen to get no more offers.
    this.onClickOfforOn(null, 'on');
    this.onClickClose();
  }

  onClickBackTipCancle(): void {
    this.backTipNode.active = false;
  }

  onCloseClick(): void {
    this.onClickClose();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.GAMESENDREDPACKET);
  }

  private refuseOffers(): void {
    // In a room the refusal goes over the game connection, in the hall over the login one. The
    // answer to the offer takes the login connection in both places.
    if (isInRoom()) this.sendGameMsg(CmdCode.DISABLE_CHARGE_RED_PACK);
    else this.sendLoginMsg(CmdCode.DISABLE_CHARGE_RED_PACK);
  }

  private showOffer({ ruleId, toolItem, count, blessingWords }: GameServerRedPackRuleResp): void {
    // A tool that the offer doesn't list is shown as 0.
    const countOf = (propId: number) => `${toolItem.find(({ id }) => id === propId)?.count ?? 0}`;
    this.ruleId = ruleId;
    this.scoreLab.string = countOf(ConstantVals.PROPDATA_LUCKYSCORE);
    this.diamondLab.string = countOf(ConstantVals.PROPDATA_DIMAONDID);
    this.cntBtns.forEach(({ node }, index) => {
      // With two counts on offer, the buttons from the third on are hidden and their labels
      // emptied.
      node.active = index < count.length;
      node.get('label', Label).string = `${count[index] ?? ''}`;
    });
    // The first count and the first wish are chosen beforehand, so a bag that sends itself has
    // both indexes set.
    this.onClickCnt(null, '0');
    this.clickTips({ str: blessingWords[0] ?? '', index: 0 });
    blessingWords.forEach((wish, index) => {
      const row = this.tipsLay.addChild(this.tipsPre.instantiate()).component(SendRPTipsLabScript);
      row.lab.string = wish;
      row.index = index;
    });
  }

  private clickTips({ str, index }: { str: string; index: number }): void {
    this.tipsList.active = false;
    this.tipsLab.string = str;
    this.blessingWordsIndex = index;
  }

  private answer(giveUp: boolean, blessingWordsIndex: number): void {
    const { ruleId, countIndex } = this;
    const body = { giveUp, ruleId, countIndex, blessingWordsIndex };
    this.sendLoginMsg(CmdCode.GAME_SERVER_SEND_RED_PACK, buildProto.GameServerSendRedPackRuleReq, body);
  }
}
