/*
 * Lists the club's projects, shows what the chosen one needs for its next level and carries out
 * upgrades. A page reply rebuilds the rows and then emits the same event as a click on a row, so
 * that automatic and manual choices both pass through select. That asks for the project's
 * condition, and showCondition fills the level area from the reply. The fields chosen, isDescribed
 * and _bFirstInLevel carry the selection and the state of the description across these replies.
 */
import { rowsIn } from '@game/client/util/pure/nodes';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ask, tell } from '@game/client/util/shorthands';
import { NO_NEXT, Project, UpgradeStatus } from '@game/common/data/clubs';
import {
  buildProto,
  CmdCode,
  type LabourUnionUpgradeConditionResp,
  type LabourUnionUpgradePageResp,
} from '@game/common/proto';
import { bind, events, Label, Node, Prefab, RichText, Sprite } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow } from '../lists';
import { red } from '../texts';
import { ClubUpgradeItemScript, levelBadge } from './ClubUpgradeItemScript';
import { isFisheryClosed } from './fisherySwitch';

/**
 * 5 of 10 gives "5/10"; when there is no next level, only the current value is shown. Both values
 * pass through the same formatter.
 */
const progress = (now: number, next: number, text: (value: number) => string = String) =>
  next === NO_NEXT ? text(now) : `${text(now)}/${text(next)}`;

/** The main view's page of projects to upgrade, with the chairman's call for donations. */
export class ClubUpgradePage extends ClubView {
  upgradeLay = bind(Node);
  upgradePre = bind(Prefab);
  levelSp1 = bind(Sprite);
  levelSp2 = bind(Sprite);
  levelSpMid = bind(Sprite);
  levelLab1 = bind(Label);
  levelLab2 = bind(Label);
  levelMidLab = bind(Label);
  levelArrowSp = bind(Node);
  levelActiveLab = bind(Label);
  levelScoreLab = bind(Label);
  levelPlayerCntLab = bind(Label);
  levelDescNode = bind(Node);
  levelDescLab = bind(Label);
  upgradeTipNode = bind(Node);
  upgradeRichTxt = bind(RichText);
  levelConBtn = bind(Node);
  levelConSp = bind(Node);
  contributionTipNode = bind(Node);

  /** The next choice leaves the description closed. */
  private _bFirstInLevel = false;
  /**
   * Decided in select but applied only when the condition reply arrives, so the description does
   * not open over the former project's text.
   */
  private isDescribed = false;
  private isChairman = false;
  /** The project whose condition is shown, until the page begins anew. */
  private chosen = 0;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_UPGRADE_PAGE, buildProto.LabourUnionUpgradePageResp, this.showProjects);
    this.listen(CmdCode.LABOUR_UNION_UPGRADE_CONDITION, buildProto.LabourUnionUpgradeConditionResp, this.showCondition);
    events.on(ConstantVals.CLUBUPGRADEITEMCLICK, this.select, this);
    events.on(ConstantVals.CLUBUPGRADEITEMUPGRADEBTNCLICK, this.upgrade, this);
  }

  /**
   * Resets the choice before asking, so that the page reply selects the first project with its
   * description closed. isChairman must be set by then too, as the rows take it from the field.
   */
  enter(isChairman: boolean): void {
    this._bFirstInLevel = true;
    this.chosen = 0;
    this.isChairman = this.levelConBtn.active = isChairman;
    this.levelConSp.active = !isChairman;
    this.askAndWait(CmdCode.LABOUR_UNION_UPGRADE_PAGE);
  }

  onClickLevelCon(): void {
    this.contributionTipNode.active = true;
  }

  async onClickLevelConSure(): Promise<void> {
    const isDone = await this.attempt(CmdCode.LABOUR_UNION_INITIATE_DONATION);
    // The panels close whether or not the donation call succeeded; only the success message
    // depends on it.
    this.hidePanels();
    if (isDone) tell('发起捐款成功!');
  }

  hidePanels(): void {
    this.upgradeTipNode.active = this.contributionTipNode.active = false;
  }

  private showProjects({ projectList }: LabourUnionUpgradePageResp): void {
    // The fishery project is left out where the channel has no fishery, so it can't become the
    // automatic choice either.
    const projects = projectList.filter(({ projectId }) => projectId !== Project.FISHERY || !isFisheryClosed());
    this.upgradeLay.destroyAllChildren();
    for (const project of projects)
      addRow(this.upgradeLay, this.upgradePre, ClubUpgradeItemScript).show(project, this.isChairman);
    // Without projects there is nothing to select, and no condition is asked for.
    if (projects.length === 0) return;
    const isKept = projects.some(({ projectId }) => projectId === this.chosen);
    // Makes select arrive at the same description state again. If it was open, the flag becomes
    // false and select opens it; if it was closed, the flag becomes true and select leaves it
    // closed.
    if (isKept) this._bFirstInLevel = !this.isDescribed;
    const projectID = isKept ? this.chosen : projects[0].projectId;
    // No status is sent, so select doesn't take the project for a locked one and asks for its
    // condition even if it is.
    events.emit(ConstantVals.CLUBUPGRADEITEMCLICK, { projectID });
  }

  private select({ projectID, status }: { projectID: number; status?: number }): void {
    // An id of 0 means no project; chosen uses 0 in the same sense.
    if (!projectID) return;
    this.isDescribed = status !== UpgradeStatus.LOCKED && !this._bFirstInLevel;
    // A locked project only closes the description. The former choice, its mark and its condition
    // stay.
    if (status === UpgradeStatus.LOCKED) return void (this.levelDescNode.active = false);
    this._bFirstInLevel = false;
    this.chosen = projectID;
    // Runs over all rows, which marks the new one and clears the former in one pass. Freshly built
    // rows get their mark here too.
    for (const row of rowsIn(this.upgradeLay, ClubUpgradeItemScript)) row.selectSp.active = row.projectID === projectID;
    this.askCondition(projectID);
  }

  private askCondition(project: number): void {
    this.sendLoginMsg(CmdCode.LABOUR_UNION_UPGRADE_CONDITION, buildProto.LabourUnionUpgradeReq, { project });
  }

  private showCondition(condition: LabourUnionUpgradeConditionResp): void {
    const { currLevel, nextLevel, currLevelTips, newLevelTips } = condition;
    const isTop = nextLevel === NO_NEXT;
    // Each of these passes either a level or false, and false hides the badge. Going from level 3
    // to 4 shows the outer badges 3 and 4 with the arrow between them; at the top level 5 only the
    // middle badge shows.
    this.showBadge(this.levelSpMid, this.levelMidLab, isTop && currLevel);
    this.showBadge(this.levelSp1, this.levelLab1, !isTop && currLevel);
    this.showBadge(this.levelSp2, this.levelLab2, !isTop && nextLevel);
    this.levelArrowSp.active = !isTop;
    this.levelActiveLab.string = progress(condition.currActivity, condition.nextActivity);
    this.levelScoreLab.string = progress(condition.currScore, condition.nextScore, amountText);
    this.levelPlayerCntLab.string = progress(condition.currMenCount, condition.nextMemCount);
    // Both tips pass through the platform's money text replacement before they are joined without
    // a separator.
    const tips = [currLevelTips, newLevelTips].map(text => PlatformAPI.instance.moneyConversionReplaceStr(text));
    this.levelDescLab.string = tips.join('');
    this.levelDescNode.active = this.isDescribed;
  }

  private showBadge(badge: Sprite, label: Label, level: number | false): void {
    // Compared with false rather than tested for truth, so a level of 0 would still be shown.
    badge.node.active = level !== false;
    if (level === false) return;
    label.string = `${level}级`;
    void this.loadSpriteFrame(levelBadge(level), badge);
  }

  private async upgrade({ projectID: project, name }: { projectID: number; name: string }): Promise<void> {
    // The name is needed for the success text, so an event without one is dropped before anything
    // is sent.
    if (!project || !name) return;
    const [reply, body] = [buildProto.LabourUnionUpgradeResp, buildProto.LabourUnionUpgradeReq];
    const result = await this.askLoginData(CmdCode.LABOUR_UNION_UPGRADE, reply, body, { project });
    if (result) {
      // Each project that the upgrade opened gets a line of its own; with none, the text ends
      // after the new level.
      const opened = result.enabledProjectNames.map(each => `<br/>(${each}已开启)`).join('');
      this.upgradeRichTxt.string = red(`恭喜您,${name}成功升至${result.newLevel}级${opened}`);
      this.upgradeTipNode.active = true;
    }
    // Also without a result: its reply may have been lost.
    this.isDescribed = false;
    // With no choice kept, the page reply selects the first project of the list.
    this.chosen = 0;
    this.askCondition(project);
    this.askAndWait(CmdCode.LABOUR_UNION_UPGRADE_PAGE);
    ask(CmdCode.LABOUR_UNION_PAGE_RED_POINT);
  }
}
