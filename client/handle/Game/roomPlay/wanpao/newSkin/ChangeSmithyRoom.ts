/*
 * Gives the hub's look to the forge that the base class runs: how the counts, the fires, the mask
 * and the shortage notice appear. The page does not hold the hub; it asks for the mask through an
 * event that SaveChange listens to.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import type { HouYiFightingForgeRoomInfoResp } from '@game/common/proto';
import { act, bind, events, Node } from '@game/engine';
import { Forge } from '../Forge';
import { ChangeSubViewEnum } from './ChangeData';

/** The bow cell's count rests at half its size. */
const BOUNCE = act.sequence(act.scaleTo(0.1, 1), act.scaleTo(0.1, 0.5));

/** The hub's forge. A fire node is lit while its "ball_fire" and "ball" show. */
export class ChangeSmithyRoom extends Forge {
  /** Two award cells. */
  fireLabel = bind(Node);
  bowLabel = bind(Node);

  override subIndex = ChangeSubViewEnum.QIFANG;

  override onLoad(): void {
    PlatformAPI.instance.minusOneFontSize(this.tipsLabel.node);
    super.onLoad();
  }

  protected showCounts({ bowCount, fineFireCount }: HouYiFightingForgeRoomInfoResp): void {
    this.bowLabel.component(AwardIconComponent).setIcon(props.BOW.id, bowCount);
    this.fireLabel.component(AwardIconComponent).setIcon(playProps.FINE_FIRE.id, fineFireCount);
  }

  protected setMask(isShown: boolean): void {
    // SaveChange sets its mask node from this flag. The event name must stay the same on both
    // sides.
    events.emit('SAVE_CHANGE_MASK', isShown);
  }

  protected setLit(fireNode: Node, isLit: boolean): void {
    // Both children get the same flag, so a fire is never half lit.
    fireNode.get('ball_fire').active = fireNode.get('ball').active = isLit;
  }

  protected bounceBowCount(): void {
    // Only the "cnt" child is scaled, so the icon in the cell keeps its size. It grows to 1 and
    // returns to 0.5, which leaves it ready for the next bounce.
    this.bowLabel.get('cnt').run(BOUNCE);
  }

  protected override tellShortage(): void {
    // Takes no arguments itself and tells the base where the notice goes: on this page's node, 50
    // off its origin in y.
    super.tellShortage({ addNode: this.node, pos: { x: 0, y: 50 } });
  }
}
