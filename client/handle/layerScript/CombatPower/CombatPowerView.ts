/*
 * Shows the player's total combat power and its five sources, the artifact that can be activated
 * next and the north sea battle. Everything on the page comes from one server reply: refresh asks
 * for it and showPage spreads it over the labels. A pushed power change, an activation or a
 * countdown that runs out changes nothing by itself but calls refresh again. The last page is kept
 * for the click handlers, which do nothing before the first one has come.
 */
import { WingMainSubContentIndex } from '@game/client/handle/Game/wing/WingConstanVals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { isOn, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PowerStatus, Upgrade } from '@game/common/data/artifacts';
import { buildProto, CmdCode, type PowerValuePageResp } from '@game/common/proto';
import { bind, bindAll, Label, Node, RichText } from '@game/engine';
import { ChengJiuConstanVals } from '../achievement/ChengJiuConstantVals';

const { title, task } = ChengJiuConstanVals.mainViewType;
/** By row: where its source is raised. */
const WAYS = [
  () => open(ViewConstantVals.CANNONSELECT, WingMainSubContentIndex.WING),
  () => open(ViewConstantVals.SHENQILISTVIEW),
  () => open(ViewConstantVals.CANNONSELECT, WingMainSubContentIndex.CANNON),
  () => open(ViewConstantVals.CHENGJIUMAINVIEW, task),
  () => open(ViewConstantVals.CHENGJIUMAINVIEW, title),
];
/**
 * Row numbers from 0, in the order wing, shenQi, cannon, task, title. WAYS, p_contentNode and the
 * values in showPage share this order and must be changed together.
 */
const _viewName = { shenQi: 1, task: 3 };
const _status = { kjh: PowerStatus.READY, wjh: PowerStatus.LOCKED, yjh: PowerStatus.ACTIVE };

/** The player's combat power, by its five sources. */
export class CombatPowerView extends WebsocketComponent {
  p_currentCombatPowerLb = bind(Label);
  p_contentNode = bindAll(Node);
  /** The artifact that so much power activates. It is hidden while the server names none. */
  artifact = bind(Node);
  p_needActivityValLb = bind(Label);
  p_sqDescLb = bind(Label);
  p_addProbRichLb = bind(RichText);
  p_yjhNode = bind(Node);
  p_activityBtnNode = bind(Node);
  p_wjhNode = bind(Node);
  p_northSeaMonster = bind(Node);

  private page?: PowerValuePageResp;

  override onLoad(): void {
    // The body of the change is not read, since the whole page is asked for anew.
    this.listen(CmdCode.POWER_VALUE_CHANGE, null, this.refresh);
    this.listen(CmdCode.POWER_VALUE_PAGE, buildProto.PowerValuePageResp, this.showPage);
    this.p_northSeaMonster.active = false;
    this.refresh();
  }

  /**
   * The row arrives as text and must be 0 to 4; "2" opens the cannons.
   */
  onClickGoto(_: unknown, row: string): void {
    WAYS[Number(row)]();
  }

  onClickActivity(): void {
    const sqId = this.page?.shengQiId;
    // Covers both a page that has not come yet and an id of 0, for which the artifact is hidden.
    if (!sqId) return;
    const body = { sqId, propId: Upgrade.activate };
    const activation = request(
      CmdCode.SHEN_QI_UPGRADE,
      buildProto.ShenQiUpgradeResp,
      buildProto.ShenQiUpgradeReq,
      body,
    );
    // The page is asked for again through the turn's refresh, so the status nodes follow the
    // server and are not switched here.
    void playTurn(this, activation, { refresh: () => this.refresh() });
  }

  onClickNorthSeaMonster(): void {
    if (this.page) open(ViewConstantVals.NORTHSEAMONSTER_SELECT);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private refresh(): void {
    this.sendLoginMsg(CmdCode.POWER_VALUE_PAGE);
  }

  private showPage(page: PowerValuePageResp): void {
    const values = [
      page.wingPowerValue,
      page.shenQiPowerValue,
      page.cannonPowerValue,
      page.taskPowerValue,
      page.titlePowerValue,
    ];
    this.page = page;
    this.p_currentCombatPowerLb.string = GameUtil.formatNumberThousands(page.userPowerValue);
    // The row's place picks its value: the third row, index 2, gets cannonPowerValue with a plus
    // sign.
    this.p_contentNode.forEach((row, index) => (row.get('label', Label).string = `+${values[index]}`));
    // A feature that is off only hides its row. The row stays in the list, so the places of the
    // others do not shift.
    this.p_contentNode[_viewName.task].active = isOn('feature_chengjiu');
    this.p_contentNode[_viewName.shenQi].active = isOn('feature_shenqi');
    this.showArtifact(page);
    this.showNorthSea(page);
  }

  private showArtifact({
    shengQiId,
    activatePowerValue,
    shenQiDesc,
    shenQiBuffDesc,
    shennQiStatus,
  }: PowerValuePageResp): void {
    this.artifact.active = shengQiId > 0;
    this.p_needActivityValLb.string = getNumStrToInteger(activatePowerValue);
    this.p_sqDescLb.string = `  ${shenQiDesc}`;
    this.p_addProbRichLb.string = shenQiBuffDesc;
    // At most one of these three is active; a status outside the table hides them all.
    this.p_yjhNode.active = shennQiStatus === _status.yjh;
    this.p_activityBtnNode.active = shennQiStatus === _status.kjh;
    this.p_wjhNode.active = shennQiStatus === _status.wjh;
  }

  private showNorthSea({ powerBossOpen, powerBossInfo: battle }: PowerValuePageResp): void {
    // Pages can come many times, so the timer component is reused instead of adding another with
    // each page.
    const [time, timer] = [this.p_northSeaMonster.get('time', Label), this.node.getOrAddComponent(TimerUtile)];
    // A negative number stands for no countdown and blanks the label.
    const show = (seconds: number) => (time.string = seconds < 0 ? '' : `${converCutDownToDHMS(seconds)}后刷新`);
    this.p_northSeaMonster.active = powerBossOpen;
    // Must come before the return below, or an old countdown would go on after a page without a
    // battle.
    timer.stopTimer();
    if (!battle) return;
    this.p_northSeaMonster.get('hrjxz').active = battle.status > 1;
    // With status 2 the label is blank and hrjxz is shown. With status 1 and 90 seconds left, the
    // label shows 90 seconds and the timer starts.
    show(battle.status > 1 ? -1 : battle.remainSeconds);
    // Both callbacks are set before the timer starts. When time is over the page is asked for
    // again, and its reply passes through here and sets up the next countdown.
    Object.assign(timer, { secondCallBack: show, timeOverCallBack: () => this.refresh() });
    // With 0 seconds left no timer is started, so a page that says 0 does not lead straight to
    // another request.
    if (battle.status <= 1 && battle.remainSeconds > 0) timer.startTimer(battle.remainSeconds);
  }
}
