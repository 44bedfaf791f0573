/*
 * Feeds the manual's page reply into the shared credit ladder page. ladderOf turns the protocol
 * message into the ladder's own shape, and the texts and claims that the ladder needs are supplied
 * beside it. A change of levelDatas recounts what can be taken, and that count drives the badge
 * and both shortcut buttons. Two further handlers leave for another tab by emitting an event.
 */
import { request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type HaiShenShengJiPageResp } from '@game/common/proto';
import { bind, Button, events, Label } from '@game/engine';
import { CreditLadderPage, type Ladder } from '../../Activity/kit/CreditLadderPage';
import type { LadderLevel } from '../../Activity/kit/LadderRows';
import { SeaGodNotifyEvent, SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';

/** How many rewards of a level can be taken now. */
const collectableIn = ({ freeState, free, paidState, paid }: LadderLevel): number =>
  (free && freeState === TaskState.Collectable ? 1 : 0) + (paidState === TaskState.Collectable ? paid.length : 0);

/** The manual's levels of credit. */
export class SeaGodManual extends CreditLadderPage<HaiShenShengJiPageResp> {
  jumpToAwardBtn = bind(Button);
  oneKeyGetBtn = bind(Button);
  awardsCountLabel = bind(Label);
  override subIndex = SeaGodSubContentIndex.Manual;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.Manual];
  protected override afterTurn = [CmdCode.HAI_SHEN_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    this.pageData.watch('levelDatas', () => this.refreshCollectableCount(), this);
  }

  onClickGetCredit(): void {
    events.emit(SeaGodNotifyEvent.SwitchToTag, SeaGodSubContentIndex.Task);
  }

  onClickOpenManual(): void {
    events.emit(SeaGodNotifyEvent.SwitchToTag, SeaGodSubContentIndex.OpenManual);
  }

  onClickRule(): void {
    showRule(this.pageData.data.rule);
  }

  onClickJumpToAward(): void {
    // Counts as the badge does, so the list goes to the first level that still owes something.
    // With none, findIndex gives -1 and the list stays where it is.
    const first = this.levelDatas.findIndex(row => collectableIn(row) > 0);
    if (first >= 0) this.itemList.scrollTo(first);
  }

  /**
   * Looks for the top level in the last entry, so awardList must rise by level; an empty list
   * makes maxLevel false. Of the free rewards just the first is kept, and a level without one adds
   * nothing free to the count.
   */
  protected ladderOf(data: HaiShenShengJiPageResp): Ladder {
    return {
      rule: data.playRule,
      level: data.myLevel,
      credit: data.currExp,
      creditToNextLevel: data.levelExp,
      maxLevel: data.awardList.at(-1)?.level === data.myLevel,
      isUpgrade: data.seniorUnlocked,
      levelDatas: data.awardList.map(entry => ({
        level: entry.level,
        freeState: entry.freeStatus,
        free: entry.freeAwards[0],
        paidState: entry.seniorStatus,
        paid: entry.seniorAwards,
      })),
    };
  }

  protected levelText(level: number): string {
    return `LV${level}`;
  }

  protected creditText(credit: number, creditToNextLevel: number): string {
    return ` ${credit}/${creditToNextLevel} `;
  }

  protected claimOf(level: number, isFree: boolean) {
    return request(
      CmdCode.HAI_SHEN_SHENG_JI_AWARD,
      buildProto.HanShenShengJiAwardResp,
      buildProto.HanShenShengJiAwardReq,
      { level, isFree },
      { awardsOf: ({ addAwards }) => addAwards },
    );
  }

  /**
   * Level 0 stands for the whole ladder. The paid rewards come with it, although isFree is true.
   */
  protected claimAll() {
    return this.claimOf(0, true);
  }

  protected override refreshCreditToLevelUp(): void {
    super.refreshCreditToLevelUp();
    this.levelLabel.string = String(this.pageData.data.level);
  }

  /**
   * A level with its free reward and two paid ones due adds 3. At 0 the badge is hidden and both
   * buttons are disabled.
   */
  private refreshCollectableCount(): void {
    const count = this.levelDatas.reduce((sum, row) => sum + collectableIn(row), 0);
    const badge = this.awardsCountLabel.node.parent;
    if (badge) badge.active = count > 0;
    this.awardsCountLabel.string = String(count);
    this.oneKeyGetBtn.interactable = this.jumpToAwardBtn.interactable = count > 0;
  }
}
