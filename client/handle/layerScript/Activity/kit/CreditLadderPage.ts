import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import type { Request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, Label, List, Node, ProgressBar, scenes, Sprite } from '@game/engine';
import { amountText } from '../awardText';
import { EventPage } from './EventPage';

export interface LadderLevel {
  level: number;
  freeState: TaskState;
  free?: Award;
  /** One state for all of `paid`. */
  paidState: TaskState;
  paid: readonly Award[];
}

export interface Ladder {
  rule: string;
  level: number;
  credit: number;
  creditToNextLevel: number;
  /** The top level is reached. */
  maxLevel: boolean;
  /** The paid track is open. */
  isUpgrade: boolean;
  levelDatas: readonly LadderLevel[];
}

/** A track, by the field that holds its state. */
type Track = 'freeState' | 'paidState';

const TRACKS: readonly Track[] = ['freeState', 'paidState'];
const LEVELS_A_STAGE = 10;

/**
 * Levels of credit, each with a free reward and up to two paid ones, and beside them the next milestone.
 *
 * A row has "levelLabel", the cells "freeNode", "paidNode_1" and "paidNode_2", and perhaps "freeMark" and "paidMark".
 * A cell has "icon", "countLabel", "selectEffect", "collectButton/collectMark", and perhaps a "lock".
 */
export abstract class CreditLadderPage<Data> extends EventPage<Data> {
  creditToLevelUpLabel = bind(Label);
  levelLabel = bind(Label);
  levelUpProgress = bind(ProgressBar);
  maxLevelTipNode = bind(Node);
  itemList = bind(List);
  stageNode = bind(Node);
  upgradeLockerNode = bind(Node);
  upgradeButtonNode = bind(Node);

  protected readonly pageData = new TwoWayBindingData<Ladder>({
    rule: '',
    level: 0,
    credit: 0,
    creditToNextLevel: 0,
    maxLevel: false,
    isUpgrade: false,
    levelDatas: [],
  });

  /** The level in `stageNode`. */
  private rightLevelStage = -1;

  protected abstract ladderOf(data: Data): Ladder;
  protected abstract levelText(level: number): string;
  protected abstract creditText(credit: number, creditToNextLevel: number): string;
  protected abstract claimOf(level: number, isFree: boolean): Request;
  protected abstract claimAll(): Request;

  protected get levelDatas(): readonly LadderLevel[] {
    return this.pageData.data.levelDatas;
  }

  override onLoad(): void {
    super.onLoad();
    const { pageData } = this;
    pageData.watchGroup(
      ['level', 'credit', 'creditToNextLevel', 'maxLevel'],
      () => this.refreshCreditToLevelUp(),
      this,
    );
    pageData.watch(
      'isUpgrade',
      isOpen => (this.upgradeLockerNode.active = this.upgradeButtonNode.active = !isOpen),
      this,
    );
    pageData.watch('levelDatas', () => this.refreshData(), this);
  }

  renderEvent(row: Node, index: number): void {
    this.setItemNodeData(row, this.levelDatas[index]);
    this.refreshStage();
  }

  onClickCollectAll(): void {
    this.collect(this.claimAll(), this.levelDatas, TRACKS);
  }

  /** The last row stands in for a level that the ladder lacks. */
  getLevelIndex(level: number): number {
    const index = this.levelDatas.findIndex(row => row.level === level);
    return index < 0 ? this.levelDatas.length - 1 : index;
  }

  /** The next tenth level above that one, or else the top. */
  getShowStageLevel(level: number): number {
    return Math.min((Math.floor(level / LEVELS_A_STAGE) + 1) * LEVELS_A_STAGE, this.levelDatas.at(-1)?.level ?? -1);
  }

  protected initView(data: Data): void {
    const ladder = this.ladderOf(data);
    Object.assign(this.pageData.data, ladder);
    if (ladder.level !== 0) this.scheduleOnce(() => this.itemList.scrollTo(this.getLevelIndex(ladder.level)), 0.05);
  }

  protected refreshCreditToLevelUp(): void {
    const { level, credit, creditToNextLevel, maxLevel } = this.pageData.data;
    this.maxLevelTipNode.active = maxLevel;
    this.creditToLevelUpLabel.node.active = !maxLevel;
    this.creditToLevelUpLabel.string = this.creditText(credit, creditToNextLevel);
    this.levelLabel.string = this.levelText(level);
    this.levelUpProgress.progress = creditToNextLevel > 0 ? credit / creditToNextLevel : Number(maxLevel);
  }

  private refreshData(): void {
    this.rightLevelStage = -1;
    this.stageNode.active = this.levelDatas.length > 0;
    this.itemList.numItems = this.levelDatas.length;
  }

  private refreshStage(): void {
    const highest = this.levelDatas.findLast((_, index) => this.itemList.getItemByListId(index));
    const level = this.getShowStageLevel(highest?.level ?? 0);
    if (level === this.rightLevelStage) return;
    this.rightLevelStage = level;
    this.setItemNodeData(this.stageNode, this.levelDatas[this.getLevelIndex(level)]);
  }

  private setItemNodeData(node: Node, row: LadderLevel): void {
    node.get('levelLabel', Label).string = this.levelText(row.level);
    showIfThere(node.child('freeMark'), row.freeState === TaskState.Unfinished);
    showIfThere(node.child('paidMark'), row.paidState === TaskState.Unfinished);
    this.setIconInfo(node.get('freeNode'), row, 'freeState', row.free);
    this.setIconInfo(node.get('paidNode_1'), row, 'paidState', row.paid[0]);
    this.setIconInfo(node.get('paidNode_2'), row, 'paidState', row.paid[1]);
  }

  private setIconInfo(cell: Node, row: LadderLevel, track: Track, award?: Award): void {
    cell.active = award !== undefined;
    if (!award) return;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, cell.get('icon', Sprite));
    cell.get('countLabel', Label).string = amountText(award);
    cell.get('selectEffect').active = row[track] === TaskState.Collectable;
    showIfThere(cell.child('lock'), row[track] === TaskState.Unfinished);
    const button = cell.get('collectButton');
    button.get('collectMark').active = row[track] === TaskState.Collected;
    button.off('click');
    button.on('click', () => this.onClickReward(row, track, award), this);
  }

  private onClickReward(row: LadderLevel, track: Track, award: Award): void {
    if (row[track] === TaskState.Collectable)
      this.collect(this.claimOf(row.level, track === 'freeState'), [row], [track]);
    else if (row[track] === TaskState.Collected) void ResourceLoadUtil.openTipsSml('亲，奖励已领取了哦~', { time: 2 });
    else if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, award.id);
  }

  /** The page marks what it has claimed by itself, and so keeps its place. It asks again only if the reply is lost. */
  private collect(claim: Request, rows: readonly LadderLevel[], tracks: readonly Track[]): void {
    const markCollected = () => {
      for (const row of rows)
        for (const track of tracks) if (row[track] === TaskState.Collectable) row[track] = TaskState.Collected;
      this.pageData.data.levelDatas = this.levelDatas;
      this.askFor(this.afterTurn ?? []);
    };
    void this.play(claim, {
      present: GameUtil.GetReward,
      refresh: wasAnswered => (wasAnswered ? markCollected() : this.refresh()),
    });
  }
}

function showIfThere(node: Node | null, isShown: boolean): void {
  if (node) node.active = isShown;
}
