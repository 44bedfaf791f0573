/*
 * Lets the player pick or type an amount of beans and donates it to the club. Amounts in the edit
 * box are in shown units, which are the server's units times the display rate, so they are divided
 * by the rate before they are sent. A successful answer lowers the shown balance, announces the
 * change and opens the thank-you view. A lost reply goes through whenGiven, which can lead to the
 * same thanks.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { whenGiven } from '@game/client/util/Components/turn/whenGiven';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DONATION, Outcome } from '@game/common/data/clubs';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, Button, EditBox, Label, Node } from '@game/engine';
import { ClubView } from '../ClubView';
import { announceMemberChange } from '../events';

/** In the server's units. The button after the last of them is for an amount of one's own. */
const PRESETS = [10_000, 50_000, 200_000, 500_000];
/**
 * Marks the button for a free amount. It differs from every preset, so it can travel through the
 * same click data.
 */
const CUSTOM = 1;
/** In shown units, whatever the display rate. */
const STEP = 1000;

/** Turns beans into contribution and club funds. */
export class ClubContributionLayerScript extends ClubView {
  btnArray = bindAll(Button);
  cntEdit = bind(EditBox);
  errorTipsLab = bind(Node);
  customLabel = bind(Label);
  tipsLabel = bind(Label);

  override onLoad(): void {
    this.btnArray.forEach((button, index) => {
      // Undefined for the button past the last preset, which therefore keeps its own label and
      // sends CUSTOM.
      const preset = PRESETS.at(index);
      if (preset) button.node.get('label', Label).string = amountText(preset);
      GameUtil.setButtonClickEvent(button, this as ClubContributionLayerScript, 'onClickBtn', `${preset ?? CUSTOM}`);
    });
    this.customLabel.string = `${amountText(DONATION.perPoint)}幸运豆=1贡献度`;
    this.tipsLabel.string = `(贡献度可在俱乐部“福利”中兑换商品,每人每天最多捐献${amountText(DONATION.most)})`;
  }

  onClickBtn(_: unknown, data: string): void {
    const amount = Number(data);
    // Locks the pressed button and frees the others, by working out each button's amount the same
    // way as onLoad did.
    this.btnArray.forEach((button, index) => (button.interactable = (PRESETS.at(index) ?? CUSTOM) !== amount));
    // At a display rate of 10 the preset 50000 is written as 500000; the free amount starts with
    // an empty box.
    this.cntEdit.string = amount === CUSTOM ? '' : `${amount * PropmultManager.MultRate}`;
  }

  onClickSure(): void {
    const [amount, rate] = [parseInt(this.cntEdit.string, 10), PropmultManager.MultRate];
    // Empty or non-numeric text parses to NaN, which fails every comparison here and so shows the
    // error. The upper limit is kept in server units and must be multiplied by the rate to be
    // compared.
    const isSound = amount % STEP === 0 && amount >= STEP && amount <= DONATION.most * rate;
    this.errorTipsLab.active = !isSound;
    if (!isSound) return;
    // Back to server units, rounded down to a whole number: 25000 shown at a rate of 10 becomes
    // 2500.
    const beans = score(Math.floor(amount / rate));
    const donation = request(
      CmdCode.LABOUR_UNION_DONATE,
      buildProto.LabourUnionSuccessOrFailResp,
      buildProto.LabourUnionDonateReq,
      { score: beans.count },
    );
    void playTurn(this, donation, {
      present: (_, { result }) => this.settle(result, amount),
      onLost: whenGiven(this, beans, () => this.thank(amount)),
      refresh: wasAnswered => wasAnswered || announceMemberChange(),
    });
  }

  private settle(result: number, amount: number): void {
    // Read before anything changes it; like amount it is in shown units, so the two can be
    // compared and subtracted directly.
    const { lUserScore } = GameUtil.userInfo;
    const why = amount > lUserScore ? '您的幸运豆不足,捐款失败' : '捐款失败';
    if (result === Outcome.REFUSED) GameUtil.offerBeans(amount / PropmultManager.MultRate, () => tell(why));
    if (result !== Outcome.DONE) return;
    // The new balance is handed over in server units: 90000 less 20000 at a rate of 10 gives 7000.
    BackpackManager.refreshHallAllScore((lUserScore - amount) / PropmultManager.MultRate);
    this.thank(amount);
  }

  private thank(amount: number): void {
    announceMemberChange();
    // The rate cancels out, so the same donation earns the same points at any display rate.
    const active = amount / (DONATION.perPoint * PropmultManager.MultRate);
    open(ViewConstantVals.CLUBCONTRIBUTIONSUCC, { score: `${amount}`, active });
    closeViews(ViewConstantVals.CLUBCONTRIBUTION);
  }
}
