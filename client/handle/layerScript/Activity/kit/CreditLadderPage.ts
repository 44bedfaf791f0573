/*
 * Turns a page's reply into a ladder of levels and lets the player claim their rewards singly or
 * all at once. Each reply goes through `ladderOf` into `pageData`, whose watches, set up in
 * `onLoad`, redraw the credit bar, the locks of the paid track and the rows. `LadderRows` draws
 * the rows and passes a press on a claimable cell back to `collect`. After an answered claim the
 * levels are marked here, in the same row objects that the list draws from.
 */
import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label, List, Node, ProgressBar } from '@game/engine';
import { EventPage } from './EventPage';
import { type LadderLevel, LadderRows, markCollected, type Track, TRACKS } from './LadderRows';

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

/** Levels of credit, each with a free reward and up to two paid ones, in the rows of a `LadderRows`. */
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

  protected rows!: LadderRows;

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
    // Made before the watches below, because the one on `levelDatas` calls `rows.show`.
    this.rows = new LadderRows(this, {
      list: this.itemList,
      stage: this.stageNode,
      levelText: level => this.levelText(level),
      // Both paid cells of a row share `paidState`, so pressing either one claims and marks the
      // whole paid side of that level.
      collect: (row, track) => this.collect(this.claimOf(row.level, track === 'freeState'), [row], [track]),
    });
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
    pageData.watch('levelDatas', levels => this.rows.show(levels), this);
  }

  renderEvent(row: Node, index: number): void {
    this.rows.render(row, index);
  }

  onClickCollectAll(): void {
    // Passing all rows and both tracks is harmless, since `markCollected` changes only entries
    // that are `Collectable`.
    this.collect(this.claimAll(), this.levelDatas, TRACKS);
  }

  protected initView(data: Data): void {
    const ladder = this.ladderOf(data);
    Object.assign(this.pageData.data, ladder);
    // Level 0 is singled out because `getLevelIndex` falls back to the last row for a level it
    // can't find: with levels 1 to 30 it would return 29, the top of the ladder.
    this.itemList.pointOut(ladder.level === 0 ? -1 : this.rows.getLevelIndex(ladder.level));
  }

  protected refreshCreditToLevelUp(): void {
    const { level, credit, creditToNextLevel, maxLevel } = this.pageData.data;
    this.maxLevelTipNode.active = maxLevel;
    this.creditToLevelUpLabel.node.active = !maxLevel;
    this.creditToLevelUpLabel.string = this.creditText(credit, creditToNextLevel);
    this.levelLabel.string = this.levelText(level);
    // With 30 of 120 credits the bar stands at 0.25. A next step of 0 is never divided by: the bar
    // is then full at the top level and empty otherwise.
    this.levelUpProgress.progress = creditToNextLevel > 0 ? credit / creditToNextLevel : Number(maxLevel);
  }

  /** The page marks what it has claimed by itself, and so keeps its place. It asks again only if the reply is lost. */
  private collect(claim: Request, rows: readonly LadderLevel[], tracks: readonly Track[]): void {
    const showCollected = () => {
      markCollected(rows, tracks);
      // `markCollected` alters the rows in place and assigns no field of `pageData`, so the same
      // array is assigned again to pass through the binding.
      this.pageData.data.levelDatas = this.levelDatas;
      this.askFor(this.afterTurn ?? []);
    };
    void this.play(claim, {
      present: GameUtil.GetReward,
      refresh: wasAnswered => (wasAnswered ? showCollected() : this.refresh()),
    });
  }
}
