/*
 * Switches between the welfare, info and upgrade pages of the club and shows which of them have
 * news. Red point messages are stored in flags, and the dots are drawn from these flags. A
 * refresh, at the start or after an announced change, asks again for the dots, the club record and
 * the members. The view ends itself when the player is removed or when a record says that he has
 * no club.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { awaitedCommands } from '@game/client/net/questions';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { endView } from '@game/client/util/views/KeepTrue';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ClubDot, NO_CLUB } from '@game/common/data/clubs';
import { buildProto, CmdCode, type LabourUnionInfo, type LabourUnionPageRedPointResp } from '@game/common/proto';
import { bind, Button, clock, events, Node } from '@game/engine';
import { endChat } from '../chat/endChat';
import { ClubView } from '../ClubView';
import { ClubInfoPage } from './ClubInfoPage';
import { ClubUpgradePage } from './ClubUpgradePage';
import { ClubWelfarePage } from './ClubWelfarePage';

const AFTER_JOIN_GUIDE = 11501;

/** The club's main view: its three tabs and their red points. Each page has a script of its own beside this one. */
export class ClubInfoLayerScript extends ClubView {
  welfareBtn = bind(Button);
  infoBtn = bind(Button);
  levelUpBtn = bind(Button);
  welfareNode = bind(Node);
  infoNode = bind(Node);
  levelUpNode = bind(Node);
  levelUpRP = bind(Node);
  earnRP = bind(Node);
  applyListRP = bind(Node);
  welfareRP = bind(Node);
  welfare = bind(ClubWelfarePage);
  info = bind(ClubInfoPage);
  upgrades = bind(ClubUpgradePage);

  /**
   * The last state told by the server for each dot. The nodes alone cannot hold it, because
   * showTab hides a dot without changing its flag.
   */
  private _bLevelUpRP = false;
  private _bEarnRP = false;
  private _bApplyListRP = false;
  private _bWelfareRP = false;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_PAGE_RED_POINT, buildProto.LabourUnionPageRedPointResp, this.takeDots);
    this.listen(CmdCode.LABOUR_UNION_KICK_PUSH, null, this.leaveClub);
    this.listen(CmdCode.GET_LABOUR_UNION, buildProto.LabourUnionInfo, this.closeIfHomeless);
    events.on(ConstantVals.UPDATECLUNINFO, this.refresh, this);
  }

  override start(): void {
    // The listeners were set up in onLoad, so the answers to these requests find them ready.
    this.refresh();
    this.onClickWelfare();
    LoginManger.onDealModuleGuide(AFTER_JOIN_GUIDE);
    GameUtil._bClubOpen = true;
  }

  /** The hall opens this view at any club record, and one that this view has asked for may still be on its way. */
  override onDestroy(): void {
    const { GET_LABOUR_UNION: record } = CmdCode;
    // Looks up afresh whether the view is there, because it may have been opened again while the
    // answer was awaited.
    const forget = () => (GameUtil._bClubOpen = PopLayerManger.getPopView(ViewConstantVals.CLUBINFO) !== null);
    // While a record is awaited, the flag is left as it is until that answer settles or the wait
    // runs out. The timeout then puts the check off once more, so that code running together with
    // the answer still finds the old flag. With nothing awaited it can be cleared at once.
    if (awaitedCommands().includes(record)) onceSettled(record, LONGEST_WAIT_SECONDS, () => clock.setTimeout(forget));
    else GameUtil._bClubOpen = false;
  }

  onClickWelfare(): void {
    this.showTab(this.welfareBtn, this.welfareRP);
    this.upgrades.levelDescNode.active = false;
    // Empties the member list, so a later visit to the info page starts again at the first page.
    this.info.leave();
    this.welfare.enter();
    ask(CmdCode.GET_LABOUR_UNION);
  }

  onClickInfo(): void {
    this.showTab(this.infoBtn);
    this.upgrades.levelDescNode.active = false;
    this.info.enter();
  }

  onClickLevelUp(): void {
    this.showTab(this.levelUpBtn, this.levelUpRP);
    this.info.leave();
    // _bMaster is set by the club record, and is false until the first one has arrived.
    this.upgrades.enter(this.info._bMaster);
  }

  /**
   * Shows the page of the given tab and locks its button, so the open tab cannot be pressed again.
   */
  private showTab(tab: Button, seenDot?: Node): void {
    const tabs = [
      [this.welfareBtn, this.welfareNode],
      [this.infoBtn, this.infoNode],
      [this.levelUpBtn, this.levelUpNode],
    ] as const;
    for (const [button, page] of tabs) {
      page.active = button === tab;
      button.interactable = button !== tab;
    }
    this.welfare.hideTips();
    // Must come before the seen dot is hidden, since it sets all four from the flags. A dot hidden
    // here comes back with the next tab change if its flag is still true.
    this.showDots();
    if (seenDot) seenDot.active = false;
  }

  private refresh(): void {
    // Also runs on UPDATECLUNINFO. announceMemberChange sets its flag before it emits, so the
    // member request below already asks for page 1.
    ask(CmdCode.LABOUR_UNION_PAGE_RED_POINT, CmdCode.GET_LABOUR_UNION);
    this.info.showFixedNotice();
    this.info.askMembers();
  }

  /** The news that the player has quit or was removed can get lost. */
  private closeIfHomeless({ id }: LabourUnionInfo): void {
    if (id === NO_CLUB) this.leaveClub();
  }

  /**
   * Reached both by the removal push and by a record without a club; the chat is ended first so
   * that it does not outlive the membership.
   */
  private leaveClub(): void {
    endChat();
    endView(this.node);
  }

  private takeDots({ infoList }: LabourUnionPageRedPointResp): void {
    // Holds just the positions that this message names. A message with only WELFARE at redPoint 0
    // clears that dot, and the other three keep their state; ?? is needed because false is a real
    // answer here.
    const told = new Map(infoList.map(({ position, redPoint }) => [position, redPoint === 1]));
    this._bLevelUpRP = told.get(ClubDot.UPGRADE) ?? this._bLevelUpRP;
    this._bEarnRP = told.get(ClubDot.EARN) ?? this._bEarnRP;
    this._bApplyListRP = told.get(ClubDot.REQUESTS) ?? this._bApplyListRP;
    this._bWelfareRP = told.get(ClubDot.WELFARE) ?? this._bWelfareRP;
    this.showDots();
  }

  private showDots(): void {
    this.levelUpRP.active = this._bLevelUpRP;
    this.earnRP.active = this._bEarnRP;
    this.applyListRP.active = this._bApplyListRP;
    this.welfareRP.active = this._bWelfareRP;
  }
}
