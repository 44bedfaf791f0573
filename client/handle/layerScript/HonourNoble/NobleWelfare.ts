/*
 * Draws the welfare page from one server answer and sends the claims made on it. setData keeps the
 * answer and initView hands it to the methods that draw the parts. Most click handlers read the
 * kept page again to decide whether a press claims something, shows a notice or leads to a room.
 * Claims go through playTurn, whose refresh asks for the pages anew, so the new state comes from
 * the server. Combat power has its own path: a push changes the kept page and redraws that part
 * alone.
 */
import { amountText, awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open, tell } from '@game/client/util/shorthands';
import { HonourNobleEnum, NobleOpt, WeekWelfareStatus } from '@game/common/data/nobles';
import type { CmTask } from '@game/common/proto';
import { buildProto, CmdCode, type NoblePrivilege, type NobleWelfarePageRes } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, List, Node, ProgressBar, Sprite } from '@game/engine';
import { CombatPowerConstantVals } from '../CombatPower/CombatPowerConstantVals';
import { HonourNobleConfig, option } from './HonourNobleConfig';
import { HonourNobleUtil } from './HonourNobleData';
import { rest, setPrivilegeDesc, showAwards, showRank } from './nobleNodes';

const POWER_VIEW = CombatPowerConstantVals.viewType.HONOUR_NOBLE;
const TASK_FINISHED = 3;
const WEEK_STATES: Record<number, string | undefined> = {
  [WeekWelfareStatus.CLAIMABLE]: 'get',
  [WeekWelfareStatus.CLAIMED]: 'already',
};

function stateOf({ status, doneCount, needCount }: CmTask) {
  // The status is tested before the counts, since a finished task with 5 of 5 done would otherwise
  // come out as "get". An unfinished one gives "get" at 5 of 5 and "unget" at 3 of 5.
  if (status === TASK_FINISHED) return 'finish';
  return doneCount >= needCount ? 'get' : 'unget';
}

/** What the player's rank grants, and what of it can be claimed. */
export class NobleWelfare extends ActivitySubContentBaseComponent<NobleWelfarePageRes> {
  myInfoNode = bind(Node);
  nobleList = bind(List);
  week = bind(Node);
  day = bind(Node);
  tips = bind(Label);
  superGift = bind(Node);
  doubleCard = bind(Node);

  private page?: NobleWelfarePageRes;
  private privileges: readonly NoblePrivilege[] = [];

  set EXSCORE(value: number) {
    this.tips.string = amountText(value);
  }

  override onLoad(): void {
    // Each load lets the card view pop up once more; initView sets the flag again with the first
    // page.
    HonourNobleConfig.Value.cardPopState = false;
    this.listen(CmdCode.POWER_VALUE_CHANGE, buildProto.PowerValueChangeResp, ({ nowVal }) => {
      // A push that comes before the first page has nowhere to be kept, and showPower then sends
      // nothing.
      if (this.page) this.page.powerValue = nowVal;
      this.showPower();
    });
    void GameUtil.addCombatPowerInfoView(this, {
      childNode: this.myInfoNode,
      viewType: POWER_VIEW,
      // The power view and the page can arrive in either order. showPower therefore runs after
      // both, and does nothing as long as the page is missing.
      loadFinalCall: () => this.showPower(),
    });
  }

  setData(page: NobleWelfarePageRes): void {
    this.page = page;
    this.initView(page);
  }

  initView(page: NobleWelfarePageRes): void {
    const { Value, SubView } = HonourNobleConfig;
    if (page.libaoCard.length > 0 && !Value.cardPopState) open(SubView.CARD, page);
    // Set even when there were no cards, so that only the first page after a load can open the
    // card view, and no refresh after a claim.
    Value.cardPopState = true;
    this.EXSCORE = page.mediaPrice;
    this.initMyNobleInfo(page);
    // A player below the first rank is shown what that rank would grant.
    this.initNoblePrivilegeByLv(Math.max(page.lv, HonourNobleEnum.QISHI));
    this.showPower();
    this.showDoubleCard(page);
    this.showWeek(page);
    this.showDay(page);
    this.superGift.get('superBtn', Button).interactable = page.superGiftDue;
  }

  initMyNobleInfo({ lv, media, score }: NobleWelfarePageRes): void {
    const noble = this.myInfoNode.get('noble');
    showRank(this, noble.get('lv'), lv);
    noble.get('myMedal/award', AwardIconComponent).setIcon(media?.id, media?.count);
    noble.get('myScore/award', AwardIconComponent).setIcon(score?.id, score?.count);
  }

  initNoblePrivilegeByLv(lv: number): void {
    // Reads the kept page, not an argument, so setData must have stored it first; without a page
    // the list is empty. listCall looks rows up in this array, which is why it is replaced before
    // the row count is set.
    this.privileges = HonourNobleUtil.getPrivilegeInfoByLv(this.page?.allPrivilege ?? [], lv);
    void this.loadSpriteFrame(
      HonourNobleUtil.getNobleInfoByLv(lv).title,
      this.nobleList.node.get('curLv/icon', Sprite),
    );
    this.nobleList.numItems = this.privileges.length;
  }

  listCall(row: Node, index: number): void {
    setPrivilegeDesc(row, this.privileges[index], HonourNobleConfig.fontConfig.WELFARE);
  }

  clickEveryWeekTaskCb(event: ClickEvent): void {
    rest(event);
    const status = this.page?.weekWelfare?.status;
    // The remaining states, such as a gift already claimed, get no answer beyond the resting
    // button.
    if (status === WeekWelfareStatus.CLAIMABLE) this.claim(NobleOpt.WEEK);
    else if (status === WeekWelfareStatus.RANK_TOO_LOW) tell('您的爵位等级不足,无法领取福利');
  }

  clickEveryDayTaskCb(event: ClickEvent): void {
    rest(event);
    const task = this.page?.dayTask?.task;
    if (!task) return;
    if (stateOf(task) === 'get') this.claim(NobleOpt.TASK, task.taskId);
    else if (stateOf(task) === 'unget') GameUtil.gotoRoom(task.roomId);
  }

  clickGetDoubleCard(): void {
    // Needs no check of its own: showDoubleCard shows the button only while the card can be had.
    this.claim(NobleOpt.DOUBLE_CARD);
  }

  clickGetSupirGift(): void {
    // The button can be pressed only while the page says that the gift is due, as set in initView.
    this.claim(NobleOpt.SUPER_GIFT);
  }

  clickCheckMoreCb(event: ClickEvent): void {
    rest(event);
    if (this.page) open(HonourNobleConfig.SubView.DESC, { data: this.page.allPrivilege });
  }

  private claim(opt: NobleOpt, param?: number): void {
    void playTurn(this, option(opt, param), {
      refresh: () => ask(CmdCode.NOBLE_WELFARE_PAGE, CmdCode.NOBLE_MAIN_PAGE),
    });
  }

  private showPower(): void {
    // POWER_VIEW is the type under which onLoad added the view, so the value is addressed to that
    // one.
    if (this.page) events.emit(ConstantVals.NOTIFY_COMBATPOWERCUSTOMVALUE, POWER_VIEW, this.page.powerValue);
  }

  private showDoubleCard({ doubleScoreItem }: NobleWelfarePageRes): void {
    // Only the first award is shown. Without an item, or with an empty award list, card is
    // undefined and the whole node is hidden.
    const { awards: [card] = [], canAward = false } = doubleScoreItem ?? {};
    this.doubleCard.active = card !== undefined;
    if (!card) return;
    showOnly(this.doubleCard.get('state'), canAward ? 'btn' : 'already');
    this.doubleCard
      .get('award', AwardIconComponent)
      .setIconCustomCount(card.id, `x${awardCountText(card.id, card.count)}`);
    this.doubleCard.get('award/ui_k').active = canAward;
  }

  private showWeek({ weekWelfare }: NobleWelfarePageRes): void {
    const { status = WeekWelfareStatus.NOT_YET, awards = [] } = weekWelfare ?? {};
    // States without an entry in WEEK_STATES, such as a rank that is too low, are drawn as
    // "unget". Their awards keep the frame, which only "already" removes.
    const state = WEEK_STATES[status] ?? 'unget';
    showOnly(this.week.get('state/state'), state);
    showAwards(this.week.get('awards'), awards, state !== 'already');
  }

  private showDay({ lv, dayTask }: NobleWelfarePageRes): void {
    const noble = this.day.get('noble');
    noble.active = lv >= HonourNobleEnum.QISHI;
    this.day.get('civilian').active = !noble.active;
    if (!noble.active || !dayTask?.task) return;
    const { task, currentIndex, totalSize } = dayTask;
    showOnly(noble.get('state'), stateOf(task));
    showAwards(noble.get('awards'), task.awards, stateOf(task) !== 'finish');
    noble.get('desc', Label).string = task.name;
    // A needCount of 0 is replaced by 1, as 0 / 0 would give NaN. With 3 of 4 done the bar stands
    // at 0.75.
    noble.get('ProgressBar', ProgressBar).progress = task.doneCount / (task.needCount || 1);
    noble.get('progressData', Label).string = `${currentIndex}/${totalSize}`;
  }
}
