/*
 * Runs the pass page of event 446 along with the page of packs that unlock it. One handler serves
 * three buttons: to the tasks, to the unlock view, or to a claim of all that is due. The level
 * labels follow from the pass data, and the unlock button follows from the packs.
 */
import { PackState } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmTokenLibao, type CmTxz2Info } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { CellPassPage } from '../kit/TokenPassPage';
import { Activity446Config, Activity446SubMsgMap, Activity446ViewEnum, HUB_PAGES } from './Activity446Data';
import { nullOption, NullOption } from './options';

/**
 * Strings, because clickBtnCb compares them strictly with the text that a button passes; a number
 * would match nothing.
 */
export const TokenButton = { TASKS: '1', UNLOCK: '2', CLAIM: '3' };

export class Activity446Token extends CellPassPage {
  nextLv = bind(Label);
  oneKeyRp = bind(Node);
  unlockBtn = bind(Node);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.ZHANLING];
  protected unlockView = Activity446Config.SubView.TOKEN_GIFT;
  protected override packPage = { cmdCode: CmdCode.KHZNQ_TOKEN_LIBAO, resp: buildProto.CmTokenLibaoPage };
  protected override afterTurn = [...HUB_PAGES, CmdCode.KHZNQ_TOKEN_PAGE];

  clickBtnCb(_event: unknown, button: string): void {
    if (button === TokenButton.TASKS) events.emit(Activity446Config.Event.CHANGE_VIEW, Activity446ViewEnum.TASK);
    if (button === TokenButton.UNLOCK) this.openUnlockView();
    if (button === TokenButton.CLAIM) this.onGetAll();
  }

  protected get dueMark() {
    return this.oneKeyRp;
  }

  protected claimAll() {
    return nullOption(NullOption.CLAIM_PASS);
  }

  /** The packs hold the event's prop, whose count the hub shows. */
  protected override initView(data: CmTxz2Info): void {
    super.initView(data);
    this.curLv.string = `LV${data.curLevel}`;
    // The next level stops at the number of rows: with 30 rows, level 29 gives LV30, and level 30
    // gives LV30 again.
    this.nextLv.string = `LV${Math.min(data.curLevel + 1, this.rows.length)}`;
  }

  protected override initGiftInfo(packs: readonly CmTokenLibao[]): void {
    // One of the first two packs on sale is enough to show the button. Later packs do not count,
    // and an empty list hides it.
    this.unlockBtn.active = packs.slice(0, 2).some(({ state }) => state === PackState.ON_SALE);
  }
}
