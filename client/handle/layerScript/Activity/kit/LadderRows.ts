import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, CreditLevel } from '@game/common/proto';
import { Label, type List, type Node, scenes, Sprite } from '@game/engine';
import { countTextOf } from '../awardText';

export interface LadderLevel {
  level: number;
  freeState: TaskState;
  free?: Award;
  /** One state for all of `paid`. */
  paidState: TaskState;
  paid: readonly Award[];
}

/** A track, by the field that holds its state. */
export type Track = 'freeState' | 'paidState';

export const TRACKS: readonly Track[] = ['freeState', 'paidState'];
const LEVELS_A_STAGE = 10;
const HIGHLIGHTS = [10, 20, 30];

export const levelOf = (entry: CreditLevel): LadderLevel => ({
  level: entry.level,
  freeState: entry.nornalAwardReceiveStatus,
  free: entry.normalAwards.at(0),
  paidState: entry.specialAwardReceiveStatus,
  paid: entry.specialAwards,
});

export function markCollected(rows: readonly LadderLevel[], tracks: readonly Track[]): void {
  for (const row of rows)
    for (const track of tracks) if (row[track] === TaskState.Collectable) row[track] = TaskState.Collected;
}

interface LadderNodes {
  list: List;
  /** Shows the next milestone. */
  stage: Node;
  levelText(level: number): string;
  countText?(award: Award): string;
  collect(row: LadderLevel, track: Track): void;
}

/**
 * The levels of a ladder in a list, and beside them the next milestone.
 *
 * A row has "levelLabel", the cells "freeNode", "paidNode_1" and "paidNode_2", and perhaps "freeMark" and "paidMark".
 * A cell has "icon", "countLabel", "selectEffect", "collectButton/collectMark", and perhaps a "lock".
 */
export class LadderRows {
  private levels: readonly LadderLevel[] = [];
  /** The level in the stage's node. */
  private rightLevelStage = -1;

  constructor(
    private readonly keeper: ResourceKeepComponent,
    private readonly nodes: LadderNodes,
  ) {}

  /** The first paid award of each milestone. */
  get highlights(): Award[] {
    return HIGHLIGHTS.flatMap(level => this.levels[this.getLevelIndex(level)]?.paid.at(0) ?? []);
  }

  show(levels: readonly LadderLevel[]): void {
    this.levels = levels;
    this.rightLevelStage = -1;
    this.nodes.stage.active = levels.length > 0;
    this.nodes.list.numItems = levels.length;
  }

  /** The list's render callback. */
  render(row: Node, index: number): void {
    this.setItemNodeData(row, this.levels[index]);
    this.refreshStage();
  }

  /** The last row stands in for a level that the ladder lacks. */
  getLevelIndex(level: number): number {
    const index = this.levels.findIndex(row => row.level === level);
    return index < 0 ? this.levels.length - 1 : index;
  }

  private refreshStage(): void {
    const highest = this.levels.findLast((_, index) => this.nodes.list.getItemByListId(index));
    const level = this.getShowStageLevel(highest?.level ?? 0);
    if (level === this.rightLevelStage) return;
    this.rightLevelStage = level;
    this.setItemNodeData(this.nodes.stage, this.levels[this.getLevelIndex(level)]);
  }

  /** The next tenth level above that one, or else the top. */
  private getShowStageLevel(level: number): number {
    return Math.min((Math.floor(level / LEVELS_A_STAGE) + 1) * LEVELS_A_STAGE, this.levels.at(-1)?.level ?? -1);
  }

  private setItemNodeData(node: Node, row: LadderLevel): void {
    node.get('levelLabel', Label).string = this.nodes.levelText(row.level);
    showIfThere(node.child('freeMark'), row.freeState === TaskState.Unfinished);
    showIfThere(node.child('paidMark'), row.paidState === TaskState.Unfinished);
    this.setIconInfo(node.get('freeNode'), row, 'freeState', row.free);
    this.setIconInfo(node.get('paidNode_1'), row, 'paidState', row.paid.at(0));
    this.setIconInfo(node.get('paidNode_2'), row, 'paidState', row.paid.at(1));
  }

  private setIconInfo(cell: Node, row: LadderLevel, track: Track, award?: Award): void {
    cell.active = award !== undefined;
    if (!award) return;
    const { countText = countTextOf } = this.nodes;
    void BackpackManager.setSpriteFrameForItemId(this.keeper, award.id, cell.get('icon', Sprite));
    cell.get('countLabel', Label).string = countText(award);
    cell.get('selectEffect').active = row[track] === TaskState.Collectable;
    showIfThere(cell.child('lock'), row[track] === TaskState.Unfinished);
    const button = cell.get('collectButton');
    button.get('collectMark').active = row[track] === TaskState.Collected;
    button.off('click');
    button.on('click', () => this.onClickReward(row, track, award), this.keeper);
  }

  private onClickReward(row: LadderLevel, track: Track, award: Award): void {
    if (row[track] === TaskState.Collectable) this.nodes.collect(row, track);
    else if (row[track] === TaskState.Collected) void ResourceLoadUtil.openTipsSml('亲，奖励已领取了哦~', { time: 2 });
    else if (scenes.current) void GameUtil.addPropInfoPanel(this.keeper, scenes.current, award.id);
  }
}

function showIfThere(node: Node | null, isShown: boolean): void {
  if (node) node.active = isShown;
}
