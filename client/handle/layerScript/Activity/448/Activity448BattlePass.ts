/*
 * Shows the battle pass of activity 448, whose levels have one more line than the shared page
 * gives and whose packs come in a reply of their own. Page data and packs may arrive in either
 * order, so `initView` and `initGiftInfo` both end in `refreshLbGift`, which joins what is there.
 * After a turn the packs, the pass and the main page are asked for again.
 */
import { BATTLEPASSENUM, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  type Award,
  buildProto,
  CmdCode,
  type CmTokenLibao,
  type CmTxz2Info,
  type CmTxzLevel,
} from '@game/common/proto';
import { bindAll, type ClickEvent, events, Node } from '@game/engine';
import { LinePassPage } from '../kit/LinePassPage';
import { PassLineCell } from '../kit/rows/PassLineCell';
import { Activity448Config, Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';
import { Claim, commonAward } from './commonAward';

export class Activity448BattlePass extends LinePassPage {
  /** A `BuyBtn` for each paid line. */
  buyBtns = bindAll(Node);

  protected page = Activity448SubMsgMap[Activity448ViewEnum.BATTLEPASS];
  protected unlockView = Activity448Config.SubView.BATTLEPASSGIFT;
  protected tipsView = Activity448Config.SubView.TIPS;
  protected override packPage = { cmdCode: CmdCode.HZYYH_TOKEN_LIBAO, resp: buildProto.CmTokenLibaoPage };
  protected override afterTurn = [CmdCode.HZYYH_TOKEN_LIBAO, CmdCode.HZYYH_TOKEN_PAGE, CmdCode.HZYYH_MAIN_PAGE];

  private _libaoData: readonly CmTokenLibao[] = [];

  override onLoad(): void {
    super.onLoad();
    this.askForPacks();
  }

  onAdd(): void {
    events.emit(Activity448Config.CHANGE_VIEW, Activity448ViewEnum.TASK);
  }

  /**
   * A target outside a `PassLineCell` has no state and so claims as well.
   */
  onItemBtnClick({ target }: ClickEvent): void {
    if (target.getComponentInParents(PassLineCell)?.state === BATTLEPASSENUM.CAN_LOCK) this.onBuy();
    else this.onGetAll();
  }

  protected claimAll() {
    return commonAward(Claim.PASS);
  }

  protected override titleOf(level: number, isPreview: boolean) {
    return `${level}${isPreview ? '级可领取' : '级'}`;
  }

  protected override linesOf(level: CmTxzLevel): [number, readonly Award[]][] {
    // `slice(1, 2)` gives the second award as a list of one, or an empty list where there is none.
    return [...super.linesOf(level), [level.lb2state, level.lb2awards.slice(1, 2)]];
  }

  protected override initView(data: CmTxz2Info): void {
    super.initView(data);
    this.refreshLbGift();
  }

  protected override initGiftInfo(packs: readonly CmTokenLibao[]): void {
    this._libaoData = packs;
    this.refreshLbGift();
  }

  private refreshLbGift(): void {
    const states = [this.data?.lb1State, this.data?.lb2State];
    this.buyBtns.forEach((button, line) => {
      // A state that hasn't come yet counts as 0, not bought, so the button shows; it is set up
      // only once its pack is known.
      const [currentBuyCnt = 0, entry] = [states[line], this._libaoData.at(line)];
      button.active = currentBuyCnt === 0;
      if (entry)
        GameUtil.setBuyPackgeGiftBtnB(button, String(entry.libaoId), {
          currentBuyCnt,
          maxBuyCnt: 1,
          img: SPECIALSHOPICONPATH.activity448,
        });
    });
  }
}
