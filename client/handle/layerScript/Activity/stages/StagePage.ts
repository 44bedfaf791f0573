/*
 * Lists an activity's stages and turns a click on one into a claim. `fill` keeps the reply,
 * `start` draws it, and `updateInfo` sorts the stages and sets the list's length, while
 * `renderEvent` fills a row by its position. A click comes back as a global event with the stage's
 * key. `itemAwardGet` claims by that key, then changes the award in place and draws the list
 * again. Subclasses name the two events and may override the order, the key and the way a claim
 * names its stage.
 */
import { NestableScrollView_Outer } from '@game/client/util/Components/scroll/NestableScrollView_Outer';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, bindOptional, events, Label, List, type Node, Prefab } from '@game/engine';
import { showItemInfo } from '../../bag/ItemInfoLayerScript';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import type { ClaimEvent, PropInfoEvent, StageClick } from './events';
import { goodsOf, stageClaim } from './stageClaims';
import { StageRow } from './StageRow';

/** The stages of one activity, each claimed once. It never asks the server again, but keeps its own copy up to date. */
export abstract class StagePage extends DatedPage {
  p_list = bind(List);
  tipsLab = bindOptional(Label);
  itemInfo = bind(Prefab);
  /** How far the player has come. */
  totalVal = 0;

  protected _awardArray: ActivityAwardRow[] = [];
  protected abstract readonly claimEvent: ClaimEvent;
  protected abstract readonly propInfoEvent: PropInfoEvent;

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    if (this.tipsLab) this.tipsLab.string = reply.tips;
    this.totalVal = reply.totalVal;
    // The reply's own array is kept, so sorting it or marking a stage as claimed changes the reply
    // too.
    this._awardArray = reply.award;
  }

  override onLoad(): void {
    events.on(this.claimEvent, this.itemAwardGet, this);
    events.on(this.propInfoEvent, this.itemInfoShow, this);
  }

  override start(): void {
    this.updateInfo();
  }

  updateInfo(): void {
    this._awardArray.sort((a, b) => this.compare(a, b));
    this.p_list.numItems = this._awardArray.length;
  }

  renderEvent(node: Node, position: number): void {
    const [row, award] = [node.component(StageRow), this._awardArray[position]];
    row.index = row.stage = this.keyOf(award);
    node.name = `stage${row.stage}`;
    // `show` stores the goods that `refresh` counts, so it has to run first.
    row.show(award, this);
    row.refresh(this.p_list.node.component(NestableScrollView_Outer));
  }

  itemAwardGet({ index }: StageClick): void {
    // Looked up by key and not by position, since a sort can move the stages. A key that no stage
    // has is ignored.
    const award = this._awardArray.find(each => this.keyOf(each) === index);
    if (!award) return;
    void playTurn(this, stageClaim({ activeid: this.actID, ...this.stageOf(award) }, goodsOf(award)), {
      show: () => {
        // Set before `updateInfo`, whose sort and redraw read `allow`.
        award.allow = Allow.CLAIMED;
        this.updateInfo();
      },
      present: GameUtil.GetReward,
      refresh: () => GameUtil.sendNewRedPointReq(this.actType),
    });
  }

  itemInfoShow({ id }: { id: number }): void {
    showItemInfo(this.node, this.itemInfo, id);
  }

  /** What can be claimed stands first, and what has been claimed last. */
  protected compare(a: ActivityAwardRow, b: ActivityAwardRow): number {
    return b.allow - a.allow;
  }

  protected keyOf({ stage }: ActivityAwardRow): number {
    return stage;
  }

  /** How a claim names its stage. */
  protected stageOf({ stage }: ActivityAwardRow): { stage: number; stageExt?: number } {
    return { stage };
  }
}
