/*
 * Lets the player choose an amount with a slider and donate it to a camp. The slider's share is
 * turned into a whole amount of merit, from which the shown reward follows. After a donation the
 * maximum shrinks to what is left, and the slider is set anew against it. If the reply is lost,
 * the remainder is taken from the server's main page instead.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Slider } from '@game/engine';
import { campName } from './meritStandings';
import { SeasonOneActEnum, SeasonOneEvent } from './SeasonOneData';

export const DonationButton = { MAXIMUM: '1', CLOSE: '2', DONATE: '3' };

/**
 * Makes up for binary fractions before rounding down: 29 of 100 is the share 0.29, and 0.29 * 100
 * gives 28.999999999999996, which would become 28.
 */
const ROUNDING = 1e-6;

/** The merit war takes the place of the adventure, so it settles that tab's red point with its own. */
const DOTS = [SeasonOneActEnum.SEASON_SGQY, SeasonOneActEnum.SEASON_ZHSG];

/** Gives a camp as much merit as the slider says. */
export class Season4SendGx extends WebsocketComponent {
  campNode = bind(Node);
  award = bind(AwardIconComponent);
  countSlider = bind(Slider);
  curCount = bind(Label);
  totalCount = bind(Label);

  private _maxCount = 1;
  private _camp = 1;
  /** The beans that the camp pays for one merit. */
  private _dhMult = 1;
  private _curCount = 0;

  set TotalCount(merit: number) {
    this.totalCount.string = String(merit);
  }

  set CurCount(merit: number) {
    this._curCount = merit;
    this.curCount.string = String(merit);
  }

  override onLoad(): void {
    const {
      camp = 1,
      maxGongXun = 1,
      duihuan = 1,
    } = PopDataLayer.of(this, ViewConstantVals.SEASON_4_SENDGX).data ?? {};
    // The maximum and the rate must be in place before setProgress, which multiplies by both. The
    // defaults apply to values left out; a maximum of 0 stays 0, and every share of it is 0.
    [this._camp, this._maxCount, this._dhMult] = [camp, maxGongXun, duihuan];
    this.initView(camp, maxGongXun);
    this.setProgress(0);
  }

  setProgress(share: number): void {
    this.countSlider.progress = share;
    // A share that was made from a whole count must give it back.
    this.CurCount = Math.floor(share * this._maxCount + ROUNDING);
    // Reads the amount that CurCount has just stored, so it must come after it. With a maximum of
    // 50 and a rate of 10, the share 0.5 gives 25 merit and shows 250.
    this.award.setIcon(ConstantVals.PROPDATA_LUCKYSCORE, this._dhMult * this._curCount);
  }

  initView(camp: number, max: number): void {
    showOnly(this.campNode, campName(camp));
    this.TotalCount = max;
  }

  clickSliderCb({ progress }: Slider): void {
    this.setProgress(progress);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === DonationButton.MAXIMUM) this.setProgress(1);
    if (button === DonationButton.CLOSE) PopDataLayer.of(this).close();
    if (button === DonationButton.DONATE) void this.donate();
  }

  private async donate(): Promise<void> {
    // Both are copied because the slider may move while the turn runs; the remainder must be
    // counted from what was sent.
    const [camp, score] = [this._camp, this._curCount];
    if (score < 1) return void ResourceLoadUtil.openTips({ str: '捐献功勋数量不足' });
    const donation = request(
      CmdCode.SEASON_ZHSG_DONATION,
      buildProto.SeasonZhsgDonationRes,
      buildProto.SeasonZhsgDonationReq,
      { camp, score },
      { awardsOf: ({ awards }) => (awards ? [awards] : []) },
    );
    const reply = await playTurn(this, donation, { refresh: wasAnswered => this.refreshPage(wasAnswered) });
    // Donating 30 of 100 leaves 70 as the new maximum.
    if (reply) this.showRemainder(this._maxCount - score);
  }

  /** The tab below refreshes itself from the answer. This view needs it only after a lost reply. */
  private refreshPage(wasAnswered: boolean): void {
    // The listener is set before the request below, and it hears one page only.
    if (!wasAnswered)
      this.once(CmdCode.SEASON_ZHSG_MAIN_PAGE, buildProto.SeasonZhsgMainPage, page =>
        this.showRemainder(page.myGongxun),
      );
    this.sendLoginMsg(CmdCode.SEASON_ZHSG_MAIN_PAGE);
  }

  private showRemainder(merit: number): void {
    this._maxCount = Math.max(0, merit);
    if (this._maxCount === 0)
      for (const type of DOTS) events.emit(SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE, { type, state: false });
    this.initView(this._camp, this._maxCount);
    // With 70 left, a chosen 30 is kept as the share 30/70; with 20 left, a chosen 80 no longer
    // fits and the slider returns to 0. The test for more than 0 also prevents a division by zero.
    const stillCovers = this._maxCount > 0 && this._maxCount >= this._curCount;
    this.setProgress(stillCovers ? this._curCount / this._maxCount : 0);
  }
}
