/*
 * Draws one room of the battle map and leads into that room or to its rank. updatePlayerInfo has
 * to run before the buttons are of use, since both act on the room type it stores, which is 0
 * until then.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import type { LeagueFightMaster } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { views } from '../views';

/** One room's throne, held or empty. */
export class BattlePlayerNode extends ResourceKeepComponent {
  overlord = bind(Label);
  power = bind(Label);
  head = bind(Sprite);
  roomName = bind(Label);
  /** The crown and the light of a throne that is held. */
  regalia = bind(Node);

  private roomType = 0;

  updatePlayerInfo({ roomType, avatar, nickname, power }: LeagueFightMaster, roomName: string): void {
    this.roomType = roomType;
    this.roomName.string = roomName;
    // An empty avatar marks a throne that nobody holds. `power` then means the merit needed to
    // take it, not the merit of a holder.
    this.overlord.string = avatar ? `霸主:${nickname}` : '虚位以待';
    this.power.string = avatar ? `战功:${power}` : `所需战功:${power}`;
    this.regalia.active = avatar !== '';
    if (avatar) GameUtil.newLoadHead(this, this.head, avatar);
  }

  onButtonChallenge(): void {
    // The league's views close only if gotoRoom reports success; otherwise the player stays on the
    // map.
    if (GameUtil.gotoRoom(this.roomType)) closeViews(views.ACTIVITY_427, views.LeagueMatchBattle);
  }

  onButtonBattleRanks(): void {
    open(views.LeagueBattleRanks, this.roomType);
  }
}
