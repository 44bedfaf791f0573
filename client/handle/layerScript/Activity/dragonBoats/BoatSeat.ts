/*
 * Shows one seat of a boat: the member's head and remaining time, or neither when nobody sits
 * there. A taken seat must be shown first, which sets its seconds, before they can be counted
 * down.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import type { MatchMember } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';

export class BoatSeat extends ResourceKeepComponent {
  /** Marks the player's own seat. */
  me = bind(Node);
  head = bind(Sprite);
  leftTime = bind(Label);

  private seconds = 0;

  show(member?: MatchMember): void {
    this.me.active = member?.me ?? false;
    this.head.node.active = this.leftTime.node.active = member !== undefined;
    if (!member) return;
    GameUtil.newLoadHead(this, this.head, member.avatar);
    this.seconds = member.leftSeconds;
    // Passing no time draws the label at once instead of at the next tick.
    this.pass(0);
  }

  /** Tells whether the seat is still taken after so many more seconds. */
  pass(seconds: number): boolean {
    this.seconds -= seconds;
    this.leftTime.string = waitText(Math.max(0, this.seconds));
    this.leftTime.node.active = this.seconds >= 0;
    // A seat at exactly 0 still counts as taken: from 5 seconds, passing 5 gives true, and one
    // more gives false and hides the time.
    return this.seconds >= 0;
  }
}
