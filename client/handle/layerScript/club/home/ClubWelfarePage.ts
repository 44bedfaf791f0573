/*
 * Shows a row for each club offer and leads from a row to its popup or game room. The rows emit
 * events for a click on their background or button; select handles the first by marking the row
 * and showing its tips, follow the second by opening the target. Each page reply rebuilds the
 * rows, restores the mark and notes the boss row's summon state and prices. follow and offerSummon
 * later rely on that noted state. The popup for the boss hour answers with an event of its own, on
 * which callBoss sends the summon.
 */
import { rowsIn } from '@game/client/util/pure/nodes';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Outcome, SUMMONS_USED_UP, WelfareStatus } from '@game/common/data/clubs';
import { buildProto, CmdCode, type LabourUnionWelfareItem, type LabourUnionWelfareResp } from '@game/common/proto';
import { bind, events, Label, Node, Prefab, RichText } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow } from '../lists';
import { SUMMON_LIMIT_TIP } from '../texts';
import { isFisheryClosed } from './fisherySwitch';
import { WelfareItemScript } from './WelfareItemScript';

/** The main view's page of all that a club offers, and the way into each. */
export class ClubWelfarePage extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  leftTipsNode = bind(Node);
  leftTipsTitle = bind(Label);
  leftTipsContent = bind(RichText);
  rightTipsNode = bind(Node);
  rightTipsTitle = bind(Label);
  rightTipsContent = bind(RichText);

  /**
   * The kind of the marked row, or an empty string for none. It outlives the rows, which are
   * replaced with each page reply.
   */
  private _strWelfareItemSelect = '';
  /** The boss row offers a summon, and the week's are used up. */
  private _isCallBoss = false;
  private _isCallBossLimit = false;
  private _expendScoreCount = 0;
  private _expendCrystalCount = 0;

  private get rows(): WelfareItemScript[] {
    return rowsIn(this.itemLay, WelfareItemScript);
  }

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_WELFARE_PAGE, buildProto.LabourUnionWelfareResp, this.showRows);
    events.on(ConstantVals.WELFAREITEMBGCLICK, this.select, this);
    events.on(ConstantVals.WELFAREITEMBTNCLICK, this.follow, this);
    events.on(ConstantVals.CALL_CLUB_BOSS, this.callBoss, this);
  }

  enter(): void {
    this.askAndWait(CmdCode.LABOUR_UNION_WELFARE_PAGE);
  }

  /**
   * Clears the stored kind as well as the marks, or the next page reply would mark the row again.
   */
  hideTips(): void {
    this._strWelfareItemSelect = '';
    this.leftTipsNode.active = this.rightTipsNode.active = false;
    for (const row of this.rows) row.selectSp.active = false;
  }

  private showRows({ welfareList }: LabourUnionWelfareResp): void {
    this.itemLay.destroyAllChildren();
    for (const entry of welfareList) {
      // A channel without a fishery gets no row for it.
      if (entry.itemNameEn === 'fishing' && isFisheryClosed()) continue;
      const row = addRow(this.itemLay, this.itemPre, WelfareItemScript);
      row.show(entry);
      // The new rows start without knowledge of the selection, so the mark is carried over by
      // kind.
      row.selectSp.active = row.itemType === this._strWelfareItemSelect;
      if (entry.itemNameEn === 'boss') this.noteSummon(entry);
    }
  }

  private noteSummon({ status, bossInfo }: LabourUnionWelfareItem): void {
    // Set before the check for bossInfo, because the button's meaning depends on the status alone.
    // Without bossInfo the limit and the prices keep their former values.
    this._isCallBoss = status === WelfareStatus.SUMMONABLE;
    if (!bossInfo) return;
    // With 2 of 2 summons done the limit is reached; with 1 of 2 it isn't.
    this._isCallBossLimit = bossInfo.doneSummonCount === bossInfo.totalSummonCount;
    this._expendScoreCount = bossInfo.summonCostScore;
    this._expendCrystalCount = bossInfo.summonCostCrystal;
  }

  private offerSummon(): void {
    const prices = { needScoreCount: this._expendScoreCount, needCrystalCount: this._expendCrystalCount };
    // A used-up week is told at once, before the player picks an hour and a payment.
    if (this._isCallBossLimit) tell(SUMMON_LIMIT_TIP);
    else open(ViewConstantVals.CLUBBOSSTIPVIEW, prices);
  }

  private select({ type, title, tips }: { type: string; title: string; tips: string }): void {
    if (!type) return;
    // A second click on the marked row takes the mark and the tips away.
    if (type === this._strWelfareItemSelect) return this.hideTips();
    // A row without tips closes the panels that another row may have opened. This comes before the
    // new kind is stored, as hideTips empties that field.
    if (!title || !tips) this.hideTips();
    this._strWelfareItemSelect = type;
    for (const row of this.rows) row.selectSp.active = row.itemType === type;
    // Only these three kinds have a tips panel; the others are just marked.
    if (!title || !tips || !['fishing', 'boss', 'worldBoss'].includes(type)) return;
    // The world boss uses the right panel, the fishery and the club boss the left one. Opening one
    // closes the other.
    const isRight = type === 'worldBoss';
    this.leftTipsNode.active = !isRight;
    this.rightTipsNode.active = isRight;
    (isRight ? this.rightTipsTitle : this.leftTipsTitle).string = title;
    (isRight ? this.rightTipsContent : this.leftTipsContent).string = tips;
  }

  private follow({ type, serverId }: { type: string; serverId: number }): void {
    // A kind without a case here does nothing.
    switch (type) {
      case 'sign':
        return open(ViewConstantVals.CLUBSIGN);
      case 'mall':
        return open(ViewConstantVals.CLUBMALL);
      case 'profit':
        return open(ViewConstantVals.CLUBPROFIT);
      case 'chat':
        // The chat popup opens only if showClubChatView reports that it did not show the chat.
        return GameUtil.showClubChatView() ? undefined : open(ViewConstantVals.CLUBCHATVIEW);
      case 'boss':
        // The same button summons the boss or enters its war, depending on the state noted from
        // the last page reply.
        return this._isCallBoss ? this.offerSummon() : enterRoom(serverId, ConstantVals.GAME_TYPE_BOSS_WAR);
      case 'worldBoss':
        return enterRoom(serverId, ConstantVals.GAME_TYPE_WORLD_BOSS);
      case 'fishing':
        // The fishery row writes its head count to redMidLab only when the room is full, so the
        // visible label stands for a full room.
        if (this.rows.some(row => row.itemType === type && row.redMidLab.node.active)) return tell('房间人数已满!');
        return enterRoom(serverId, ConstantVals.GAME_TYPE_CLUB_FISHERIES);
    }
  }

  /**
   * The time is the hour times 100, so 20:00 arrives as 2000, and it is sent on unchanged as
   * beginHour.
   */
  private async callBoss({ type, time }: { type: number; time: number }): Promise<void> {
    const reply = await this.askLoginData(
      CmdCode.LABOUR_UNION_SUMMON_BOSS,
      buildProto.LabourUnionSummonBossResp,
      buildProto.LabourUnionSummonBossReq,
      { bossSummonCostType: type, beginHour: time },
    );
    if (reply?.result === SUMMONS_USED_UP) return tell(SUMMON_LIMIT_TIP);
    // Both refusals end here, so the page is asked for only after a success or when no reply came.
    if (reply && reply.result !== Outcome.DONE) return tell(reply.errMsg);
    // The war may begin later than at the hour that was chosen.
    const page = await this.askLoginData(CmdCode.LABOUR_UNION_WELFARE_PAGE, buildProto.LabourUnionWelfareResp);
    const war = page?.welfareList.find(({ itemNameEn }) => itemNameEn === 'boss');
    // Without a reply nothing is claimed. If the page or its boss row is missing, the message goes
    // out without the opening time.
    if (reply) tell(`召唤圣兽成功！${war?.openDesc ?? ''}`);
  }
}

/** The room login ends the last stay on a game server by itself. */
function enterRoom(serverId: number, gameType: number): void {
  // A serverId of 0 stands for no room to enter, and no login is sent.
  if (serverId !== 0) LoginManger.sendGameLgin(serverId, gameType);
}
