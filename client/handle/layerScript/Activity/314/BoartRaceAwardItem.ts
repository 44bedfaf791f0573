/*
 * Fills one stage's row with its awards on two lanes. onSetDataInfo brings the fields of both
 * lanes into one shape for showLane, which puts ordinary and VIP awards into a single run of
 * cells. Each cell's BoartRacePropItem receives the stage, lane, item and status that belong to
 * it.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskState } from '@game/common/data/claims';
import type { Award, JingDuStage, JingDuVipAward } from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { BoartRacePropItem } from './BoartRacePropItem';

interface LaneAwards {
  awards: readonly Award[];
  status: TaskState;
  vipAward: JingDuVipAward | null;
  vipStatus: TaskState;
}

/** A stage of the race: its distance, and what waits there on each lane. */
export class BoartRaceAwardItem extends ResourceKeepComponent {
  stepLab = bind(Label);
  normaLayNode = bind(Node);
  rareLayNode = bind(Node);
  awardPre = bind(Prefab);
  /** Over a lane whose award isn't reached. */
  normalMaskNode = bind(Node);
  rareMaskNode = bind(Node);

  private _stage = 0;

  /**
   * The stage is stored first because onSetAwardProp reads it for each cell. The lanes go by
   * number, 0 for the normal and 1 for the special one.
   */
  onSetDataInfo(row: JingDuStage): void {
    this._stage = row.stage;
    this.stepLab.string = `${row.stageVal}m`;
    this.showLane(0, this.normaLayNode, this.normalMaskNode, {
      awards: row.normalAwards,
      status: row.normalAwardReceiveStatus,
      vipAward: row.normalVipAward,
      vipStatus: row.normalVipAwardReceiveStatus,
    });
    this.showLane(1, this.rareLayNode, this.rareMaskNode, {
      awards: row.specialAwards,
      status: row.specialAwardReceiveStatus,
      vipAward: row.specialVipAward,
      vipStatus: row.specialVipAwardReceiveStatus,
    });
  }

  private showLane(type: number, lane: Node, mask: Node, { awards, status, vipAward, vipStatus }: LaneAwards): void {
    // Follows the ordinary awards alone. A lane that has none stays uncovered, whatever its VIP
    // status.
    mask.active = awards.length > 0 && status === TaskState.Unfinished;
    // VIP awards come after the ordinary ones, with their own status and limit. Two ordinary
    // awards and one VIP award make three cells, and a null vipAward adds nothing.
    const cells = [
      ...awards.map(award => ({ award, status, vip: undefined })),
      ...(vipAward?.reward ?? []).map(award => ({ award, status: vipStatus, vip: vipAward?.vipLimit })),
    ];
    while (lane.children.length < cells.length) lane.addChild(this.awardPre.instantiate());
    lane.children.forEach((cell, index) => {
      const shown = cells.at(index);
      cell.active = shown !== undefined;
      if (shown) this.onSetAwardProp(cell, type, shown.award, shown.status, shown.vip);
    });
  }

  /**
   * Without vip the award is an ordinary one and the badge is hidden; a limit of 3 reads "v3jz".
   * An unfinished award shows neither of the two status marks.
   */
  private onSetAwardProp(cell: Node, type: number, { id, count }: Award, status: TaskState, vip?: number): void {
    Object.assign(cell.component(BoartRacePropItem), { type, stage: this._stage, itemID: id, status });
    const ground = cell.get('img_bg');
    void BackpackManager.setSpriteFrameForItemId(this, id, ground.get('spr_icon', Sprite));
    ground.get('lb_count', Label).string = awardCountText(id, count);
    ground.get('kl').active = status === TaskState.Collectable;
    ground.get('yl').active = status === TaskState.Collected;
    const badge = ground.get('jiaobiao');
    badge.active = vip !== undefined;
    badge.get('vip', Label).string = `v${vip}jz`;
  }
}
