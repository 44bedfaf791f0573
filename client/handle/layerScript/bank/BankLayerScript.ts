/*
 * Moves beans between the player's account and the bank, and pages through the bank's records. A
 * typed amount is turned into server units, checked against the balance last received and sent;
 * the replies arrive at the listeners set up in onLoad. All of them end in showBalances, which
 * renews the fields, the shared userInfo and the labels, and tells other views by an event.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { RecordPager } from '@game/client/util/RecordPager';
import { closeViews, isOn, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { BANK_RECORDS_PATH, type BankRecord } from '@game/common/data/records';
import { buildProto, CmdCode, type BankTakeScoreResp } from '@game/common/proto';
import { bind, Button, type ClickEvent, EditBox, events, Handler, Label, Node, Prefab } from '@game/engine';
import { BankRecordScript } from './BankRecordScript';

/** As a quick amount, it stands for all that is in the bank. */
const WHOLE_BALANCE = 1;

const wholeAmountsOnly = () => `请输入整${PropmultManager.MultRate}的金额`;

/** Saves beans and takes them out. What is shown or typed is in display units, and all else in the server's. */
export class BankLayerScript extends WebsocketComponent {
  accountScoreLab = bind(Label);
  bankScoreLab = bind(Label);
  edEdit = bind(EditBox);
  bankBtn = bind(Button);
  bankRecordBtn = bind(Button);
  bankNode = bind(Node);
  bankRecordNode = bind(Node);
  recordItem = bind(Prefab);
  recordLay = bind(Node);
  noRecords = bind(Node);
  moneyOptions = bind(Node);

  private _accountScore = 0;
  private _bankScore = 0;
  /**
   * In server units, and matched by position to the children of moneyOptions, so there have to be
   * at least as many amounts as buttons.
   */
  private readonly _moneyOptionBaseScore = [10_000, 100_000, 500_000, 1_000_000];
  private readonly records = new RecordPager<BankRecord>(this, BANK_RECORDS_PATH, rows => {
    for (const row of rows)
      this.recordLay.addChild(this.recordItem.instantiate()).component(BankRecordScript).show(row);
    // Counts the rows on show and not those just loaded, so an empty later page doesn't bring up
    // the notice.
    this.noRecords.active = this.recordLay.children.length === 0;
  });

  override onLoad(): void {
    // The replies to saving and to taking name their balances alike, so one handler serves both.
    const showMove = (reply: BankTakeScoreResp) => this.showBalances(reply.SourceScore, reply.SourceInsureScore);
    this.listen(CmdCode.BANK_QUERY, buildProto.BankQueryResp, reply =>
      this.showBalances(reply.score, reply.insureScore),
    );
    this.listen(CmdCode.BANK_TAKE, buildProto.BankTakeScoreResp, showMove);
    this.listen(CmdCode.BANK_SAVE, buildProto.BankSaveScoreResp, showMove);
    this.moneyOptions.children.forEach((option, index) => {
      const base = this._moneyOptionBaseScore[index];
      option.get('label', Label).string = ` ${amountText(base)}`;
      // The method is given by name, so renaming onClickNum has to change this string too. The
      // amount goes along in display units: at a rate of 10, the first button types 100000.
      option.component(Button).clickEvents = [
        Handler.of<BankLayerScript>(this, 'onClickNum', `${base * PropmultManager.MultRate}`),
      ];
    });
  }

  override start(): void {
    this.edEdit.placeholder = wholeAmountsOnly();
    // No tap has happened yet, hence the null. This sets which page and which tab button are
    // active at the start.
    this.onClickLeftBtn(null, 'bank');
    this.onClickRefresh();
    this.bankRecordBtn.node.active = isOn(ConstantVals.feature_bank_jilu);
  }

  onClickLeftBtn(_event: ClickEvent | null, page: string): void {
    const showsRecords = page === 'record';
    // The tab button of the open page is disabled, and the other one leads away from it.
    this.bankBtn.interactable = this.bankRecordNode.active = showsRecords;
    this.bankRecordBtn.interactable = this.bankNode.active = !showsRecords;
    if (!showsRecords) return;
    // Loaded rows are appended, so the old ones have to go first. The notice stays hidden until
    // the first page has come.
    this.recordLay.destroyAllChildren();
    this.noRecords.active = false;
    this.records.loadFirst();
  }

  onClickNum(_event: ClickEvent, amount: string): void {
    // The balance is kept in server units and has to be multiplied for the box, while the other
    // amounts already are in display units. At a rate of 10, a balance of 250 types 2500.
    this.edEdit.string = Number(amount) === WHOLE_BALANCE ? `${this._bankScore * PropmultManager.MultRate}` : amount;
  }

  onClickGet(): void {
    const lTakeScore = this.typedAmount(this._bankScore, '银行余额不足,请充值!');
    // typedAmount has told the player the reason by now. An amount of 0 never gets this far, so
    // the falsy test catches refusals only.
    if (!lTakeScore) return;
    const request = { ...owner(), lTakeScore };
    void this.settle(
      this.askLoginData(CmdCode.BANK_TAKE, buildProto.BankTakeScoreResp, buildProto.BankTakeScoreReq, request),
    );
  }

  onClickGive(): void {
    const lSaveScore = this.typedAmount(this._accountScore, '你的账户幸运豆不足');
    if (!lSaveScore) return;
    const request = { ...owner(), lSaveScore };
    void this.settle(
      this.askLoginData(CmdCode.BANK_SAVE, buildProto.BankSaveScoreResp, buildProto.BankSaveScoreReq, request),
    );
  }

  onClickRefresh(): void {
    GameUtil.queryBankScore();
  }

  onClickGetMoreRecord(): void {
    this.records.loadNext();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.BANK);
  }

  /** Nothing when the amount won't do, and the player is told why. */
  private typedAmount(most: number, tooMuch: string): number | void {
    const amount = Number(this.edEdit.string) / PropmultManager.MultRate;
    // Number alone would accept "1e3" or "-100", so anything but digits is refused first. At a
    // rate of 10, "1500" gives 150 and passes, while "1505" gives 150.5 and is refused. An empty
    // box gives 0, which the next check turns down.
    if (/\D/.test(this.edEdit.string) || !Number.isInteger(amount)) return tell(wholeAmountsOnly());
    if (amount === 0) return tell('请输入正确的金额');
    return amount > most ? tell(tooMuch) : amount;
  }

  /** A move whose reply is lost may have been made all the same. */
  private async settle(move: Promise<object | null>): Promise<void> {
    // Without a reply the balances on show can't be relied on, so they are asked for again.
    if (!(await move)) this.onClickRefresh();
  }

  private showBalances(carried: number, saved: number): void {
    // The fields serve the checks of the next move and userInfo serves the rest of the client, so
    // both are set before the event goes out.
    this._accountScore = GameUtil.userInfo.lUserScore = carried;
    this._bankScore = GameUtil.userInfo.lUserInsure = saved;
    this.accountScoreLab.string = MathUtil.addComma(carried * PropmultManager.MultRate);
    this.bankScoreLab.string = MathUtil.addComma(saved * PropmultManager.MultRate);
    events.emit(ConstantVals.UPDATEUSERINFO);
  }
}

function owner() {
  return { userID: GameUtil.userInfo.dwUserID, szMachineID: `${GameUtil.userInfo.cbMoorMachine}` };
}
